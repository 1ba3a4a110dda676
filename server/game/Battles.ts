import type { Answer } from '#game';
import type { Army } from '../battle/Army';
import type { Bonus, Outcome, OwnLine, Settled, StoredFight, Terms } from '../battleTypes';
import { archiveOf } from '../contests/Archive';
import { guardsOf } from '../heroes/guardScore';
import { asList } from '../lists';
import type { Person } from '../Player';
import { joinedPlaces } from './joinedPlaces';
import type { Result, Wish } from './Playback';
import { Playback } from './Playback';
import type { Realm } from './Realm';
import type { Role } from './Role';

type FightRecord = Answer<'7.11'>;

/** Battles that are kept. */
const STORED = 20;
/** A code of "7.13". */
const NO_RESULT = 1;

/** A player's battles: fought at once, then played by the client, one at a time. */
export class Battles {
  /** The latest first. */
  last: readonly StoredFight[] = [];
  private readonly _playback = new Playback();
  /** The request that is being answered. */
  private _wish: Wish | null = null;

  constructor(
    private readonly _realm: Realm,
    private readonly _owner: Role,
  ) {}

  fight(terms: Terms): Outcome {
    const { against, bonus, by, insid, isPublic, isShow, joins = [], line, lives, statuses, team = 0 } = terms;
    const own = joinedBy(by ? armyOf(by, team, bonus) : this._owner.army(team, bonus, line), joins);
    const foe = against && armyOf(against, terms.theirTeam, undefined, terms.theirLine);
    const ids = new Map(own.fighters.map(({ hero, place }) => [place, hero.cardonlyid ?? 0]));
    const left = lives && new Map(Array.from(ids, ([place, id]) => [place, lives.get(id) ?? 1]));
    this._owner.unseen.fought();
    const fought = this._realm.rules.fights.fight(insid, { ...own, statuses }, foe, left, terms);
    const { record } = fought;
    const stored = { id: this._realm.nextId(), time: this._owner.now, record };
    // Reports of contests lead to them, days later.
    if (isPublic || against) archiveOf(this._owner).keep(stored);
    if (!isPublic && !isShow) this.last = [stored, ...this.last].slice(0, STORED);
    const after = Array.from(fought.lives, ([place, share]) => [ids.get(place) ?? 0, share] as const);
    return { ...fought, id: stored.id, win: !!record.win, lives: new Map([...(lives ?? []), ...after]) };
  }

  // --- As the client plays them

  play(fights: readonly FightRecord[], settle: (win: boolean, givesUp: boolean) => Settled): void {
    const win = fights.every((record) => record.win);
    const { insid = 0 } = fights.at(-1) ?? {};
    const begun = this._owner.found();
    this._end();
    this._playback.begin({
      insid,
      wish: this._wish,
      began: this._owner.now,
      settle: (givesUp = false) => {
        const settled = settle(win, givesUp);
        if (settled.items) this._owner.gain(settled.items);
        return { ...settled, found: [...begun, ...this._owner.found()], result: { win, ...settled.result } };
      },
    });
  }

  /**
   * A request has come: true when it is a second tap, as the answer to the first one is on the way. Any later one means that the
   * player has left the battle.
   */
  isRepeated(wish: Wish): boolean {
    this._wish = wish;
    if (!this._playback.isFrom(wish)) return false;
    if (this._playback.isYoung(this._owner.now)) return true;
    this._end();
    return false;
  }

  /** The client has played it, or gives it up. */
  tellResult(givesUp: boolean): void {
    this._tell(this._playback.take(givesUp) ?? { insid: 0, result: { thecode: NO_RESULT } });
  }

  /** The player has gone. */
  leave(): void {
    this._playback.leave();
  }

  /** The player is back. */
  comeIn(): void {
    this._playback.comeIn();
  }

  /** The player has left the battle before: what it brought is theirs, and they hear of it. */
  private _end(): void {
    const result = this._playback.overtake();
    if (result) this._tell(result);
  }

  private _tell({ found = [], insid, items = '', result, tell }: Result): void {
    tell?.();
    const all = [...asList(items), ...(result?.items ?? []), ...found];
    this._owner.send('7.13', { insid, ...result, items: all });
  }
}

/** Borrowed heroes fight in the places of others. */
function joinedBy(army: Army, joins: NonNullable<Terms['joins']>): Army {
  const levels = new Map(army.fighters.map(({ hero, place }) => [place, hero.lev]));
  const places = joinedPlaces(levels, joins.length);
  const staying = army.fighters.filter(({ place }) => !places.includes(place));
  const joined = places.map((place, i) => ({ hero: joins[i], place, bonus: joins[i].bonus, power: joins[i].power }));
  return { ...army, fighters: [...staying, ...joined] };
}

const isRole = (person: Person): person is Role => 'army' in person;

/** Robots are as strong as they say; others too, whose heroes aren't known in full. */
export function armyOf(person: Person, team?: number, bonus?: Bonus, line?: OwnLine): Army {
  if (isRole(person)) return person.army(team, bonus, line);
  const { array, calls, frame, id, level, look, name, power } = person;
  return {
    id,
    name,
    level,
    power,
    isLevelled: power > 0,
    fighters: person.fighters.map((hero) => ({
      hero,
      place: hero.postype,
      bonus: hero.bonus ?? person.bonus ?? bonus,
    })),
    look,
    frame,
    array,
    calls,
    atHome: () => guardsOf(person),
  };
}
