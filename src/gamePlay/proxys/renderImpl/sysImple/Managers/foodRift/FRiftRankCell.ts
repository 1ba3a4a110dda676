/*
 * Draws one ranking row and asks for details of its player when tapped. The tap reads the row at
 * that moment, so a cell given another row needs no new listener.
 */
import { Box } from '#engine';
import { FeatureTool, MyLogicData, StrTools, SysRef, showPlace, Texts } from '#game';
import type { stRankPlayer } from '#netData';

/** Somebody in the ranking; a tap tells more of them. */
export class FRiftRankCell extends Box<stRankPlayer> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { guid = 0 } = this.dataSource ?? {};
      // Nothing is asked for an empty cell, a guid of 0 or the player's own row. Ids are compared
      // as text, whatever type each has.
      if (Number(guid) && `${guid}` !== `${MyLogicData.roleOnlyId}`) SysRef.othersManager.reqTargetInfo(guid);
    });
  }

  override get dataSource(): stRankPlayer | null {
    return super.dataSource;
  }
  override set dataSource(row: stRankPlayer | null) {
    super.dataSource = row;
    if (!row) return;
    showPlace(this, row.rank);
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgBorder, row.headId, row.headFrameId);
    this.nodes.labName.text = StrTools.asWritten(row.szName);
    this.nodes.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [Number(row.dwValue)]);
  }
}
