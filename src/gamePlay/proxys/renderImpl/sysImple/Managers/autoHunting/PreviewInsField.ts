import { CombatFieldBase, isWanted, MapActType, SysRef } from '#game';

/** Where heroes show what they can do in a skin. */
export class PreviewInsField extends CombatFieldBase {
  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(MapActType.PREVIEWINS, this);
    this._reqChlgRet = false;
  }

  /** It is only looked at. */
  override get isDue(): boolean {
    return isWanted('7.37');
  }

  /** Nothing leads away while it plays. */
  protected override handleChlgStart(): void {
    SysRef.funEntranceManager.hideByCmder(this, true);
  }

  /** Another battle may have taken its place. */
  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    if (isOpenWhenFinish) SysRef.funEntranceManager.changeUI2HomeMode();
  }

  protected override afterClose(): void {
    super.afterClose();
    SysRef.funEntranceManager.hideByCmder(this, false);
  }
}
