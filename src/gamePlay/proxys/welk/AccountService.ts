import type { UserInfo, UserWrapper } from './UserWrapper';

export interface ServiceReply {
  /** 0 when all went well. */
  readonly errCode: number;
  readonly errMsg?: string;
  readonly userInfo?: UserInfo;
}
export type Reply = (reply: ServiceReply) => void;

/** What the panels of the login need of the channel. */
export interface AccountService {
  /** Goes on with the game's own login. */
  login(user: UserWrapper): void;
  createGuestNLogin(): void;
  getUserInfo(account: string, pwd: string, reply: Reply): void;
  bindNewUserWithGuest(account: string, pwd: string, reply: Reply): void;
}
