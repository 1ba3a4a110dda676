/*
 * Fills one row of a ranking with place, portrait, name and value.
 */
import { Box } from '#engine';
import type { stRankPlayer } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { FeatureTool } from '../role/FeatureTool';
import { showPlace } from './showPlace';

/** A player in a ranking. */
export class RankRowCell extends Box<stRankPlayer> {
  override set dataSource(row: stRankPlayer) {
    super.dataSource = row;
    // Set on both paths, so a row hidden for lack of data comes back when it gets a player; the
    // return keeps the destructuring from failing on an empty row.
    this.visible = !!row;
    if (!row) return;
    const { dwValue, headFrameId, headId, rank, szName } = row;
    showPlace(this, rank);
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgBorder, headId, headFrameId);
    this.nodes.labName.text = szName;
    this.nodes.labValue.text = StrTools.getCurrencyStr(Number(dwValue));
  }
}
