import type { ManagerBase } from '#game';
import { CardPanel, neighboursOf, PageFrame, UIStage } from '#game';
import { combineUI } from '#views';

const neighbours = neighboursOf<{
  readonly bagManager?: ManagerBase;
  readonly cardFrame?: ManagerBase;
  readonly awakeCombMan?: { BagVis: boolean };
}>();

/** The furnace where things are merged: each feature brings its page. */
export class CombineManager extends PageFrame<combineUI> {
  static override readonly FUN_ID = 57;
  protected override readonly bar = 'tabOper';
  /** Tabs that were looked at since the game began: their dots don't call to the city any more. */
  private readonly hasOpenIndexArr = new Set<number>();

  constructor() {
    super(combineUI);
  }

  openMan(man: ManagerBase): boolean {
    return man.openMe();
  }

  getHasOpenIndex(tab: number): boolean {
    return this.hasOpenIndexArr.has(tab);
  }

  protected override initPanel(): void {
    super.initPanel();
    const stage = UIStage.getMe();
    for (const friend of [neighbours.bagManager, neighbours.cardFrame, CardPanel.getMe()])
      if (friend) stage.setFriend(this, friend as ManagerBase);
    this._ui.tabOper.on('select', this, this._looked);
  }

  protected override afterOpen(): void {
    this._looked();
  }

  private _looked(): void {
    const { items, selectedIndex } = this._ui.tabOper;
    const tab = Number(items[selectedIndex]?.tag ?? -1);
    if (tab >= 0) this.hasOpenIndexArr.add(tab);
    if (neighbours.awakeCombMan) neighbours.awakeCombMan.BagVis = false;
  }
}
