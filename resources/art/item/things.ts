/*
 * Draws tools, arms and other loose objects as SVG markup, one function for each, from the
 * colours, washes and seed of a draft. Long thin things such as the chisel and the arrow are drawn
 * upright about (0, 0) and handed to `across`; the others are mostly drawn straight into a square
 * of about 100. Bent wires and ropes are stroked twice along the same path, first wide in ink and
 * then narrower in colour, so the ink remains as an edge. The parts are joined from back to front.
 */
import { cinnabar, cream, darker, gold, ink, lighter, oldGold } from '../palette';
import { dot, fill, line, mirrored, oval, place, ring } from '../svg';
import type { Draft } from './draft';
import { across, edged, glyph } from './draft';

/** The round end of a roof tile, chipped. */
export function roofTile({ seed, washes }: Draft): string {
  // The body of the tile comes first and the round face covers most of it. Ring and sign share the
  // centre (40, 57) and have to move together.
  return (
    edged(
      fill('M34 10L86 4L97 50L64 76Z', washes.slant('#8A97A6', '#4E5A6C')),
      fill('M40 20A36 36 0 0 1 76 50L68 58L74 66A36 36 0 1 1 40 20Z', washes.slant('#C2CAD2', '#7E8A9A', '#566272')),
    ) +
    ring(40, 57, 25, cream, 2.2, 0.7) +
    glyph(seed, 40, 57, 28, cream, 3)
  );
}

/** A bamboo dragonfly: twirled between the palms, it flies. */
export function twirler({ washes }: Draft): string {
  // Stem and blades share this one wash.
  const bamboo = washes.down('#D9E08A', '#7FA050');
  // The blades cover the top of the stem at 32, and the red pin sits on that joint. The cream
  // strokes beside the blades show the spin; they belong to the same rotated group, so they tilt
  // with the toy.
  return place(
    'rotate(14 50 50)',
    edged(
      fill('M46.5 32H53.5V97H46.5Z', bamboo),
      fill('M2 28C10 12 34 12 50 26C66 40 88 38 98 20C96 44 70 52 50 39C32 27 16 36 2 28Z', bamboo),
      dot(50, 32, 5, cinnabar),
    ),
    line('M47 60H53M47 78H53', '#5A7A3A', 2),
    line('M14 8C26 2 40 2 48 6M86 56C76 62 66 62 60 60', cream, 3, 0.9),
  );
}

/**
 * A pair of drops on hooks. The bead takes the accent colour and the drop the main one, from white
 * through a lighter tone.
 */
export function earrings({ washes, main, accent }: Draft): string {
  // (x, y) is a point in the hook, and the drop hangs to 71 below it. The hook is stroked 6 wide
  // in ink, then 3 wide in gold, which leaves 1.5 of ink on each side.
  const drop = (x: number, y: number) =>
    place(
      `translate(${x} ${y})`,
      line('M0 12V-8C0 -20 -16 -20 -14 -6', ink, 6),
      line('M0 12V-8C0 -20 -16 -20 -14 -6', gold, 3),
      edged(
        dot(0, 14, 6, accent),
        fill(
          'M0 20C10 34 17 44 17 54A17 17 0 0 1 -17 54C-17 44 -10 34 0 20Z',
          washes.slant('#FFFFFF', lighter(main, 0.4), main),
        ),
      ),
      line('M-8 46C-10 54 -6 60 0 62', '#FFFFFF', 3, 0.9),
    );
  // The second is set 6 higher, so the lowest points lie at 97 and 91 and the pair looks as if it
  // swings.
  return drop(30, 26) + drop(71, 20);
}

/** A lump of clay with the marks of fingers. */
export function clay({ washes }: Draft): string {
  // The dents reuse the darkest tone of the lump at little more than half strength, so they read
  // as hollows and not as spots.
  return (
    edged(
      fill(
        'M8 74C2 52 16 34 36 34C40 16 68 14 74 34C92 36 100 56 92 74C84 88 16 88 8 74Z',
        washes.slant('#E0B08A', '#B5764E', '#7E4A34'),
      ),
    ) +
    oval(36, 54, 8, 5, '#7E4A34', 0.55) +
    oval(56, 46, 8, 5, '#7E4A34', 0.55) +
    oval(74, 58, 8, 5, '#7E4A34', 0.55) +
    line('M20 66C24 72 32 76 42 76', cream, 2.6, 0.5)
  );
}

/** A soft cloth to polish with. */
export function cloth({ washes, main, accent }: Draft): string {
  // The turned corner shares the point (84, 86) with the cloth and is much lighter, as its other
  // side. Every tone but the accent is derived from `main`, so one colour changes the whole cloth.
  return (
    edged(
      fill(
        'M12 20C32 28 54 8 88 18C80 40 94 58 84 86C60 76 38 94 10 82C20 58 6 42 12 20Z',
        washes.slant(lighter(main, 0.5), main, darker(main, 0.2)),
      ),
      fill('M84 86C78 74 70 66 56 62C62 72 64 78 62 81C70 80 78 82 84 86Z', lighter(main, 0.7)),
    ) +
    line('M18 28C34 34 56 16 82 24M17 76C38 84 46 78 56 76', accent, 3) +
    line('M34 40C36 50 32 58 34 66M54 32C58 42 54 48 56 56', darker(main, 0.3), 2, 0.6)
  );
}

/** A letter that has never been sent. */
export function letter({ washes }: Draft): string {
  // The red lines at 38 and 62 are the edges of the tinted strip, so they must change with it. The
  // writing is a fixed path and not a seeded sign: every letter reads the same.
  return place(
    'rotate(13 50 50)',
    edged(fill('M24 6H76V94H24Z', washes.slant('#FFFDF2', '#F0E2BE')), fill('M38 6H62V94H38Z', '#F6D9C8')),
    line('M38 6V94M62 6V94', cinnabar, 1.8),
    line('M50 20V26M45 34H55M50 32V44M45 52H55M46 60L54 66M50 72V80', ink, 3),
    edged(dot(50, 90, 7, cinnabar)),
  );
}

/** A weaver's shuttle with its thread. */
export function shuttle({ washes, accent }: Draft): string {
  // The thread comes first and runs out from under the wood. The body is 104 long, but turned by
  // 34 degrees it spans only about 86 across, from 7 to 93, and so fits into the square.
  return place(
    'translate(50 50) rotate(-34)',
    line('M20 2C46 30 10 44 -12 34', accent, 3.4),
    edged(
      fill('M-52 0C-28 -21 28 -21 52 0C28 21 -28 21 -52 0Z', washes.down('#D9A06A', '#7A4B36')),
      fill('M-24 -9H24V9H-24Z', '#3A2626'),
      fill('M-18 -7H18V7H-18Z', lighter(accent, 0.2)),
    ),
    line('M-12 -7V7M-6 -7V7M0 -7V7M6 -7V7M12 -7V7', darker(accent, 0.35), 1.6),
  );
}

/** A weight for scales. */
export function weight({ seed, washes, metal }: Draft): string {
  // The ring on top is one path with two circles about (50, 20), of radius 14 and 7. The even-odd
  // rule leaves the inner one open, so whatever lies behind shows through.
  return (
    edged(
      `<path d="M50 6A14 14 0 0 1 50 34A14 14 0 0 1 50 6ZM50 13A7 7 0 0 0 50 27A7 7 0 0 0 50 13Z" fill-rule="evenodd" fill="${metal}"/>`,
      fill('M32 34H68L72 44H28Z', metal),
      fill('M28 44H72L90 86C80 96 20 96 10 86Z', washes.across('#FFE9A8', gold, oldGold)),
    ) +
    glyph(seed, 50, 68, 28, ink, 3.4) +
    line('M30 52L20 82', '#FFFFFF', 3, 0.7)
  );
}

/** A bowl of gold lacquer with its brush. */
export function lacquer({ washes, wood }: Draft): string {
  // The lacquer's surface covers the upper edge of the bowl, and the brush stands in front of it.
  // The drop that runs over the rim has a separate `edged` call after these, so it lies on top of
  // the bowl.
  return (
    edged(
      fill('M6 48H94C92 76 74 92 50 92C26 92 8 76 6 48Z', washes.down('#8E2F2A', '#4A1A22')),
      oval(50, 48, 44, 13, washes.across('#FFF0B0', gold, oldGold)),
      fill('M58 48L84 4L91 8L67 52Z', wood),
      fill('M56 44L68 51L58 60L50 58Z', gold),
    ) +
    edged(fill('M20 58C24 60 30 61 34 62V74C34 80 27 80 27 74V68C25 64 22 66 20 58Z', gold)) +
    line('M22 46C28 42 36 40 44 40', '#FFFFFF', 2.6, 0.9)
  );
}

/** A coil of rope. */
export function rope({ seed, washes }: Draft): string {
  // Each row needs three colours, one for each turn of the coil from the bottom up; the
  // exclamation marks below switch off the compiler's check for a missing one. The last colour
  // also paints the loose end.
  const strands = seed.pick([
    ['#D9B07A', '#C2925A', '#D9B07A'],
    ['#D9484A', '#F0B04A', '#3FA08A'],
    ['#E8E4D8', '#B9C4CE', '#E8E4D8'],
  ]);
  // One turn of the coil, centred at height y, as three equal ellipses on top of each other.
  const loop = (y: number, colour: string) => {
    // The tag is left open on purpose: it breaks off after the bare word `stroke`, and the next
    // line adds the value, the width and the end of the tag, once for ink and once for colour.
    const path = `<ellipse cx="48" cy="${y}" rx="36" ry="17" fill="none" stroke`;
    // Ink of 14 under colour of 10 leaves an edge of 2 on each side. The third ellipse has dashes
    // of 2 with gaps of 7, in a darker tone, which gives the twist of the strands.
    return `${path}="${ink}" stroke-width="14"/>${path}="${colour}" stroke-width="10"/><ellipse cx="48" cy="${y}" rx="36" ry="17" fill="none" stroke="${darker(colour, 0.3)}" stroke-width="10" stroke-dasharray="2 7" opacity=".6"/>`;
  };
  // Kept as one path because it is stroked twice, for the ink and for the colour.
  const end = 'M82 44C94 56 94 74 84 92';
  // The turns go from the bottom up, 16 apart, so each lies on the one below. The loose end has
  // the colour of the top turn because it comes off it, and the gold binding covers its tip.
  return (
    loop(70, strands[0]!) +
    loop(54, strands[1]!) +
    loop(38, strands[2]!) +
    line(end, ink, 13) +
    line(end, strands[2]!, 9) +
    edged(fill('M76 84L93 89L90 98L74 93Z', washes.down(gold, oldGold)))
  );
}

/**
 * A chisel, drawn with its edge up at y -52 and its handle down.
 */
export function chisel({ steel, wood, metal }: Draft): string {
  // Steel ends at 6 and wood begins at 16; the collar from 4 to 16 bridges the two and comes after
  // the steel to cover its end.
  return across(
    edged(
      fill('M-6 6V-30L-12 -52H12L6 -30V6Z', steel),
      fill('M-10 4H10V16H-10Z', metal),
      fill('M-9 16H9L11 44C11 54 -11 54 -11 44Z', wood),
    ),
    line('M-9 -46H9', '#FFFFFF', 2.4, 0.9),
  );
}

/**
 * An arrow, drawn with its point up at y -58.
 */
export function arrow({ steel, wood, accent }: Draft): string {
  // The head comes after the shaft and its notch reaches to -31, so the top of the shaft at -30
  // leaves no gap. The feathers hug the shaft at 3 on either side.
  return across(
    edged(
      fill('M-3 -30H3V46H-3Z', wood),
      fill('M0 -58L13 -24L0 -31L-13 -24Z', steel),
      fill('M-3 24L-14 34V56L-3 46ZM3 24L14 34V56L3 46Z', accent),
    ),
  );
}

/** An arrowhead with a whistle behind it. */
export function whistler({ washes, steel, wood }: Draft): string {
  // The bulb reaches from -5 to 35 and hides both the neck of the head, which ends at 0, and the
  // start of the shaft at 30. `mirrored` is given just the left hole, at x -8.
  return across(
    edged(
      fill('M-4 30H4V56H-4Z', wood),
      fill('M0 -56L22 -8L7 -14V0H-7V-14L-22 -8Z', steel),
      oval(0, 15, 17, 20, washes.across('#F6E8C8', '#C9A070', '#8E6238')),
    ),
    mirrored(oval(-8, 14, 3, 6, ink)),
  );
}

/** A door of planks, off its hinges. */
export function door({ washes, metal }: Draft): string {
  // Each plank is shorter by 2 at both ends than the one before: 6 to 96, 8 to 94, 10 to 92. The
  // nails sit at 27 and 75, the middle of the two crossbars. The ring is stroked 6 wide in ink,
  // then 3 wide in metal.
  return place(
    'rotate(-8 50 50)',
    edged(
      ...[20, 40, 60].map((x, i) =>
        fill(`M${x} ${6 + i * 2}H${x + 20}V${96 - i * 2}H${x}Z`, washes.across('#B5805A', '#7A4B36')),
      ),
      fill('M16 22H84V32H16ZM16 70H84V80H16Z', '#8E5A40'),
    ),
    [28, 50, 72].map((x) => dot(x, 27, 2.2, gold) + dot(x, 75, 2.2, gold)).join(''),
    edged(`<circle cx="68" cy="52" r="7" fill="none" stroke="${ink}" stroke-width="6"/>`),
    `<circle cx="68" cy="52" r="7" fill="none" stroke="${metal}" stroke-width="3"/>`,
  );
}

/** A fishing hook on its line, with nothing on it. */
export function fishhook({ accent }: Draft): string {
  // Shaft, bend and barb in one path, shared by the ink stroke and the grey one.
  const hook = 'M58 28V62C58 94 18 92 20 60L34 70';
  // The line comes first, so its end disappears under the eye of the hook. The circle inside
  // `edged` names no stroke colour and shows only if it inherits one; the grey circle of 5 then
  // lies within its width of 9.
  return (
    line('M58 18C60 8 74 4 92 4', '#8A6A4A', 2.6) +
    line(hook, ink, 13) +
    line(hook, '#B9C8D2', 8.5) +
    line('M58 30V62C58 80 44 85 34 82', '#FFFFFF', 2.4, 0.9) +
    edged(`<circle cx="58" cy="21" r="8" fill="none" stroke-width="9"/>`) +
    `<circle cx="58" cy="21" r="8" fill="none" stroke="#B9C8D2" stroke-width="5"/>` +
    edged(dot(82, 7, 6, accent))
  );
}

/** A basket on the back of whoever looks for herbs. */
export function basket({ washes }: Draft): string {
  // One wash for all the herbs, which are a single path of three leaves.
  const green = washes.down('#A8D86A', '#3E8A4A');
  // The herbs are painted before the basket and end at 38 to 40, behind the rim that runs from 34
  // to 46. The weave is drawn last, over the body.
  return (
    edged(
      fill(
        'M30 38C22 24 14 20 8 18C22 10 38 20 42 38ZM50 38C44 22 48 10 54 2C64 14 64 26 58 38ZM62 38C66 24 80 14 94 18C86 24 78 30 74 40Z',
        green,
      ),
      fill('M16 42H84L74 94C60 98 40 98 26 94Z', washes.across('#E8C48A', '#B5804A')),
      fill('M11 34H89V46H11Z', washes.down('#D9A86A', '#8E5A30')),
    ) + line('M20 58H80M22 70H78M25 82H75M34 48L38 94M50 48V96M66 48L62 94', '#7A4B2A', 2.4, 0.7)
  );
}

/** A pillow for thunder or for people. */
export function pillow({ seed, washes, accent }: Draft): string {
  // Either a bolt or a crescent. Both are laid out for the middle of the pillow, so no shift is
  // needed after the choice.
  const mark = seed.pick(['M56 32L36 58H48L42 78L66 50H53Z', 'M54 34A22 22 0 1 0 70 68A19 19 0 0 1 54 34Z']);
  // The corner knobs come first; the pillow covers their inner part, so they look sewn on.
  return (
    edged(
      ...[
        [10, 30],
        [90, 30],
        [10, 78],
        [90, 78],
      ].map(([x, y]) => dot(x!, y!, 7, accent)),
      fill(
        'M12 30C32 22 68 22 88 30C96 44 96 64 88 78C68 86 32 86 12 78C4 64 4 44 12 30Z',
        washes.slant('#A9B8F0', '#5E6FC0', '#3A4488'),
      ),
    ) +
    edged(fill(mark, gold)) +
    line('M18 38C14 48 14 58 17 68', '#FFFFFF', 3, 0.7)
  );
}

/** A sheep that nobody has counted yet. */
export function sheep({ washes }: Draft): string {
  // The fleece hides the tops of the legs, and the head with its ear comes after it, so the face
  // stands in front of the wool.
  return (
    edged(
      fill('M30 70H39V93H30ZM62 70H71V93H62Z', '#3A3440'),
      fill(
        'M20 66C8 62 8 46 20 42C20 28 36 22 44 30C52 18 70 22 72 34C86 32 94 46 86 56C92 68 80 78 70 74C62 84 48 82 44 76C34 82 20 78 20 66Z',
        washes.down('#FFFFFF', '#E0E4EC'),
      ),
      fill('M14 36C22 30 34 34 36 44C38 56 30 64 22 62C12 60 8 44 14 36Z', '#4A4252'),
      fill('M32 36C40 32 46 36 46 42C42 46 36 44 33 41Z', '#4A4252'),
    ) +
    line('M15 48C17 51 20 51 22 48', cream, 2.2) +
    line('M52 42C58 36 66 42 62 48M62 62C68 56 76 60 74 66', '#A9B4C6', 2.4, 0.8)
  );
}

/** A bow in its bag. */
export function quiver({ washes, main, accent }: Draft): string {
  // The bow is only its two visible ends: one stops at (30, 34), the other starts at (72, 88), and
  // the bag painted over both makes them look joined. Strokes of 11 and 7 leave 2 of ink on each
  // side.
  return (
    line('M30 34C22 20 30 8 46 4M72 88C82 96 92 92 96 80', ink, 11) +
    line('M30 34C22 20 30 8 46 4M72 88C82 96 92 92 96 80', '#B5744A', 7) +
    edged(
      fill(
        'M18 30L52 22C54 42 66 56 88 68L72 96C40 86 20 62 18 30Z',
        washes.slant(lighter(main, 0.35), main, darker(main, 0.3)),
      ),
      fill('M15 26L53 17L56 30L18 39Z', accent),
      fill('M82 60L94 68L76 100L65 94Z', accent),
    ) +
    line('M36 50C42 46 44 54 50 52M48 66C54 62 56 70 62 68', gold, 3) +
    line('M56 24C76 26 90 40 90 62', oldGold, 3.4)
  );
}

/** What strikes a bell from within. */
export function clapper({ seed, washes, metal, accent }: Draft): string {
  // The stem runs down to 58 while the weight begins at 52, so they overlap without a gap. The
  // loop is stroked twice: 9 wide without a colour of its own inside `edged`, then 5 wide in gold.
  return place(
    'rotate(18 50 50)',
    edged(
      `<circle cx="50" cy="10" r="7" fill="none" stroke-width="9"/>`,
      fill('M45 18H55L57 58H43Z', metal),
      fill('M50 52C72 52 78 68 74 80C70 94 30 94 26 80C22 68 28 52 50 52Z', washes.across('#FFE9A8', gold, oldGold)),
      fill('M40 34H60V41H40Z', accent),
    ),
    `<circle cx="50" cy="10" r="7" fill="none" stroke="${gold}" stroke-width="5"/>`,
    glyph(seed, 50, 72, 22, ink, 2.8),
    line('M33 64C30 70 30 76 33 82', '#FFFFFF', 3, 0.8),
  );
}

/**
 * An abacus: a wooden frame with four rods, each with one gold bead above the bar and three below
 * it in the accent colour.
 */
export function abacus({ washes, accent }: Draft): string {
  // These x values place both the rods and their beads, so the two can't drift apart.
  const rods = [26, 42, 58, 74];
  // The even-odd rule opens the frame between 14 and 86. The first bead of a rod, row 0, counts as
  // false and turns gold. Every second rod has its lower beads 3 further down, at 57, 65 and 73;
  // the lowest ends at 77.2, just above the frame's inner edge at 78.
  return (
    edged(
      `<path fill-rule="evenodd" fill="${washes.down('#B5744A', '#6B3A2A')}" d="M6 16H94V86H6ZM14 24V78H86V24Z"/>`,
      fill('M14 40H86V46H14Z', '#8E5A40'),
    ) +
    line(rods.map((x) => `M${x} 24V78`).join(''), '#6B4A2E', 2.6) +
    edged(
      ...rods.flatMap((x, i) =>
        [32, ...[54, 62, 70].map((y) => y + (i % 2) * 3)].map((y, row) => oval(x, y, 7, 4.2, row ? accent : gold)),
      ),
    )
  );
}

/** A round shield of planks. */
export function shield({ washes, metal, accent, main }: Draft): string {
  // The discs go from large to small, as a larger one would cover those before it. The rivets lie
  // 41 from the centre, midway in the metal band between 37 and 45. The middle seam stops at 36
  // and resumes at 64 to spare the boss, whose radius is 13.
  return (
    edged(
      dot(50, 50, 45, metal),
      dot(50, 50, 37, washes.slant(lighter(main, 0.3), main, darker(main, 0.35))),
      dot(50, 50, 13, metal),
      dot(50, 50, 6, accent),
    ) +
    line('M30 20V80M70 20V80M50 14V36M50 64V86', darker(main, 0.45), 2.4, 0.7) +
    [
      [50, 9],
      [91, 50],
      [50, 91],
      [9, 50],
    ]
      .map(([x, y]) => dot(x!, y!, 2.6, ink))
      .join('')
  );
}

/** A needle with its thread. */
export function needle({ steel, accent }: Draft): string {
  // The thread is given in the coordinates of the square, the needle about (0, 0) for `across`, so
  // a change to one does not carry over to the other. The thread comes first and passes behind;
  // the eye, from -48 to -32, is cut out by the even-odd rule.
  return (
    line('M80 18C104 40 40 40 62 62C76 76 92 66 84 88', accent, 4) +
    across(
      edged(
        `<path fill-rule="evenodd" fill="${steel}" d="M0 58L-6 -34C-8 -60 8 -60 6 -34ZM0 -48C-4 -46 -3 -34 0 -32C3 -34 4 -46 0 -48Z"/>`,
      ),
    )
  );
}
