/*
 * Maps a wealth type to the notice that tells of its change. A type without an entry gives
 * undefined, which the `Record` type doesn't show, and both clan counters lead to the same call.
 */
import type { stCretValueChange } from '#netData';
import type { PlayerNotices } from './PlayerNotices';
import { WealthType } from './types/WealthType';

/**
 * Notices whose body isn't a `stCretValueChange` become `never` and drop out of the union, so
 * naming one of them in the table doesn't compile.
 */
type CounterCall = {
  [K in keyof PlayerNotices]: PlayerNotices[K] extends stCretValueChange ? K : never;
}[keyof PlayerNotices];

/** Counters that have a call of their own. */
export const counterCalls: Readonly<Record<number, CounterCall>> = {
  [WealthType.RUNE_SCORE]: 'masterRuneChange',
  [WealthType.LADDER_SCORE]: 'masterLadderScoreChange',
  [WealthType.DAILY_SCORE]: 'masterDailyScoreChange',
  [WealthType.WAR_SROCE]: 'masterWarScoreChange',
  [WealthType.DOMAIN]: 'masterDomainChange',
  [WealthType.VIDEO_LIKE]: 'masterVideoLikeChange',
  [WealthType.TURNTABLE]: 'masterTurnTableChange',
  [WealthType.REBORN_TIMES]: 'vstreborntimes',
  [WealthType.CHARTACH_AWARD_DOT]: 'vchantachawarddot',
  [WealthType.GOLDEGG]: 'goldeggtimechange',
  [WealthType.SLBOSS]: 'slbosschange',
  [WealthType.VCT_DWR]: 'dwrchange',
  [WealthType.CS_CHAPION]: 'guanjunjifenchange',
  [WealthType.CLAN_GONGXUN]: 'refreshClanTreasury',
  [WealthType.CLAN_CTDAYTIMES]: 'refreshClanTreasury',
  [WealthType.MODAO]: 'modaochange',
};
