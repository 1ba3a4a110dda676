/*
 * Draws a rival for the player and fights a series against them. `match` leaves its choice in
 * `stand.foe`, and `fight` takes it from there and clears it, so a new match must come before the
 * next fight. `fight` has `_series` play team against team, then moves the points, notes the
 * record and sends result and prizes. The stand is shared, so the points and counts changed here
 * are what its `tell` reports at the end.
 */
import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import { contestField, countDuel, isGone, isPlayer, oneOf, stakeOf } from '#sample';
import { MapActType } from '../../Others/MapActType';
import { TRIES, ZhuwangRet } from '../zhuwangRules';
import type { Record, TunedStand } from './TunedStand';

const ACT = MapActType.ZHUWANG;
/** Who is found stands among so many who are nearest. */
const NEAR = 8;
const STAKES = { usual: 22, least: 10, most: 40 };
/** The loser gives this share of it. */
const LOST = 0.7;

/** Finds rivals for a player, and has the lent armies fight. */
export class TunedFights {
  constructor(
    private readonly _player: Player,
    private readonly _stand: TunedStand,
  ) {}

  match() {
    const stand = this._stand;
    if (!stand.contest.season.isOpen) return stand.refuse(ZhuwangRet.RESTS);
    // Leaving out the present rival makes a new search bring someone else. If nobody else is
    // there, `foe` becomes null and the old rival is gone too.
    const near = stand.contest.list
      .filter(({ person }) => person !== this._player && person !== stand.foe?.person)
      .sort((a, b) => Math.abs(a.points - stand.points) - Math.abs(b.points - stand.points))
      .slice(0, NEAR);
    stand.foe = oneOf(near) ?? null;
    if (!stand.foe) return stand.refuse(ZhuwangRet.NOBODY);
    const { person } = stand.foe;
    this._player.send('65.3', {
      player: stand.infoOf(stand.foe),
      teams: stand.armies.told(person, stand.setupOf(person), stand.tierOf(stand.points)),
    });
  }

  fight() {
    const player = this._player;
    const stand = this._stand;
    const rival = stand.foe;
    if (!stand.contest.season.isOpen) return stand.refuse(ZhuwangRet.RESTS);
    if (!rival || isGone(rival.person)) return stand.refuse(ZhuwangRet.NOBODY);
    if (stand.today.fights >= player.setting(TRIES)) return stand.refuse(ZhuwangRet.NO_TRY);
    // Cleared after the checks, so a refused fight keeps its rival.
    stand.foe = null;
    // Taken before the points change: the prizes are those of the tier in which the series was
    // fought, even if the win leads into the next one.
    const tier = stand.tierOf(stand.points);
    const { details, fights, win } = this._series(rival.person);
    const oldVal = stand.points;
    const stake = stakeOf(STAKES, win, (rival.points - stand.points) / 25);
    // A stake of 22 costs a loser round(15.4) = 15 points. From 5 points the result is 0, and
    // `nVal` then says -5, not -15.
    stand.points = Math.max(0, stand.points + (win ? stake : -Math.round(stake * LOST)));
    const own = stand.contest.join(player);
    own.points = stand.points;
    stand.today.fights++;
    if (win) stand.today.wins++;
    // Here a `winside` of 0 is a won series, while the entries of `details` write 1 for a won
    // fight.
    const record = {
      dTime: player.now,
      winside: win ? 0 : 1,
      nVal: stand.points - oldVal,
      details,
      leftInfo: stand.infoOf(own),
      rightInfo: stand.infoOf(rival),
    };
    stand.contest.note(record, ...[player, rival.person].filter(isPlayer));
    countDuel(player, win);
    const prizes = player.earn(tier[win ? '获胜奖励|s' : '失败奖励|s']);
    player.send('65.4', {
      win,
      oldVal,
      newVal: stand.points,
      prizes,
      fights,
      foe: stand.infoOf(rival),
      ...stand.welcome(),
    });
    // Comes after `welcome()`, which may have raised the highest tier that is told here.
    stand.tell();
  }

  /** Both fight as the challenger's tier has it. */
  private _series(rival: Person) {
    const player = this._player;
    const stand = this._stand;
    const tier = stand.tierOf(stand.points);
    const count = tier['队伍数量|d'];
    const won = [0, 0];
    const fights: Answer<'7.11'>[] = [];
    const details: NonNullable<Record['details']>[number][] = [];
    // Ends once a side has more than half: with three teams, 2:0 leaves out the third fight. With
    // two teams 1:1 is possible, and then the challenger doesn't win.
    for (let i = 0; i < count && Math.max(...won) <= count / 2; i++) {
      const by = stand.armies.army(player, stand.setupOf(player), i, tier);
      const against = stand.armies.army(rival, stand.setupOf(rival), i, tier);
      const { record, win } = player.battle({ insid: contestField(ACT), by, against });
      const sideOf = ({ fighters }: Person, scoreVal = record.leftfightscore) => ({
        group: i + 1,
        ids: fighters.map(({ cardid }) => cardid),
        scoreVal,
      });
      won[win ? 0 : 1]++;
      fights.push(record);
      // The id is read in the same round, before the next battle can add another fight.
      details.push({
        fightId: player.lastFights[0].id,
        winside: win ? 1 : 0,
        isbot: !isPlayer(rival),
        leftInfo: sideOf(by),
        rightinfo: sideOf(against, record.rightfightscore),
        round: record.newroundsize,
      });
    }
    return { details, fights, win: won[0] > won[1] };
  }
}
