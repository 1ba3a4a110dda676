/*
 * Paints four bells and, for each, a land seen through a round gate. A bell is a plain function
 * that draws around x = 0, while the gate is built by a function that takes an index, looks up the
 * colours and scenery of that land and returns the painter. The exported table ties them together
 * by number, so the order of the lands has to match the numbers in the keys. The guests' pictures
 * reuse the third land, once as a gate without arms and once as the sky that goes on above it.
 */
import { cloudBank } from '../cloud';
import { cinnabar, cream, darker, gold, ink, oldGold } from '../palette';
import { roof } from '../scene/architecture';
import { island, mistBand, peak, waterfall } from '../scene/landscape';
import { at, dot, ellipse, fill, line, mirrored, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import { flame, scatter, sparks, stars } from './lights';
import type { Painter } from './parts';

/**
 * Every bell keeps to the same frame: its axis is x = 0 and its loop tops out at y = 2. That lets
 * the table place all four with one transform.
 */
type Bell = (w: Washes) => string;
/**
 * Strokes one path twice, 17 wide in the middle tone and then 10 wide in the full gradient, which
 * leaves a rim of 3.5 on either side. At least two tones are needed, as the second is read without
 * a check. Callers paint it early so that later shapes can cover its open ends.
 */
const loop = (w: Washes, tones: string[]) =>
  line('M-24 52C-40 18 -26 2 0 2C26 2 40 18 24 52', tones[1]!, 17) +
  line('M-24 52C-40 18 -26 2 0 2C26 2 40 18 24 52', w.across(...tones), 10);
const bronze = ['#8A6420', '#FFE9A8', '#8A6420'];
const fire: Bell = (w) => {
  // The lower points of this path, from 156 292 round to -156 292, are written out again for the
  // bright hem, which leaves the sides unstroked. Change both together.
  const body =
    'M-66 66C-56 36 56 36 66 66C76 150 90 206 120 252C132 270 144 282 156 292C142 300 134 318 130 340C118 314 104 306 90 306C78 322 72 342 70 364C54 326 38 314 26 314C12 334 4 356 0 384C-4 356 -12 334 -26 314C-38 314 -54 326 -70 364C-72 342 -78 322 -90 306C-104 306 -118 314 -130 340C-134 318 -142 300 -156 292C-144 282 -132 270 -120 252C-90 206 -76 150 -66 66Z';
  // The small flames come before the body, so the crown hides their feet. The studs follow the
  // bend of the bands: the cosine lifts those at x = 14 to about y = 90.3, while those at x = 42
  // sit near 92.5.
  return (
    dot(0, 330, 70, w.glow('#FFF1BE', 0.9)) +
    loop(w, bronze) +
    [-34, 0, 34].map((x, i) => flame(w, x, 62, i === 1 ? 0.62 : 0.44)).join('') +
    fill(body, w.across('#6B1A28', '#C23A2E', '#F2784A', '#FFB27A', '#DE5A3C', '#9A2A2E', '#5A1626')) +
    fill('M-66 66C-56 36 56 36 66 66Q0 46 -66 66Z', w.down('#FFD0A0', '#D9603E')) +
    line('M-68 78Q0 60 68 78M-74 118Q0 100 74 118', gold, 4) +
    line('M-118 254Q0 214 118 254', gold, 4.4) +
    [-42, -14, 14, 42].map((x) => dot(x, 93 - Math.cos(x / 30) * 3, 8, w.slant('#FFFBEA', oldGold))).join('') +
    dot(0, 180, 46, '#5A1626', 0.55) +
    ring(0, 180, 46, gold, 3) +
    flame(w, -2, 212, 0.8, ['#FFF5C2', '#FFD16D', '#FFB04A'], '#FFFFFF') +
    line(
      'M156 292C142 300 134 318 130 340C118 314 104 306 90 306C78 322 72 342 70 364C54 326 38 314 26 314C12 334 4 356 0 384C-4 356 -12 334 -26 314C-38 314 -54 326 -70 364C-72 342 -78 322 -90 306C-104 306 -118 314 -130 340C-134 318 -142 300 -156 292',
      '#FFE08A',
      5,
    ) +
    line('M-56 84C-62 150 -76 206 -104 246', '#FFF1DC', 7, 0.45) +
    line(body, '#3A0F1E', 2, 0.5)
  );
};
const water: Bell = (w) => {
  // The darker water inside takes its lower edge from this path, and its wavy top is repeated as
  // the white surface line. A change to the scallops has to be made in both fills.
  const body =
    'M-34 62C-30 44 30 44 34 62C44 84 142 130 146 222C148 272 126 306 98 322C76 312 62 332 40 326C20 318 6 334 -14 328C-36 318 -52 334 -98 322C-126 306 -148 272 -146 222C-142 130 -44 84 -34 62Z';
  // The cord and the drop are painted before the body, so only what hangs below the scallops
  // shows. The fish is turned about its own middle before it is moved to (8, 166), which keeps it
  // above the surface line.
  return (
    loop(w, ['#5E8CB8', '#FFFFFF', '#5E8CB8']) +
    line('M0 300V356', '#DCEFFF', 4) +
    fill('M0 340C18 366 24 380 24 392C24 410 -24 410 -24 392C-24 380 -18 366 0 340Z', w.down('#E6FBFF', '#3C9CE0')) +
    fill(body, w.down('#F4FDFF', '#A5E0F6', '#4AA6E0', '#1E5CA8')) +
    fill(
      'M-145 214C-110 190 -80 236 -40 214C0 190 30 236 74 212C104 196 126 206 145 214C150 270 126 306 98 322C76 312 62 332 40 326C20 318 6 334 -14 328C-36 318 -52 334 -98 322C-126 306 -150 270 -145 214Z',
      w.down('#3C8FD8', '#123E86'),
      0.85,
    ) +
    line('M-145 214C-110 190 -80 236 -40 214C0 190 30 236 74 212C104 196 126 206 145 214', '#FFFFFF', 5) +
    line(
      'M-140 250C-104 228 -76 270 -36 250C4 228 34 270 78 248C106 234 126 244 140 250M-128 284C-96 266 -70 300 -34 284C4 266 34 300 72 282C98 270 116 278 128 284',
      '#BFE9FF',
      3,
      0.7,
    ) +
    place(
      'translate(8 166) rotate(-14)',
      fill(
        'M-44 4C-24 -24 18 -22 36 0L62 -18C58 -4 58 8 64 22L36 8C16 26 -24 26 -44 4Z',
        w.across('#FFFFFF', '#FF8A5C', '#E0503A'),
      ),
      dot(-26, -1, 4, ink),
      line('M-12 -12C-6 -2 -6 8 -12 16', '#FFFFFF', 2.4),
    ) +
    line('M-36 76Q0 66 36 76', gold, 5) +
    line('M-52 104C-96 134 -118 166 -122 204', '#FFFFFF', 10, 0.75) +
    line(body, '#E9FBFF', 3.4, 0.9)
  );
};
const wind: Bell = (w) => {
  // The foot is cut at a slant, 10 lower on the left: with y = 168 and high = 118 it ends at 286
  // on the left and 276 on the right. The index only picks the colour of the two bands.
  const tube = (x: number, y: number, high: number, i: number) =>
    line(at`M${x} 140V${y}`, '#E9D9A4', 2.4) +
    fill(
      at`M${x - 13} ${y}H${x + 13}V${y + high - 10}L${x - 13} ${y + high}Z`,
      w.across('#0F6B50', '#7FE8B0', '#D9FFE4', '#3BBF8A', '#0F5A48'),
    ) +
    oval(x, y, 13, 4, '#E3FFE9') +
    line(at`M${x - 13} ${y + 22}H${x + 13}M${x - 13} ${y + 28}H${x + 13}`, i % 2 ? gold : '#0F5A48', 2.4);
  // The tubes' heights and lengths are looked up by position, so a fifth x needs a fifth entry in
  // both lists. The roof comes after the cords and covers their upper ends at y = 140.
  return (
    loop(w, bronze) +
    line('M0 140V352', '#E9D9A4', 3) +
    [-118, -72, 72, 118].map((x, i) => tube(x, [168, 176, 176, 168][i]!, [118, 160, 148, 104][i]!, i)).join('') +
    fill(
      'M-34 168C-30 150 30 150 34 168C40 220 46 250 62 276C30 290 -30 290 -62 276C-46 250 -40 220 -34 168Z',
      w.across('#8A6420', '#F0C969', '#FFF5D0', '#E3B552', '#8A6420'),
    ) +
    line('M-36 182Q0 172 36 182M-50 254Q0 268 50 254', '#7A571C', 3) +
    oval(0, 279, 58, 8, '#6B4A14') +
    fill('M0 300C38 322 40 366 0 404C-40 366 -38 322 0 300Z', w.slant('#D9FFD0', '#5FCB88', '#127A58')) +
    line(
      'M0 306V396M0 330L18 320M0 350L22 338M0 372L14 362M0 330L-18 320M0 350L-22 338M0 372L-14 362',
      '#0F6B50',
      2.4,
    ) +
    roof(w, 0, 140, 136, 82, '#1F8A68') +
    dot(0, 54, 12, gold) +
    [-146, 146].map((x) => line(at`M${x} 132V152`, gold, 2.4) + dot(x, 158, 6, cinnabar)).join('')
  );
};
const thunder: Bell = (w) => {
  const body = 'M-92 74L-70 52H70L92 74L136 330Q0 268 -136 330Z';
  const bolt = 'M20 118L-34 206H-4L-28 284L44 184H10L36 118Z';
  // The halo adds its stroke by replacing the first '/>' in the markup, so it depends on `fill`
  // returning a self-closing element; with any other ending the stroke would vanish without an
  // error. The bright bolt then goes over the halo.
  return (
    loop(w, ['#6A5AC8', '#E9DCFF', '#6A5AC8']) +
    fill('M-70 54L-88 18L-46 40ZM70 54L88 18L46 40Z', w.down(gold, '#8A6420')) +
    fill(body, w.across('#1A1440', '#463A9A', '#8A78E8', '#B8A8FF', '#6A58C8', '#332A7A', '#16103A')) +
    fill('M-92 74L-70 52H70L92 74Z', w.down('#D9CCFF', '#6A58C8')) +
    line('M-92 76H92M-98 106H98', gold, 4) +
    line('M-130 300Q0 242 130 300', gold, 4) +
    [-1, 1]
      .map((side) =>
        [0, 1, 2]
          .map((row) =>
            [0, 1]
              .map((column) => {
                // Each row moves out by 5 to follow the slanting side. In the last row the outer
                // stud lies at 62 + 28 + 10 = 100 and reaches 111, where the side at y = 208 is at
                // about 115.
                const x = side * (62 + column * 28 + row * 5);
                const y = 136 + row * 36;
                return fill(
                  at`M${x} ${y - 11}L${x + 11} ${y}L${x} ${y + 11}L${x - 11} ${y}Z`,
                  w.slant('#FFF5C2', oldGold),
                );
              })
              .join(''),
          )
          .join(''),
      )
      .join('') +
    fill(bolt, '#FFD16D', 0.4).replace('/>', ' stroke="#FFE08A" stroke-opacity=".35" stroke-width="16"/>') +
    fill(bolt, w.down('#FFFFFF', '#FFE46A')) +
    line('M-80 110L-112 292', '#E9DCFF', 6, 0.4) +
    line(body, '#FFE9A8', 3.4)
  );
};

/** The land that each bell reaches, seen through a round gate. */
const lands: readonly { sky: string[]; disc: string[]; far: string; mood: string; land: (w: Washes) => string }[] = [
  {
    sky: ['#2A1238', '#7A2A48', '#D9604A', '#F7B070', '#FFE3B0'],
    disc: ['#FFF6D6', '#FFC884'],
    far: '#9A4256',
    mood: '#FFD9A8',
    // The wall is centred under the roof at x = 548, and its foot at 464 meets the island at 466,
    // so the three move as one.
    land: (w) =>
      island(w, 218, 520, 78, 2) +
      island(w, 548, 466, 62, 5) +
      roof(w, 548, 436, 34, 20, '#8A2E3A') +
      fill('M526 436H570V464H526Z', '#FFE3B0') +
      island(w, 470, 580, 46, 3),
  },
  {
    sky: ['#081C3E', '#12477E', '#3A90BE', '#A9E0E6', '#F0FBF0'],
    disc: ['#FFFFFF', '#BFE9F4'],
    far: '#1F6A98',
    mood: '#CFF2F2',
    land: (w) => waterfall(w, 232, 330, 26, 300) + waterfall(w, 532, 380, 20, 250),
  },
  {
    sky: ['#0B2A30', '#1A6A5A', '#5FB58A', '#CBE8A8', '#FBF6D0'],
    disc: ['#FFFDE6', '#E9F2B0'],
    far: '#2A8068',
    mood: '#E3F2C0',
    // Roots stand 9.6 apart along y = 640, and a reed leans 40 to the right: with high = 100 the
    // tip is at y = 540. The round clip cuts off the roots near either side.
    land: () =>
      scatter('reed', 46, (s, i) => {
        const x = 160 + i * 9.6;
        const high = s.between(60, 150);
        return (
          line(
            at`M${x} 640Q${x + 8} ${640 - high * 0.6} ${x + 40} ${640 - high}`,
            s.pick(['#1F6A50', '#2F8A62', '#8FB860']),
            3.4,
          ) +
          fill(
            at`M${x + 30} ${640 - high + 14}Q${x + 44} ${640 - high - 8} ${x + 66} ${640 - high - 6}Q${x + 50} ${640 - high + 10} ${x + 30} ${640 - high + 14}Z`,
            '#F2E3A8',
          )
        );
      }),
  },
  {
    sky: ['#0C0A26', '#2A1F66', '#5A48A8', '#A890D8', '#E9DCF4'],
    disc: ['#FFFFFF', '#CDBCF8'],
    far: '#3A2F80',
    mood: '#C9B8EE',
    // One path holds both bolts and is stroked wide and faint first, then thin and bright.
    land: () =>
      line('M250 190L224 280L252 286L206 400M520 170L548 250L520 262L560 372L540 380L566 450', '#FFF5A8', 12, 0.3) +
      line('M250 190L224 280L252 286L206 400M520 170L548 250L520 262L560 372L540 380L566 450', '#FFFDE0', 4.4),
  },
];
/** Bells hang from its arms. */
const gate =
  (i: number, arms = true): Painter =>
  (w) => {
    // Read when the picture is painted, not when the table is built. An index without a land
    // throws here, since the assertion only quiets the compiler.
    const { sky, disc, far, mood, land } = lands[i]!;
    // Everything between the opening and closing group tags is clipped to a circle of radius 246.
    // The first gate ring, 30 wide at radius 252, covers 237 to 267 and so hides the cut edge; it
    // has to come after the group is closed. The rings on top of it get narrower, so each leaves a
    // border of the one below.
    return (
      fill('M0 0H750V800H0Z', w.down(darker(sky[0]!, 0.3), sky[0]!, sky[1]!, darker(sky[2]!, 0.2), sky[1]!)) +
      stars('chime', 50, 420) +
      peak(w, 30, 720, 330, 330, darker(far, 0.3), sky[2]!, 4) +
      peak(w, 720, 720, 330, 390, darker(far, 0.3), sky[2]!, 7) +
      dot(375, 400, 400, w.glow(sky[3]!, 0.75)) +
      '<clipPath id="gate"><circle cx="375" cy="400" r="246"/></clipPath><g clip-path="url(#gate)">' +
      fill('M120 140H630V660H120Z', w.down(...sky)) +
      dot(375, 350, 168, w.down(...disc)) +
      ring(375, 350, 190, '#FFFFFF', 2, 0.5) +
      ring(375, 350, 216, '#FFFFFF', 1.5, 0.3) +
      peak(w, 176, 660, 210, 300, far, mood, 2) +
      peak(w, 590, 660, 220, 260, far, mood, 9) +
      land(w) +
      sparks(`chime-${i}`, 40, [150, 190, 600, 620], ['#FFFFFF', disc[0]!, sky[4]!], 4) +
      mistBand(w, 375, 640, 620, 150, mood, 1) +
      '</g>' +
      // The gate.
      ring(375, 400, 252, '#0C1424', 30) +
      ring(375, 400, 252, w.down('#FFE9A8', '#8A6420', '#DEC580'), 22) +
      ring(375, 400, 252, '#14283A', 15) +
      ring(375, 400, 240, gold, 2.4) +
      Array.from({ length: 24 }, (_, n) => {
        // The half step puts the first stud at 7.5 degrees and the rest 15 apart, so none falls
        // exactly at the top, the foot or the sides.
        const turn = ((n + 0.5) * Math.PI) / 12;
        return dot(375 + Math.cos(turn) * 252, 400 + Math.sin(turn) * 252, 4, gold);
      }).join('') +
      (arms
        ? [
            [196, 227],
            [440, 126],
          ]
        : []
      )
        .map(([y, x]) => {
          // The pairs are written y first, and x is where the ring's left side passes that height:
          // for y = 196 and x = 227 the distance to the centre is about 252. Both hooks hang at x
          // = 84 and end 22 below y, whatever the arm's length.
          const arm = at`M${x! + 4} ${y! + 14}C${x! - 30} ${y!} ${120 + (x! - 126) * 0.1} ${y!} 100 ${y!}C74 ${y!} 62 ${y! + 4} 62 ${y! - 10}C62 ${y! - 24} 84 ${y! - 22} 80 ${y! - 10}M84 ${y!}V${y! + 22}`;
          // The shift by -375 puts the gate's axis at zero for the mirroring, and the outer one
          // moves it back, so the hook at 84 gets a twin at 666.
          return place(
            'translate(375 0)',
            mirrored(place('translate(-375 0)', line(arm, '#0C1424', 11), line(arm, '#DEC580', 5))),
          );
        })
        .join('') +
      // The floor in front of it.
      fill('M0 676C200 640 550 640 750 676V800H0Z', w.down(darker(sky[2]!, 0.15), darker(sky[0]!, 0.2))) +
      line('M0 676C200 640 550 640 750 676', gold, 2.4, 0.8) +
      oval(375, 706, 300, 44, w.glow(disc[0]!, 0.9)) +
      [90, 160, 240].map((r, n) => ellipse(375, 706, r, r * 0.17, n % 2 ? cream : gold, 2.4, 0.8 - n * 0.2)).join('') +
      fill(cloudBank(-60, 690, 190, 46, 3), w.down('#FFFFFF', mood), 0.9) +
      fill(cloudBank(630, 690, 190, 50, 3), w.down('#FFFFFF', mood), 0.9)
    );
  };

/**
 * A new bell needs its own entry here and a land at the same index. The shift of 170 centres a
 * bell in a width of 340, and the 8 leaves room for the loop, whose 17 wide stroke reaches up to y
 * = -6.5.
 */
export const chimePictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  chimeLight: [
    [420, 300],
    (w) =>
      fill('M110 0H310L420 300H0Z', w.fadeDown('#FFF5C2', 0.75, 0)) +
      fill('M160 0H260L320 300H100Z', w.fadeDown('#FFFFFF', 0.6, 0)),
  ],
  chime0: [[340, 420], (w) => place('translate(170 8)', fire(w))],
  chimeLand0: [[750, 800], gate(0)],
  chime1: [[340, 420], (w) => place('translate(170 8)', water(w))],
  chimeLand1: [[750, 800], gate(1)],
  chime2: [[340, 420], (w) => place('translate(170 8)', wind(w))],
  chimeLand2: [[750, 800], gate(2)],
  chime3: [[340, 420], (w) => place('translate(170 8)', thunder(w))],
  chimeLand3: [[750, 800], gate(3)],
  /** Where guests come and go. */
  guestGate: [[750, 800], gate(2, false)],
  /** Goes on above it. */
  guestSky: [
    [750, 320],
    (w) => {
      // The sky ends at its foot in the same shade, darkened by 0.3, with which the guests' gate
      // begins at its top, so the two join without a seam.
      const [night] = lands[2]!.sky;
      return fill('M0 0H750V320H0Z', w.down(darker(night!, 0.55), darker(night!, 0.3))) + stars('guest-sky', 40, 300);
    },
  ],
};
