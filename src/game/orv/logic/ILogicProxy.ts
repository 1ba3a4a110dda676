import type { Notice } from '../render/Notices';

/** Keeps the player's data. */
export interface ILogicProxy {
  /** Frames a second. */
  readonly fps: number;
  /** The role is picking something up. */
  readonly StuffPicking?: boolean;
  /** Those that `execute` takes. */
  readonly commands: readonly string[];
  execute(notice: Notice): void;
  handleMapCommand(cmd: string, body: unknown, type?: unknown): void;
  handleUICommand(cmd: string, body: unknown, type?: unknown): void;
}
