/*
 * Fills one row of the ranking from its entry: place, portrait, name, floor and points.
 */
import { Box } from '#engine';
import { FeatureTool, StrTools, showPlace, Texts } from '#game';
import type { pbOverlordPagodaRankInfo } from '#netData';

/** Somebody in the ranking of the overlord tower. */
export class OverLordRankBox extends Box<pbOverlordPagodaRankInfo> {
  override set dataSource(entry: pbOverlordPagodaRankInfo | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { headframeid, headId, index, playVal, rank, szname } = entry;
    showPlace(this, rank);
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgBorder, headId, headframeid);
    this.nodes.labName.text = szname;
    // Despite its name, this label shows a floor, taken from the entry's index; the points come
    // from playVal, converted to a number first.
    this.nodes.labCP.text = StrTools.getLocalText(Texts.FLOOR, [index]);
    this.nodes.labScore.text = `${Number(playVal)}分`;
  }
}
