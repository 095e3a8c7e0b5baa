/*
 * Draws a portrait as SVG markup, layer by layer from the clothes to the hair or scarf. The number
 * alone settles the colours and the beard, so the same name and number give the same person.
 */
import { pickBy } from '@/features/sampleBusiness/chance';

import { box, disc, shape } from './shapes';

const SKINS = ['#f2c9a5', '#e6b58c', '#d9a074', '#c98d63'];
const HAIRS = ['#2b2320', '#3d2b1f', '#1d1d22', '#6b6f78'];
const CLOTHES = ['#2f5d8a', '#3c6e5a', '#7a4a6a', '#8a5a33', '#4a4f8a', '#35616b'];
const SCARVES = ['#3b6ea5', '#8a4f7d', '#4c8c7a', '#b0654a', '#5b5f97', '#a8475c'];

function face(skin: string): string {
  return (
    box(88, 112, 24, 34, 10, skin) +
    shape('M70 84q0-34 30-34t30 34q0 40-30 42q-30-2-30-42Z', skin) +
    disc(89, 88, 3, '#2b2320') +
    disc(111, 88, 3, '#2b2320') +
    `<path d="M90 106q10 8 20 0" fill="none" stroke="#a4553f" stroke-width="3" stroke-linecap="round"/>`
  );
}

/** Draws a portrait. `name` begins with "woman" or "man", and each number gives a different person. */
export function drawPerson(name: string, number: number): string {
  const skin = pickBy(number, SKINS);
  // Clothes, scarf and hair each use their own multiple of the number, so that their colours
  // needn't change in step with the skin.
  const clothes = shape('M36 200q2-58 64-58t64 58Z', pickBy(number * 3, CLOTHES));
  if (name.startsWith('woman')) {
    const scarf = pickBy(number * 5, SCARVES);
    // The first scarf shape lies behind the face, and the two after it cover the forehead and the
    // neck.
    return (
      clothes +
      shape('M56 92q-4-56 44-56t44 56q4 40 12 66q-26 22-56 22t-56-22q8-26 12-66Z', scarf) +
      face(skin) +
      shape('M68 82q2-34 32-34t32 34q-10-18-32-18t-32 18Z', scarf) +
      shape('M74 112q26 30 52 0l8 36q-34 20-68 0Z', scarf)
    );
  }
  // Every name that doesn't begin with "woman" gets here.
  const hair = pickBy(number * 7, HAIRS);
  // One number in four has a beard: 8 does, 9 doesn't.
  const beard = number % 4 === 0 ? shape('M70 90q2 38 30 38t30-38q-4 14-14 14H84q-10 0-14-14Z', hair) : '';
  return (
    clothes +
    face(skin) +
    beard +
    shape('M66 84q-6-44 34-44t34 44q-6-20-18-22q-22 4-38-2q-8 6-12 24Z', hair) +
    shape('M84 142l16 20l16-20l-16 8Z', '#ffffff')
  );
}
