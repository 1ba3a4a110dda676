import { LoginInfo } from '../../game/orv/login/business/LoginInfo';
import { GameArgs } from '../../kelto/tools/GameArgs';
import { askAccount } from '../askAccount';
import { playVideo } from '../playVideo';
import { countLogin, SDK_LOGIN, verifyLogin } from '../verifyLogin';
import { SdkPage } from './SdkPage';

type User = Readonly<Record<string, unknown>>;

/** The Gurn channel's page. */
export class PFApiGurnH5 extends SdkPage {
  override get pfName(): string {
    return 'Gurn_H5';
  }

  protected override _login(loginFun: (checkParam?: string) => void): void {
    askAccount<User>('login', (user) => {
      countLogin(SDK_LOGIN);
      const { gameid = LoginInfo.appID, oauth_token, antiAddictionStatus, sign } = user;
      const cm = Number(antiAddictionStatus) || 3;
      const { ext, clienttype } = LoginInfo;
      Object.assign(LoginInfo, { userData: { ...user, ver: user.ver || '0_0' }, pfSign: `${sign || ''}`, verify: cm });
      const body = { gameid, sessionid: `${oauth_token || ''}`, cm, ext, clienttype };
      verifyLogin(
        body,
        (reply) => {
          LoginInfo.clienttype = reply.clienttype ?? '';
          loginFun([gameid, reply.clienttype, cm, reply.time, LoginInfo.qid, reply.ext].join(''));
        },
        { keepsExt: true },
      );
    });
  }

  /** The channel has a shop of its own, at times. */
  override isPfStoreAv(answer: (reply: { readonly status: 200 | 404 }) => void): void {
    this.callNative('checkOrShowGMStore', [{ type: 'IsShowGMIcon' }], (text) => {
      const reply = this.parseJsonRet(`${text}`);
      this.showNativeLog(`显示平台商城开关：${reply?.isOpen}`);
      answer({ status: reply?.isOpen ? 200 : 404 });
    });
  }
  override showPFStore(): void {
    this.callNative('checkOrShowGMStore', [{ type: 'GMStore' }]);
  }
  override showNativeLog(text: string): void {
    this.callNative('showLog', [text]);
  }

  override get supportAd(): boolean {
    return !!GameArgs.args.showAd;
  }
  override showAd(position: number, rwdName: string, answer: (watched: boolean) => void, rwdCnt = 1): void {
    const ad = { roleID: `${LoginInfo.loginOnlyID}`, adID: `${position}`, rwdName, rwdCnt };
    playVideo(this, ad, answer, (ended) =>
      this.callNative('showAd', [ad], (text) => ended(this.parseJsonRet(`${text}`))),
    );
  }
}
