/*
 * Paints two towers and their skies from one set of painters, with a record of colours for each
 * tower. Floors are drawn singly, so that a tower is built by stacking pictures of the same size,
 * and each tower has its floor in three states. The mist fades in from its upper edge and out
 * again towards its lower one, so it can lie over floors without a visible border.
 */
import { ridge } from '../mountain';
import { ink, paleGold } from '../palette';
import { front, lantern, roof } from '../scene/architecture';
import { cranes, mistBand, peak, sun } from '../scene/landscape';
import { dot, fill, line, place } from '../svg';
import type { Painter } from './parts';
import { cloud } from './parts';

/**
 * Geometry stays in the painters and colour in here, so another tower needs only another record.
 */
interface Look {
  readonly roof: string;
  /**
   * Used for lit floors only; the others have a fixed dull red.
   */
  readonly wall: string;
  /**
   * Seen only on the floor that is lit and has no shade.
   */
  readonly glow: string;
  /** What lies over walls in the dark. */
  readonly shade: string;
  /**
   * From top to bottom, with no fixed number of colours, as the list is spread into the gradient.
   */
  readonly sky: readonly string[];
  readonly sun: string;
  /**
   * The distant ridge uses the first colour alone; the three peaks use both.
   */
  readonly hills: readonly [near: string, foot: string];
  readonly mist: string;
}

const trial: Look = {
  roof: '#1F5E62',
  wall: '#A12A2A',
  glow: '#FFD88A',
  shade: '#2B4A5C',
  sky: ['#14283F', '#2C6474', '#7FB8B0', '#DCE9CF', '#8FBFA8'],
  sun: '#FFE9B0',
  hills: ['#2F7F80', '#BFDCC8'],
  mist: '#F3F8EE',
};

/** Deeper than the trial tower, and warmer than anybody likes. */
const purgatory: Look = {
  roof: '#4A2246',
  wall: '#7A1F2A',
  glow: '#FF9A4A',
  shade: '#2A1430',
  sky: ['#160B1E', '#3E1430', '#8E2A34', '#E0683A', '#5A1A2A'],
  sun: '#FF8A4A',
  hills: ['#4A1A30', '#C9502E'],
  mist: '#F0A878',
};

/** A floor, which stacks into the tower: `shade` lies over its walls, none where the player stands. */
const storey =
  (look: Look, isLit: boolean, shade: number): Painter =>
  (w) => {
    // Eleven steps, each 11 to the right and 12 up, from (352, 238) to (462, 118). Stroked 9 wide
    // and then 5 wide, they keep a dark edge of 2.
    const tread = Array.from({ length: 11 }, (_, i) => `M${352 + i * 11} ${238 - i * 12}h26`).join('');
    // Ten posts, 28 apart, each with a bar of 14 across its foot.
    const brackets = Array.from({ length: 10 }, (_, i) => `M${164 + i * 28} 2v8m-7 0h14`).join('');
    // Drawn at half size and doubled later. The shade laid over it must cover the same area: 98 to
    // either side, from 122 - 74 = 48 down to 122.
    const wall = front(w, 0, 122, 98, 74, 5, isLit ? look.wall : '#7A3338');
    // Shade lies on the wall before stairs, roof and lanterns are painted, so these keep their
    // full colours. A shade of 0 counts as none and, on a lit floor, brings the glow.
    return (
      (isLit && !shade ? dot(290, 168, 270, w.glow(look.glow, 0.6)) : '') +
      place(
        'translate(290 0) scale(2)',
        wall + fill('M-98 48H98V60H-98Z', ink, 0.35) + (shade ? fill('M-98 48H98V122H-98Z', look.shade, shade) : ''),
      ) +
      // The stairs to the next floor.
      fill('M346 240L476 98H506L380 240Z', '#4A2A2C', 0.55) +
      line(tread, '#6A3A32', 9) +
      line(tread, '#E8C58A', 5) +
      line('M346 226L470 90M384 240L508 102', '#DEC580', 3) +
      place('translate(290 0) scale(2)', roof(w, 0, 50, 122, 44, look.roof)) +
      // Neck and brackets below the gallery above.
      fill('M150 0H430V16H150Z', w.down('#4A1E28', '#8E3A3A')) +
      line(brackets, paleGold, 3) +
      fill('M60 238H520L540 254H40Z', w.down('#F5EEDB', '#B9AE9A')) +
      fill('M40 254H540V262H40Z', '#7D7362') +
      (isLit ? lantern(w, 62, 116, 2) + lantern(w, 518, 116, 2) : '')
    );
  };

/**
 * Each mist band sits a few units below the foot of a peak, 966 for 960 for instance, and hides
 * where it ends. Inside, mist is the colour from the look and not the painter of that name.
 */
const sky =
  ({ hills: [hill, foot], mist, sky: colours, sun: light }: Look): Painter =>
  (w) =>
    fill('M0 0H750V1334H0Z', w.down(...colours)) +
    sun(w, 610, 250, 74, light) +
    fill(ridge(0, 330, 750, 420, 12, 4), w.fadeDown(hill, 0.7, 0.05)) +
    peak(w, 700, 960, 330, 560, hill, foot, 4) +
    peak(w, 30, 1020, 300, 480, hill, foot, 6) +
    peak(w, 640, 1260, 420, 420, hill, foot, 9) +
    mistBand(w, 700, 966, 900, 240, mist) +
    mistBand(w, 30, 1024, 900, 240, mist) +
    mistBand(w, 640, 1262, 1000, 260, mist) +
    cranes(640, 470, 0.7);

/** Hangs before floors that the player has not reached. */
const mist: Painter = (w) =>
  fill('M0 0H750V120H0Z', w.fadeDown('#B9D6CE', 0, 0.6)) +
  fill('M0 120H750V242H0Z', w.fadeDown('#B9D6CE', 0.6, 0)) +
  mistBand(w, 150, 90, 640, 130, '#F3F8EE', 0.85) +
  mistBand(w, 580, 150, 640, 130, '#F3F8EE', 0.8) +
  cloud(w, -40, 200, 230, 50, 4) +
  cloud(w, 380, 210, 190, 40, 4);

/**
 * The gallery at the foot of a floor ends at y = 262, so the height of the picture is also the
 * step from floor to floor.
 */
const floor = [580, 262] as const;
const stage = [750, 1334] as const;

/** Towers to climb, floor by floor. */
export const pagodaPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  pagodaSky: [stage, sky(trial)],
  storeyMist: [[750, 242], mist],
  pagodaAhead: [floor, storey(trial, false, 0.62)],
  pagodaPast: [floor, storey(trial, true, 0.3)],
  pagodaNow: [floor, storey(trial, true, 0)],
  purgatorySky: [stage, sky(purgatory)],
  purgatoryAhead: [floor, storey(purgatory, false, 0.62)],
  purgatoryPast: [floor, storey(purgatory, true, 0.3)],
  purgatoryNow: [floor, storey(purgatory, true, 0)],
};
