/*
 * Draws a porch that looks out on a sunrise over water, and two figures for it. The porch is
 * painted from the sky forward to boards, railing and posts. The figures are put together from the
 * shared hero and creature modules, each drawn without some of the pieces those modules supply,
 * and then moved into a frame of their own.
 */
import { animate } from '../creature';
import { hairBehind, hairOverRobe } from '../hero/hair';
import { head } from '../hero/head';
import type { Look } from '../hero/look';
import { lookOf } from '../hero/look';
import { posture } from '../hero/pose';
import { shoulderwear, torso } from '../hero/robe';
import { ridge } from '../mountain';
import { cream, gold } from '../palette';
import { cranes, mistBand, peak } from '../scene/landscape';
import { resting } from '../skeleton/pose';
import { at, dot, fill, line, place, ring } from '../svg';
import type { Washes } from '../wash';
import { scatter } from './lights';
import type { Painter } from './parts';

/**
 * Seams are closer together at the back by the factor 0.42 and spread towards the viewer, all from
 * the middle, 375. The seam for 200 runs from 459 at the top to 575 at the foot.
 */
const planks = (w: Washes, top: number) =>
  fill(`M0 ${top}H750V1334H0Z`, w.down('#E2A878', '#B5714F', '#7A4238', '#4A2930')) +
  line(
    [-1500, -1020, -680, -420, -200, 0, 200, 420, 680, 1020, 1500]
      .map((x) => `M${375 + x * 0.42} ${top}L${375 + x} 1334`)
      .join(''),
    '#5A2F2C',
    2.4,
    0.45,
  ) +
  line(`M0 ${top}H750`, '#FFE3B0', 4, 0.9);

/**
 * x is the left edge of the shaft, 34 wide; the foot is 8 wider on both sides.
 */
const post = (w: Washes, x: number) =>
  fill(`M${x} 60H${x + 34}V860H${x}Z`, w.across('#5E2A2A', '#B5563F', '#5E2A2A')) +
  fill(`M${x - 8} 842H${x + 42}V868H${x - 8}Z`, '#3E2028');

/** The keeper's porch, towards the rising sun. */
const porch: Painter = (w) => {
  // The centre of the sun, shared by glow, rings, disc and the light on the water. The disc
  // reaches down to 766 and the water, filled later from 722, hides its foot. The light on the
  // boards is centred on 392 by fixed numbers and doesn't follow x.
  const x = 392;
  const y = 566;
  return (
    fill('M0 0H750V900H0Z', w.down('#1E5A70', '#5DA6A0', '#BFD9B4', '#FBE2B0', '#FFC79A')) +
    dot(x, y, 470, w.glow('#FFF0C0', 1)) +
    fill(ridge(-30, 520, 820, 200, 4, 7), w.fadeDown('#7FB7A8', 0.9, 0.25)) +
    ring(x, y, 246, cream, 1.6, 0.8) +
    ring(x, y, 222, gold, 2.2, 0.9) +
    dot(x, y, 200, w.down('#FFFDF0', '#FFE6A8', '#FFB27A')) +
    peak(w, 70, 736, 250, 300, '#3E8A84', '#F6DDB0', 4) +
    peak(w, 706, 736, 260, 350, '#37807E', '#F6DDB0', 9) +
    peak(w, 190, 740, 150, 140, '#5FA393', '#F6DDB0', 2) +
    cranes(214, 470, 0.6) +
    mistBand(w, 120, 716, 520, 90, '#FFF6DC') +
    mistBand(w, 640, 716, 520, 90, '#FFF6DC') +
    fill('M0 722H750V900H0Z', w.down('#FFDCA8', '#8FC0AC', '#3F7F86')) +
    fill(`M${x - 150} 722H${x + 150}L${x + 210} 860H${x - 210}Z`, w.fadeDown('#FFFBEA', 0.85, 0)) +
    scatter('porchWater', 26, (s) =>
      line(at`M${x + s.between(-210, 200)} ${s.between(724, 800)}h${s.between(26, 92)}`, '#FFF8E0', 2.6, 0.75),
    ) +
    planks(w, 848) +
    fill('M212 850L572 850L760 1334H-10Z', w.fadeDown('#FFE6A8', 0.55, 0)) +
    line('M0 800H176M574 800H750', '#7E3A32', 13) +
    line('M0 796H176M574 796H750', '#E08A5E', 3) +
    [70, 116, 176, 574, 634, 680].map((a) => line(`M${a} 800V848`, '#7E3A32', 9)).join('') +
    post(w, -8) +
    post(w, 724)
  );
};

/** She keeps the book of the night. */
const clerk: Painter = (w) => {
  // The lap is cut by its text below: the search goes back 60 characters from 'M-64 186' and keeps
  // everything from the next '<path'. This holds only while that path's tag opens within those 60
  // characters with no other path between, so a change to the lap drawing in posture can shift the
  // cut.
  const look: Look = { ...lookOf('2003', 2, 'woman'), pose: 'reading', mood: 0.9 };
  const { arms, lap } = posture(look, w);
  return place(
    'translate(230 130)',
    hairBehind(look, w),
    lap.slice(lap.indexOf('<path', lap.indexOf('M-64 186') - 60)),
    torso(look, w, true),
    hairOverRobe(look, w),
    arms,
    shoulderwear(look, w),
    place('rotate(3 0 50)', head(look, w)),
  );
};

/** Who brings the letters. */
const heron: Painter = () => {
  // Parts whose name contains cloud or halo are left out, so the bird stands alone. The negative x
  // scale then turns it round while it is enlarged by 1.5.
  const { bones, parts, washes } = animate('crane', 'e3', 2);
  const own = parts.filter(({ name }) => !/cloud|halo/.test(name));
  return washes.define(place('translate(160 326) scale(-1.5 1.5)', resting(bones, own)));
};

export const porchPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  porchSunrise: [[750, 1334], porch],
  porchClerk: [[460, 460], clerk],
  porchHeron: [[300, 340], heron],
};
