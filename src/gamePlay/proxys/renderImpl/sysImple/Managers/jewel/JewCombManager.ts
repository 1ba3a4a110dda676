import { timer } from '#engine';
import {
  Furnace,
  ItemGetPanel,
  ItemTool,
  linesOf,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  SysRef,
  showInRow,
  UITools,
} from '#game';
import { yibaohechengUI } from '#views';
import { JewCombTpl } from './JewCombTpl';
import { asTreasure, attrsOf } from './Treasure';

/** The page where treasures are made. */
export class JewCombManager extends ManagerBase<yibaohechengUI> {
  static override readonly FUN_ID = 49;
  private _furnace: Furnace | null = null;

  constructor() {
    super(yibaohechengUI);
  }

  protected override initManager(): void {
    const again = (): void => timer.callLater(this, this._refresh);
    this.follow({
      '2.6': ({ dwRet, items, szCmdID }) => {
        if (szCmdID !== '3.92' || dwRet) return;
        if (this.isOpen) this._furnace?.flash();
        ItemGetPanel.showPanel(ItemTool.srv2Client(items));
      },
      itemCmdUpdateBagItem: again,
    });
    SysRef.funcopenManager.registerFunOpenListener(this.FUN_ID, again);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    this._furnace = new Furnace(_ui);
    _ui.tabCamp.on('select', this, this._turn);
    _ui.listRecipe.on('select', this, this._render);
    _ui.btnComb.on('click', this, () => {
      const { _chosen: recipe } = this;
      if (recipe && !MyLogicData.isNotEnough(recipe.cost, true)) this.sendRpcNotice('3.92', { index: recipe.index });
    });
  }

  protected override afterOpen(): void {
    this._turn();
  }

  private get _recipes(): readonly JewCombTpl[] {
    const { items, selectedIndex } = this._ui.tabCamp;
    const camp = items[Math.max(0, selectedIndex)].label;
    return JewCombTpl.treasures.filter(({ txt }) => txt === camp);
  }
  private get _chosen(): JewCombTpl | null {
    return this._recipes[Math.max(0, this._ui.listRecipe.selectedIndex)] ?? null;
  }

  /** Begins with the first that can be made. */
  private _turn(): void {
    if (!this.isOpen) return;
    const { listRecipe } = this._ui;
    listRecipe.array = this._recipes.map((jCombTpl) => ({ jCombTpl }));
    const ready = this._recipes.findIndex(({ cost }) => !MyLogicData.isNotEnough(cost));
    listRecipe.selectedIndex = Math.max(0, ready);
    UITools.reveal(listRecipe, listRecipe.selectedIndex);
    this._refresh();
  }

  private _render(): void {
    const { _chosen: recipe, _ui } = this;
    if (!this.isOpen || !recipe) return;
    const result = { dwBaseId: recipe.id, dwCount: 1 };
    const [first] = linesOf(attrsOf(asTreasure({ ...result, i64Id: 1 })));
    this._furnace?.show({
      result,
      inputs: recipe.cost.slice(0, 3).map(({ dwBaseId }) => ({ dwBaseId, dwCount: 1 })),
      stock: '异宝',
      more: first ? `${first.name} ${first.words}` : '',
    });
    showInRow(_ui.listCost, recipe.cost);
  }

  private _refresh(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(this.FUN_ID);
    const ready = JewCombTpl.treasures.filter(({ cost }) => isOpen && !MyLogicData.isNotEnough(cost));
    RDBinder.invite(this, RDType.JEWEL_COMBINE, ready.length > 0);
    if (!this.isOpen) return;
    for (const [i, { label }] of this._ui.tabCamp.items.entries())
      this._ui[`imgTip${i as 0}`].visible = ready.some(({ txt }) => txt === label);
    this._ui.listRecipe.refresh();
    this._render();
  }
}
