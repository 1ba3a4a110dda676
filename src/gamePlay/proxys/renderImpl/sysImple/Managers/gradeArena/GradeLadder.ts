/*
 * Answers a player's queries about the ladder by sending "32.x" messages, or refuses them with a
 * code in "32.1". A fight takes two queries: _match finds a rival and keeps them in _rival, then
 * _challenge uses them up, moves the player's points and logs the result. Grades, logs and
 * standings live in the shared seasons and their contest; this class itself keeps just the rival,
 * the last foe and the number of fights today.
 */
import type { Contestant, Person, Player } from '#sample';
import { countDuel, fillTeams, isGone, isPlayer, nameFor, oneOf, stakeOf, toBytes } from '#sample';
import type { GradeScribe } from './GradeScribe';
import type { GradeSeasons } from './GradeSeasons';
import { CenterArenaDataErr, CLOSING, FUNCTION, MATCH_STATUS, PAID_MATCHES, Query, SIZES, TEAMS } from './gradeRules';
import { mastersFights } from './mastersFights';
import { logFight, noLog } from './seasonLog';

/**
 * Written as item_amount pairs: a win brings 30 of item 701012, a loss 12.
 */
const WIN_PRIZE = '701012_30|701001_3000|701013_3000';
const LOSS_PRIZE = '701012_12|701001_1500';
const STAKES = { usual: 22, least: 12, most: 34 };
/** Opponents are among so many whose points are the nearest. */
const NEAR = 8;
/** By how many points they may be ahead. */
const REACH = 240;

/** Who was found for the next fight. */
interface Found {
  readonly who: Contestant;
  readonly season: number;
}

/** The ladder of grades, as one player climbs it. */
export class GradeLadder {
  /**
   * These fields read _seasons and _player, so the constructor's parameters must be set before the
   * fields get their values.
   */
  private readonly _contest = this._seasons.contest;
  private readonly _rivals = this._seasons.rivals;
  private readonly _grades = this._player.table('mydb_mijingduanwei_tbl');
  /**
   * The row has to exist, or building the ladder throws.
   */
  private readonly _needed = this._player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];
  /**
   * Stays until the fight, or until _isThere no longer holds for it.
   */
  private _rival: Found | null = null;
  /**
   * The foe of the last fight, whom _near leaves out of the next search.
   */
  private _last: Person | null = null;
  /**
   * Fights of today; they decide whether _challenge still gives prizes.
   */
  private _fought = 0;

  constructor(
    private readonly _player: Player,
    private readonly _seasons: GradeSeasons,
    private readonly _scribe: GradeScribe,
  ) {}

  newDay(): void {
    this._fought = 0;
  }

  answer(queryType: number, about: number): void {
    const answers: Readonly<{ [type: number]: () => void }> = {
      [Query.QUERY_MAIN]: () => this._open(),
      [Query.QUERY_TOP]: () => this._tellTops(about),
      [Query.QUERY_GRADE_REWARD]: () => this._claim(about),
      [Query.QUERY_FIGHT_REPORT]: () => this._tellReports(about ? 1 : 0),
      [Query.QUERY_SEASON_LOG]: () => this._tellLog(about),
      [Query.QUERY_MATCH]: () => this._match(),
      [Query.QUERY_CHALLENGE]: () => this._challenge(),
    };
    // A query type that isn't in the table gets no answer.
    answers[queryType]?.();
  }

  private _open(): void {
    // Below the needed level the teams aren't filled, but the ladder is told all the same.
    if (this._player.level >= this._needed) fillTeams(this._player, TEAMS, SIZES);
    this._tellLadder();
  }

  private _isThere({ season, who }: Found): boolean {
    // A rival from an earlier season no longer counts, even if the person is still there.
    return season === this._seasons.index && !isGone(who.person);
  }

  private _match() {
    if (this._player.level < this._needed) return this._refuse(CenterArenaDataErr.NOT_OPEN_OPEN_DAY);
    if (this._seasons.status !== MATCH_STATUS.FIGHTING) return this._refuse(CenterArenaDataErr.NOT_STATU);
    // Only the search ends at closing time: _challenge doesn't ask for it, so a rival found before
    // can still be fought.
    if (this._isLate) return this._refuse(CenterArenaDataErr.NOT_VALID_TIME);
    if (TEAMS.some((type) => !this._player.teams[type].infos.length))
      return this._refuse(CenterArenaDataErr.NOT_VALID_ATK_FORMATION);
    // Who was found still waits, also after a reload: the client may have forgotten who it was.
    if (this._rival && this._isThere(this._rival)) this._refuse(CenterArenaDataErr.MATCHING);
    else this._rival = { who: this._near(), season: this._seasons.index };
    this._tellRival(this._rival.who);
  }

  private _challenge() {
    const seasons = this._seasons;
    const player = this._player;
    if (seasons.status !== MATCH_STATUS.FIGHTING) return this._refuse(CenterArenaDataErr.NOT_STATU);
    if (!this._rival || !this._isThere(this._rival)) return this._refuse(CenterArenaDataErr.NOT_MATCHED);
    if (TEAMS.some((type) => !player.teams[type].infos.length))
      return this._refuse(CenterArenaDataErr.NOT_VALID_ATK_FORMATION);
    const { who } = this._rival;
    // A rival is good for one fight: the next challenge needs a new match.
    this._rival = null;
    this._last = who.person;
    const { climb } = this._me;
    // Must be read before climb.fight changes the climb, since "32.7" tells both the old and the
    // new standing.
    const old = { oldId: climb.grade, oldVal: climb.points, oldTmpVal: climb.buffer };
    const { fights, records, win } = seasons.series(player, who.person);
    // The lead of the foe counts in steps of 20 points: one who is 240 ahead gives 12, one who is
    // 40 behind gives -2.
    climb.fight(win, stakeOf(STAKES, win, (who.points - climb.points) / 20));
    const own = this._contest.join(player);
    // The contest needs the new points before _count asks it for the player's place.
    own.points = climb.points;
    // Logs the hardest hit of the series. There must be at least one fight, as Math.max of nothing
    // is -Infinity.
    this._count(win, Math.max(...fights.map(({ harm }) => harm)), who);
    const ids = fights.map(({ id }) => id);
    // The report is noted for the foe too, but only if isPlayer accepts them.
    const people = [player, who.person].filter(isPlayer);
    this._contest.note(this._scribe.reportOf(own, who, win, ids), ...people);
    countDuel(player, win);
    // Compares first and counts afterwards: if PAID_MATCHES were 5, the fights that find 0 to 4
    // here would pay, and the sixth would not.
    const isPaid = this._fought++ < PAID_MATCHES;
    const prizes = player.earn(isPaid ? (win ? WIN_PRIZE : LOSS_PRIZE) : '');
    player.send('32.7', {
      ullOnlyId: player.id,
      fightresult: [...records],
      prizes,
      ...old,
      seasonIndex: seasons.index,
      iswin: win,
      newId: climb.grade,
      newVal: climb.points,
      newTmpVal: climb.buffer,
      maxId: this._me.logs.get(seasons.index)?.hisMaxGrade,
    });
    this._tellLadder();
  }

  private _claim(grade: number) {
    const climber = this._me;
    // Finds the next grade with a prize after the last one claimed, so grades are claimed in turn
    // and those without a prize are passed over. The rows must stand in rising order. With 3
    // claimed and the next prize at 5, asking for 3 gives HAS_GOT and asking for 4 gives
    // GRADE_NOT_ENOUGH.
    const due = this._grades.find((row) => row['段位ID|d'] > climber.gradeReward && row['首达奖励|s']);
    if (!due || grade <= climber.gradeReward) return this._refuse(CenterArenaDataErr.HAS_GOT);
    // The grade of now counts, not the highest one reached.
    if (grade !== due['段位ID|d'] || grade > climber.climb.grade)
      return this._refuse(CenterArenaDataErr.GRADE_NOT_ENOUGH);
    climber.gradeReward = grade;
    this._player.award(due['首达奖励|s']);
    this._tellLadder();
  }

  private _tellLadder() {
    const { climb, gradeReward, logs } = this._me;
    const { begin, end } = this._contest.season;
    const last = this._seasons.index - 1;
    this._player.send('32.2', {
      seasonIndex: this._seasons.index,
      playerOnlyId: this._player.id,
      seasonBeginTime: begin,
      seasonEndTime: end,
      Score: climb.points,
      BufferScore: climb.buffer,
      Grade: climb.grade,
      upGradeInfo: [...climb.series],
      Rank: this._placeOf(this._player),
      gradeReward,
      // Before the first season there was none: 0 stands for all of them.
      nOldMaxId: last > 0 ? logs.get(last)?.hisMaxGrade : 0,
    });
  }

  private _tellRival(rival: Contestant) {
    const { person } = rival;
    // A rival with a row in the table is told by that row alone; others are sent with their full
    // display.
    const robot = this._rivals.rowOf(person);
    this._player.send('32.6', {
      playerOnlyID: this._player.id,
      dstDwId: this._seasons.gradeOf(rival),
      IsQueryMatch: true,
      ...(robot ? { dstRobotId: robot } : { dstInfo: this._rivals.displayOf(person) }),
    });
  }

  private _tellReports(bMaster: number) {
    const player = this._player;
    const info = bMaster ? mastersFights(player, this._seasons, this._scribe) : this._contest.recordsOf(player);
    player.send('32.4', { bMaster, playerOnlyID: player.id, info: [...info] });
  }

  private _tellTops(season: number) {
    const seasons = this._seasons;
    // The season that is on has no final tops yet, so its living list stands in. A season without
    // either gives an empty list.
    const best = season === seasons.index && !seasons.tops.has(season) ? this._contest.list : seasons.tops.get(season);
    // At most six are told. The zone is what stands before the last six digits of the id: 12000345
    // gives 12.
    const infos = (best ?? []).slice(0, 6).map((each) => ({
      szName: toBytes(each.person.name),
      nBodyId: this._rivals.figureOf(each.person),
      nDwId: seasons.gradeOf(each, season),
      scoreVal: each.points,
      platid: 1,
      zoneid: Math.floor(Number(each.person.id) / 1_000_000),
    }));
    this._player.send('32.3', { playerOnlyId: this._player.id, info: [{ nSeasonIndex: season, infos }] });
  }

  private _tellLog(season: number) {
    const { climb, logs } = this._me;
    // Nobody had a grade in seasons that went by without them.
    const log = logs.get(season) ?? { ...noLog(season), curGrade: 0, hisMaxGrade: 0 };
    const isPast = season > 0 && season < this._seasons.index;
    // Others have moved on since the last fight, and a new season begins lower.
    const now = {
      curGrade: climb.grade,
      curScore: climb.points,
      seasonRank: this._placeOf(this._player),
      hisMaxGrade: Math.max(log.hisMaxGrade ?? 0, climb.grade),
      hisMaxScore: Math.max(log.hisMaxScore ?? 0, climb.points),
    };
    // A past season is told as it was logged. Otherwise the present standing goes over the log,
    // and the highs are raised where it is above them: a logged 900 with 950 points now gives 950.
    const info = isPast ? log : { ...log, ...now };
    this._player.send('32.5', { playerOnlyID: this._player.id, seasonIndex: season, info });
  }

  private get _me() {
    return this._seasons.climberOf(this._player);
  }

  private get _isLate(): boolean {
    const { hour, minute } = CLOSING;
    // Compares seconds since the day began: a closing time of 22:30 would be 60 * (60 * 22 + 30) =
    // 81000, and that second is already late.
    return this._player.now - this._player.beginOf(this._player.today) >= 60 * (60 * hour + minute);
  }

  private _near(): Contestant {
    // Asks for one more than NEAR, so that eight can still remain when the last foe is among them
    // and drops out.
    const matches = this._contest.matchesFor(this._player, this._me.climb.points, REACH, NEAR + 1);
    return oneOf(matches.filter(({ person }) => person !== this._last).slice(0, NEAR));
  }

  private _count(win: boolean, harm: number, foe: Contestant) {
    const { climb, logs } = this._me;
    const foeName = nameFor(this._player, foe.person);
    // Taken after the fight has moved the climb, so grade, points and place are the new ones.
    const fought = {
      win,
      harm,
      foe,
      foeName,
      grade: climb.grade,
      points: climb.points,
      place: this._placeOf(this._player),
    };
    // Season 0 stands for all of them.
    for (const season of [0, this._seasons.index]) {
      // The first fight of a season finds no log, so a new one is made and stored before it is
      // written to.
      const log = logs.get(season) ?? noLog(season);
      logs.set(season, log);
      logFight(log, fought, this._rivals);
    }
  }

  private _placeOf(person: Person): number {
    // A negative place, which is none, is told as 0.
    return Math.max(0, this._contest.placeOf(person));
  }

  private _refuse(code: number) {
    return this._player.result('32.1', code);
  }
}
