import { Box, Label } from '#engine';
import { medalOf, StrTools, SysRef } from '#game';
import type { stCrossSvrClanRankInfo } from '#netData';

export type RankedGuild = stCrossSvrClanRankInfo & { readonly rank: number };

/** A guild in the ranking of all servers. */
export class RankClanCell extends Box<RankedGuild> {
  override set dataSource(guild: RankedGuild) {
    super.dataSource = guild;
    if (!guild?.baseInfo) return;
    const { clanLevel, clanMember, clanMemberMax, scoreVal, strClanName } = guild.baseInfo;
    const medal = medalOf(guild.rank);
    const write = (name: string, text: string): void => {
      this.getChildByName(name, Label)!.text = text;
    };
    this.nodes.imgRank.skin = medal;
    write('labRank', medal ? '' : `${guild.rank}`);
    write('name', SysRef.othersManager.getPlatformName(strClanName));
    write('level', `${clanLevel}级`);
    write('member', `${clanMember}/${clanMemberMax}`);
    write('val', StrTools.getCurrencyStr(Number(scoreVal)));
  }
}
