import type { Sprite } from '#engine';
import { globalOf, hideSecrets, host, onReset } from '#engine';
import type { pbFightResult } from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { Framework } from '#src/kelto/framework/Framework';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { SimAPI } from '#src/simAPI/SimAPI';
import { OrvRender } from '../../OrvRender';
import { isEmpty } from './isEmpty';
import { screenshot } from './screenshot';

/** Tells the operators of faults that players meet. */
export class NetUtils {
  private static readonly _sendedDic = new Set<string>();
  private static readonly submitErrorImageOnceR = new Set<string>();

  static forget(): void {
    NetUtils._sendedDic.clear();
    NetUtils.submitErrorImageOnceR.clear();
  }

  /** Once for each text. It may come before the game has begun, and begins nothing. */
  static submitErrorInfo(info: string, screenShot = false): void {
    if (NetUtils._sendedDic.has(info)) return;
    NetUtils._sendedDic.add(info);
    const shown = hideSecrets(info);
    if (Framework.instance?.isDebug) console.error(`submitErrorInfo: ${shown}`);
    const { SrvName, loginOnlyID } = LoginInfo;
    const who = `[区服名字：${SrvName}，角色id：${loginOnlyID}，平台:${PfApi.getMe().pfName}]`;
    const where = `build ${globalOf('build') ?? '-'}, ${host.address || '-'}, ${host.agent.userAgent}`;
    const text = `${who} ---> ${shown}\n${where}`;
    post(GameArgs.errorLogURL, `errorInfo=${encodeURIComponent(text)}`);
    if (screenShot) NetUtils.submitErrorImage(info.slice(0, 20));
  }

  /** A picture of the sprite, or of the whole screen. */
  static submitErrorImage(title: string, ui?: Sprite): void {
    if (GameArgs.args.noErrImg || isEmpty(title)) return;
    const errorTitle = title.replace(/\r\n|\r|\n/g, ';');
    screenshot((errorInfo) => {
      if (errorInfo) post(GameArgs.errorLogURL, JSON.stringify({ type: 2, errorInfo, errorTitle }));
    }, ui);
  }

  static submitErrorImageOnce(title: string, ui?: Sprite): void {
    if (NetUtils.submitErrorImageOnceR.has(title)) return;
    NetUtils.submitErrorImageOnceR.add(title);
    NetUtils.submitErrorImage(title, ui);
  }

  /** A battle that can't be played. */
  static uploadFightResult(fightResult: pbFightResult): void {
    const { insid, fighttime } = fightResult;
    const parts = ['战斗出错 insid: ', insid, 'fighttime: ', fighttime, 'onlyid: ', LoginInfo.loginOnlyID];
    NetUtils.submitErrorInfo(parts.join(','));
    OrvRender._this?.send('sendSessionToServer', { operate: 0, errorfight: fightResult }, '1.33');
  }

  static sendMail(content: string): void {
    if (GameArgs.urlSendMail) post(GameArgs.urlSendMail, JSON.stringify({ data: content }));
    else console.error(`没有配置urlSendMail ${content}`);
  }
}

function post(url: string, body: string): void {
  SimAPI.sendURLRequest(url, body, 'text', null, null, 'post', null, 0, 0, 0);
}

onReset(() => NetUtils.forget());
