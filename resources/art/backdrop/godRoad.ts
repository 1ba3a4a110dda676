/*
 * Paints the landscapes of a road that leads to someone waiting, along with reeds, a shrine, finds
 * and single prints. A Land holds what differs between landscapes, and land turns it into a
 * painter that works from the sky forward to the foot of the picture. The points of path shape the
 * road and also keep plants off it, while far gives the scale for a height in the picture. The
 * waiting figures are drawn with washes of their own and then tinted towards the mist. Pines also
 * share a list of taken spots, which makes their order of planting matter.
 */
import { animate } from '../creature';
import { hairBehind, hairOverRobe } from '../hero/hair';
import { head } from '../hero/head';
import type { Being, Look } from '../hero/look';
import { lookOf } from '../hero/look';
import { posture } from '../hero/pose';
import { shoulderwear, torso } from '../hero/robe';
import { ridge } from '../mountain';
import { cream, gold, mix } from '../palette';
import { lantern, roof, terrace } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { pine } from '../scene/plants';
import { Seed } from '../seed';
import { resting } from '../skeleton/pose';
import { at, dot, fade, fill, line, oval, place, ring } from '../svg';
import { Washes } from '../wash';
import type { Painter } from './parts';
import { sprinkle } from './parts';
import type { Spot } from './roadWay';
import { far, path, prints } from './roadWay';

/**
 * Works on finished markup: it finds six-digit hex colours that fill a whole pair of quotes and
 * mixes them with the given colour. Names, short hex forms and colours inside a longer attribute
 * value stay as they are.
 */
const tinted = (drawing: string, colour: string, share: number) =>
  drawing.replace(/"(#[\dA-Fa-f]{6})"/g, (_, own: string) => `"${mix(own, colour, share)}"`);
/**
 * Two closed shapes, the small heel on the left and the broad front on the right. The print
 * therefore points along +x before it is turned, which the angle in prints relies on.
 */
const sole = 'M-14 0C-14 -6 -5 -6 -5 0C-5 6 -14 6 -14 0ZM-2 -5C3 -8 14 -8 15 0C14 8 3 8 -2 5C-3 2 -3 -2 -2 -5Z';
/**
 * One pad and four toes, pointing along +x like the sole. A toe is a circle made of two half arcs
 * of radius 4, such as the one from x = 2 to 10 and back.
 */
const paw =
  'M-12 0C-12 -8 -2 -10 1 -4C4 0 4 0 1 4C-2 10 -12 8 -12 0ZM2 -9A4 4 0 1 1 10 -9A4 4 0 1 1 2 -9ZM7 -3A4 4 0 1 1 15 -3A4 4 0 1 1 7 -3ZM7 4A4 4 0 1 1 15 4A4 4 0 1 1 7 4ZM2 10A4 4 0 1 1 10 10A4 4 0 1 1 2 10Z';
/** What changes from one such event to the next: its place, who waits at the end, whose prints these are. */
interface Land {
  sky: string[];
  sun: string;
  far: string;
  /**
   * Left peak, right peak, and the last colour that both of them share.
   */
  peaks: [string, string, string];
  mist: string;
  /**
   * Top and low colour of a hill, from the farthest to the nearest. The type allows any length,
   * but land reads the entries 0, 1 and 2 without a check, so three are needed.
   */
  hills: [string, string][];
  pool: [string, string, string];
  way: string[];
  /**
   * Path data for one print, centred near the origin and pointing along +x.
   */
  print: string;
  trod: string;
  /**
   * Called for a spot that is clear of the road. The size comes from far(y), and i is the number
   * of the try, which the lands use to mix kinds of plants. Drawing from the seed here would move
   * the spots that follow.
   */
  grow: (w: Washes, seed: Seed, x: number, y: number, size: number, i: number) => string;
  /**
   * A function, so the figure is built when the picture is painted and not when the table is
   * loaded.
   */
  waits: (w: Washes) => string;
  /**
   * Fades in over the lowest 80 units, from y = 640 to 720.
   */
  foot: string;
}
const road = (w: Washes, tones: string[]) => {
  // Walks the path and steps sideways from its points; a sign of 1 gives the right edge and -1 the
  // left, as seen when going up the picture.
  const side = (sign: number) =>
    path.map(([x, y], i) => {
      // The direction at a point runs from the neighbour before to the neighbour after. At the two
      // ends the index is clamped, so the end point stands in for the neighbour it lacks.
      const [nx, ny] = path[Math.min(path.length - 1, i + 1)]!;
      const [bx, by] = path[Math.max(0, i - 1)]!;
      const turn = Math.atan2(ny - by, nx - bx);
      const half = 32 * far(y);
      // The step follows the normal (-sin, cos), flattened more in y than in x because the ground
      // is seen at a slant. With far(y) = 1, half is 32: where the way goes straight up, the edge
      // lies 28.8 to the side, and where it goes across, 19.84 above or below.
      return at`${x - Math.sin(turn) * half * sign * 0.9} ${y + Math.cos(turn) * half * sign * 0.62}`;
    });
  const right = side(1);
  const left = side(-1);
  // Goes along the right edge and comes back along the left one; without the reversal the outline
  // would cross itself. reverse() works in place, hence the copy: left is needed in its first
  // order for the rim below.
  const edge = `M${right.join('L')}L${left.slice().reverse().join('L')}Z`;
  return (
    place('translate(0 7)', fill(edge, '#0A2230', 0.5)) +
    fill(edge, w.down(...tones)) +
    line(`M${left.join('L')}M${right.join('L')}`, '#FFE9A8', 1.8, 0.5)
  );
};
/**
 * Three blades from one root. Lean moves a blade's bend by lean * size and its tip by twice that.
 * With size 1.5 and lean 15 the first tip goes from 15 left of the root to 30 right of it, so the
 * whole tuft bows to the right.
 */
const tuft = (x: number, y: number, size: number, colour: string, lean = 0) =>
  line(
    at`M${x} ${y}q${(-6 + lean) * size} ${-12 * size} ${(-10 + lean * 2) * size} ${-17 * size}M${x} ${y}q${(1 + lean) * size} ${-16 * size} ${(3 + lean * 2) * size} ${-24 * size}M${x} ${y}q${(8 + lean) * size} ${-10 * size} ${(13 + lean * 2) * size} ${-14 * size}`,
    colour,
    2.6 * size,
  );
/**
 * The head starts 18 below the tip of the stalk and ends 48 above it, always 20 to the right,
 * whichever way the stalk leans. For x = -6, foot 300, high 190 and lean 26 the tip is (20, 110)
 * and the head reaches (40, 62). The parameter head is a colour and hides the imported function of
 * that name.
 */
const reed = (x: number, foot: number, high: number, lean: number, tint: string, head: string) =>
  line(
    at`M${x} ${foot}C${x} ${foot - high * 0.5} ${x + lean * 0.4} ${foot - high * 0.8} ${x + lean} ${foot - high}`,
    tint,
    4,
  ) +
  fill(
    at`M${x + lean} ${foot - high + 18}C${x + lean - 12} ${foot - high - 10} ${x + lean + 4} ${foot - high - 40} ${x + lean + 20} ${foot - high - 48}C${x + lean + 18} ${foot - high - 18} ${x + lean + 12} ${foot - high + 6} ${x + lean} ${foot - high + 18}Z`,
    head,
  );
const pool = (w: Washes, x: number, y: number, rx: number, ry: number, tones: string[]) =>
  oval(x, y + 2, rx + 3, ry + 2, '#123C48', 0.6) +
  oval(x, y, rx, ry, w.down(...tones)) +
  line(
    at`M${x - rx * 0.5} ${y - ry * 0.1}h${rx * 0.6}M${x - rx * 0.1} ${y + ry * 0.36}h${rx * 0.5}`,
    '#FFF5C2',
    1.6,
    0.7,
  );

/**
 * The field far is renamed to range because the imported function far is still needed below for
 * sizes.
 */
const land =
  ({ sky, sun, far: range, peaks, mist, hills, pool: water, way: tones, print, trod, grow, waits, foot }: Land) =>
  (w: Washes) => {
    // Made anew for a painting and with the same arguments for every land. The growers in the
    // table ignore the seed they receive, so the lands try the same 70 spots.
    const seed = new Seed('road', 3);
    // The shape must be an open curve from x = 0 to 750. It is closed down to the lower edge for
    // the fill, while the gold line follows the open curve and leaves the sides and the foot
    // without a rim.
    const hill = (shape: string, [top, low]: [string, string]) =>
      fill(`${shape}V720H0Z`, w.down(top, low)) + line(shape, gold, 2, 0.6);
    // The sky ends at y = 420, which is enough because the first hill starts above that and fills
    // down to 720. A pool comes after the hill it lies on and before the next one, which may cover
    // its rim.
    return (
      fill('M0 0H750V420H0Z', w.down(...sky)) +
      dot(420, 120, 340, w.glow(sun, 1)) +
      sprinkle('road', 24, 4, 120, 2, cream) +
      ring(420, 92, 150, gold, 2.4, 0.9) +
      ring(420, 92, 166, cream, 1.4, 0.8) +
      ring(420, 92, 214, gold, 1.4, 0.45) +
      Array.from({ length: 28 }, (_, i) =>
        place(
          at`rotate(${(i * 360) / 28} 420 92)`,
          line(`M420 ${i % 2 ? -80 : -86}V${i % 2 ? -90 : -104}`, gold, 2.4, 0.8),
        ),
      ).join('') +
      fill(ridge(-20, 130, 800, 220, 6, 5), w.fadeDown(range, 0.7, 0.1)) +
      // Who waits at the end sits in the mist, as large as the mountains.
      waits(w) +
      peak(w, 96, 400, 270, 250, peaks[0], peaks[2], 4) +
      peak(w, 706, 400, 230, 270, peaks[1], peaks[2], 9) +
      mistBand(w, 420, 282, 700, 130, mist, 1) +
      mistBand(w, 200, 330, 700, 130, mist, 0.9) +
      hill('M0 372C110 346 210 336 300 318C370 288 470 288 540 318C610 340 680 346 750 344', hills[0]!) +
      mistBand(w, 620, 384, 460, 60, mist, 0.7) +
      hill('M0 446C130 414 300 436 430 424C560 412 660 436 750 420', hills[1]!) +
      pool(w, 330, 408, 84, 11, water) +
      pool(w, 640, 464, 84, 12, water) +
      hill('M0 556C150 520 300 560 460 548C590 538 680 560 750 546', hills[2]!) +
      pool(w, 400, 592, 120, 15, water) +
      pool(w, 92, 560, 80, 11, water) +
      road(w, tones) +
      Array.from({ length: 70 }, (_, i): [number, string] => {
        const x = seed.between(4, 746),
          y = seed.between(330, 716),
          s = far(y);
        // The height goes along as a sorting key, so that nearer plants are painted over farther
        // ones. A spot close to the road keeps its place in the list with an empty drawing. The
        // clearance grows with the scale: 68 by 34 to each side at s = 1, 37 by 21 at s = 0.5. It
        // is measured from the points of path, not from the lines between them, so those points
        // must lie close together.
        return [
          y,
          path.some(([px, py]) => Math.abs(px - x) < 62 * s + 6 && Math.abs(py - y) < 26 * s + 8)
            ? ''
            : grow(w, seed, x, y, s, i),
        ];
      })
        .sort((a, b) => a[0] - b[0])
        .map(([, drawing]) => drawing)
        .join('') +
      // Where somebody has gone before, it shines.
      prints
        .map(([x, y, turn], i) => {
          const s = far(y) * 0.92,
            step = i % 2 ? 11 : -11;
          // Transforms act from right to left: the print first steps 11 to one side of its own
          // line of walking, is then turned, then flattened, and only then moved to its place.
          // Flattening after the turn keeps the squeeze vertical on the screen for any direction.
          return place(
            at`translate(${x} ${y}) scale(${s} ${s * 0.72}) rotate(${turn}) translate(0 ${step})`,
            fill(print, trod, 0.6),
          );
        })
        .join('') +
      fill('M0 640H750V720H0Z', w.fadeDown(foot, 0, 0.75))
    );
  };
const firefly = (w: Washes, x: number, y: number, s: number) =>
  dot(x, y - 24, 15 * s, w.glow('#FFE9A8', 0.9)) + dot(x, y - 24, 2.6 * s, '#FFFBEA');
/**
 * Three tiers from the bottom up, so that a higher one overlaps the one beneath. Tier 0 is 28 wide
 * to each side with its tip at -52; tier 2 is 14 wide with its tip at -92. The snow shares the tip
 * of its tier.
 */
const snowyPine = (w: Washes, x: number, y: number, s: number) =>
  place(
    at`translate(${x} ${y}) scale(${s})`,
    oval(0, 2, 24, 5, '#2F4F7E', 0.4),
    fill('M-4 0V-18H4V0Z', '#5A3E46'),
    [0, 1, 2]
      .map(
        (k) =>
          fill(
            `M${-28 + k * 7} ${-12 - k * 22}L0 ${-52 - k * 20}L${28 - k * 7} ${-12 - k * 22}Q0 ${-4 - k * 22} ${-28 + k * 7} ${-12 - k * 22}Z`,
            w.down('#4F8C94', '#1F4F66'),
          ) +
          fill(
            `M${-15 + k * 4} ${-32 - k * 21}L0 ${-52 - k * 20}L${15 - k * 4} ${-32 - k * 21}Q6 ${-38 - k * 21} 0 ${-31 - k * 21}Q-8 ${-39 - k * 21} ${-15 + k * 4} ${-32 - k * 21}Z`,
            '#FFFFFF',
          ),
      )
      .join(''),
  );
const planted: Spot[] = [];
/**
 * Not a plain test: when there is room, it also records the spot, so ask once for a tree that will
 * really be drawn. push returns the new length, which is at least 1 and so counts as true. The
 * first check refuses a foot whose tree would hide the road behind it: at s = 1, a path point less
 * than 50 to the side and less than 110 higher up. The second keeps 74 * s from the pines already
 * standing.
 */
const roomForPine = (x: number, y: number, s: number) =>
  !path.some(([px, py]) => Math.abs(px - x) < 50 * s && y > py && y - py < 110 * s) &&
  !planted.some(([px, py]) => Math.hypot(px - x, py - y) < 74 * s) &&
  !!planted.push([x, y]);
/** What the player finds: bent grass, a stone with a hand on it, a lamp, a bell that answered, a hem, the shrine. */
const finds: readonly Painter[] = [
  () =>
    [-34, -20, -6, 8, 22, 36].map((x, i) => tuft(x, 4 + (i % 2) * 4, 1.5, i % 2 ? '#BFE6A8' : '#7FC894', 15)).join(''),
  (w) =>
    fill('M-46 6L-40 -30L-18 -54L14 -56L38 -34L48 6Z', w.down('#A9C9BC', '#4C7476')) +
    line('M-40 -30L-18 -54L14 -56L38 -34', gold, 2, 0.8) +
    place(
      'translate(0 -22) scale(.9)',
      fill(
        'M-12 14C-16 4 -16 -6 -14 -12C-12 -15 -9 -13 -9 -9V-18C-8 -22 -4 -22 -3 -18V-21C-2 -25 2 -25 3 -21V-18C4 -22 8 -21 8 -17V-4C12 -9 16 -7 14 -3L7 12C3 18 -8 18 -12 14Z',
        '#FFE9A8',
      ),
    ),
  (w) =>
    dot(0, -56, 60, w.glow('#FFD98A', 1)) +
    fill('M-24 6H24L18 -8H-18ZM-8 -8H8V-36H-8Z', w.across('#8FB3A4', '#D9E6D0', '#5F8580')) +
    fill('M-20 -36H20V-42H-20Z', '#5F8580') +
    fill('M-16 -42H16V-70H-16Z', w.down('#FFF5C2', '#FFC46A')) +
    line('M-16 -42V-70M16 -42V-70M0 -42V-70', '#5F8580', 4) +
    fill('M-32 -68C-16 -74 -8 -84 -6 -92H6C8 -84 16 -74 32 -68Z', w.down('#6FA294', '#2F5F62')) +
    line('M-32 -68C-16 -74 -8 -84 -6 -92H6C8 -84 16 -74 32 -68Z', gold, 1.8) +
    dot(0, -95, 5, gold),
  (w) =>
    line('M-36 8V-104M36 8V-104', '#5A362C', 7) +
    line('M-50 -104C-20 -96 20 -96 50 -104', '#7A4B36', 9) +
    line('M-50 -108C-20 -100 20 -100 50 -108', gold, 2.4) +
    line('M0 -100V-88', gold, 3) +
    [26, 38, 50].map((r, i) => ring(0, -56, r, '#FFF5C2', 2.2, 0.8 - i * 0.22)).join('') +
    fill('M-22 -36C-16 -50 -18 -78 -8 -88H8C18 -78 16 -50 22 -36Z', w.across('#1F6A5C', '#7FC8A8', '#1F6A5C')) +
    line('M-22 -36H22M-17 -52H17M-15 -74H15', gold, 2.2),
  (w) =>
    pine(w, 0, 6, 1.25) +
    fill(
      'M4 -60C30 -66 40 -48 62 -54C84 -60 92 -44 112 -50C100 -34 84 -30 66 -32C44 -34 30 -22 6 -28Z',
      w.across('#FFF5C2', '#F3C46A', '#E58A6A'),
    ) +
    line('M4 -60C30 -66 40 -48 62 -54C84 -60 92 -44 112 -50', '#FFFBEA', 2),
];
/**
 * Finds are drawn around their foot at the origin; this puts the foot at (120, 140) in a picture
 * of 240 by 180 and lays a shadow under it.
 */
const find =
  (paint: Painter): Painter =>
  (w) =>
    place('translate(120 140)', oval(0, 6, 46, 10, '#0A2230', 0.4), paint(w));

/** Who waits at the end, as large as the mountains, in the colour of the mist. */
const someone = (id: string, camp: number, being: Being, mist: string): string => {
  const washes = new Washes();
  // The fields after the spread win over what lookOf returns, so weapon, pose, mood and shoulders
  // are the same for whoever waits.
  const look: Look = { ...lookOf(id, camp, being), weapon: 'fan', pose: 'casting', mood: 0.86, shoulders: 0.1 };
  const { behind, arms } = posture(look, washes);
  // Back to front: the arms must come after the robe and the hair that falls over it, and the head
  // goes on last.
  const body = [
    behind,
    hairBehind(look, washes),
    torso(look, washes, true),
    hairOverRobe(look, washes),
    arms,
    shoulderwear(look, washes),
    head(look, washes),
  ];
  // define runs before tinted, so colours that it writes into the markup are tinted as well. The
  // figure's origin is placed at (420, 92), the centre of the rings that land draws in the sky.
  return fade(0.92, tinted(washes.define(place('translate(420 92) scale(1.02)', ...body)), mist, 0.42));
};

export const roadWayPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  roadMarsh: [
    [750, 720],
    land({
      sky: ['#123048', '#2C6478', '#7FB0A0', '#F6DFA2', '#FFE9B8'],
      sun: '#FFF1BE',
      far: '#3E8088',
      peaks: ['#2A6A74', '#266270', '#E9DDA8'],
      mist: '#FFF3CC',
      hills: [
        ['#8FBF9C', '#3F8A84'],
        ['#5FA292', '#2B6C74'],
        ['#438A84', '#16424F'],
      ],
      pool: ['#FFE3A0', '#7FC0B4', '#2E7480'],
      way: ['#CFE0BE', '#7FB0A0', '#4B8484', '#3C7478'],
      print: sole,
      trod: '#174A56',
      foot: '#0C2A2A',
      // Every sixth try is a firefly, the rest are tufts in two greens.
      grow: (w, _, x, y, s, i) => (i % 6 ? tuft(x, y, s, i % 2 ? '#8FCBA4' : '#5FAA94') : firefly(w, x, y, s)),
      waits: () => someone('5009', 5, 'woman', '#FFE2A0'),
    }),
  ],
  roadDusk: [
    [750, 720],
    land({
      sky: ['#2A1B4A', '#7A3F72', '#D9727A', '#F9B98A', '#FFE3B0'],
      sun: '#FFE9C0',
      far: '#8A4F7A',
      peaks: ['#6A3A6E', '#5E3266', '#F2B99A'],
      mist: '#FFE3C8',
      hills: [
        ['#E0A878', '#A8626A'],
        ['#B8746A', '#6A3E5E'],
        ['#8A5264', '#2E2348'],
      ],
      pool: ['#FFE9B8', '#E59A8A', '#7A4A78'],
      way: ['#FFE3B8', '#D9A888', '#A8747A', '#8A5A70'],
      print: sole,
      trod: '#4A2A50',
      foot: '#1E1636',
      grow: (w, _, x, y, s, i) => (i % 4 ? tuft(x, y, s, i % 2 ? '#F2C078' : '#C8806A') : firefly(w, x, y, s)),
      waits: () => someone('2004', 2, 'man', '#FFC9A0'),
    }),
  ],
  roadSnow: [
    [750, 720],
    (w) =>
      place(
        'translate(750 0) scale(-1 1)',
        land({
          sky: ['#1E2C58', '#4A5F9A', '#9FA6CC', '#F6CFC4', '#FFE9D2'],
          sun: '#FFF1E0',
          far: '#6F86B8',
          peaks: ['#56719F', '#4A6696', '#F3DDDA'],
          mist: '#FFF6F0',
          hills: [
            ['#FFFFFF', '#A9C3DE'],
            ['#EDF4FA', '#7F9FC6'],
            ['#D3E2F0', '#34527F'],
          ],
          pool: ['#FFFFFF', '#A9DCE8', '#5F9CC0'],
          way: ['#DCE6F2', '#A9BFDA', '#7D9AC0', '#56749F'],
          print: paw,
          trod: '#34527F',
          foot: '#101F3A',
          // Tries go in turn to a pine, a white patch on the ground and a white fleck 40 above it.
          // Growing happens in the order of i, before the sort by height, so an earlier try takes
          // the room for a pine even when it stands farther back. This land is mirrored as a
          // whole, hence the checks against path still hold in its own coordinates.
          grow: (v, _, x, y, s, i) =>
            i % 3 === 0
              ? roomForPine(x, y, s)
                ? snowyPine(v, x, y, s * 0.9)
                : ''
              : i % 3 === 1
                ? oval(x, y, 18 * s, 5 * s, '#FFFFFF', 0.8)
                : dot(x, y - 40, 3 * s, '#FFFFFF', 0.9),
          // Parts whose name contains cloud or shadow are dropped, and the remaining ones are
          // drawn in the resting pose.
          waits: () => {
            const { bones, parts, washes } = animate('deer', 'bell-5', 3);
            return fade(
              0.95,
              tinted(
                washes.define(
                  place(
                    'translate(400 372) scale(1.62)',
                    resting(
                      bones,
                      parts.filter((part) => !/cloud|shadow/.test(part.name)),
                    ),
                  ),
                ),
                '#FFE6C8',
                0.18,
              ),
            );
          },
        })(w),
      ),
  ],
  roadReeds: [
    [750, 300],
    (w) =>
      [
        [-6, 300, 190, 26],
        [20, 310, 150, 34],
        [44, 312, 96, 30],
        [756, 300, 210, -40],
        [730, 310, 160, -44],
        [704, 314, 100, -40],
      ]
        .map(([x, y, h, l]) => reed(x!, y!, h!, l!, '#0D2B33', w.down('#E9C98A', '#8A6A44')))
        .join(''),
  ],
  roadShrine: [
    [260, 200],
    (w) =>
      dot(130, 110, 118, w.glow('#FFF5C2', 1)) +
      terrace(w, 130, 164, 92, 18) +
      fill('M66 164V96H194V164Z', w.down('#FFF1BE', '#FFD27A')) +
      dot(130, 128, 46, w.glow('#FFFFFF', 1)) +
      // Tea for two.
      fill('M104 148H156L150 164H110Z', '#7E2F26') +
      fill('M112 148C112 138 126 138 126 148ZM134 148C134 138 148 138 148 148Z', '#FFFBEA') +
      line('M118 134c-4 -6 4 -8 0 -16M141 134c-4 -6 4 -8 0 -16', '#FFFFFF', 2.4, 0.95) +
      [66, 96, 164, 194].map((x) => line(`M${x} 96V164`, '#A8382E', 7)).join('') +
      roof(w, 130, 96, 86, 46, '#1F6A5C') +
      roof(w, 130, 52, 34, 24, '#1F6A5C') +
      dot(130, 24, 6, gold) +
      lantern(w, 48, 104, 1.6) +
      lantern(w, 212, 104, 1.6),
  ],
  roadFind0: [[240, 180], find(finds[0]!)],
  roadFind1: [[240, 180], find(finds[1]!)],
  roadFind2: [[240, 180], find(finds[2]!)],
  roadFind3: [[240, 180], find(finds[3]!)],
  roadFind4: [[240, 180], find(finds[4]!)],
  roadPaw: [
    [60, 48],
    (w) => place('translate(30 24)', oval(0, 0, 28, 22, w.glow('#FFD16D', 0.9)), fill(paw, '#FFF5C2')),
  ],
  roadPrint: [
    [60, 48],
    (w) => place('translate(30 24)', oval(0, 0, 28, 22, w.glow('#FFD16D', 0.9)), fill(sole, '#FFF5C2')),
  ],
};
