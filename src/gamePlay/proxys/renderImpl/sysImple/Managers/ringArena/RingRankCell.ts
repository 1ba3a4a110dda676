/*
 * Draws one row of the ranking from a plain record: place, points, strength with the clan behind
 * it if there is one, name and portrait.
 */
import { Box } from '#engine';
import { FeatureTool, StrTools, setTexts, showPlace } from '#game';
import type { Int64 } from '#netData';

/** Somebody in the ranking of the ring. */
export interface RingRank {
  /**
   * The place, counted from 1; the list below the podium begins with 4.
   */
  readonly index: number;
  /** Points. */
  readonly rank: number;
  readonly name: string;
  readonly clan: string;
  readonly cp: number;
  readonly lev: number;
  readonly look: number;
  /**
   * Goes to `setPortrait` as the border, next to `look`.
   */
  readonly bID: number;
  readonly onlyId: Int64;
}

export class RingRankCell extends Box<RingRank> {
  override set dataSource(row: RingRank) {
    super.dataSource = row;
    if (!row) return;
    const { bID, clan, cp, index, look, name, rank } = row;
    showPlace(this, index);
    const texts = {
      labCP: `战力 ${StrTools.getCurrencyStr(cp)}${clan ? ` · ${clan}` : ''}`,
      labScore: `${rank}`,
    };
    setTexts(this.nodes, texts);
    this.nodes.labName.text = StrTools.asWritten(name);
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgBorder, look, bID);
  }
}
