import { restartOn } from '../../game/orv/login/business/restart';
import type { ServerRecord } from '../../game/orv/login/business/ServerRecord';
import { StrTools } from '../../game/orv/render/sysTools/utils/StrTools';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { gameIdOf } from './gameIdOf';
import type { Account } from './MiniPf';
import { textOf } from './MiniPf';
import { WxPf } from './WxPf';

const OTHER_VERSION = 1635; // 该服务器使用另一个版本，需要重新加载后进入，是否继续？

/** The Gurn channel's WeChat mini-game, which comes in two versions. */
export class PFApiGurnWX extends WxPf {
  protected override _canSwitchVersion = !!GameArgs.args.canSwitchVersion;

  override get pfName(): string {
    return 'Gurn_WX';
  }
  override get shareWay(): 'wx' {
    return 'wx';
  }

  protected override _verify(user: Account, loginFun: () => void): void {
    const { oauth_token, antiAddictionStatus } = user;
    const about = {
      gameid: gameIdOf(),
      sessionid: textOf(oauth_token),
      cm: Number(antiAddictionStatus ?? 3),
    };
    this._enter(user, about, loginFun, { tellsPage: true });
  }

  /** A server of the other version needs another start of the game, which then enters it at once. */
  override switchVersion(server: ServerRecord, done: (enter: boolean) => void): void {
    const { versionType } = server;
    const own = this.getVersionType();
    if (!this._canSwitchVersion || own < 0 || versionType === undefined || versionType === own) {
      done(true);
      return;
    }
    const success = ({ confirm }: { confirm?: boolean }): void => {
      if (!confirm) {
        done(false);
        return;
      }
      this.setVersionType(versionType);
      restartOn(server);
    };
    const content = StrTools.toStr(OTHER_VERSION) || '是否确定切换版本，点击确定将重新加载并切换版本！';
    if (this.wx.showModal) this.wx.showModal({ title: '提示', content, success, fail: () => done(false) });
    else done(false);
  }
}
