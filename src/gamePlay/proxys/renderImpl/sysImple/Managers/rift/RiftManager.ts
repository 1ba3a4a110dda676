import { timer } from '#engine';
import { afterTables, beginAtRed, GameAction, lightedBy, ManagerBase, RDType, SysRef, waitBehind } from '#game';
import { secretterritory1UI } from '#views';
import { RiftTpl } from './RiftTpl';

/** Ms after which it looks again: seasons end by the clock. */
const LOOKS_AGAIN = 20_000;

/** Doors to all secret realms. */
export class RiftManager extends ManagerBase<secretterritory1UI> {
  static override readonly FUN_ID = 67;

  constructor() {
    super(secretterritory1UI);
  }

  protected override initManager(): void {
    this.follow({ '2.47': afterTables(this._light) });
    this.followOpen({
      '28.29': this._redraw,
      masterLevelChange: this._redraw,
      vipLevChange: this._redraw,
      funcConditionInited: this._redraw,
    });
  }

  protected override initPanel(): void {
    const { listRifts } = this._ui;
    listRifts.on('select', this, this._enter);
    listRifts.array = RiftTpl.inOrder;
    waitBehind(this, RiftTpl.inOrder);
  }

  /** Realms that are modes of the field of trials, too, have one dot for both. */
  dotOf(funID: number): number {
    return SysRef.trainingManager.getRDType(funID) ?? funID * 1000;
  }

  private _light(): void {
    lightedBy(RDType.RIFT_DOORS, RiftTpl.inOrder, this.dotOf);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._redraw();
    beginAtRed(this._ui.listRifts, RiftTpl.inOrder, this.dotOf);
    timer.loop(LOOKS_AGAIN, this, this._redraw);
  }

  protected override afterClose(): void {
    timer.clear(this, this._redraw);
  }

  /** Whoever comes back from a mode may have used up its tries. */
  override beTop(): void {
    if (this.isOpen) this._redraw();
  }

  private _redraw(): void {
    this._ui.listRifts.refresh();
  }

  private _enter(index: number): void {
    const { listRifts } = this._ui;
    const realm = listRifts.array[index];
    if (!realm) return;
    // The same door can be tapped again.
    listRifts.selectedIndex = -1;
    if (SysRef.funcopenManager.panelCanOpen(realm.funID)) GameAction.doAction(realm.chosenAct);
  }
}
