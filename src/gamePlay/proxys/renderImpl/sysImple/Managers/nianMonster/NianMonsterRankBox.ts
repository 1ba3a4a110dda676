/*
 * Draws one row of the damage ranking: place, portrait with frame, name and shortened damage.
 */
import { Box } from '#engine';
import type { stRankPlayer } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { showPlace } from '../activity/showPlace';
import { FeatureTool } from '../role/FeatureTool';

/**
 * Only what the row draws, so anything with these five fields can be shown.
 */
export type Placed = Pick<stRankPlayer, 'dwValue' | 'headFrameId' | 'headId' | 'rank' | 'szName'>;

/** Somebody's place by the damage done to the beasts. */
export class NianMonsterRankBox extends Box<Placed> {
  override set dataSource(row: Placed) {
    super.dataSource = row;
    // An empty row leaves the cell as it was drawn last.
    if (!row) return;
    const { dwValue, headFrameId, headId, rank, szName } = row;
    showPlace(this, rank);
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgBorder, headId, headFrameId);
    this.nodes.labName.text = StrTools.asWritten(szName);
    // Converted first, because the formatting is given a number.
    this.nodes.labPoint.text = StrTools.getCurrencyStr(Number(dwValue));
  }
}
