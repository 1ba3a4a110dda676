/*
 * Draws the pictures for the ringing of a great broken bell: the bell itself, the fen behind it,
 * reeds, light, waiting shapes and small hand bells. Each painter returns a string, and the table
 * at the end pairs it with the size it is drawn for. The great bell is the most involved: one
 * outline serves its near and far walls, and clip paths tear them along different lines so that
 * the glow inside shows through. Shapes, tear and cracks share the bell's own coordinates and have
 * to be changed together.
 */
import { lock } from '../brush';
import { cloudBank, cloudLine } from '../cloud';
import { standing } from '../figure';
import type { Being } from '../hero/look';
import { cream, gold, oldGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { shard } from './shards';

/** Its mouth is at y = 520. */
const outline = (rim: string): string =>
  `M-112 60C-104 12 -60 -4 0 -4C60 -4 104 12 112 60C122 170 138 290 158 380C170 434 196 486 222 520${rim}C-196 486 -170 434 -158 380C-138 290 -122 170 -112 60Z`;
/**
 * The two walls differ only in the sweep of the rim's arc. The near rim bends up to y 484 and the
 * far one down to 556, so the space between them is the open mouth, seen from below.
 */
const near = outline('A222 36 0 0 0 -222 520');
const far = outline('A222 36 0 0 1 -222 520');
/**
 * The middle rises by a tenth of half, since the curve goes halfway to its control point. Callers
 * pass the outline's half width at that height, such as 136 at y 264, so that a band ends at the
 * bell's edge.
 */
const bow = (y: number, half: number): string => `M${-half} ${y}Q0 ${y - half * 0.2} ${half} ${y}`;
/**
 * An unfinished path: it needs a start before it and a way back to the left after it. The
 * coordinates are absolute, so the tear stays put whatever start it is given.
 */
const torn = 'L300 236L128 246L106 282L118 322L70 344L84 392L40 418L58 462L30 500L40 640';
/**
 * Each crack begins on a corner of the tear, such as (106, 282), and has to move with it.
 */
const cracks =
  'M106 282L72 262L60 286L22 268M84 392L44 384L34 396M40 418L4 440L-22 430L-48 452M128 246L112 204L122 176';

function front(w: Washes): string {
  const bosses = [-1, 1].flatMap((side) =>
    [0, 1, 2].flatMap((row) =>
      [0, 1, 2].map((column) => {
        // Rows lower down move outwards with the widening bell, and outer columns sit lower, as
        // the bands do. The last boss on the right, row 2 and column 2, lies at (112, 220).
        const x = side * (58 + column * 24 + row * 3);
        const y = 144 + row * 34 + column * 4;
        return (
          dot(x + 1.5, y + 2.5, 8.5, '#0B2226', 0.6) +
          dot(x, y, 8, w.slant('#FFE9A8', oldGold)) +
          dot(x - 2, y - 2, 2.6, '#FFFBEA', 0.9)
        );
      }),
    ),
  );
  // Each petal points up from the origin, and eight turns of 45 degrees close the flower. It
  // reaches 40 out, inside the ring of 54.
  const petals = Array.from({ length: 8 }, (_, i) =>
    place(`rotate(${i * 45})`, fill('M0 -12C9 -20 8 -32 0 -40C-8 -32 -9 -20 0 -12Z', w.down('#FFF5C2', '#D9A945'))),
  );
  const plate = 'M-38 92Q0 84 38 92V244Q0 236 -38 244Z';
  // The dark body comes first and the metal on top; the pale streak is last, as a gleam over it
  // all.
  return (
    fill(near, w.across('#0B2429', '#1C4E4B', '#3F8474', '#5BA38C', '#2A655D', '#123A3B', '#0B2429')) +
    fill('M-112 60C-104 12 -60 -4 0 -4C60 -4 104 12 112 60Q0 36 -112 60Z', w.down('#7FC0A4', '#2B665E')) +
    line(bow(66, 112) + bow(78, 114) + bow(264, 136) + bow(276, 138) + bow(456, 186) + bow(470, 192), gold, 3) +
    fill(
      'M-222 520C-214 510 -206 498 -199 486Q0 446 199 486C206 498 214 510 222 520A222 36 0 0 0 -222 520Z',
      w.across('#8A6420', '#F0C969', '#FFF1BE', '#E3B552', '#8A6420'),
    ) +
    bosses.join('') +
    fill(plate, '#0D292C', 0.85) +
    line(plate, gold, 2.4) +
    cloudLine(-100, 372, 32, gold, 2, 0.8) +
    place(
      'translate(-4 362)',
      dot(0, 0, 54, '#0D292C', 0.7),
      ring(0, 0, 54, gold, 2.4),
      ...petals,
      dot(0, 0, 11, '#FFFBEA'),
    ) +
    line('M-92 96C-104 220 -122 330 -150 420', '#D9FFF0', 5, 0.28)
  );
}

/**
 * The name becomes an id, and clipped finds the path by that id, so both calls need the same name.
 */
const clip = (name: string, path: string): string => `<clipPath id="${name}"><path d="${path}"/></clipPath>`;
const clipped = (name: string, ...shapes: string[]): string => `<g clip-path="url(#${name})">${shapes.join('')}</g>`;

function bell(w: Washes): string {
  const handle = 'M-44 4C-64 -34 -44 -66 0 -66C44 -66 64 -34 44 4';
  // Links are 16 long with gaps of 14. The eighth runs from -82 to -66 and so meets the top of the
  // handle.
  const links = Array.from({ length: 8 }, (_, i) => `M0 ${-292 + i * 30}V${-276 + i * 30}`).join('');
  // Light is built up from behind: the far wall, the glow in the mouth, then the near wall, whose
  // clip removes its right side and lets the far wall show. If the near wall were drawn earlier,
  // the glow would cover its rim. The cracks and shards follow without a clip, because they cross
  // the tear.
  return place(
    'translate(310 300)',
    line('M0 -300V-60', '#0B2429', 15),
    line(links, oldGold, 7),
    line(handle, '#0B2429', 28),
    line(handle, w.across('#8A6420', '#FFE9A8', '#8A6420'), 18),
    dot(0, -66, 17, gold) + dot(0, -66, 8, '#CF4343'),
    // The far wall, lit from within, is torn a little less.
    clip('bellFar', 'M-300 -100H300V318L196 328L168 372L178 420L150 446L172 470L232 500L240 640H-300Z'),
    clip('bellLip', `M-289 -93H311${torn}H-289Z`),
    clip('bellNear', `M-300 -100H300${torn}H-300Z`),
    clipped('bellFar', fill(far, w.down('#5C3F12', '#7A571C', '#D9A945', '#FFF1BE', '#FFFDF0')), line(far, gold, 4)),
    oval(-20, 520, 196, 28, w.round('#FFFFFF', '#FFF5C2', '#FFE08A')),
    clipped('bellLip', fill(near, w.down('#F0C969', '#FFF5C2'))),
    clipped('bellNear', front(w), line(near, gold, 4)),
    line(cracks, '#FFD16D', 6, 0.55) + line(cracks, '#FFFBEA', 2.4),
    shard(w, 190, 360, 1.1, 20, 0) + shard(w, 236, 284, 0.7, -30, 1) + shard(w, 150, 446, 0.8, 70, 3),
    shard(w, 250, 430, 0.6, 110, 2) + shard(w, 204, 500, 0.5, 10, 1) + shard(w, 276, 356, 0.36, 50, 3),
  );
}

/** As high as the tallest phone: the stage is its middle. */
function fen(w: Washes): string {
  // Ripples get thinner and fainter outwards: the first is 3 wide at opacity 0.95, the fifth 1.4
  // at 0.27. A seventh would come out below zero opacity, so a longer list needs gentler steps.
  const ripples = [70, 130, 205, 300, 410].map(
    (r, i) =>
      `<ellipse cx="375" cy="900" rx="${r}" ry="${r * 0.2}" fill="none" stroke="${i % 2 ? cream : gold}" stroke-width="${3 - i * 0.4}" stroke-opacity="${0.95 - i * 0.17}"/>`,
  );
  const bank = w.down('#FFFFFF', '#DCEBDD');
  // The strip on top has the sky's first colour and overlaps the shifted sky by 34 units, which
  // leaves no seam. The water ends at 1500 + 146 = 1646, past the picture's height of 1626.
  return (
    fill('M0 0H750V180H0Z', '#0C1D2B') +
    place(
      'translate(0 146)',
      fill('M0 0H750V860H0Z', w.down('#0C1D2B', '#123C44', '#2F7470', '#8CBFA6', '#EAEBC8')),
      dot(375, 470, 480, w.glow('#FFF1BE', 0.75)) + dot(375, 470, 262, w.down('#FFFBE6', '#F8E3A6')),
      ring(375, 470, 284, gold, 2, 0.7) + ring(375, 470, 330, gold, 1.6, 0.45) + ring(375, 470, 392, cream, 1.4, 0.3),
      peak(w, 96, 850, 300, 420, '#2B6E69', '#B4D4BC', 4) + peak(w, 664, 850, 330, 480, '#24615F', '#B4D4BC', 7),
      peak(w, -10, 850, 260, 580, '#1A4C50', '#9CC4B0', 2) + peak(w, 770, 850, 220, 330, '#1A4C50', '#9CC4B0', 9),
      mistBand(w, 120, 770, 640, 190) + mistBand(w, 640, 780, 640, 170),
      fill('M0 836H750V1500H0Z', w.down('#C3DBBE', '#5E9C90', '#1F5557', '#10313A', '#0D1B28', '#0D1B28')),
      oval(375, 900, 330, 84, w.glow('#FFF5C2', 1)),
      ...ripples,
      fill(cloudBank(-60, 862, 330, 56, 5), bank, 0.95) + fill(cloudBank(500, 866, 320, 62, 5), bank, 0.95),
      cloudLine(110, 838, 36, oldGold, 1.6, 0.7) + cloudLine(640, 838, 36, oldGold, 1.6, 0.7),
    )
  );
}

function reeds(w: Washes): string {
  // One seed feeds both banks, left before right, and each reed draws its height before its lean.
  // Another order or number of draws changes the reeds that follow.
  const seed = new Seed('reeds', 3);
  const bank = (side: number): string =>
    Array.from({ length: 13 }, (_, i) => {
      const x = side < 0 ? i * 15 - 24 : 774 - i * 15;
      // Reeds get shorter towards the middle, from about 500 at the edge to about 212 for the
      // last, give or take 40. That keeps the centre open.
      const high = 500 - i * 24 + seed.between(-40, 40);
      // The sign makes both banks lean inwards: to the right on the left bank, to the left on the
      // right one.
      const lean = -side * seed.between(14, 80);
      const tipX = x + lean;
      const tipY = 620 - high;
      // At 0.6 of its height the blade has only a fifth of its lean, so it stands upright below
      // and bends near the tip.
      const blade = lock(x, 620, x + lean * 0.2, 620 - high * 0.6, tipX, tipY, 11);
      const ear = lock(tipX - lean * 0.12, tipY + 56, tipX, tipY + 20, tipX + lean * 0.3, tipY - 30, 17);
      return fill(blade, i % 3 ? '#0E2C30' : '#16413F') + (i % 2 ? '' : fill(ear, w.down('#E9D9A4', '#8A7440')));
    }).join('');
  return bank(-1) + bank(1);
}

const beam = (w: Washes): string =>
  fill('M180 0H560L700 420H50Z', w.fadeDown('#FFF5C2', 0.85, 0)) +
  fill('M270 0H460L530 420H210Z', w.fadeDown('#FFFFFF', 0.7, 0));

/** Somebody who waits in the mist: the outline of a hero. */
const waiting =
  (id: string, camp: number, being: Being): Painter =>
  () =>
    standing(id, camp, being).replace(/#[\dA-Fa-f]{6}(?=")/g, '#2F6F6B');

/** A small bell: the tones of each pool. */
const hand =
  (light: string, tone: string, dark: string): Painter =>
  (w) => {
    const body = 'M26 32C28 14 72 14 74 32C76 54 80 66 90 80Q50 92 10 80C20 66 24 54 26 32Z';
    // The clapper is drawn before the body, whose edge dips to y 86 in the middle, the clapper's
    // own centre, so only its lower half shows. The dark outline comes last to keep the edge crisp
    // over the gold band.
    return (
      line('M40 20C32 4 68 4 60 20', oldGold, 6) +
      dot(50, 86, 7, gold) +
      fill(body, w.across(dark, tone, light, tone, dark)) +
      line('M26 34Q50 28 74 34M22 58Q50 52 78 58', gold, 2.6) +
      fill(
        'M10 80C14 76 17 72 19 68Q50 76 81 68C83 72 86 76 90 80Q50 92 10 80Z',
        w.across(oldGold, '#FFF1BE', oldGold),
      ) +
      [36, 50, 64].map((x) => dot(x, x === 50 ? 44 : 45, 3, gold)).join('') +
      line(body, '#101425', 2)
    );
  };

const tassel = (): string =>
  line('M15 0V18', oldGold, 2) +
  dot(15, 22, 7, gold) +
  dot(15, 22, 3.4, '#CF4343') +
  fill('M9 31H21L25 88H5Z', '#A12A2A') +
  line('M12 36L10 84M15 36V86M18 36L20 84', '#CF4343', 1.6) +
  line('M9 33H21', gold, 3);

/**
 * Both layers fade to nothing at the bottom, so the light has no lower edge.
 */
const cone = (w: Washes): string =>
  fill('M95 0H655L750 900H0Z', w.fadeDown('#FFE9A8', 0.6, 0)) +
  fill(at`M215 0H400L420 900H130Z`, w.fadeDown('#FFF8DC', 0.5, 0));

/** The bell over the fen, and what belongs to ringing it. */
export const bellPictures = {
  summonFen: [[750, 1626], fen],
  summonBell: [[620, 930], bell],
  summonReeds: [[750, 620], reeds],
  summonBeam: [[750, 420], beam],
  summonCone: [[750, 900], cone],
  summonTassel: [[30, 90], tassel],
  summonShade0: [[240, 260], waiting('1008-16', 1, 'woman')],
  summonShade1: [[240, 260], waiting('4001-3', 4, 'man')],
  summonShade2: [[240, 260], waiting('6003-5', 6, 'woman')],
  bellBase: [[100, 100], hand('#F4ECD2', '#B7A67C', '#6D5A3A')],
  bellFriend: [[100, 100], hand('#FFD0C4', '#D9776E', '#7E2F3A')],
  bellFar: [[100, 100], hand('#B8F5DC', '#2CB48B', '#0D4E48')],
  bellRare: [[100, 100], hand('#FFE9B8', '#E08A2E', '#6B3210')],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
