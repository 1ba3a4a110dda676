import { Box, Label } from '#engine';
import { FeatureTool, medalOf, StrTools } from '#game';
import type { pbOverlordPagodaRankInfo } from '#netData';

const FLOOR = 1733; // 第&0&层
const UNRANKED = 425; // 未上榜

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
    write('labRank', medal ? '' : rank ? `${rank}` : StrTools.getLocalText(UNRANKED));
    write('labName', szname);
    write('labCP', StrTools.getLocalText(FLOOR, [index]));
    write('labScore', `${Number(playVal)}分`);
  }
}
