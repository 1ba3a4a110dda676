import { LoginInfo } from '../game/orv/login/business/LoginInfo';
import { Logger } from '../kelto/tools/log/Logger';
import { callSoftware } from './callSoftware';
import { loginAnswer } from './loginAnswer';
import { notLoggedIn } from './notLoggedIn';

/** Lets the channel's software ask who plays, by its function of that name. Whoever leaves without an answer can open it again. */
export function askAccount<T extends object>(name: string, entered: (told: T) => void): void {
  const again = (): void => askAccount(name, entered);
  const answered = loginAnswer((told?: object | null) => (told ? entered(told as T) : notLoggedIn(again)), again);
  if (callSoftware(LoginInfo.pfSDK, name, answered)) return;
  Logger.getMe().error(`The channel's software can't do "${name}"`);
  answered(null);
}
