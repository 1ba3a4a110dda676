import { QualityType, QueryTools, StrTools, Time } from '#game';
import type { pbClanTreasuryLog } from '#netData';

/** Kinds of movements, and the text of each. */
const BY_MASTER = 0;
const GIFT = 1;
const PUT = 2;
const TAKEN = 3;
const YIELD = 4;
const FIFTH = 5;
const texts: Readonly<Record<number, number>> = {
  [BY_MASTER]: 2560,
  [GIFT]: 2561,
  [PUT]: 2562,
  [TAKEN]: 2563,
  [YIELD]: 2564,
  [FIFTH]: 2560,
};

export const latestFirst = (logs: readonly pbClanTreasuryLog[]): pbClanTreasuryLog[] =>
  logs.toSorted((a, b) => b.logtime - a.logtime);

/** A movement in words; empty for kinds unknown. */
export function logLine({ itemid, itemnum, logtime, logtype, playername }: pbClanTreasuryLog): string {
  const text = texts[logtype];
  const { baseInfo } = QueryTools.readItemTemplate({ dwBaseId: itemid, dwCount: itemnum });
  if (!text || !baseInfo) return '';
  const { hour, minute } = Time.toDayjs(logtime * 1000);
  const clock = [hour, minute].map((part) => StrTools.padStart(part, 2, '0')).join(':');
  const color = StrTools.replaceJ(QualityType.getColor(baseInfo.quality));
  const who = logtype === PUT || logtype === TAKEN ? StrTools.foreignText(StrTools.asWritten(playername)) : '';
  const thing = `${baseInfo.name}*${itemnum}`;
  return StrTools.formatHTML(
    StrTools.getLocalText(text, [`${clock} ${who}`, color, `${logtype === GIFT ? '&nbsp;' : ''}${thing}`]),
  );
}
