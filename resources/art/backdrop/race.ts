/*
 * Paints the pictures of a race in two settings, one of stars and one of gems. Both backdrops have
 * their centrepiece around (375, 276), with a radius of 178; the hoops have the same radius on
 * their own pictures of 400 by 400, so they fit over it when the middles meet. Towers and
 * displayed items are made by functions that take colours or an icon and return a painter. For an
 * item the outer svg tags of the icon are stripped, so that its content can sit inside a scaled
 * group, and the cushion is painted over its foot.
 */
import { icon } from '../icon';
import { ridge } from '../mountain';
import { cream, darker, gold, lighter, oldGold, paleGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** The light in which a great ring hangs; its middle is (0, 0), the ring is 2 * r across. */
const ball = (w: Washes, r: number) =>
  dot(0, 0, r * 1.5, w.glow('#A9C8FF', 0.55)) + dot(0, 0, r, w.round('#8FB4FF', '#5A78D8', '#33479E'), 0.42);

/** A gold hoop with the marks of the sky. */
const halo = (w: Washes, r: number) => {
  // One mark for every 5 degrees.
  const marks = Array.from({ length: 72 }, (_, i) => {
    const t = (i * Math.PI) / 36;
    // Every sixth mark, at 30 degrees, is 20 long and the others 9. The long ones end at r - 20,
    // short of the inner ring at r - 24.
    const inner = i % 6 ? r - 9 : r - 20;
    return at`M${Math.cos(t) * r} ${Math.sin(t) * r}L${Math.cos(t) * inner} ${Math.sin(t) * inner}`;
  }).join('');
  // The marks come last, since their outer ends lie on the thick ring. That ring reaches 6.5
  // beyond r, to 184.5 for r = 178, which a picture with 200 on each side of its middle can hold.
  return (
    ring(0, 0, r, w.down('#FFF1BE', oldGold, '#7A5A24'), 13) +
    ring(0, 0, r - 24, paleGold, 2.4, 0.8) +
    line(marks, '#FFF5C2', 2, 0.7)
  );
};

/** With more hoops inside, to read the sky with. */
const sphere = (w: Washes, r: number) => {
  // Turned around the middle, so an ellipse whose longer half is less than r stays within the halo
  // at whatever angle.
  const hoop = (wide: number, high: number, turn: number, thick: number, tone: string) =>
    place(`rotate(${turn})`, ellipse(0, 0, wide, high, tone, thick, 1));
  // Built on the halo, so a change there shows in both pictures. For r = 178 the first hoop is 172
  // by about 53.
  return (
    halo(w, r) +
    hoop(r - 6, r * 0.3, -24, 8, w.across('#FFE9A8', oldGold, '#FFE9A8')) +
    hoop(r * 0.34, r - 6, 20, 7, w.down('#FFE9A8', '#A8741E')) +
    hoop(r - 8, r * 0.62, 38, 4, paleGold)
  );
};
/** A tower of the place: somebody stands on top (y = 26), what he wins hangs on its wall (from y = 100 on). */
const tower =
  (tiles: string, cloth: string, edge: string): Painter =>
  (w) =>
    fill('M24 92H226V460H24Z', w.down(darker(cloth, 0.35), cloth, darker(cloth, 0.5))) +
    fill('M24 92H226V128H24Z', w.fadeDown('#050818', 0.75, 0)) +
    line('M46 112V460M204 112V460', edge, 1.4, 0.55) +
    [18, 218].map((x) => fill(`M${x} 92H${x + 14}V460H${x}Z`, w.across('#E0584E', '#A12A2A', '#6E1A22'))).join('') +
    fill('M10 92H240V102H10Z', w.down('#F2C25A', '#8A5A1E')) +
    // The eaves under his feet.
    fill(
      'M34 38H216C222 62 232 78 250 82C236 96 214 94 125 94C36 94 14 96 0 82C18 78 28 62 34 38Z',
      w.down(darker(tiles, 0.3), tiles, lighter(tiles, 0.3)),
    ) +
    line(
      Array.from({ length: 15 }, (_, i) => {
        // From -1 at the left over 0 in the middle to 1 at the right.
        const s = (i - 7) / 7;
        // The seams spread on their way down, as the eaves do: the last goes from x = 211 to 237,
        // while the middle one stays upright at 125.
        return at`M${125 + s * 86} 42Q${125 + s * 92} 66 ${125 + s * 112} 88`;
      }).join(''),
      darker(tiles, 0.5),
      1.6,
      0.6,
    ) +
    line('M0 82C18 96 40 94 125 94C210 94 232 96 250 82', gold, 3) +
    oval(125, 36, 104, 21, '#5A4A3A') +
    oval(125, 26, 106, 21, edge) +
    oval(125, 25, 102, 18.6, w.down('#FFFBEE', '#E6D9C4', '#C9B6A4')) +
    ellipse(125, 25, 78, 13, oldGold, 1.8, 0.6);

// The same towers for the gems: an opened geode in the rock, and what is counted beside each of the first.

/** What is counted, on a cushion. */
const shown =
  (kind: string, id: string): Painter =>
  (w) =>
    oval(280, 456, 150, 20, '#04141C', 0.35) +
    dot(280, 300, 180, w.glow('#E6FFF6', 0.85)) +
    place('translate(150 146) scale(2.6)', icon(kind, id).replace(/^<svg[^>]*>|<\/svg>$/g, '')) +
    fill(
      'M144 404C190 424 370 424 416 404C424 444 390 466 280 466C170 466 136 444 144 404Z',
      w.down('#E0584E', '#7A1F28'),
    ) +
    line('M144 404C190 424 370 424 416 404', gold, 7);

/**
 * The size in each entry is the space its painter draws in, so the numbers inside the painter have
 * to change with it. In the starry scene the coordinates of the stars are written twice, once for
 * the lines and once for the dots, and must be kept equal.
 */
export const racePictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  raceStars: [
    [750, 900],
    (w) =>
      fill(
        'M0 0H750V900H0Z',
        w.down('#070B26', '#141B56', '#3A3F94', '#7E74B8', '#D9A9B4', '#F6D0B0', '#F3C4B4', '#C79AB8'),
      ) +
      fill(
        'M-40 520C120 400 250 330 400 210C520 110 600 40 640 -40H820C760 60 690 170 560 270C420 390 250 470 -40 640Z',
        w.slant('#8FA0FF', '#D6B9F0'),
        0.15,
      ) +
      sprinkle('race-far', 150, 0, 520, 1.8, '#DCE8FF') +
      sprinkle('race-near', 26, 30, 460, 3.2, cream) +
      // Two constellations that have been found.
      line(
        'M40 226L92 190L128 236L176 214L206 262M600 214L640 176L694 200L712 254L660 262L640 176',
        paleGold,
        1.6,
        0.55,
      ) +
      (
        [
          [40, 226],
          [92, 190],
          [128, 236],
          [176, 214],
          [206, 262],
          [600, 214],
          [640, 176],
          [694, 200],
          [712, 254],
          [660, 262],
        ] as const
      )
        .map(([x, y], i) => dot(x, y, 14, w.glow('#FFF1BE', 0.9)) + dot(x, y, i % 3 ? 3.4 : 5, '#FFFBEA'))
        .join('') +
      place('translate(375 276)', ball(w, 178)) +
      fill(ridge(-40, 420, 830, 220, 12, 6), w.fadeDown('#4A4A94', 0.8, 0.1)) +
      peak(w, 40, 860, 380, 460, '#2E3478', '#D9AEBC', 4) +
      peak(w, 716, 860, 380, 490, '#2A2F70', '#D9AEBC', 9) +
      mistBand(w, 375, 610, 1100, 200, '#FBE0D0', 0.85) +
      mistBand(w, 375, 700, 1300, 150, '#FBE3D4', 1),
  ],
  raceGems: [
    [750, 900],
    (w) => {
      // One seed feeds the rim and then both rows of teeth, in the order of the calls. A draw
      // added or moved changes the look of everything drawn after it.
      const seed = new Seed('geode', 3);
      const tones = ['#4FE0BC', '#1FA58C', '#9CF5DC', '#2C8FA0', '#6FD0F0', '#146A70'];
      // A rough circle of 22 corners. Even between two corners at the smallest radius the edge
      // stays about 182 from the middle, so the teeth, which start at 178, remain inside the rock.
      const rim = Array.from({ length: 22 }, (_, i) => {
        const t = (i / 22) * Math.PI * 2;
        const r = seed.between(184, 208);
        return [375 + Math.cos(t) * r, 276 + Math.sin(t) * r] as const;
      });
      // The index is written in front of each point only to be replaced by the path command: M for
      // the first, L for the rest.
      const path = `${rim.map(([x, y], i) => at`${i} ${x} ${y}`.replace(/^\d+/, i ? 'L' : 'M')).join('')}Z`;
      // Crystals that point inwards, from the radius far to about near, so a larger near means
      // shorter teeth. A shift of 0.5 turns the row by half a tooth.
      const teeth = (count: number, far: number, near: number, shift: number) =>
        Array.from({ length: count }, (_, i) => {
          const t = ((i + shift) / count) * Math.PI * 2;
          // Half a slot would be Math.PI / count; the factor makes neighbours overlap, so no gaps
          // open between them. With 22 teeth it is 10.2 degrees instead of 8.2.
          const half = (Math.PI / count) * 1.25;
          // Between 96 and 130 for near = 112, and between 124 and 158 for 140, so the tips stay
          // inside the foot at 178.
          const tip = near + seed.between(-16, 18);
          // Turns an angle in radians and a radius into a point around the middle of the geode,
          // without a path command, which the callers put in front.
          const p = (turn: number, r: number) => at`${375 + Math.cos(turn) * r} ${276 + Math.sin(turn) * r}`;
          // The two faces get their own tones. Lightening one and darkening the other keeps the
          // ridge visible even when both draws give the same tone.
          const a = seed.pick(tones);
          const b = seed.pick(tones);
          return (
            fill(`M${p(t - half, far)}L${p(t, tip)}L${p(t, far)}Z`, lighter(a, 0.25)) +
            fill(`M${p(t, far)}L${p(t, tip)}L${p(t + half, far)}Z`, darker(b, 0.15)) +
            line(`M${p(t, far)}L${p(t, tip)}`, '#E6FFF6', 1.4, 0.7)
          );
        }).join('');
      // Drawn 100 high with the middle of its foot at the origin, then scaled, so width and line
      // thickness grow with the height: 190 makes it 1.9 times as wide.
      const crystal = (x: number, y: number, high: number, turn: number, tone: string) =>
        place(
          at`translate(${x} ${y}) rotate(${turn}) scale(${high / 100})`,
          fill('M-18 0V-74L0 -100V0Z', w.down(lighter(tone, 0.6), tone)) +
            fill('M0 0V-100L20 -72V0Z', w.down(tone, darker(tone, 0.4))) +
            line('M-18 0V-74L0 -100L20 -72V0M0 -100V0M-18 -74L0 -64L20 -72', '#E6FFF6', 1.6, 0.6),
        );
      // The two leaning crystals come first, the tall one before them, and the two small ones in
      // front, 4 lower. All sizes and sideways offsets follow s; only that 4 does not.
      const cluster = (x: number, y: number, s: number, a: string, b: string) =>
        dot(x, y - 60 * s, 150 * s, w.glow(a, 0.5)) +
        crystal(x - 34 * s, y, 120 * s, -24, b) +
        crystal(x + 38 * s, y, 130 * s, 22, a) +
        crystal(x, y, 190 * s, -3, a) +
        crystal(x - 16 * s, y + 4, 90 * s, -12, b) +
        crystal(x + 20 * s, y + 4, 80 * s, 10, b);
      // The longer teeth are painted before the shorter ones, which would otherwise vanish beneath
      // them. The glow follows both and brightens the tips, and the clusters and mist close the
      // lower part.
      return (
        fill('M0 0H750V900H0Z', w.down('#04141C', '#0B3440', '#17606A', '#4FA79A', '#BFE6C8', '#7FBFB0')) +
        dot(375, 276, 420, w.glow('#8FFFE0', 0.6)) +
        fill(
          'M0 0H750V90L716 60L690 190L650 70L610 130L566 44L520 96L470 30H280L236 92L190 40L150 150L110 66L66 214L30 80L0 150Z',
          w.down('#030E16', '#0C3A46'),
        ) +
        line(
          'M0 150L30 80L66 214L110 66L150 150L190 40L236 92L280 30M470 30L520 96L566 44L610 130L650 70L690 190L716 60L750 90',
          '#5FD6C0',
          1.8,
          0.5,
        ) +
        fill(path, w.down('#7A6A58', '#3A3A44')) +
        line(path, gold, 4) +
        dot(375, 276, 176, '#0A3A44') +
        teeth(22, 178, 112, 0) +
        teeth(16, 178, 140, 0.5) +
        dot(375, 276, 140, w.glow('#F2FFF4', 0.95)) +
        sprinkle('race-gems', 50, 60, 560, 2.2, '#DFFFF4') +
        cluster(46, 470, 1, '#5FD6F0', '#B08CF0') +
        cluster(706, 470, 1.05, '#F0A0C0', '#6FE0C0') +
        mistBand(w, 375, 620, 1200, 190, '#E2FFF0', 0.85)
      );
    },
  ],
  // They turn behind the first.
  raceSphere: [[400, 400], (w) => place('translate(200 200)', sphere(w, 178))],
  raceHalo: [[400, 400], (w) => place('translate(200 200)', halo(w, 178))],
  raceTower1: [[250, 460], tower('#C98F2A', '#5A1F3A', '#FFD16D')],
  raceTower2: [[250, 460], tower('#4C70A8', '#1C2C5E', '#D5E2EC')],
  raceTower3: [[250, 460], tower('#A8623E', '#3E2348', '#F0BE94')],
  raceGem0: [[560, 490], shown('gem', '9')],
  raceGem1: [[560, 490], shown('gem', '7')],
  raceGem2: [[560, 490], shown('gem', '20')],
  raceRune0: [[560, 490], shown('rune', '3')],
  raceRune1: [[560, 490], shown('rune', '8')],
  raceRune2: [[560, 490], shown('rune', '14')],
  raceScroll0: [[560, 490], shown('scroll', '5')],
  raceScroll1: [[560, 490], shown('scroll', '9')],
  raceScroll2: [[560, 490], shown('scroll', '2')],
  raceJewel0: [[560, 490], shown('mirror', '1')],
  raceJewel1: [[560, 490], shown('mirror', '6')],
  raceJewel2: [[560, 490], shown('mirror', '11')],
  raceIngot0: [[560, 490], shown('ingot', '4')],
  raceIngot1: [[560, 490], shown('ingot', '2')],
  raceIngot2: [[560, 490], shown('ingot', '7')],
  raceRelic0: [[560, 490], shown('vase', '2')],
  raceRelic1: [[560, 490], shown('vase', '5')],
  raceRelic2: [[560, 490], shown('vase', '9')],
};
