import { cinnabar, darker, deepJade, gold, lighter, mist, oldGold } from '#art/palette';
import { front, lantern, roof, terrace } from '#art/scene/architecture';
import { pine, rock } from '#art/scene/plants';
import { Seed } from '#art/seed';
import { at, fill, line, oval, picture } from '#art/svg';
import { Washes } from '#art/wash';
import type { Cells } from './cells';
import { CELL_HEIGHT, CELL_WIDTH } from './cells';

/** What stands on the ground, and where its foot is: the lower ones stand before the others. */
interface Thing {
  readonly foot: number;
  readonly shape: string;
}

const middle = (x: number, y: number): [number, number] => [(x + 0.5) * CELL_WIDTH, (y + 0.5) * CELL_HEIGHT];

/** A map of the fen, drawn from its cells. */
export function ground(cells: Cells): string {
  const washes = new Washes();
  const width = cells.width * CELL_WIDTH;
  const height = cells.height * CELL_HEIGHT;
  const meadow = fill(at`M0 0H${width}V${height}H0Z`, washes.slant('#BFD9A6', '#A9CDA0', '#C9DDB0'));
  const things = [...trees(washes, cells), ...houses(washes, cells)].sort((a, b) => a.foot - b.foot);
  const drawing = [
    meadow,
    spots(cells),
    ways(cells),
    water(cells),
    square(washes, cells),
    reeds(cells),
    ...things.map(({ shape }) => shape),
  ];
  return picture(width, height, washes.define(drawing.join('')));
}

/** All cells of a kind as one shape, beyond the map's edges: round strokes from each to its neighbours. */
function area(cells: Cells, kinds: string, colour: string, wide: number, opacity = 1): string {
  const isIn = (x: number, y: number): boolean =>
    kinds.includes(cells.at(Math.max(0, Math.min(x, cells.width - 1)), Math.max(0, Math.min(y, cells.height - 1))));
  let path = '';
  for (let y = -1; y <= cells.height; y++)
    for (let x = -1; x <= cells.width; x++) {
      if (!isIn(x, y)) continue;
      const [left, top] = middle(x, y);
      path += at`M${left} ${top}h0.1`;
      for (const [dx, dy] of [
        [1, 0],
        [0, 1],
        [1, 1],
        [-1, 1],
      ])
        if (isIn(x + dx, y + dy)) path += at`M${left} ${top}l${dx * CELL_WIDTH} ${dy * CELL_HEIGHT}`;
    }
  return line(path, colour, wide, opacity);
}

function water(cells: Cells): string {
  const seed = new Seed('waves');
  let waves = '';
  cells.each((x, y, kind) => {
    if (kind !== '~' || !seed.chance(0.13)) return;
    const [left, top] = middle(x, y);
    waves += at`M${left - 20} ${top + seed.between(-10, 10)}q10 -7 20 0t20 0`;
  });
  return (
    area(cells, '~', '#E7DDB4', 76) +
    area(cells, '~', '#A8D6D2', 62) +
    area(cells, '~', '#7FBFC6', 46) +
    line(waves, '#FFFFFF', 2.4, 0.55)
  );
}

const ways = (cells: Cells): string => area(cells, '=o', '#B8A070', 56) + area(cells, '=o', '#EFE3BA', 49);

/** Lighter and darker grass, and flowers. */
function spots(cells: Cells): string {
  const seed = new Seed('meadow');
  let shapes = '';
  cells.each((x, y, kind) => {
    if (kind === '~') return;
    const [left, top] = middle(x, y);
    if (seed.chance(0.08))
      shapes += oval(left, top, seed.between(60, 150), seed.between(26, 60), seed.pick(['#D3E3B6', '#93C095']), 0.35);
    if (seed.chance(0.12))
      shapes += line(at`M${left - 8} ${top}l3 -9M${left} ${top}v-12M${left + 8} ${top}l-3 -9`, '#6FA878', 2);
    if (seed.chance(0.05))
      for (let i = 0; i < 3; i++)
        shapes += oval(
          left + seed.between(-22, 22),
          top + seed.between(-12, 12),
          3.4,
          3,
          seed.pick([gold, '#FFFFFF', '#E8909A']),
        );
  });
  return shapes;
}

/** Safe ground is paved. */
function square(washes: Washes, cells: Cells): string {
  const paved: [number, number][] = [];
  cells.each((x, y, kind) => kind === 'o' && paved.push(middle(x, y)));
  if (!paved.length) return '';
  const [xs, ys] = [0, 1].map((axis) => paved.map((spot) => spot[axis as 0 | 1]));
  const [x, y] = [xs, ys].map((all) => (Math.min(...all) + Math.max(...all)) / 2);
  const [wide, high] = [xs, ys].map((all) => (Math.max(...all) - Math.min(...all)) / 2 + 20);
  const ringed = (share: number, colour: string, width: number): string =>
    `<ellipse cx="${x}" cy="${y}" rx="${wide * share}" ry="${high * share}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  return (
    oval(x, y, wide, high, washes.down('#F5EEDB', '#D8CDB8')) +
    ringed(1, oldGold, 3) +
    ringed(0.72, '#B9AE9A', 2) +
    ringed(0.34, oldGold, 2) +
    lantern(washes, x - wide * 0.72, y - high * 0.62, 1.6) +
    lantern(washes, x + wide * 0.72, y - high * 0.62, 1.6)
  );
}

/** Those who stand among them show through. */
function reeds(cells: Cells): string {
  const seed = new Seed('reeds');
  const stalks: string[] = [];
  const heads: string[] = [];
  cells.each((x, y, kind) => {
    if (kind !== '"') return;
    const [left, top] = middle(x, y);
    for (let i = -2; i <= 2; i++) {
      const foot = top + seed.between(-8, 18);
      const high = seed.between(34, 62);
      const lean = seed.between(-8, 10);
      const stem = left + i * 11 + seed.between(-4, 4);
      stalks.push(at`M${stem} ${foot}q0 ${-high / 2} ${lean} ${-high}`);
      if (seed.chance(0.4)) heads.push(at`M${stem + lean} ${foot - high}l${lean / 3} -12`);
    }
  });
  return line(stalks.join(''), '#7DA862', 3) + line(heads.join(''), '#B98A55', 6);
}

function trees(washes: Washes, cells: Cells): Thing[] {
  const seed = new Seed('trees');
  const things: Thing[] = [];
  cells.each((x, y, kind) => {
    if (kind !== '^' && kind !== '*') return;
    const [left, top] = middle(x, y);
    const foot = top + 10;
    const shade = oval(left, foot, 40, 11, '#2E5E4C', 0.25);
    const needles = seed.pick(['#1F7A5C', '#2C8A63', '#3B8A76']);
    const shape =
      kind === '^' ? pine(washes, left, foot, seed.between(1.4, 1.8), needles) : rock(washes, left, foot, 1.3);
    things.push({ foot, shape: shade + shape });
  });
  return things;
}

/** Each block of "H" is one, with its door below. */
function houses(washes: Washes, cells: Cells): Thing[] {
  const things: Thing[] = [];
  cells.each((x, y, kind) => {
    if (kind !== 'H' || cells.at(x - 1, y) === 'H' || cells.at(x, y - 1) === 'H') return;
    let right = x;
    let bottom = y;
    while (cells.at(right + 1, y) === 'H') right++;
    while (cells.at(x, bottom + 1) === 'H') bottom++;
    const half = ((right - x + 1) * CELL_WIDTH) / 2;
    const left = x * CELL_WIDTH + half;
    const foot = (bottom + 1) * CELL_HEIGHT - 18;
    const tiles = [deepJade, mist, darker(cinnabar, 0.2)][(x + y) % 3];
    const shape =
      oval(left, foot + 8, half, 18, '#2E5E4C', 0.25) +
      terrace(washes, left, foot - 6, half - 20, 12) +
      front(washes, left, foot - 6, half - 44, 62, half > 140 ? 5 : 3) +
      roof(washes, left, foot - 66, half - 24, 62, lighter(tiles, 0.1));
    things.push({ foot, shape });
  });
  return things;
}
