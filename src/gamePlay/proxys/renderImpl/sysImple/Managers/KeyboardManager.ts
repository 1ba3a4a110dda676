import type { KeyInput } from '#engine';
import { host, pointer, stage } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { Framework } from '#src/kelto/framework/Framework';
import { single } from '#src/kelto/framework/single';
import { ManagerBase } from '../ManagerBase';
import { Panels } from '../Panels';
import { SysRef } from '../SysRef';
import { UIStage } from '../UIStage';
import { debugKeys, debugKeysWithCtrl } from './debugKeys';

const ESCAPE = 27;
const CLICK_EFFECT = '10004';

/** Escape, the back button, the ripple under each tap, and the keys of developers. */
export class KeyboardManager extends ManagerBase {
  /** Codes that do nothing. */
  readonly forbidKeys: number[] = [];

  protected override initManager(): void {
    super.initManager();
    this.follow({ '2.47': this._listen });
  }

  clicked(): void {
    const effect = ResGetTools.playSkEffect(OrvRender.myAlert, CLICK_EFFECT, 'texiao', false, 0, false);
    const { x, y } = OrvRender.myAlert.globalToLocal(pointer.x, pointer.y);
    if (effect) Object.assign(effect, { x, y });
  }

  shortcuts({ keyCode, ctrlKey, isHeld }: KeyInput): void {
    if (this.forbidKeys.includes(keyCode)) return;
    // Who writes means letters, not shortcuts.
    if (Framework.getMe().isDebug && !stage.focus) (ctrlKey ? debugKeysWithCtrl : debugKeys)[keyCode]?.();
    // One press closes one window.
    if (keyCode === ESCAPE && !isHeld) this.closePanelInStack();
  }

  closePanelInStack(): void {
    UIStage.getMe().closeUIInStack();
  }

  /** The device's back button: closes what the player sees, holds a battle, and leads home from the hunt. False when it leaves the game. */
  back(): boolean {
    if (UIStage.getMe().closeUIInStack()) return true;
    const { combatChlgManager, combatInfoManager, funEntranceManager } = SysRef;
    const field = combatChlgManager.curField;
    if (field?.combating) {
      if (field.isReplay || field.isVideo) field.overtake();
      else combatInfoManager.togglePause();
      return true;
    }
    const { awaited } = single(Panels);
    // A battle whose screen still loads would come without its controls.
    if (combatChlgManager.fields.some((each) => awaited.has(each))) return true;
    if (!funEntranceManager.HomeMode) {
      funEntranceManager.changeUI2HomeMode(true);
      funEntranceManager.selectHome();
      UIStage.getMe().waysBack.closed();
      return true;
    }
    SendMsgTools.message('再按一次返回键离开游戏');
    return false;
  }

  /** Again after each login: the same listeners take the place of the last. */
  private _listen(): void {
    stage.on('keydown', this, this.shortcuts);
    stage.on('click', this, this.clicked);
    host.whenBack(() => this.back());
  }
}
