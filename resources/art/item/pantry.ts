/*
 * Draws food, leaves and grass as SVG markup in a square of about 100. Most of the functions need
 * only the washes of the draft; `leaf` also lets the seed choose its colours. Things that occur
 * more than once come from a small inner function, which is called for each place, and the order
 * of those calls decides which piece lies on top.
 */
import { cinnabar, cream, gold, ink, oldGold } from '../palette';
import { dot, evenTurns, fill, line, oval, place, ring } from '../svg';
import type { Draft } from './draft';
import { edged } from './draft';

/** Sweets in paper with twisted ends. */
export function candy({ washes }: Draft): string {
  // `at` is a whole transform, so the sweet itself is drawn about (0, 0). The paper ends begin at
  // 14 from the middle, under the oval that reaches to 20, so no gap shows at the twist.
  const sweet = (at: string, paper: string) =>
    place(
      at,
      edged(
        fill('M-14 0L-36 -14L-31 0L-36 14ZM14 0L36 -14L31 0L36 14Z', paper),
        oval(0, 0, 20, 16, washes.slant('#FFFFFF', paper, paper)),
      ),
      line('M-9 -12C-4 -4 -4 4 -9 12M3 -14C8 -4 8 4 3 14', cream, 3.4, 0.9),
    );
  return sweet('translate(60 30) rotate(24)', '#F0A63C') + sweet('translate(42 66) rotate(-18)', '#D9484A');
}

/** A dried lotus leaf. */
export function lotusLeaf({ washes }: Draft): string {
  // The outline runs in from the edge to (50, 50) and closes from there, which cuts the slit of
  // the leaf. All seven veins start at that same point.
  return (
    edged(
      fill(
        'M52 8C80 6 98 30 93 56C90 82 66 95 44 91C18 88 2 64 8 40C13 22 26 11 43 10L50 50Z',
        washes.round('#D9CF8A', '#9AA05A', '#6F7A42'),
      ),
    ) +
    line('M50 50L88 34M50 50L90 66M50 50L64 90M50 50L32 86M50 50L10 62M50 50L18 28M50 50L74 14', '#E8E0B0', 2.2, 0.8)
  );
}

/** Water chestnuts with their two horns, one of them peeled. */
export function caltrop({ washes }: Draft): string {
  // Symmetric about x = 0, with the horns at -44 and 44, so a nut turns and shrinks about its
  // middle.
  const shell =
    'M-44 -20C-34 -16 -30 -8 -20 -10C-10 -20 10 -20 20 -10C30 -8 34 -16 44 -20C42 0 32 6 26 8C18 22 -18 22 -26 8C-32 6 -42 0 -44 -20Z';
  // The tuple type demands exactly two colours, which are spread into the wash from top to bottom.
  const nut = (at: string, ...colours: [string, string]) =>
    place(at, edged(fill(shell, washes.down(...colours))), line('M-16 0C-6 -8 6 -8 16 0', cream, 2.4, 0.6));
  // The scale stands last in the transform and so acts first: the pale nut shrinks from 88 to
  // about 70 wide without its place at (36, 56) moving.
  return (
    nut('translate(52 28) rotate(-8)', '#8E4A5A', '#4A2233') +
    nut('translate(36 56) rotate(10) scale(.8)', '#FFFFFF', '#EADFC0') +
    nut('translate(60 76) rotate(-4)', '#A0566A', '#5A2A3E')
  );
}

/** Slices of lotus root in syrup. */
export function lotusRoot({ washes }: Draft): string {
  // The six holes are centred 12 from the middle and reach from 7.4 to 16.6. That keeps them clear
  // of the hole in the middle, which ends at 3.2, and of the rim at 21.
  const slice = (x: number, y: number) =>
    place(
      `translate(${x} ${y})`,
      edged(dot(0, 0, 21, washes.slant('#FFF3E4', '#F0C0A0'))),
      ...evenTurns(6).map((turn) => place(`rotate(${turn})`, oval(0, -12, 3.4, 4.6, '#A0523A'))),
      dot(0, 0, 3.2, '#A0523A'),
    );
  // Dish, syrup, slices: the third slice comes last and rests on the two lower ones.
  return (
    edged(oval(50, 68, 47, 24, washes.down('#FFFFFF', '#CFDDE2'))) +
    oval(50, 68, 37, 16, '#D98A3C', 0.75) +
    slice(30, 56) +
    slice(70, 56) +
    slice(50, 40) +
    [34, 52, 68].map((x) => dot(x, 78, 2.2, gold)).join('')
  );
}

/** Squares of sugar cake, each with a red dot. */
export function cake({ washes }: Draft): string {
  // (x, y) is the left corner of the top face, not the middle. The piece spans 44 in width and
  // goes from y - 9 down to y + 29; the red dot lies on the centre of the top, at x + 22.
  const piece = (x: number, y: number) =>
    edged(
      fill(`M${x} ${y}L${x + 22} ${y - 9}L${x + 44} ${y}L${x + 22} ${y + 9}Z`, '#FFF6E0'),
      fill(`M${x} ${y}L${x + 22} ${y + 9}V${y + 29}L${x} ${y + 20}Z`, '#E0A860'),
      fill(`M${x + 44} ${y}L${x + 22} ${y + 9}V${y + 29}L${x + 44} ${y + 20}Z`, '#F0C880'),
    ) + oval(x + 22, y, 6, 2.8, cinnabar);
  // The lower pieces span 6 to 50 and 50 to 94, so they touch at 50. The third, from 28 to 72, is
  // centred over that seam and must be painted after them.
  return edged(oval(50, 78, 47, 16, washes.down('#7FB4C8', '#3E6F8A'))) + piece(6, 52) + piece(50, 52) + piece(28, 26);
}

/** Red dates. */
export function dates({ washes }: Draft): string {
  // Drawn upright about (0, 0), with the stalk at the upper end, so that a transform can tilt each
  // date on its own.
  const date = (at: string) =>
    place(
      at,
      edged(oval(0, 0, 16, 22, washes.slant('#E0584A', '#A82A2E', '#6E1A22'))),
      line('M-7 -10C-10 -2 -9 6 -6 12', '#FFD9C8', 3, 0.8),
      dot(0, -20, 2.4, '#6B4A2E'),
    );
  // The date in the middle is last and overlaps its neighbours.
  return (
    date('translate(34 30) rotate(-24)') +
    date('translate(68 34) rotate(22)') +
    date('translate(26 70) rotate(16)') +
    date('translate(74 74) rotate(-18)') +
    date('translate(50 60) rotate(4)')
  );
}

/** Flat bread that keeps for weeks, on a string. */
export function rations({ washes }: Draft): string {
  // The seeds sit 14 from the centre, between the hole, which ends at 6, and the baked ring at 19.
  // Each is turned first and then moved with its loaf.
  const loaf = (x: number, y: number) =>
    edged(dot(x, y, 27, washes.slant('#F6D9A0', '#D9A05A', '#A86E38'))) +
    ring(x, y, 19, '#8E5A30', 1.6, 0.6) +
    edged(dot(x, y, 6, '#6B4A2E')) +
    evenTurns(7)
      .map((turn) => place(`translate(${x} ${y}) rotate(${turn})`, oval(0, -14, 1.6, 2.8, cream)))
      .join('');
  // The string runs through both centres, (36, 62) and (66, 34), so moving a loaf means changing
  // the path too.
  return loaf(66, 34) + loaf(36, 62) + line('M36 62L66 34C74 22 84 14 94 12M36 62C24 74 14 84 10 94', oldGold, 3.4);
}

/** A tied bundle of fresh grass. */
export function grass({ washes }: Draft): string {
  // One wash serves all five blades.
  const green = washes.down('#A8D86A', '#3E8A4A');
  // The outer blades come first and the upright one last among them; the band then covers them all
  // where they draw together.
  return (
    edged(
      fill('M46 94C30 70 22 44 4 24C28 30 42 52 50 82Z', green),
      fill('M54 94C70 70 78 44 96 24C72 30 58 52 50 82Z', green),
      fill('M46 94C40 62 40 34 26 6C46 24 52 56 52 92Z', green),
      fill('M54 94C60 62 60 34 74 6C54 24 48 56 48 92Z', green),
      fill('M44 94C46 60 46 32 50 2C56 32 56 60 56 94Z', green),
      fill('M35 66C45 71 55 71 65 66L63 77C55 81 45 81 37 77Z', washes.down(gold, oldGold)),
    ) +
    dot(26, 34, 2.6, '#E0F4FF') +
    dot(70, 26, 2.6, '#E0F4FF')
  );
}

/** A ginkgo leaf. */
export function leaf({ seed, washes }: Draft): string {
  // Light and dark are picked as a pair, so the tones of two leaves never mix.
  const [light, dark] = seed.pick([
    ['#FFD968', '#D98A2E'],
    ['#F6A24A', '#B5482E'],
  ] as const);
  // The veins are inside the rotated group, so they turn with the leaf. They fan out from just
  // above the stalk, at (49, 58) and (51, 58).
  return place(
    'rotate(14 50 50)',
    edged(
      fill(
        'M47 96C48 82 47 68 44 60C26 64 8 54 4 36C14 16 34 8 48 16L50 34L54 15C68 8 88 16 96 36C92 54 74 64 56 60C53 68 53 82 54 96Z',
        washes.down(light, dark),
      ),
    ),
    line('M49 58L16 36M49 58L30 22M51 58L84 36M51 58L70 22', cream, 2, 0.7),
  );
}

/** The bones of a fish, without a break. */
export function fishbone({ washes }: Draft): string {
  const bone = washes.down('#FFFFFF', '#D9D2C0');
  // The same bones are stroked twice, 9 wide in ink and 5 wide in cream, which leaves an ink edge
  // of 2 on each side. Both paths must stay equal. Head and tail then cover the ends of the spine.
  return place(
    'translate(50 50) rotate(-28)',
    line('M-22 0H36M-10 -17L-4 0L-10 17M4 -15L10 0L4 15M18 -12L24 0L18 12', ink, 9),
    line('M-22 0H36M-10 -17L-4 0L-10 17M4 -15L10 0L4 15M18 -12L24 0L18 12', cream, 5),
    edged(
      fill('M-20 -16C-36 -18 -46 -8 -50 2C-44 12 -34 18 -20 16C-16 6 -16 -6 -20 -16Z', bone),
      fill('M32 0L50 -17C47 -6 47 6 50 17Z', bone),
    ),
    dot(-34, -3, 3.4, ink),
  );
}
