import { Time } from '#game';
import type { pbChoukaData, pbChoukaInfo } from '#netData';
import { SummonTpl } from './SummonTpl';
import { SummonLimitType, SummonType } from './SummonType';

/** A pool that the player can use: what the server tells of it, and its row. */
export interface Pool {
  readonly data: pbChoukaInfo;
  readonly tpl: SummonTpl;
}

const KEPT: readonly number[] = [
  SummonType.INTEGRAL,
  SummonType.FRIENDSHIP,
  SummonType.BASE,
  SummonType.ADVANCE,
  SummonType.HERO_TEST,
  ...SummonType.JIFEN_SUMMON_ARR,
];

/** The pools, and how often the player has drawn from them. */
export class SummonPools {
  rows: readonly SummonTpl[] = [];
  state: pbChoukaData | null = null;
  /** Draws that count against the cap of the advanced pool. */
  advancedCount = 0;
  private _treasures: ReadonlySet<number> = new Set();
  private readonly _pools = new Map<number, Pool>();

  load(): void {
    const all = SummonTpl.getAll();
    this._treasures = new Set(all.filter(({ isTreasure }) => isTreasure === 1).map(({ type }) => type));
    this.rows = all.filter(({ type }) => KEPT.includes(type));
  }

  take(state: pbChoukaData): void {
    this.state = state;
    for (const data of state.infos) {
      const tpl = this.rowOf(data.choukatype);
      if (tpl) this._pools.set(data.choukatype, { data, tpl });
    }
    const counted = state.limittimes.find(({ itemid }) => itemid === SummonLimitType.SUMMON);
    this.advancedCount = Number(counted?.itemcount ?? 0);
  }

  get(type: number): Pool | null {
    return this._pools.get(type) ?? null;
  }

  rowOf(type: number): SummonTpl | null {
    return this.rows.find((row) => row.type === type) ?? null;
  }

  isTreasure(type: number): boolean {
    return this._treasures.has(type);
  }

  get points(): number {
    return Number(this.state?.choukajifen ?? 0);
  }

  /** Free draws left. */
  restFreeChance(type: number): number {
    const pool = this.get(type);
    if (!pool) return 0;
    const { nextresettime, freetimesused } = pool.data;
    // The period is over, even if the server hasn't told yet.
    const used = nextresettime && nextresettime * 1000 <= Time.nowMs ? 0 : freetimesused;
    return Math.max(0, pool.tpl.freeCnt - used);
  }

  /** A new period has begun. */
  renewFree(types: readonly number[]): void {
    for (const type of types) {
      const pool = this.get(type);
      if (pool) this._pools.set(type, { ...pool, data: { ...pool.data, freetimesused: 0 } });
    }
  }
}
