/*
 * Paints a mountain beneath an opened sky, the sky alone as a smaller picture, and the slabs and
 * stones of a path. `storm`, `gate`, `guardian` and `clouds` share one coordinate system centred
 * on x 375, so the mountain and the smaller picture can both stack them in that order. The clouds
 * have to follow the guardian because they cover part of it. The slabs come from one function that
 * is given only colours, which keeps all their states the same in shape.
 */
import { cloudBank, cloudLine } from '../cloud';
import { animate } from '../creature';
import { gold, mix, oldGold, paleGold } from '../palette';
import { cranes, mistBand, peak, waterfall } from '../scene/landscape';
import { pine } from '../scene/plants';
import { Seed } from '../seed';
import { resting } from '../skeleton/pose';
import { at, dot, ellipse, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

type Puff = readonly [x: number, y: number, r: number];
/**
 * Each puff is a circle made of two half arcs, and all of them become parts of a single path. They
 * run in the same direction, so overlaps stay filled and the whole takes one paint without seams
 * between the puffs.
 */
const billow = (puffs: readonly Puff[]): string =>
  puffs.map(([x, y, r]) => at`M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`).join('');

/**
 * Draws a jagged line between two points with one short fork. Both ends are met exactly; only the
 * points between them are shifted.
 */
function bolt(seed: Seed, [x, y]: readonly number[], [endX, endY]: readonly number[], width: number): string {
  const count = 7;
  const spots = Array.from({ length: count + 1 }, (_, i): [number, number] => {
    const share = i / count;
    // Only x is shifted, by up to 26 either way, while y advances evenly, so the bolt never
    // doubles back upwards. From (62, 474) to (34, 706) the first bend lies at y 507 and at x 58
    // before its shift.
    return [x! + (endX! - x!) * share + (i && i < count ? seed.between(-26, 26) : 0), y! + (endY! - y!) * share];
  });
  const path = `M${spots.map(([a, b]) => at`${a} ${b}`).join('L')}`;
  // The fourth of eight points, three sevenths of the way down. A `count` below 3 would leave
  // nothing here to read.
  const [forkX, forkY] = spots[3]!;
  // It opens with its own move command, so it can be appended to the main path without a line
  // joining the two.
  const fork = at`M${forkX} ${forkY}l${seed.between(-50, 50)} ${34}l${seed.between(-20, 20)} ${30}`;
  // The same path is stroked from wide and faint to narrow and white, which gives the glow. For a
  // width of 3.4 the strokes are about 15, 6.1 and 3.4 wide; the fork appears only in the middle
  // one.
  return (
    line(path, '#9FB4FF', width * 4.4, 0.22) +
    line(path + fork, '#D6DEFF', width * 1.8, 0.7) +
    line(path, '#FFFFFF', width)
  );
}

/** The sky has opened; whoever comes up here is expected. */
function storm(w: Washes): string {
  const seed = new Seed('storm', 5);
  // Puffs on an ellipse around (375, 226): `reach` is its half width and `high` its half height,
  // while `low` and `big` bound the radius of a puff.
  const wreath = (reach: number, high: number, low: number, big: number): string =>
    billow(
      Array.from({ length: 18 }, (_, i) => {
        // Eighteen puffs stand 20 degrees apart, beginning at the right.
        const turn = (i / 18) * Math.PI * 2;
        const x = 375 + Math.cos(turn) * reach;
        const y = 226 + Math.sin(turn) * high;
        return [x + seed.between(-12, 12), y + seed.between(-8, 8), seed.between(low, big)] as const;
      }),
    );
  const rim = billow(
    Array.from({ length: 11 }, (_, i) => {
      // Runs from 1.04 to 1.96 times pi. As y points down, that is the upper half of the ellipse,
      // so the lower edge of the opening stays free.
      const turn = Math.PI * (1.04 + i * 0.092);
      // No chance here: the radii repeat as 34, 55, 48, 41.
      return [375 + Math.cos(turn) * 214, 226 + Math.sin(turn) * 92, 34 + ((i * 7) % 4) * 7] as const;
    }),
  );
  // The light copy lies 7 lower and is painted first, so it shows only as a bright lower edge.
  const lit = (path: string, light: string, ...tones: string[]): string =>
    place('translate(0 7)', fill(path, light, 0.9)) + fill(path, w.down(...tones));
  // The wide wreath comes before the narrow one, and the bright opening covers the inner puffs of
  // both. The rim goes over the opening's upper edge, so the light seems to lie behind it.
  return (
    fill('M0 0H750V1000H0Z', w.down('#0C0E24', '#231F4C', '#4A4A86', '#5E8FA4', '#BFD9C2', '#F6E7B8')) +
    dot(375, 240, 400, w.glow('#FFD98A', 0.8)) +
    lit(wreath(420, 170, 90, 130), '#6B6BB0', '#14142E', '#2A2756', '#4B4688') +
    lit(wreath(300, 118, 58, 92), '#B79BD0', '#1C1A3C', '#3A356E', '#6A5FA0') +
    oval(375, 232, 196, 84, w.round('#FFFFFF', '#FFF5C2', '#FFD98A', '#E8A86A')) +
    ellipse(375, 232, 196, 84, gold, 3) +
    ellipse(375, 232, 168, 70, '#FFFFFF', 2, 0.7) +
    lit(rim, '#FFD98A', '#2A2756', '#4B4688', '#8A7AB8') +
    bolt(seed, [62, 474], [34, 706], 3.4) +
    bolt(seed, [668, 440], [716, 690], 3.4) +
    bolt(seed, [196, 346], [170, 490], 2.2) +
    bolt(seed, [566, 330], [610, 540], 2.2) +
    cloudLine(110, 170, 44, paleGold, 1.8, 0.7) +
    place('translate(650 150) scale(-1 1)', cloudLine(0, 0, 44, paleGold, 1.8, 0.7))
  );
}

/** What waits in it, tinted by the storm. */
function guardian(): string {
  // The dragon comes with its own washes, so its markup passes through their `define` and not
  // through the painter's `w`. Parts with cloud or shadow in their name are left out.
  const { bones, parts, washes } = animate('dragon', '8044-7', 3);
  const body = washes.define(
    resting(
      bones,
      parts.filter(({ name }) => !/cloud|shadow/.test(name)),
    ),
  );
  // Matches only six-digit colours directly between quotes, so references such as url(#id) remain
  // as they are.
  const tinted = body.replace(/"(#[\dA-Fa-f]{6})"/g, (_, colour: string) => {
    // Characters 3 and 4 are the green channel, which serves as a measure of brightness: #FFD98A
    // has 217 and counts as bright, #9FB4FF has 180 and does not.
    const isBright = Number.parseInt(colour.slice(3, 5), 16) > 190;
    // Bright colours get a weight of 0.12 and the others 0.56, so highlights survive the violet
    // tint.
    return `"${mix(colour, '#3F3590', isBright ? 0.12 : 0.56)}"`;
  });
  return place('translate(538 430) scale(.98)', tinted);
}

/**
 * Two rows, the lower one filling the gaps beneath the upper. After the scaling in `clouds` they
 * cover about x 431 to 740 and y 336 to 448.
 */
const veil: readonly Puff[] = [
  ...([
    [46, 112, 32],
    [98, 88, 44],
    [166, 100, 50],
    [232, 84, 52],
    [300, 98, 48],
  ] as const),
  ...([
    [362, 112, 38],
    [130, 128, 36],
    [200, 134, 38],
    [268, 132, 38],
    [326, 128, 30],
  ] as const),
];
/** The clouds that hide where it ends. */
const clouds = (w: Washes): string => {
  // One outline serves three times: moved down by 7 and up by 5 it leaves a coloured rim on both
  // sides of the dark cloud.
  const path = billow(veil);
  return place(
    'translate(420 310) scale(.8)',
    place('translate(0 7)', fill(path, '#B79BD0', 0.9)),
    place('translate(0 -5)', fill(path, '#FFD9B0', 0.95)),
    fill(path, w.down('#7A6AB0', '#4B4688', '#2A2756')),
  );
};

/**
 * Its middle at x 100 lands on 375, in the middle of the storm's opening. The cloud bank comes
 * last because it belongs in front of the foot.
 */
const gate = (w: Washes): string =>
  place(
    'translate(275 214)',
    dot(100, 110, 96, w.glow('#FFF5C2', 1)),
    fill('M52 66H66V176H52ZM134 66H148V176H134Z', w.across('#8E2F2A', '#E0705A', '#8E2F2A')),
    fill('M66 84H134V176H66Z', w.down('#FFFFFF', '#FFF1BE'), 0.9),
    fill('M38 78H162V90H38Z', w.down('#E0705A', '#8E2F2A')),
    fill('M16 60C50 60 66 44 72 30H128C134 44 150 60 184 60L176 70H24Z', w.down('#3F8474', '#123A3B')),
    line('M16 60C50 60 66 44 72 30H128C134 44 150 60 184 60M24 70H176', gold, 3),
    dot(100, 24, 7, gold),
    fill(cloudBank(20, 186, 160, 26, 5), w.down('#FFFFFF', '#E6D9EC')),
  );

/**
 * The curl is placed from the bank's own measures: for x 60, y 716, 190 wide and 34 high it sits
 * at (155, 705.8) with size 27.2.
 */
const drift = (w: Washes, x: number, y: number, wide: number, high: number, bumps: number): string =>
  fill(cloudBank(x, y, wide, high, bumps), w.down('#FFFFFF', '#D5E6DC'), 0.92) +
  cloudLine(x + wide * 0.5, y - high * 0.3, high * 0.8, oldGold, 1.4, 0.6);

/** A mountain under a storm that waits for whoever climbs it. */
const mountain: Painter = (w) =>
  storm(w) +
  peak(w, 90, 940, 330, 420, '#3E6F8A', '#DCE8CC', 4) +
  peak(w, 690, 940, 320, 480, '#3A6684', '#DCE8CC', 9) +
  mistBand(w, 110, 790, 560, 150) +
  mistBand(w, 660, 780, 560, 150) +
  peak(w, 342, 990, 640, 610, '#2F4C80', '#8FC4B4', 6) +
  waterfall(w, 204, 690, 22, 146) +
  drift(w, 60, 716, 190, 34, 4) +
  drift(w, 236, 716, 190, 26, 4) +
  drift(w, 592, 850, 170, 34, 4) +
  drift(w, -30, 786, 170, 30, 3) +
  cranes(642, 560, 0.5) +
  cranes(200, 640, 0.42) +
  pine(w, 668, 706, 0.8) +
  pine(w, 150, 560, 0.6) +
  pine(w, 498, 700, 0.55) +
  mistBand(w, 375, 960, 900, 240, '#F7FBF2', 1) +
  gate(w) +
  guardian() +
  clouds(w);

/** A floating slab, 130 wide: its top lies at (65, 28). */
const slab =
  (
    top: readonly string[],
    side: readonly string[],
    rock: readonly [string, string],
    rim: string,
    mark: string,
  ): Painter =>
  (w) => {
    const x = 65;
    const y = 28;
    const r = 60;
    // The thickness of the slab, 25.2. The side ends in an arc with the same radii as the top, so
    // the lower edge runs parallel to the upper.
    const high = r * 0.42;
    // The rock comes first, then the side, then the top, each hiding the upper edge of the one
    // before. The lowest tip of the rock is at y 100, within the height of 104.
    return (
      fill(
        at`M${x - r * 0.8} ${y + high}L${x - r * 0.3} ${y + r * 1.1}L${x} ${y + r * 0.86}L${x + r * 0.34} ${y + r * 1.2}L${x + r * 0.8} ${y + high}Z`,
        w.down(...rock),
      ) +
      fill(at`M${x - r} ${y}V${y + high}A${r} ${r * 0.34} 0 0 0 ${x + r} ${y + high}V${y}Z`, w.across(...side)) +
      oval(x, y, r, r * 0.34, w.down(...top)) +
      ellipse(x, y, r, r * 0.34, rim, 2.4) +
      ellipse(x, y, r * 0.7, r * 0.22, mark, 1.6, 0.8)
    );
  };
/**
 * The same tones on both sides of the middle make a flat side look round under a wash from left to
 * right.
 */
const golden = ['#8A6420', '#E3B552', '#FFF1BE', '#E3B552', '#8A6420'];

/** One of the stones between two slabs. */
const stone: Painter = (w) => oval(20, 12, 19, 7, '#8A5A20') + oval(20, 8, 19, 7, w.down('#FFFBEA', '#FFE08A'));

/** Only the storm, for those who stand below it. */
const tribulation: Painter = (w) => place('translate(-36 -20)', storm(w), gate(w), guardian(), clouds(w));

/**
 * The tribulation is 72 narrower than the mountain, hence its shift of 36 to the left, which keeps
 * the opening centred at 339. The three slabs have one size and can replace each other.
 */
export const ascensionPictures = {
  stepStone: [[40, 20], stone],
  tribulation: [[678, 510], tribulation],
  ascensionPeak: [[750, 1000], mountain],
  stepDone: [[130, 104], slab(['#FFFBEA', '#FFE08A'], golden, ['#5F7F86', '#2F5670'], gold, oldGold)],
  stepNow: [[130, 104], slab(['#FFFFFF', '#B8F5DC'], golden, ['#5F7F86', '#2F5670'], gold, '#2CB48B')],
  stepAhead: [
    [130, 104],
    slab(['#A9BAD2', '#7389AC'], ['#26365C', '#56709A', '#26365C'], ['#33466E', '#22335A'], '#C9D6E6', '#E4ECF4'),
  ],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
