/** A switch. Framework properties read theirs as the text "true". */
type Flag = boolean | number | string;

/** What a page, an app or a package hands to the game. All of it can be missing. docs/hosts.md tells the same to publishers. */
export interface LaunchArgs {
  // Start and resources
  /** Folder of the resources, with the closing slash. Read by ResActivator. */
  readonly res?: string;
  /** Version of the lists of files: they are loaded anew when it changes. Read by Preloading. */
  readonly resCfgVer?: string;
  /** "true" loads the file of all scenes. Read by Preloading. */
  readonly loadUI?: Flag;
  /** False lets the whole faces come after the city. Read by Preloading. */
  readonly loadFont?: boolean;
  /** The package "protos" of a mini-game host brings the messages. Read by Preloading. */
  readonly usePBCode?: boolean;
  /** 1 takes compressed pictures where the device can show them. Read by GameArgs. */
  astc?: number;
  /** Set of resources for reviews, 1 to 3. Read by GameArgs. */
  hx?: number;
  /** "true" leaves out how it all began. Read by LoginLeader. */
  readonly skipIS?: Flag;
  /** Another picture behind the login of Welk. Read by showLoginBG. */
  readonly loginBg?: string;
  /** Picture with the rights of others, while it loads. Read by BlackScreen. */
  readonly preloadRight?: string;
  /** Language, "zh_cn" when left out: the only one that the game has texts in. Read by GameArgs. */
  readonly lang?: string;
  /** Languages in the order of the server's numbers. Read by GameArgs. */
  readonly srvLangIndex?: readonly string[];
  /** Time zone of the server, in hours. Read by start. */
  readonly tz?: number;
  /** Shows developers more. Read by start. */
  readonly debug?: Flag;
  /** Logs all messages. Read by WebGameRuntime. */
  readonly cmdDebug?: Flag;

  // Channel and account
  /** Code of the publishing channel, which chooses its adapter. Read by PfApi. */
  readonly pf?: string;
  /** Version code: services have it in their names. Read by Global. */
  readonly cver?: string;
  /** The game's id at the channel. Read by LoginInfo. */
  readonly gameid?: string;
  /** The same, as some channels write it. Read by gameIdOf. */
  readonly gameId?: string;
  /** Launch address, with the account and its signature. Read by Global. */
  readonly urlVal?: string;
  /** System of the device, for server lists. Read by LoginInfo. */
  readonly ostype?: number;
  /** Id of the app's package, for server lists. Read by serverList. */
  readonly bundleid?: string;
  /** The channel within Pelk. Read by PFApiPelkH5. */
  readonly channel_code?: string;
  /** The game at Pelk. Read by PFApiPelkH5. */
  readonly game_code?: string;
  /** Key of the game at Pelk, for pages. Read by PFApiPelkH5. */
  readonly app_key?: string;
  /** The same, for quick games. Read by PFApiPelkRPK. */
  readonly game_app_key?: string;
  /** The account at Pelk. Read by PFApiPelkH5. */
  readonly fuse_uid?: string;
  /** Its pass. Read by PFApiPelkH5. */
  readonly fuse_token?: string;
  /** Address that an app shell was opened with. Read by AppPf. */
  readonly enterURL?: string;
  /** The version that a channel reviews: no payment. Read by GameArgs. */
  readonly isAudit?: Flag;
  /** Servers of another version can be entered by a new start. Read by PFApiGurnWX. */
  readonly canSwitchVersion?: Flag;

  // Network
  /** Servers are reached by secure connections, as from secure pages. Read by LoginInfo. */
  readonly wss?: Flag;
  /** Ms that a request may take. Read by GameArgs. */
  readonly httpTimeout?: number;
  /** The same, for services that are tried again. Read by SimAPI. */
  readonly reqTimeout?: number;
  /** How often they are. Read by SimAPI. */
  readonly reqRetry?: number;
  /** Ms that a login connection may take. Read by GameArgs. */
  readonly connectTimeOut?: number;

  // Login
  /** Of all servers: 1 open, 4 maintenance, 8 closed. Read by GameArgs. */
  state?: number;
  /** The last server is never entered by itself. Read by LoginInfo. */
  readonly noAutoEnter?: Flag;
  /** It is, for so many starts; 0 always. Read by TokenLoginView. */
  readonly autoEnterBefore?: number;
  /** Or after so many seconds. Read by TokenLoginView. */
  readonly autoEnterDelay?: number;
  /** New players get a role without being asked. Read by RoleLogin. */
  readonly autoCreateRole?: Flag;
  /** Frozen roles may enter. Read by RoleLogin. */
  readonly ignFrozen?: boolean;
  /** The account's servers aren't told to the service. Read by TokenLoginView. */
  readonly noPostSrvList?: Flag;
  /** Quick games offer other servers. Read by PFApiPelkRPK. */
  readonly showSwitchServer?: Flag;
  /** Players must agree to the legal documents. Read by TokenLoginView. */
  readonly showAgree?: Flag;
  /** They are asked for it at once. Read by TokenLoginView. */
  readonly popAgree?: Flag;
  /** They tick the box by themselves. Read by TokenLoginView. */
  readonly agreeRecheck?: Flag;
  /** The agreement as a picture. Read by PrivacyViewBox. */
  readonly agreeImg?: string;
  /** The privacy policy as a picture. Read by PrivacyViewBox. */
  readonly privacyImg?: string;
  /** Legal documents are web pages, shown as the game's own text. Read by PrivacyViewBox. */
  readonly convertHTML?: Flag;
  /** The channel has documents of its own. Read by GameArgs. */
  readonly sdkRights?: boolean;
  /** Page that opens at the rights of others. Read by PfApi. */
  readonly urlTapRights?: string;

  // What the channel offers
  /** The channel hears of levels and roles. Read by GameArgs. */
  readonly needSDKReport?: boolean;
  /** Nothing can be paid. Read by PfApi. */
  readonly hidePay?: Flag;
  /**
   * Pages without software of their channel pay in a hidden "frame", by the app around them, "vivo", or by the "vantry" box.
   * Read by PfApi.
   */
  readonly payRoute?: 'frame' | 'vivo' | 'vantry';
  /** A small game that comes first: 2 the run, 3 the swords, 4 the blocks, 5 and 6 the channel's own, 7 the knives. Read by GameArgs. */
  readonly miniGame?: number;
  /** It comes for everybody. Read by GameArgs. */
  readonly isAppeal?: Flag;
  /** A button logs in again. Read by MiniPf. */
  readonly showLogin?: Flag;
  /** A button logs out. Read by TokenLoginView. */
  readonly showLogout?: Flag;
  /** A button changes the account. Read by AppPf. */
  readonly showSwitchAccount?: Flag;
  /** A button leads back to the app. Read by TokenLoginView. */
  readonly showAppHome?: Flag;
  /** Live streams have tasks. Read by MiniPf. */
  readonly showLive?: Flag;
  /** The game's club has a button. Read by MiniPf. */
  readonly showGameClub?: Flag;
  /** A phone number can be bound. Read by MiniPf. */
  readonly showBindPhone?: Flag;
  /** The game can be followed, at Pelk and in apps. Read by AppPf. */
  readonly showFollow?: Flag;
  /** The same, on mini-game hosts. Read by MiniPf. */
  readonly canFollow?: Flag;
  /** Not at Hib. Read by PfApiWX. */
  readonly hideFollow?: Flag;
  /** Its button goes after the reward. Read by MiniPf. */
  readonly followDisAfterRwd?: Flag;
  /** The game can be shared. Read by MiniPf. */
  readonly canShare?: Flag;
  /** The channel has a customer service. Read by MiniPf. */
  readonly canService?: Flag;
  /** The game can be kept among favourites. Read by MiniPf. */
  readonly canAddFav?: Flag;
  /** It can be put on the desktop. Read by MiniPf. */
  readonly canAddDesk?: Flag;
  /** It can't. Read by AddDeskManager. */
  readonly hideDesk?: Flag;
  /** Seconds after which quick games ask for it. Read by PFApiPelkRPK. */
  readonly popAddDeskDelay?: number;
  /** It can be opened from the side bar. Read by TtPf. */
  readonly canAddSideBar?: Flag;
  /** What the shortcut of a quick game opens. Read by PFApiPelkRPK. */
  readonly shortcutTarget?: unknown;
  /** Its picture. Read by PFApiPelkRPK. */
  readonly shortcutIcon?: unknown;
  /** Pass for the clipboard of quick games. Read by PFApiPelkRPK. */
  readonly sceneToken?: string;
  /** What stands before it. Read by PFApiPelkRPK. */
  readonly sceneTokenPrefix?: string;
  /** Picture of shared cards. Read by MiniPf. */
  readonly shareImage?: string;
  /** Its id at the host, which must know it. Read by MiniPf. */
  readonly shareImageId?: string;
  /** Templates of messages to subscribe to, with commas between. Read by PfApiWX. */
  readonly subscribeIds?: string;
  /** Apps sign subscriptions. Read by PFApiHibApp. */
  readonly subWithSigh?: Flag;
  /** Number of the customer service, for payments on iPhones. Read by PfApiQQ. */
  readonly serviceQQ?: string;
  /** Pages around ours that may hear of the player. Read by NaxAPI. */
  readonly parentOrigins?: readonly string[];

  // Advertisements
  /** Rewarded videos in apps. Read by AppPf. */
  readonly showAd?: Flag;
  /** Day of the server on which they begin. Read by AppPf. */
  readonly adOpenDay?: number;
  /** The app that the units belong to. Read by PFApiHibApp. */
  readonly adAppID?: string;
  /** Units of rewarded videos, with commas between. Read by PfApiQQ. */
  readonly adUnits?: string;
  /** The same, for another app. Read by PFApiHibApp. */
  readonly adUnitsOther?: string;

  // Looks and features
  /** Colour beside the notch. Read by safeAreaBars. */
  readonly safeAreaColor?: string;
  /** Picture there. Read by safeAreaBars. */
  readonly safeAreaBG?: string;
  /** Its borders. Read by safeAreaBars. */
  readonly safeAreaBGSizeGrid?: string;
  /** Colour behind the buttons at the bottom. Read by FunEntranceManager. */
  readonly ctrlBarBGColor?: string;
  /** Apps on iPhones leave room for the notch. Read by AppPf. */
  readonly dealSA?: Flag;
  /** Skins are shown by their pictures alone. Read by SkinStage. */
  readonly lh?: Flag;
  /** A hundred free draws on the first days, instead of those by element. Read by HundredDraws. */
  readonly hundredDraws?: Flag;
  /** The channel's daily gifts. Read by DRFLManager. */
  readonly pfDRFL?: Flag;
  /** Why nobody may change names now. Read by RenamePanel. */
  readonly forbidRename?: string;
  /** The war god's contest is closed. Read by WgEntranManager. */
  readonly hideWg?: Flag;
  /** Heroes have no comments. Read by CardCommentPanel. */
  readonly noCardComment?: Flag;
  /** Faults are reported without pictures. Read by NetUtils. */
  readonly noErrImg?: Flag;
  /** A service checks what players say. Read by ChatInput. */
  readonly cusChatReq?: Flag;
  /** Accounts can be deleted. Read by RoleInfoManager. */
  readonly canDelID?: Flag;
  /** "true" opens the purchases. Read by EconomySrv. */
  readonly recharge?: Flag;

  // Services, by their addresses
  /** Server lists, and the account's servers. Read by GameArgs. */
  readonly urlServerList?: string;
  /** What the operators tell before the game. Read by GameArgs. */
  readonly urlNotices?: string;
  /** Takes the role's name and level. Read by GameArgs. */
  readonly urlUpRoleNameLevel?: string;
  /** Takes new roles. Read by GameArgs. */
  readonly urlSendRoleInfo?: string;
  /** Checks the pass for servers in maintenance. Read by GameArgs. */
  readonly urlIsConfirm?: string;
  /** Checks the channel's accounts. Read by GameArgs. */
  readonly urlIsVerification?: string;
  /** Takes orders of some channels. Read by GameArgs. */
  readonly urlIsRecharge?: string;
  /** Services of the channels: orders and checks. Read by GameArgs. */
  readonly cp_pfAPIHost?: string;
  /** Host of the page where Vantry takes payments outside of its box. Read by PayRoutes. */
  readonly urlPrepay?: string;
  /** Checks texts for the channel. Read by GameArgs. */
  readonly urlGetSpeech?: string;
  /** Legal texts. Read by GameArgs. */
  readonly urlGetGlasa?: string;
  /** Takes reports about players. Read by GameArgs. */
  readonly urlGetInform?: string;
  /** Its access key. Read by ReportPanel. */
  readonly informKey?: string;
  /** Takes letters to the operators. Read by GameArgs. */
  readonly urlSendMail?: string;
  /** Vouchers. Read by GameArgs. */
  readonly urlMoneyTicket?: string;
  /** Takes test money, on plain pages. Read by GameArgs. */
  readonly urlPayCallback?: string;
  /** The balance of test money. Read by GameArgs. */
  readonly urlGetBalance?: string;
  /** Deletes accounts. Read by GameArgs. */
  readonly urlLogoff?: string;
  /** The platform's letter. Read by ForeignLetter. */
  readonly urlLetter?: string;
  /** Takes reports about watched advertisements. Read by GameArgs. */
  readonly urlAdReport?: string;
  /** Tasks of the game's club. Read by GameArgs. */
  readonly gameClubUrl?: string;
  /** Comments on heroes. Read by LoginInfo. */
  readonly commentURL?: string;
  /** Counts how far players come. Read by GameArgs. */
  readonly statisticsURL?: string;
  /** Analytics of the operators. Read by GameArgs. */
  readonly dataReportURL?: string;
  /** Takes faults. Read by GameArgs. */
  readonly errorLogURL?: string;
  /** Where they can be read, for developers. Read by debugSheets. */
  readonly errorLogFile?: string;
  /** A video to try, for developers. Read by debugSheets. */
  readonly sampleVideo?: string;
  /** Accounts of Welk. Read by GameArgs. */
  readonly testAPIPath?: string;

  /** The legal documents, by their names. */
  readonly [key: string]: unknown;
}
