import type { Int64, pbAmuletBag, pbAmuletInfo } from '#netData';
import type { Rune } from './Rune';
import { readRune } from './Rune';

/** The runes that no hero wears, the rarest first. */
export class RuneStore {
  private _all: readonly Rune[] = [];
  /** Rerolls since the last super one, by tier. */
  private readonly _rolls = new Map<number, number>();
  /** As the last message of the whole bag said. */
  score = 0;

  get all(): readonly Rune[] {
    return this._all;
  }

  get(onlyid: Int64): Rune | null {
    return this._all.find((rune) => isSame(rune, onlyid)) ?? null;
  }

  reset({ amuletpoint, amulets, refreshtimes }: pbAmuletBag): void {
    this._all = [];
    this._rolls.clear();
    this.score = amuletpoint;
    for (const { itemcount, itemid } of refreshtimes.toReversed()) this._rolls.set(itemid, Number(itemcount));
    this.set(amulets);
  }

  /** New ones, or what they are now. */
  set(records: readonly pbAmuletInfo[]): void {
    const runes = records.flatMap((record) => readRune(record) ?? []);
    const rest = this._all.filter((old) => !runes.some(({ onlyid }) => isSame(old, onlyid)));
    this._all = [...rest, ...runes].sort((a, b) => b.tpl.quality - a.tpl.quality);
  }

  remove(ids: readonly Int64[]): void {
    const gone = new Set(ids.map(String));
    this._all = this._all.filter(({ onlyid }) => !gone.has(`${onlyid}`));
  }

  getValByQua(tier: number): number {
    return this._rolls.get(tier) ?? 0;
  }
  setValByQua(tier: number, count: number): void {
    this._rolls.set(tier, count);
  }
}

export const isSame = ({ onlyid }: Pick<Rune, 'onlyid'>, id: Int64): boolean => `${onlyid}` === `${id}`;
