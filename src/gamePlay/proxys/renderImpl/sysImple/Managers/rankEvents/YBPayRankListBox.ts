import { MyLogicData, RankRowCell, SysRef } from '#game';

/** A place in the ranking of an event: a tap tells more of who has it. */
export class YBPayRankListBox extends RankRowCell {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      // Robots have no number.
      const { guid } = this.dataSource;
      if (guid && `${guid}` !== `${MyLogicData.roleOnlyId}`) SysRef.othersManager.reqTargetInfo(guid);
    });
  }
}
