// What this page hands to the game. No build changes the one that players get. docs/hosts.md tells all settings; behind each
// stands which file of `src` reads it.
// Addresses choose the player: ?username=ann
const address = new URLSearchParams(location.search);
// The game says when its own screen stands.
globalThis.loadingView = { hideLoadingView: () => document.querySelector('#loading')?.remove() };
globalThis.gameArgs = {
  // The folder of this build's resources; another host may stand before it.
  res: document.querySelector('meta[name="resources"]').content, // ResActivator
  resCfgVer: '1', // Preloading
  loadUI: 'true', // Preloading
  // The first letters come with the page, the whole faces once the city stands.
  loadFont: false, // Preloading
  // New players see how it all began: ?username=ann&opening=no leaves that out.
  skipIS: `${address.get('opening') === 'no'}`, // LoginLeader
  pf: 'NONE', // PfApi
  cver: 'LOCAL', // Global
  gameid: '1', // LoginInfo
  lang: 'zh_cn', // GameArgs
  tz: 8, // start
  // The account, as the platform's login signs it.
  urlVal: `?username=${encodeURIComponent(address.get('username') ?? 'dev1')}&time=1700000000&sign=dev&cm=0&agent=local`, // Global
  connectTimeOut: 5000, // GameArgs
  needSDKReport: false, // GameArgs
  // The player agrees once; from then on the game opens on the last server by itself.
  showAgree: true, // TokenLoginView
  autoEnterBefore: 0, // TokenLoginView
  // Services
  urlServerList: '/api/servers', // GameArgs
  commentURL: '/api/comments', // LoginInfo
  urlUpRoleNameLevel: '/api/level', // GameArgs
  urlSendRoleInfo: '/api/created', // GameArgs
  urlIsConfirm: '/api/pass', // GameArgs
  errorLogURL: '/api/errors', // GameArgs
  urlGetGlasa: '/api/document', // GameArgs
  urlLogoff: '/api/logoff', // GameArgs
  urlGetInform: '/api/reports', // GameArgs
  // Purchases open a payment sheet for test money; vouchers pay first.
  recharge: 'true', // EconomySrv
  urlGetBalance: '/api/balance', // GameArgs
  urlPayCallback: '/api/pay', // GameArgs
  urlMoneyTicket: '/api/vouchers', // GameArgs
  // What publishing channels need: each is chosen by `pf`.
  cp_pfAPIHost: '/api', // GameArgs
  urlIsVerification: '/api/verification', // GameArgs
  urlIsRecharge: '/api/order', // GameArgs
  urlGetSpeech: '/api/speech', // GameArgs
  gameClubUrl: '/api/club', // GameArgs
  testAPIPath: '/api/welk', // GameArgs
  urlLetter: '/api/letter', // ForeignLetter
  // Players may delete their account.
  canDelID: true, // RoleInfoManager
  // Legal documents are web pages, which the game shows as its own text.
  convertHTML: true, // PrivacyViewBox
  用户协议: 'agreement.html',
  隐私政策: 'privacy.html',
};
