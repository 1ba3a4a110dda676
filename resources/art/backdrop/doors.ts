/*
 * Paints the doors of a gallery: the scenes behind them, the open and shut leaves, a lamp and the
 * wall where they stand. Scenes and leaves are separate pictures of the same size, so one can be
 * laid over the other. Each scene goes through a wrapper that cuts it to the opening between the
 * posts and lays a veil of one colour over its left part. Small helpers for sky, scattered marks,
 * creatures and towers are shared by the scenes. A table at the end gives each picture its name,
 * size and painter.
 */
import { hero } from '../banner';
import { cloudBank } from '../cloud';
import { animate } from '../creature';
import { ridge } from '../mountain';
import { cinnabar, cream, darkCinnabar, gold, ink, oldGold } from '../palette';
import { front, lantern, roof } from '../scene/architecture';
import { cranes, mistBand, peak, sun } from '../scene/landscape';
import { blossomTree, pine } from '../scene/plants';
import { Seed } from '../seed';
import { resting } from '../skeleton/pose';
import { boat } from '../story/parts';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

/**
 * Size of every door picture. The opening, from 22 to 668 and 24 to 172, is written out as numbers
 * in the wrapper and the leaves, so it does not follow a change here.
 */
const W = 690;
const H = 182;

/**
 * Repeats a small drawing with one seed for the whole group. The marks draw their numbers in turn,
 * so a change in how many numbers one mark takes moves all marks after it.
 */
const scatter = (kind: string, count: number, one: (seed: Seed, i: number) => string): string => {
  const seed = new Seed('trips', kind);
  return Array.from({ length: count }, (_, i) => one(seed, i)).join('');
};

const beast = (
  kind: string,
  id: string,
  stage: 1 | 2 | 3,
  x: number,
  y: number,
  size: number,
  flip = false,
): string => {
  // The creature comes with washes of its own, so its drawing goes through their `define` and not
  // through the washes of the scene.
  const { bones, parts, washes } = animate(kind, id, stage);
  // Flipping makes only the breadth negative: the creature turns about its own x, stays upright
  // and keeps its place.
  return washes.define(place(`translate(${x} ${y}) scale(${flip ? -size : size} ${size})`, resting(bones, parts)));
};

/**
 * Fills the whole picture, wider than the opening; the wrapper cuts off the rest.
 */
export const sky = (w: Washes, ...colours: string[]): string => fill(`M0 0H${W}V${H}H0Z`, w.down(...colours));

/** What lies behind a door; `shade` carries the words on the left. */
export const doorway =
  (name: string, shade: string, scene: Painter): Painter =>
  (w) =>
    `<defs><linearGradient id="veil-${name}"><stop stop-color="${shade}" stop-opacity=".95"/>` +
    `<stop offset=".52" stop-color="${shade}" stop-opacity=".82"/>` +
    `<stop offset=".74" stop-color="${shade}" stop-opacity="0"/></linearGradient>` +
    `<clipPath id="open-${name}"><path d="M22 24H668V172H22Z"/></clipPath></defs>` +
    `<g clip-path="url(#open-${name})">${scene(w)}<path fill="url(#veil-${name})" d="M0 0H${W}V${H}H0Z"/></g>`;

/**
 * The name becomes part of the ids of the veil and the cut, so it must differ from door to door,
 * or two doors on one page would use the same definitions. The veil is still 0.82 strong at x 359
 * and gone at about 511, which is why the figure here stands at 574 and the pale disc at 452 looks
 * partly veiled.
 */
const daily = doorway(
  'daily',
  '#0B2B33',
  (w) =>
    sky(w, '#0F3B44', '#2B7F80', '#A9E3CB') +
    dot(470, 92, 130, w.glow('#E6FFF0', 0.9)) +
    fill(ridge(180, 60, 520, 120, 12, 7), w.fadeDown('#16525A', 0.8, 0.3)) +
    ring(452, 96, 62, gold, 3) +
    ring(452, 96, 72, cream, 1.2, 0.6) +
    dot(452, 96, 60, w.round('#FFFFFF', '#C9FFE6', '#4FC1A6')) +
    line('M452 60C480 60 490 92 470 108C452 122 430 108 438 92C444 80 460 86 456 98', '#1B7F70', 4, 0.6) +
    hero(w, '1007-101', 1, 'elder', 574, 86, 0.6) +
    fill(cloudBank(380, 184, 120, 26, 4), '#E6FFF4', 0.85),
);

/**
 * The trees and the creature stand on the meadow, so it is painted before them. The petals come
 * last and drift in front of everything; each takes four numbers, for its place and its two radii.
 */
const garden = doorway(
  'garden',
  '#5B2440',
  (w) =>
    sky(w, '#E58FA0', '#FBD0B8', '#FFF0CF') +
    sun(w, 440, 80, 40, '#FFE7A8') +
    fill(ridge(180, 80, 520, 100, 31, 7), w.fadeDown('#B5607A', 0.6, 0.2)) +
    fill('M0 150C240 132 520 130 690 146V182H0Z', w.down('#B9DC9E', '#4E9B7C')) +
    blossomTree(w, 400, 156, 1.1, '#F2A3A0') +
    blossomTree(w, 640, 160, 1.5, '#E8909A') +
    blossomTree(w, 486, 150, 0.7, '#F6C4B8') +
    beast('fox', '2', 3, 566, 168, 0.74) +
    scatter('petal', 26, (s) =>
      oval(s.between(330, 670), s.between(28, 168), s.between(2, 4.4), s.between(1.6, 2.6), '#FFF1EC', 0.9),
    ),
);

/**
 * The glow goes down before the moon, or it would wash over the disc.
 */
const night = (w: Washes): string =>
  sky(w, '#121A3E', '#34457E', '#8E8FC8') +
  scatter('star', 60, (s) => dot(s.between(240, 670), s.between(24, 130), s.between(0.8, 2.2), '#FFFFFF', 0.8)) +
  dot(470, 66, 100, w.glow('#FFF5C2', 0.7)) +
  dot(470, 64, 34, w.down('#FFFBE6', '#F8E3A6'));

/**
 * A stair that winds up to the moon. Its steps are worked out from the nearest to the farthest and
 * painted the other way round.
 */
const endless = doorway('endless', '#101633', (w) => {
  const steps = Array.from({ length: 12 }, (_, i) => {
    // Steps shrink from full size to 0.274 while they rise by 9.4 each. The sine sways the stair
    // by up to 16 to either side. The last step lands at about 473, 65, right on the moon, which
    // stands at 470, 64; other numbers here would make the stair miss it.
    const s = 1 - i * 0.066;
    const x = 392 + i * 8 + Math.sin(i * 0.9) * 16;
    const y = 168 - i * 9.4;
    // First the tread, which narrows from 66 to 58 towards the back, then the dark front below it,
    // both scaled with the step.
    return (
      fill(
        at`M${x - 66 * s} ${y}H${x + 66 * s}L${x + 58 * s} ${y - 9 * s}H${x - 58 * s}Z`,
        w.down('#FFF1CC', '#9A8FC0'),
      ) + fill(at`M${x - 66 * s} ${y}H${x + 66 * s}V${y + 6 * s}H${x - 66 * s}Z`, '#39407A')
    );
  });
  // Reversed so that nearer steps lie over farther ones. This turns the array itself around, which
  // does no harm, as it is made anew for each painting.
  return (
    night(w) +
    steps.reverse().join('') +
    beast('giant', '8', 3, 584, 236, 0.86, true) +
    fill(cloudBank(300, 186, 150, 26, 4), '#C9CFF4', 0.6)
  );
});

/**
 * Each row gives place and scale of a banner. The pole reaches 20 below its own origin, so its
 * foot stands in the ground instead of on a hard edge.
 */
const march = doorway('march', '#4A1F24', (w) => {
  const banners = [
    [350, 142, 0.8],
    [392, 150, 1],
    [500, 146, 0.9],
    [640, 150, 1.15],
    [672, 158, 1.3],
  ].map(([x, y, s]) =>
    place(
      `translate(${x} ${y}) scale(${s})`,
      line('M0 20V-74', '#3A1A22', 3.4),
      fill('M1 -74C18 -82 26 -66 44 -72V-40C28 -34 18 -50 1 -42Z', w.slant(cinnabar, darkCinnabar)),
      line('M1 -74C18 -82 26 -66 44 -72', gold, 2),
      dot(20, -58, 6, gold),
    ),
  );
  // The ground comes before the banners and the figure, which would otherwise lose their feet
  // behind it.
  return (
    sky(w, '#B5483E', '#EE9A5A', '#FFE0A0') +
    sun(w, 452, 92, 46, '#FFF3C9') +
    fill(ridge(180, 80, 520, 100, 14, 7), w.fadeDown('#8A3A3E', 0.8, 0.4)) +
    fill('M0 150C230 128 430 160 690 138V182H0Z', w.down('#C97A4A', '#6E3430')) +
    banners.join('') +
    hero(w, '2009-136', 2, 'man', 570, 90, 0.6)
  );
});

/**
 * Water covers the foot of both mountains, and the boat is painted after it. The reeds come last
 * because they stand nearest.
 */
const ferry = doorway(
  'ferry',
  '#0C3234',
  (w) =>
    sky(w, '#2A6C6E', '#86C3A8', '#F7E9C0') +
    sun(w, 436, 74, 32, '#FFF6D8') +
    peak(w, 352, 146, 130, 84, '#5A9F8E', '#D3EACB', 5) +
    peak(w, 622, 146, 170, 104, '#5A9F8E', '#D3EACB', 9) +
    fill('M0 138C160 132 320 142 460 137C560 133 620 140 690 136V182H0Z', w.down('#6DBBAE', '#1C5A60')) +
    boat(w, 520, 148, 0.72, false) +
    scatter('reed', 22, (s) => {
      // About three reeds in ten grow on the left, the rest on the right, and the stretch between
      // 410 and 596 stays free for the boat at 520.
      const x = s.chance(0.3) ? s.between(370, 410) : s.between(596, 668);
      const lean = s.between(-9, 9);
      const top = s.between(84, 132);
      // The stalk begins at 182, below the opening that ends at 172, so no root is seen. The head
      // sits on the leaning tip: both use the same `x + lean` and `top`.
      return line(at`M${x} 182L${x + lean} ${top}`, '#24483A', 2.4) + oval(x + lean, top, 3.4, 10, '#A8713C');
    }),
);

/**
 * There are two waters. The first lies behind the dragon; the second is painted after it with its
 * crests between about 150 and 166, and hides the lower part of the body, so that it seems to rise
 * from the sea.
 */
const seas = doorway(
  'seas',
  '#06283A',
  (w) =>
    sky(w, '#0F4A66', '#3F9AA8', '#D9F2DC') +
    sun(w, 416, 72, 30, '#FFF6D8') +
    peak(w, 340, 160, 130, 108, '#2F7F8A', '#CFEBDD', 5) +
    peak(w, 640, 166, 160, 128, '#2F7F8A', '#CFEBDD', 9) +
    cranes(430, 54, 0.36) +
    fill('M0 146C160 134 320 150 400 142C500 132 580 152 690 140V182H0Z', w.down('#3FA6A8', '#0F4A60')) +
    beast('dragon', '1912', 3, 536, 176, 0.62) +
    fill(
      'M300 166C340 150 380 152 410 166C450 150 490 152 520 166C560 150 600 152 630 166C650 158 670 156 690 160V182H300Z',
      w.down('#D9FFF4', '#2F8F9A'),
    ),
);

/**
 * Five arches, one inside the other and lighter towards the middle, look like a passage that leads
 * into the depth.
 */
const abyss = doorway('abyss', '#1C1030', (w) => {
  const arches = [0, 1, 2, 3, 4].map((i) => {
    // The radii are 74, 62, 50, 38 and 26. The larger arch has to come first, as each one is
    // filled and would cover the smaller ones.
    const r = 74 - i * 12;
    // The ends of the arc lie exactly two radii apart, so it is half an ellipse, a little flatter
    // than a circle. It springs 2 higher with each arch, from 104 to 96.
    const d = `M${440 - r} 172V${104 - i * 2}A${r} ${r * 0.92} 0 0 1 ${440 + r} ${104 - i * 2}V172Z`;
    // There must be a colour for each arch; the mark after the index merely tells the compiler so.
    const colour = ['#2A1A4A', '#3D2768', '#5A3A8E', '#8A5CC4', '#F3DCFF'][i]!;
    return fill(d, colour) + line(d, '#DEC580', 1.8, 0.8 - i * 0.12);
  });
  return (
    sky(w, '#1A1033', '#4A2A78', '#B07AE0') +
    dot(470, 150, 170, w.glow('#F0C9FF', 0.7)) +
    arches.join('') +
    hero(w, '6007-202', 6, 'spirit', 576, 86, 0.6) +
    scatter('soul', 14, (s) => {
      // The place is kept in two constants because the glow and the bright core need the same one.
      const x = s.between(330, 660);
      const y = s.between(40, 160);
      return dot(x, y, 10, w.glow('#E9C9FF', 0.9)) + dot(x, y, 2.2, '#FFFFFF');
    })
  );
});

/**
 * The rock is one shape whose edge goes around the mouth of the cave, from 350 to 640, so the
 * light behind it shows through there. The brown line repeats the same curve from the other end;
 * both must change together. The two mounds come after the creature and cover the corners of the
 * mouth.
 */
const nest = doorway(
  'nest',
  '#23201A',
  (w) =>
    sky(w, '#3A2A24', '#7A5236', '#E0A25A') +
    dot(470, 120, 150, w.glow('#FFD08A', 0.9)) +
    fill('M0 24H668V172H640C640 90 590 44 500 44C410 44 350 96 350 172H0Z', w.down('#2A211E', '#4A352A')) +
    line('M350 172C350 96 410 44 500 44C590 44 640 90 640 172', '#8A6038', 3) +
    beast('tortoise', '5', 3, 500, 170, 0.8) +
    fill('M330 172C360 156 380 160 400 172ZM600 172C620 154 650 156 668 166V172Z', '#5A3E2C'),
);

const pillar = doorway('pillar', '#12283A', (w) => {
  // Takes the middle of the column and spans the full height of the opening, from 24 to 172. The
  // slab comes last and covers the lower end of the shaft.
  const column = (x: number) =>
    fill(`M${x - 26} 24H${x + 26}V172H${x - 26}Z`, w.across('#7A5A2A', '#F0D89A', '#6A4A22')) +
    line(
      `M${x - 26} 60C${x - 6} 74 ${x + 10} 74 ${x + 26} 90M${x - 26} 108C${x - 6} 122 ${x + 10} 122 ${x + 26} 138`,
      cinnabar,
      7,
    ) +
    fill(`M${x - 36} 158H${x + 36}V172H${x - 36}Z`, w.down('#F5EEDB', '#A99D86'));
  // The columns stand at 420 and 620, so that the figure at 520 is exactly between them.
  return (
    sky(w, '#1B3F5C', '#6FA9B8', '#F0E8C8') +
    mistBand(w, 470, 150, 520, 90) +
    column(420) +
    column(620) +
    hero(w, '5004-12', 5, 'man', 520, 92, 0.6) +
    cranes(360, 60, 0.3)
  );
});

/** The sunken half of a court of gods: its halls hang below the still water, with stars between them. */
const realm = doorway(
  'realm',
  '#141238',
  (w) =>
    sky(w, '#1A1846', '#5B5A9E', '#F2D9A6') +
    scatter('realm', 34, (s) => dot(s.between(250, 668), s.between(26, 76), s.between(0.8, 2), '#FFFFFF', 0.8)) +
    dot(470, 96, 120, w.glow('#FFE9B0', 0.9)) +
    front(w, 440, 104, 52, 30) +
    roof(w, 440, 76, 64, 24, '#4A4A8E') +
    front(w, 356, 104, 24, 20, 1) +
    roof(w, 356, 86, 30, 14, '#4A4A8E') +
    fill(`M0 104H${W}V${H}H0Z`, w.down('#8E8AC4', '#2B2A66', '#141238')) +
    place(
      'translate(0 208) scale(1 -1)',
      front(w, 440, 104, 52, 30) + roof(w, 440, 76, 64, 24, '#6A5AA8') + front(w, 356, 104, 24, 20, 1),
    ) +
    fill(`M0 104H${W}V${H}H0Z`, w.down('#5B5A9E', '#1A1846'), 0.5) +
    line('M300 104H668M330 122H420M470 132H560M380 146H450', '#FFF1C9', 1.6, 0.6) +
    hero(w, '6011-4', 6, 'elder', 592, 92, 0.6) +
    fill(cloudBank(340, 186, 150, 22, 4), '#C9C4F0', 0.5),
);

/** Roofs over each other, as the towers have them. */
const eavesOf = (w: Washes, x: number, colour: string): string =>
  [3, 2, 1, 0]
    .map((i) => {
      // The storeys run from the top down, so each lower roof lies over the foot of the wall above
      // it. Their half breadths are 44, 58, 72 and 86.
      const half = 86 - i * 14;
      // A wall reaches from 26 above this line to 8 below it, which adds up to the distance of 34
      // between storeys. The lowest wall begins at 124, just where the one above ends, so no sky
      // shows through.
      const y = 150 - i * 34;
      // The three windows spread with the breadth of the storey: 36 to each side of the middle at
      // the bottom, about 18 at the top.
      return (
        fill(
          `M${x - half * 0.7} ${y - 26}H${x + half * 0.7}V${y + 8}H${x - half * 0.7}Z`,
          w.down('#7A2A30', '#C9574C'),
        ) +
        [-1, 0, 1].map((k) => fill(`M${x + k * half * 0.42 - 6} ${y - 16}h12v20h-12Z`, '#FFE3A0')).join('') +
        roof(w, x, y - 24, half, 22, colour)
      );
    })
    .join('');

/**
 * The lanterns hang 86 to either side of the tower's middle, the half breadth of its lowest roof.
 * The mist comes last and softens the ground line.
 */
const tower = doorway(
  'tower',
  '#10283A',
  (w) =>
    sky(w, '#1C3F55', '#5FA0A4', '#F0E6BE') +
    sun(w, 420, 64, 28, '#FFE9B0') +
    fill(ridge(200, 90, 500, 90, 12, 6), w.fadeDown('#3E8084', 0.8, 0.2)) +
    eavesOf(w, 500, '#1F5E62') +
    lantern(w, 414, 130, 0.9) +
    lantern(w, 586, 130, 0.9) +
    beast('wolf', '8024', 3, 624, 170, 0.5, true) +
    mistBand(w, 470, 172, 460, 50),
);

/**
 * The fire is painted after the tower and hides its foot, so the building seems to stand in the
 * flames. The embers fly over both.
 */
const purgatory = doorway(
  'purgatory',
  '#240E1C',
  (w) =>
    sky(w, '#1E0F24', '#6A1F2E', '#F0783A') +
    dot(500, 170, 180, w.glow('#FFB45A', 0.9)) +
    eavesOf(w, 500, '#3A2040') +
    fill('M220 172C260 150 300 168 340 156C380 146 420 170 668 158V172Z', w.down('#FFD27A', '#C9402A')) +
    scatter('ember', 30, (s) => dot(s.between(330, 670), s.between(30, 160), s.between(1, 2.6), '#FFD08A', 0.9)) +
    hero(w, '5011-9', 5, 'beast', 618, 92, 0.5),
);

/** The camp before a tower, at dusk. */
const overlord = doorway(
  'overlord',
  '#1E1740',
  (w) =>
    sky(w, '#1B1740', '#9A4F78', '#FFD9A0') +
    dot(500, 96, 62, w.down('#FFEFC4', '#F6A878')) +
    ring(500, 96, 74, gold, 1.6, 0.6) +
    fill(ridge(200, 100, 500, 80, 9, 6), w.fadeDown('#5A3A70', 0.9, 0.3)) +
    eavesOf(w, 500, '#4A3A68') +
    fill('M0 160C240 148 560 146 690 158V182H0Z', w.down('#8A4A58', '#3A2546')) +
    dot(410, 158, 40, w.glow('#FFC46A', 0.9)) +
    fill('M410 136C418 148 424 154 420 164C416 170 404 170 400 164C396 154 404 150 410 136Z', '#FFB03A') +
    hero(w, '3014-4', 3, 'beast', 616, 92, 0.54),
);

/** The towers of the camps: colour of roofs and shade, sky, and who waits there. */
const campTowers = [
  ['#A8502E', '#3A1A16', ['#5A2A24', '#C9704A', '#F6DCA8'], '1012-4', 'woman'],
  ['#2E6A9A', '#0E2238', ['#1A3A5A', '#5A9AC0', '#E4F0E8'], '2009-3', 'man'],
  ['#2F7F5E', '#0E2A22', ['#16483A', '#5AAE8A', '#EAF4CC'], '3012-7', 'woman'],
  ['#6A4AA0', '#1E1638', ['#2A2258', '#7A6AC0', '#E8DCF6'], '4005-2', 'man'],
  ['#7A2A46', '#220E1C', ['#341428', '#8A3A5A', '#F0B8A0'], '5011-3', 'spirit'],
  ['#B08A2E', '#2E2412', ['#5A4620', '#C9A95A', '#FFF5D0'], '6008-5', 'elder'],
] as const;
/**
 * Makes the door for one row of the table above, counted from 0. An index outside the table would
 * fail at once, when the row is taken apart.
 */
const campTower = (camp: number): Painter => {
  const [tiles, shade, colours, host, being] = campTowers[camp]!;
  // The number goes into the name, which keeps the ids of these doors apart, and also into the
  // seed of the hills, 12 to 17, so that the doors do not share one skyline.
  return doorway(
    `camp${camp}`,
    shade,
    (w) =>
      sky(w, ...colours) +
      sun(w, 410, 66, 30, '#FFF3C9') +
      fill(ridge(160, 90, 540, 90, 12 + camp, 6), w.fadeDown(shade, 0.6, 0.2)) +
      eavesOf(w, 490, tiles) +
      hero(w, host, camp + 1, being, 610, 92, 0.56) +
      mistBand(w, 470, 172, 460, 40),
  );
};

/**
 * Each row gives place, scale and turn of a sword. The point of the blade is at the origin and the
 * turn is applied about it, so a leaning sword keeps its point in the ground. The largest one
 * comes last and stands in front.
 */
const tomb = doorway(
  'swords',
  '#123038',
  (w) =>
    sky(w, '#17394A', '#4E9390', '#F3EBC4') +
    sun(w, 480, 84, 52, '#FFF5CF') +
    fill('M0 132C240 108 560 106 690 128V182H0Z', w.down('#6FB59A', '#1F5A56')) +
    [
      [380, 140, 0.7, -8],
      [430, 150, 0.9, 5],
      [560, 146, 0.8, -4],
      [620, 156, 1, 9],
      [500, 160, 1.25, 0],
    ]
      .map(([x, y, s, turn]) =>
        place(
          `translate(${x} ${y}) rotate(${turn}) scale(${s})`,
          fill('M-5 0L-6 -64H6L5 0Z', w.across('#F4FBFF', '#8FB4BE')),
          fill('M-18 -64L18 -64L12 -72H-12Z', w.down(gold, oldGold)),
          fill('M-4 -72H4V-94H-4Z', '#2B4A66'),
          dot(0, -98, 5, gold),
        ),
      )
      .join('') +
    pine(w, 660, 150, 0.6),
);

// --- The door itself
/** Eaves, posts and sill: the open leaves stand between posts and place, the shut ones before it. */
const eaves = (w: Washes): string => {
  // The lines between tiles begin 11.75 apart at the top and end 11.8 apart at the bottom, so
  // their lean changes slightly across the roof: the first ends 2 to the left of its top, the last
  // almost 1 to the right.
  const tiles = Array.from({ length: 57 }, (_, i) => `M${16 + i * 11.75} 4Q${15 + i * 11.75} 12 ${14 + i * 11.8} 19`);
  return (
    fill(
      'M24 0H666C674 10 684 14 690 10C688 20 676 24 660 24H30C14 24 2 20 0 10C6 14 16 10 24 0Z',
      w.down('#0C2A2A', '#1F6A5E', '#3B8A76'),
    ) +
    line(tiles.join(''), '#0C2A2A', 1.4, 0.6) +
    line('M0 10C2 20 14 24 30 24H660C676 24 688 20 690 10', gold, 2.6) +
    line('M24 1H666', '#DEC580', 3)
  );
};

/**
 * Takes the left edge, not the middle. The right post is therefore called with W - 22, which
 * leaves 8 free outside it, as on the left.
 */
const post = (w: Washes, x: number): string =>
  fill(`M${x} 22H${x + 14}V176H${x}Z`, w.across('#E0655A', '#A12A2A', '#5E1F30')) +
  fill(`M${x - 3} 166H${x + 17}V178H${x - 3}Z`, w.down('#DEC580', '#8A6420')) +
  fill(`M${x} 24H${x + 14}V34H${x}Z`, '#1F7A66') +
  line(`M${x} 35H${x + 14}`, gold, 2);

/**
 * Takes the left leaf alone and mirrors it about the middle of the door, so x becomes 690 - x.
 * Whatever is drawn on the leaf appears on both sides.
 */
const frame = (w: Washes, leaf: string): string =>
  fill('M6 172H684V182H6Z', w.down('#5A362C', '#2A1A22')) +
  line('M6 172H684', gold, 1.8, 0.9) +
  leaf +
  place(`translate(${W} 0) scale(-1 1)`, leaf);

/**
 * Paints leaves, posts and eaves but no background, so between the leaves, from 52 to 638, the
 * scene laid beneath stays visible.
 */
const open: Painter = (w) => {
  const studs = Array.from({ length: 10 }, (_, i) => {
    // Studs stand in two columns, at a quarter and three quarters of the leaf's breadth. The leaf
    // grows lower towards its free edge, so the height to spread them over shrinks too: 128 in the
    // first column, 120 in the second. The first stud lands at 29, 49.3 and the last at 43, 149.5.
    const c = (i % 2) / 2 + 0.25;
    return oval(22 + 28 * c, 34 + 10 * c + ((132 - 16 * c) * (Math.floor(i / 2) + 0.5)) / 5, 2.4, 4.6, gold);
  });
  const leaf =
    fill('M20 24L52 38V160L20 172Z', w.across('#8E2F3C', '#C9504A')) +
    line('M20 24L52 38V160L20 172', gold, 2, 0.9) +
    studs.join('');
  // The posts cover the hinged edges of the leaves, and the eaves cover the tops of the posts.
  return frame(w, leaf) + post(w, 8) + post(w, W - 22) + eaves(w);
};

/** Somebody looks out of it. */
const shut: Painter = (w) => {
  // Three rows of eight, from x 52 to 311, all on the left leaf; the mirrored copy brings the
  // other 24.
  const studs = Array.from({ length: 24 }, (_, i) =>
    dot(52 + (i % 8) * 37, 54 + Math.floor(i / 8) * 44, 5.4, w.slant('#D6DAD2', '#6C7F88')),
  );
  const leaf =
    fill('M22 24H340V172H22Z', w.across('#2E4450', '#41606A', '#2E4450')) +
    line('M32 34H330V162H32Z', '#8FA9A4', 1.6, 0.55) +
    studs.join('');
  // Pupil and spark are moved to the right, the same way for both eyes, so that they look in one
  // direction. Mirroring one eye would make them squint.
  const eye = (x: number): string =>
    oval(x, 62, 9, 10, '#FFF5C2') + oval(x + 1.5, 64, 4, 6, ink) + dot(x + 3, 61, 1.6, '#FFFFFF');
  // The leaves end at 340 and 350. The glow and the dark gap from 320 to 370 are painted over
  // their inner edges, and then the eyes, which fit between the two bright lines.
  return (
    frame(w, leaf) +
    fill('M290 24H400V172H290Z', w.glow('#FFC46A', 0.7)) +
    fill('M320 24H370V172H320Z', w.down('#0B1426', '#2A1E2C', '#6A3A2C')) +
    line('M320 24V172M370 24V172', '#FFC46A', 2.4) +
    eye(335) +
    eye(356) +
    post(w, 8) +
    post(w, W - 22) +
    eaves(w)
  );
};

const lamp =
  (isLit: boolean): Painter =>
  (w) =>
    (isLit ? dot(20, 32, 20, w.glow('#FFC46A', 0.95)) : '') +
    line('M20 0V18', oldGold, 2) +
    oval(20, 32, 12, 13, isLit ? w.round('#FFF1BE', '#FFB95E', cinnabar) : '#4A5560') +
    line('M20 19V45M14 20C10 28 10 36 14 44M26 20C30 28 30 36 26 44', isLit ? '#A12A2A' : '#2A3340', 1.4, 0.5) +
    fill('M13 17H27V21H13ZM13 43H27V47H13Z', isLit ? gold : '#7C8A90') +
    line('M20 47V58', isLit ? cinnabar : '#5C6A74', 3);

/** Where all doors stand. */
const gallery: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#0C2330', '#1F5A62', '#3F8A80', '#1F5A62', '#0E2A36', '#101425')) +
  dot(375, 90, 260, w.glow('#FFF1BE', 0.7)) +
  peak(w, 90, 420, 260, 380, '#1F5A62', '#3F8A80', 3) +
  peak(w, 660, 420, 260, 400, '#1F5A62', '#3F8A80', 9) +
  mistBand(w, 375, 420, 900, 160, '#D9F2DC', 0.5) +
  mistBand(w, 375, 820, 1000, 200, '#D9F2DC', 0.35);

/**
 * Four notices hang side by side on a board, to the right where the veil thins out.
 */
const wanted = doorway(
  'wanted',
  '#3A1A1E',
  (w) =>
    sky(w, '#1E3A5C', '#4A6E7C', '#C98A5C') +
    fill('M340 40H668V172H340Z', w.down('#8E5A3C', '#5A3428')) +
    line('M350 48H658V166H350Z', gold, 2.4, 0.8) +
    [0, 1, 2, 3]
      .map((i) => {
        const x = 366 + i * 72;
        // Every second notice hangs 8 lower. The lowest edge is 70 + 84 = 154, still above the
        // gold line of the board at 166.
        const y = 62 + (i % 2) * 8;
        return (
          fill(at`M${x} ${y}H${x + 58}V${y + 84}H${x}Z`, w.down('#FBF0D2', '#DCC088')) +
          fill(at`M${x + 4} ${y + 4}H${x + 54}V${y + 18}H${x + 4}Z`, cinnabar) +
          oval(x + 29, y + 44, 13, 16, '#8A5C44', 0.75) +
          line(at`M${x + 8} ${y + 70}H${x + 50}M${x + 8} ${y + 76}H${x + 38}`, '#8A5C44', 2, 0.6)
        );
      })
      .join('') +
    lantern(w, 330, 60, 1.3),
);

/**
 * One shared size for the scenes and both kinds of leaves. The doors of the camps enter the table
 * below under names made from their row, doorCamp0 to doorCamp5, so a new row there brings its own
 * picture.
 */
const door = [W, H] as const;

/** Doors to the modes of battle: a place, with the open leaves before it or shut ones instead. */
export const doorPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  doorGallery: [[750, 1334], gallery],
  doorOpen: [door, open],
  doorShut: [door, shut],
  doorLampLit: [[40, 60], lamp(true)],
  doorLampOff: [[40, 60], lamp(false)],
  doorDaily: [door, daily],
  doorGarden: [door, garden],
  doorEndless: [door, endless],
  doorMarch: [door, march],
  doorFerry: [door, ferry],
  doorSeas: [door, seas],
  doorAbyss: [door, abyss],
  doorNest: [door, nest],
  doorPillar: [door, pillar],
  doorRealm: [door, realm],
  doorOverlord: [door, overlord],
  doorTower: [door, tower],
  doorPurgatory: [door, purgatory],
  ...Object.fromEntries(campTowers.map((_, camp) => [`doorCamp${camp}`, [door, campTower(camp)] as const])),
  doorSwords: [door, tomb],
  doorWanted: [door, wanted],
};
