/*
 * Fills one list row from a guild's record: the place comes from `rank`, all other texts from
 * `baseInfo`.
 */
import { Box } from '#engine';
import { StrTools, SysRef, showPlace } from '#game';
import type { stCrossSvrClanRankInfo } from '#netData';

export type RankedGuild = stCrossSvrClanRankInfo & { readonly rank: number };

/** A guild in the ranking of all servers. */
export class RankClanCell extends Box<RankedGuild> {
  override set dataSource(guild: RankedGuild) {
    super.dataSource = guild;
    // The base setter has run by now, so the row holds its data even if that is null or lacks
    // `baseInfo`; no text is written then.
    if (!guild?.baseInfo) return;
    const { clanLevel, clanMember, clanMemberMax, scoreVal, strClanName } = guild.baseInfo;
    showPlace(this, guild.rank);
    this.nodes.name.text = SysRef.othersManager.getPlatformName(strClanName);
    this.nodes.level.text = `${clanLevel}级`;
    this.nodes.member.text = `${clanMember}/${clanMemberMax}`;
    this.nodes.val.text = StrTools.getCurrencyStr(Number(scoreVal));
  }
}
