import { fromBytes, StrTools, TplTable } from '#game';
import type { pbPlayerInfo } from '#netData';
import { CSArenaBotTpl } from './CSArenaBotTpl';

/** One side of a report, from its row for a robot. */
export function sideOf({ botid, headframeid, headid, lev, name, onlyid }: pbPlayerInfo) {
  const bot = botid < 0 ? TplTable.getTbl(CSArenaBotTpl).getTplInfo(botid) : null;
  if (botid < 0) return { name: bot?.name ?? '', look: bot?.head ?? 1, frame: 0, lev: bot?.level ?? 0 };
  return { name: StrTools.nameWithZone(fromBytes(name), onlyid), look: headid, frame: headframeid, lev };
}
