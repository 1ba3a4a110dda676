import { Box, Label, Picture } from '#engine';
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
    this.getChildByName('boxRank', Picture)!.skin = medal;
    this.getChildByName('labRank', Label)!.text = medal ? '' : `${rank}`;
    this.getChildByName('imgHead', Picture)!.skin = FeatureTool.getIcon(headId);
    FeatureTool.setCosPortBorder(this.getChildByName('border', Picture)!, headFrameId);
    this.getChildByName('labName', Label)!.text = szName;
    this.getChildByName('labCP', Label)!.text = StrTools.getCurrencyStr(Number(dwValue));
  }

  private _look(): void {
    const guid = this.dataSource?.guid;
    if (!guid || `${guid}` === `${MyLogicData.roleOnlyId}`) return;
    CardFormatType.CURTYPE = RACE_TEAM;
    SysRef.othersManager.reqTargetInfo(guid);
  }
}
