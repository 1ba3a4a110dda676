/*
 * Runs the fights of the ladder: a search stores a rival on the shared stand, and the fight uses
 * that rival up. A finished battle first moves the climb, then the player's entry in the contest,
 * then the deeds, and only after that are the record and the answers built, so they show the new
 * standing. Fights between robots among the masters take another path: they are made up by the
 * hour when asked for, and leave nothing but records. Refusals go out through the stand, before a
 * match of the day is spent.
 */
import type { Person, Player } from '#sample';
import {
  contestField,
  countDuel,
  displayOf,
  isGone,
  isPlayer,
  oneOf,
  pick as pickSome,
  shownLineUp,
  stakeOf,
  toBytes,
} from '#sample';
import { MapActType } from '../../Others/MapActType';
import { emDuanweiRet, KR_TEAM, MATCHES } from '../krRules';
import type { Fight, LadderStand, Side } from './LadderStand';

const ACT = MapActType.KINGS_ROAD;
/** Points for the shop, and others for the pass of the season. */
const WIN_PRIZE = '701125_40|701124_15|701001_6000';
const LOSS_PRIZE = '701125_15|701124_7|701001_3000';
const STAKES = { usual: 24, least: 10, most: 40 };
/** A rival is one of so many who have about as many points. */
const NEAR = 8;
/** By how many points they may be ahead. */
const REACH = 400;
/** The hours whose fights of the best are there when somebody first looks. */
const LOOKS_BACK = 6;
const HOUR = 3600;

/** Finds rivals for a player, and has them fight. */
export class LadderFights {
  constructor(
    private readonly _player: Player,
    private readonly _stand: LadderStand,
  ) {}

  /**
   * Searching costs no match: it only replaces the rival, who becomes null if nobody is near
   * enough in points.
   */
  match() {
    const stand = this._stand;
    if (!stand.contest.season.isOpen) return stand.refuse(emDuanweiRet.EC_TIME);
    stand.rival = oneOf(stand.contest.matchesFor(this._player, stand.climb.points, REACH, NEAR)) ?? null;
    if (!stand.rival) return stand.refuse(emDuanweiRet.EC_NO_DST);
    const { person } = stand.rival;
    // Robots carry the negated id of their row, so -12 goes out as 12; players are sent with their
    // looks instead.
    this._player.send('31.73', {
      ullOnlyId: this._player.id,
      dstDwId: stand.tierOf(stand.rival),
      IsQueryMatch: true,
      ...(isPlayer(person) ? { dstInfo: displayOf(person) } : { dstRobotId: -Number(person.id) }),
    });
  }

  fight() {
    const player = this._player;
    const stand = this._stand;
    const foe = stand.rival;
    if (!foe || isGone(foe.person)) return stand.refuse(emDuanweiRet.EC_NO_DST);
    if (!stand.contest.season.isOpen) return stand.refuse(emDuanweiRet.EC_TIME);
    if (stand.matched >= player.setting(MATCHES) + stand.bought) return stand.refuse(emDuanweiRet.EC_NOMORE_MATCH);
    // Either this line-up or the one at 0 is enough to go on.
    if (!player.teams[KR_TEAM].infos.length && !player.teams[0].infos.length)
      return stand.refuse(emDuanweiRet.EC_DST_FOAMATION);
    // Cleared before the battle, so each fight needs a search of its own; the refusals above keep
    // both rival and count.
    stand.rival = null;
    stand.matched++;
    const { harm, record, win } = player.battle({
      insid: contestField(ACT),
      team: KR_TEAM,
      against: foe.person,
      theirTeam: KR_TEAM,
    });
    // Taken before the climb changes, since the answer shows old and new side by side.
    const old = { oldId: stand.climb.grade, oldVal: stand.climb.points, oldTmpVal: stand.climb.buffer };
    // The gap goes in as fiftieths: a rival with 500 points against 300 gives 4, a weaker one a
    // negative number.
    stand.climb.fight(win, stakeOf(STAKES, win, (foe.points - stand.climb.points) / 50));
    stand.contest.join(player).points = stand.climb.points;
    this._count(win, harm, foe.person);
    const [{ id: fightId }] = player.lastFights;
    const sides = {
      left: this._sideOf(player, stand.climb.grade, win),
      right: this._sideOf(foe.person, stand.tierOf(foe), !win),
    };
    // Robots get no record of this fight; a player who was attacked does.
    stand.contest.note(
      { dwTime: player.now, fightId, ...sides, ...this._meeting(player, foe.person) },
      ...[player, foe.person].filter(isPlayer),
    );
    countDuel(player, win);
    player.send('31.74', {
      ullOnlyId: player.id,
      fightresult: record,
      prizes: player.earn(win ? WIN_PRIZE : LOSS_PRIZE),
      ...old,
      newId: stand.climb.grade,
      newVal: stand.climb.points,
      newTmpVal: stand.climb.buffer,
      maxId: stand.deeds.maxDwId,
      seasonIndex: stand.number,
    });
    stand.tell();
  }

  /** The best are at it, too: another of their fights comes each hour. */
  letBestMeet(): void {
    const stand = this._stand;
    const { contest, masters } = stand;
    const { begin, end } = contest.season;
    const now = Math.min(this._player.now, end);
    // The latest record of a master marks where the hours go on, so a second look adds no hour
    // twice.
    const known = masters.flatMap(({ person }) => contest.recordsOf(person).map(({ dwTime }) => dwTime));
    const robots = masters.filter(({ person }) => !isPlayer(person));
    // With no records and a season older than six hours, this starts five hours ago and ends now,
    // which makes six fights.
    for (let dwTime = Math.max(begin, now - LOOKS_BACK * HOUR, ...known) + HOUR; dwTime <= now; dwTime += HOUR) {
      const [a, b] = pickSome(robots, 2);
      // Two robots are needed; with fewer, no fight takes place.
      if (!b) return;
      const sides = { by: a.person, against: b.person };
      const { id: fightId, win } = this._player.battle({ ...sides, insid: contestField(ACT), isPublic: true });
      const left = this._sideOf(a.person, stand.tierOf(a), win);
      const right = this._sideOf(b.person, stand.tierOf(b), !win);
      contest.note({ dwTime, fightId, left, right, ...this._meeting(a.person, b.person) }, a.person, b.person);
    }
  }

  private _meeting(left: Person, right: Person): Pick<Fight, 'people' | 'shown'> {
    return { people: [left, right], shown: [shownLineUp(left, KR_TEAM), shownLineUp(right, KR_TEAM)] };
  }

  private _count(win: boolean, harm: number, foe: Person): void {
    const stand = this._stand;
    // Reading the deeds also creates the season's entry in the career, so changes made here stay.
    for (const each of [stand.deeds, stand.career.get(0)!]) {
      each.PlayCount++;
      if (win) each.winCount++;
      each.winsCount = win ? each.winsCount + 1 : 0;
      // Needs the streak already updated: win, win, loss gives 1, 2, 0 and leaves the best at 2.
      each.maxWins = Math.max(each.maxWins, each.winsCount);
      each.maxDwId = Math.max(each.maxDwId, stand.climb.grade);
      each.maxDwVal = Math.max(each.maxDwVal, stand.climb.points);
      each.maxDamage = Math.max(each.maxDamage, Math.round(harm));
      Object.assign(each, { DwId: stand.climb.grade, dwVal: stand.climb.points });
      // The strongest foe so far is kept, whether the fight was won or lost.
      if (foe.power > each.dstScoreVal)
        Object.assign(each, {
          dstScoreVal: Math.round(foe.power),
          dstName: toBytes(foe.name),
          dstLev: foe.level,
          dstHeadId: stand.lookOf(foe),
          dstHeadFrame: foe.frame,
          dstzoneid: stand.whoIs(foe).zoneid,
        });
    }
  }

  private _sideOf(person: Person, dwId: number, win: boolean): Side {
    return {
      ...this._stand.whoIs(person),
      dwId,
      lev: person.level,
      headId: this._stand.lookOf(person),
      nHeadFarmeId: person.frame,
      win,
      rank: this._stand.contest.placeOf(person),
    };
  }
}
