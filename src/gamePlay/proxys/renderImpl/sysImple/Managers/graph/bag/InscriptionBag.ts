/*
 * Keeps a player's inscriptions in memory under ids counted up from 1, which leaves 0 free to mean
 * an empty cell. Pieces come in through add(), change under the same id in raise() and leave
 * through remove(). Nothing here sends a message or checks a cost; callers do both.
 */
import type { Int64, stMingwenInfo } from '#netData';
import type { Player } from '#sample';

/** The lowest level of the first variant. */
const FIRST = 619860;
const VARIANTS = 10;
const LEVELS = 4;
/** Counts may come from a request. */
const MOST_AT_ONCE = 999;

/** Counts from 0. */
export const levelOf = ({ baseId }: stMingwenInfo): number => (baseId - FIRST) % LEVELS;

/** The inscriptions of a player: ten variants, each with four levels. */
export class InscriptionBag {
  private readonly _owned = new Map<string, stMingwenInfo>();
  private readonly _kinds = new Map(this._player.table('mydb_mingwen_tbl').map((row) => [row['铭文id|d'], row]));
  private _lastId = 0;

  constructor(private readonly _player: Player) {
    for (let variant = 0; variant < VARIANTS; variant++) this.add(FIRST + LEVELS * variant, 5);
    // 619862 is the first variant at its third level; 619879 below is the fifth variant at its
    // last, as 19 % 4 = 3.
    this.add(FIRST + 2, 2);
    this.add(FIRST + 19, 1);
  }

  get all(): stMingwenInfo[] {
    return [...this._owned.values()];
  }

  isKind(baseId: number): boolean {
    return this._kinds.has(baseId);
  }

  find(id: Int64): stMingwenInfo | undefined {
    return this._owned.get(`${id}`);
  }

  kindOf(id: Int64) {
    return this._kinds.get(this.find(id)?.baseId ?? 0);
  }

  add(baseId: number, count: number): void {
    for (let i = 0; i < Math.min(count, MOST_AT_ONCE); i++) {
      const one = { onlyId: `${++this._lastId}`, baseId, lev: 0 };
      this._owned.set(one.onlyId, { ...one, lev: levelOf(one) + 1 });
    }
  }

  /**
   * Setting an existing key replaces the piece, so pages that hold its id keep it. Callers must
   * refuse the last level first: one number up from there is the next variant's lowest level.
   */
  raise({ baseId, lev, onlyId }: stMingwenInfo): void {
    this._owned.set(`${onlyId}`, { onlyId, baseId: baseId + 1, lev: lev + 1 });
  }

  remove(id: Int64): void {
    this._owned.delete(`${id}`);
  }
}
