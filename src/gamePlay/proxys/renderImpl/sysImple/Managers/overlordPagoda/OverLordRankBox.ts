import { Box, Label } from '#engine';
import { FeatureTool, medalOf, StrTools, Texts } from '#game';
import type { pbOverlordPagodaRankInfo } from '#netData';

/** Somebody in the ranking of the overlord tower. */
export class OverLordRankBox extends Box<pbOverlordPagodaRankInfo> {
  override set dataSource(entry: pbOverlordPagodaRankInfo | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { headframeid, headId, index, playVal, rank, szname } = entry;
    const medal = medalOf(rank);
    const write = (name: string, text: string): void => {
      this.getChildByName(name, Label)!.text = text;
    };
    this.nodes.imgRank.skin = medal;
    this.nodes.imgHead.skin = FeatureTool.getIcon(headId);
    FeatureTool.setCosPortBorder(this.nodes.imgBorder, headframeid);
    write('labRank', medal ? '' : rank ? `${rank}` : StrTools.getLocalText(Texts.UNRANKED));
    write('labName', szname);
    write('labCP', StrTools.getLocalText(Texts.FLOOR, [index]));
    write('labScore', `${Number(playVal)}分`);
  }
}
