import type { Button } from '#engine';
import { Box } from '#engine';
import { ItemTool, StrTools, SysRef, Texts, UITools } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { DailyRechargeTpl } from './DailyRechargeTpl';

/** Fen in a yuan. */
const YUAN = 100;
const GAP = 14;

export interface DailyGift {
  readonly tpl: DailyRechargeTpl;
  /** Fen paid today. */
  readonly cnt: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A gift for what was paid today. */
export class DailyRechargeCell extends Box<DailyGift> {
  protected override onAwake(): void {
    super.onAwake();
    this._button.on('click', this, () => SysRef.sendRpcNotice('28.146', { index: this.dataSource.tpl.index }));
  }

  override set dataSource(gift: DailyGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { canGet, cnt, hasGet, tpl } = gift;
    const { _button } = this;
    _button.getChildByName('tip')!.visible = canGet && !hasGet;
    _button.disabled = !canGet || hasGet;
    _button.label = StrTools.getLocalText(Texts.CLAIM);
    _button.visible = !hasGet;
    this.nodes.acted.visible = hasGet;
    const pf = PfApi.getMe();
    const desc = this.nodes.desc;
    desc.innerHTML = StrTools.formatHTML(pf.changePriceUnit(tpl.text));
    const progress = this.nodes.boxProgress;
    progress.x = desc.x + desc.textWidth + GAP;
    UITools.setGoalProgress(progress, pf.exchangeRate(cnt / YUAN), pf.exchangeRate(tpl.rechargeNum / YUAN));
    this.nodes.listItem.array = ItemTool.splitAsItems(tpl.rwd);
  }

  private get _button(): Button {
    return this.nodes.btnGet;
  }
}
