import type { Button } from '#engine';
import { Box } from '#engine';
import { ItemTool, StrTools, SysRef, Texts } from '#game';
import type { StarNight } from './AstrologyWeekCard';
import { StarOperation } from './StarOperation';

/** What a night of the week card brings. */
export class AstrologyWeekTaskCell extends Box<StarNight> {
  protected override onAwake(): void {
    super.onAwake();
    this._button.on('click', this, () =>
      SysRef.sendRpcNotice('28.139', { optype: StarOperation.WEEK_CARD, index: this.dataSource.tpl.days }),
    );
  }

  override set dataSource(night: StarNight) {
    super.dataSource = night;
    if (!night) return;
    const { canGet, hasGet, tpl } = night;
    this._button.label = StrTools.getLocalText(hasGet ? Texts.CLAIMED : Texts.CLAIM);
    this._button.disabled = hasGet || !canGet;
    this.nodes.labReqDesc.innerHTML = StrTools.formatHTML(tpl.desc);
    this.nodes.listItem.array = ItemTool.splitAsItems(tpl.rwd);
  }

  private get _button(): Button {
    return this.nodes.btnOper;
  }
}
