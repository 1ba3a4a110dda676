/*
 * Draws things of the house as SVG markup in a square of about 100, with colours and washes taken
 * from the draft that each exported function receives. Parts are joined from back to front, since
 * later markup covers earlier. Where an item has several looks, the draft's seed picks one;
 * elsewhere the seed goes to `glyph` for the sign on the item. `smoke` and `flame` are shared by
 * the things that burn.
 */
import { cinnabar, cream, darker, gold, lighter, oldGold } from '../palette';
import { dot, fill, line, oval, place } from '../svg';
import type { Draft } from './draft';
import { across, edged, glyph, sparkle } from './draft';

/**
 * Starts at the given point and climbs by relative curves, 21 and then 17, so it ends 38 higher
 * and 3 to the right: from (50, 40) to (53, 2).
 */
const smoke = (x: number, y: number, colour: string): string =>
  line(`M${x} ${y}c-9 -7 8 -13 0 -21c-6 -7 5 -10 3 -17`, colour, 3, 0.75);

/**
 * The point given lies near the foot: the outer flame reaches from 22 above it to 4 below, the
 * bright core from 11 above to 1 below. Both are closed by a half circle at the bottom.
 */
const flame = (x: number, y: number): string =>
  edged(fill(`M${x} ${y - 22}c7 9 9 13 9 17a9 9 0 0 1 -18 0c0 -4 2 -8 9 -17Z`, '#FFB03B')) +
  fill(`M${x} ${y - 11}c3 4 4 6 4 8a4 4 0 0 1 -8 0c0 -2 1 -4 4 -8Z`, '#FFF3B0');

/** Sticks that burn, in a bowl or tied together. */
export function incense({ seed, washes, metal, main, accent }: Draft): string {
  // `lean` moves only the upper end and its ember; the foot stays at x. With x 44 and lean -9 the
  // top spans 33 to 37 while the foot spans 42 to 46.
  const stick = (x: number, top: number, foot: number, lean: number): string =>
    edged(fill(`M${x - 2 + lean} ${top}h4L${x + 2} ${foot}h-4Z`, washes.down('#F0B872', '#C47A44'))) +
    dot(x + lean, top, 3.4, '#FF7A45');
  // The seed picks a function and the call at the end runs it, so the look not chosen builds no
  // markup and asks for no washes. Bowl and red band follow the sticks because they must cover
  // them. In the bundle the smoke stays outside the rotated group and so rises straight.
  return seed.pick([
    () =>
      smoke(34, 32, main) +
      smoke(66, 32, main) +
      [stick(50, 26, 70, 0), stick(44, 34, 70, -9), stick(56, 34, 70, 9)].join('') +
      edged(
        fill('M18 62H82C82 82 72 90 62 90H38C28 90 18 82 18 62Z', metal),
        fill('M14 58H86V66H14Z', washes.down(gold, oldGold)),
      ) +
      line('M30 76C40 82 60 82 70 76', accent, 2.4, 0.9),
    () =>
      smoke(50, 40, main) +
      place(
        'rotate(18 50 60)',
        ...[-12, -6, 0, 6, 12].map((x) => stick(50 + x, 40 + Math.abs(x) / 3, 94, x / 3)),
        edged(fill('M36 64H64V76H36Z', washes.across(cinnabar, '#E8745C', darker(cinnabar, 0.2)))),
        line('M40 70H60', gold, 2),
      ),
  ])();
}

/** A tripod with a lid, from which smoke rises. */
export function censer({ washes, metal, main, accent }: Draft): string {
  // Smoke comes first, so the knob at (50, 26) hides where it starts. The gold rim, from 45 to 53,
  // is the last large shape and covers the seam between the lid, which ends at 46, and the bowl,
  // which begins at 50.
  return (
    smoke(50, 26, main) +
    edged(
      fill('M30 78L24 96H34L40 82ZM70 78L76 96H66L60 82Z', metal),
      fill('M14 46C6 46 6 62 18 62L20 56C14 56 14 52 20 52ZM86 46C94 46 94 62 82 62L80 56C86 56 86 52 80 52Z', metal),
      fill('M18 50H82C84 72 72 86 50 86C28 86 16 72 18 50Z', metal),
      fill('M24 46C26 32 38 28 50 28C62 28 74 32 76 46Z', washes.down(gold, oldGold)),
      fill('M16 45H84V53H16Z', washes.down(lighter(gold, 0.3), oldGold)),
    ) +
    dot(50, 26, 4.5, accent) +
    line('M36 41L40 34M50 40V32M64 41L60 34', darker(oldGold, 0.4), 2.4) +
    line('M30 64C36 58 42 70 50 64C58 58 64 70 70 64', darker(oldGold, 0.45), 2.6, 0.8)
  );
}

/** On its stick, and alight. */
export function candle({ seed, washes, metal, accent }: Draft): string {
  // x is the middle of a candle 14 wide. The flame is set 1 above the top but hangs 4 below its
  // own point, so it overlaps the wax by 3 and leaves no gap.
  const one = (x: number, top: number, foot: number): string =>
    edged(fill(`M${x - 7} ${top}H${x + 7}V${foot}H${x - 7}Z`, washes.across(cream, '#FFFFFF', '#E8CFA0'))) +
    fill(`M${x - 7} ${top}h5v9a2.5 2.5 0 0 1 -5 0Z`, '#FFFFFF', 0.9) +
    flame(x, top - 1);
  // Built once, before the choice, because both looks stand on it.
  const foot = edged(
    fill('M46 60H54L58 86H42Z', metal),
    fill('M28 86H72L78 95H22Z', metal),
    fill('M44 68H56V74H44Z', washes.down(gold, oldGold)),
  );
  // The glow leads in both looks, as it must lie behind everything. The outer candles end at 56,
  // exactly where the curved arm has its two tips, at x 22 and 78; move one and the other must
  // follow.
  return seed.pick([
    () => dot(50, 22, 30, washes.glow('#FFD16D', 0.8)) + foot + edged(oval(50, 60, 20, 6, metal)) + one(50, 28, 58),
    () =>
      dot(50, 26, 36, washes.glow('#FFD16D', 0.8)) +
      foot +
      line('M22 56C22 74 78 74 78 56', oldGold, 5) +
      [one(22, 38, 56), one(50, 28, 60), one(78, 38, 56)].join('') +
      dot(50, 71, 3, accent),
  ])();
}

/** Of bamboo or bone. */
export function flute({ seed, washes, accent }: Draft): string {
  // Both washes are requested before the seed picks one, unlike the looks of `incense`, where only
  // the chosen one is built.
  const tube = seed.pick([
    washes.across('#E9F0C0', '#A9BE62', '#6C8A3C'),
    washes.across('#FFFFFF', '#EFE3C4', '#B7A27A'),
  ]);
  // The parts are drawn upright about (0, 0), from -48 to 48, and `across` sets them in the
  // picture. The cord is first, so the tube hides its beginning.
  return across(
    line('M0 44C14 40 16 48 20 42', cinnabar, 3),
    edged(fill('M-7 -48H7V48H-7Z', tube), fill('M-8 -30H8V-25H-8ZM-8 24H8V29H-8Z', washes.across(gold, oldGold))),
    [-18, -8, 2, 12].map((y) => dot(0, y, 2.8, '#3A2A20')).join(''),
    oval(0, -39, 3, 4, '#3A2A20'),
    dot(21, 41, 4, accent),
  );
}

/** A shell to speak into. */
export function conch({ washes, main, pale, accent }: Draft): string {
  const shell = washes.slant('#FFF4E0', pale, main);
  // Body and opening share the point (74, 92), so the two outlines close together at the tip. The
  // ridges take a darkened `main` and so follow the colour of the shell.
  return (
    edged(
      fill('M4 22L16 20C30 6 56 6 72 20C92 36 94 66 74 92C70 78 60 70 46 66C26 62 12 48 12 34Z', shell),
      fill('M74 92C64 84 58 74 60 62C62 50 72 44 82 48C90 60 84 78 74 92Z', washes.down('#FFC9B0', '#D9705E')),
    ) +
    line('M12 34C22 34 28 26 26 14M20 48C36 48 46 34 42 10M44 65C58 58 64 38 60 15', darker(main, 0.35), 2.4, 0.7) +
    line('M34 24C40 20 46 20 50 22', '#FFFFFF', 3, 0.8) +
    sparkle(84, 22, 6, accent)
  );
}

/** It sings when the water boils. */
export function teapot({ seed, washes, body, main, pale, accent }: Draft): string {
  // The handle ends at 38, behind the lid and belly that are painted over it. The spout also
  // precedes the belly, which covers its root.
  return (
    line('M30 38C28 6 72 6 70 38', oldGold, 5) +
    edged(
      fill('M24 54C14 54 14 38 4 36L10 30C26 34 26 44 34 48Z', body),
      fill('M20 62C20 42 34 34 50 34C66 34 80 42 80 62C80 80 68 90 50 90C32 90 20 80 20 62Z', body),
      fill('M34 38C36 28 64 28 66 38C58 42 42 42 34 38Z', washes.down(pale, main)),
    ) +
    dot(50, 28, 4.5, accent) +
    line('M28 58C30 48 36 44 42 42', '#FFFFFF', 3.4, 0.7) +
    glyph(seed, 54, 64, 24, lighter(pale, 0.4), 3)
  );
}

/** Of wine, under a red cloth. */
export function jar({ seed, washes, accent }: Draft): string {
  // The label is a square of 28 around (50, 66), turned by 45 degrees about that same point into a
  // diamond. The sign is added outside the rotation and stays upright.
  return (
    edged(
      fill('M30 34H70C92 46 90 84 68 94H32C10 84 8 46 30 34Z', washes.slant('#B98A5E', '#7C4E33', '#4A2C20')),
      fill('M26 18C36 8 64 8 74 18L80 40C70 34 64 42 56 37C48 42 40 34 34 39C30 36 26 38 20 40Z', cinnabar),
    ) +
    line('M26 28C40 33 60 33 74 28', gold, 3.4) +
    edged(place('rotate(45 50 66)', fill('M36 52H64V80H36Z', '#E9C46A'))) +
    glyph(seed, 50, 66, 22, darker(cinnabar, 0.2), 3) +
    line('M20 60C20 52 24 46 28 43', '#FFFFFF', 3, 0.6) +
    dot(74, 28, 3.4, accent)
  );
}

/** Tied with a cord. */
export function pouch({ seed, body, main, pale, accent }: Draft): string {
  // Ruffle and bag meet at 34, and the band from 30 to 39 is laid over that seam.
  return (
    edged(
      fill('M30 12C37 18 43 9 50 14C57 9 63 18 70 12C68 22 64 28 62 34H38C36 28 32 22 30 12Z', lighter(main, 0.2)),
      fill('M38 34C16 48 8 78 22 90C34 98 66 98 78 90C92 78 84 48 62 34Z', body),
      fill('M35 30H65V39H35Z', accent),
      fill('M62 36C74 40 76 50 72 60L66 58C69 50 67 45 60 41Z', accent),
    ) +
    line('M24 72C22 62 27 52 34 46', pale, 3.4, 0.8) +
    glyph(seed, 50, 68, 26, lighter(main, 0.75), 3.2)
  );
}
