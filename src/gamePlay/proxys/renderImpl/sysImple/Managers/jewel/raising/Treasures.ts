import type { Int64, stSingleCardInfo } from '#netData';
import type { Bonus, Item, Player, Returned } from '#sample';
import { less, numbers, paidForTreasure, setTreasure, treasureCosts } from '#sample';

/** Where heroes wear one of the bag. */
export const SLOT = 4;
/** Of kinds: made for the heroes of a camp. */
const OF_CAMP = 1;
export const Refusal = { NOT_FOUND: 1, TOO_FEW: 2, HIGHEST: 3, LEVEL_FIRST: 4, UNFIT: 8 } as const;
/** The star that opens the slot. */
const STAR = 254; // 英雄多少星才能佩戴异宝
/** Treasures come late: the level from which on players hold some. */
export const OPENS = 65;
const LEVELS_A_STEP = 10;

/** A treasure where it is: what it is, its level and its grade, and how to change these. */
export interface Held {
  readonly id: number;
  readonly level: number;
  readonly grade: number;
  /** What it has taken so far. */
  readonly paid: string;
  set(level: number, grade: number): void;
}

/** The treasures that heroes own or wear, and what they give. */
export class Treasures {
  constructor(private readonly _player: Player) {}

  levelOf(id: number, level: number) {
    return this._player.rowWith('mydb_yibaoqianghua_tbl_utf8', { '异宝ID|d': id, '强化等级|d': level });
  }

  gradeOf(id: number, grade: number) {
    return this._player.rowWith('mydb_yibaojinjie_tbl', { '异宝ID|d': id, '进阶等级|d': grade });
  }

  isTreasure({ dwBaseID }: Item): boolean {
    return this._player.row('mydb_item_equip_tbl', dwBaseID)?.['index|d'] === SLOT;
  }

  /** Why a hero can't wear one of the bag: the place opens with its star, and some belong to one hero alone. */
  refusalOf({ dwBaseID }: Item, hero: stSingleCardInfo): number {
    const form = this._formOf(this._player.lifted(hero));
    const owner = this._player.row('mydb_yibao_tbl_utf8', dwBaseID)?.['英雄绑定|d'];
    if (owner && owner !== form?.['英雄标识|d']) return Refusal.UNFIT;
    return (form?.['星级|d'] ?? 0) < this._player.setting(STAR) ? Refusal.UNFIT : 0;
  }

  heldBy(cardonlyid: number, itemId: Int64): Held | undefined {
    const player = this._player;
    const hero = player.heroes.get(cardonlyid);
    const item = Number(itemId) ? player.item(itemId) : undefined;
    if (!hero) return undefined;
    if (!Number(itemId)) {
      const id = this._formOf(hero)?.['异宝ID|d'];
      const { yibaolv: level = 0, yibaorank: grade = 0 } = hero;
      const set = (yibaolv: number, yibaorank: number): void => {
        player.updateHero({ cardonlyid, yibaolv, yibaorank });
        player.strengthChanged(cardonlyid);
      };
      return id ? { id, level, grade, paid: this._paidForOwn(hero), set } : undefined;
    }
    if (!item || !this.isTreasure(item) || player.wearerOf(itemId) !== cardonlyid) return undefined;
    const { dwBaseID: id, gemstoneID: level = 0, nGrade: grade = 0 } = item;
    const paid = paidForTreasure(player, item);
    const set = (gemstoneID: number, nGrade: number): void => {
      const step = less(treasureCosts(player, { dwBaseID: id, gemstoneID, nGrade }), treasureCosts(player, item));
      setTreasure(player, item, { gemstoneID, nGrade }, gemstoneID || nGrade ? `${paid}|${step}` : '');
    };
    return { id, level, grade, paid, set };
  }

  /** What heroes have of their own treasure alone, as some modes lend it with them. */
  ownBonus(cardid: number, level: number, grade = 0): Bonus {
    const own = this._formOf({ cardid })?.['异宝ID|d'] ?? 0;
    return own ? { attrs: this._attrsOf(own, level, grade, '').join('|'), skills: this._skillOf(own, level) } : {};
  }

  bonusOf(hero: stSingleCardInfo): Bonus {
    const form = this._formOf(hero);
    const own = form?.['异宝ID|d'] ?? 0;
    const { yibaolv: level = 0, yibaorank: grade = 0 } = hero;
    const worn = this._player.wornBy(hero.cardonlyid).filter((item) => this.isTreasure(item));
    const wornAttrs = worn.flatMap(({ dwBaseID, gemstoneID = 0, nGrade = 0 }) => {
      const row = this._player.row('mydb_yibao_tbl_utf8', dwBaseID);
      const isOthers = row?.['异宝类型|d'] === OF_CAMP && row['阵营绑定|d'] !== form?.['阵营|d'];
      const gear = this._player.row('mydb_item_equip_tbl', dwBaseID)?.['attrs|s'] ?? '';
      return this._attrsOf(dwBaseID, gemstoneID, nGrade, gear, isOthers ? 0.5 : 1);
    });
    return {
      attrs: [...(own ? this._attrsOf(own, level, grade, '') : []), ...wornAttrs].join('|'),
      skills: [
        ...(own ? this._skillOf(own, level) : []),
        ...worn.flatMap(({ dwBaseID, gemstoneID = 0 }) => this._skillOf(dwBaseID, gemstoneID)),
      ],
    };
  }

  /** A hero's own one has grown with it. */
  growWith(hero: stSingleCardInfo, level: number): void {
    if (level < OPENS) return;
    const yibaolv = Math.floor((level - OPENS) / LEVELS_A_STEP);
    if (this.levelOf(this._formOf(hero)?.['异宝ID|d'] ?? 0, yibaolv))
      this._player.updateHero({ cardonlyid: hero.cardonlyid, yibaolv });
  }

  /** What its own treasure was raised with isn't lost. */
  backFrom(hero: stSingleCardInfo): Returned | undefined {
    const items = this._paidForOwn(hero);
    return items ? { items, hero: { yibaolv: 0, yibaorank: 0 } } : undefined;
  }

  /** Who has become another hero has another treasure, which nothing has gone into yet. */
  leaveOwn({ cardid, cardonlyid }: stSingleCardInfo, before: stSingleCardInfo): void {
    const [own, old] = [cardid, before.cardid].map((each) => this._formOf({ cardid: each })?.['异宝ID|d']);
    const returned = own === old ? undefined : this.backFrom(before);
    if (!returned) return;
    this._player.updateHero({ cardonlyid, ...returned.hero });
    this._player.gain(returned.items);
  }

  private _paidForOwn(hero: stSingleCardInfo): string {
    const dwBaseID = this._formOf(hero)?.['异宝ID|d'] ?? 0;
    return treasureCosts(this._player, { dwBaseID, gemstoneID: hero.yibaolv, nGrade: hero.yibaorank });
  }

  private _formOf({ cardid }: Pick<stSingleCardInfo, 'cardid'>) {
    return this._player.row('mydb_cardobj_tbl', cardid);
  }

  /** Half of it for heroes of another camp. */
  private _attrsOf(id: number, level: number, grade: number, ownRow: string, share = 1): string[] {
    return [ownRow, this.levelOf(id, level)?.['基础属性|s'], this.gradeOf(id, grade)?.['基础属性|s']]
      .flatMap((attrs) => numbers(attrs))
      .map(([type, value]) => `${type}_${value * share}`);
  }

  private _skillOf(id: number, level: number) {
    return numbers(this.levelOf(id, level)?.['强化效果|s']).map(([skill, at]) => [skill, at] as const);
  }
}
