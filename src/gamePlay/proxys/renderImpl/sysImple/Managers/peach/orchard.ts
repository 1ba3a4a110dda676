import type { pbPanTaoInfo } from '#netData';

/** Peaches of a day, fought for and swept. */
export const MAX = 5;
/** The global parameter that says how many sweeps a day has. */
export const SWEEPS = 824; // 蟠桃园每日扫荡次数

export type Garden = Pick<
  pbPanTaoInfo,
  'treeindex' | 'peachindex' | 'daygotpeachcount' | 'hightreelev' | 'stepprizeindex' | 'sweepcount'
>;

/** Client and server count alike: sweeps take from the same five. */
export const peachesLeft = (
  { daygotpeachcount, sweepcount }: Pick<Garden, 'daygotpeachcount' | 'sweepcount'>,
  sweeps: number,
): number => Math.max(0, MAX - daygotpeachcount - (sweeps - sweepcount));

/** The peach of the tree that the next sweep brings: all five of them are as much as five fights. */
export const sweptPlace = ({ sweepcount }: Pick<Garden, 'sweepcount'>, sweeps: number): number =>
  1 + ((sweeps - sweepcount) % MAX);
