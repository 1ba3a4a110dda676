/*
 * Turns a PassRow into what the progress cell draws. The getters read the row and fall back to
 * empty values while the cell has no data. The paid side is built here item by item through
 * paidReward, and a click on a free icon ends in claim, which sends the pass type and row order;
 * subclasses can change both steps.
 */
import { Label, List } from '#engine';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { ProgressAwardBaseCell } from '../../activity/ProgressAwardBaseCell';
import type { IconGrid } from '../../grid/IconGrid';
import type { PassRow } from '../PassRow';
import type { PaidReward, ZhanLingRwdItem } from '../ZhanLingRwdItem';

/** A row of a reward pass. */
export class RewardBaseAwardCell extends ProgressAwardBaseCell<PassRow> {
  get payArr(): readonly ItemEntry[] {
    return this.dataSource?.tpl.rmb ?? [];
  }
  override get freeArr(): readonly ItemEntry[] {
    return this.dataSource?.tpl.free ?? [];
  }
  override get canGet(): boolean {
    return this.dataSource?.canGet ?? false;
  }
  get pay(): boolean {
    return this.dataSource?.pay ?? false;
  }
  override get freeAwardHasGot(): boolean {
    return this.dataSource?.freeGot ?? false;
  }
  get rmbGot(): boolean {
    return this.dataSource?.rmbGot ?? false;
  }
  override get proGress(): number {
    return this.dataSource?.score ?? 0;
  }
  override get nowProGressCondition(): number {
    return this.dataSource?.tpl.con ?? 0;
  }
  override get preProGressCondition(): number {
    // The first row has no predecessor, so its stretch starts at 0.
    return this.dataSource?.preTpl?.con ?? 0;
  }
  override get nextProGressCondition(): number {
    return this.dataSource?.nextTpl?.con ?? 0;
  }
  override get labPointsLabel(): string {
    // An empty text also falls back to the threshold, which is why this uses || and not ??.
    return this.dataSource?.labPointsLab || `${this.nowProGressCondition}`;
  }

  protected override setProgress(): void {
    super.setProgress();
    const { nowProGressCondition: now, preProGressCondition: before, proGress } = this;
    // Marks the row the score is climbing towards. With thresholds 100 and 200, a score of 150
    // marks the second row; at exactly 200 that row is reached and the mark passes to the row
    // after it.
    this.setSpriteVis(proGress < now && proGress >= before, 'imgNext');
  }

  protected override setPayAward(): void {
    const { payArr } = this;
    // Without a paid side there is room for the names of the others.
    const own = this.part('labFree');
    if (own instanceof Label)
      own.text = payArr.length ? '' : this.freeArr.map(({ dwBaseId }) => ItemTpl.queryByID(dwBaseId)?.name).join('、');
    const list = this.part('listPayRwd');
    if (!(list instanceof List)) return;
    (list as List<ZhanLingRwdItem>).array = payArr.map((item, i) => this.paidReward(item, i));
    // One alone leaves room for its name.
    const name = this.part('labPay');
    if (name instanceof Label) name.text = (payArr.length === 1 && ItemTpl.queryByID(payArr[0].dwBaseId)?.name) || '';
  }

  protected paidReward(item: ItemEntry, _place: number): PaidReward {
    const { canGet, dataSource, pay, rmbGot } = this;
    // The lock goes only when the row is reached and the paid side is open. canGetAward leaves out
    // the payment, so a reached row on an unpaid side is locked and still has it true.
    return {
      ...item,
      lock: !canGet || !pay,
      hasGet: rmbGot,
      hasEff: canGet && pay && !rmbGot,
      config: dataSource!.tpl,
      canGetAward: canGet && !rmbGot,
    };
  }

  protected override setFreeAwardClickFun(icon: IconGrid): void {
    icon.isFun = this.canGet && !this.freeAwardHasGot;
    // The arrow looks up claim at the click, so it uses a subclass's override and the row the cell
    // holds by then.
    icon.clickFunc(() => this.claim());
  }

  protected claim(): void {
    const { order, type } = this.dataSource!.tpl;
    SysRef.sendRpcNotice('13.38', { type, order });
  }
}
