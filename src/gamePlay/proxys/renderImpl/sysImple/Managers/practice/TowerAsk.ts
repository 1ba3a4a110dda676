import { SysRef } from '#game';

/** What "16.24" asks for. */
export const TowerAsk = { CHALLENGE: 1, STATE: 2, BUY: 3, SWEEP: 4, TARGET: 5, RECORDS: 6 } as const;

export const askTower = (querytype: (typeof TowerAsk)[keyof typeof TowerAsk], parm1 = 0): void =>
  SysRef.sendRpcNotice('16.24', { querytype, parm1 });

/** The line-ups of the teams. */
export const TOWER_TEAMS = [24, 25, 33] as const;

/** Sweeps of a day. */
export const sweepRule = { free: 35, buys: 36, price: 97, step: 98, cap: 99 } as const;
/** What VIP levels add to the purchases. */
export const VIP_SWEEPS = 2;
