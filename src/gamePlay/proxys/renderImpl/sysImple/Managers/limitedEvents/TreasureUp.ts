import { timer } from '#engine';
import type { ActFrameManager, OperResult, SummonTpl as Pool, SkEffect } from '#game';
import {
  ActivityImpl,
  ActivitySubTpl,
  ActivityType,
  HeldResult,
  IntroPanel,
  ItemGetPanel,
  ItemTpl,
  isNewResult,
  QueryTools,
  RandomBoxRwdTip,
  ResGetTools,
  RmbTpl,
  SendMsgTools,
  StrTools,
  SummonTpl,
  SysRef,
  sureWithin,
  Texts,
} from '#game';
import type { pbChoukaData, pbChoukaInfo } from '#netData';
import { xianshizi4UI } from '#views';
import { chestChances } from './chestChances';

/** Its record counts for all pools. */
const COUNTED = 57;
const BOX = 1071;
const SURE = 477; // 下一箱必得&0&
const SURE_LATER = 478; // 再开&0&箱必得&1&
const PACKS = 601; // 钥匙礼包
const RULES = 1067; // 1. 使用抽奖道具获取宝物。 2. 开到一定次数，所选大奖必来；还差几次，「概率…
/** Ms after which the chest is open, even if its effect never came. */
const OPENS = 900;

/** Opens chests with keys; the hero who was chosen lies in one of them. */
export class TreasureUp extends ActivityImpl<xianshizi4UI> {
  private _data: pbChoukaInfo | null = null;
  private _effect: SkEffect | null = null;
  /** What lies in the chest that opens. */
  private readonly _result = new HeldResult();

  constructor(subType: number, master: ActFrameManager) {
    super(ActivityType.LIMIT, subType, master, xianshizi4UI);
    SendMsgTools.addOperMsgHandler('3.63', (_, code, result) => this._opened(code, result));
  }

  protected override initManager(): void {
    super.initManager();
    const check = () => timer.callLater(this, this.checkTip);
    this.follow({ '3.64': this._told, '28.4': check, '28.20': check, itemCmdUpdateBagItem: check });
    this.followOpen({ rechargechanged: this.renderPanel, itemCmdUpdateBagItem: this.renderPanel });
  }

  // --- What the tables say
  private get _pools(): readonly Pool[] {
    const row = this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE);
    // Its dot is asked for before the panel has ever opened.
    const rows = this._subTpls.length || !row ? this._subTpls : ActivitySubTpl.queryByMainID(row.mainID);
    const types = rows[0]?.param4Desc.split('|') ?? [];
    return types.flatMap((type) => SummonTpl.queryByType(Number(type)) ?? []);
  }
  private get _pool(): Pool | null {
    return this._pools[Math.max(0, this._ui.listItems.selectedIndex)] ?? null;
  }
  /** Whichever hero is chosen, the first pool says what a chest costs. */
  private get _key(): number {
    return this._pools[0]?.itemCostId ?? 0;
  }
  private get _held(): number {
    return QueryTools.getItemCountByID(this._key);
  }
  private get _isFree(): boolean {
    return this._data?.freetimesused === 0;
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.btnOdds.odds = () => {
      const { card = 0, reCount = 0, rwdGreat, rwdRare } = this._pool ?? {};
      const sure = sureWithin(ItemTpl.queryByID(card)?.name ?? '', reCount, this._data?.oainstime ?? 0);
      return { chances: chestChances(rwdRare, rwdGreat), sure };
    };
    _ui.listItems.on('select', this, this._choose);
    _ui.btnOnce.on('click', this, () => this._open(1));
    _ui.btnRecovery.on('click', this, () => this._open(10));
    for (const button of [_ui.btnItemOutput, _ui.imgAni]) button.on('click', this, this.openGift);
    _ui.imgChest.on('click', this, () => this._pool && RandomBoxRwdTip.getMe().open(this._pool));
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._play('idle', true);
  }

  protected override afterClose(): void {
    this._effect?.dispose();
    this._effect = null;
  }

  protected override renderPanel(): void {
    const { _held: held, _pools: pools, _ui } = this;
    const [first] = pools;
    if (!first) return;
    if (_ui.listItems.array.length !== pools.length)
      _ui.listItems.array = pools.map(({ card }) => QueryTools.readItemTemplate({ dwBaseId: card, dwCount: 1 }));
    if (_ui.listItems.selectedIndex < 0) _ui.listItems.selectedIndex = 0;
    else this._choose();
    _ui.onceBox.setItem({ type: this._key, value: first.itemCostCount });
    _ui.tenBox.setItem({ type: this._key, value: first.itemCostCount * 10 });
    _ui.labCnt.text = `${held}`;
    _ui.imgAni.visible = held === 0;
  }

  protected override checkTip(): void {
    const isFree = this._isFree;
    if (this.isOpen) {
      this._ui.freedot.visible = this._ui.textFree.visible = isFree;
      this._ui.onceBox.visible = !isFree;
    }
    const row = this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.SUB_TYPE);
    const hasKeys = this._held >= (this._pools[0]?.itemCostCount ?? Infinity);
    if (row) this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, isFree, hasKeys);
  }

  private _choose(): void {
    const { descript, listItems } = this._ui;
    const { _pool: pool } = this;
    if (!pool) return;
    for (const [i, cell] of listItems.cells.entries()) cell.SetEnable(i === listItems.selectedIndex);
    const left = pool.reCount - (this._data?.oainstime ?? 0);
    const name = ItemTpl.queryByID(pool.card)?.name ?? '';
    descript.text = left > 0 ? StrTools.getLocalText(SURE_LATER, [left, name]) : StrTools.getLocalText(SURE, [name]);
  }

  // --- Chests
  private _open(chests: 1 | 10): void {
    const isPaid = this._held >= chests;
    if (isPaid || (chests === 1 && this._isFree))
      this.sendRpcNotice('3.62', { counttype: chests === 1 ? 0 : 1, choukatype: this._pool?.type });
    else {
      SendMsgTools.messageLocalText(Texts.NOT_ENOUGH_ITEMS);
      this.openGift();
    }
  }

  private _opened(code: number, { errItems, nParam1, nParam5, operItems }: OperResult): void {
    if (code || !this._pools.some(({ type }) => type === Number(nParam1))) return;
    if (!isNewResult(Number(nParam5), `treasure${this.SUB_TYPE}`)) return;
    const items = errItems.map((id, i) => ({ dwBaseId: Number(id), dwCount: Number(operItems[i] ?? 1) }));
    this._result.hold(items, () => {
      ItemGetPanel.showPanel(items);
      if (this.isOpen) this._play('idle', true);
    });
    if (!this.isOpen) {
      this._showResult();
      return;
    }
    this._play('open', false);
    timer.once(OPENS, this, this._showResult);
    this.renderPanel();
  }

  private _showResult(): void {
    this._result.show();
  }

  private _play(motion: string, loop: boolean): void {
    this._effect?.dispose();
    this._effect = ResGetTools.playSkEffect(this._ui.treasureBox, BOX, motion, loop);
  }

  private _told({ infos }: pbChoukaData): void {
    const record = infos.find(({ choukatype }) => choukatype === COUNTED);
    if (!record) return;
    this._data = record;
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  /** Packs that bring keys. */
  openGift(): void {
    SysRef.activityMan.openRMBPanel(
      RmbTpl.ofEntry(this._subid).map(({ id }) => id),
      StrTools.getLocalText(PACKS),
    );
  }
}
