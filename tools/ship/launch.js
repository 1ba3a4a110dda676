// What this package hands to the game. Yours stands in the folder `own` of the project, so that no build changes it. docs/hosts.md tells all settings; behind
// each stands which file of `src` reads it.
// Where the services answer. The host must allow this address, and those of the resources and the game servers.
const site = 'SITE';
const scope = typeof GameGlobal === 'undefined' ? globalThis : GameGlobal;
scope.gameArgs = {
  // The folder of this build's resources.
  res: scope.resources, // ResActivator
  resCfgVer: '1', // Preloading
  loadUI: 'true', // Preloading
  loadFont: false, // Preloading
  // The package "protos" brings the messages.
  usePBCode: true, // Preloading
  // The publishing channel, which logs in, takes payments and shares.
  pf: 'NONE', // PfApi
  cver: 'LOCAL', // Global
  gameid: '1', // LoginInfo
  lang: 'zh_cn', // GameArgs
  tz: 8, // start
  // Without a channel: the account, as the platform's login signs it.
  urlVal: '?username=dev1&time=1700000000&sign=dev&cm=0&agent=local', // Global
  connectTimeOut: 5000, // GameArgs
  // Released games reach their servers by secure connections alone.
  wss: site.startsWith('https:'), // LoginInfo
  showAgree: true, // TokenLoginView
  autoEnterBefore: 0, // TokenLoginView
  // Services
  urlServerList: `${site}api/servers`, // GameArgs
  commentURL: `${site}api/comments`, // LoginInfo
  urlUpRoleNameLevel: `${site}api/level`, // GameArgs
  urlSendRoleInfo: `${site}api/created`, // GameArgs
  urlIsConfirm: `${site}api/pass`, // GameArgs
  errorLogURL: `${site}api/errors`, // GameArgs
  urlGetGlasa: `${site}api/document`, // GameArgs
  urlLogoff: `${site}api/logoff`, // GameArgs
  urlGetInform: `${site}api/reports`, // GameArgs
  recharge: 'true', // EconomySrv
  urlGetBalance: `${site}api/balance`, // GameArgs
  urlPayCallback: `${site}api/pay`, // GameArgs
  urlMoneyTicket: `${site}api/vouchers`, // GameArgs
  cp_pfAPIHost: `${site}api`, // GameArgs
  urlIsVerification: `${site}api/verification`, // GameArgs
  urlIsRecharge: `${site}api/order`, // GameArgs
  urlGetSpeech: `${site}api/speech`, // GameArgs
  gameClubUrl: `${site}api/club`, // GameArgs
  urlLetter: `${site}api/letter`, // ForeignLetter
  canDelID: true, // RoleInfoManager
  // Legal documents are files of the package, which the game shows as its own text.
  convertHTML: true, // PrivacyViewBox
  用户协议: 'agreement.html',
  隐私政策: 'privacy.html',
};
