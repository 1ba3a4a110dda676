import type { Person, Player } from '#sample';
import { contestField, countDuel, isPlayer, newsOf, toBytes } from '#sample';
import { MapActType } from '../../Others/MapActType';
import { DEFENCE, FIGHTS } from '../ladderRules';
import type { Climber } from './Climber';
import { SCORE } from './Climber';
import type { Report, Rungs } from './Rungs';
import { same } from './Rungs';

const ACT = MapActType.LADDER;
/** What a challenge brings, won or lost. */
const GAINS = [20, 60];
/** Codes of "31.23". */
const Refusal = { EC_MISMATCH: 2, EC_NODATA: 3, EC_NOTIME: 4, EC_FORMATION: 9 } as const;

/** Fights for a place on the ladder. */
export class Challenges {
  readonly news = newsOf(this._player, '31.29');

  constructor(
    private readonly _player: Player,
    private readonly _rungs: Rungs,
    private readonly _climber: Climber,
  ) {}

  fight(rank: number, id: Person['id']) {
    const player = this._player;
    const rungs = this._rungs;
    const climber = this._climber;
    const { order } = rungs.now();
    const target = order.find((each) => same(each.id, id));
    const refuse = (thecode: number) => player.send('31.23', { thecode });
    if (!target || target === player) return refuse(Refusal.EC_NODATA);
    // Only those whom the player was shown.
    if (order[rank] !== target || !climber.targets.includes(target)) {
      climber.renewTargets();
      return refuse(Refusal.EC_MISMATCH);
    }
    if (!player.teams[0].infos.length) return refuse(Refusal.EC_FORMATION);
    if (climber.today.fighttime >= FIGHTS + climber.today.fightbuytime) return refuse(Refusal.EC_NOTIME);
    climber.today.fighttime++;
    const myoldrank = rungs.rankOf(player.id);
    // Ids above 0 are players', whose names show a server.
    const against = isPlayer(target) ? target : { ...target, id: -Number(target.id) };
    const { record, win } = player.battle({ insid: contestField(ACT), against, theirTeam: DEFENCE });
    const mine = order.indexOf(player);
    const theirs = order.indexOf(target);
    if (win && (mine < 0 || mine > theirs)) {
      if (mine >= 0) order[mine] = target;
      else order.splice(theirs + 1, 0, target);
      order[theirs] = player;
    }
    const mynewrank = rungs.rankOf(player.id);
    climber.best = climber.best < 0 ? mynewrank : Math.min(climber.best, mynewrank);
    const report = {
      attacker: this._sideOf(player, myoldrank),
      target: this._sideOf(target, rank),
      attackerwin: win,
      thetime: player.now,
      recordid: player.lastFights[0].id,
    };
    this._note(report, ...[player, target].filter(isPlayer));
    if (isPlayer(target)) {
      climber.tellRecords(target);
      this.news.tell(target);
    }
    countDuel(player, win);
    player.did('ladderFight');
    const prizeitem = player.earn(`${SCORE}_${GAINS[Number(win)]}`);
    player.send('31.23', {
      thecode: 0,
      fightresult: record,
      myoldrank,
      mynewrank,
      targetrank: rank,
      targetLevel: target.level,
      targetoldrank: rank,
      targetnewrank: rungs.rankOf(target.id),
      prizeitem: prizeitem.map(({ itemid, itemcount }) => ({ itemid, itemcount })),
      ...(isPlayer(target) ? { targetonlyid: target.id } : { targetbotid: Number(target.id) }),
    });
    climber.choose();
    climber.tell();
  }

  private _note(report: Report, ...people: readonly Player[]) {
    for (const { id } of people)
      this._rungs.shared.records.set(
        `${id}`,
        [report, ...(this._rungs.shared.records.get(`${id}`) ?? [])].slice(0, 20),
      );
  }

  private _sideOf(person: Person, rankbefore: number) {
    return {
      ...this._rungs.idsOf(person),
      name: toBytes(person.name),
      headid: this._rungs.lookOf(person),
      headframeid: person.frame,
      level: person.level,
      rank: this._rungs.rankOf(person.id),
      rankbefore,
    };
  }
}
