/** A switch in the page's launch object. Framework properties read theirs as the text "true". */
type Flag = boolean | number | string;

/** What the host page hands over. All of it can be missing. */
export interface LaunchArgs {
  // Start-up and resources
  /** Resource root, with the closing slash. */
  readonly res?: string;
  readonly resCfgVer?: string;
  readonly loadUI?: Flag;
  /** The package "protos" of a mini-game host brings the schemas. */
  readonly usePBCode?: boolean;
  readonly skipIS?: Flag;
  /** 1 when compressed textures are used. */
  astc?: number;
  /** Resource set of the review: 1 to 3. */
  hx?: number;
  readonly loadFont?: boolean;
  readonly loginBg?: string;
  readonly preloadRight?: string;
  readonly safeAreaColor?: string;
  readonly safeAreaBG?: string;
  readonly safeAreaBGSizeGrid?: string;
  readonly ctrlBarBGColor?: string;
  readonly dealSA?: Flag;
  readonly lh?: Flag;

  // Identity and channel
  readonly pf?: string;
  readonly cver?: string;
  readonly gameid?: string;
  readonly gameId?: string;
  /** Launch address with the account and its signature. */
  readonly urlVal?: string;
  readonly ostype?: number;
  readonly channel_code?: string;
  readonly game_code?: string;
  /** The access key of the service that takes reports of players. */
  readonly informKey?: string;
  readonly app_key?: string;
  readonly game_app_key?: string;
  readonly fuse_uid?: string;
  readonly fuse_token?: string;
  readonly bundleid?: string;
  readonly enterURL?: string;
  readonly urlTapRights?: string;
  readonly subWithSigh?: Flag;

  // Language and time
  readonly lang?: string;
  readonly srvLangIndex?: readonly string[];
  /** Time zone of the server. */
  readonly tz?: number;

  // Network
  readonly wss?: Flag;
  readonly httpTimeout?: number;
  readonly reqTimeout?: number;
  readonly reqRetry?: number;
  /** Ms that a login connection may take. */
  readonly connectTimeOut?: number;

  // Server list and login
  /** Of all servers: 4 maintenance, 8 closed. */
  state?: number;
  readonly noAutoEnter?: Flag;
  readonly autoEnterBefore?: number;
  /** Seconds. */
  readonly autoEnterDelay?: number;
  readonly autoCreateRole?: Flag;
  readonly ignFrozen?: boolean;
  readonly noPostSrvList?: Flag;
  readonly showSwitchServer?: Flag;
  readonly popAgree?: Flag;
  readonly showAgree?: Flag;
  readonly agreeRecheck?: Flag;
  readonly agreeImg?: string;
  readonly privacyImg?: string;
  readonly convertHTML?: Flag;
  readonly needSDKReport?: boolean;
  readonly sdkRights?: boolean;

  // Modes
  readonly isAudit?: Flag;
  readonly isAppeal?: Flag;
  readonly miniGame?: number;
  readonly guide?: Flag;
  readonly debug?: Flag;
  readonly cmdDebug?: Flag;
  readonly canSwitchVersion?: Flag;
  readonly canDelID?: Flag;

  // What the channel offers
  readonly showSwitchAccount?: Flag;
  readonly showFollow?: Flag;
  readonly showLogout?: Flag;
  readonly showLogin?: Flag;
  readonly showLive?: Flag;
  /** A hundred free draws on the first days, instead of those by element. */
  readonly hundredDraws?: Flag;
  readonly showGameClub?: Flag;
  readonly showBindPhone?: Flag;
  readonly showAppHome?: Flag;
  readonly followDisAfterRwd?: Flag;
  readonly canShare?: Flag;
  readonly canService?: Flag;
  readonly canFollow?: Flag;
  readonly canAddFav?: Flag;
  readonly canAddDesk?: Flag;
  readonly canAddSideBar?: Flag;
  readonly hideFollow?: Flag;
  readonly hideDesk?: Flag;
  readonly hidePay?: Flag;
  readonly showAd?: Flag;
  readonly adOpenDay?: number;
  readonly popAddDeskDelay?: number;
  readonly pfDRFL?: Flag;

  // Features
  readonly forbidRename?: string;
  readonly hideWg?: Flag;
  readonly noCardComment?: Flag;
  readonly noErrImg?: Flag;
  readonly cusChatReq?: Flag;

  /** Service addresses, and the legal documents by their names. */
  readonly [key: string]: unknown;
}
