import type { SummonTpl } from '#game';
import type { pbChoukaData, pbChoukaInfo } from '#netData';

/** The kind of limit that draws of card tables count against. */
const LIMIT = 1;

/** Draws since the goals began anew, and those that were paid in jade today. */
export interface DrawCounts {
  readonly times: number;
  readonly jade: number;
}

/** What the server says of the pool that a card table draws from. */
export class TableState {
  private _state: pbChoukaData | null = null;

  constructor(
    private readonly _pool: () => SummonTpl | null,
    /** Where this table's draws are counted. */
    private readonly _countsOf: (state: pbChoukaData, record: pbChoukaInfo | null) => DrawCounts,
  ) {}

  take(state: pbChoukaData): void {
    this._state = state;
  }

  get record(): pbChoukaInfo | null {
    return this._recordOf(this._pool());
  }
  /** Of each goal, in the order of the table. */
  get prizes(): readonly { readonly state: number }[] {
    return this._loop?.prizes ?? [];
  }
  /** How often all goals were reached. */
  get rounds(): number {
    return this._loop?.resettime ?? 0;
  }
  get counts(): DrawCounts {
    return this._state ? this._countsOf(this._state, this.record) : { times: 0, jade: 0 };
  }
  /** Draws of today that are limited. */
  get limited(): number {
    return Number(this._state?.limittimes.find(({ itemid }) => itemid === LIMIT)?.itemcount ?? 0);
  }
  get isFree(): boolean {
    return this.isFreeFrom(this._pool());
  }
  /** Whether the next draw from any pool costs nothing. */
  isFreeFrom(pool: SummonTpl | null): boolean {
    return !!pool?.freeCnt && this._recordOf(pool)?.freetimesused === 0;
  }

  private _recordOf(pool: SummonTpl | null): pbChoukaInfo | null {
    return this._state?.infos.find(({ choukatype }) => choukatype === pool?.type) ?? null;
  }
  private get _loop() {
    const pool = this._pool()?.type;
    return this._state?.loopprizes.find(({ type }) => type === pool);
  }
}
