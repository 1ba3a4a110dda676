/*
 * Answers what is asked about others in the arena: the ranking, a look at one of them, and
 * worship. It keeps no standing of its own, but reads the contest and today's worships from
 * ArenaSeason and finds people through ArenaFights. People are compared by keyOf, as text, so that
 * robots and players can share one list.
 */
import type { Person, Player } from '#sample';
import { isPlayer, lookOfPerson, robotRow, simpleInfo } from '#sample';
import type { ArenaFights } from './ArenaFights';
import { keyOf } from './ArenaFights';
import type { ArenaSeason } from './ArenaSeason';
import { FIRST } from './ArenaSeason';

/** What worship brings. */
const WORSHIP = '701007_10';

/** The best of the season, whom others worship. */
export class ArenaBoard {
  /**
   * Reads a constructor parameter, so parameters must be assigned before the fields are set up.
   */
  private readonly _contest = this._standing.contest;
  /**
   * Written under the id that the client sends and read under keyOf; both have to give the same
   * text.
   */
  private readonly _worships = this._player.shared('arena worships', () => new Map<string, number>());

  constructor(
    private readonly _player: Player,
    private readonly _standing: ArenaSeason,
    private readonly _fights: ArenaFights,
  ) {}

  worship(id: Person['id']) {
    const player = this._player;
    const isTop = this._contest.list.slice(0, 3).some(({ person }) => keyOf(person) === `${id}`);
    // Code 2 refuses those outside the first three and the player themself, code 1 a second
    // worship on the same day.
    if (!isTop || `${id}` === `${player.id}`) return player.send('16.20', { thecode: 2 });
    if (this._standing.today.worshipped.has(`${id}`)) return player.send('16.20', { thecode: 1 });
    this._standing.today.worshipped.add(`${id}`);
    this._worships.set(`${id}`, (this._worships.get(`${id}`) ?? 0) + 1);
    player.send('16.20', { targetonlyid: id, prizeitems: player.gain(WORSHIP) });
  }

  /**
   * Sends at most 50 rows without a number for their place, so their order must stay that of the
   * contest.
   */
  tellRanks(): void {
    const infos = this._contest.list.slice(0, 50).map((each) => {
      const { person } = each;
      const look = lookOfPerson(person);
      return {
        name: person.name,
        fightscore: person.power,
        racepoint: each.points,
        headId: look,
        bodyId: person.body ?? look,
        headframe: person.frame,
        titleId: person.title,
        ...(isPlayer(person) ? { onlyid: person.id } : { botid: robotRow(person) }),
        worship: this._worships.get(keyOf(person)) ?? 0,
      };
    });
    this._player.send('16.10', {
      infos,
      onlyids: [...this._standing.today.worshipped],
      myscore: this._contest.find(this._player.id)?.points ?? FIRST,
    });
  }

  /**
   * The player themself is left out by find, so asking for one's own id is answered with code 1.
   */
  tellDetail(id: Person['id']) {
    const target = this._fights.find(id);
    if (!target) return this._player.send('16.12', { thecode: 1 });
    const { person } = target;
    const info = isPlayer(person) ? { targetinfo: { simpleinfo: simpleInfo(person) } } : { botid: robotRow(person) };
    this._player.send('16.12', { targetname: person.name, ...info });
  }
}
