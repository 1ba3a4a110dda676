type Done = (answer: object) => void;
type Ask = { success?(answer: object): void };

/** The channels' software, under the names that a host's package gives it. Without an account the player leaves each login. */
export function makeSoftware(account: string | null, ask: (name: string, about?: object) => void): object {
  const user = account
    ? { openid: account, userid: account, oauth_token: account, fuse_token: account, sign: 'dev', signCP: 'dev' }
    : {};
  const purchase = (order: object): void => ask('purchase', order);
  const login = (done: Done): void => {
    ask('login');
    // Some tell the user by itself, others as data.
    done({ ...user, data: user });
  };
  return {
    kestraWxSDK: { sdkLogin: login, purchase },
    kestraKsSDK: { init() {}, login, purchase, roleInfo() {} },
    KestraSDK: {
      init: ({ success }: Ask) => success?.({ status: 200 }),
      isSupported: ({ success }: Ask) => success?.({}),
      login: ({ success }: Ask) => login((answer) => success?.(answer)),
      purchase,
      save() {},
      recentColorSign() {},
    },
    LumoSDK: { INIT: (_: object, done: Done) => done({ SDKINIT: true }), LOGIN: login, PAY: purchase },
  };
}
