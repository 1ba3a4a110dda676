import type { Int64 } from '#netData';
import type { Player, Row } from '#sample';
import { heraldOf, News, numbers } from '#sample';
import { NEEDED } from '../gemPlan';

export type Gem = Row<'mydb_baoshishuxing_tbl'>;
/** Codes of "3.90" and "3.91". */
const InlayRefusal = { NO_GEM: 1, MISFIT: 2 } as const;
/** All hear of a gem of this quality, once however often it moves. */
const RARE = 5;
/** A gem counts for events what it is made of. */
export const pointsOf = (gem: Gem): number => NEEDED ** (gem['宝石等级|d'] - 1);
/** Level that opens gems. */
export const OPENS = 38;
/** The gems that their heroes wear are a level higher for each of these. */
const LEVELS_A_GEM = 16;
/** The highest that they wear. */
const TOP = 10;

/** Gems in the sockets of gear, and what heroes have of them. */
export class GemSockets {
  readonly gems = this._player.table('mydb_baoshishuxing_tbl');
  /** Gear whose gem has been changed. */
  private readonly _touched = new Set<string>();
  /** The most that the gems in it were worth at once: only more than that counts as points. */
  private _most = 0;

  constructor(private readonly _player: Player) {}

  gemOf(id: number | undefined) {
    return id ? this._player.row('mydb_baoshishuxing_tbl', id) : undefined;
  }

  /** It became another one where it is: setting that in again later doesn't count. */
  growIn(itemOnlyId: Int64, gem: Gem): void {
    this._player.changeItem(itemOnlyId, { gemstoneID: gem['宝石ID|d'] });
    this._most = Math.max(this._most, this._worthNow());
  }

  inlay(stoneId: number, itemOnlyId: Int64): number {
    const player = this._player;
    const gem = this.gemOf(stoneId);
    const gear = player.item(itemOnlyId);
    if (!gem || !gear || player.count(stoneId) < 1) return InlayRefusal.NO_GEM;
    const row = player.row('mydb_item_equip_tbl', gear.dwBaseID);
    if (!row?.['inlayGem|d'] || row['index|d'] !== gem['装备部位|d']) return InlayRefusal.MISFIT;
    player.pay(`${stoneId}_1`);
    if (gear.gemstoneID) player.gain(`${gear.gemstoneID}_1`);
    this._setGem(itemOnlyId, stoneId);
    const now = this._worthNow();
    // One that was taken out before is nothing new.
    if (now <= this._most) return 0;
    player.did('gemInlay');
    player.did('gemScore', now - this._most);
    this._most = now;
    if ((player.row('mydb_item_base_tbl_utf8', stoneId)?.['quality|d'] ?? 0) >= RARE)
      heraldOf(player).celebrate(player, News.GEM_INLAID, stoneId);
    return 0;
  }

  takeOut(itemOnlyId: Int64): number {
    const { gemstoneID = 0 } = this._player.item(itemOnlyId) ?? {};
    if (!this.gemOf(gemstoneID)) return InlayRefusal.NO_GEM;
    this._setGem(itemOnlyId, 0);
    this._player.gain(`${gemstoneID}_1`);
    return 0;
  }

  /** Sets the usual gems into what a hero wears, and better ones that the player has. */
  dress(cardonlyid: number, level: number): void {
    const player = this._player;
    if (level < OPENS) return;
    const usual = Math.min(TOP, 1 + Math.floor((level - OPENS) / LEVELS_A_GEM));
    for (const { dwBaseID, i64ItemID } of player.wornBy(cardonlyid)) {
      const gear = player.row('mydb_item_equip_tbl', dwBaseID);
      const fitting = this.gems.filter((gem) => gear?.['inlayGem|d'] && gem['装备部位|d'] === gear['index|d']);
      const isOwn = (gem: Gem): boolean => gem['宝石等级|d'] > usual && player.count(gem['宝石ID|d']) > 0;
      const free = fitting.filter((gem) => isOwn(gem) || gem['宝石等级|d'] === usual);
      const [gem] = free.sort((a, b) => b['宝石等级|d'] - a['宝石等级|d'] || b['评分|d'] - a['评分|d']);
      if (!gem) continue;
      if (isOwn(gem)) player.pay(`${gem['宝石ID|d']}_1`);
      player.changeItem(i64ItemID, { gemstoneID: gem['宝石ID|d'] });
    }
  }

  strengthOf(cardonlyid: number): { attrs: string; skills: (readonly [number, number])[] } {
    const worn = this._player.wornBy(cardonlyid).flatMap(({ dwBaseID, gemstoneID }) => {
      const row = this._player.row('mydb_item_equip_tbl', dwBaseID);
      return (row?.['inlayGem|d'] && this.gemOf(gemstoneID)) || [];
    });
    const attrs = worn.flatMap((gem) => [gem['属性|s'], gem['特殊属性|s'], gem['进阶属性|s']]);
    return { attrs: attrs.filter(Boolean).join('|'), skills: worn.flatMap((gem) => this._skillsOf(gem)) };
  }

  private _skillsOf(gem: Gem) {
    return numbers(gem['技能|s']).map(([id, level]) => [id, level] as const);
  }

  private _worthIn(itemOnlyId: Int64): number {
    const gem = this.gemOf(this._player.item(itemOnlyId)?.gemstoneID);
    return gem ? pointsOf(gem) : 0;
  }

  private _worthNow(): number {
    return [...this._touched].reduce((sum, id) => sum + this._worthIn(id), 0);
  }

  private _setGem(itemOnlyId: Int64, gemstoneID: number): void {
    if (!this._touched.has(`${itemOnlyId}`)) this._most += this._worthIn(itemOnlyId);
    this._touched.add(`${itemOnlyId}`);
    this._player.changeItem(itemOnlyId, { gemstoneID });
  }
}
