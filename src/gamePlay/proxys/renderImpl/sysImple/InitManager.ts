/*
 * Once its base class is set up, it follows two notices: `baseLoadingOk` prepares the timer texts,
 * and '2.7' hands its type and data to `LoginInfo`.
 */
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { TimerDisMode } from '#src/game/orv/render/sysTools/utils/timer/TimerDisMode';
import { ManagerBase } from './ManagerBase';

/** What needs the tables once, and belongs to no feature. */
export class InitManager extends ManagerBase {
  protected override initManager(): void {
    super.initManager();
    this.follow({
      baseLoadingOk: this.onBaseLoadingOK,
      '2.7': ({ type, szdata }) => LoginInfo.takeSaved(type, szdata),
    });
  }

  onBaseLoadingOK(): void {
    TimerDisMode.initText();
  }
}
