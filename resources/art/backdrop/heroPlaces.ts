/*
 * Paints the backdrops that stand behind a hero, one scene for each entry of the table at the end.
 * A scene lays a sky over the whole canvas and then passes the rest as one drawing to onGround,
 * which moves it down to the lower edge. Inside that drawing the glow and far things come first,
 * props follow, and ground sets the floor where the hero stands, with clouds or lanterns after it
 * in some scenes. Props are kept to the sides so that the middle, around x = 345, stays free.
 * Scattered details are computed from their index, not drawn at random.
 */
import { glyph } from '../item/draft';
import { ridge } from '../mountain';
import { cinnabar, cream, darker, deepJade, gold, jade, paleGold } from '../palette';
import { lantern } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { bamboo, crown, ribbon, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

/**
 * The scenes write half of this, 345, as a plain number for their middle, so a new width would
 * mean changing them as well.
 */
const WIDE = 690;
/**
 * Raising this adds sky on top: SKY grows by the same amount and keeps the scenes on the lower
 * edge.
 */
const HIGH = 830;
/** Taller phones show more of the sky: all else stands on the lower edge. */
const SKY = HIGH - 548;
/**
 * With SKY at 282, y = 0 in a scene is 282 on the canvas, y = 548 is the lower edge and y = -282
 * the top. Shapes that should run out of the picture at the top therefore start at about -290.
 */
const onGround = (drawing: string): string => place(at`translate(0 ${SKY})`, drawing);
/**
 * Uses canvas coordinates, so it belongs outside onGround; inside, it would leave the top 282
 * units bare.
 */
const sky = (w: Washes, ...colours: string[]): string => fill(at`M0 0H${WIDE}V${HIGH}H0Z`, w.down(...colours));

/** Where a hero stands. */
const ground = (w: Washes, edge: string, top: string, foot: string, shade: string): string =>
  oval(345, 470, 330, 44, edge) +
  oval(345, 462, 326, 40, w.down(top, foot)) +
  line('M24 462A326 40 0 0 0 666 462', gold, 2, 0.7) +
  oval(345, 452, 120, 13, shade, 0.45);

/** A band of leaves, dark behind and light in front. */
const canopy = (w: Washes, leaf: string): string => {
  // Lays out one row of leaf clusters as x, y and radius. The count must be more than 1, since x
  // is divided by count - 1.
  const row = (y: number, sag: number, radius: number, count: number, shift: number): [number, number, number][] =>
    Array.from({ length: count }, (_, i) => {
      // Spreads the row from -20 to 710, a little past both sides. The shift is a share of one
      // gap: with 18 clusters a gap is about 43, so 0.5 moves the row by about 21 and staggers it
      // against its neighbours.
      const x = ((i + shift) / (count - 1)) * 730 - 20;
      // The row hangs lower towards the sides, by 365 * 0.09 = about 33 at x = -20 for a sag of
      // 0.09. The remainders add 0 to 20 to the height and vary the radius between 0.8 and 1.16 of
      // the given one, the same way at every painting.
      return [x, y + Math.abs(x - 345) * sag + ((i * 7) % 5) * 5, radius * (0.8 + ((i * 3) % 4) * 0.12)];
    });
  // The lowest row is the darkest and is painted first; the ones above overlap it and look nearer.
  return (
    crown(w, row(52, 0.075, 34, 17, 0.4), darker(leaf, 0.36)) +
    crown(w, row(26, 0.09, 32, 18, 0), darker(leaf, 0.14)) +
    crown(w, row(0, 0.07, 30, 18, 0.5), leaf) +
    crown(w, row(-34, 0.05, 34, 17, 0.2), darker(leaf, 0.1))
  );
};

/** Charms hang on cords from a wishing tree at moonrise. */
const heroFate: Painter = (w) => {
  // A wide dark line under a narrow light one gives the cord a shaded rim. Both must keep the same
  // ends.
  const cord = (x: number, top: number, foot: number): string =>
    line(at`M${x} ${top}V${foot}`, darker(cinnabar, 0.35), 5) +
    line(at`M${x} ${top}V${foot}`, '#E8695C', 2.4) +
    dot(x, foot, 5, gold);
  // One outline for the trunk and its two boughs. Its upper ends are cut off bluntly and rely on
  // the canopy, which is painted afterwards, to hide them.
  const trunk =
    'M318 452C330 400 326 330 322 270C316 200 250 130 60 96L64 84C200 100 290 120 334 170C344 150 350 120 350 60H372C372 120 366 150 372 172C410 122 500 98 628 82L632 94C470 130 392 190 384 262C378 330 376 400 392 452C368 444 342 444 318 452Z';
  // The ground comes after the trunk and covers its foot. Of the four cords, the outer two (i = 0
  // and 3) reach down to 400 and the inner two stop at 190, clear of the hero.
  return (
    sky(w, '#0C1428', '#101A30', '#17404C', '#3E8480', '#9CC7B4') +
    onGround(
      dot(345, 218, 330, w.glow('#FFE9B0', 0.5)) +
        dot(345, 218, 138, w.down('#FFF3CC', '#F3D593')) +
        ring(345, 218, 156, paleGold, 1.6, 0.7) +
        fill(ridge(-20, 250, 730, 200, 7, 5), w.fadeDown('#24595F', 0.9, 0.1)) +
        mistBand(w, 140, 430, 520, 90, '#DCEBD4', 0.7) +
        mistBand(w, 560, 440, 520, 90, '#DCEBD4', 0.7) +
        fill(trunk, w.across('#3A2226', '#6B4136', '#3A2226')) +
        canopy(w, '#D0624E') +
        [238, 290, 420, 462, 34, 652]
          .map((x, i) => ribbon(x, 66 + (i % 3) * 8, 44 + (i % 2) * 14, i % 2 ? gold : cinnabar))
          .join('') +
        [60, 170, 520, 630].map((x, i) => cord(x, 70, i % 3 ? 190 : 400)).join('') +
        ground(w, '#1E5B52', '#6FB995', '#2F7A62', '#1B4A45') +
        rock(w, 226, 470, 0.9) +
        rock(w, 482, 476, 0.7) +
        cloud(w, -30, 520, 190, 34, 4, 0.8) +
        cloud(w, 540, 516, 180, 34, 4, 0.8),
    )
  );
};

/** Stones that sound over the abyss. */
const heroRune: Painter = (w) => {
  // All measures follow from the height. A stone 120 high with its foot at 440 has its top at 320
  // and its sign at 382.4, 36 in size. The sign is seeded by i, so reordering the list of stones
  // changes which one bears which sign.
  const stone = (x: number, foot: number, high: number, i: number): string =>
    dot(x, foot - high / 2, high * 0.7, w.glow('#6FD9F2', 0.35)) +
    fill(
      at`M${x - high * 0.2} ${foot}L${x - high * 0.24} ${foot - high * 0.8}L${x - high * 0.04} ${foot - high}L${x + high * 0.2} ${foot - high * 0.86}L${x + high * 0.22} ${foot}Z`,
      w.across('#5A6C8C', '#33415F', '#222C48'),
    ) +
    glyph(new Seed('stone', i), x, foot - high * 0.48, high * 0.3, '#9BEBFA', 3);
  // The upper half of an ellipse around (345, 290), three quarters as high as it is wide. For r =
  // 262 it runs from x = 83 to 607 and peaks at y = 93.5. It starts with its own M, so two arcs
  // can be joined into one path.
  const arc = (r: number): string => at`M${345 - r} 290A${r} ${r * 0.75} 0 0 1 ${345 + r} 290`;
  const stones = [
    [60, 452, 96],
    [156, 440, 120],
    [534, 440, 120],
    [630, 452, 96],
    [236, 430, 80],
    [454, 430, 80],
  ] as const;
  return (
    sky(w, '#0A1026', '#0D1430', '#1C3560', '#37728E', '#8CC4C4') +
    onGround(
      dot(345, 230, 300, w.glow('#7FDDF0', 0.55)) +
        fill(ridge(-20, 210, 730, 240, 21, 4), w.fadeDown('#1A3A5C', 0.95, 0.15)) +
        line('M96 40L120 96L104 102L138 168M604 30L584 84L602 92L574 150', '#D8F6FF', 2.4, 0.7) +
        line(arc(262), '#9BEBFA', 10, 0.2) +
        line(arc(262), paleGold, 2.4) +
        line(arc(236) + arc(288), paleGold, 1.2, 0.5) +
        stones.map(([x, y, high], i) => stone(x, y, high, i)).join('') +
        mistBand(w, 130, 446, 520, 80, '#BFE3E6', 0.6) +
        mistBand(w, 560, 446, 520, 80, '#BFE3E6', 0.6) +
        ground(w, '#1B3C5C', '#6E9FB4', '#2A5474', '#122A44'),
    )
  );
};

/** The drill ground at dusk, a standard for each deputy. */
const heroDeputies: Painter = (w) => {
  // A side of -1 mirrors the drawing, so the cloth flies to the left. The standards on the right
  // use it, and thus the cloths on both sides point towards the middle.
  const standard = (x: number, foot: number, size: number, cloth: string, side: 1 | -1): string =>
    place(
      at`translate(${x} ${foot}) scale(${size * side} ${size})`,
      line('M0 0V-250', '#5A3626', 8) +
        line('M-1 0V-250', '#9A6A44', 3) +
        dot(0, -256, 8, gold) +
        fill('M4 -240C40 -250 66 -224 104 -236V-120C70 -108 44 -134 4 -122Z', w.down(cloth, darker(cloth, 0.35))) +
        line('M4 -230C40 -240 66 -214 104 -226M4 -132C44 -144 70 -118 104 -130', paleGold, 3, 0.9) +
        ring(54, -180, 20, cream, 3, 0.9),
    );
  return (
    sky(w, '#1B1A38', '#2A2450', '#6A4668', '#D07A62', '#F6C890') +
    onGround(
      dot(345, 260, 320, w.glow('#FFD9A0', 0.6)) +
        dot(345, 250, 110, w.down('#FFF0CC', '#F7B87A')) +
        peak(w, 80, 430, 230, 260, '#4A3A60', '#E0A088', 3) +
        peak(w, 620, 430, 230, 290, '#433458', '#E0A088', 6) +
        mistBand(w, 130, 420, 520, 90, '#FFE4C8', 0.7) +
        mistBand(w, 560, 430, 520, 90, '#FFE4C8', 0.7) +
        standard(92, 448, 1.1, cinnabar, 1) +
        standard(598, 448, 1.1, cinnabar, -1) +
        standard(206, 440, 0.8, jade, 1) +
        standard(484, 440, 0.8, deepJade, -1) +
        ground(w, '#6A4A46', '#E0B088', '#9A6A5A', '#5A3A40') +
        lantern(w, 40, 470, 0.9) +
        lantern(w, 650, 470, 0.9),
    )
  );
};

/** Bamboo by moonlight, where nobody hears the practice. */
const heroSkills: Painter = (w) => {
  // Four stems to a side; the gap from 158 to 536 is left for the hero.
  const grove = [20, 66, 118, 158, 536, 580, 628, 676];
  // The remainders of i vary the stems without chance: feet at 470, 460 or 450, and a last
  // argument between 430 and 298. For i = 2 that gives 450 and 342.
  return (
    sky(w, '#0E1B2A', '#14303A', '#256058', '#7DB89A', '#D8E6B8') +
    onGround(
      dot(345, 140, 300, w.glow('#F4F6D0', 0.5)) +
        dot(345, 140, 128, w.down('#F8F4D8', '#CFE3BC')) +
        fill(ridge(-20, 240, 730, 210, 11, 5), w.fadeDown('#1F5A50', 0.9, 0.1)) +
        mistBand(w, 200, 420, 560, 90, '#E4F0D0', 0.7) +
        grove.map((x, i) => bamboo(x, 470 - (i % 3) * 10, 430 - (i % 4) * 44)).join('') +
        ground(w, '#1E5040', '#8CC09A', '#3F8060', '#1B4A3A') +
        rock(w, 190, 478, 1.1) +
        rock(w, 520, 472, 0.8),
    )
  );
};

/** Pills rise with the steam of a terrace of hot springs. */
const heroPills: Painter = (w) => {
  // Centre, radius and colour. The other circles of a pill follow from the radius: at 13 the glow
  // reaches 33.8, and the highlight is about 4.3 wide in radius and sits as far up and to the
  // left.
  const pills = [
    [92, 300, 13, '#E8695C'],
    [160, 180, 9, '#F2B65A'],
    [60, 150, 8, '#7FD8B4'],
    [598, 290, 13, '#7FD8B4'],
    [540, 170, 9, '#E8695C'],
    [640, 140, 8, '#F2B65A'],
  ] as const;
  return (
    sky(w, '#16243A', '#1E4350', '#3D7F80', '#A5CDB8', '#F2EAC8') +
    onGround(
      peak(w, 120, 430, 250, 300, '#2C6468', '#BFE0CC', 5) +
        peak(w, 590, 430, 240, 270, '#2A5C62', '#BFE0CC', 2) +
        mistBand(w, 150, 300, 420, 70, '#FFFFFF', 0.5) +
        mistBand(w, 540, 350, 420, 80, '#FFFFFF', 0.55) +
        mistBand(w, 345, 430, 690, 90, '#FFFFFF', 0.7) +
        pills
          .map(
            ([x, y, radius, colour]) =>
              dot(x, y, radius * 2.6, w.glow(colour, 0.7)) +
              dot(x, y, radius, colour) +
              dot(x - radius / 3, y - radius / 3, radius / 3, cream, 0.8),
          )
          .join('') +
        ground(w, '#2A6A70', '#C8E6DC', '#6FAFA8', '#2A5C62') +
        cloud(w, -20, 516, 200, 34, 4, 0.8) +
        cloud(w, 520, 520, 200, 34, 4, 0.8),
    )
  );
};

/** The old court's hall of crests. */
const heroBadges: Painter = (w) => {
  // The shaft begins at -290, above the top of the canvas, so no upper end shows. The function
  // goes straight to map, which also passes an index; a second parameter added here would receive
  // it.
  const column = (x: number): string =>
    fill(at`M${x - 20} -290H${x + 20}V446H${x - 20}Z`, w.across('#5A1F2A', '#B8453F', '#5A1F2A')) +
    fill(at`M${x - 28} 436H${x + 28}V456H${x - 28}Z`, w.across('#7A6A4A', '#E0CF9A', '#7A6A4A')) +
    line(at`M${x - 20} 60H${x + 20}M${x - 20} 76H${x + 20}`, gold, 3);
  // The lanterns hang halfway between the columns of a pair: (64 + 174) / 2 = 119 and (516 + 626)
  // / 2 = 571.
  return (
    sky(w, '#1A1424', '#2A1C30', '#4A2C3A', '#7A4A44', '#B07A58') +
    onGround(
      dot(345, 200, 300, w.glow('#FFCF8A', 0.5)) +
        ring(345, 200, 190, gold, 3, 0.8) +
        ring(345, 200, 174, paleGold, 1.4, 0.6) +
        [64, 174, 516, 626].map(column).join('') +
        fill('M0 446H690V548H0Z', w.down('#6A3A34', '#2A1820')) +
        ground(w, '#4A2A2A', '#C08A68', '#7A4A40', '#3A2024') +
        lantern(w, 119, 120, 1.5) +
        lantern(w, 571, 120, 1.5),
    )
  );
};

/** A cave of stones that shine by themselves. */
const heroGems: Painter = (w) => {
  // Two faces meet along x = 0 from the foot to the tip, the left one light and the right one
  // dark, which makes the edge of the crystal. The tilt turns it about its foot, so a leaning
  // stone stays where it stands.
  const stone = (x: number, foot: number, high: number, tilt: number, colour: string): string =>
    place(
      at`translate(${x} ${foot}) rotate(${tilt})`,
      dot(0, -high / 2, high * 0.8, w.glow(colour, 0.4)),
      fill(at`M${-high * 0.16} 0L${-high * 0.2} ${-high * 0.7}L0 ${-high}V0Z`, w.down('#FFFFFF', colour)),
      fill(at`M0 0V${-high}L${high * 0.2} ${-high * 0.66}L${high * 0.15} 0Z`, w.down(colour, darker(colour, 0.5))),
    );
  // x, foot, height, tilt and colour. The tallest on each side lean outwards, -10 on the left and
  // 10 on the right, and keep the middle open.
  const stones = [
    [48, 460, 190, -10, '#58C8E8'],
    [104, 464, 130, 8, '#8F7BE8'],
    [160, 456, 90, -4, '#5AD8A8'],
    [646, 460, 200, 10, '#E87BB0'],
    [586, 464, 130, -8, '#F0B058'],
    [530, 456, 90, 4, '#58C8E8'],
  ] as const;
  return (
    sky(w, '#0C0C1E', '#141630', '#232A52', '#3A4A7A', '#5A6FA0') +
    onGround(
      dot(345, 240, 310, w.glow('#8FB0F0', 0.5)) +
        fill(
          'M0 -290H690V-40L640 40L596 -20L540 60L480 -30L420 10L345 -60L270 6L214 -28L150 70L92 -10L50 52L0 -20Z',
          w.down('#0A0A18', '#1C2040'),
        ) +
        stones.map(([x, foot, high, tilt, colour]) => stone(x, foot, high, tilt, colour)).join('') +
        ground(w, '#1E2448', '#7A8FC4', '#3A4678', '#161A38'),
    )
  );
};

/** Swords that nobody has fetched yet. */
const heroGear: Painter = (w) => {
  // The sword stands point down: the blade's tip lies 12 below the origin and the pommel 172 above
  // it, before scaling. The ground is painted later and covers the tip, so the blade seems stuck
  // in the floor.
  const sword = (x: number, foot: number, size: number, tilt: number): string =>
    place(
      at`translate(${x} ${foot}) rotate(${tilt}) scale(${size})`,
      fill('M-7 0L-8 -120H8L7 0L0 12Z', w.across('#8FA3AE', '#F2F6F4', '#8FA3AE')),
      fill('M-24 -126H24V-116H-24Z', w.across(gold, cream, gold)),
      line('M0 -126V-166', '#6B3A2E', 9),
      dot(0, -172, 8, gold),
      ribbon(4, -160, 50, cinnabar),
    );
  // Towards the middle the swords shrink from 1.3 to 0.6 and their feet rise from 462 to 446, so
  // the two rows seem to lead into the distance.
  return (
    sky(w, '#22304A', '#3A5670', '#7F9FA8', '#D8D8B8', '#F6E2B0') +
    onGround(
      dot(345, 240, 300, w.glow('#FFF0C0', 0.7)) +
        peak(w, 90, 430, 240, 270, '#4A6474', '#F0E6C0', 1) +
        peak(w, 610, 430, 240, 300, '#435C6C', '#F0E6C0', 4) +
        mistBand(w, 345, 420, 690, 100, '#FFF6DC', 0.8) +
        sword(70, 462, 1.3, -7) +
        sword(150, 452, 0.9, 6) +
        sword(218, 446, 0.6, -4) +
        sword(620, 462, 1.3, 7) +
        sword(540, 452, 0.9, -6) +
        sword(472, 446, 0.6, 4) +
        ground(w, '#5A6A5A', '#D6CFA0', '#9A9A74', '#4A5648'),
    )
  );
};

/** The night sky over the mist, with its old pictures. */
const heroStars: Painter = (w) => {
  // These strings are both drawn as lines and taken apart into points below. They must keep to one
  // leading M, absolute L steps and a single space between x and y; other path commands would turn
  // into NaN.
  const signs = [
    'M40 60L110 20L150 90L90 150L150 220',
    'M560 30L620 80L580 150L650 190L600 260',
    'M200 -60L270 -110L350 -70L430 -120L500 -60',
  ];
  // Dropping the M and splitting at L turns "M40 60L110 20" into (40, 60) and (110, 20), where the
  // bright stars go. The 70 faint ones are scattered by multiplying the index and taking the
  // remainder: i = 8 lands at x = 776 % 690 = 86 and y = 488 - 260 = 228.
  return (
    sky(w, '#070A1E', '#0E1436', '#1E2C60', '#3F5A94', '#8FA8CC') +
    onGround(
      dot(345, 200, 310, w.glow('#A8C4FF', 0.4)) +
        Array.from({ length: 70 }, (_, i) =>
          dot((i * 97) % 690, ((i * 61) % 620) - 260, 0.8 + (i % 4) * 0.5, cream, 0.3 + (i % 5) * 0.14),
        ).join('') +
        signs.map((sign) => line(sign, paleGold, 1.6, 0.6)).join('') +
        signs
          .flatMap((sign) => sign.slice(1).split('L'))
          .map((point) => point.split(' ').map(Number))
          .map(([x, y]) => dot(x, y, 10, w.glow('#FFF0C0', 0.9)) + dot(x, y, 3.4, cream))
          .join('') +
        mistBand(w, 130, 440, 520, 100, '#C8D8F4', 0.6) +
        mistBand(w, 560, 436, 520, 100, '#C8D8F4', 0.6) +
        ground(w, '#26356A', '#9FB4DC', '#50689C', '#1C2850'),
    )
  );
};

/** The forge where gods had their armour made: its fire never went out. */
const heroForge: Painter = (w) => {
  // Built from the lowest link upwards, 22 apart, with enough links to near the top of the canvas.
  // For a foot at 250 that is 530 / 22 rounded up, 25 links, the last one at y = -278. Wide and
  // narrow ovals alternate.
  const chain = (x: number, foot: number): string =>
    Array.from({ length: Math.ceil((foot + 280) / 22) }, (_, i) =>
      place(
        at`translate(${x} ${foot - i * 22})`,
        oval(0, 0, i % 2 ? 4 : 8, 13, '#2A1A1E') + ring(0, 0, 8, '#8A5A44', 3, 0.9),
      ),
    ).join('');
  // The horn points to the left in the drawing; a side of -1 mirrors it, so that on both sides it
  // points away from the hero.
  const anvil = (x: number, side: 1 | -1): string =>
    place(
      at`translate(${x} 462) scale(${side} 1)`,
      fill('M-52 -70H44C30 -52 22 -46 20 -34L30 0H-36L-24 -34C-26 -50 -40 -54 -66 -62Z', w.down('#6A6472', '#2A2430')) +
        line('M-60 -66H42', '#FFB860', 3, 0.8),
    );
  // The arch is a band between the radii 175 and 143 around x = 345, and the gold line runs along
  // its middle at 159. Change the three together.
  return (
    sky(w, '#12080E', '#2A0E14', '#5C1E1C', '#A8442A', '#F0A04C') +
    onGround(
      dot(345, 300, 330, w.glow('#FFB050', 0.75)) +
        fill(
          'M170 446V230A175 175 0 0 1 520 230V446H488V236A143 143 0 0 0 202 236V446Z',
          w.down('#5A3430', '#2A161A'),
        ) +
        line('M186 446V232A159 159 0 0 1 504 232V446', gold, 3, 0.8) +
        chain(70, 250) +
        chain(620, 250) +
        chain(128, 90) +
        chain(562, 90) +
        anvil(104, 1) +
        anvil(586, -1) +
        Array.from({ length: 46 }, (_, i) =>
          dot(60 + ((i * 89) % 570), ((i * 53) % 560) - 120, 1.4 + (i % 3), '#FFD890', 0.5 + (i % 4) * 0.12),
        ).join('') +
        ground(w, '#4A1E1A', '#D8824A', '#8A3E2A', '#2A1014'),
    )
  );
};

/** A library without an end: somebody has left the lamps on. */
const heroBooks: Painter = (w) => {
  const spines = ['#B8453F', '#2C8A72', '#C9963C', '#4A5A9A', '#7A4A78', '#D8C89A'];
  // The y is the upper side of the board, and the books stand up from it. A shelf 176 wide holds
  // 11 books in slots of 15; the last one ends at x + 166, so none sticks out.
  const shelf = (x: number, y: number, wide: number, shift: number): string =>
    fill(at`M${x} ${y}H${x + wide}V${y + 10}H${x}Z`, w.down('#A8743E', '#5A3A22')) +
    Array.from({ length: Math.floor(wide / 15) }, (_, i) => {
      // Gives 46, 54, 62 or 70. The boards are 88 apart and 10 thick, so the tallest book leaves 8
      // free below the next board.
      const high = 46 + ((i * 7 + shift * 5) % 4) * 8;
      const left = x + 4 + i * 15;
      // Steps of 5 through six colours keep neighbours different. With a list of five, a whole
      // shelf would come out in one colour.
      const colour = spines[(i * 5 + shift) % spines.length];
      return (
        fill(
          at`M${left} ${y}V${y - high}H${left + 12}V${y}Z`,
          w.across(darker(colour, 0.2), colour, darker(colour, 0.35)),
        ) + line(at`M${left + 2} ${y - high + 9}H${left + 10}M${left + 2} ${y - 9}H${left + 10}`, paleGold, 1.4, 0.8)
      );
    }).join('');
  const rows = [-200, -112, -24, 64, 152, 240, 328, 416];
  // The index is the shift of the left shelf, and the right one gets i + 3, so the two sides of a
  // row differ. The cases leave the stretch between the gold posts at 178 and 512 open.
  return (
    sky(w, '#0E1424', '#16233A', '#24485A', '#4F8A84', '#A8CDA8') +
    onGround(
      dot(345, 180, 290, w.glow('#FFE7A8', 0.6)) +
        dot(345, 170, 84, '#FFF3CC', 0.9) +
        fill('M-10 -290H176V446H-10ZM514 -290H700V446H514Z', w.down('#2A1C1E', '#4A3024')) +
        rows.map((y, i) => shelf(-6, y, 176, i) + shelf(520, y, 176, i + 3)).join('') +
        line('M178 -290V446M512 -290V446', gold, 5) +
        lantern(w, 214, 40, 1.1) +
        lantern(w, 476, 40, 1.1) +
        ground(w, '#3A2A22', '#D0B080', '#8A6442', '#2A1C1A'),
    )
  );
};

/** Islands above the sea of clouds, where immortals keep what they hold dear. */
const heroRelics: Painter = (w) => {
  // The origin lies on the grass: the rock hangs 120 below it and the house rises about 79 above,
  // both times the size.
  const island = (x: number, y: number, size: number): string =>
    place(
      at`translate(${x} ${y}) scale(${size})`,
      fill('M-70 0C-50 30 -30 44 -12 96L4 120L18 84C34 50 54 30 72 0Z', w.down('#7A9AA0', '#3A5A6A')) +
        oval(0, 0, 74, 14, w.down('#A8DCB0', '#4FA07C')) +
        fill('M-26 -6V-36H26V-6Z', w.across('#B8453F', '#E0705C', '#B8453F')) +
        fill('M-44 -34C-24 -42 -14 -54 0 -70C14 -54 24 -42 44 -34Z', w.down('#F0D48A', '#C0883C')) +
        dot(0, -74, 5, gold),
    );
  // The higher islands are about half as large as the lower ones, which makes them seem farther
  // off.
  return (
    sky(w, '#243A6A', '#4A6FA0', '#9AB8C8', '#F4DCB8', '#FFF0CC') +
    onGround(
      dot(345, 210, 310, w.glow('#FFF6D8', 0.85)) +
        ring(345, 210, 176, gold, 4, 0.8) +
        ring(345, 210, 196, paleGold, 1.6, 0.8) +
        island(96, 150, 1.1) +
        island(604, 110, 0.95) +
        island(60, -60, 0.55) +
        island(640, -90, 0.5) +
        mistBand(w, 120, 400, 560, 120, '#FFFFFF', 0.9) +
        mistBand(w, 570, 390, 560, 120, '#FFFFFF', 0.9) +
        ground(w, '#8AA8A0', '#FFF6DC', '#D8D0A8', '#6A8A88') +
        cloud(w, -30, 510, 210, 40, 4, 0.95) +
        cloud(w, 510, 512, 210, 40, 4, 0.95),
    )
  );
};

/** The vault below the old court. Its door stands open: what lies there chooses whom it goes with. */
const heroTreasures: Painter = (w) => {
  // Places the studs evenly around (345, 212), starting on the right. The last one stops a step
  // short of the full turn, so none falls on the first. At radius 268 they sit midway between the
  // gold rings of 250 and 286.
  const studs = (radius: number, count: number): string =>
    Array.from({ length: count }, (_, i) => {
      const angle = (i / count) * 2 * Math.PI;
      return dot(345 + Math.cos(angle) * radius, 212 + Math.sin(angle) * radius, 6, gold);
    }).join('');
  // The straight edge of a leaf lies 60 from the middle, so the pair leaves a gap 120 wide through
  // which the light shows. The right leaf is drawn, and a side of -1 mirrors it with its handle
  // for the left.
  const leaf = (side: 1 | -1): string =>
    place(
      at`translate(${345 + side * 60} 212) scale(${side} 1)`,
      fill('M0 -196A204 204 0 0 1 0 196Z', w.across('#8A3A3E', '#5A2230', '#3A1622')) +
        line('M0 -196A204 204 0 0 1 0 196Z', gold, 5) +
        line('M0 -150A158 158 0 0 1 0 150', paleGold, 2, 0.6) +
        ring(34, 0, 22, gold, 7) +
        dot(34, -24, 9, gold),
    );
  const heap = (x: number, wide: number, high: number, seed: number): string =>
    fill(
      at`M${x - wide} 456C${x - wide * 0.5} ${456 - high * 0.5} ${x - wide * 0.3} ${456 - high} ${x} ${456 - high}C${x + wide * 0.34} ${456 - high} ${x + wide * 0.5} ${456 - high * 0.4} ${x + wide} 456Z`,
      w.down('#FFE08A', '#D39A3E', '#7A4A2A'),
    ) +
    Array.from({ length: 16 }, (_, i) => {
      // Runs from -1 at the left end of the heap to just under 1 at the right; the seed shifts the
      // pattern so that two heaps do not match.
      const along = ((i * 37 + seed * 11) % 100) / 50 - 1;
      // The height allowed for a coin falls to 0 at the ends, which keeps coins within the mound.
      // For the heap at 70 (wide 130, high 96, seed 3), i = 0 gives along = -0.34 and up = 0.66 *
      // 96 * 0.28 = about 17.7, so the coin lies near (38, 434).
      const up = (1 - Math.abs(along)) * high * (0.25 + ((i * 29 + seed) % 60) / 100);
      return oval(x + along * wide * 0.72, 452 - up, 11, 5, i % 4 ? '#FFF0B8' : jade, 0.9);
    }).join('');
  const jar = (x: number, foot: number, size: number, colour: string): string =>
    place(
      at`translate(${x} ${foot}) scale(${size})`,
      fill('M-16 0C-44 -30 -42 -78 -12 -92V-108H12V-92C42 -78 44 -30 16 0Z', w.across(darker(colour, 0.3), colour)) +
        line('M-36 -46C-12 -34 12 -34 36 -46', cream, 4, 0.8) +
        line('M-16 -108H16', gold, 7),
    );
  // The bright disc is painted before the leaves of the door, which cover its sides. Heaps and
  // jars come after the leaves and so stand in front of them.
  return (
    sky(w, '#140E1E', '#1E1428', '#3A2238', '#6A3E48', '#B8845C') +
    onGround(
      dot(345, 212, 330, w.glow('#FFD98A', 0.55)) +
        ring(345, 212, 268, '#2A1822', 34) +
        ring(345, 212, 286, gold, 4, 0.9) +
        ring(345, 212, 250, gold, 4, 0.9) +
        studs(268, 28) +
        dot(345, 212, 246, w.down('#FFF6D2', '#F6C978')) +
        leaf(1) +
        leaf(-1) +
        heap(70, 130, 96, 3) +
        heap(620, 140, 110, 8) +
        jar(150, 452, 0.9, '#3E9A8A') +
        jar(556, 456, 0.8, '#4A6AA8') +
        ground(w, '#3A1E26', '#D8A868', '#8A5638', '#2A141A'),
    )
  );
};

/** Behind heroes, one for each way in which they grow. */
export const heroPlaces = {
  heroFate: [[WIDE, HIGH], heroFate],
  heroRune: [[WIDE, HIGH], heroRune],
  heroDeputies: [[WIDE, HIGH], heroDeputies],
  heroSkills: [[WIDE, HIGH], heroSkills],
  heroPills: [[WIDE, HIGH], heroPills],
  heroBadges: [[WIDE, HIGH], heroBadges],
  heroGems: [[WIDE, HIGH], heroGems],
  heroGear: [[WIDE, HIGH], heroGear],
  heroStars: [[WIDE, HIGH], heroStars],
  heroForge: [[WIDE, HIGH], heroForge],
  heroBooks: [[WIDE, HIGH], heroBooks],
  heroRelics: [[WIDE, HIGH], heroRelics],
  heroTreasures: [[WIDE, HIGH], heroTreasures],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
