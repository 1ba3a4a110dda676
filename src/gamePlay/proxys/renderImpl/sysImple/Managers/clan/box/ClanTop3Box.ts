/*
 * Shows the name, strength and master of one leading guild.
 */
import { Box } from '#engine';
import { StrTools, setTexts } from '#game';
import type { RankedClan } from '../ClanRankPanel';

/** One of the three strongest guilds. */
export class ClanTop3Box extends Box<RankedClan | null> {
  override set dataSource(clan: RankedClan | null) {
    super.dataSource = clan;
    // Set either way, so a box hidden for lack of a guild comes back once it is given one.
    this.visible = !!clan;
    if (!clan) return;
    setTexts(this.nodes, {
      name: StrTools.nameAppendZone(StrTools.asWritten(clan.strClanName), clan.zoneid),
      point: StrTools.getCpStr(Number(clan.scoreVal)),
      note: StrTools.asWritten(clan.strClanMasterName),
    });
  }
}
