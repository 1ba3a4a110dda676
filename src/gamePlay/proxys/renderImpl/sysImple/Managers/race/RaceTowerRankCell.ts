/*
 * Fills one row of the ranking: setting the data writes the name, portrait, place and score into
 * the cell's named nodes, and empty data leaves them as they were.
 */
import { Box } from '#engine';
import { CardFormatType, FeatureTool, MyLogicData, medalOf, StrTools, SysRef } from '#game';
import type { stRankPlayer } from '#netData';
import { RACE_TEAM } from './raceTower';

/** A player in the ranking of camp towers. A tap shows who they are. */
export class RaceTowerRankCell extends Box<stRankPlayer> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._look);
  }

  override set dataSource(row: stRankPlayer) {
    super.dataSource = row;
    if (!row) return;
    const { dwValue, headFrameId, headId, rank, szName } = row;
    const medal = medalOf(rank);
    this.nodes.boxRank.skin = medal;
    // The number stands in only where medalOf gives no picture, so a place never shows both.
    this.nodes.labRank.text = medal ? '' : `${rank}`;
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.border, headId, headFrameId);
    this.nodes.labName.text = szName;
    // The score is turned into a plain number first, because the formatter is handed one here.
    this.nodes.labCP.text = StrTools.getCurrencyStr(Number(dwValue));
  }

  private _look(): void {
    const guid = this.dataSource?.guid;
    if (!guid || `${guid}` === `${MyLogicData.roleOnlyId}`) return;
    CardFormatType.CURTYPE = RACE_TEAM;
    SysRef.othersManager.reqTargetInfo(guid);
  }
}
