/*
 * Turns the name of an article into SVG markup for a space 200 units wide and high, centred on
 * (100, 100). `drawGood` looks the name up in a table of functions, and the one it finds joins the
 * strings of the shape helpers. SVG paints in the order of the text, so each later piece covers
 * the earlier ones, and swapping two pieces can hide one of them. Articles that look alike share a
 * function such as `jug` or `lamp` and differ in what they pass to it. Nothing is remembered
 * between calls, so equal arguments give equal markup.
 */
import {
  around,
  box,
  type Colors,
  disc,
  METAL,
  repeated,
  ring,
  RUBBER,
  shape,
  stroke,
  turned,
} from './shapes';

/**
 * Returns bare elements without an `<svg>` root, so that a caller can still put them into a group
 * that turns, moves or scales them.
 */
type Drawing = (colors: Colors) => string;

/**
 * `top` comes last because it has to cover the upper edge of the body. The body begins at y 58,
 * and the lid of the oil filter reaches from 46 to 62.
 */
function can({ main, dark, light }: Colors, top: string): string {
  return (
    box(62, 58, 76, 96, 10, main) +
    box(62, 58, 18, 96, 9, light) +
    box(62, 88, 76, 34, 0, '#ffffff') +
    box(74, 97, 52, 6, 3, dark) +
    box(74, 109, 34, 5, 2.5, METAL.main) +
    top
  );
}

/**
 * `light` colours nothing but the disc behind the drop, so a caller can change that disc alone by
 * passing another `light`.
 */
function jug({ main, dark, light }: Colors): string {
  return (
    shape('M58 70q0-12 12-12h40l28 26v62q0 10-10 10H68q-10 0-10-10Z', main) +
    shape('M112 66l18 17v24l-18-14Z', '#ffffff66') +
    box(66, 40, 30, 20, 5, dark) +
    box(70, 102, 56, 40, 6, '#ffffff') +
    disc(98, 122, 12, light) +
    shape('M98 112q8 9 8 14a8 8 0 0 1-16 0q0-5 8-14Z', dark)
  );
}

/**
 * The 24 treads stand 15 degrees apart. Each begins at y 34 while the tyre's edge is at y 36, so
 * they stick out by 2 units and make the outline rough.
 */
function wheelTyre(): string {
  return (
    disc(100, 100, 64, RUBBER.main) +
    around(24, box(97, 34, 6, 10, 2, RUBBER.dark)) +
    ring(100, 100, 48, 3, RUBBER.light) +
    disc(100, 100, 38, METAL.main)
  );
}

/**
 * Only the disc, the outer ring and the spokes follow `radius`. The hub and the five bolts keep
 * their size, with the bolts 18 units from the middle, so a much smaller radius would leave no
 * room for them. Spokes end 8 units inside the edge: a radius of 60 gives `top` 40 and a spoke up
 * to y 48, a radius of 38 gives 62 and 70. Spokes and bolts both repeat five times from the same
 * angle, which keeps each bolt on a spoke.
 */
function alloyRim({ dark }: Colors, radius: number): string {
  const top = 100 - radius;
  return (
    disc(100, 100, radius, METAL.light) +
    ring(100, 100, radius - 4, 6, METAL.main) +
    around(5, shape(`M94 100L90 ${top + 8}h20L106 100Z`, METAL.dark)) +
    disc(100, 100, 12, dark) +
    around(5, disc(100, 82, 3, '#ffffff'))
  );
}

/**
 * The glass has a slightly smaller outline than the housing, which leaves a dark rim. The white
 * discs end in "aa", about two thirds opaque, so the colour of the glass tints them.
 */
function lamp({ light }: Colors, glass: string): string {
  return (
    shape('M36 92Q44 60 92 58l66 4q12 2 10 14l-6 36q-3 16-20 18l-72 6Q34 136 36 92Z', RUBBER.main) +
    shape('M46 94q6-24 46-26l62 4q6 1 5 8l-6 30q-2 9-14 10l-68 6q-28 0-25-32Z', glass) +
    disc(82, 98, 19, '#ffffffaa') +
    disc(82, 98, 11, light) +
    disc(126, 94, 13, '#ffffffaa') +
    disc(126, 94, 7, light)
  );
}

/**
 * `content` is painted last and isn't clipped. It has to stay within the screen, x 52 to 148 and y
 * 56 to 118, or it runs over the frame.
 */
function panel({ main, dark }: Colors, content: string): string {
  return (
    box(44, 48, 112, 84, 10, dark) +
    box(52, 56, 96, 62, 5, '#f4f8ff') +
    box(84, 132, 32, 12, 2, main) +
    content
  );
}

/**
 * The keys are the names that `drawPicture` takes from the second part of a path, so
 * "goods/brake-pad/arman-5.svg" needs the key "brake-pad". Renaming a key doesn't raise an error
 * for the old paths: they show the parcel from then on.
 */
const DRAWINGS: Record<string, Drawing> = {
  'brake-pad': ({ main, dark }) =>
    shape('M40 78Q100 34 160 78l-8 30Q100 74 48 108Z', METAL.dark) +
    shape('M50 80Q100 46 150 80l-6 20Q100 72 56 100Z', main) +
    shape('M97 54h6v26h-6Z', dark) +
    `<g transform="translate(0 50)">${shape('M40 78Q100 34 160 78l-8 30Q100 74 48 108Z', METAL.main)}${disc(66, 84, 5, METAL.dark)}${disc(134, 84, 5, METAL.dark)}</g>`,
  'brake-disc': ({ dark }) =>
    disc(100, 100, 62, METAL.dark) +
    disc(100, 100, 58, METAL.main) +
    around(18, disc(100, 52, 3, METAL.dark) + disc(106, 62, 2.5, METAL.dark)) +
    disc(100, 100, 32, METAL.light) +
    disc(100, 100, 14, dark) +
    around(4, disc(100, 78, 4, METAL.dark)),
  'shock-absorber': ({ main, dark }) =>
    turned(
      28,
      box(92, 30, 16, 60, 4, METAL.light) +
        box(84, 92, 32, 70, 6, dark) +
        repeated(7, 0, 13, stroke('M74 52L126 44', 8, main)) +
        disc(100, 30, 10, METAL.dark) +
        disc(100, 166, 11, METAL.dark) +
        disc(100, 166, 5, '#ffffff'),
    ),
  // The outer ring is 14 wide around radius 54, so its inner edge lies at 47, exactly where the
  // coloured disc ends. The balls take up 30 to 46 units from the middle, between the dark disc of
  // 28 and that edge.
  bearing: ({ main }) =>
    ring(100, 100, 54, 14, METAL.dark) +
    disc(100, 100, 47, main) +
    around(12, disc(100, 62, 8, METAL.light)) +
    disc(100, 100, 28, METAL.dark) +
    disc(100, 100, 19, '#ffffff'),
  'oil-filter': colors =>
    can(colors, box(56, 46, 88, 16, 6, METAL.dark) + repeated(10, 8, 0, box(61, 48, 3, 12, 1, METAL.main))),
  'air-filter': ({ main, dark }) =>
    box(36, 62, 128, 76, 10, dark) +
    box(46, 71, 108, 58, 3, '#fff7e3') +
    repeated(13, 8, 0, stroke('M50 74L54 126', 3, '#e3c98f')) +
    box(36, 62, 128, 8, 4, main),
  'cabin-filter': ({ main }) =>
    turned(
      -8,
      box(42, 58, 116, 84, 4, '#ffffff') +
        repeated(14, 8, 0, shape('M44 60h5l-2 80h-3Z', '#cfd8e3')) +
        box(42, 58, 116, 9, 2, main) +
        box(42, 133, 116, 9, 2, main),
    ),
  'spark-plug': ({ main, dark }) =>
    repeated(
      2,
      44,
      0,
      box(70, 34, 16, 12, 3, METAL.main) +
        box(68, 46, 20, 46, 6, '#ffffff') +
        box(68, 58, 20, 5, 0, main) +
        shape('M60 92h36v16l-4 6H64l-4-6Z', METAL.dark) +
        box(68, 114, 20, 34, 2, METAL.main) +
        repeated(4, 0, 8, box(66, 118, 24, 3, 1, METAL.dark)) +
        stroke('M78 148v10M88 150v12H78', 4, dark),
    ),
  'ignition-coil': ({ main, dark, light }) =>
    box(58, 44, 84, 50, 10, dark) +
    box(68, 54, 64, 10, 5, light) +
    box(76, 94, 18, 56, 6, RUBBER.main) +
    box(106, 94, 18, 56, 6, RUBBER.main) +
    box(140, 56, 20, 24, 4, main),
  // The shift moves the lower ends to the right (x 52, 68, 84) and the upper ends to the left
  // (136, 120, 104), which makes the three leads cross. The plugs repeat in the same steps of 16
  // and are centred on those ends, so a change of the shifts needs the same change there.
  cable: ({ main, dark }) =>
    [0, 16, 32]
      .map(shift =>
        stroke(
          `M${52 + shift} 150C${30 + shift} 60 ${150 - shift} 150 ${136 - shift} 52`,
          8,
          shift === 16 ? dark : main,
        ),
      )
      .join('') +
    repeated(3, 16, 0, box(45, 142, 14, 22, 4, RUBBER.main) + box(97, 38, 14, 22, 4, RUBBER.main)),
  // The same path is drawn twice, first as the wide belt and then as a dashed line along its
  // middle. The second is written out because `stroke` has no dashes. Both paths must stay equal.
  belt: ({ main }) =>
    stroke('M66 56Q100 36 134 56T150 120T100 158T50 120T66 56Z', 15, RUBBER.main) +
    `<path d="M66 56Q100 36 134 56T150 120T100 158T50 120T66 56Z" fill="none" stroke="${main}" stroke-width="5" stroke-dasharray="5 6"/>`,
  // The pads lie 34 to 58 units from the middle. They touch the coloured disc of radius 34 and
  // leave 2 units of the dark disc as a border.
  clutch: ({ main, dark }) =>
    disc(100, 100, 60, dark) +
    around(12, box(94, 42, 12, 24, 3, '#e8d6b3')) +
    disc(100, 100, 34, main) +
    around(6, box(95, 70, 10, 16, 4, METAL.light)) +
    disc(100, 100, 12, METAL.dark),
  // With "evenodd" the inner outlines become real holes through which the table shows. After each
  // "Z" the next "m" counts from the start of the outline just closed, so the holes begin at x 42,
  // 76, 110 and 143, and moving one also moves those after it.
  gasket: ({ main }) =>
    `<path fill-rule="evenodd" fill="${main}" d="M30 72q0-8 8-8h124q8 0 8 8v56q0 8-8 8H38q-8 0-8-8Zm12 28a15 15 0 1 0 30 0a15 15 0 1 0-30 0Zm34 0a15 15 0 1 0 30 0a15 15 0 1 0-30 0Zm34 0a15 15 0 1 0 30 0a15 15 0 1 0-30 0Zm33 0a9 15 0 1 0 18 0a9 15 0 1 0-18 0Z"/>` +
    repeated(5, 31, 0, disc(38, 71, 3, '#ffffff') + disc(38, 129, 3, '#ffffff')),
  mount: ({ main, dark }) =>
    box(48, 122, 104, 18, 6, METAL.dark) +
    shape('M66 122L78 70h44l12 52Z', RUBBER.main) +
    ring(100, 84, 22, 12, main) +
    disc(100, 84, 8, dark) +
    disc(62, 131, 4, '#ffffff') +
    disc(138, 131, 4, '#ffffff'),
  // The two rows of four have different steps. The discs on the cover are centred at x 70, 90, 110
  // and 130, the bars below begin at 57, 80, 103 and 126, and both stay inside their boxes.
  engine: ({ main, dark, light }) =>
    box(50, 66, 100, 70, 8, METAL.main) +
    box(58, 50, 84, 22, 6, main) +
    repeated(4, 20, 0, disc(70, 61, 5, light)) +
    box(34, 84, 16, 32, 4, METAL.dark) +
    box(150, 78, 14, 44, 4, dark) +
    repeated(4, 23, 0, box(57, 82, 16, 40, 4, METAL.light)) +
    box(60, 136, 80, 14, 4, METAL.dark),
  // Thirteen fins in steps of 8 run from x 51 to 150, inside the core. The bars at the top and
  // bottom are painted after them and overlap their ends by one unit, so no gap shows.
  radiator: ({ main, dark }) =>
    box(40, 48, 120, 104, 6, METAL.dark) +
    box(48, 60, 104, 80, 2, METAL.light) +
    repeated(13, 8, 0, box(51, 60, 3, 80, 0, METAL.main)) +
    box(40, 48, 120, 13, 5, main) +
    box(40, 139, 120, 13, 5, main) +
    box(128, 36, 16, 14, 3, dark),
  // The blades reach about 54 units from the middle and the ring begins at 56, so they don't touch
  // it. The hub comes later to cover the point where all blades meet.
  fan: ({ main, dark }) =>
    ring(100, 100, 60, 8, RUBBER.main) +
    around(7, shape('M100 100Q82 66 104 46Q124 60 100 100Z', main)) +
    disc(100, 100, 15, dark) +
    disc(100, 100, 6, METAL.light),
  'water-pump': ({ main, dark }) =>
    shape('M58 66h64q28 10 28 38t-28 38H70q-24-6-24-36Z', METAL.main) +
    box(120, 52, 34, 26, 8, METAL.dark) +
    disc(92, 104, 32, dark) +
    around(6, shape('M92 104l4-28h8Z', METAL.light)) +
    disc(92, 104, 10, main),
  thermostat: ({ main }) =>
    ring(100, 100, 50, 10, METAL.dark) +
    disc(100, 100, 40, METAL.light) +
    shape('M74 100h52l-12 30H86Z', main) +
    shape('M82 96l18-34l18 34Z', '#c9a24a') +
    disc(100, 100, 8, METAL.dark),
  headlight: colors => lamp(colors, '#cfe4f7'),
  'tail-light': colors => lamp(colors, '#d6404a'),
  // The cable and its plug are outside the turned group and use the picture's own coordinates,
  // while the body is described upright and then turned by 20 degrees.
  sensor: ({ main, dark }) =>
    stroke('M116 66C150 40 168 84 150 112T126 156', 7, RUBBER.main) +
    turned(
      20,
      box(84, 54, 30, 26, 5, dark) +
        shape('M76 80h46v18H76Z', METAL.dark) +
        box(86, 98, 26, 42, 5, METAL.main) +
        repeated(3, 0, 10, box(90, 106, 18, 4, 2, main)),
    ) +
    box(114, 150, 24, 16, 4, main),
  mirror: ({ main, light }) =>
    shape('M40 78q4-24 40-26l56 6q24 4 22 34t-30 34l-54 4Q34 126 40 78Z', main) +
    shape('M52 82q4-16 30-18l48 5q14 3 12 22t-18 22l-44 3Q48 112 52 82Z', '#d9ebfa') +
    shape('M70 76l26-6l-30 40Z', '#ffffffaa') +
    shape('M96 130l30-4l10 26h-30Z', light),
  'door-handle': ({ main, dark }) =>
    shape('M36 84q6-16 26-14l84 8q20 4 18 20t-24 16l-76-4Q32 108 36 84Z', dark) +
    shape('M44 84q6-9 20-8l78 8q12 2 11 11t-14 8l-72-4Q40 98 44 84Z', main) +
    disc(148, 128, 9, METAL.dark) +
    box(146, 123, 4, 10, 2, '#ffffff'),
  'floor-mat': ({ main }) =>
    turned(
      -10,
      shape('M52 42h84q12 0 12 12v84q0 18-18 18H66q-20 0-22-20l-4-80q0-14 12-14Z', RUBBER.main) +
        repeated(5, 0, 20, stroke('M58 62L136 62', 3, RUBBER.light)) +
        repeated(5, 18, 0, stroke('M62 56L62 146', 3, RUBBER.light)) +
        stroke('M54 48h80q8 0 8 8v80q0 14-14 14H68q-16 0-18-16l-4-76q0-10 8-10Z', 4, main),
    ),
  // Drawn level and then turned. A negative angle goes anticlockwise, which lifts the right end.
  wiper: ({ main, dark }) =>
    turned(
      -28,
      box(30, 96, 140, 7, 3, RUBBER.main) +
        box(30, 104, 140, 4, 2, RUBBER.light) +
        shape('M60 96Q100 66 140 96h-12Q100 78 72 96Z', dark) +
        box(90, 72, 20, 16, 4, main),
    ),
  bulb: ({ main, dark }) =>
    shape('M76 92Q64 40 100 38t24 54Z', '#e9f3fb') +
    stroke('M92 88V66l8-8l8 8v22', 3, '#f0a52c') +
    disc(100, 58, 9, '#ffd26e99') +
    box(68, 92, 64, 12, 4, METAL.main) +
    box(78, 104, 44, 26, 4, main) +
    repeated(3, 15, 0, box(82, 130, 6, 22, 2, dark)),
  // One terminal has a fixed red, so the two stay distinct whatever colours the brand has.
  battery: ({ main, dark, light }) =>
    box(40, 66, 120, 82, 8, RUBBER.main) +
    box(40, 66, 120, 24, 8, main) +
    box(56, 54, 18, 14, 3, METAL.dark) +
    box(126, 54, 18, 14, 3, '#c9414a') +
    box(58, 100, 84, 34, 5, '#ffffff') +
    shape('M104 102L84 120h13l-4 14l22-20h-13Z', dark) +
    box(66, 74, 68, 6, 3, light),
  'engine-oil': jug,
  // Replaces `light` alone, so this differs from the engine oil just in the disc behind the drop.
  coolant: ({ main, dark }) => jug({ main, dark, light: '#bfe9f2' }),
  bottle: ({ main, dark, light }) =>
    box(88, 36, 24, 18, 4, dark) +
    shape('M86 54h28q0 14 14 24v70q0 8-8 8H80q-8 0-8-8V78q14-10 14-24Z', main) +
    box(72, 94, 56, 38, 0, '#ffffff') +
    disc(100, 113, 11, light) +
    disc(100, 113, 5, dark),
  // The radius 38 equals that of the metal disc in `wheelTyre`. A larger rim would cover the light
  // ring and the treads, a smaller one would leave a metal edge.
  tyre: colors => wheelTyre() + alloyRim(colors, 38),
  rim: colors => alloyRim(colors, 60),
  'oil-change': colors =>
    `<g transform="translate(14 -4) scale(.86)">${jug(colors)}</g>` +
    box(36, 146, 128, 12, 6, METAL.dark) +
    shape('M150 98q12 16 12 24a12 12 0 0 1-24 0q0-8 12-24Z', '#d39a2a'),
  // The curve runs from x 58 to 140 and from y 72 to 110, which keeps it on the screen of `panel`.
  diagnosis: colors =>
    panel(colors, stroke('M58 92h20l8-20l12 38l10-26l6 8h26', 5, colors.main)) +
    box(64, 144, 72, 8, 4, METAL.dark),
  // Both tools are drawn upright and turned by 45 degrees in opposite directions, so they cross.
  // The second group lies on top.
  workshop: ({ main, dark, light }) =>
    turned(
      45,
      box(91, 60, 18, 100, 9, METAL.main) + ring(100, 52, 19, 12, METAL.main) + box(92, 26, 16, 24, 0, light),
    ) +
    turned(
      -45,
      box(94, 70, 12, 56, 4, METAL.dark) + box(88, 114, 24, 52, 10, main) + box(92, 120, 5, 38, 2.5, dark),
    ),
  delivery: ({ main, dark }) =>
    box(30, 62, 88, 66, 6, main) +
    shape('M118 82h26l24 24v22h-50Z', dark) +
    shape('M126 90h15l15 16h-30Z', '#d9ebfa') +
    disc(62, 132, 15, RUBBER.main) +
    disc(62, 132, 6, METAL.light) +
    disc(140, 132, 15, RUBBER.main) +
    disc(140, 132, 6, METAL.light),
  // The first shape is the outline of the whole box. The right side and the lid are painted over
  // it, and what remains visible of it is the left side. `drawGood` falls back on this entry, so
  // it has to stay in the table.
  parcel: ({ main, dark, light }) =>
    shape('M100 40l58 28v62l-58 30l-58-30V68Z', main) +
    shape('M100 98l58-30v62l-58 30Z', dark) +
    shape('M42 68l58-28l58 28l-58 30Z', light) +
    shape('M66 56l58 29v18l10-5V80L76 51Z', '#ffffffaa'),
};

/** Goods without a drawing of their own are shown as a parcel. */
export function drawGood(name: string, colors: Colors): string {
  // A path without a second part gives no name at run time, and it ends at the parcel too.
  return (DRAWINGS[name] ?? DRAWINGS.parcel)(colors);
}
