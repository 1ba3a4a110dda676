/*
 * Shows one side of a fight: who it was, the tier and rank, the portrait, and whether it won.
 * Everything happens when the data is set; the name of the tier is looked up by dwId, and
 * belongtype has to be added by whoever sets the side.
 */
import { Box } from '#engine';
import { codeSkin, FeatureTool, StrTools, SysRef, setTexts, Texts } from '#game';
import type { FoughtSide } from './customizers';
import { KRLevTpl } from './KRLevTpl';

type ShownSide = FoughtSide & {
  /** The group that the fight belonged to. */
  readonly belongtype: number;
};

/** One side of a fight in a list. */
export class KRChlgRcdPlayerCell extends Box<ShownSide> {
  override set dataSource(side: ShownSide) {
    super.dataSource = side;
    if (!side) return;
    const { belongtype, dwId, headId, lev, nHeadFarmeId, rank, szName, win } = side;
    // A tier that the table lacks, or a rank of 0 or less, leaves its label blank.
    const texts = {
      labName: SysRef.othersManager.getPlatformName(szName),
      labLev: `${lev}`,
      labKRLev: KRLevTpl.query(dwId)?.name ?? '',
      labRank: rank > 0 ? StrTools.getLocalText(Texts.PLACE, [rank]) : '',
      labGroupName: SysRef.krManager.getGroupText(belongtype),
    };
    setTexts(this.nodes, texts);
    FeatureTool.setPortrait(this.nodes.imgPort, this.nodes.imgBorder, headId || 1, nHeadFarmeId);
    this.nodes.imgRst.skin = codeSkin(win ? 'img_sheng.png' : 'img_bai.png');
  }
}
