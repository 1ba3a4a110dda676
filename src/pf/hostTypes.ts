/** A row of the recharge table. */
export type Goods = { readonly id: number };

/** How hosts answer: 0 done, 1 refused or failed, 2 over. */
interface HostAnswer<T = unknown> {
  readonly code: 0 | 1 | 2;
  readonly data?: T;
}
export type Answer<T = unknown> = (answer: HostAnswer<T>) => void;

/** What players allow the game on the host; a part is missing where it was not told. */
export interface HostSettings {
  successInfo?: { readonly authSetting?: Readonly<Record<string, boolean>> } | null;
  failInfo?: unknown;
  completeInfo?: unknown;
}

/** The host's recorder of the screen. */
export interface Recorder {
  onStart(handler: () => void): void;
  onStop(handler: (result: { readonly videoPath: string }) => void): void;
  /** In seconds. */
  start(options: { readonly duration: number; readonly isMarkOpen: boolean }): void;
  stop(): void;
}

/** In page pixels. */
export interface Place {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
  readonly backgroundColor?: string;
}
