import type { pbEggDrawSync } from '#netData';

export const EGGS = 16;
/** What "28.221" asks for. */
export const EggAsk = { SMASH: 0, ROUND: 1, LINE: 2, ALL_LINES: 3, NEXT: 4 } as const;

const SIDE = 4;
const numbers = Array.from({ length: SIDE }, (_, i) => i);
/** The eggs of each line: rows, columns, and the whole board. */
export const LINES: readonly (readonly number[])[] = [
  ...numbers.map((row) => numbers.map((column) => row * SIDE + column)),
  ...numbers.map((column) => numbers.map((row) => row * SIDE + column)),
  Array.from({ length: EGGS }, (_, i) => i),
];

type Board = Pick<pbEggDrawSync, 'eggs' | 'outerawards' | 'round' | 'roundawards'>;

export const isCleared = ({ eggs }: Pick<Board, 'eggs'>): boolean => eggs.length === EGGS;

/** All eggs of a line are smashed, and its prize still lies there. */
export function waitsInLine({ eggs, outerawards }: Pick<Board, 'eggs' | 'outerawards'>, line: number): boolean {
  const rule = LINES[line];
  return !!rule && !outerawards.includes(line) && rule.every((egg) => eggs.some(({ pos }) => pos === egg));
}

export const isRoundOver = (board: Pick<Board, 'eggs' | 'round'>, round: number): boolean =>
  round < board.round || (round === board.round && isCleared(board));

export const waitsForRound = (board: Board, round: number): boolean =>
  isRoundOver(board, round) && !board.roundawards.includes(round);

interface TrackStep<R> {
  readonly row: R;
  /** Of the rounds since the prize before, how many are over: 0 to 1. */
  readonly part: number;
}

/** The rounds with a prize. */
export function trackOf<R extends { readonly round: number; readonly roundPrize: readonly unknown[] }>(
  rows: readonly R[],
  board: Pick<Board, 'eggs' | 'round'>,
): readonly TrackStep<R>[] {
  let done = 0;
  let all = 0;
  return rows.flatMap((row) => {
    all++;
    done += Number(isRoundOver(board, row.round));
    if (!row.roundPrize.length) return [];
    const part = done / all;
    done = all = 0;
    return { row, part };
  });
}
