import type { Int64, stMingwenPage, stSingleCardInfo } from '#netData';
import type { Player } from '#sample';
import { numbers } from '#sample';
import { CELLS, isSecond, isUnlocked, kindOf, STAR_CELL } from '../graphCells';
import type { InscriptionBag } from './InscriptionBag';
import { InscriptionRefusal } from './InscriptionRefusal';

/** Global parameters: what opens a cell, how many of it, and how many for the second one of a pair. */
const KEY = {
  item: 682, // 铭文开格的道具
  first: 683, // 铭文一列开第一格用几个道具
  second: 785, // 铭文一列开第二格用几个道具
};
const LONGEST = 8;
/** The family of their cells. */
const PLACES = 8;
/** The level of a page from which its skills count. */
const SKILL_LEVEL = 20;

const isCell = (index: number): boolean => index >= 0 && index < CELLS;

/** Pages of inscriptions: each hero wears one. What changes them returns the code of a refusal, or 0. */
export class InscriptionPages {
  readonly all = ['晨钟', '暮鼓', '听潮'].map((szName): stMingwenPage => ({ szName, onlyIds: [], unlockcells: [] }));
  private readonly _places = this._player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === PLACES);

  constructor(
    private readonly _player: Player,
    private readonly _bag: InscriptionBag,
  ) {}

  /** What a hero has of the page that it wears. */
  bonusOf(hero: stSingleCardInfo) {
    const form = this._player.row('mydb_cardobj_tbl', this._player.lifted(hero).cardid);
    const worn = [...(this._wornBy(hero)?.onlyIds ?? [])].sort((a, b) => a.itemid - b.itemid);
    const attrs: string[] = [];
    const skills: (readonly [number, number])[] = [];
    let total = 0;
    for (const { itemcount, itemid: cell } of worn) {
      const kind = this._bag.kindOf(itemcount);
      const place = this._places.find((row) => row['格子索引|d'] === cell);
      const camp = place?.['可激活种族|d'] ?? -1;
      if (!kind || (camp !== -1 && camp !== form?.['阵营|d'])) continue;
      if (kind['属性|s']) attrs.push(kind['属性|s']);
      if (!kind['技能|s']) total += kind['等级|d'];
      const counts =
        cell === STAR_CELL ? (form?.['星级|d'] ?? 0) >= (place?.['需要星级|d'] ?? 0) : total >= SKILL_LEVEL;
      if (counts) skills.push(...numbers(kind['技能|s']).map(([id, level = 1]) => [id, level] as const));
    }
    return { attrs: attrs.join('|'), skills };
  }

  /** The page of a hero as others see it: with kinds in place of the player's own ids. */
  shownOf(hero: stSingleCardInfo): stMingwenPage | undefined {
    const page = this._wornBy(hero);
    const onlyIds = page?.onlyIds.map(({ itemcount, itemid }) => ({
      itemid,
      itemcount: this._bag.find(itemcount)?.baseId ?? 0,
    }));
    return page && { ...page, onlyIds: onlyIds as stMingwenPage['onlyIds'] };
  }

  /** Heroes that wear a page, this one or any, grow or shrink with it. */
  strengthen(page?: number): void {
    for (const { cardonlyid, mingwen } of this._player.heroes.values())
      if (mingwen && (page === undefined || mingwen - 1 === page)) this._player.strengthChanged(cardonlyid);
  }

  hasOn(id: Int64): boolean {
    return this.all.some(({ onlyIds }) => onlyIds.some(({ itemcount }) => `${itemcount}` === `${id}`));
  }

  takeOff(id: Int64): void {
    for (const page of this.all) page.onlyIds = page.onlyIds.filter(({ itemcount }) => `${itemcount}` !== `${id}`);
  }

  rename(index: number, typed: string): number {
    const page = this.all[index];
    if (!page) return InscriptionRefusal.NOT_FOUND;
    const { flaw, text } = this._player.written(typed, LONGEST);
    if (flaw) return flaw === 'banned' ? InscriptionRefusal.NAME_BANNED : InscriptionRefusal.NAME_LENGTH;
    page.szName = text;
    this._changed(index);
    return 0;
  }

  /** Puts an inscription into a cell, or empties it with 0. */
  put(index: number, cell: number, id: Int64): number {
    const page = this.all[index];
    if (!page || !isCell(cell)) return InscriptionRefusal.NOT_FOUND;
    if (!isUnlocked(page, cell)) return InscriptionRefusal.LOCKED;
    const isOut = `${id}` === '0';
    if (!isOut && this._bag.kindOf(id)?.['类型|d'] !== kindOf(cell)) return InscriptionRefusal.NOT_FOUND;
    page.onlyIds = page.onlyIds.filter(({ itemid, itemcount }) => itemid !== cell && `${itemcount}` !== `${id}`);
    if (!isOut) page.onlyIds.push({ itemid: cell, itemcount: id });
    this._changed(index);
    return 0;
  }

  clear(index: number): number {
    const page = this.all[index];
    if (!page) return InscriptionRefusal.NOT_FOUND;
    page.onlyIds = [];
    this._changed(index);
    return 0;
  }

  unlock(index: number, cell: number): number {
    const page = this.all[index];
    if (!page || !isCell(cell) || isUnlocked(page, cell)) return InscriptionRefusal.NOT_FOUND;
    const count = this._player.setting(isSecond(page, cell) ? KEY.second : KEY.first);
    if (!this._player.pay(`${this._player.setting(KEY.item)}_${count}`)) return InscriptionRefusal.TOO_FEW;
    page.unlockcells.push({ itemid: cell, itemcount: cell });
    this._changed(index);
    return 0;
  }

  wear(cardonlyid: number, index: number): number {
    if (!this.all[index] || !this._player.heroes.has(cardonlyid)) return InscriptionRefusal.NOT_FOUND;
    this._player.updateHero({ cardonlyid, mingwen: index + 1 });
    this._player.strengthChanged(cardonlyid);
    return 0;
  }

  private _wornBy({ mingwen }: stSingleCardInfo): stMingwenPage | undefined {
    return this.all[mingwen - 1];
  }

  private _changed(page: number): void {
    this._player.send('3.169', { page, info: this.all[page] });
    this.strengthen(page);
  }
}
