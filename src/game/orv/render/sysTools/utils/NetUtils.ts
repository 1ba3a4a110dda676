import { Framework } from '../../../../../kelto/framework/Framework';
import { GameArgs } from '../../../../../kelto/tools/GameArgs';
import { SimAPI } from '../../../../../simAPI/SimAPI';
import { LoginInfo } from '../../../login/business/LoginInfo';
import { PlatForm } from '../../../login/business/PlatForm';

/** Tells the operators of faults that players meet. */
export class NetUtils {
  private static readonly _sendedDic = new Set<string>();

  /** Once for each text. */
  static submitErrorInfo(info: string): void {
    if (NetUtils._sendedDic.has(info)) return;
    NetUtils._sendedDic.add(info);
    if (Framework.getInstance().isDebug) console.error(`submitErrorInfo: ${info}`);
    const { SrvName, loginOnlyID } = LoginInfo;
    const text = `[区服名字：${SrvName}，角色id：${loginOnlyID}，平台:${PlatForm.curPF}] ---> ${info}`;
    const body = `errorInfo=${encodeURIComponent(text)}`;
    SimAPI.sendURLRequest(GameArgs.errorLogURL, body, 'text', null, null, 'post', null, 0, 0, 0);
  }
}
