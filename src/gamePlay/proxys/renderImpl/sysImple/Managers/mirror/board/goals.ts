import type { Tile } from './TileType';
import { EMPTY, TYPES } from './TileType';

/** Something to reach in a stage, in the shape of the cell that shows it. */
export interface Goal extends Tile {
  /** 1 to 4 for tiles of a type; from 5 on for ice of so many layers, less 4. */
  readonly goalType: number;
  readonly goalValue: number;
}

const FIRST_ICE = TYPES.length + 1;

/** "type_amount|type_amount". */
export const parseGoals = (text: string): Goal[] =>
  text
    .split('|')
    .filter(Boolean)
    .map((part, index) => {
      const [goalType, goalValue] = part.split('_').map(Number);
      const isIce = goalType >= FIRST_ICE;
      const shown = isIce ? { type: EMPTY, grid: goalType - 3 } : { type: goalType - 1, grid: 1 };
      return { index, effType: 0, goalType, goalValue, ...shown };
    });

export const goalOfTile = (type: number): number => type + 1;
/** Of ice as thick as it was when it broke. */
export const goalOfIce = (grid: number): number => grid + 3;
