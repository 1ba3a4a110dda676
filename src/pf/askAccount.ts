import { LoginInfo } from '../game/orv/login/business/LoginInfo';
import { Logger } from '../kelto/tools/log/Logger';
import { notLoggedIn } from './notLoggedIn';

type Login = (done: (told?: object | null) => void) => void;

/** Lets the channel's software ask who plays, by its function of that name. Whoever leaves without an answer can open it again. */
export function askAccount<T extends object>(name: string, entered: (told: T) => void): void {
  const again = (): void => askAccount(name, entered);
  const sdk = LoginInfo.pfSDK as Readonly<Record<string, Login | undefined>> | null;
  if (sdk?.[name]) {
    sdk[name]((told) => (told ? entered(told as T) : notLoggedIn(again)));
    return;
  }
  Logger.getMe().error(`The package lacks the channel's software, which has "${name}"`);
  notLoggedIn(again);
}
