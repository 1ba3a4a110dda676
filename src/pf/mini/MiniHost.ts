import type { Recorder } from '../hostTypes';

/** The calls of mini-game hosts that the game makes. Each host lacks some of them, and what they answer is theirs. */

/** What a call is about. */
export type Options = Readonly<Record<string, unknown>>;

/** How hosts answer a call: `complete` follows either of the others. */
export interface Ask<T = object> {
  readonly success?: (answer: T) => void;
  readonly fail?: (error: HostError) => void;
  readonly complete?: (answer: unknown) => void;
}

export interface HostError {
  readonly errMsg?: string;
  readonly errCode?: number;
  readonly code?: number;
  readonly message?: string;
  readonly stack?: string;
}

export interface Launch {
  readonly scene?: number | string;
  readonly query?: Readonly<Record<string, string>>;
  readonly from?: string;
  readonly launch_from?: string;
  readonly location?: string;
}

interface WindowInfo {
  readonly safeArea?: {
    readonly top?: number;
    readonly right?: number;
    readonly width?: number;
    readonly height?: number;
  };
}

interface SystemInfo extends WindowInfo {
  readonly appName?: string;
  readonly AppPlatform?: string;
  readonly SDKVersion?: string;
  readonly [name: string]: unknown;
}

export interface Video {
  onLoad(handler: () => void): void;
  onError(handler: (error?: HostError) => void): void;
  /** Some hosts say nothing of how it ended. */
  onClose(handler: (end?: { readonly isEnded?: boolean }) => void): void;
  readonly offClose?: (handler: (end?: { readonly isEnded?: boolean }) => void) => void;
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

interface UpdateManager {
  readonly onCheckForUpdate?: (handler: (answer: { readonly hasUpdate?: boolean }) => void) => void;
  readonly onUpdateReady?: (handler: () => void) => void;
  readonly onUpdateFailed?: (handler: () => void) => void;
  readonly applyUpdate?: () => void;
}

interface Modal extends Ask<{ readonly confirm?: boolean; readonly cancel?: boolean }> {
  readonly title: string;
  readonly content: string;
  readonly showCancel?: boolean;
}

export interface HostButton {
  onTap(handler: () => void): void;
  offTap?(handler: () => void): void;
  onError?(handler: (error: HostError) => void): void;
  show?(): void;
  hide?(): void;
  destroy(): void;
}

export interface MiniAudio {
  src: string;
  startTime: number;
  loop: boolean;
  volume: number;
  playbackRate?: number;
  /** Seconds. */
  readonly duration: number;
  /** Seconds from the beginning of the file. Some hosts don't tell. */
  readonly currentTime?: number;
  play(): void;
  pause?(): void;
  stop(): void;
  onEnded(handler: () => void): void;
  offEnded?(handler: () => void): void;
}

interface MiniFileSystem {
  accessSync(path: string): void;
  saveFile(options: { readonly tempFilePath: string } & Ask<{ readonly savedFilePath: string }>): void;
  unlink(options: { readonly filePath: string } & Ask): void;
}

type Call<O = Options, T = object> = (options: O & Ask<T>) => void;

export interface MiniHost {
  // Start
  readonly getLaunchOptionsSync?: () => Launch | undefined;
  readonly getEnterOptionsSync?: () => Launch | undefined;
  readonly onShow?: (handler: (show: Launch) => void) => void;
  readonly onHide?: (handler: () => void) => void;
  readonly getAccountInfoSync?: () => { readonly miniProgram?: { readonly envVersion?: string } } | undefined;
  // Screen and device
  readonly getWindowInfo?: () => WindowInfo | undefined;
  readonly getWindowInfoSync?: () => WindowInfo | undefined;
  readonly getSystemInfoSync?: () => SystemInfo | undefined;
  readonly getDeviceInfo?: () => Readonly<Record<string, unknown>>;
  readonly onWindowResize?: (handler: () => void) => void;
  // Errors
  readonly onError?: (handler: (error: HostError) => void) => void;
  readonly onMemoryWarning?: (handler: (warning: { readonly level?: number }) => void) => void;
  readonly getUpdateManager?: () => UpdateManager | undefined;
  readonly restartMiniProgram?: (options?: object) => void;
  readonly triggerGC?: () => void;
  // Dialogs
  readonly showModal?: (modal: Modal) => void;
  readonly showToast?: (toast: object) => void;
  readonly hideToast?: () => void;
  readonly showLoading?: (loading: { readonly title: string; readonly mask: boolean }) => void;
  readonly hideLoading?: () => void;
  readonly createRewardedVideoAd?: (unit: { readonly adUnitId: string; readonly multiton?: boolean }) => Video | null;
  // Sharing
  readonly shareAppMessage?: (card: object) => void;
  readonly onShareAppMessage?: (card: () => object) => void;
  // Subscriptions, settings and privacy
  readonly requestSubscribeMessage?: Call<Options, Readonly<Record<string, unknown>>>;
  readonly requestSubscribeSystemMessage?: Call<{ msgTypeList: readonly string[] }, Readonly<Record<string, unknown>>>;
  readonly getSetting?: Call<{ withSubscriptions?: boolean }>;
  readonly openSetting?: Call;
  readonly getPrivacySetting?: Call;
  readonly requirePrivacyAuthorize?: Call;
  // The game's pages on the host
  readonly getGameClubData?: Call<{ dataTypeList: readonly object[] }>;
  readonly createGameClubButton?: (button: object) => HostButton | undefined;
  // Sidebar and desktop
  readonly checkScene?: Call<{ scene: string }, { readonly isExist?: boolean }>;
  readonly navigateToScene?: Call<{ scene: string }>;
  readonly checkSliderBarIsAvailable?: Call<Options, { readonly available?: boolean }>;
  readonly checkShortcut?: Call<
    Options,
    { readonly installed?: boolean; readonly status?: { readonly exist?: boolean } }
  >;
  readonly addShortcut?: Call;
  // Storage, clipboard and files
  readonly getStorageSync?: (key: string) => unknown;
  readonly setUserCloudStorage?: Call<{ KVDataList: readonly object[] }>;
  readonly setClipboardData?: Call<{ data: string; sceneToken?: string }>;
  readonly getClipboardData?: Call<{ sceneToken?: string }>;
  readonly getFileSystemManager?: () => MiniFileSystem | undefined;
  /** A call, or an advertisement with sound, is over. */
  readonly onAudioInterruptionEnd?: (handler: () => void) => void;
  readonly createInnerAudioContext?: () => MiniAudio;
  // Elsewhere
  readonly getGameRecorderManager?: () => Recorder | undefined;
  readonly navigateToMiniProgram?: Call<{ appId: string; path: string }>;
  readonly previewImage?: Call<{ current: string; urls: readonly string[] }>;
  readonly openCustomerServiceConversation?: Call<{ type?: number }>;
  readonly createContactButton?: (button: object) => HostButton | undefined;
  readonly checkFollowState?: Call<{ accountType: string }, { readonly errorCode?: number }>;
  readonly openUserProfile?: Call<{ accountType: string }>;
  readonly exitMiniProgram?: (options?: object) => void;
}
