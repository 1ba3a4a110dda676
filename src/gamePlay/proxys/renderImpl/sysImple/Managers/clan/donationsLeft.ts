import { SysRef } from '#game';

/** The allowance of donations, as VIP levels have it. */
const DONATIONS = 3;

/** Today. */
export const donationsLeft = (): number =>
  Math.max(0, SysRef.othersManager.getVIPTimeByType(DONATIONS) - (SysRef.myClanData.GiveTime?.nTimes ?? 0));
