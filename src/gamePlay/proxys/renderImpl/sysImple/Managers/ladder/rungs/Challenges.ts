import type { Person, Player } from '#sample';
import { countDuel, isPlayer } from '#sample';
import { DEFENCE, FIGHTS } from '../ladderRules';
import type { Climber } from './Climber';
import { SCORE } from './Climber';
import type { Rungs } from './Rungs';
import { asFoe, FIELD, same } from './Rungs';

/** What a challenge brings, won or lost. */
const GAINS = [20, 60];
/** Codes of "31.23". */
const Refusal = { EC_MISMATCH: 2, EC_NODATA: 3, EC_NOTIME: 4, EC_FORMATION: 9 } as const;

/** Fights for a place on the ladder. */
export class Challenges {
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
    const { id: fought, record, win } = player.battle({ insid: FIELD, against: asFoe(target), theirTeam: DEFENCE });
    if (win) rungs.take(rank, player);
    const mynewrank = rungs.rankOf(player.id);
    climber.best = climber.best < 0 ? mynewrank : Math.min(climber.best, mynewrank);
    rungs.reports.note(
      { person: player, rankbefore: myoldrank },
      { person: target, rankbefore: rank },
      { id: fought, win },
    );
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
}
