/*
 * Shows one day of the sign-in list and sends the claim for it. Setting dataSource redraws the
 * cell, and the picture and the tap both go by _waits, so a day looks claimable just when a tap
 * would send something. A tap changes nothing in the cell itself: the mark for a claimed day comes
 * with the next data.
 */
import { Box } from '#engine';
import type { ActivitySubTpl, ItemRecord } from '#game';
import { SysRef, UITools } from '#game';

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
    // The button and the gift icon both end in clickFunc, so the check whether the day waits sits
    // there.
    this.nodes.getStatus.on('click', this, this.clickFunc);
    this.nodes.ctn.clickFunc(() => this.clickFunc());
  }

  override set dataSource(day: LuckyDay) {
    super.dataSource = day;
    if (day) this.initView();
  }

  initView(): void {
    const { index, isGot, item } = this.dataSource;
    UITools.showViewSwitcherByName(this.nodes.getStatus, this._state);
    const icon = this.nodes.ctn;
    icon.dataSource = item;
    icon.isFun = this._waits;
    this.nodes.got.visible = isGot;
    this.nodes.day.text = `${index}`;
    this.nodes.tip.visible = false;
    this.nodes.effget.visible = this._waits;
  }

  clickFunc(): void {
    const { mainID: mainid, subID: subid } = this.dataSource.tpl;
    if (this._waits) SysRef.sendRpcNotice('28.12', { mainid, subid });
  }

  private get _waits(): boolean {
    const { isCanGet, isGot } = this.dataSource;
    return isCanGet && !isGot;
  }

  /**
   * With maxIndex 3, an unclaimed day 4 is 'mingtianlingqu' and day 5 is 'changtai'. A claimed day
   * is settled first, whatever its index.
   */
  private get _state(): string {
    const { index, isGot, maxIndex } = this.dataSource;
    if (isGot) return 'yilingqu';
    if (this._waits) return 'kelingqu';
    return index === maxIndex + 1 ? 'mingtianlingqu' : 'changtai';
  }
}
