import { globalOf } from '#engine';
import { callSoftware } from '../callSoftware';

/** A class of the shell, as the app runtime hands it to scripts. */
interface ShellClass {
  call(method: string, ...args: readonly string[]): void;
  /** Answers once, or never. */
  callWithBack(reply: (value: unknown) => void, method: string, ...args: readonly string[]): void;
}

/** What the app runtime puts into the global scope. */
interface NativeShell {
  readonly os: 'android' | 'ios' | 'harmony';
  /** Settings of the app, as JSON. */
  readonly params?: string;
  createClass(name: string): ShellClass | null;
  /** Runs when the player presses the device's back button. */
  onBack?: (() => void) | null;
  /** Runs when the channel's software is ready. */
  onReady?: (() => void) | null;
}

export const nativeShell = (): NativeShell | null => globalOf<NativeShell>('nativeShell');

/** Speaks to the channel's software in the shell. */
export class NativeBridge {
  private constructor(
    private readonly _class: ShellClass,
    /** There, methods are named with a colon when they take something. */
    private readonly _named: boolean,
  ) {}

  /** Null outside of the shell. */
  static create(names: Partial<Record<NativeShell['os'], string>>): NativeBridge | null {
    const shell = nativeShell();
    const name = shell && names[shell.os];
    const bridge = name ? shell.createClass(name) : null;
    return bridge && new NativeBridge(bridge, shell?.os === 'ios');
  }

  /** False when the shell can't do it: some have no such method. */
  call(apiName: string, arg = '', reply?: (value: unknown) => void): boolean {
    const method = arg && this._named ? `${apiName}:` : apiName;
    const args = arg ? [arg] : [];
    return reply
      ? callSoftware(this._class, 'callWithBack', reply, method, ...args)
      : callSoftware(this._class, 'call', method, ...args);
  }
}
