import type { Settled } from '../sample';

interface Waiting {
  readonly insid: number;
  readonly settle: () => Settled;
  /** Known before the client has asked for it. */
  settled?: Settled;
}

/** Battles that the client plays now. It asks for their results in the order in which they began. */
export class Playback {
  private _waiting: Waiting[] = [];

  begin(insid: number, settle: () => Settled): void {
    // Nobody has asked for these since the player came in anew.
    this._waiting = [...this._waiting.filter(({ settled }) => !settled), { insid, settle }];
  }

  /** The player comes in: whatever they fought for is theirs, even if their page is a new one. */
  settleAll(): void {
    for (const each of this._waiting) each.settled ??= each.settle();
  }

  next(): (Settled & { readonly insid: number }) | null {
    const first = this._waiting.shift();
    return first ? { insid: first.insid, ...(first.settled ?? first.settle()) } : null;
  }
}
