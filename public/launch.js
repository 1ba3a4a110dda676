// What this page hands to the game. It may be edited after a build as well.
// Addresses choose the player: ?username=ann
const address = new URLSearchParams(location.search);
// The game says when its own screen stands.
globalThis.loadingView = { hideLoadingView: () => document.querySelector('#loading')?.remove() };
globalThis.gameArgs = {
  // The folder of this build's resources; another host may stand before it.
  res: document.querySelector('meta[name="resources"]').content,
  resCfgVer: '1',
  loadUI: 'true',
  // The first letters come with the page, the whole faces once the city stands.
  loadFont: false,
  // New players see how it all began: ?username=ann&opening=no leaves that out.
  skipIS: `${address.get('opening') === 'no'}`,
  pf: 'NONE',
  cver: 'LOCAL',
  gameid: '1',
  lang: 'zh_cn',
  tz: 8,
  // The account, as the platform's login signs it.
  urlVal: `?username=${encodeURIComponent(address.get('username') ?? 'dev1')}&time=1700000000&sign=dev&cm=0&agent=local`,
  connectTimeOut: 5000,
  needSDKReport: false,
  // The player agrees once; from then on the game opens on the last server by itself.
  showAgree: true,
  autoEnterBefore: 0,
  // Services
  urlServerList: '/api/servers',
  commentURL: '/api/comments',
  urlUpRoleNameLevel: '/api/level',
  urlSendRoleInfo: '/api/created',
  urlIsConfirm: '/api/pass',
  errorLogURL: '/api/errors',
  urlGetGlasa: '/api/document',
  urlLogoff: '/api/logoff',
  urlGetInform: '/api/reports',
  // Purchases open a payment sheet for test money; vouchers pay first.
  recharge: 'true',
  urlGetBalance: '/api/balance',
  urlPayCallback: '/api/pay',
  urlMoneyTicket: '/api/vouchers',
  // What publishing channels need: each is chosen by `pf`.
  cp_pfAPIHost: '/api',
  urlIsVerification: '/api/verification',
  urlIsRecharge: '/api/order',
  urlGetSpeech: '/api/speech',
  gameClubUrl: '/api/club',
  testAPIPath: '/api/welk',
  urlLetter: '/api/letter',
  // Players may delete their account.
  canDelID: true,
  // Legal documents are web pages, which the game shows as its own text.
  convertHTML: true,
  用户协议: 'agreement.html',
  隐私政策: 'privacy.html',
};
