import { Box } from '#engine';
import { FeatureTool, StrTools, SysRef, setTexts, Texts, UITools } from '#game';
import type { ArenaSide } from './customizers';
import { JuezhanTpl } from './JuezhanTpl';

/** One side of a match. */
export class JZJCTRcdPlayerCell extends Box<ArenaSide> {
  override set dataSource(side: ArenaSide | null) {
    super.dataSource = side;
    if (!side) return;
    const { gradeID, headId, lev, nHeadFarmeId, rank, szName, win } = side;
    const texts = {
      labName: SysRef.othersManager.getPlatformName(szName),
      labKRLev: JuezhanTpl.nameOf(gradeID),
      labRank: rank ? StrTools.getLocalText(Texts.PLACE, [rank]) : '',
      labLev: `${lev}`,
    };
    setTexts(this.nodes, texts);
    FeatureTool.setPortrait(this.nodes.imgPort, this.nodes.imgBorder, headId || 1, nHeadFarmeId);
    UITools.showViewSwitcherByName(this.nodes.imgRst, win ? 'win' : 'lose');
  }
}
