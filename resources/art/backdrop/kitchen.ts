/*
 * Paints a cook's shop with two figures and a street view, and the paper slips for its wall. The
 * figures are ready-made dolls whose weapon is swapped for a ladle or a food box by holding, then
 * turned into markup in a resting pose. The kitchen places them after the street and before the
 * counter, so that the counter hides their lower parts. The slips are one drawing that varies only
 * in the colour of its top band.
 */
import { animate } from '../creature';
import { person } from '../figure';
import { lookOf } from '../hero/look';
import { ridge } from '../mountain';
import { cinnabar, gold, ink, oldGold } from '../palette';
import { roof } from '../scene/architecture';
import { resting } from '../skeleton/pose';
import { dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

/**
 * Just what holding needs, so that the results of both animate and person can be passed in.
 */
type Doll = Pick<ReturnType<typeof animate>, 'bones' | 'parts' | 'washes'>;

/** Someone who holds something else than a weapon. */
const holding = ({ bones, parts, washes }: Doll, draw: (w: Washes) => string): string => {
  // Drawn with the doll's own washes, and before define is called on them below, so the colours of
  // the new thing belong to the same set as those of the doll.
  const thing = draw(washes);
  // Only the drawing is replaced, in a copy; the part keeps its name and its other fields and so
  // takes the weapon's place on the body. A doll without a part of that name comes out unchanged,
  // with empty hands.
  const held = parts.map((part) => (part.name === 'weapon' ? { ...part, drawing: thing } : part));
  // Posed with the swapped list and not with parts, which still holds the weapon.
  return washes.define(resting(bones, held));
};

/**
 * The ladle is drawn upright around the weapon's origin, its handle from y = 60 up to -90 and its
 * bowl at the upper end. The handle is a line of 11 under one of 7, which leaves a dark rim of 2
 * on both sides.
 */
const cook = () =>
  holding(animate('giant', '8', 3), (w) =>
    place(
      'scale(1.1)',
      line('M0 60V-90', '#2E1A22', 11),
      line('M0 60V-90', '#B5764A', 7),
      fill('M-34 -112H34C34 -78 18 -70 0 -70C-18 -70 -34 -78 -34 -112Z', w.across('#FFFFFF', '#B9CCD2', '#7C98A5')),
      oval(0, -112, 34, 9, w.down('#FFD68A', '#E0894A')),
      line('M-34 -112C-34 -78 -18 -70 0 -70C18 -70 34 -78 34 -112', ink, 2),
    ),
  );

/** With a lacquered food box. */
const runner = () =>
  holding(person({ ...lookOf('4012-167', 4, 'child'), weapon: 'staff', trait: 0 }), (w) =>
    place(
      'rotate(-20) scale(.8)',
      line('M-28 44C-28 -8 28 -8 28 44', '#3A1A22', 8),
      line('M-28 44C-28 -8 28 -8 28 44', '#B5764A', 4),
      fill('M-36 40H36V100H-36Z', w.down('#E0655A', '#A12A2A')),
      line('M-36 40H36V100H-36ZM-36 60H36M-36 80H36', '#3A1A22', 3),
      dot(0, 70, 9, gold),
    ),
  );

/** What the open front shows. */
const street: Painter = (w) =>
  fill('M446 84H750V330H446Z', w.down('#12234A', '#3F6F8A', '#D9A07A')) +
  dot(660, 166, 80, w.glow('#FFF1BE', 0.9)) +
  dot(660, 166, 30, '#FFF3C9') +
  fill(ridge(440, 180, 320, 110, 9, 7), w.fadeDown('#2A4A66', 0.9, 0.4)) +
  roof(w, 520, 268, 62, 40, '#2A4A5A') +
  fill('M470 268H570V330H470Z', '#2E2A44') +
  fill('M484 282H506V306H484ZM530 282H552V306H530Z', '#FFD68A') +
  fill('M446 318C560 306 660 306 750 318V340H446Z', w.down('#8A6A66', '#4A3A4A'));

/**
 * Here x is the middle and y the bottom edge; a basket is 20 high. The two stacked ones stand at
 * 200 and 178, which leaves a gap of 2 between them.
 */
const steamer = (w: Washes, x: number, y: number): string =>
  fill(`M${x - 26} ${y - 20}H${x + 26}V${y}H${x - 26}Z`, w.across('#E9C58A', '#C9924E', '#8A5A2E')) +
  line(`M${x - 26} ${y - 10}H${x + 26}`, '#6A3E24', 2);

/**
 * Here y is the lower edge, so a lid belongs 20 above the bottom of its basket: 158 over 178, and
 * 180 over 200. The arc peaks 12 above that edge, and the knob at 14 sits on its top.
 */
const lid = (w: Washes, x: number, y: number): string =>
  fill(`M${x - 26} ${y}C${x - 26} ${y - 16} ${x + 26} ${y - 16} ${x + 26} ${y}Z`, w.down('#F3DCA4', '#C9924E')) +
  dot(x, y - 14, 4, '#8A5A2E');

/**
 * Drawn around its own zero line and moved down by 230 in the kitchen, where it spans y = 292 to
 * 360 and so covers the seam at 340 between the room and the wall below. The pot is drawn after
 * the counter because it hangs over its front edge.
 */
const counter: Painter = (w) =>
  fill('M0 62H750V118H0Z', w.down('#D9925A', '#8E4A3A')) +
  line('M0 62H750', '#FFD9A0', 3) +
  fill('M0 116H750V130H0Z', '#2E1A22') +
  line('M0 124H750', gold, 3) +
  place(
    'translate(96 0)',
    fill('M-70 -4C-70 50 -44 70 0 70C44 70 70 50 70 -4Z', w.across('#2A3340', '#6C7F88', '#2A3340')),
    oval(0, -4, 72, 15, '#1B2434'),
    oval(0, -3, 62, 11, w.round('#FFF5C2', '#FFC46A', '#E0894A')),
    dot(-20, -4, 6, '#FFFFFF', 0.8),
    dot(14, -1, 5, '#FFFFFF', 0.7),
    line('M-70 8C-90 8 -90 30 -68 30M70 8C90 8 90 30 68 30', '#1B2434', 7),
  );

/** A cook's shop at night; errands hang on the wall below y = 350. */
const kitchen: Painter = (w) =>
  fill('M0 0H750V350H0Z', w.down('#2A1A2C', '#6A3A34', '#B5693E')) +
  dot(250, 210, 240, w.glow('#FFC46A', 0.8)) +
  street(w) +
  line('M446 80V334', '#3A1E22', 14) +
  line('M446 80V334', '#8E4A3A', 8) +
  Array.from({ length: 7 }, (_, i) =>
    fill(`M${440 + i * 46} 84H${486 + i * 46}V112A23 16 0 0 1 ${440 + i * 46} 112Z`, i % 2 ? '#FFF1CC' : cinnabar),
  ).join('') +
  line('M300 206H434', '#3A1E22', 8) +
  steamer(w, 330, 200) +
  steamer(w, 330, 178) +
  steamer(w, 392, 200) +
  lid(w, 330, 158) +
  lid(w, 392, 180) +
  place('translate(665 284) scale(.625)', runner()) +
  place('translate(251 341) scale(.9)', cook()) +
  fill('M0 340H750V1334H0Z', w.down('#5A332E', '#3A2230', '#17182B')) +
  Array.from({ length: 9 }, (_, i) => line(`M${i * 94} 340V1334`, '#241626', 3, 0.4)).join('') +
  place(
    'translate(16 100)',
    line(
      'M50 140C30 110 66 90 46 60C34 40 50 26 48 12M84 140C64 106 104 88 80 52C70 34 84 20 84 8M116 140C100 112 132 96 114 66C104 48 118 34 114 22',
      '#FFFBEA',
      9,
      0.35,
    ),
  ) +
  place('translate(0 230)', counter(w));

/** A torn slip on a clip, in the colour of its quality. */
const slip =
  (tint: string): Painter =>
  (w) => {
    // Runs from right to left, as the outline arrives at the lower right corner. Each tooth goes
    // down to 274 and back to 262 and is 20.4 wide, so 16 of them fill the 326 of the slip: the
    // first tip is at x = 323.4, the last at 17.4.
    const teeth = Array.from({ length: 16 }, (_, i) => `L${323.4 - i * 20.4} 274L${313.2 - i * 20.4} 262`).join('');
    // One outline for both the shadow and the sheet, so the torn edges match.
    const paper = `M4 14H330V262${teeth}L4 262Z`;
    // The shadow goes first, 3 to the right and 4 down. The clip comes after the coloured band,
    // since it sits across it. The dashed line is 26 strokes of 5, one every 12, from x = 12 to
    // 317.
    return (
      place('translate(3 4)', fill(paper, '#17101C', 0.4)) +
      fill(paper, w.down('#FDF9E8', '#F7F0D6', '#EEDFB8')) +
      fill('M4 14H330V24H4Z', tint) +
      Array.from({ length: 26 }, (_, i) => line(`M${12 + i * 12} 190h5`, '#C9A25A', 1.6, 0.8)).join('') +
      fill('M147 2H187V26H147Z', w.down('#FFE9A8', oldGold)) +
      line('M147 2H187V26H147Z', '#6A4A1A', 1.6) +
      dot(167, 14, 4, '#6A4A1A')
    );
  };

/**
 * Checked with satisfies, so the names of the pictures stay known to the type checker, which a
 * plain Record type would widen to any string.
 */
export const kitchenPictures = {
  kitchen: [[750, 1334], kitchen],
  slip1: [[334, 276], slip('#2E9A6C')],
  slip2: [[334, 276], slip('#2F6FA8')],
  slip3: [[334, 276], slip('#8A3FB0')],
  slip4: [[334, 276], slip('#D9781E')],
  slip5: [[334, 276], slip('#C23A3A')],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
