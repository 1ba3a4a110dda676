import type { pbCardObjOnMap } from '#netData';
import { combineAttrs } from '#src/gamePlay/proxys/logicImpl/types/attr/attrLists';
import { getCurrAttr } from '#src/gamePlay/proxys/logicImpl/types/attr/percentages';
import { petAttrs } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/card/cardBase/petStrength';
import type { Bonus, Guard } from '../battleTypes';
import type { Book } from '../game/Book';
import type { Goods } from '../game/Goods';
import { highest } from '../game/highest';
import { Memory } from '../game/Memory';
import { numbers } from '../lists';
import type { Army, Fighter, Lives } from './Army';
import { ATTACK, DEFENCE, LIFE, OPENING_ENERGY, PET_ATTACK, PET_DEFENCE, Points } from './attributeIds';
import type { Reserve, SideCall } from './Battle';
import type { BattleRules, Skill } from './BattleRules';
import type { Powers } from './Powers';
import { GROWING } from './Powers';
import type { Passive } from './passives';
import { When } from './passives';
import type { Attributes, Coming, Trait } from './Warrior';
import { Foe, FULL, Warrior } from './Warrior';

/** The foes stand opposite, with ids from here on. */
const FOES = 11;
/** The guards of both sides. */
const GUARDS = [21, 22] as const;
/** The arts of main characters, by slot: 31 to 33, and 41 to 43. They stand before the first place. */
const CASTERS = [30, 40] as const;
const SLOTS = 3;
/** Pets, behind the places of their heroes: 51 to 56, and 61 to 66. */
const PETS = [51, 61] as const;
/** The least that counts of a pet's strength: those of which more counts fight as much better. */
const LEAST_PET = 5000;
/** The companions of both sides, by place: 71 to 73, and 81 to 83. One acts a round, from the second on. */
const COMPANIONS = [70, 80] as const;

/** A hero as it comes to any battle. */
interface Prepared {
  readonly attributes: Attributes;
  /** Its blow, then its art. */
  readonly skills: readonly Skill[];
  readonly statuses: readonly Coming[];
  readonly passives: readonly Passive[];
  readonly ascent: Warrior['ascent'];
}

/** Makes armies and the monsters of a place into those who fight. */
export class Muster {
  /** Job and camp of each figure; monsters look like heroes. */
  private readonly _traits: ReadonlyMap<number, readonly Trait[]>;
  private readonly _prepared = new Memory<Prepared>();

  constructor(
    private readonly _book: Book,
    private readonly _goods: Goods,
    private readonly _rules: BattleRules,
    private readonly _powers: Powers,
  ) {
    this._traits = new Map(
      _book
        .table('mydb_cardobj_tbl')
        .map((row) => [row['战斗模型|d'], [Foe.ofJob(row['职业|d']), Foe.ofCamp(row['阵营|d'])]]),
    );
  }

  /** `known` says by how much life, attack and defence grow, where it isn't the army's power that does. */
  heroes(army: Army, isplayerteam: boolean, lives?: Lives, known?: number): Warrior[] {
    const fighters = this._inLine(army);
    const force = known ?? this._forceOf(army, fighters);
    return fighters.flatMap((fighter) => {
      const own = fighter.power ? this._powers.forceFor(fighter.power, [fighter]) : force;
      return this._hero(fighter, isplayerteam, own, lives) ?? [];
    });
  }

  forceOf(army: Army): number {
    return this._forceOf(army, this._inLine(army));
  }

  private _forceOf({ isLevelled, power }: Army, inLine: readonly Fighter[]): number {
    return isLevelled ? this._powers.forceFor(power, inLine) : 1;
  }

  private _inLine(army: Army): Fighter[] {
    return army.fighters.map((fighter) => ({ ...fighter, bonus: this._powers.inLine(army, fighter) }));
  }

  /** Who helps each side beside those who fight from the start. */
  company(...sides: readonly (readonly [army: Army | undefined, fighters: readonly Warrior[]])[]) {
    const ofAll = <T>(helpersOf: (army: Army | undefined, isLeft: boolean, fighters: readonly Warrior[]) => T): T[] =>
      sides.map(([army, fighters], i) => helpersOf(army, i === 0, fighters));
    const arts = ofAll((...side) => this.arts(...side)).flat();
    const reserves = ofAll((...side) => this.pets(...side)).flat();
    const guards = ofAll((...side) => this.guard(...side));
    const companions = ofAll((...side) => this.companions(...side)).flat();
    const calls = ofAll((army, isLeft) => this.calls(army, isLeft)).flat();
    const helpers = [...guards, ...companions].flatMap((helper) => helper ?? []).concat(arts);
    return { arts, companions, guards, company: { guards: helpers, calls, reserves } };
  }

  private _hero(
    { bonus = {}, hero, place }: Fighter,
    isplayerteam: boolean,
    force: number,
    lives?: Lives,
  ): Warrior | null {
    const { ascent, attributes, passives, skills, statuses } = this._prepare(hero, bonus);
    const raised: Record<number, number> = { ...attributes };
    for (const type of GROWING) raised[type] = Math.round(raised[type] * force);
    const tmpid = place + (isplayerteam ? 1 : FOES);
    const card = { cardid: hero.cardid, cardlev: hero.lev, isplayerteam, cardpos: place, tmpid };
    const model = this._book.row('mydb_cardobj_tbl', hero.cardid)?.['战斗模型|d'] ?? 0;
    const warrior = this._warrior(card, [model, 0, 0, bonus.skin ?? 0], raised, skills, lives);
    if (!warrior) return null;
    warrior.enter(statuses);
    warrior.passives = passives;
    warrior.ascent = ascent;
    if (bonus.opens?.[0]) warrior.opening = this._rules.skill(...bonus.opens) ?? null;
    return warrior;
  }

  /** The same heroes fight over and over, those of robots above all. */
  private _prepare(hero: Fighter['hero'], bonus: Bonus): Prepared {
    const { cardid, insqua, lev, task } = hero;
    const { attrs, hidden, skills } = bonus;
    const key = [cardid, insqua, lev, task, attrs, hidden, skills?.join('|')].join(' ');
    return this._prepared.get(key, () => this._prepareAnew(hero, bonus));
  }

  private _prepareAnew(hero: Fighter['hero'], bonus: Bonus): Prepared {
    const row = this._book.row('mydb_cardobj_tbl', hero.cardid);
    // Skills that features bring work by themselves.
    const own = new Set(numbers(row?.['挂接技能|s']).map(([id]) => id));
    const brought = [...highest(bonus.skills ?? [])]
      .filter(([id]) => !own.has(id))
      .map(([id, level]) => this._rules.giftsOf(id, level));
    const passives = this._passivesOf(hero, bonus);
    const always = passives.filter(({ attrs, when }) => attrs && (when === When.ALWAYS || when === When.ENTERS));
    const gifts = [...brought, ...always].map((gift) => gift.attrs);
    const attrs = [bonus.attrs, bonus.hidden, ...gifts].filter(Boolean).join('|');
    // Features may have raised them.
    const skills = this._goods.parse(row?.['挂接技能|s'] ?? '').map(([id, level]) => {
      const levels = (bonus.skills ?? []).flatMap(([skill, raised]) => (skill === id ? raised : []));
      return `${id}_${Math.max(level, ...levels)}`;
    });
    const attributes = Object.entries(this._powers.attributesOf(hero, { attrs }));
    return {
      // Those that grow are rounded once they have.
      attributes: Object.fromEntries(
        attributes.map(([type, value]) => [type, GROWING.includes(Number(type)) ? value : Math.round(value)]),
      ),
      skills: this._skillsIn(skills.join('|')),
      statuses: brought.flatMap(({ statuses }) => statuses),
      passives: passives.filter((passive) => !always.includes(passive)),
      ascent: brought.find(({ ascent }) => ascent)?.ascent ?? null,
    };
  }

  /** Those that its rank has opened, as high as features have raised them, and those that features bring. */
  private _passivesOf({ cardid, insqua }: Fighter['hero'], { skills = [] }: Bonus): Passive[] {
    const own = numbers(this._book.row('mydb_cardobj_tbl', cardid)?.['挂接技能|s']);
    const closed = new Set(own.filter(([, , rank = 0]) => insqua < rank).map(([id]) => id));
    const isGift = (id: number, level: number): boolean => {
      const { ascent, attrs, statuses } = this._rules.giftsOf(id, level);
      return !!ascent || attrs !== '' || statuses.length > 0;
    };
    const all = [...highest([...own, ...skills])].filter(([id]) => !closed.has(id));
    const isOwn = (id: number): boolean => own.some(([each]) => each === id);
    return all.flatMap(([id, level]) => (isOwn(id) || !isGift(id, level) ? this._rules.passivesOf(id, level) : []));
  }

  pets({ fighters = [] }: Partial<Army> = {}, isplayerteam: boolean, side: readonly Warrior[]): Reserve[] {
    return fighters.flatMap(({ bonus = {}, hero, place }) => {
      const owner = side.find(({ card }) => card.cardpos === place);
      const { pet } = bonus;
      if (!owner || !pet) return [];
      const { row } = pet;
      const own = Object.entries(petAttrs(pet, this._powers.plainOf(hero, bonus))).map(([type, value]) => {
        const grows = GROWING.includes(Number(type)) ? pet.cp / LEAST_PET : 1;
        const lent = owner.attributes[{ [ATTACK]: PET_ATTACK, [DEFENCE]: PET_DEFENCE }[type] ?? 0] ?? 0;
        return [type, Math.max(1, Math.round(value * grows + lent))];
      });
      const card = {
        cardid: row['战灵ID|d'],
        cardlev: row['星级|d'],
        isplayerteam,
        cardpos: place,
        tmpid: PETS[isplayerteam ? 0 : 1] + place,
      };
      const skills = `${row['普通技能|s']}|${row['必杀技能|s']}`;
      const warrior = this._warrior(
        card,
        [row['战斗模型|d'], 0, 0, 0],
        { ...this._powers.attributesIn(), ...Object.fromEntries(own) },
        this._skillsIn(skills),
      );
      const [entry, help] = [row['登场技能|s'], row['援护技能|s']].map((skill) => {
        const [[id, level] = [0, 0]] = numbers(skill);
        return this._rules.quietSkill(id, level);
      });
      return warrior ? [{ hero: owner, pet: warrior, entry, help }] : [];
    });
  }

  calls({ calls = [] }: Partial<Army> = {}, isplayerteam: boolean): SideCall[] {
    return calls.flatMap(([id, level, power]) => {
      const skill = this._rules.skill(id, level);
      return skill ? { isplayerteam, skill: { ...skill, power } } : [];
    });
  }

  guard({ guard }: Partial<Army> = {}, isplayerteam: boolean, side: readonly Warrior[]): Warrior | null {
    const at = { isplayerteam, cardpos: 1, tmpid: GUARDS[isplayerteam ? 0 : 1] };
    return guard ? this._helper(guard, side, at, { harm: mean(side, Points.SPIRIT_HARM) }) : null;
  }

  companions(
    { companions = [] }: Partial<Army> = {},
    isplayerteam: boolean,
    side: readonly Warrior[],
  ): (Warrior | null)[] {
    return Array.from({ length: SLOTS }, (_, i) => {
      const companion = companions[i];
      const tmpid = COMPANIONS[isplayerteam ? 0 : 1] + i + 1;
      const helper = companion && this._helper(companion, side, { isplayerteam, cardpos: 1, tmpid }, { every: SLOTS });
      if (helper) helper.since = i + 1;
      return helper ?? null;
    });
  }

  arts({ caster }: Partial<Army> = {}, isplayerteam: boolean, side: readonly Warrior[]): Warrior[] {
    return (caster?.arts ?? []).flatMap((art) => {
      const tmpid = CASTERS[isplayerteam ? 0 : 1] + art.slot;
      const helper = this._helper(art, side, { isplayerteam, cardpos: -art.slot, tmpid });
      if (helper) helper.since = SLOTS - art.slot;
      return helper ?? [];
    });
  }

  /** Nobody can hurt it, and it is as strong as those whom it helps. */
  private _helper(
    { id: cardid, more = 0, skill: [id, level] }: Guard,
    side: readonly Warrior[],
    at: Pick<pbCardObjOnMap, 'isplayerteam' | 'cardpos' | 'tmpid'>,
    { every, harm = 0 }: { readonly every?: number; readonly harm?: number } = {},
  ): Warrior | null {
    const known = this._rules.skill(id, level);
    if (!known || !side.length) return null;
    const skill = { ...known, power: known.power + more, cooldown: every ?? known.cooldown };
    const card = { ...at, cardid, cardlev: 1, feature: [], task: 0, xsenergy: 0 };
    const attributes = { ...this._powers.attributesIn(), [LIFE]: 1, [ATTACK]: mean(side, ATTACK), [Points.HARM]: harm };
    return new Warrior(card, attributes, [skill], this._rules);
  }

  monsters(insid: number, lives?: Lives, more = ''): Warrior[] {
    const gifts = this._powers.pairs(more);
    return this._goods
      .parse(this._book.row('mydb_insgenmon_tbl', insid)?.['刷怪|s'] ?? '')
      .flatMap(([cardid, cardpos]) => {
        const row = this._book.row('mydb_monster_tbl', cardid);
        if (!row) return [];
        const model = row['战斗模型|d'];
        const card = { cardid, cardlev: row['等级|d'], isplayerteam: false, cardpos, tmpid: cardpos + FOES };
        const raised = getCurrAttr(combineAttrs(this._powers.pairs(row['基础属性|s']), gifts));
        const attributes = {
          ...this._powers.attributesIn(),
          ...Object.fromEntries(raised.map(({ type, value }) => [type, Math.round(value)])),
        };
        const skills = this._skillsIn(`${model}1_1|${model}2_1`);
        const warrior = this._warrior(card, [model, 0, 0, 0], attributes, skills, lives);
        if (warrior && row['统计所受伤害|d']) warrior.traits = [...warrior.traits, Foe.CHIEF];
        return warrior ?? [];
      });
  }

  private _skillsIn(text: string): readonly Skill[] {
    return this._goods.parse(text).flatMap(([id, level]) => this._rules.skill(id, level) ?? []);
  }

  private _warrior(
    card: Pick<pbCardObjOnMap, 'cardid' | 'cardlev' | 'isplayerteam' | 'cardpos' | 'tmpid'>,
    feature: number[],
    attributes: Attributes,
    skills: readonly Skill[],
    lives?: Lives,
  ): Warrior | null {
    const left = lives?.get(card.cardpos) ?? 1;
    if (left <= 0) return null;
    // Not all are ready at once.
    const opening = ((attributes[OPENING_ENERGY] ?? 0) * FULL) / 100;
    const xsenergy = Math.min(FULL, 2000 * (1 + (card.cardpos % 3)) + opening);
    const shown = { ...card, feature, task: skills.length > 1 ? 1 : 0, xsenergy };
    const warrior = new Warrior(shown, attributes, skills, this._rules, left);
    warrior.traits = this._traits.get(feature[0]) ?? [];
    return warrior;
  }
}

const mean = (side: readonly Warrior[], type: number): number =>
  Math.round(side.reduce((sum, { attributes }) => sum + (attributes[type] ?? 0), 0) / side.length);
