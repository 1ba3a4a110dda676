/*
 * Checks MapConfig from the raw bytes of a map's settings up to walkable cells, blockers and ways,
 * along with the helpers from MapUtil and shiftSkill that build on it. Maps are drawn as rows of
 * characters: record packs them into a buffer, and load hands that to the current config. The
 * singles and the logic data are renewed before each test, so a map has to be loaded before its
 * cells mean anything. Creatures go into OrvRender.logicData, because MapConfig looks them up
 * there by id.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ByteBuffer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { resetSingles } from '#src/kelto/framework/single';
import { Logger } from '#src/kelto/tools/log/Logger';
import { Cret } from '../logicImpl/materias/Cret';
import { Data } from '../logicImpl/materias/Data';
import { CretType } from '../logicImpl/types/CretType';
import type { MapConfig } from './MapConfig';
import { MapUtil } from './MapUtil';
import { getShiftSkillPos } from './shiftSkill';

/** "#" is blocked, "~" masked, "o" safe. */
const flags: Record<string, number> = { '#': 0b1001, '~': 0b10, o: 0b100 };

function record(rows: readonly string[], { width = rows[0].length * 10, cell = 10, cut = 0 } = {}): ByteBuffer {
  // Five 16-bit numbers, low byte first, then two signed bytes for the cell's size. Uint8Array
  // keeps the low eight bits of each entry: a width of 2000 is stored as 208 and 7, and 7 * 256 +
  // 208 is 2000 again.
  const bytes = [7, 0, width, width >> 8, rows.length * 10, (rows.length * 10) >> 8, 64, 0, 64, 0, cell, 10];
  // Four bytes a cell, of which the first holds the flags. The 9s have the blocked bit set, so a
  // reader that took the wrong byte would see walls on open ground. Characters without flags, such
  // as "a" and "b", are open ground.
  for (const char of rows.join('')) bytes.push(flags[char] ?? 0, 9, 9, 9);
  const data = new ByteBuffer(new Uint8Array(bytes.slice(0, bytes.length - cut)));
  // Must match the byte order above, since MapConfig reads with whatever order the buffer has.
  data.littleEndian = true;
  return data;
}

let config: MapConfig;
const load = (...rows: string[]) => config.setDatadata(record(rows));

beforeEach(() => {
  resetSingles();
  config = MapUtil.curCfg;
  OrvRender.logicData = new Data();
});

/** The way from "a" to "b", as the cells that it leads through. */
function way(...rows: string[]): string {
  load(...rows);
  const find = (char: string) => {
    const y = rows.findIndex((row) => row.includes(char));
    return { x: rows[y].indexOf(char), y };
  };
  const path = config.handleRoutineC(find('a'), find('b'));
  // Undoes grid2Pix for cells of 10 pixels: the middle (25, 5) becomes "20", column before row.
  // One digit each, so these maps stay below ten columns and rows.
  return path?.map(({ x, y }) => `${Math.floor(x / 10)}${Math.floor(y / 10)}`).join(' ') ?? 'none';
}

test.each([
  ['straight', ['a..b'], '00 10 20 30'],
  ['slanting', ['a..', '...', '..b'], '00 11 22'],
  ['never between two blocked cells', ['a#', '#b'], 'none'],
  ['never round a corner', ['a.', '#b'], '00 10 11'],
  ['through the gap', ['a#b', '.#.', '...'], '00 01 02 12 22 21 20'],
  ['out of a blocked cell', ['a.b'], '00 10 20'],
  ['walled in', ['a.###', '..#b#', '..###'], 'none'],
  ['back before forward', ['.....', '.###.', '.a#b.', '####.', '.....'], '12 02 01 00 10 20 30 40 41 42 32'],
])('%s', (_, rows, expected) => {
  expect(way(...rows)).toBe(expected);
});

// NaN gets no way because gridIn asks for whole numbers; a cell to itself gets none because there
// is no step to take.
test.each([
  ['to itself', 0, 0],
  ['to a blocked cell', 1, 0],
  ['outside', 3, 0],
  ['before the first', -1, 0],
  ['nowhere', Number.NaN, 0],
])('no way %s', (_, x, y) => {
  load('.#.');
  expect(config.handleRoutineC({ x: 0, y: 0 }, { x, y })).toBeNull();
  expect(config.handleRoutineC({ x: 99, y: 99 }, { x: 0, y: 0 })).toBeNull();
});

test('finds its way through a large maze, and out of none, in a few milliseconds', () => {
  // Walls with a gap at alternating ends.
  const rows = Array.from({ length: 199 }, (_, y) => {
    const wall = '#'.repeat(199);
    // Odd rows are walls, open at the right end in rows 1, 5, 9 and at the left end in rows 3, 7,
    // 11, so each open row has to be crossed in full.
    return y % 2 ? (y % 4 === 1 ? `${wall}.` : `.${wall}`) : '.'.repeat(200);
  });
  load(...rows);
  const search = () => config.handleRoutineC({ x: 0, y: 0 }, { x: 0, y: 198 });
  // 100 open rows of 200 cells, and one gap in each of the 99 walls: 20099 cells, the origin
  // included.
  expect(search()?.length).toBe(100 * 200 + 99);
  const begin = performance.now();
  for (let i = 0; i < 10; i++) search();
  // About 3 on an idle machine; a search that goes astray takes seconds.
  expect((performance.now() - begin) / 10).toBeLessThan(300);
});

test('the last column may lie partly outside the picture; the next map replaces all', () => {
  const data = record(['.#', '~o'], { width: 100, cell: 54 });
  config.setDatadata(data);
  const { id, cols, rows, tcols, gwidth } = config;
  // 100 pixels in cells of 54 make two columns, the second reaching to 108. The position is back
  // at 0, so the same buffer can be read again.
  expect([id, cols, rows, tcols, gwidth, data.position]).toEqual([7, 2, 2, 2, 54, 0]);
  expect([config.canMove(1, 0), config.isMasked({ x: 0, y: 1 }), config.isSafeIndex(3)]).toEqual([false, true, true]);
  load('..');
  expect([config.canMove(1, 0), config.canMove(0, 1), config.isMasked({ x: 0, y: 1 })]).toEqual([true, false, false]);
});

test.each([
  ['empty', new ByteBuffer()],
  ['cut off', record(['...', '...'], { cut: 1 })],
  ['of no size', record(['...'], { cell: 0 })],
  ['of negative size', record(['...'], { cell: 200 })],
])('settings that are %s are a map without cells', (_, data) => {
  // Keeps the expected message out of the output and counts it: one for each bad buffer.
  const error = vi.spyOn(Logger.getMe(), 'error').mockImplementation(() => {});
  // A good map comes first, to show that a failed read leaves nothing of it behind.
  load('...');
  config.setDatadata(data);
  expect([config.cols, config.canMove(0, 0), error.mock.calls.length]).toEqual([0, false, 1]);
  expect(MapUtil.getCanMoveSpotAround({ x: 0, y: 0 }, { x: 5, y: 5 })).toMatchObject({ x: 5, y: 5 });
});

test('NPCs take their cells, and want the player out of their sight', () => {
  load('...', '...', '...', '...');
  config.changeMapNPCInfos([
    { gridX: 1, gridY: 1 },
    { gridX: 99, gridY: 0 },
  ]);
  // The NPC at (1, 1) covers columns and rows 0 to 2, so (2, 2) is beside it and (2, 3) is not.
  // The one at column 99 is off the map and skipped.
  expect([config.canMove(1, 1), config.canMove(0, 1), config.masksPlayer({ x: 2, y: 2 })]).toEqual([false, true, true]);
  expect([config.masksPlayer({ x: 2, y: 3 })]).toEqual([false]);
});

test.each([
  ['a player', CretType.PLAYER, '.', {}, true],
  ['a player on safe ground', CretType.PLAYER, 'o', {}, false],
  ["the player's own", CretType.PLAYER, '.', { isMine: true }, false],
  ['an NPC on safe ground', CretType.NPC, 'o', {}, true],
  ['a monster', CretType.MONSTER, '.', {}, false],
  ['a monster that collides', CretType.MONSTER, '.', { monCollide: 1 }, true],
])('%s in the way', (_, btCretType, cell, { isMine = false, monCollide = 0 }: Record<string, unknown>, blocks) => {
  const data = OrvRender.logicData!;
  load(cell);
  const cret = new Cret();
  Object.assign(cret.data, { tmpId: 5, location: { wCurX: 0, wCurY: 0 }, feature: { btCretType } });
  data.crets[5] = cret;
  // Sharing the id with the main role is what makes the creature the player's own.
  if (isMine) data.mainRole.sv('tmpId', 5);
  data.sv('map', { templateInfo: { monCollide } } as never);
  config.handleCretAdded(5);
  expect(config.isFree(0, 0)).toBe(!blocks);
  // It was elsewhere in the meantime: its old cell is free all the same.
  Object.assign(cret.location!, { wCurX: 3 });
  config.handleCretRemove(5);
  // A second removal finds no remembered cell and changes nothing.
  config.handleCretRemove(5);
  expect(config.isFree(0, 0)).toBe(true);
});

test.each([
  ['there', [0, 0], [2, 1], false, [2, 1]],
  ['on this side of a wall', [0, 0], [3, 1], false, [2, 0]],
  ['on that side', [5, 2], [3, 1], false, [4, 2]],
  ['because it is known', [0, 0], [3, 1], true, [3, 1]],
  ['at the edge', [0, 0], [1e9, -4], false, [5, 0]],
])('the cell to go to: %s', (_, [x, y], [toX, toY], known, [atX, atY]) => {
  // Column 3 is a wall from top to bottom. Unless the goal is known, the answer stays on the side
  // of the start, and goals off the map are drawn in to its edge.
  load('...#..', '...#..', '...#..');
  expect(MapUtil.getCanMoveSpotAround({ x, y }, { x: toX, y: toY }, known)).toMatchObject({ x: atX, y: atY });
});

// The reach counts cells, a slanting step as one: 2 leads from (0, 0) to (2, 2). Walls on the way
// are jumped, but landing on one falls back to an earlier open cell, in the last case the start.
test.each([
  ['as far as it reaches', ['a....b'], 3, '30'],
  ['to the goal', ['a.b...'], 5, '20'],
  ['over what is in the way', ['a.#.b.'], 3, '30'],
  ['not into a wall', ['a..#b.'], 3, '20'],
  ['slanting', ['a...', '....', '....', '...b'], 2, '22'],
  ['nowhere', ['a##b'], 2, '00'],
])('a skill jumps %s', (_, rows, reach, cell) => {
  load(...rows);
  const find = (char: string) => {
    const y = rows.findIndex((row) => row.includes(char));
    return { x: rows[y].indexOf(char), y };
  };
  const { x, y } = getShiftSkillPos(config, find('a'), find('b'), reach)!;
  expect(`${x}${y}`).toBe(cell);
});
