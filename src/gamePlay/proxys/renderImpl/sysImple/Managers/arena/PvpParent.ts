import type { Button } from '#engine';
import { timer } from '#engine';
import type { ManagerBase } from '#game';
import { neighboursOf, PageFrame, RDType, SysRef, UIStage } from '#game';
import { pvpzhuUI } from '#views';
import { ArenaTop3Panel } from './ArenaTop3Panel';

const CHAMPIONSHIP = 31;
const neighbours = neighboursOf<{ readonly csManager?: ManagerBase; readonly chapionShipManager?: ManagerBase }>();

/** The window around the arena and the championships. */
export class PvpParent extends PageFrame<pvpzhuUI> {
  protected override readonly bar = 'tabPvp';
  /** Who has led there: the championship opens once the window is there. */
  private _manager: ManagerBase | null = null;

  constructor() {
    super(pvpzhuUI);
  }

  protected override get entryDot(): number {
    return RDType.ARENA;
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      // Whose day it is: the function list has to hear of it first.
      '2.202': () => timer.callLater(this, this.refreshTabs),
    });
  }

  get view(): pvpzhuUI {
    return this._ui;
  }

  /** Goes to a championship. */
  openIndex(manager: ManagerBase): void {
    this._manager = SysRef.funcopenManager.panelCanOpen(CHAMPIONSHIP) ? manager : null;
    if (this._manager) this.openMe();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { labTitle, tabPvp } = this._ui;
    tabPvp.on('select', this, (index: number) => {
      labTitle.text = (tabPvp.items[index] as Button | undefined)?.label ?? '';
    });
    if (neighbours.csManager) UIStage.getMe().setFriend(this, neighbours.csManager);
  }

  protected override afterOpen(): void {
    if (this._manager) neighbours.chapionShipManager?.openMe();
  }

  protected override afterClose(): void {
    this._manager = null;
    ArenaTop3Panel.getMe().closeMe();
  }
}
