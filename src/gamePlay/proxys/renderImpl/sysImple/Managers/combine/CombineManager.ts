import type { ManagerBase, Page } from '#game';
import { CardPanel, dotNumber, neighboursOf, PageFrame, RDBinder, UIStage } from '#game';
import { combineUI } from '#views';

const neighbours = neighboursOf<{
  readonly bagManager?: ManagerBase;
  readonly cardFrame?: ManagerBase;
  readonly awakeCombMan?: { BagVis: boolean };
}>();

/** The dot of its building. */
const CITY = 205;

/** The furnace where things are merged: each feature brings its page. */
export class CombineManager extends PageFrame<combineUI> {
  static override readonly FUN_ID = 57;
  protected override readonly bar = 'tabOper';
  /** Dots of the pages that were not looked at since the game began: only they call to the city. */
  private readonly _calls = new Map<string | number, number>();

  constructor() {
    super(combineUI);
  }

  openMan(man: ManagerBase): boolean {
    return man.openMe();
  }

  override addPage(page: Page): void {
    super.addPage(page);
    if (!page.dot) return;
    const dot = dotNumber(page.dot);
    this._calls.set(page.tag ?? page.tab, dot);
    RDBinder.leadTo(dot, CITY);
  }

  protected override initPanel(): void {
    super.initPanel();
    const stage = UIStage.getMe();
    for (const friend of [neighbours.bagManager, neighbours.cardFrame, CardPanel.getMe()])
      if (friend) stage.setFriend(this, friend);
    this._ui.tabOper.on('select', this, this._looked);
  }

  protected override afterOpen(): void {
    this._looked();
  }

  private _looked(): void {
    const { items, selectedIndex } = this._ui.tabOper;
    const tag = items[selectedIndex]?.tag as string | number | undefined;
    const dot = this._calls.get(tag ?? '');
    if (dot !== undefined) RDBinder.endLead(dot, CITY);
    if (neighbours.awakeCombMan) neighbours.awakeCombMan.BagVis = false;
  }
}
