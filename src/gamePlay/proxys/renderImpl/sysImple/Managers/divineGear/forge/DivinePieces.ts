import type { Int64 } from '#netData';
import type { Item, Player } from '#sample';
import { once } from '#sample';

/** Its place on a hero: the ones before are those of common gear. */
export const FIRST = 6;
/** A skill and its level are one number: the level is what this leaves. */
export const SKILL_PARTS = 100;
export const joined = (...texts: (string | undefined)[]): string => texts.filter(Boolean).join('|');

/** What the tables and the bag know of pieces. */
export class DivinePieces {
  readonly entries = this._player.table('mydb_shenzhuangcitiao_tbl');

  constructor(private readonly _player: Player) {}

  gearOf(id: number) {
    return this._player.row('mydb_item_equip_tbl', id);
  }

  ruleOf(id: number) {
    return this._player.row('mydb_superweapon_tbl', id);
  }

  levelOf(id: number, level: number) {
    return this._player.rowWith('mydb_superweaponqianghua_tbl', { '神装ID|d': id, '强化等级|d': level });
  }

  isDivine({ dwBaseID }: Item): boolean {
    return (this.gearOf(dwBaseID)?.['index|d'] ?? 0) >= FIRST;
  }

  find(id: Int64): Item | undefined {
    const item = Number(id) ? this._player.item(id) : undefined;
    return item && this.isDivine(item) ? item : undefined;
  }

  /** Those in the bag. */
  lying(ids: readonly Int64[]): Item[] {
    return once(ids).flatMap((id) => (this._player.kindOf(id) ? (this.find(id) ?? []) : []));
  }
}
