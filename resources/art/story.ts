/*
 * Paints twelve full-screen story pictures as SVG strings. story looks up a painter by name and
 * hands it a new Washes for gradients and a Seed made from the name; the painter joins its layers,
 * and define and picture wrap the result. Later layers cover earlier ones, so each painter goes
 * from the sky through peaks and mist to the foreground, then dusk, and reeds last of all. The
 * seed is shared by the layers that take it, so their order affects the scattered details as well
 * as what hides what.
 */
import { hero } from './banner';
import type { Being } from './hero/look';
import { roof } from './scene/architecture';
import { cranes, mistBand, peak, steps, sun } from './scene/landscape';
import { Seed } from './seed';
import {
  banks,
  bell,
  boat,
  dusk,
  fen,
  figure,
  glints,
  HIGH,
  piece,
  reeds,
  ripples,
  sky,
  stars,
  WIDE,
  waves,
} from './story/parts';
import { dot, fill, line, oval, picture, place } from './svg';
import { Washes } from './wash';

/**
 * Returns bare shapes without the svg frame. Gradients must come from the given w, because story
 * defines only those.
 */
type Painter = (w: Washes, seed: Seed) => string;

const GOLD = '#FFD16D';
const PALE = '#FFE9A8';

/** Before the bell broke: nine mountains above the mist, and its sound over all. */
const whole: Painter = (w, seed) =>
  sky(w, '#0C1D2B', '#12404A', '#3E8076', '#A8C9A6') +
  stars(seed) +
  waves(375, 420, [210, 290, 380, 480, 590]) +
  [40, 150, 262, 488, 600, 712]
    .map((x, i) => peak(w, x, 880 - (i % 2) * 40, 190, 250 + (i % 3) * 70, '#1C5558', '#8CB9A4', i + 3))
    .join('') +
  mistBand(w, 375, 860, 900, 200, '#DDEBD2', 0.9) +
  [110, 640]
    .map((x, i) =>
      place(
        `translate(0 ${-330 - i * 24})`,
        peak(w, x, 640, 150, 150, '#2C6E6A', '#C8DDB8', i + 11),
        mistBand(w, x, 640, 230, 60, '#E9F2DA', 0.95),
      ),
    )
    .join('') +
  line('M375 0V190', '#081820', 14) +
  place('translate(375 230) scale(1.02)', dot(0, 300, 420, w.glow('#FFE3A0', 0.35)), bell(w, false)) +
  fen(w) +
  banks(w) +
  glints(w, seed, 375) +
  dusk(w) +
  boat(w, 210, 1030, 0.62, false) +
  reeds(w, seed);

/** It lies in the fen, and one piece in a boat. */
const broken: Painter = (w, seed) =>
  sky(w, '#0C1D2B', '#12404A', '#3E8076', '#A8C9A6') +
  stars(seed) +
  waves(520, 560, [300, 390, 490, 600]) +
  peak(w, 30, 900, 260, 330, '#1C5558', '#7FAE9C', 4) +
  peak(w, 712, 900, 230, 260, '#2C6E6A', '#A8C9A6', 8) +
  mistBand(w, 180, 850, 700, 200, '#DDEBD2', 0.8) +
  place('translate(470 128) rotate(14) scale(1.62)', bell(w, true)) +
  mistBand(w, 560, 900, 900, 170, '#E9F2DA', 0.85) +
  fen(w) +
  banks(w) +
  [
    [300, 560, 0.9, 20, 0],
    [238, 640, 0.6, 70, 1],
    [470, 690, 0.8, -30, 2],
    [262, 742, 1.05, 130, 3],
    [520, 780, 0.5, 10, 1],
    [430, 520, 0.45, 40, 3],
    [200, 800, 0.55, 10, 2],
  ]
    .map(([x, y, size, turn, kind]) => piece(w, x!, y!, size!, turn!, kind!))
    .join('') +
  glints(w, seed, 358) +
  dusk(w) +
  boat(w, 322, 1018, 1.16) +
  reeds(w, seed);

/** The pieces go under, far from each other, and the mist rises. */
const sunken: Painter = (w, seed) => {
  // Position and size, but x also sets the turn (x % 90) and the kind (x % 4): 330 gives turn 60
  // and kind 2. Moving a piece sideways therefore changes how it looks.
  const falls = [
    [120, 250, 0.7],
    [560, 170, 0.9],
    [330, 420, 1.2],
    [660, 480, 0.6],
    [210, 640, 0.8],
  ] as const;
  // A thin triangle, 18 wide at the piece and pointed at the upper right, all times size. For
  // (330, 420, 1.2) the foot runs from x 319.2 to 340.8 and the tip is at (510, 24). The last two
  // digits of the first colour make it fully transparent, so the trail fades out towards the tip.
  const trail = (x: number, y: number, size: number) =>
    fill(
      `M${x - 9 * size} ${y}L${x + 150 * size} ${y - 330 * size}L${x + 9 * size} ${y}Z`,
      w.down('#FFE9A800', '#FFE9A8'),
      0.55,
    );
  // Each trail is painted just before its piece, which covers the trail's foot. The fen comes
  // after the falls, and the glows and ripples must follow it to lie on the water.
  return (
    sky(w, '#0B1530', '#1B3350', '#3A6A78', '#9FC0A8') +
    stars(seed, 60) +
    peak(w, 90, 900, 300, 380, '#1B4654', '#7FA89C', 5) +
    peak(w, 640, 900, 320, 300, '#23565C', '#8FB4A2', 9) +
    mistBand(w, 375, 850, 1000, 260, '#E3EEDD', 0.95) +
    falls.map(([x, y, size]) => trail(x, y, size) + piece(w, x, y, size, x % 90, x % 4, true)).join('') +
    fen(w, '#7FA9A0', '#2B5C66') +
    banks(w) +
    [
      [190, 930, 90],
      [520, 960, 130],
      [380, 1040, 70],
    ]
      .map(
        ([x, y, size]) => oval(x!, y! + 18, size! * 0.8, size! * 0.3, w.glow('#FFD98A', 0.7)) + ripples(x!, y!, size!),
      )
      .join('') +
    dusk(w) +
    reeds(w, seed)
  );
};

/** People walk in the mist, and what they could say leaves them. */
const voices: Painter = (w, seed) => {
  // A curve that climbs 330 times size from its start, with seven dots along it at heights from 40
  // to 316 times size. Every dot reads the seed twice, first for its sideways shift and then for
  // its radius, so one voice uses 14 numbers.
  const voice = (x: number, y: number, size: number) =>
    line(
      `M${x} ${y}C${x + 40 * size} ${y - 60 * size} ${x - 50 * size} ${y - 110 * size} ${x + 10 * size} ${y - 180 * size}S${x + 70 * size} ${y - 260 * size} ${x + 20 * size} ${y - 330 * size}`,
      GOLD,
      2.6,
      0.75,
    ) +
    Array.from({ length: 7 }, (_, i) =>
      dot(x + seed.between(-40, 60) * size, y - (40 + i * 46) * size, seed.between(2, 5.5), PALE, 0.9),
    ).join('');
  // From far to near: y and size grow together, and this is also the order of painting. A new
  // person belongs at the place its y gives it.
  const people = [
    [130, 800, 0.9, 'long'],
    [600, 820, 1, 'knot'],
    [262, 900, 1.3, 'hat'],
    [490, 960, 1.55, 'ears'],
  ] as const;
  return (
    sky(w, '#16242E', '#38555A', '#7D9A92', '#D3DFCB') +
    peak(w, 600, 700, 380, 420, '#3D6468', '#B4C9B8', 6) +
    peak(w, 120, 720, 320, 300, '#4B7474', '#C2D4C0', 2) +
    mistBand(w, 375, 640, 1100, 340, '#E9F0E0', 0.95) +
    fill(`M0 780H${WIDE}V${HIGH}H0Z`, w.down('#B9CBBB', '#5F7F80', '#22404A', '#0B1724', '#070B16')) +
    people
      .map(([x, y, size, head], i) => {
        // One tone for each of the people, by index: pale for the farthest, darkest for the
        // nearest. The list must grow with people, as the exclamation mark only quiets the type
        // check.
        const dark = ['#5C7C7C', '#4C6E72', '#284C56', '#12303C'][i]!;
        // The voice starts 170 times size above the feet, at y 696.5 for the nearest. Each
        // person's mist is painted before the next person, so it veils the feet of one without
        // dimming whoever stands closer.
        return (
          voice(x, y - 170 * size, size * 0.9) +
          figure(w, x, y, size, { head, dark, rim: '#E3EEDD', flipped: i % 2 > 0 }) +
          mistBand(w, x, y, 300 * size, 60 * size, '#E3EEDD', 0.85)
        );
      })
      .join('') +
    dusk(w) +
    reeds(w, seed)
  );
};

/** The dyke by night: lamps against what comes out of the mist. */
const dyke: Painter = (w, seed) => {
  // Listed from far to near, as each string already holds its own mist and a later foe has to
  // stand in front of it.
  const foes = (
    [
      [560, 740, 1.5, 'hat', '#5B7F82'],
      [700, 760, 1.7, 'ears', '#4C7076'],
      [440, 770, 1.6, 'knot', '#4C7076'],
      [600, 860, 2.1, 'long', '#2B4B56'],
    ] as const
  ).map(([x, y, size, head, dark]) => {
    // The side is -1 or 1. For the foe at (600, 860) of size 2.1 the eyes lie at x 583.2 and
    // 616.8, y 515.6, so they follow the head when a foe is moved or resized.
    const eye = (side: number) => oval(x + side * 8 * size, y - 164 * size, 4.5 * size, 2.6 * size, '#FF7F66');
    // The eyes come after the figure, or its head would hide them. The mist keeps one width for
    // all foes, whatever their size.
    return (
      figure(w, x, y, size, { head, dark, rim: '#A9C3B2' }) +
      eye(-1) +
      eye(1) +
      mistBand(w, x, y - 20, 420, 150, '#C6D8CC', 0.8)
    );
  });
  // The crest of the dyke, left open on purpose: it is used once as the start of the filled body,
  // which adds its own way down and back, and once as the gold edge. Closing it here would break
  // both.
  const top = 'M-20 800C200 776 420 800 770 900';
  // The three heroes are painted after the lamp's glow and before the dyke, so the light is behind
  // them and the dyke hides whatever of them reaches below its crest. The long dark line repeats
  // the crest 46 lower, with its numbers written out, so it has to be changed together with top.
  return (
    sky(w, '#0C1426', '#1C3148', '#41616E', '#8CA9A0') +
    stars(seed) +
    peak(w, 600, 760, 460, 560, '#1D3E4C', '#6D938F', 7) +
    mistBand(w, 610, 560, 760, 520, '#C6D8CC', 0.7) +
    foes.join('') +
    mistBand(w, 600, 800, 900, 200, '#DDE8D8', 0.9) +
    fen(w) +
    dot(180, 640, 300, w.glow('#FFC46A', 0.6)) +
    hero(w, '2003', 2, 'woman', 84, 590, 1.1) +
    hero(w, '2008-117', 2, 'elder', 206, 610, 1.3) +
    hero(w, '1001-5', 1, 'woman', 400, 668, 0.95) +
    fill(`${top}V${HIGH}H-20Z`, w.down('#5E787A', '#2E4A54', '#122631', '#070B16')) +
    line(top, GOLD, 4) +
    line(
      'M-20 846C200 822 420 846 770 946M90 794V840M250 790V834M410 806V850M570 840V884M170 836V900M330 836V900M490 866V930',
      '#122631',
      3,
      0.6,
    ) +
    dusk(w) +
    reeds(w, seed)
  );
};

/** Morning: the mist has gone back to the foot of the dyke. */
const morning: Painter = (w, seed) =>
  sky(w, '#1B3350', '#4C7F86', '#F1CFA0', '#FBE3B4') +
  sun(w, 470, 700, 96, '#FFC98A') +
  peak(w, 130, 900, 330, 420, '#2A6A70', '#E9D2A4', 4) +
  peak(w, 680, 900, 260, 300, '#37797A', '#F3DDB0', 8) +
  cranes(250, 360, 0.9) +
  mistBand(w, 375, 880, 1000, 160, '#FFF4D6', 0.9) +
  fen(w, '#D9B98C', '#4E7F80') +
  banks(w, '#E3CFA8', '#FFF9E6', '#F0DDB6') +
  glints(w, seed, 470, '#FFD9A0') +
  dusk(w) +
  boat(w, 300, 1016, 1.2) +
  reeds(w, seed);

/** One small sound, and the mist steps back. */
const firstSound: Painter = (w, seed) =>
  sky(w, '#13283A', '#2F5C66', '#8FB4A4', '#DCE6CC') +
  mistBand(w, 375, 500, 1300, 900, '#E9F0DE', 0.75) +
  peak(w, 60, 880, 240, 360, '#3D6F70', '#CBDCC0', 3) +
  peak(w, 700, 880, 260, 420, '#3D6F70', '#CBDCC0', 10) +
  dot(375, 520, 330, w.glow('#163A48', 0.95)) +
  waves(375, 520, [150, 215, 285, 360, 440], PALE) +
  fen(w) +
  banks(w) +
  glints(w, seed, 375) +
  line('M212 1010C240 700 268 420 300 236C330 220 356 226 375 252', '#14242E', 15) +
  line('M220 1000C246 700 274 420 304 246', GOLD, 2, 0.6) +
  line('M375 250V446', PALE, 3) +
  piece(w, 375, 520, 2.5, -8, 0, true) +
  line('M520 660L446 566', '#5A3A2A', 12) +
  dot(440, 558, 15, '#CF4343') +
  dusk(w) +
  reeds(w, seed);

/** Who has heard it comes. */
const answer: Painter = (w, seed) => {
  // The glow is painted first to stay behind its hero. It grows with size, to a radius of 304.5 at
  // 1.45, and is centred 40 below the point given to hero.
  const comes = (id: string, camp: number, being: Being, x: number, y: number, size: number, light: string) =>
    dot(x, y + 40, 210 * size, w.glow(light, 0.6)) + hero(w, id, camp, being, x, y, size);
  // Depth comes from the mist between the layers: the two at the sides are painted before the
  // second band and sink into it, while the one in the middle comes after it and stays clear until
  // the last band.
  return (
    sky(w, '#0E2230', '#1F4A55', '#5F9088', '#C9DCC0') +
    stars(seed, 24) +
    peak(w, 380, 800, 460, 640, '#2A5C62', '#A9C6B2', 6) +
    mistBand(w, 375, 560, 1100, 400, '#E3EEDD', 0.85) +
    comes('6001-8', 6, 'woman', 104, 510, 0.95, '#65FFA8') +
    comes('4001-3', 4, 'man', 664, 500, 0.95, '#E8E0C8') +
    mistBand(w, 375, 700, 1100, 200, '#E3EEDD', 0.9) +
    comes('1009-5', 1, 'spirit', 340, 600, 1.45, '#FF7F66') +
    fen(w) +
    mistBand(w, 375, 880, 1100, 260, '#E3EEDD', 1) +
    banks(w) +
    glints(w, seed, 375) +
    dusk(w) +
    reeds(w, seed)
  );
};

const post = (x: number) =>
  fill(`M${x - 13} 470H${x + 13}V930H${x - 13}Z`, '#4A2420') + line(`M${x - 9} 474V926`, GOLD, 2, 0.7);

/** The gate at the ferry, where the piece hangs now. */
const gate: Painter = (w, seed) =>
  sky(w, '#1E4A5C', '#5FA098', '#F3DDB0', '#FBE9C4') +
  sun(w, 375, 640, 110, '#FFD9A0') +
  peak(w, 90, 900, 320, 470, '#2A7A72', '#F3DDB0', 4) +
  peak(w, 680, 900, 300, 400, '#2B6E69', '#F3DDB0', 7) +
  cranes(380, 250, 0.8) +
  mistBand(w, 375, 880, 1000, 200, '#FFF4D6', 0.95) +
  fen(w, '#BFD0AE', '#4E8A86') +
  banks(w, '#E3E3C2', '#FFFBEC', '#E6E3C4') +
  steps(w, 375, 1060, 375, 860) +
  post(190) +
  post(560) +
  fill('M150 520H600V548H150Z', '#6B2E28') +
  line('M150 520H600M150 548H600', GOLD, 2) +
  roof(w, 375, 478, 250, 96) +
  line('M375 548V640', PALE, 3) +
  piece(w, 375, 690, 1.6, -6, 0, true) +
  waves(375, 690, [96, 136], PALE) +
  figure(w, 375, 1040, 1.05, { head: 'hat', rim: PALE }) +
  dusk(w) +
  reeds(w, seed);

/** The long dyke, seen by who walks on it. */
const road = (w: Washes, light: string) =>
  fill(`M300 760H450L820 ${HIGH}H-70Z`, w.down('#C9D6BE', '#6E8C88', '#26414B', '#070B16')) +
  line(`M300 760L-70 ${HIGH}M450 760L820 ${HIGH}`, GOLD, 3) +
  [800, 850, 920, 1010]
    .map((y, i) => line(`M${300 - (y - 760) * 0.645} ${y}H${450 + (y - 760) * 0.645}`, '#16323E', 1.6 + i, 0.35))
    .join('') +
  dot(375, 740, 260, w.glow(light, 0.85));

/**
 * The road has to follow the fen and precede the walker. Its cross lines widen by 0.645 on each
 * side for every step down, so at y 1010, where the figure stands, the road runs from x 138.75 to
 * 611.25.
 */
const ferry: Painter = (w, seed) =>
  sky(w, '#16283A', '#3A626C', '#8FB0A6', '#E3EAD2') +
  peak(w, 80, 860, 340, 460, '#3D6B70', '#C2D4C0', 5) +
  peak(w, 690, 860, 320, 380, '#47777A', '#CBDCC8', 8) +
  mistBand(w, 375, 740, 1200, 320, '#EDF3E2', 0.95) +
  fen(w, '#A9C3B2', '#3F6B70') +
  road(w, '#FFF4D6') +
  figure(w, 375, 1010, 1.25, { head: 'hat', rim: PALE }) +
  dusk(w) +
  reeds(w, seed);

/**
 * The walkers go from the far end of the road to the near one, y 830 to 1030 and size 0.5 to 1.3,
 * so that nearer ones cover those behind. Each x has to stay between the road's edges, which at y
 * 830 are about 255 and 495.
 */
const followers: Painter = (w, seed) =>
  sky(w, '#0C1426', '#1C3148', '#3E6A74', '#A3BFB0') +
  stars(seed) +
  peak(w, 120, 860, 360, 500, '#1D4452', '#7FA69C', 2) +
  peak(w, 660, 860, 330, 400, '#245460', '#8FB4A6', 9) +
  mistBand(w, 375, 760, 1200, 260, '#DDE8D8', 0.9) +
  fen(w, '#7FA69C', '#2B5C66') +
  road(w, '#FFC46A') +
  figure(w, 330, 830, 0.5, { head: 'long', lamp: true }) +
  figure(w, 440, 866, 0.66, { head: 'ears', lamp: true, flipped: true }) +
  figure(w, 290, 930, 0.9, { head: 'knot', lamp: true, blade: true }) +
  figure(w, 450, 1030, 1.3, { head: 'hat', rim: PALE }) +
  dusk(w) +
  reeds(w, seed);

/**
 * The glow is scaled along with the bell, so it lands at (375, 552) with radius 355.2, close to
 * the middle of the waves. For the three pieces the index gives both turn and kind: 0, 40 and 80
 * degrees for kinds 0, 1 and 2. They are drawn 30 above their listed y.
 */
const ahead: Painter = (w, seed) =>
  sky(w, '#1B2A4A', '#4C6F86', '#F1B98A', '#FFE3B0') +
  peak(w, 60, 860, 320, 420, '#3A6474', '#EBC9A0', 5) +
  peak(w, 700, 860, 320, 500, '#3A6474', '#EBC9A0', 10) +
  place('translate(375 330) scale(.74)', dot(0, 300, 480, w.glow('#FFE3A0', 0.85)), bell(w, true)) +
  waves(375, 560, [240, 310, 390, 480], PALE) +
  mistBand(w, 375, 770, 1200, 220, '#FFF4D6', 0.95) +
  fen(w, '#E3C49A', '#5F8384') +
  road(w, '#FFF1BE') +
  [
    [330, 850, 0.5],
    [420, 900, 0.7],
    [320, 960, 0.9],
  ]
    .map(([x, y, size], i) => piece(w, x!, y! - 30, size!, i * 40, i, true))
    .join('') +
  figure(w, 400, 1040, 1.25, { head: 'hat', rim: PALE }) +
  dusk(w) +
  reeds(w, seed);

/** By story and place in it. */
const pictures: Readonly<Record<string, Painter>> = {
  'night-1': whole,
  'night-2': broken,
  'night-3': sunken,
  'night-4': voices,
  'night-5': dyke,
  'piece-1': morning,
  'piece-2': firstSound,
  'piece-3': answer,
  'piece-4': gate,
  'ferry-1': ferry,
  'ferry-2': followers,
  'ferry-3': ahead,
};

/**
 * In the order written above, since text keys keep it. A picture added to the table appears here
 * by itself.
 */
export const storyNames = Object.keys(pictures);

/** A full-screen picture of a story, dark at its foot for the words. */
export function story(name: string): string {
  // New for every call, so that no gradients of another picture get in.
  const w = new Washes();
  // The painter runs before define, which can then see every gradient used. The name must be one
  // of storyNames: any other finds no painter and the call throws, whereas the same name starts
  // from the same seed each time.
  return picture(WIDE, HIGH, w.define(pictures[name]!(w, new Seed('story', name))));
}
