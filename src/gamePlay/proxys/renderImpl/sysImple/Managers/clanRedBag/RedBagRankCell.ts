import { Box } from '#engine';
import { FeatureTool, StrTools, setTexts, ViewSwitcher } from '#game';
import type { RankedGiver } from './ClanRankRedBagManager';

const PLACED = 3;

/** A member in the ranking of givers. */
export class RedBagRankCell extends Box<RankedGiver> {
  override set dataSource(giver: RankedGiver) {
    super.dataSource = giver;
    if (!giver) return;
    const { btsex, playername, rank, totalnum, totalvalue } = giver;
    this.nodes.boxRank.getComponent(ViewSwitcher).changeView(`${rank}`);
    this.nodes.sex.skin = FeatureTool.getIcon(btsex);
    const texts = {
      labRank: rank > PLACED ? `${rank}` : '',
      totalnum: `${totalnum}个`,
      totalvalue: `值${StrTools.getCurrencyStr(totalvalue)}鸣玉`,
    };
    this.nodes.playername.text = StrTools.asWritten(playername);
    setTexts(this.nodes, texts);
  }
}
