import { MyLogicData, StrTools } from '#game';
import type { stMailInfo } from '#netData';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;

/** Seconds until a mail is gone. */
export const timeLeft = ({ keepDay, tSendTime }: Pick<stMailInfo, 'keepDay' | 'tSendTime'>): number =>
  tSendTime + keepDay * DAY - MyLogicData.data.srvSysSec;

export const age = ({ tSendTime }: Pick<stMailInfo, 'tSendTime'>): number => MyLogicData.data.srvSysSec - tSendTime;

/** How long a mail still lies in the list. */
export function shortTimeLeft(seconds: number): string {
  if (seconds >= DAY) return StrTools.getLocalText(1889 /* &0&天 */, [Math.floor(seconds / DAY)]);
  if (seconds >= HOUR) return StrTools.getLocalText(1888 /* &0&小时 */, [Math.floor(seconds / HOUR)]);
  return StrTools.getLocalText(1887 /* &0&分钟 */, [Math.max(1, Math.floor(seconds / MINUTE))]);
}

/** The same in the mail itself. */
export function longTimeLeft(seconds: number): string {
  if (seconds >= DAY) return StrTools.getLocalText(1894 /* 剩余&0&天 */, [Math.floor(seconds / DAY)]);
  return StrTools.getLocalText(1893 /* &0&小时后过期 */, [Math.max(1, Math.floor(seconds / HOUR))]);
}
