import type { Book } from '../game/Book';
import type { Passive } from './passives';
import { passivesIn } from './passives';

/** Whom a skill meets. */
export type Aim =
  'one' | 'low' | 'two' | 'three' | 'front' | 'back' | 'col' | 'foes' | 'self' | 'ally' | 'allies' | 'ownFront';

/** A status that a skill brings. */
interface Brought {
  readonly id: number;
  readonly level: number;
  /** Who gets it, where that isn't whom the skill meets. */
  readonly whom?: Aim;
  /** How likely it is, 0 to 1; undefined where the description says nothing of it. */
  readonly chance?: number;
}

export interface Skill {
  readonly id: number;
  readonly level: number;
  readonly aim: Aim;
  /** Percent of the caster's attack. */
  readonly power: number;
  readonly heals: boolean;
  readonly statuses: readonly Brought[];
  readonly cooldown: number;
  /** What an attack heals besides, or a healer's art strikes. */
  readonly also?: Skill;
  /** The first percentage in its description, as a share. */
  readonly share: number;
  /** Its owner acts for it; others work by themselves. */
  readonly isCast: boolean;
}

interface Status {
  readonly rounds: number;
  /** The number in its description, as a share. */
  readonly rate: number;
}

/** The state of an immortal, and how long it lasts. */
export interface Ascent {
  readonly id: number;
  readonly level: number;
  readonly rounds: number;
}

/** What a skill does all by itself. */
interface Gifts {
  /** "24_36|6_360", as long as the battle lasts. */
  readonly attrs: string;
  /** With these its hero enters. */
  readonly statuses: Skill['statuses'];
  readonly ascent: Ascent | null;
}
/** How skills begin that help their hero as it enters. */
const ENTERS = '入场时，自身';
/** How those tell for how long that make immortals. */
const ASCENDS = /气血首次低于一半时，进入\D+(\d+)回合/;

/** Skills and statuses as battles count with them. */
export class BattleRules {
  private readonly _skills = new Map<string, Skill>();
  private readonly _statuses = new Map<string, Status>();
  /** Combat power that each skill gives its hero. */
  private readonly _bonuses = new Map<string, number>();
  private readonly _gifts = new Map<string, Gifts>();
  private readonly _words = new Map<string, string>();
  private readonly _passives = new Map<string, readonly Passive[]>();

  constructor(book: Book) {
    const names = new Map(book.table('mydb_status_tbl').map((row) => [row['状态id|d'], row['状态名称|s']]));
    for (const row of book.table('mydb_skillinfo_tbl')) {
      const id = row['id|d'];
      const level = row['level|d'];
      this._bonuses.set(`${id}_${level}`, row['bonusCP|d']);
      const aim = row['target|s'] as Aim;
      const statuses = row['showBuff|s'].split('|').flatMap((entry): Brought[] => {
        const [status, statusLevel] = entry.split('_').map(Number);
        if (!status) return [];
        const { chance, whom } = termsOf(names.get(status) ?? '', row['desc|s']);
        return [{ id: status, level: statusLevel || 1, whom: whom === aim ? undefined : whom, chance }];
      });
      if (!row['castMotion|s']) this._words.set(`${id}_${level}`, row['desc|s']);
      // Without attributes of their own, passive skills say all that they do.
      const enters = row['attrs|s'] !== '' && row['desc|s'].startsWith(ENTERS);
      const rounds = Number(ASCENDS.exec(row['desc|s'])?.[1] ?? 0);
      this._gifts.set(`${id}_${level}`, {
        attrs: row['attrs|s'],
        statuses: enters ? statuses : [],
        ascent: rounds && statuses.length ? { ...statuses[0], rounds } : null,
      });
      const skill: Skill = {
        id,
        level,
        aim,
        power: row['power|d'],
        cooldown: row['cd|d'],
        heals: row['isPositive|d'] === 1,
        statuses,
        isCast: row['castMotion|s'] !== '',
        share: percentOf(row['desc|s']),
      };
      this._skills.set(`${id}_${level}`, { ...skill, also: otherHalf(skill, row['desc|s']) });
    }
    for (const row of book.table('mydb_status_tbl')) {
      const rate = percentOf(row['状态文字说明|s']);
      this._statuses.set(`${row['状态id|d']}_${row['状态等级|d']}`, { rounds: row['持续回合|d'], rate });
    }
  }

  skill(id: number, level: number): Skill | undefined {
    const skill = this._skills.get(`${id}_${level}`) ?? this._skills.get(`${id}_1`);
    return skill?.isCast ? skill : undefined;
  }

  /** One that works by itself. */
  quietSkill(id: number, level: number): Skill | undefined {
    return this._skills.get(`${id}_${level}`);
  }

  /** What a skill does that works by itself. */
  passivesOf(id: number, level: number): readonly Passive[] {
    const key = `${id}_${level}`;
    const known =
      this._passives.get(key) ?? passivesIn(this._words.get(key) ?? '', this._skills.get(key)?.statuses ?? []);
    this._passives.set(key, known);
    return known;
  }

  bonusOf(id: number, level: number): number {
    return this._bonuses.get(`${id}_${level}`) ?? 0;
  }

  giftsOf(id: number, level: number): Gifts {
    return this._gifts.get(`${id}_${level}`) ?? { attrs: '', statuses: [], ascent: null };
  }

  status(id: number, level: number): Status {
    return this._statuses.get(`${id}_${level}`) ?? { rounds: 1, rate: 0 };
  }
}

/** Whom skills name beside those whom they meet. */
const people: Readonly<Record<string, Aim>> = { 自身: 'self', 我方全体: 'allies', 我方前排: 'ownFront' };
const PEOPLE = /自身|我方全体|我方前排|敌方|敌人/g;

/** Who gets a status is whom the description names last before it. */
function termsOf(status: string, words: string): Pick<Brought, 'whom' | 'chance'> {
  const before = words.slice(0, Math.max(0, words.indexOf(status)));
  const named = before.match(PEOPLE)?.at(-1) ?? '';
  const [, percent] = /有(\d+)%几率[^，]*$/.exec(before) ?? [];
  return { whom: people[named], chance: percent ? Number(percent) / 100 : undefined };
}

/** Arts that heal and strike meet others with each half. */
function otherHalf(skill: Skill, words: string): Skill | undefined {
  const [, healed = '', healing] = /为(\D+?)恢复攻击(\d+)%的气血/.exec(words) ?? [];
  const [, struck = '', harm] = /对(\D+?)造成攻击(\d+)%的伤害/.exec(words) ?? [];
  if (!healed || !struck) return undefined;
  const other = skill.heals ? { aim: met[struck], power: harm } : { aim: met[healed], power: healing };
  return { ...skill, aim: other.aim, power: Number(other.power), heals: !skill.heals, statuses: [] };
}
const met: Readonly<Record<string, Aim>> = {
  自身: 'self',
  气血最低的同伴: 'ally',
  我方全体: 'allies',
  一名敌人: 'one',
  敌方全体: 'foes',
};

const percentOf = (words: string): number => Number(/(\d+)%/.exec(words)?.[1] ?? 0) / 100;
