import { chance } from '@/features/sampleBusiness/chance';

import { drawGood } from './goods';
import { drawLogo } from './logos';
import { drawPaper } from './papers';
import { drawPerson } from './people';
import { type Colors, turned } from './shapes';

const HUES = [214, 168, 28, 268, 350, 192, 44, 320];

function numberOf(text: string): number {
  return [...text].reduce((sum, character) => (Math.imul(sum, 31) + character.charCodeAt(0)) >>> 0, 7);
}

function colorsOf(hue: number): Colors {
  return {
    main: `hsl(${hue},58%,46%)`,
    dark: `hsl(${hue},60%,30%)`,
    light: `hsl(${hue},70%,82%)`,
  };
}

/** The background of all pictures except logos and people: a softly lit table. */
function onTable(hue: number, markup: string): string {
  return (
    `<defs><radialGradient id="t" cx=".5" cy=".42" r=".75"><stop offset="0" stop-color="#ffffff"/>` +
    `<stop offset="1" stop-color="hsl(${hue},45%,88%)"/></radialGradient></defs>` +
    `<rect width="200" height="200" fill="url(#t)"/>` +
    `<ellipse cx="100" cy="168" rx="62" ry="8" fill="#2b3a52" opacity=".12"/>${markup}`
  );
}

/** Draws the thing in a path such as "goods/brake-pad/arman-5.svg". The same path gives the same picture. */
export function drawPicture(path: string): string {
  const [folder, ...rest] = path.replace(/\.\w+$/, '').split('/');
  const name = rest.at(-1) ?? folder;
  const seed = numberOf(name);
  const hue = HUES[seed % HUES.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 200 200">${contentOf()}</svg>`;

  function contentOf(): string {
    switch (folder) {
      case 'people':
        return `<rect width="200" height="200" fill="hsl(${hue},48%,84%)"/>${drawPerson(name, seed)}`;
      case 'logos':
        return `<rect width="200" height="200" fill="#ffffff"/>${drawLogo(seed, colorsOf(hue))}`;
      case 'papers':
      case 'receipt':
        return onTable(hue, drawPaper(name, colorsOf(hue)));
      default: {
        // All goods of a brand have the same colour. Further pictures of an item show it rotated.
        const brandHue = HUES[numberOf(name.split('-')[0]) % HUES.length];
        const side = /-\d+-\d+$/.test(name)
          ? turned(chance(seed) * 50 - 25, drawGood(rest[0], colorsOf(brandHue)))
          : null;
        return onTable(hue, side ?? drawGood(rest[0], colorsOf(brandHue)));
      }
    }
  }
}
