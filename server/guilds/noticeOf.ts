import { replaceEscape } from '#src/game/orv/render/sysTools/utils/escapeText';
import { EmClanRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/EmClanRet';
import type { Player } from '../Player';

const LONGEST = 200;
const LINES = 20;
const REFUSALS = {
  empty: EmClanRet.EmClanRet_EC_NOTICE_EMPTY,
  long: EmClanRet.EmClanRet_EC_NOTICE_SIZE,
  banned: EmClanRet.EmClanRet_EC_NOTICE_BANNED,
} as const;

/** A guild's notice as its members get it, or the code of what is wrong with it. */
export function noticeOf(writer: Player, typed: string): string | number {
  const { flaw, text } = writer.written(typed, LONGEST, LINES);
  return flaw ? REFUSALS[flaw] : replaceEscape(text);
}
