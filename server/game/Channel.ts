/** An account of the channel that keeps its own. The server forgets it when it stops. */
interface Account {
  readonly account: string;
  readonly guest: boolean;
  readonly openID: string;
  readonly pwd?: string;
}

const SHORTEST = 8;
const LONGEST = 12;
const REFUSED = /外挂|代练/;

/** The services of publishing channels: who may log in, which texts may be read, accounts of one of them, and its letter. */
export class Channel {
  private readonly _accounts = new Map<string, Account>();
  private _guests = 0;

  /** Lets everybody in by the name that their channel gave them. */
  verify(body: string): object {
    const account = JSON.parse(body);
    const username = ['userid', 'openid', 'uid', 'cp_uid', 'sessionid', 'cp_token', 'token', 'stoken', 'fuse_token']
      .map((name) => account[name])
      .find(Boolean);
    if (!username) return { code: 2 };
    const { clienttype = '1', ext = '' } = account;
    return { code: 0, status_code: 0, username: `${username}`, sign: 'dev', time: '1700000000', ext, clienttype };
  }

  check(body: string): object {
    const { content } = JSON.parse(body);
    return { code: 200, data: { status: REFUSED.test(content) ? 0 : 1, content } };
  }

  letter(): object {
    return { state: 1, data: { state: 1, entry_status: 1, image_url: 'ui/common/story_ferry-2.webp' } };
  }

  login(body: string): object {
    const { account, pwd } = JSON.parse(body);
    const known = this._accounts.get(`${account}`);
    return known && !known.guest && known.pwd === pwd ? tell(known) : { errCode: 1, errMsg: '账号或密码不对' };
  }

  /** Makes a guest for a device, or gives one a name and a password. */
  register(body: string): object {
    const { guest, device, account, pwd, openID } = JSON.parse(body);
    if (guest) {
      const known = [...this._accounts.values()].find((one) => one.guest && one.openID === `welk-${device}`);
      return tell(known ?? this._keep({ account: `游客${++this._guests}`, guest: true, openID: `welk-${device}` }));
    }
    if (![account, pwd].every((text) => isWord(text))) return { errCode: 2, errMsg: '账号和密码都要8至12位字母或数字' };
    // Clients ask again when the line breaks before the answer.
    const known = this._accounts.get(account);
    if (known)
      return known.openID === openID && known.pwd === pwd
        ? tell(known)
        : { errCode: 3, errMsg: '这个账号已经有人用了' };
    if (!openID) return { errCode: 4, errMsg: '请先以游客进入' };
    return tell(this._keep({ account, pwd, guest: false, openID: `${openID}` }));
  }

  private _keep(account: Account): Account {
    this._accounts.set(account.account, account);
    return account;
  }
}

const isWord = (text: unknown): boolean =>
  typeof text === 'string' && /^[a-zA-Z0-9]*$/.test(text) && text.length >= SHORTEST && text.length <= LONGEST;

const tell = ({ account, guest, openID }: Account): object => ({ errCode: 0, userInfo: { account, guest, openID } });
