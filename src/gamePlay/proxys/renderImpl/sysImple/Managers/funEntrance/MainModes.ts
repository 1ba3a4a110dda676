import { timer } from '#engine';
import type { ManagerBase } from '#game';
import { MapActType, MapSwitchTool, OldView, SysRef, UIStage } from '#game';
import { neighbours } from './neighbours';
import { openPanel } from './openPanel';

/** Ms that the city may take to come back: during long battles its pictures leave graphics memory. */
const RETURNS = 1000;

/** Switches the main screen between the city and a battle. */
export class MainModes {
  private _homeMode = true;
  /** What was last to cover the city. */
  private _field: ManagerBase | null = null;

  /** `_bar` is on whose behalf the city hides. */
  constructor(private readonly _bar: ManagerBase) {}

  get homeMode(): boolean {
    return this._homeMode;
  }

  toHome(closeFloatUI: boolean, openCmder?: ManagerBase): void {
    const oldView = OldView.getMe();
    // Who keeps it up already waits for more than the city, unless it waits for a field that won't come now.
    const crosses = !this._homeMode && (!oldView.shows || !this._field?.uiLoader?.view);
    if (crosses) oldView.keep(RETURNS);
    this._homeMode = true;
    const { autoHuntingManager, combatChlgManager, combatInfoManager } = neighbours;
    const uiStage = UIStage.getMe();
    uiStage.showAllFloatUI();
    if (closeFloatUI) {
      uiStage.closeALLFloatUI(openCmder);
      // The result of a boss leads back to the hunt when it closes.
      this._homeMode = true;
      neighbours.levChange?.checkOpen();
      neighbours.hitRwdManager?.autoCheck();
    }
    SysRef.actEntranceManager.hideByCmder(this._bar, false);
    for (const battle of [autoHuntingManager, combatChlgManager?.curField, combatInfoManager]) battle?.closeMe();
    MapSwitchTool.handleMapChange(MapActType.MAIN_TOWN);
    if (crosses) timer.callLater(oldView, oldView.crossWhenLoaded);
    timer.once(1000, this, this._guide);
    neighbours.activityMan?.actLevlelOpen?.();
    timer.once(500, this, this._offer);
  }

  /** To the battle field given, or to the hunt. False when there is none yet. */
  toCombat(field: ManagerBase | null = neighbours.autoHuntingManager ?? null): boolean {
    if (!field) {
      openPanel(null);
      return false;
    }
    const { autoHuntingManager: hunt, combatChlgManager, combatInfoManager } = neighbours;
    // The one who opens lets it go when all is there.
    OldView.getMe().keep();
    this._homeMode = false;
    this._field = field;
    const current = combatChlgManager?.curField;
    if (current !== field) current?.closeMe();
    if (field === hunt) UIStage.getMe().closeALLFloatUI(hunt);
    else {
      UIStage.getMe().hideAllFloatUI();
      hunt?.closeMe();
    }
    SysRef.actEntranceManager.hideByCmder(this._bar, true);
    field.openMe();
    combatInfoManager?.openMe();
    MapSwitchTool.handleMapChange((field as { readonly mapActType?: number }).mapActType ?? MapActType.AUTO_HUNT);
    return true;
  }

  private _guide(): void {
    neighbours.funcopenManager?.checkAwaitSysGuide?.();
  }

  private _offer(): void {
    neighbours.luxFChargeMan?.needOpenLuxFirstCharge();
  }
}
