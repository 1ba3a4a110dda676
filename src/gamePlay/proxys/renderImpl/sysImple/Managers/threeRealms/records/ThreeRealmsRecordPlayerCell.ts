import { Box } from '#engine';
import { FeatureTool, FightResultType, StrTools, SysRef, setTexts } from '#game';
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
    setTexts(this.nodes, texts);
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
