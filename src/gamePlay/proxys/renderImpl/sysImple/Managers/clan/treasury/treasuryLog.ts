/*
 * Turns the movements of the treasury into lines of text and sorts them by time. The kind of
 * movement selects the text, into which the clock and name, the colour of the item's quality and
 * the item with its number are filled.
 */
import { QualityType, QueryTools, StrTools, Time } from '#game';
import type { pbClanTreasuryLog } from '#netData';
import { TreasuryMove } from './TreasuryMove';

const texts: Readonly<Record<number, number>> = {
  [TreasuryMove.BY_MASTER]: 2560, // &0&宗主放入&2&
  [TreasuryMove.GIFT]: 2561, // &0&系统赠送&2&
  [TreasuryMove.PUT]: 2562, // &0&存入&2&
  [TreasuryMove.TAKEN]: 2563, // &0&兑换&2&
  [TreasuryMove.YIELD]: 2564, // &0&宗门活动产出&2&
  [TreasuryMove.FIFTH]: 2560, // &0&宗主放入&2&
};

/**
 * Sorts a copy, so the list handed in keeps its order.
 */
export const latestFirst = (logs: readonly pbClanTreasuryLog[]): pbClanTreasuryLog[] =>
  logs.toSorted((a, b) => b.logtime - a.logtime);

/** A movement in words; empty for kinds unknown. */
export function logLine({ itemid, itemnum, logtime, logtype, playername }: pbClanTreasuryLog): string {
  const text = texts[logtype];
  const { baseInfo } = QueryTools.readItemTemplate({ dwBaseId: itemid, dwCount: itemnum });
  if (!text || !baseInfo) return '';
  // The log counts seconds and the clock wants milliseconds; 9 and 5 become '09:05'.
  const { hour, minute } = Time.toDayjs(logtime * 1000);
  const clock = [hour, minute].map((part) => StrTools.padStart(part, 2, '0')).join(':');
  const color = StrTools.replaceJ(QualityType.getColor(baseInfo.quality));
  // Only these two kinds carry a player's name into the line; for the others the place after the
  // clock stays empty.
  const who =
    logtype === TreasuryMove.PUT || logtype === TreasuryMove.TAKEN
      ? StrTools.foreignText(StrTools.asWritten(playername))
      : '';
  const thing = `${baseInfo.name}*${itemnum}`;
  return StrTools.formatHTML(
    StrTools.getLocalText(text, [`${clock} ${who}`, color, `${logtype === TreasuryMove.GIFT ? '&nbsp;' : ''}${thing}`]),
  );
}
