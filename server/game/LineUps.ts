import type { pbFormationTeam } from '#netData';
import type { Army, Fighter } from '../battle/Army';
import type { Bonus, Caster, OwnLine } from '../battleTypes';
import { guardScore } from '../heroes/guardScore';
import type { Heroes } from './Heroes';
import type { Realm } from './Realm';
import type { Role } from './Role';
import type { Samples } from './Samples';

const TEAMS = 35;
/** Those of the map war are numbered from 100001 on: here they follow the others. */
const WAR_TEAMS = 5;
const WAR = 100_000;
const placeOf = (type: number): number => (type > WAR ? TEAMS + type - WAR - 1 : type);

/** What was found out about heroes, by `cardonlyid`: most stand in several line-ups. */
type Known = Map<number, Omit<Fighter, 'place'>>;

/** A player's line-ups, and how strong they are. */
export class LineUps {
  /** By type, those of the map war last. */
  readonly teams: pbFormationTeam[] = Array.from({ length: TEAMS + WAR_TEAMS }, emptyTeam);

  constructor(
    private readonly _realm: Realm,
    private readonly _owner: Role,
    private readonly _heroes: Heroes,
    private readonly _samples: Samples,
  ) {}

  /** By type. */
  update(changes: ReadonlyMap<number, Partial<pbFormationTeam>>): void {
    for (const [type, change] of changes) {
      const place = placeOf(type);
      this.teams[place] = this._scored({ ...this.teams[place], ...change });
    }
    if (changes.size) this.tell();
  }

  /** These heroes are gone. */
  drop(cardonlyids: readonly number[]): void {
    this._change(({ infos }) => {
      const left = infos.filter(({ cardonlyid }) => !cardonlyids.includes(cardonlyid));
      return left.length < infos.length && { infos: left };
    });
  }

  /** Those with this hero are scored anew. */
  scoreWith(hero: number): void {
    this._change(({ infos }) => infos.some(({ cardonlyid }) => cardonlyid === hero) && {});
  }

  scoreAll(): void {
    const known: Known = new Map();
    this.teams.forEach((team, place) => {
      if (team.infos.length) this.teams[place] = this._scored(team, known);
    });
  }

  /** The player hears of it when any of them has become stronger or weaker. */
  weigh(): void {
    const before = this.teams.map(({ fightscore }) => fightscore);
    this.scoreAll();
    if (this.teams.some(({ fightscore }, place) => fightscore !== before[place])) this.tell();
  }

  tell(): void {
    this._owner.send('7.1', { teams: this.teams, zhenfalev: this._owner.arrayLevel });
  }

  /** Changes many of them, and tells all at once. False leaves one as it is. */
  private _change(changeOf: (team: pbFormationTeam) => Partial<pbFormationTeam> | false): void {
    const known: Known = new Map();
    let isChanged = false;
    this.teams.forEach((team, place) => {
      const change = changeOf(team);
      if (!change) return;
      this.teams[place] = this._scored({ ...team, ...change }, known);
      isChanged = true;
    });
    if (isChanged) this.tell();
  }

  private _scored(team: pbFormationTeam, known: Known = new Map()): pbFormationTeam {
    const fighters = team.infos.flatMap(({ cardonlyid, postype: place }): Fighter[] => {
      const hero = this._heroes.all.get(cardonlyid);
      if (!hero) return [];
      const fighter = known.get(cardonlyid) ?? { hero: this._heroes.lifted(hero), bonus: this._heroes.bonusOf(hero) };
      known.set(cardonlyid, fighter);
      return [{ ...fighter, place }];
    });
    const array = { type: team.zhenfatype, level: this._owner.arrayLevel };
    return { ...team, fightscore: this._realm.rules.fights.strengthOf({ fighters, array }) };
  }

  // --- In battle

  /** One of them as it fights; the main one if that is empty. `line` fights in place of a stored one. */
  army(type = 0, more: Bonus = {}, line?: OwnLine): Army {
    const own = this.teams[placeOf(type)];
    const stored = own?.infos.length ? own : this.teams[0];
    const team = line ?? stored;
    const { beautyplan = -1, godweapons, guardianspiritid = -1, zhenfatype = 0 } = team;
    const { pos1 = 0, pos2 = 0, pos3 = 0 } = godweapons ?? {};
    const { arrayLevel, frame, id, level, look, name } = this._owner;
    const [guard] = this._samples.with('guards').flatMap((sample) => sample.guards?.(guardianspiritid) ?? []);
    const casts = this._samples.with('casts').map((sample) => sample.casts?.([pos1, pos2, pos3]));
    return {
      id,
      level,
      look,
      frame,
      name,
      fighters: this._fightersOf(team, more, line),
      array: { type: zhenfatype, level: arrayLevel },
      calls: this._owner.callsOf(),
      guard,
      companions: this._samples.with('accompanies').flatMap((sample) => sample.accompanies?.(beautyplan) ?? []),
      caster: Object.assign({ look: 0, arts: [] } satisfies Caster, ...casts),
      // What isn't stored has no score yet: the battle counts it.
      power: line ? 0 : Number(stored.fightscore),
      atHome: () => guardScore(this._owner),
    };
  }

  private _fightersOf({ infos }: Pick<OwnLine, 'infos'>, more: Bonus, line?: OwnLine): Fighter[] {
    return infos.flatMap(({ cardonlyid, postype: place }): Fighter[] => {
      const guest = line?.guests?.get(cardonlyid);
      if (guest) {
        const given = line?.bonusFor?.(guest.cardid) ?? more;
        const attrs = [guest.bonus?.attrs, given.attrs].filter(Boolean).join('|');
        const skills = [...(guest.bonus?.skills ?? []), ...(given.skills ?? [])];
        return [{ hero: guest, place, power: guest.power, bonus: { ...guest.bonus, ...given, attrs, skills } }];
      }
      const hero = this._heroes.all.get(cardonlyid);
      if (!hero) return [];
      const own = this._heroes.bonusOf(hero);
      const given = line?.bonusFor?.(hero.cardid);
      const attrs = [own.attrs, more.attrs, given?.attrs].filter(Boolean).join('|');
      const skills = [...own.skills, ...(more.skills ?? []), ...(given?.skills ?? [])];
      return [{ hero: this._heroes.lifted(hero), place, bonus: { ...own, attrs, skills } }];
    });
  }
}

function emptyTeam(): pbFormationTeam {
  return {
    fightscore: 0,
    ishide: false,
    infos: [],
    zhenfatype: 0,
    selectedbeautys: [],
    beautyplan: 0,
    godweapons: null,
    guardianspiritid: -1,
  };
}
