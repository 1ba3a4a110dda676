import { Box, Label, Picture } from '#engine';
import { FeatureTool, StrTools, UITools, ViewSwitcher } from '#game';
import type { RankedGiver } from './ClanRankRedBagManager';

const PLACED = 3;

/** A member in the ranking of givers. */
export class RedBagRankCell extends Box<RankedGiver> {
  override set dataSource(giver: RankedGiver) {
    super.dataSource = giver;
    if (!giver) return;
    const { btsex, playername, rank, totalnum, totalvalue } = giver;
    this.getChildByName('boxRank')!.getComponent(ViewSwitcher)!.changeView(`${rank}`);
    this.getChildByName('sex', Picture)!.skin = FeatureTool.getIcon(btsex);
    const texts = {
      labRank: rank > PLACED ? `${rank}` : '',
      totalnum: `${totalnum}个`,
      totalvalue: StrTools.getCurrencyStr(totalvalue),
    };
    UITools.fitText(this.getChildByName('playername', Label)!, playername);
    for (const [name, text] of Object.entries(texts)) this.getChildByName(name, Label)!.text = text;
  }
}
