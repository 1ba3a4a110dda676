/*
 * Draws three hosts in ink, a tea table, a sleeping cat and a heron, and offers each in two
 * settings. The small pictures set the host on a misty shore with a moon and further props. The
 * wide ones reuse the same table, sleeper and wader, scaled down on a longer and paler shore. Two
 * wrappers at the end of each group turn a painter into a pair of size and painter, and they alone
 * fix the frame that the coordinates must fit.
 */
import { stroke, tube } from '../brush';
import { cinnabar, cream, darkCinnabar, gold, ink, jade, oldGold } from '../palette';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

// Ink drawings under one moon, with one touch of red each, for lists that are still empty.
const wash = '#304C6C';
/**
 * Must stay above the crane and the geese: both are strings built while the module loads, and a
 * const cannot be read before its own line has run.
 */
const soot = '#242B3E';
const paper = '#FDF9E8';
/**
 * The hills fade out downwards, and the soft oval at y 262 serves as ground: reeds, cushions and
 * the heron's feet in the small pictures are all set at that height.
 */
const shore = (w: Washes) =>
  dot(210, 152, 114, w.glow('#FFFDF0', 0.9)) +
  fill(
    'M0 232C50 226 66 178 92 150C102 140 112 146 120 160C132 182 146 196 170 192C196 186 206 122 228 104C240 96 250 106 258 124C270 154 284 180 306 178C324 174 334 150 348 146C368 146 374 214 420 232Z',
    w.fadeDown(wash, 0.2, 0),
  ) +
  oval(210, 262, 190, 22, w.glow(wash, 0.34));
/**
 * The stem keeps upright for its lower half and bends near the top, as its control points take
 * none and then 0.3 of the lean. With x 52, foot 262, high 150 and lean 22 the tip is at (74,
 * 112), and the head runs from 16 below it to 28 above. The opacity sits on the group, so stem and
 * head do not darken where they overlap.
 */
const reedInk = (x: number, foot: number, high: number, lean: number, o = 0.8) =>
  `<g opacity="${o}">${line(at`M${x} ${foot}C${x} ${foot - high * 0.5} ${x + lean * 0.3} ${foot - high * 0.8} ${x + lean} ${foot - high}`, soot, 2.2)}${fill(stroke(x + lean - 2, foot - high + 16, x + lean + 2, foot - high - 10, x + lean + 12, foot - high - 28, 6), soot)}</g>`;
/**
 * Starts at the given point and climbs 54 in two curls. The table passes a y 25 above the foot of
 * the cup, which is 8 above its rim.
 */
const steam = (x: number, y: number) => line(at`M${x} ${y}c-10 -10 8 -18 0 -30c-6 -10 6 -14 2 -24`, wash, 2.6, 0.5);
/**
 * The point given is the middle of the foot; the rim is 30 wide and lies 17 higher. Fill and
 * outline repeat the same path, so a change of shape has to be made in both.
 */
const cup = (w: Washes, x: number, y: number) =>
  fill(
    at`M${x - 15} ${y - 17}H${x + 15}C${x + 14} ${y - 4} ${x + 8} ${y} ${x} ${y}C${x - 8} ${y} ${x - 14} ${y - 4} ${x - 15} ${y - 17}Z`,
    w.down(paper, '#D5D3C8'),
  ) +
  line(
    at`M${x - 15} ${y - 17}H${x + 15}C${x + 14} ${y - 4} ${x + 8} ${y} ${x} ${y}C${x - 8} ${y} ${x - 14} ${y - 4} ${x - 15} ${y - 17}Z`,
    soot,
    2.4,
  );
const moon = (x: number, y: number) => dot(x, y, 42, '#FFFBE6', 0.9) + ring(x, y, 42, wash, 2, 0.32);
/** Folded, without its gift. */
const crane =
  `<g stroke="${soot}" stroke-width="2.6">` +
  fill('M62 78L8 34L70 56Z', '#E1D5BF') +
  fill('M62 78L126 44L84 90Z', '#F9F3E6') +
  fill('M62 78L84 90L60 100L40 84Z', '#F3E6CC') +
  fill('M62 80L58 8L92 62Z', '#F9F3E6') +
  fill('M58 8L62 80L40 60Z', '#D3C9B5') +
  fill('M40 84L16 58L24 52L62 80Z', '#FFFFFF') +
  fill('M16 58L24 52L4 62Z', cinnabar) +
  '</g>';

/** Table, pot and two cups. */
const table: Painter = (w) =>
  fill('M104 190C160 183 262 183 318 190L314 203C260 199 162 199 108 203Z', soot) +
  fill('M128 202L120 258H134L142 202ZM294 202L302 258H288L280 202Z', soot) +
  line('M136 232H286', soot, 4) +
  fill('M184 188C170 176 172 146 210 144C248 146 250 176 236 188Z', w.down('#4A5670', soot)) +
  line('M238 166C254 160 256 150 266 146', soot, 7) +
  line('M182 160C160 152 160 184 182 178', soot, 4.6) +
  dot(210, 139, 5, cinnabar) +
  line('M184 154C196 150 224 150 236 154', '#8FA0B8', 2, 0.6) +
  cup(w, 146, 189) +
  cup(w, 286, 189) +
  steam(146, 164) +
  steam(286, 164);
/**
 * The crane comes last, to sit in front of the red cushion. Its lowest point, y 100 in its own
 * drawing, lands at 194 + 64 = 258, just above the cushion's middle at 262. The arcs trace only
 * the lower edge of each cushion.
 */
const tea: Painter = (w) =>
  shore(w) +
  moon(304, 92) +
  reedInk(52, 262, 150, 22) +
  reedInk(70, 262, 112, 14, 0.6) +
  reedInk(38, 262, 96, -10, 0.5) +
  table(w) +
  // Two cushions, nobody on them.
  oval(70, 262, 42, 11, '#8E97A8') +
  line('M28 262A42 11 0 0 0 112 262', soot, 3) +
  oval(352, 262, 42, 11, cinnabar) +
  line('M310 262A42 11 0 0 0 394 262', darkCinnabar, 3) +
  // A paper crane keeps the guest's place.
  place('translate(314 194) scale(.64)', crane);

/**
 * SVG applies the transforms from the right: the print is first flattened to 0.72 along its own
 * length, then turned, then moved. Unturned, the toes point up, so the turns of 66 to 80 degrees
 * make the track lead right, towards the cat.
 */
const paw = (x: number, y: number, turn: number, size = 1) =>
  place(
    at`translate(${x} ${y}) rotate(${turn}) scale(${size} ${size * 0.72})`,
    oval(0, 3, 7.4, 6, soot, 0.8),
    dot(-8, -5, 3, soot, 0.8),
    dot(-3, -9, 3, soot, 0.8),
    dot(4, -9, 3, soot, 0.8),
    dot(9, -5, 3, soot, 0.8),
  );
/** The scroll lies open, and somebody on it. */
const sleeper: Painter = (w) =>
  fill('M62 214H344L384 266H30Z', w.down('#FFFDF0', '#F3EBD0')) +
  line('M62 214H344M30 266H384', soot, 2.2) +
  line('M84 222H330L358 258H56', oldGold, 1.6, 0.7) +
  fill('M52 206H66L34 274H18Z', soot) +
  fill('M340 206H354L398 274H380Z', soot) +
  dot(59, 204, 6, jade) +
  dot(26, 276, 7, jade) +
  dot(347, 204, 6, jade) +
  dot(389, 276, 7, jade) +
  paw(86, 254, 66) +
  paw(106, 240, 74) +
  paw(132, 254, 80) +
  oval(236, 244, 96, 12, soot, 0.25) +
  fill(
    'M150 240C136 186 178 142 244 146C306 148 336 192 322 240C300 250 180 250 150 240Z',
    w.down('#3A4560', '#1B2238'),
  ) +
  line('M214 158C240 152 282 160 300 190', '#6A7894', 3, 0.6) +
  fill(
    'M146 184L140 150L166 166C176 163 188 163 196 167L220 150L216 186C226 208 210 234 180 234C150 234 136 208 146 184Z',
    w.down('#3F4B68', '#1B2238'),
  ) +
  fill('M147 176L144 158L160 168ZM212 176L215 158L202 168Z', '#C98F8A', 0.8) +
  line('M154 200Q162 207 170 200M190 200Q198 207 206 200', cream, 2.8) +
  fill('M176 209H184L180 214Z', '#E9A89A') +
  line('M180 214Q176 220 171 217M180 214Q184 220 189 217', cream, 1.6, 0.8) +
  line('M140 208L120 204M141 214L122 217M220 208L240 204M219 214L238 217', cream, 1.4, 0.55) +
  fill(
    tube([
      [314, 226, 20],
      [302, 248, 19],
      [262, 254, 18],
      [222, 250, 16],
      [204, 244, 8],
    ]),
    w.across('#2A3350', '#1B2238'),
  ) +
  line('M310 232C300 246 264 250 226 246', '#6A7894', 2, 0.5);
/**
 * The moon doubles as the dream: the fish is drawn inside its circle, and the two bubbles shrink
 * on their way from the cat to its rim. Moving the moon means moving fish and bubbles too.
 */
const cat: Painter = (w) =>
  shore(w) +
  moon(122, 100) +
  sleeper(w) +
  // What it dreams of.
  [
    [158, 146, 6],
    [146, 134, 3.6],
  ]
    .map(([x, y, r]) => dot(x!, y!, r!, '#FFFBE6', 0.95) + ring(x!, y!, r!, wash, 1.8, 0.4))
    .join('') +
  fill('M92 100C102 82 128 82 140 98L156 86C152 96 152 104 156 114L140 102C128 118 102 118 92 100Z', soot, 0.75) +
  dot(104, 97, 2.6, cream) +
  line('M116 90C120 96 120 104 116 110M126 92C129 97 129 103 126 108', cream, 1.6, 0.7);

/**
 * Legs go first so that the body hides their upper ends. The neck is filled after the body's
 * outline and covers it where the two join, and only then gets side lines of its own, which keeps
 * the bird in one piece.
 */
const wader: Painter = (w) =>
  line('M268 206L262 262M286 206L294 262M262 262l-14 3M262 262l12 3M294 262l-12 3M294 262l14 3', soot, 3.4) +
  fill(
    'M226 176C236 142 286 140 318 168C336 184 350 200 360 204C332 216 262 222 238 204C228 196 224 186 226 176Z',
    w.down('#FFFFFF', '#FFFFFF', '#D5DADF'),
  ) +
  line(
    'M226 176C236 142 286 140 318 168C336 184 350 200 360 204C332 216 262 222 238 204C228 196 224 186 226 176Z',
    soot,
    2.6,
  ) +
  line('M262 176C290 176 320 192 342 202M268 190C290 190 308 198 322 204', soot, 2, 0.6) +
  fill(
    tube([
      [244, 182, 34],
      [240, 150, 20],
      [252, 122, 15],
      [240, 98, 14],
      [214, 96, 20],
      [200, 104, 20],
    ]),
    '#FFFFFF',
  ) +
  line(
    'M228 178C226 156 246 134 243 118C240 104 226 106 214 106M260 170C250 156 262 132 258 112C252 88 226 82 206 90',
    soot,
    2.4,
  ) +
  fill('M206 92L196 114L158 146Z', w.down(gold, oldGold)) +
  line('M206 92L158 146L198 114', soot, 2) +
  dot(212, 99, 3, ink) +
  line('M224 88C246 76 262 80 276 90M226 92C246 84 258 90 268 100', soot, 2.6);
/**
 * The three lists for the threads belong together by index. Each ring has radius 4 and its centre
 * lies 4 below the thread's end: the first thread runs from y 79 to 97 and its ring is centred on
 * 101, so they just touch. A longer thread needs its ring offset raised by as much.
 */
const heron: Painter = (w) =>
  shore(w) +
  moon(96, 100) +
  // The tree's branch: threads for packets, and nothing on them.
  fill(
    tube([
      [416, 46, 3],
      [398, 52, 15],
      [366, 58, 14],
      [318, 48, 10],
      [262, 56, 7],
      [206, 48, 2],
    ]),
    soot,
  ) +
  line('M372 58C352 74 340 78 322 80M318 46C304 40 296 40 284 38', soot, 3.4) +
  [
    [330, 79],
    [290, 54],
    [384, 62],
  ]
    .map(
      ([x, y], i) =>
        line(`M${x} ${y}v${[18, 16, 24][i]}`, cinnabar, 2.4) + ring(x!, y! + [22, 20, 28][i]!, 4, cinnabar, 2.4),
    )
    .join('') +
  reedInk(362, 262, 150, -20) +
  reedInk(382, 262, 110, -8, 0.6) +
  reedInk(344, 262, 84, -16, 0.5) +
  // The basket.
  line('M76 200C80 128 172 128 176 200', soot, 6) +
  fill('M62 198H190L174 262H78Z', w.down('#8A6A48', '#4E3A34')) +
  line('M66 214H186M70 230H182M74 246H178M94 200L98 262M126 200V262M158 200L154 262', '#2E2428', 2.4, 0.6) +
  oval(126, 198, 65, 10, '#2E2428') +
  line('M61 198A65 10 0 0 0 191 198', gold, 3) +
  fill('M118 134h16v20l-8 -6l-8 6Z', cinnabar) +
  // Who looks into it.
  wader(w);

/**
 * The drawings keep the ground low, so all are moved up by 36 to fit a height of 252. The lowest
 * jade knob under the cat reaches y 283 and ends at 247; whatever is drawn above y 36 leaves the
 * frame.
 */
const drawn = (paint: Painter): readonly [readonly [number, number], Painter] => [
  [420, 252],
  (w) => place('translate(0 -36)', paint(w)),
];

/** For people, for records and rankings, for gifts and goods. */
export const emptyPictures = { emptyTea: drawn(tea), emptyCat: drawn(cat), emptyHeron: drawn(heron) } as const;

/** Wider and paler: the shore that goes on below a list which leaves much of its sheet. */
const WIDE = 640;
/**
 * The path is written out to x 640, so changing WIDE alone would not lengthen the shore.
 */
const far = (w: Washes) =>
  fill(
    'M0 240C46 236 60 190 92 166C104 156 116 164 126 178C140 198 156 208 178 206C206 200 214 128 238 104C252 92 264 102 272 122C286 160 304 188 334 186C362 180 378 146 402 138C424 136 434 172 462 182C494 188 508 120 530 110C552 106 566 218 640 240Z',
    w.fadeDown(wash, 0.2, 0),
  ) +
  oval(320, 248, 300, 20, w.glow(wash, 0.3)) +
  line('M60 254H150M196 262H262M470 258H590', wash, 2, 0.24);
/** Two come home. */
const geese = line('M196 66q12 -10 20 2q8 -12 20 -2M250 44q9 -8 15 2q6 -10 15 -2', soot, 2.6, 0.55);
/**
 * A clump of three around x, the tallest in the middle. The shorter ones are fainter, and the left
 * one leans away from the others.
 */
const reeds = (x: number) =>
  reedInk(x, 252, 128, 18) + reedInk(x + 20, 252, 92, 12, 0.6) + reedInk(x - 16, 252, 78, -10, 0.5);

/**
 * Unlike the small pictures, nothing is shifted here; each host brings its own place and scale.
 * The heron's toes, at y 265 in its drawing, come to 58 + 265 × 0.74, about 254, inside the height
 * of 272. One opacity on the group pales shore and host alike, without letting the hills show
 * through the host.
 */
const along = (paint: Painter): readonly [readonly [number, number], Painter] => [
  [WIDE, 272],
  (w) => `<g opacity=".72">${far(w)}${paint(w)}</g>`,
];

/** The same hosts, who have company now. */
export const shorePictures = {
  shoreTea: along(
    (w) =>
      moon(500, 66) +
      geese +
      reeds(66) +
      place('translate(344 76) scale(.7)', table(w), place('translate(314 194) scale(.64)', crane)),
  ),
  shoreCat: along((w) => moon(130, 70) + geese + reeds(588) + place('translate(290 68) scale(.7)', sleeper(w))),
  shoreHeron: along(
    (w) => moon(132, 70) + geese + reeds(70) + reeds(560) + place('translate(230 58) scale(.74)', wader(w)),
  ),
} as const;
