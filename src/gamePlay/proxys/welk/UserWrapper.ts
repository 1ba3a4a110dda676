import { localStore } from '#engine';

/** What the account service says of an account. */
export interface UserInfo {
  readonly account: string;
  readonly guest: boolean;
  readonly openID: string;
}

const LAST = 'welk.user';
const DEVICE = 'welk.device';

/** An account that is known to this device. */
export class UserWrapper {
  readonly account: string;
  /** Made for the device, without a password. */
  readonly guest: boolean;
  /** By which the game knows the player. */
  readonly openID: string;
  /** The password is remembered, apart from here. */
  rememberPwd = false;

  constructor({ account, guest, openID }: UserInfo) {
    this.account = `${account}`;
    this.guest = !!guest;
    this.openID = `${openID}`;
  }

  /** Null on a new device. */
  static getLastLoginUser(): UserWrapper | null {
    const kept = localStore.getJSON(LAST) as (UserInfo & { readonly rememberPwd?: boolean }) | null;
    return kept?.openID ? Object.assign(new UserWrapper(kept), { rememberPwd: !!kept.rememberPwd }) : null;
  }

  /** The service makes one guest for a device. */
  static makeNewGuest(): object {
    const device = localStore.get(DEVICE) ?? newDevice();
    localStore.set(DEVICE, device);
    return { guest: true, device };
  }

  /** The guest has a name and a password now: whoever plays as a guest from here on is somebody else. */
  static forgetGuest(): void {
    localStore.remove(DEVICE);
  }

  static makeNewUser(account: string, pwd: string, openID: string): object {
    return { guest: false, account, pwd, openID };
  }

  /** The next start begins with them. */
  save2CurUser(): void {
    localStore.setJSON(LAST, this);
  }
}

/** Nobody can guess it. Pages without a secure address have no UUIDs. */
const newDevice = (): string =>
  [...crypto.getRandomValues(new Uint8Array(16))].map((byte) => byte.toString(16).padStart(2, '0')).join('');
