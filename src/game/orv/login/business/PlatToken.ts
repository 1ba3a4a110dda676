import type { stPhoneLogin } from '#netData';

/** The account as the channel let it in, and the login server that it goes to. */
export interface PlatToken extends Partial<stPhoneLogin> {
  btNeedPreLogin?: boolean;
  ip?: string;
  port?: number;
  /** Of the server. */
  name?: string;
}
