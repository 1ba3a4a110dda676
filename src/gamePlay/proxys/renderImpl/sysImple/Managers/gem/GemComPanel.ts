import { leadToMore, ManagerBase, MyLogicData, RDBinder, SendMsgTools, SysRef, UIStage } from '#game';
import { baoshihecheng1UI } from '#views';
import type { GemChoice, GemRow } from './GemComBox';
import type { PlanEntry } from './gemCompose';
import { coinOf, kindsOf } from './gemCompose';

/** The slot of each tab. */
const SLOTS = [0, 1, 3, 2];
const FIRST_DOT = 439;
const NOTHING = 2120; // 没有可以合成的宝石
const NONE_CHOSEN = 2121; // 请先选择宝石
const TOO_FEW = 2122; // 所选宝石数量不足
const TOO_DEAR = 2123; // 合成费用不足

/** Shows what all gems become, and lets the player choose the kinds. */
export class GemComPanel extends ManagerBase<baoshihecheng1UI> {
  private _plan: readonly PlanEntry[] = [];
  private _showTab = false;
  private _gems: readonly GemRow[] = [];
  /** How many of each gem, by its id. */
  private _comData = new Map<number, number>();

  constructor() {
    super(baoshihecheng1UI);
  }

  override get holdsEdits(): boolean {
    return this.isOpen && [...this._comData.values()].some((count) => count > 0);
  }

  showPanel(plan: readonly PlanEntry[], showTab: boolean): void {
    this._plan = plan;
    this._showTab = showTab;
    this.openMe();
  }

  /** One more of a kind, or one less. */
  refreshSelect({ maxCount, row, tpl }: GemChoice, add: boolean): void {
    const count = this._comData.get(tpl.id) ?? 0;
    if (add ? this._assigned(row) >= maxCount : !count) return;
    this._comData.set(tpl.id, count + (add ? 1 : -1));
    this._render();
  }

  /** No more of this kind. */
  setGray({ maxCount, row }: GemChoice): boolean {
    return this._assigned(row) >= maxCount;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    for (const [tab, slot] of SLOTS.entries()) RDBinder.bindRD(_ui[`imgTip${tab as 0}`], FIRST_DOT + slot);
    _ui.tabSlot.on('select', this, this._turn);
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnSure.on('click', this, this.checkCom);
  }

  protected override afterOpen(): void {
    const { boxTabs, tabSlot } = this._ui;
    boxTabs.visible = this._showTab;
    for (const slot of SLOTS)
      RDBinder.sendTip(
        this,
        FIRST_DOT + slot,
        this._plan.some(({ count, pos }) => count > 0 && pos === slot),
      );
    const first = this._plan.find(({ count }) => count > 0);
    tabSlot.selectedIndex = Math.max(0, SLOTS.indexOf(first?.pos ?? 0));
    this._turn();
  }

  checkCom(): void {
    const { _gems: rows, _shown: plan } = this;
    const refusal = !rows.length
      ? NOTHING
      : !rows.some((row) => this._assigned(row))
        ? NONE_CHOSEN
        : rows.some((row) => this._assigned(row) < row.totalCount)
          ? TOO_FEW
          : MyLogicData.isNotEnough([{ dwBaseId: coinOf(plan), dwCount: this._gold }])
            ? TOO_DEAR
            : 0;
    if (refusal) {
      SendMsgTools.messageLocalText(refusal);
      if (refusal === TOO_DEAR) leadToMore(coinOf(plan));
      return;
    }
    const infos = [...new Set(rows.map(({ type }) => type))].map((gsType) => {
      const ids = rows.filter(({ type }) => type === gsType).flatMap(({ kinds }) => kinds.map(({ id }) => id));
      const tarInfo = ids.flatMap((itemid) => {
        const itemcount = this._comData.get(itemid) ?? 0;
        return itemcount ? [{ itemid, itemcount }] : [];
      });
      return { gsType, tarInfo };
    });
    SysRef.sendRpcNotice('3.173', { infos });
    this.closeMe();
  }

  private get _shown(): readonly PlanEntry[] {
    const slot = SLOTS[Math.max(0, this._ui.tabSlot.selectedIndex)];
    return this._showTab ? this._plan.filter(({ pos }) => pos === slot) : this._plan;
  }
  private get _gold(): number {
    return this._shown.reduce((sum, { gold }) => sum + gold, 0);
  }

  private _turn(): void {
    if (!this.isOpen) return;
    this._comData.clear();
    this._gems = this._shown.flatMap(({ count, lev, type }) => {
      const kinds = kindsOf(type, lev);
      return count && kinds.length ? [{ kinds, lev, name: kinds[0].name, totalCount: count, type }] : [];
    });
    this._render();
  }

  private _assigned({ kinds }: GemRow): number {
    return kinds.reduce((sum, { id }) => sum + (this._comData.get(id) ?? 0), 0);
  }

  private _render(): void {
    const { boxCost, listRow } = this._ui;
    listRow.array = this._gems.map((row) => ({
      row,
      left: row.totalCount - this._assigned(row),
      choices: row.kinds.map((tpl) => ({
        tpl,
        row,
        maxCount: row.totalCount,
        cnt: this._comData.get(tpl.id) ?? 0,
      })),
    }));
    boxCost.visible = this._gems.length > 0;
    if (boxCost.visible) boxCost.setItem({ dwBaseId: coinOf(this._shown), dwCount: this._gold });
  }
}
