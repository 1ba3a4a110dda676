/*
 * Plays the server's part in a challenge: checks it, fights the series, settles the points and
 * sends the results. `fight` leads through all of it and `_series` decides the single bouts.
 * Places, points and targets live in the `RingStand`, the prizes in `RingCards`; both are shared
 * with the other requests of the same player. The messages for the bouts go out before the answer
 * to the challenge, and the cards follow after it.
 */
import type { Person, Player } from '#sample';
import { contestField, countDuel, isGone, isPlayer, newsOf, robotOf, simpleInfo, toBytes } from '#sample';
import { MapActType } from '../../Others/MapActType';
import { ATTACK, DEFENCE, FREE, TICKET } from '../ringRules';
import type { RingCards } from './RingCards';
import type { RingStand } from './RingStand';

const ACT = MapActType.CS_ARENA;
/**
 * Two wins decide a series, so the third bout may never be fought.
 */
const TO_WIN = 2;

/** Series of three fights for a place in the ring. */
export class RingFights {
  /**
   * Tells a player that somebody has fought them; the sample also hooks its `login` in.
   */
  readonly news = newsOf(this._player, '31.12');

  constructor(
    private readonly _player: Player,
    private readonly _stand: RingStand,
    private readonly _cards: RingCards,
  ) {}

  fight(id: Person['id']) {
    const player = this._player;
    const stand = this._stand;
    // Only those whom the player was shown.
    const target = stand.targets.find(({ person }) => `${person.id}` === `${id}` && !isGone(person));
    const refuse = (thecode: number) => player.send('31.7', { thecode });
    // Payment is the last check, so a challenge refused for another reason costs no ticket.
    if (!stand.contest.season.isOpen) return refuse(6);
    if (!target) {
      // 3 if the opponent is still in the contest but was not on offer, 2 if unknown; either way
      // new targets are sent.
      refuse(stand.contest.find(id) ? 3 : 2);
      stand.renewTargets();
      return;
    }
    if (!player.teams[ATTACK[0]].infos.length) return refuse(4);
    // Only a series beyond the free ones of the day costs a ticket.
    if (stand.today.fighttime >= player.setting(FREE) && !player.pay(`${player.setting(TICKET)}_1`)) return refuse(5);
    const own = stand.contest.join(player);
    // Both old scores are noted before `settle`, which changes `points` on the contestants
    // themselves.
    const mypointold = own.points;
    const targetpointold = target.points;
    // Two series within the same second still get different ids, such as 1000 + 3 and 1000 + 4.
    const resultid = player.now + stand.fought;
    const { fightids, win } = this._series(target.person, resultid);
    stand.contest.settle(own, target, win);
    stand.today.fighttime++;
    stand.fought++;
    const myrank = stand.standing;
    // -1 stands for no place yet and must not win the `Math.min`.
    stand.best = stand.best > 0 ? Math.min(stand.best, myrank) : myrank;
    const { person } = target;
    const report = {
      thetime: player.now,
      fightids,
      win,
      player1: this._sideOf(player, own.points),
      player2: this._sideOf(person, target.points),
    };
    // Robots are left out: only players keep reports.
    stand.contest.note(report, ...[player, person].filter(isPlayer));
    if (isPlayer(person)) this.news.tell(person);
    countDuel(player, win);
    player.send('31.16', stand.today);
    player.send('31.11', { newrec: stand.rec() });
    // Chosen after the points were settled, so the new targets suit the new place.
    stand.choose();
    player.send('31.7', {
      resultid,
      myrank,
      myfighttime: stand.fought,
      mypointold,
      mypointnew: own.points,
      myfinalwin: win,
      targetpointold,
      targetpointnew: target.points,
      ...(isPlayer(person) ? { simpletarget: simpleInfo(person) } : { targetbotid: Number(person.id) }),
    });
    this._cards.drawPrizes(resultid);
    stand.tellTargets();
  }

  /** Gives who has won, and tells of each fight. */
  private _series(target: Person, resultid: number) {
    const player = this._player;
    const won = [0, 0];
    const fightids: number[] = [];
    for (const [i, team] of ATTACK.entries()) {
      if (Math.max(...won) === TO_WIN) break;
      // A robot has a row with a line-up and strength for each bout; a player has none and is
      // fought as they are.
      const row = this._stand.rowOf(target);
      const power = row?.[`阵容${i + 1}战力|d` as '阵容1战力|d'] ?? 0;
      const against = row ? robotOf({ ...target, power, team: row[`阵容${i + 1}|s` as '阵容1|s'] }) : target;
      if (!player.teams[team].infos.length || !against.fighters.length) {
        // An empty line-up of one's own loses, even if the other side is empty too. Such a bout is
        // told with 0 for a win or 2 for a loss, has no record and leaves no id.
        const wins = player.teams[team].infos.length > 0;
        won[wins ? 0 : 1]++;
        player.send('31.8', { resultid, fresult: { resulttype: wins ? 0 : 2 } });
        continue;
      }
      const { record, win } = player.battle({ insid: contestField(ACT), team, against, theirTeam: DEFENCE[i] });
      won[win ? 0 : 1]++;
      fightids.push(player.lastFights[0].id);
      player.send('31.8', { resultid, fresult: { resulttype: 1, fightresult: record } });
    }
    // Filled up to three with zeros: bouts 11 and 12 give 11, 12, 0.
    return { win: won[0] > won[1], fightids: [...fightids, 0, 0, 0].slice(0, ATTACK.length) };
  }

  private _sideOf(person: Person, finalpoint: number) {
    return {
      name: toBytes(person.name),
      finalpoint,
      lev: person.level,
      ...(isPlayer(person)
        ? { onlyid: person.id, headid: person.look, headframeid: person.frame }
        : { botid: Number(person.id) }),
    };
  }
}
