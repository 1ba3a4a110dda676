import { Box, Label, Picture } from '#engine';
import { FeatureTool, StrTools, SysRef, UITools } from '#game';
import type { ArenaSide } from './customizers';
import { JuezhanTpl } from './JuezhanTpl';

const RANK = 1358; // 第&0&名

/** One side of a match. */
export class JZJCTRcdPlayerCell extends Box<ArenaSide> {
  override set dataSource(side: ArenaSide | null) {
    super.dataSource = side;
    if (!side) return;
    const { gradeID, headId, lev, nHeadFarmeId, rank, szName, win } = side;
    const texts = {
      labName: SysRef.othersManager.getPlatformName(szName),
      labKRLev: JuezhanTpl.nameOf(gradeID),
      labRank: rank ? StrTools.getLocalText(RANK, [rank]) : '',
      labLev: `${lev}`,
    };
    for (const [name, text] of Object.entries(texts)) this.getChildByName(name, Label)!.text = text;
    this.getChildByName('imgPort', Picture)!.skin = FeatureTool.getIcon(headId || 1);
    FeatureTool.setCosPortBorder(this.getChildByName('imgBorder', Picture)!, nHeadFarmeId);
    UITools.showViewSwitcherByName(this.getChildByName('imgRst'), win ? 'win' : 'lose');
  }
}
