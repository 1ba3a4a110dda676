import { PfApi } from '../PfApi';
import { AppPf } from './AppPf';
import { keepCreation, newUserInfo, userInfo } from './roleReports';

/** Channels that hear all of a role's steps, with the same record each time. */
export abstract class ReportingPf extends AppPf {
  override sendCreateRole(name: string, id: number | string, _created?: number): void {
    keepCreation(PfApi.game.now);
    this.callNative('sendCreateRole', newUserInfo(name, id));
  }
  override onInfoGameServerEntered(): void {
    super.onInfoGameServerEntered();
    this.callNative('sendRoleInfo', userInfo());
  }
  override sendLevelChange(): void {
    this.callNative('sendLevelChange', userInfo());
  }
  override sendLogout(): void {
    this.callNative('sendLogout', userInfo());
  }
  override sdkLogOut(): void {
    this.callNative('logout', userInfo());
  }
}
