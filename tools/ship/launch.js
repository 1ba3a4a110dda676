// What this package hands to the game. It may be edited after a build as well; docs/hosts.md tells all settings.
// Where the services answer, and the folder of the resources. The host must allow both addresses, and those of the game servers.
const site = 'SITE';
const scope = typeof GameGlobal === 'undefined' ? globalThis : GameGlobal;
scope.gameArgs = {
  res: 'RESOURCES',
  resCfgVer: '1',
  loadUI: 'true',
  loadFont: false,
  // The package "protos" brings the messages.
  usePBCode: true,
  // The publishing channel, which logs in, takes payments and shares.
  pf: 'NONE',
  cver: 'LOCAL',
  gameid: '1',
  lang: 'zh_cn',
  tz: 8,
  // Without a channel: the account, as the platform's login signs it.
  urlVal: '?username=dev1&time=1700000000&sign=dev&cm=0&agent=local',
  connectTimeOut: 5000,
  // Released games reach their servers by secure connections alone.
  wss: site.startsWith('https:'),
  showAgree: true,
  autoEnterBefore: 0,
  // Services
  urlServerList: `${site}api/servers`,
  commentURL: `${site}api/comments`,
  urlUpRoleNameLevel: `${site}api/level`,
  urlSendRoleInfo: `${site}api/created`,
  urlIsConfirm: `${site}api/pass`,
  errorLogURL: `${site}api/errors`,
  urlGetGlasa: `${site}api/document`,
  urlLogoff: `${site}api/logoff`,
  urlGetInform: `${site}api/reports`,
  recharge: 'true',
  urlGetBalance: `${site}api/balance`,
  urlPayCallback: `${site}api/pay`,
  urlMoneyTicket: `${site}api/vouchers`,
  cp_pfAPIHost: `${site}api`,
  urlIsVerification: `${site}api/verification`,
  urlIsRecharge: `${site}api/order`,
  urlGetSpeech: `${site}api/speech`,
  gameClubUrl: `${site}api/club`,
  urlLetter: `${site}api/letter`,
  canDelID: true,
  // Legal documents are files of the package, which the game shows as its own text.
  convertHTML: true,
  用户协议: 'agreement.html',
  隐私政策: 'privacy.html',
};
