import type { FuncOpenTpl } from './FuncOpenTpl';
import { FunOpenType } from './FunOpenType';

/** How far the player has come. What the server has not told yet is `Infinity`: it closes nothing. */
export interface Reached {
  readonly level: number;
  readonly vip: number;
  /** The stage that comes next. */
  readonly stage: number;
  /** 1 on the day when the server opened. */
  readonly day: number;
  readonly worldLev: number;
  /** The highest of any hero ever. */
  readonly star: number;
  readonly power: number;
}

/** What keeps a function closed. */
export type Gate = 'soon' | 'day' | 'vip' | 'stage' | 'level' | 'worldLev' | 'star' | 'power';

export type Conditions = Pick<
  FuncOpenTpl,
  'openSoon' | 'daysOpen' | 'reqVip' | 'needPass' | 'dwOpenLevel' | 'worldLev' | 'maxStar' | 'reqCp'
>;

const NEVER = 9999;

/** The first condition that is not met, in the order in which players are told. */
export function closedBy(row: Conditions, reached: Reached): Gate | null {
  if (row.openSoon) return 'soon';
  if (row.daysOpen >= reached.day) return 'day';
  if (row.reqVip > reached.vip) return 'vip';
  if (row.needPass && row.needPass >= reached.stage) return 'stage';
  if (row.dwOpenLevel > reached.level) return 'level';
  if (row.worldLev > reached.worldLev) return 'worldLev';
  if (row.maxStar > reached.star) return 'star';
  return row.reqCp > reached.power ? 'power' : null;
}

/** There is no use in telling when it opens. */
export const neverOpens = ({ daysOpen, worldLev, dwOpenLevel }: Conditions): boolean =>
  [daysOpen, worldLev, dwOpenLevel].includes(NEVER);

export function reaches(kind: FunOpenType, value: number, reached: Reached): boolean {
  switch (kind) {
    case FunOpenType.Level:
      return reached.level >= value;
    case FunOpenType.Chapter:
      return reached.stage > value;
    case FunOpenType.Day:
      return reached.day > value;
    case FunOpenType.Worldlevel:
      return reached.worldLev >= value;
    case FunOpenType.Vip:
      return reached.vip > value;
    default:
      return false;
  }
}
