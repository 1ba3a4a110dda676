import { Box, Label } from '#engine';
import { FeatureTool, FightResultType, StrTools, SysRef } from '#game';
import type { Report } from '../messages';
import { ThreeRealmsTools } from '../seasons/ThreeRealmsTools';

/** One side of a fight in a list. */
export class ThreeRealmsRecordPlayerCell extends Box<Report['both'][number]> {
  override set dataSource(side: Report['both'][number]) {
    super.dataSource = side;
    if (!side) return;
    const { featureData, headID, level, nick, sectName, winside, zoneID } = side;
    const texts = {
      labName: SysRef.othersManager.getPlatformName(nick),
      labLev: `${level}`,
      xianMengName: sectName && StrTools.nameAppendZone(sectName, zoneID),
    };
    for (const [name, text] of Object.entries(texts)) this.getChildByName(name, Label)!.text = text;
    this.nodes.imgPort.skin = FeatureTool.getIcon(headID);
    this.nodes.imgRst.skin = FightResultType.getFullResultSkin(winside);
    const season = this.nodes.seasonImg;
    season.visible = ThreeRealmsTools.isShowSeasonWithNameIcon;
    if (season.visible)
      season.nodes.seasonLab.text = ThreeRealmsTools.affectViewBySeasonId('takeLabel', {
        featureData,
      });
  }
}
