import type { Contestant, Person, Player } from '#sample';
import { asList, contestField, countDuel, isPlayer, newsOf, robotRow, simpleInfo, standOf } from '#sample';
import { MapActType } from '../../Others/MapActType';
import { TICKET } from '../ArenaCmd';
import { FREE } from '../arenaRules';
import type { ArenaSeason } from './ArenaSeason';
import { FIRST } from './ArenaSeason';

const ACT = MapActType.ARENA;
/** The line-up of who is attacked. */
const DEFENCE = 1;
const RIVALS = 5;
/** Seconds between two visits of a robot. */
const VISIT = 4 * 3600;
/** Visits that are made up for after the player was away. */
const MOST = 3;
/** Codes of "16.9". */
const Refusal = { NO_TRIES: 1, NOBODY: 3, SETTLING: 6 } as const;

/** What the client calls somebody: robots by their row. */
export const keyOf = (person: Person): string => `${robotRow(person) || person.id}`;

/** Fights for a place: those of the player, and those of robots against them. */
export class ArenaFights {
  private readonly _contest = this._standing.contest;
  readonly news = newsOf(this._player, '16.21');
  private _rivals: readonly Contestant[] = [];
  private _visited = this._player.now;

  constructor(
    private readonly _player: Player,
    private readonly _standing: ArenaSeason,
  ) {}

  find(id: Person['id']): Contestant | undefined {
    return this._contest.list.find(({ person }) => keyOf(person) === `${id}` && person.id !== this._player.id);
  }

  fight(id: Person['id']) {
    const player = this._player;
    const standing = this._standing;
    const target = this.find(id);
    if (!this._contest.season.isOpen) return this._refuse(Refusal.SETTLING);
    // Only those whom the player was shown.
    if (!target || !this._rivals.some(({ person }) => person.id === target.person.id))
      return this._refuse(Refusal.NOBODY);
    if (standing.today.fights >= player.setting(FREE) && !player.pay(`${TICKET}_1`))
      return this._refuse(Refusal.NO_TRIES);
    const oldrank = this._contest.placeOf(player);
    const own = this._contest.join(player);
    const { points: oldpoint } = own;
    const { record, win } = player.battle({
      insid: contestField(ACT),
      against: target.person,
      theirTeam: DEFENCE,
    });
    // Whoever watches it sees where both stood.
    const [leftracerank, rightracerank] = [player, target.person].map((person) => this._contest.placeOf(person));
    Object.assign(record, { leftracerank, rightracerank });
    this._contest.settle(own, target, win);
    standing.today.fights++;
    standing.season.fights++;
    const newrank = this._contest.placeOf(player);
    this._note(player, target.person, win);
    countDuel(player, win);
    // As it was promised before the fight.
    const prize = standing.rewardAt(oldrank)[win ? '挑战成功奖励|s' : '挑战失败奖励|s'];
    player.send('16.9', {
      win,
      targetname: target.person.name,
      fightresult: record,
      oldrank,
      newrank,
      oldpoint,
      newpoint: own.points,
      prizeitems: [...asList(prize), ...player.found()],
    });
    player.gain(prize);
  }

  /** Robots come to fight, too, also while the player is away. */
  receive(): void {
    const player = this._player;
    const _standing = this._standing;
    const own = this._contest.find(player.id);
    const due = Math.floor((player.now - this._visited) / VISIT);
    if (due <= 0) return;
    this._visited += due * VISIT;
    if (!own || !this._contest.season.isOpen) return;
    const guests = this._contest.rivalsOf(player, Math.min(MOST, due));
    for (const [i, guest] of guests.entries()) {
      if (isPlayer(guest.person)) continue;
      const { win } = player.battle({
        insid: contestField(ACT),
        by: guest.person,
        against: player,
        theirTeam: DEFENCE,
      });
      this._contest.settle(guest, own, win);
      this._note(guest.person, player, win, this._visited - (guests.length - 1 - i) * VISIT);
    }
  }

  /** The standing, and others to fight against. */
  show(): void {
    this._standing.settle();
    this._rivals = this._contest.rivalsOf(this._player, RIVALS);
    this._tell();
  }

  /** Keeps a fight for both, and tells who was attacked. */
  private _note(attacker: Person, defender: Person, win: boolean, thetime = this._player.now): void {
    const idOf = (person: Person) => (isPlayer(person) ? person.id : 0);
    const record = {
      myname: attacker.name,
      myonlyid: idOf(attacker),
      myrank: this._contest.placeOf(attacker),
      targetname: defender.name,
      targetonlyid: idOf(defender),
      targetrank: this._contest.placeOf(defender),
      thetime,
      win,
      fightid: this._player.lastFights[0].id,
    };
    this._contest.note(record, ...[attacker, defender].filter(isPlayer));
    if (isPlayer(defender)) this.news.tell(defender);
  }

  private _refuse(thecode: number): void {
    this._player.send('16.9', { thecode });
  }

  private _targetOf({ person, points }: Contestant) {
    return {
      name: person.name,
      racepoint: points,
      // Of the line-up that they have left here.
      fightscore: standOf(person, DEFENCE).power,
      ...(isPlayer(person)
        ? { onlyid: person.id, simpledisplayinfo: simpleInfo(person) }
        : { botid: robotRow(person) }),
    };
  }

  private _tell(): void {
    const standing = this._standing;
    const { begin, isOpen, left } = this._contest.season;
    this._player.send('16.7', {
      rankindex: this._contest.placeOf(this._player),
      racepoint: this._contest.find(this._player.id)?.points ?? FIRST,
      starttime: begin,
      lefttime: isOpen ? left : 0,
      leftbacksec: isOpen ? 0 : left,
      fighttime: standing.season.fights,
      dayfreetime: standing.today.fights,
      weekprizeindex: standing.season.boxes,
      targets: this._rivals.map((each) => this._targetOf(each)),
    });
  }
}
