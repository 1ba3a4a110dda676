import type { Answer, Asked } from '#game';
import type { Person, Player, Row } from '#sample';
import { isPlayer } from '#sample';
import { giftsAt, LENT_QUALITY, MAX_TEAMS, PLACES, PREPARED, SLOTS } from './zhuwangRules';

type Tier = Row<'mydb_zhuwang_tbl'>;
type Team = Required<Pick<NonNullable<Asked<'65.1'>['teams']>[number], 'heroes' | 'arts'>>;
/** What somebody has set up. */
export interface Setup {
  teams: readonly Team[];
  /** Skills, by place. */
  arts: readonly number[];
}

const HEROES = 1_000_000;
const ART_LEVELS = ['绝学技能1等级|d', '绝学技能2等级|d', '绝学技能3等级|d'] as const;

/** Line-ups of lent heroes, as strong as a tier makes them. */
export class TunedArmies {
  /** Forms of the heroes that are lent, the lowest star first. */
  private readonly _forms = new Map<number, Row<'mydb_cardobj_tbl'>[]>();
  private readonly _qualities: ReadonlyMap<number, number>;
  private readonly _attrs: ReadonlyMap<string, string>;

  constructor(private readonly _anyone: Player) {
    for (const row of _anyone.table('mydb_cardobj_tbl'))
      if (row['品质|d'] >= LENT_QUALITY && row['是否投放|d'])
        this._forms.set(row['英雄标识|d'], [...(this._forms.get(row['英雄标识|d']) ?? []), row]);
    this._qualities = new Map(_anyone.table('mydb_juexue_tbl').map((row) => [row['技能ID|d'], row['技能品质|d']]));
    this._attrs = new Map(
      _anyone
        .table('mydb_skillinfo_tbl')
        .filter((row) => this._qualities.has(row['id|d']))
        .map((row) => [`${row['id|d']}_${row['level|d']}`, row['attrs|s']]),
    );
  }

  isLent(sign: number): boolean {
    return this._forms.has(sign);
  }
  isArt(skill: number): boolean {
    return this._qualities.has(skill);
  }
  /** Whether a slot of a team takes one of the prepared arts. */
  fits(slot: number, skill: number, tier: Tier): boolean {
    return !!tier[ART_LEVELS[slot]] && (this._qualities.get(skill) ?? Number.POSITIVE_INFINITY) <= SLOTS[slot];
  }

  /** Those that are lent, the strongest first. */
  private get _best(): readonly number[] {
    const [tier] = this._anyone.table('mydb_zhuwang_tbl').slice(-1);
    const alone = (sign: number): Setup => ({ teams: [{ heroes: [{ sign, pos: 0 }], arts: [] }], arts: [] });
    const worth = new Map(
      Array.from(this._forms.keys(), (sign) => [
        sign,
        this._anyone.strengthOf(this.army(this._anyone, alone(sign), 0, tier)),
      ]),
    );
    return [...worth.keys()].sort((a, b) => worth.get(b)! - worth.get(a)!);
  }

  /** The heroes of the player's main line-up come first, then the best that are lent. */
  begin({ fighters }: Player): Setup {
    const own = fighters.map(({ cardid }) => Math.floor(cardid / 100)).filter((sign) => this.isLent(sign));
    const signs = [...new Set([...own, ...this._best])];
    return {
      teams: Array.from({ length: MAX_TEAMS }, (_, i) => ({
        heroes: signs.slice(i * PLACES, (i + 1) * PLACES).map((sign, pos) => ({ sign, pos })),
        arts: SLOTS.map(() => 0),
      })),
      arts: [...this._qualities.keys()].slice(0, PREPARED),
    };
  }

  /** Teams that a tier opens may have given away all heroes while they were closed: the best that are free fill them. */
  filled(setup: Setup, count: number): Setup {
    const isMissing = ({ heroes }: Team, i: number): boolean => i < count && !heroes.length;
    if (!setup.teams.some(isMissing)) return setup;
    const taken = new Set(setup.teams.flatMap(({ heroes }) => heroes.map(({ sign }) => sign)));
    const free = this._best.filter((sign) => !taken.has(sign));
    setup.teams = setup.teams.map((team, i) =>
      isMissing(team, i) ? { ...team, heroes: free.splice(0, PLACES).map((sign, pos) => ({ sign, pos })) } : team,
    );
    return setup;
  }

  /** Robots have theirs from their row: "1001009_0|1002010_1". */
  ofRobot(row: Row<'mydb_zhuwangjiqiren_tbl_utf8'>): Setup {
    const texts = [row['刷怪信息1|s'], row['刷怪信息2|s'], row['刷怪信息3|s']];
    const teams = texts.map((text) => ({
      heroes: text.split('|').map((hero) => {
        const [foe, pos] = hero.split('_').map(Number);
        return { sign: foe - HEROES, pos };
      }),
      arts: [],
    }));
    return { teams, arts: [] };
  }

  /** One of somebody's teams, ready to fight. */
  army(person: Person, { arts, teams }: Setup, index: number, tier: Tier): Person {
    const { heroes, arts: chosen } = teams[index];
    const known = chosen.flatMap((place, slot) => {
      const skill = arts[place - 1];
      return skill && this.fits(slot, skill, tier) ? (this._attrs.get(`${skill}_${tier[ART_LEVELS[slot]]}`) ?? []) : [];
    });
    return {
      id: person.id,
      name: person.name,
      level: person.level,
      power: 0,
      fighters: heroes.flatMap(({ pos, sign }, i) => {
        const form = this._forms.get(sign)?.findLast((row) => row['星级|d'] <= tier['英雄星级|d']);
        const grown = { lev: tier['英雄等级|d'], insqua: tier['英雄阶级|d'], cardonlyid: i + 1 };
        return form ? [{ cardid: form['英雄ID|d'], postype: pos, ...grown }] : [];
      }),
      bonus: { attrs: [giftsAt(tier), ...known].filter(Boolean).join('|') },
      ...(isPlayer(person) && { look: person.look }),
    };
  }

  /** As "65.2" and "65.3" tell of it. */
  told(person: Person, setup: Setup, tier: Tier): NonNullable<Answer<'65.2'>['teams']> {
    return setup.teams.map(({ arts, heroes }, i) => ({
      arts: [...arts],
      heroes: [...heroes],
      scoreVal: Math.round(this._anyone.strengthOf(this.army(person, setup, i, tier))),
    }));
  }
}
