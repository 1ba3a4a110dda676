import type { AttrPair } from '#game';
import { filterAttr } from '#src/gamePlay/proxys/logicImpl/types/attr/attrCamps';
import { combineAttrs } from '#src/gamePlay/proxys/logicImpl/types/attr/attrLists';
import { getCPByAttrs } from '#src/gamePlay/proxys/logicImpl/types/attr/combatPower';
import { getCurrAttr } from '#src/gamePlay/proxys/logicImpl/types/attr/percentages';
import { petPower } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/card/cardBase/petStrength';
import type { CampBonus } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/cardFormat/campBonuses';
import { earnedBy } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/cardFormat/campBonuses';
import type { Bonus } from '../battleTypes';
import type { Book } from '../game/Book';
import type { Goods } from '../game/Goods';
import { highest } from '../game/highest';
import { Memory } from '../game/Memory';
import { numbers } from '../lists';
import type { Row } from '../Player';
import type { Army, Fighter } from './Army';
import { ATTACK, DEFENCE, LIFE, SPEED } from './attributeIds';
import type { BattleRules } from './BattleRules';
import type { Attributes } from './Warrior';

const RANKS_TO_DOUBLE = 20;
/** Nobody is weaker than that share of what they would be. */
const LEAST_FORCE = 0.1;
/** What grows in heroes who must be as strong as somebody says. */
export const GROWING: readonly number[] = [ATTACK, DEFENCE, LIFE];

type BattleArray = Row<'mydb_zhenfa_tbl'>;
type LineUp = Pick<Army, 'fighters' | 'array'>;

/** How strong heroes and line-ups are, the same as the client reckons it. */
export class Powers {
  /** Battle arrays, by type and level. */
  private readonly _arrays: ReadonlyMap<string, BattleArray>;
  private readonly _camps: readonly (CampBonus & { readonly attrs: string })[];
  private readonly _known = new Memory<number>();
  private readonly _attributesBy = new Memory<Attributes>();

  constructor(
    private readonly _book: Book,
    private readonly _goods: Goods,
    private readonly _rules: BattleRules,
  ) {
    this._camps = _book.table('mydb_zhenyingjiacheng_tbl').map((row) => ({
      camp: row['阵营ID|d'],
      reqNum: row['需要英雄数量|d'],
      attrs: row['增加属性|s'],
    }));
    this._arrays = new Map(_book.table('mydb_zhenfa_tbl').map((row) => [`${row['阵法类型|d']}_${row['等级|d']}`, row]));
  }

  /** Rankings and line-ups ask for the same heroes over and over. */
  powerOf(hero: Fighter['hero'], bonus: Bonus = {}): number {
    const { cardid, insqua, juexue, lev, task } = hero;
    const key = JSON.stringify([cardid, insqua, lev, task, juexue, bonus]);
    return this._known.get(key, () => this._reckonPower(hero, bonus));
  }

  private _reckonPower(hero: Fighter['hero'], bonus: Bonus): number {
    const attributes = Object.entries(this.attributesOf(hero, bonus));
    const own = getCPByAttrs(attributes.map(([type, value]) => ({ type: Number(type), value })));
    const pet = bonus.pet ? Math.round(petPower(bonus.pet, this.plainOf(hero, bonus))) : 0;
    return own + this._skillPower(hero, bonus) + pet;
  }

  /** Of the skills that its rank has opened, of those it has learned, and of those that features give it. */
  private _skillPower({ cardid, insqua, juexue = [] }: Fighter['hero'], { skills = [] }: Bonus): number {
    const own = numbers(this._book.row('mydb_cardobj_tbl', cardid)?.['挂接技能|s']);
    const open = own.filter(([, , rank = 0]) => insqua >= rank);
    const learned = juexue.map(({ itemid, itemcount }) => [itemid, Number(itemcount)]);
    const levels = highest([...open, ...learned, ...skills]);
    return [...levels].reduce((sum, [id, level]) => sum + this._rules.bonusOf(id, level), 0);
  }

  strengthOf(army: LineUp): number {
    const powers = army.fighters.map(
      (fighter) => fighter.power ?? this.powerOf(fighter.hero, this.inLine(army, fighter)),
    );
    return powers.reduce((sum, power) => sum + power, 0);
  }

  /** What a hero has in a line-up: its own bonus, that of its place in the battle array, and that of its camp. */
  inLine({ array, fighters }: LineUp, { bonus, hero, place }: Fighter): Bonus {
    const row = this._arrays.get(`${array?.type}_${array?.level}`);
    const [camp] = this.campsOf([{ hero }]);
    const earned = earnedBy(this._camps, this.campsOf(fighters), camp).map(({ attrs }) => attrs);
    const attrs = [bonus?.attrs, row?.[`位置属性${place}|s` as '位置属性0|s'], ...earned].filter(Boolean).join('|');
    return { ...bonus, attrs };
  }

  campsOf(fighters: readonly Pick<Fighter, 'hero'>[]): number[] {
    return fighters.map(({ hero }) => this._book.row('mydb_cardobj_tbl', hero.cardid)?.['阵营|d'] ?? -1);
  }

  /** By how much life, attack and defence of heroes must grow so that all have this power: what else they have stays as it is. */
  forceFor(power: number, fighters: readonly Fighter[]): number {
    let real = 0;
    let growing = 0;
    for (const { bonus = {}, hero } of fighters) {
      const attributes = this.attributesOf(hero, bonus);
      real += this.powerOf(hero, bonus);
      growing += getCPByAttrs(GROWING.map((type) => ({ type, value: attributes[type] })));
    }
    return growing ? Math.max(LEAST_FORCE, 1 + (power - real) / growing) : 1;
  }

  attributesOf(hero: Fighter['hero'], bonus: Bonus): Attributes {
    const { cardid, insqua, lev, task } = hero;
    return this._attributesBy.get([cardid, insqua, lev, task, bonus.attrs].join(' '), () => {
      const Camp = this._book.row('mydb_cardobj_tbl', cardid)?.['阵营|d'] ?? 0;
      const usable = filterAttr(getCurrAttr(this.plainOf(hero, bonus)), { Camp });
      return { ...this.attributesIn(), ...Object.fromEntries(usable.map(({ type, value }) => [type, value])) };
    });
  }

  /** Before percentages are added to what they are a part of. */
  plainOf({ cardid, insqua, lev, task = 0 }: Fighter['hero'], { attrs = '' }: Bonus): AttrPair[] {
    const row = this._book.row('mydb_cardobj_tbl', cardid);
    const base = this.attributesIn(row?.['基础属性|s']);
    const growth = this.attributesIn(this._book.row('mydb_cardgrowattr_tbl', row?.['英雄标识|d'] ?? 0)?.['成长属性|s']);
    const stars = this.attributesIn(row?.['升星系数|s']);
    const gifts = this._taskGifts(cardid, task);
    const grown = (id: number): number => {
      const plain = ((base[id] + (growth[id] ?? 0) * (lev - 1)) * (stars[id] || 10000)) / 10000;
      const given = gifts.reduce((sum, [type, value]) => sum + (type === id ? value : 0), 0);
      return Math.round(plain * (1 + insqua / RANKS_TO_DOUBLE)) + given;
    };
    const own = [LIFE, ATTACK, DEFENCE, SPEED].map((type) => ({ type, value: grown(type) }));
    return combineAttrs(own, this.pairs(attrs));
  }

  pairs(text: string): AttrPair[] {
    return this._goods.parse(text).map(([type, value]) => ({ type, value }));
  }

  /** What a hero has from the star tasks that it has finished: bit i of `done` belongs to the one at i. */
  private _taskGifts(cardid: number, done: number): (readonly number[])[] {
    const ids = (this._book.row('mydb_yingxiongshengxing_tbl', cardid)?.['挂接升星任务|s'] ?? '').split('|');
    return ids.flatMap((id, i) => {
      const row = (done >> i) & 1 ? this._book.row('mydb_shengxingrenwu_tbl', Number(id)) : null;
      return row ? [...this._goods.parse(row['任务属性|s']), ...this._goods.parse(row['任务固定属性|s'])] : [];
    });
  }

  /** Of a text, with those that everybody has. */
  attributesIn(text = ''): Attributes {
    return { [LIFE]: 0, [ATTACK]: 0, [DEFENCE]: 0, [SPEED]: 0, ...Object.fromEntries(this._goods.parse(text)) };
  }
}
