/*
 * Lets the player pick gems of one slot, shows what recasting them costs, and sends the request
 * once it is confirmed. The slot given to showMe and the selected tab together make a line number,
 * which decides the gems listed, their results and the kind that is sent. Each change of tab,
 * choice or bag ends in a new rendering, which also rebuilds the choice from the gems still there.
 */
import type { TabNav } from '#game';
import { GemAttrTpl, ManagerBase, MyLogicData, SendMsgTools, SysRef, UIStage, WealthType } from '#game';
import { baoshichongzhu1UI } from '#views';
import type { GemEntry } from './GemEntry';
import { isSame, oneByOne, sortGem } from './GemEntry';
import { GemOper } from './GemOper';
import { GemRecastPanel } from './GemRecastPanel';
import { gemsFor } from './gemSockets';

/**
 * Line numbers are this plus the slot and tab steps: slot 2 with tab 1 gives 120000 + 600 + 100 =
 * 120700. They must match the icon of the templates, with which they are compared.
 */
const FIRST_LINE = 120_000;
/** From the lines of one slot to those of the next. */
const A_SLOT = 300;
/** From one line to the next. */
const A_LINE = 100;
const NONE = 2121; // 请先选择宝石

/** Turns gems into another kind of their slot and level. */
export class RecastPanel extends ManagerBase<baoshichongzhu1UI> {
  private _slot = 0;
  private _chosen: readonly GemEntry[] = [];

  constructor() {
    super(baoshichongzhu1UI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.length > 0;
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: this._render });
  }

  showMe(slot: number): void {
    // Must come before openMe, because the labels and the list made on opening depend on the slot.
    this._slot = slot;
    this.openMe();
  }

  isInUpArr(gem: GemEntry): boolean {
    return this._chosen.some((each) => isSame(each, gem));
  }

  setInUpArr(gem: GemEntry): void {
    // Makes a new array instead of changing the old one, so the gems that _ask has captured stay
    // as they were.
    this._chosen = this.isInUpArr(gem) ? this._chosen.filter((each) => !isSame(each, gem)) : [...this._chosen, gem];
    this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabKind.on('select', this, this._again);
    this._ui.btnRecast.on('click', this, this._ask);
  }

  protected override afterOpen(): void {
    const { tabKind } = this._ui;
    (tabKind as TabNav).items.forEach((tab, i) => {
      tab.label = GemAttrTpl.queryByID(this._lineOf(i) + 1)?.typeName ?? '';
    });
    this._again();
  }

  private _lineOf(kind: number): number {
    return FIRST_LINE + this._slot * A_SLOT + kind * A_LINE;
  }
  private get _kind(): number {
    // With no tab selected the index is negative, and the first tab counts.
    return this._lineOf(Math.max(0, this._ui.tabKind.selectedIndex));
  }

  /** What the gem would be; 0 when it can't. */
  private _resultOf({ tpl }: GemEntry): number {
    // The 0 is falsy, which is how _render leaves out gems that have no result of this kind.
    return tpl.recastGem.find(({ type }) => GemAttrTpl.queryByID(type)?.icon === this._kind)?.type ?? 0;
  }

  private _again(): void {
    // A choice holds for one kind, as results differ between tabs.
    this._chosen = [];
    this._render();
  }

  private _render(): void {
    if (!this.isOpen) return;
    const { boxCost, listGem } = this._ui;
    const gems = sortGem(oneByOne(gemsFor(this._slot)).filter((gem) => this._resultOf(gem)));
    // Others may have come meanwhile.
    this._chosen = gems.filter((gem) => this.isInUpArr(gem));
    listGem.array = gems.map((gem) => ({ gem, isIn: this.isInUpArr(gem), tap: () => this.setInUpArr(gem) }));
    // Priced after the choice has been renewed, so gems that are gone no longer count.
    boxCost.setItem({ dwBaseId: WealthType.GOLD, dwCount: this._price });
    boxCost.visible = this._chosen.length > 0;
  }

  private get _price(): number {
    return this._chosen.reduce((sum, { tpl }) => sum + recastPrice(tpl), 0);
  }

  private _ask(): void {
    const { _chosen: gems, _kind: kind, _price: dwCount } = this;
    if (!gems.length) {
      SendMsgTools.messageLocalText(NONE);
      return;
    }
    if (MyLogicData.isNotEnough([{ dwBaseId: WealthType.GOLD, dwCount }], true)) return;
    const gains = new Map<number, number>();
    // Sums equal ids: two gems that both become 120701 show as one entry with a count of 2.
    const add = (id: number, count: number) => gains.set(id, (gains.get(id) ?? 0) + count);
    for (const gem of gems) {
      add(this._resultOf(gem), 1);
      for (const { type, value } of gem.tpl.recastItem) add(type, value);
    }
    GemRecastPanel.getMe().showMe(
      [...gains].map(([dwBaseId, count]) => ({ dwBaseId, dwCount: count })),
      () => {
        // Cleared before sending, which also ends holdsEdits; the ids come from the captured gems.
        this._chosen = [];
        SysRef.gemManager.operate(
          GemOper.RECAST,
          gems.map(({ data }) => data.i64Id),
          kind,
        );
      },
    );
  }
}

/** As much as the gem's next merger, or its last one. */
const recastPrice = ({ id, upSrcCost }: GemAttrTpl): number =>
  (upSrcCost.length > 1 ? upSrcCost : GemAttrTpl.queryByID(id - 1)?.upSrcCost)?.[1] ?? 0;
