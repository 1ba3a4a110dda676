import { Box } from '#engine';
import { FeatureTool, MyLogicData, SexType, StrTools, SysRef, setTexts, showPlace } from '#game';
import type { stClanBattleRank } from '#netData';

/** What a member has done for the guild in this battle; without data the player, who has done nothing. */
export class CBPlayerRankCell extends Box<stClanBattleRank | null> {
  override set dataSource(row: stClanBattleRank | null) {
    super.dataSource = row;
    const rank = row?.rank ?? 0;
    showPlace(this, rank);
    this.nodes.labRank.fontSize = rank ? 30 : 20;
    FeatureTool.setPortrait(
      this.nodes.imgPort,
      this.nodes.imgBorder,
      row?.headId ?? SexType.myLook,
      row?.headframeid ?? 0,
      !row,
    );
    const texts = {
      labName: StrTools.asWritten(row?.szName ?? MyLogicData.name),
      labCP: `战力 ${StrTools.getCurrencyStr(Number(row?.scoreVal ?? SysRef.cardFormatManager.getCP(0)))}`,
      labContr: `${row?.dwVal ?? 0}`,
    };
    setTexts(this.nodes, texts);
  }
}
