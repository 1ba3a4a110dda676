import type { Level } from './MiniGameCnf';

/** Arrows, by their key codes. */
export const Direct = { LEFT: 37, UP: 38, RIGHT: 39, DOWN: 40 } as const;
export type Direct = (typeof Direct)[keyof typeof Direct];

const steps: Readonly<Record<Direct, readonly [i: number, j: number]>> = {
  [Direct.LEFT]: [0, -1],
  [Direct.UP]: [-1, 0],
  [Direct.RIGHT]: [0, 1],
  [Direct.DOWN]: [1, 0],
};

/** A cell: its row and column. */
export interface RoleCoordinate {
  readonly i: number;
  readonly j: number;
}

const Cell = { EMPTY: 0, STONE: 1, FIXED: 2 } as const;
/** The gate above the middle of the first row. */
const EXIT: RoleCoordinate = { i: -1, j: 2 };
export const isExit = ({ i, j }: RoleCoordinate): boolean => i === EXIT.i && j === EXIT.j;

/** A court of slabs: stones with 1 can be pushed, those from 2 on stand fast. */
export class StoneBoard {
  readonly mapData: number[][];
  role: RoleCoordinate;

  constructor({ map, start: [i, j] }: Level) {
    this.mapData = map.map((row) => [...row].map(Number));
    this.role = { i, j };
  }

  /** Only whoever walks may leave through the gate. */
  isPosValid({ i, j }: RoleCoordinate, isRole: boolean): boolean {
    if (isRole && isExit({ i, j })) return true;
    const cell = this.mapData[i]?.[j];
    return cell !== undefined && cell < (isRole ? Cell.FIXED : Cell.STONE);
  }

  /** The next cell in a direction, if it can be entered. */
  canMove(direct: Direct, { i, j }: RoleCoordinate, isRole: boolean): RoleCoordinate | null {
    const [down, right] = steps[direct];
    const next = { i: i + down, j: j + right };
    return this.isPosValid(next, isRole) ? next : null;
  }

  /** Walks one cell, and pushes the stone there if it can be: null when nothing moves. */
  step(direct: Direct): { readonly to: RoleCoordinate; readonly pushed: RoleCoordinate | null } | null {
    const to = this.canMove(direct, this.role, true);
    if (!to) return null;
    const isStone = this.mapData[to.i]?.[to.j] === Cell.STONE;
    const pushed = isStone ? this.canMove(direct, to, false) : null;
    if (isStone && !pushed) return null;
    if (pushed) {
      this.mapData[to.i][to.j] = Cell.EMPTY;
      this.mapData[pushed.i][pushed.j] = Cell.STONE;
    }
    this.role = to;
    return { to, pushed };
  }
}
