import type { Button } from '#engine';
import { Box } from '#engine';
import { ItemTool, StrTools, SysRef } from '#game';
import type { StarNight } from './AstrologyWeekCard';
import { StarOperation } from './StarOperation';

const HAD = 364; // 已领取
const CLAIM = 365; // 领取

/** What a night of the week card brings. */
export class AstrologyWeekTaskCell extends Box<StarNight> {
  protected override onAwake(): void {
    super.onAwake();
    this._button.on('click', this, () =>
      SysRef.sendRpcNotice('28.139', { optype: StarOperation.WEEK_CARD, index: this.dataSource!.tpl.days }),
    );
  }

  override set dataSource(night: StarNight) {
    super.dataSource = night;
    if (!night) return;
    const { canGet, hasGet, tpl } = night;
    this._button.label = StrTools.getLocalText(hasGet ? HAD : CLAIM);
    this._button.disabled = hasGet || !canGet;
    this.nodes.labReqDesc.innerHTML = StrTools.formatHTML(tpl.desc);
    this.nodes.listItem.array = ItemTool.splitAsItems(tpl.rwd);
  }

  private get _button(): Button {
    return this.nodes.btnOper;
  }
}
