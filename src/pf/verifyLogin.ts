import { LoginInfo } from '../game/orv/login/business/LoginInfo';
import { OrvRender } from '../game/orv/render/OrvRender';
import { GameArgs } from '../kelto/tools/GameArgs';
import { Logger } from '../kelto/tools/log/Logger';
import { SimAPI } from '../simAPI/SimAPI';
import { notVerified, refusedLogin } from './notLoggedIn';

/** What the login service says of an account that the channel let in. */
interface Verified {
  readonly code: number;
  readonly username: string;
  readonly sign: string;
  readonly time: string;
  readonly ext: string;
  readonly clienttype?: string;
  readonly [field: string]: unknown;
}

export interface LoginRules {
  /** Codes that let the player in. */
  readonly passes?: readonly number[];
  readonly refused?: string;
  /** The operators count how logins go. */
  readonly counts?: boolean;
  /** The field that they count. */
  readonly counted?: string;
  /** Keeps what the launch address said beside the account. */
  readonly keepsExt?: boolean;
}

export const SDK_LOGIN = 23;
const VERIFIED = 24;

export function countLogin(event: number, param1?: string | number): void {
  OrvRender._this?.send('throwStatistics', { event, ...(param1 !== undefined && { param1 }) });
}

/** Lets the login service check an account, and takes what it says into the login state. Whoever is refused can try again. */
export function verifyLogin(body: object, enter: (reply: Verified) => void, rules: LoginRules = {}): void {
  const { passes = [0], refused = '签名验证失败 code:', counts = true, counted = 'code', keepsExt = false } = rules;
  const answered = (text: unknown): void => {
    const reply = readReply(text);
    const code = reply?.[counted];
    if (counts) countLogin(VERIFIED, typeof code === 'number' ? code : `${code}`);
    // Without a name, all such players would share one account.
    if (!reply?.username || !passes.includes(reply.code)) {
      refusedLogin(`${refused}${reply?.code ?? ' ret null'}`);
      return;
    }
    const { username, sign, time, ext } = reply;
    Object.assign(LoginInfo, { qid: `${username}`, sign, time: `${time}`, ...(!keepsExt && { ext: ext ?? '' }) });
    enter(reply);
    Logger.getMe().debug('验证签名成功');
  };
  const failed = (): void => {
    if (counts) countLogin(VERIFIED);
    notVerified(() => verifyLogin(body, enter, rules));
  };
  SimAPI.sendURLRequest(GameArgs.urlIsVerification, JSON.stringify(body), 'text', answered, failed, 'post');
}

function readReply(text: unknown): Verified | null {
  try {
    const reply = JSON.parse(`${text}`);
    return typeof reply === 'object' ? reply : null;
  } catch {
    return null;
  }
}
