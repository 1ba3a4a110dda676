import { GameAction, ManagerBase, SysRef, UIStage } from '#game';
import { secretterritory1UI } from '#views';
import { RiftTpl } from './RiftTpl';

/** Doors to all secret realms. */
export class RiftManager extends ManagerBase<secretterritory1UI> {
  static override readonly FUN_ID = 67;

  constructor() {
    super(secretterritory1UI);
  }

  protected override initManager(): void {
    const redraw = (): void => this._ui.listRifts.refresh();
    this.followOpen({ '28.29': redraw, masterLevelChange: redraw, vipLevChange: redraw, funcConditionInited: redraw });
  }

  protected override initPanel(): void {
    const { listRifts } = this._ui;
    listRifts.on('select', this, this._enter);
    listRifts.array = RiftTpl.inOrder;
    // Who leaves a realm stands before its door again.
    for (const { funID } of RiftTpl.inOrder) {
      const realm = GameAction.leadsTo(funID);
      if (realm) UIStage.getMe().setFriend(this, realm);
    }
  }

  protected override afterOpen(): void {
    super.afterOpen();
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
