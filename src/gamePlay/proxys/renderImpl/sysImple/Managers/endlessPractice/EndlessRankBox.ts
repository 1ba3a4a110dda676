/*
 * Fills one row of the ranking and opens the player's details on a tap. The generic value fields
 * have fixed meanings here: dwValue is the number of waves and dwValue2 the power.
 */
import { Box } from '#engine';
import { FeatureTool, MyLogicData, StrTools, SysRef, showPlace, Texts } from '#game';
import type { stRankPlayer } from '#netData';

/** A player in the ranking of the endless trial. A tap shows who they are. */
export class EndlessRankBox extends Box<stRankPlayer> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const guid = this.dataSource?.guid;
      // A tap on one's own row asks for nothing. The ids are compared as text, so they match even
      // when held as different types.
      if (guid && `${guid}` !== `${MyLogicData.roleOnlyId}`) SysRef.othersManager.reqTargetInfo(guid);
    });
  }

  override set dataSource(row: stRankPlayer) {
    super.dataSource = row;
    if (!row) return;
    const { dwLevel, dwValue, dwValue2, headFrameId, headId, rank, szName } = row;
    showPlace(this, rank);
    this.nodes.imgHead.skin = FeatureTool.getIcon(headId);
    FeatureTool.setCosPortBorder(this.nodes.imgBorder, headFrameId);
    this.nodes.labLev.text = `${dwLevel}级`;
    this.nodes.labName.text = szName;
    this.nodes.labFloor.text = `${Number(dwValue)}波`;
    this.nodes.labCP.text = StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(dwValue2))]);
  }
}
