/*
 * Fills one row of a guild ranking from its record. Names are cleaned and the score is formatted
 * before they become texts, and the rank also picks the view of `boxRank`. An empty record is
 * stored, but leaves the old texts standing.
 */
import { Box } from '#engine';
import { StrTools, setTexts, ViewSwitcher } from '#game';
import type { RankedClan } from '../ClanRankPanel';

/**
 * Rank 3 therefore leaves `labRank` empty, while rank 4 writes "4".
 */
const PLACED = 3;

/** A guild in their ranking. */
export class ClanBox2 extends Box<RankedClan> {
  override set dataSource(clan: RankedClan) {
    super.dataSource = clan;
    if (!clan) return;
    const { clanLevel, clanMember, clanMemberMax, rank, scoreVal, strClanMasterName, strClanName, zoneid } = clan;
    setTexts(this.nodes, {
      htmlName: StrTools.nameAppendZone(StrTools.asWritten(strClanName), zoneid),
      htmlLev: `${clanLevel}级`,
      labCP: StrTools.getCpStr(Number(scoreVal)),
      htmlMaster: `${StrTools.getLocalText(1546 /* 宗主 */)}：${StrTools.asWritten(strClanMasterName)}`,
      htmlNum: `${clanMember}/${clanMemberMax}`,
      labRank: rank > PLACED ? `${rank}` : '',
    });
    this.nodes.boxRank.getComponent(ViewSwitcher).changeView(`${rank}`);
  }
}
