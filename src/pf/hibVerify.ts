import { LoginInfo } from '../game/orv/login/business/LoginInfo';
import { Global } from '../kelto/framework/Global';
import { GameArgs } from '../kelto/tools/GameArgs';
import { Logger } from '../kelto/tools/log/Logger';
import { SimAPI } from '../simAPI/SimAPI';
import { notVerified, refusedLogin } from './notLoggedIn';

/** The Hib channel lets its own service check an account: it answers "1", or anything else. */
export function hibVerify(account: Readonly<Record<string, unknown>>, enter: () => void): void {
  const { openid, ts, timeStamp = ts, sign, channelid } = account;
  Object.assign(LoginInfo, { userData: account, qid: `${openid}`, pfSign: `${sign}`, channel: `${channelid}` });
  const url = `${GameArgs.cp_pfAPIHost}/verification/is_${Global.CVER}.php`;
  const answered = (reply: unknown): void => {
    if (`${reply}` !== '1') {
      refusedLogin('签名验证失败');
      return;
    }
    enter();
    Logger.getMe().debug('验证签名成功');
  };
  const failed = (): void => notVerified(() => hibVerify(account, enter));
  SimAPI.sendURLRequest(url, JSON.stringify({ openid, timeStamp, sign }), 'text', answered, failed, 'post');
}
