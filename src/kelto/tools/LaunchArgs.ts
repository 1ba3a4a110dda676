/** A switch. Framework properties read theirs as the text "true". */
type Flag = boolean | number | string;

/** What a page, an app or a package hands to the game. All of it can be missing; docs/hosts.md says who reads it. */
export interface LaunchArgs {
  // Start and resources
  /** Folder of the resources, with the closing slash. */
  readonly res?: string;
  /** Version of the lists of files: they are loaded anew when it changes. */
  readonly resCfgVer?: string;
  /** "true" loads the file of all scenes. */
  readonly loadUI?: Flag;
  /** False lets the whole faces come after the city. */
  readonly loadFont?: boolean;
  /** The package "protos" of a mini-game host brings the messages. */
  readonly usePBCode?: boolean;
  /** 1 takes compressed pictures where the device can show them. */
  astc?: number;
  /** Set of resources for reviews, 1 to 3. */
  hx?: number;
  /** "true" leaves out how it all began. */
  readonly skipIS?: Flag;
  /** Another picture behind the login. */
  readonly loginBg?: string;
  /** Picture with the rights of others, while it loads. */
  readonly preloadRight?: string;
  /** Language, "zh_cn" when left out. */
  readonly lang?: string;
  /** Languages in the order of the server's numbers. */
  readonly srvLangIndex?: readonly string[];
  /** Time zone of the server, in hours. */
  readonly tz?: number;
  /** Shows developers more. */
  readonly debug?: Flag;
  /** Logs all messages. */
  readonly cmdDebug?: Flag;

  // Channel and account
  /** Code of the publishing channel, which chooses its adapter. */
  readonly pf?: string;
  /** Version code: services have it in their names. */
  readonly cver?: string;
  /** The game's id at the channel. */
  readonly gameid?: string;
  /** The same, as some channels write it. */
  readonly gameId?: string;
  /** Launch address, with the account and its signature. */
  readonly urlVal?: string;
  /** System of the device, for server lists. */
  readonly ostype?: number;
  /** Id of the app's package, for server lists. */
  readonly bundleid?: string;
  /** The channel within Pelk. */
  readonly channel_code?: string;
  /** The game at Pelk. */
  readonly game_code?: string;
  /** Key of the game at Pelk, for pages. */
  readonly app_key?: string;
  /** The same, for quick games. */
  readonly game_app_key?: string;
  /** The account at Pelk. */
  readonly fuse_uid?: string;
  /** Its pass. */
  readonly fuse_token?: string;
  /** Address that an app shell was opened with. */
  readonly enterURL?: string;
  /** The version that a channel reviews: no payment. */
  readonly isAudit?: Flag;
  /** Servers of another version can be entered by a new start. */
  readonly canSwitchVersion?: Flag;

  // Network
  /** Servers are reached by secure connections, as from secure pages. */
  readonly wss?: Flag;
  /** Ms that a request may take. */
  readonly httpTimeout?: number;
  /** The same, for services that are tried again. */
  readonly reqTimeout?: number;
  /** How often they are. */
  readonly reqRetry?: number;
  /** Ms that a login connection may take. */
  readonly connectTimeOut?: number;

  // Login
  /** Of all servers: 1 open, 4 maintenance, 8 closed. */
  state?: number;
  /** The last server is never entered by itself. */
  readonly noAutoEnter?: Flag;
  /** It is, for so many starts; 0 always. */
  readonly autoEnterBefore?: number;
  /** Or after so many seconds. */
  readonly autoEnterDelay?: number;
  /** New players get a role without being asked. */
  readonly autoCreateRole?: Flag;
  /** Frozen roles may enter. */
  readonly ignFrozen?: boolean;
  /** The account's servers aren't told to the service. */
  readonly noPostSrvList?: Flag;
  /** Quick games offer other servers. */
  readonly showSwitchServer?: Flag;
  /** Players must agree to the legal documents. */
  readonly showAgree?: Flag;
  /** They are asked for it at once. */
  readonly popAgree?: Flag;
  /** They tick the box by themselves. */
  readonly agreeRecheck?: Flag;
  /** The agreement as a picture. */
  readonly agreeImg?: string;
  /** The privacy policy as a picture. */
  readonly privacyImg?: string;
  /** Legal documents are web pages, shown as the game's own text. */
  readonly convertHTML?: Flag;
  /** The channel has documents of its own. */
  readonly sdkRights?: boolean;
  /** Page that opens at the rights of others. */
  readonly urlTapRights?: string;

  // What the channel offers
  /** The channel hears of levels and roles. */
  readonly needSDKReport?: boolean;
  /** Nothing can be paid. */
  readonly hidePay?: Flag;
  /** Pages without software of their channel pay in a hidden "frame", by the app around them, "vivo", or by the "vantry" box. */
  readonly payRoute?: 'frame' | 'vivo' | 'vantry';
  /** A small game that comes first: 3 to 6. */
  readonly miniGame?: number;
  /** It comes for everybody. */
  readonly isAppeal?: Flag;
  /** A button logs in again. */
  readonly showLogin?: Flag;
  /** A button logs out. */
  readonly showLogout?: Flag;
  /** A button changes the account. */
  readonly showSwitchAccount?: Flag;
  /** A button leads back to the app. */
  readonly showAppHome?: Flag;
  /** Live streams have tasks. */
  readonly showLive?: Flag;
  /** The game's club has a button. */
  readonly showGameClub?: Flag;
  /** A phone number can be bound. */
  readonly showBindPhone?: Flag;
  /** The game can be followed, at Pelk and in apps. */
  readonly showFollow?: Flag;
  /** The same, on mini-game hosts. */
  readonly canFollow?: Flag;
  /** Not at Hib. */
  readonly hideFollow?: Flag;
  /** Its button goes after the reward. */
  readonly followDisAfterRwd?: Flag;
  /** The game can be shared. */
  readonly canShare?: Flag;
  /** The channel has a customer service. */
  readonly canService?: Flag;
  /** The game can be kept among favourites. */
  readonly canAddFav?: Flag;
  /** It can be put on the desktop. */
  readonly canAddDesk?: Flag;
  /** It can't. */
  readonly hideDesk?: Flag;
  /** Seconds after which quick games ask for it. */
  readonly popAddDeskDelay?: number;
  /** It can be opened from the side bar. */
  readonly canAddSideBar?: Flag;
  /** What the shortcut of a quick game opens. */
  readonly shortcutTarget?: unknown;
  /** Its picture. */
  readonly shortcutIcon?: unknown;
  /** Pass for the clipboard of quick games. */
  readonly sceneToken?: string;
  /** What stands before it. */
  readonly sceneTokenPrefix?: string;
  /** Picture of shared cards. */
  readonly shareImage?: string;
  /** Its id at the host, which must know it. */
  readonly shareImageId?: string;
  /** Templates of messages to subscribe to, with commas between. */
  readonly subscribeIds?: string;
  /** Apps sign subscriptions. */
  readonly subWithSigh?: Flag;
  /** Number of the customer service, for payments on iPhones. */
  readonly serviceQQ?: string;
  /** Pages around ours that may hear of the player. */
  readonly parentOrigins?: readonly string[];

  // Advertisements
  /** Rewarded videos in apps. */
  readonly showAd?: Flag;
  /** Day of the server on which they begin. */
  readonly adOpenDay?: number;
  /** The app that the units belong to. */
  readonly adAppID?: string;
  /** Units of rewarded videos, with commas between. */
  readonly adUnits?: string;
  /** The same, for another app. */
  readonly adUnitsOther?: string;

  // Looks and features
  /** Colour beside the notch. */
  readonly safeAreaColor?: string;
  /** Picture there. */
  readonly safeAreaBG?: string;
  /** Its borders. */
  readonly safeAreaBGSizeGrid?: string;
  /** Colour behind the buttons at the bottom. */
  readonly ctrlBarBGColor?: string;
  /** Apps on iPhones leave room for the notch. */
  readonly dealSA?: Flag;
  /** Skins are shown by their pictures alone. */
  readonly lh?: Flag;
  /** A hundred free draws on the first days, instead of those by element. */
  readonly hundredDraws?: Flag;
  /** The channel's daily gifts. */
  readonly pfDRFL?: Flag;
  /** Why nobody may change names now. */
  readonly forbidRename?: string;
  /** The war god's contest is closed. */
  readonly hideWg?: Flag;
  /** Heroes have no comments. */
  readonly noCardComment?: Flag;
  /** Faults are reported without pictures. */
  readonly noErrImg?: Flag;
  /** A service checks what players say. */
  readonly cusChatReq?: Flag;
  /** Accounts can be deleted. */
  readonly canDelID?: Flag;
  /** "true" opens the purchases. */
  readonly recharge?: Flag;

  // Services, by their addresses
  /** Server lists, and the account's servers. */
  readonly urlServerList?: string;
  /** What the operators tell before the game. */
  readonly urlNotices?: string;
  /** Takes the role's name and level. */
  readonly urlUpRoleNameLevel?: string;
  /** Takes new roles. */
  readonly urlSendRoleInfo?: string;
  /** Checks the pass for servers in maintenance. */
  readonly urlIsConfirm?: string;
  /** Checks the channel's accounts. */
  readonly urlIsVerification?: string;
  /** Takes orders of some channels. */
  readonly urlIsRecharge?: string;
  /** Services of the channels: orders and checks. */
  readonly cp_pfAPIHost?: string;
  /** Host of the page where Vantry takes payments outside of its box. */
  readonly urlPrepay?: string;
  /** Checks texts for the channel. */
  readonly urlGetSpeech?: string;
  /** Legal texts. */
  readonly urlGetGlasa?: string;
  /** Takes reports about players. */
  readonly urlGetInform?: string;
  /** Its access key. */
  readonly informKey?: string;
  /** Takes letters to the operators. */
  readonly urlSendMail?: string;
  /** Vouchers. */
  readonly urlMoneyTicket?: string;
  /** Takes test money, on plain pages. */
  readonly urlPayCallback?: string;
  /** The balance of test money. */
  readonly urlGetBalance?: string;
  /** Deletes accounts. */
  readonly urlLogoff?: string;
  /** The platform's letter. */
  readonly urlLetter?: string;
  /** Tasks of the game's club. */
  readonly gameClubUrl?: string;
  /** Comments on heroes. */
  readonly commentURL?: string;
  /** Counts how far players come. */
  readonly statisticsURL?: string;
  /** Analytics of the operators. */
  readonly dataReportURL?: string;
  /** Takes faults. */
  readonly errorLogURL?: string;
  /** Where they can be read, for developers. */
  readonly errorLogFile?: string;
  /** A video to try, for developers. */
  readonly sampleVideo?: string;
  /** Accounts of Welk. */
  readonly testAPIPath?: string;

  /** The legal documents, by their names. */
  readonly [key: string]: unknown;
}
