import { Box } from '#engine';
import { FeatureTool, MyLogicData, StrTools, SysRef, setTexts, showPlace } from '#game';
import type { pbSimpleRankInfo } from '#netData';
import { LadderRotTpl } from './LadderRotTpl';
import { headOf, shownName } from './names';

/** A rank of the ladder; a tap tells more of another player. */
export class LadderRankBox extends Box<pbSimpleRankInfo> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._show);
  }

  override set dataSource(row: pbSimpleRankInfo) {
    super.dataSource = row;
    if (!row) return;
    const { botid, fightscore, headframeid, rank } = row;
    showPlace(this, rank + 1);
    const labels = {
      labName: shownName(row),
      labCP: StrTools.getCurrencyStr(Number(fightscore)),
    };
    setTexts(this.nodes, labels);
    this.nodes.imgHead.skin = headOf(row);
    const border = this.nodes.border;
    const robot = botid ? LadderRotTpl.queryByID(botid) : null;
    if (robot) SysRef.othersManager.setBotPortBorder(border, botid, robot as never);
    else FeatureTool.setCosPortBorder(border, headframeid);
  }

  private _show(): void {
    const { botid, onlyid } = this.dataSource;
    if (!botid && Number(onlyid) && `${onlyid}` !== `${MyLogicData.roleOnlyId}`)
      SysRef.othersManager.reqTargetInfo(onlyid);
  }
}
