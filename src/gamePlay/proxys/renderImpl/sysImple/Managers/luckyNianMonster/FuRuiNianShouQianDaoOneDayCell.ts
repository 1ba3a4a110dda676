import { Box, Label } from '#engine';
import type { ActivitySubTpl, ItemRecord } from '#game';
import { IconGrid, SysRef, UITools } from '#game';

export interface LuckyDay {
  readonly tpl: ActivitySubTpl;
  /** From 1 on. */
  readonly index: number;
  readonly item: ItemRecord;
  readonly isCanGet: boolean;
  readonly isGot: boolean;
  /** Days that have come. */
  readonly maxIndex: number;
}

/** A day of the festival with its gift: a tap claims it. */
export class FuRuiNianShouQianDaoOneDayCell extends Box<LuckyDay> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('getStatus')!.on('click', this, this.clickFunc);
    this.getChildByName('ctn', IconGrid)!.clickFunc(() => this.clickFunc());
  }

  override set dataSource(day: LuckyDay) {
    super.dataSource = day;
    if (day) this.initView();
  }

  initView(): void {
    const { index, isGot, item } = this.dataSource!;
    UITools.showViewSwitcherByName(this.getChildByName('getStatus'), this._state);
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.dataSource = item;
    icon.isFun = this._waits;
    this.getChildByName('got')!.visible = isGot;
    this.getChildByName('day', Label)!.text = `${index}`;
    this.getChildByName('tip')!.visible = false;
    this.getChildByName('effget')!.visible = this._waits;
  }

  clickFunc(): void {
    const { mainID: mainid, subID: subid } = this.dataSource!.tpl;
    if (this._waits) SysRef.sendRpcNotice('28.12', { mainid, subid });
  }

  private get _waits(): boolean {
    const { isCanGet, isGot } = this.dataSource!;
    return isCanGet && !isGot;
  }

  private get _state(): string {
    const { index, isGot, maxIndex } = this.dataSource!;
    if (isGot) return 'yilingqu';
    if (this._waits) return 'kelingqu';
    return index === maxIndex + 1 ? 'mingtianlingqu' : 'changtai';
  }
}
