import type { Texture } from '#engine';
import type { PlatToken } from '../login/business/PlatToken';
import type { ServerRecord } from '../login/business/ServerRecord';
import type { GameSvrChange } from '../login/cmd/GameSvrChangeCus';

/** Which layers of the stage show. */
export type GameState = 'preloading' | 'login' | 'maploading' | 'normal' | 'lock' | 'lockalert' | 'alert';

export interface LoadingProgress {
  /** Of this stage, 0 to 1. */
  readonly progress: number;
  readonly desc: string;
  /** Number of this stage, and of the last one. */
  readonly curDoor: number;
  readonly maxDoor: number;
}

export interface StatisticsEvent {
  readonly event: number;
  readonly level?: number;
  readonly role?: string;
  readonly param1?: string | number;
}

export interface ConnectRequest {
  readonly ip: string;
  readonly port: number;
  /** The connection begins with the account: "1.1". */
  readonly btNeedPreLogin: boolean;
}

/** Another map of the world is on its way. */
export interface MapLoading {
  readonly tip?: string;
}

/** What the leaders tell each other, in the order of a run. */
export interface CoreNotices {
  throwStatistics: StatisticsEvent;
  preLoading: { readonly showStory: boolean };
  showProgress: LoadingProgress;
  showProgressPic: { readonly flag: boolean };
  changeViewBg: { readonly bgBmd?: Texture | null };
  changeState: GameState;
  mapLoading: MapLoading;
  /** The version files are read. */
  resVerOk: null;
  /** Login can begin. */
  preLoadingOK: null;
  gamePlayLoaded: null;
  /** All tables can be read. */
  baseLoadingOk: null;
  /** The channel has let the player in. */
  startLogin: { readonly checkParam?: string } | null;
  RestLogin: PlatToken | null;
  /** Logs in without a channel. */
  edLogin: ServerRecord;
  /** The role goes to another game server. */
  '2.10x': GameSvrChange;
  /** A role was deleted, or why not. */
  cpp_0x012f: { readonly code: number };
  tryConnectServer: ConnectRequest;
  /** Sends a message; the type is its command. */
  sendSessionToServer: unknown;
  logicSocketConnected: null;
  /** The connection could not be made. */
  logicSocketConnectedOverNum: null;
  /** The servers say nothing to a login. */
  logicSocketSilent: null;
  /** The connection is lost. */
  logicShowOffLine: null;
  /** After a lost connection: something that the player tapped for had no answer. */
  requestLost: null;
  /** After a lost connection: what the player tapped for was done, and they have been told again what it brought. */
  requestRetold: null;
  /** A lost connection is made anew: forget what the server will send again. */
  DC_Login: null;
  /** The city stands. */
  mainLoadingOk: null;
  debugInfo: string;
  networkSend: { readonly cmd: string; readonly name: string; readonly body: unknown };
  networkRecv: { readonly cmd: string; readonly name: string; readonly body: unknown };
  /** The game that comes before the login's last step is left. */
  firstGameOver: null;
}
