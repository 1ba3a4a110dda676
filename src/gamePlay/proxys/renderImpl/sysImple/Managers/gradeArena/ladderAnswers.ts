/*
 * Answers one player's requests about the ladder: standing, rival, fight, rewards, reports, best
 * lists and season logs. `answer` picks a handler by query type, and the handlers send what they
 * find instead of returning it. A rival found by `match` waits in the closure until `challenge`
 * uses it up, so a match must come before a fight. `challenge` moves the points first, then the
 * contest entry, the logs and the report, and ends with the new standing. `newDay` starts the
 * count of paid fights again.
 */
import type { Contestant, Person, Player } from '#sample';
import { countDuel, fillTeams, isPlayer, nameFor, oneOf, stakeOf } from '#sample';
import type { GradeScribe } from './GradeScribe';
import type { GradeSeasons } from './GradeSeasons';
import { CenterArenaDataErr, CLOSING, FUNCTION, MATCH_STATUS, PAID_MATCHES, Query, SIZES, TEAMS } from './gradeRules';
import { mastersFights } from './mastersFights';
import { logFight, noLog } from './seasonLog';

const WIN_PRIZE = '701012_30|701001_3000|701013_3000';
const LOSS_PRIZE = '701012_12|701001_1500';
const STAKES = { usual: 22, least: 12, most: 34 };
/** Opponents are among so many whose points are the nearest. */
const NEAR = 8;
/** By how many points they may be ahead. */
const REACH = 240;
const bytes = new TextEncoder();

/** What the server answers about the ladder, to one player. */
export function ladderAnswers(player: Player, seasons: GradeSeasons, scribe: GradeScribe) {
  const { contest, rivals } = seasons;
  const grades = player.table('mydb_mijingduanwei_tbl');
  const needed = player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];
  let rival: { readonly who: Contestant; readonly season: number } | null = null;
  let last: Person | null = null;
  let fought = 0;

  const me = () => seasons.climberOf(player);
  const refuse = (code: number) => player.result('32.1', code);
  const placeOf = (person: Person): number => Math.max(0, contest.placeOf(person));

  const tellLadder = () => {
    const { climb, gradeReward, logs } = me();
    const { begin, end } = contest.season;
    player.send('32.2', {
      seasonIndex: seasons.index,
      playerOnlyId: player.id,
      seasonBeginTime: begin,
      seasonEndTime: end,
      Score: climb.points,
      BufferScore: climb.buffer,
      Grade: climb.grade,
      upGradeInfo: [...climb.series],
      Rank: placeOf(player),
      gradeReward,
      nOldMaxId: logs.get(seasons.index - 1)?.hisMaxGrade,
    });
  };
  // Compares the seconds since midnight with the closing time; a closing at 22:30 would be 60 *
  // (60 * 22 + 30) = 81000, and that very second is late already. `match` asks this but
  // `challenge` doesn't, so a rival found in time can still be fought afterwards.
  const isLate = (): boolean => {
    const { hour, minute } = CLOSING;
    return player.now - player.beginOf(player.today) >= 60 * (60 * hour + minute);
  };
  // Asks for nine so that eight remain when the rival of the last fight is among them and drops
  // out.
  const near = (): Contestant => {
    const matches = contest.matchesFor(player, me().climb.points, REACH, NEAR + 1);
    return oneOf(matches.filter(({ person }) => person !== last).slice(0, NEAR));
  };
  // A robot goes out as its row's id, a player as full display data; the client tells the two
  // apart by which field is there.
  const tellRival = ({ person, ...who }: Contestant) => {
    const robot = rivals.rowOf(person);
    player.send('32.6', {
      playerOnlyID: player.id,
      dstDwId: seasons.gradeOf({ person, ...who }),
      IsQueryMatch: true,
      ...(robot ? { dstRobotId: robot } : { dstInfo: rivals.displayOf(person) }),
    });
  };
  const match = () => {
    if (player.level < needed) return refuse(CenterArenaDataErr.NOT_OPEN_OPEN_DAY);
    if (seasons.status !== MATCH_STATUS.FIGHTING) return refuse(CenterArenaDataErr.NOT_STATU);
    if (isLate()) return refuse(CenterArenaDataErr.NOT_VALID_TIME);
    if (TEAMS.some((type) => !player.teams[type].infos.length))
      return refuse(CenterArenaDataErr.NOT_VALID_ATK_FORMATION);
    // Who was found still waits, also after a reload: the client may have forgotten who it was.
    if (rival?.season === seasons.index) refuse(CenterArenaDataErr.MATCHING);
    else rival = { who: near(), season: seasons.index };
    tellRival(rival.who);
  };

  // Runs after the climb and the contest entry have changed, so grade, points and place are those
  // after the fight. A missing log is put into the map before the fight is written to it.
  const count = (win: boolean, harm: number, foe: Contestant) => {
    const { climb, logs } = me();
    const foeName = nameFor(player, foe.person);
    const fought = { win, harm, foe, foeName, grade: climb.grade, points: climb.points, place: placeOf(player) };
    // Season 0 stands for all of them.
    for (const season of [0, seasons.index]) {
      const log = logs.get(season) ?? noLog(season);
      logs.set(season, log);
      logFight(log, fought, rivals);
    }
  };
  const challenge = () => {
    if (seasons.status !== MATCH_STATUS.FIGHTING) return refuse(CenterArenaDataErr.NOT_STATU);
    if (rival?.season !== seasons.index) return refuse(CenterArenaDataErr.NOT_MATCHED);
    if (TEAMS.some((type) => !player.teams[type].infos.length))
      return refuse(CenterArenaDataErr.NOT_VALID_ATK_FORMATION);
    // The rival is let go only once the checks have passed: a refused challenge keeps it for
    // another try. `last` keeps `near` from bringing the same one again at once.
    const { who } = rival;
    rival = null;
    last = who.person;
    const { climb } = me();
    // Copied before `climb.fight`, which changes this same object; the answer needs the values of
    // both moments.
    const old = { oldId: climb.grade, oldVal: climb.points, oldTmpVal: climb.buffer };
    const { fights, records, win } = seasons.series(player, who.person);
    // The difference is taken before the points move: a rival 200 points ahead passes 10, one 200
    // behind passes -10.
    climb.fight(win, stakeOf(STAKES, win, (who.points - climb.points) / 20));
    const own = contest.join(player);
    // The contest keeps points of its own, so they must follow the climb before `count` asks for
    // the player's place.
    own.points = climb.points;
    count(win, Math.max(...fights.map(({ harm }) => harm)), who);
    const ids = fights.map(({ id }) => id);
    const people = [player, who.person].filter(isPlayer);
    contest.note(scribe.reportOf(own, who, win, ids), ...people);
    countDuel(player, win);
    // The count goes up with each fight, paid or not, but is compared before it does: with a limit
    // of 5, the counts 0 to 4 are paid and the sixth fight isn't.
    const isPaid = fought++ < PAID_MATCHES;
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
      maxId: me().logs.get(seasons.index)?.hisMaxGrade,
    });
    tellLadder();
  };
  // Rewards are taken one by one in the table's order. If 3 was the last one claimed and the next
  // rewarded grade is 5, asking for 3 is refused as already got, 7 as not reached yet, and 5 pays
  // once the climb is at 5 or higher.
  const claim = (grade: number) => {
    const climber = me();
    const due = grades.find((row) => row['段位ID|d'] > climber.gradeReward && row['首达奖励|s']);
    if (!due || grade <= climber.gradeReward) return refuse(CenterArenaDataErr.HAS_GOT);
    if (grade !== due['段位ID|d'] || grade > climber.climb.grade) return refuse(CenterArenaDataErr.GRADE_NOT_ENOUGH);
    climber.gradeReward = grade;
    player.send('28.43', { infos: player.gain(due['首达奖励|s']) });
    tellLadder();
  };

  const tellReports = (bMaster: number) => {
    const info = bMaster ? mastersFights(player, seasons, scribe) : contest.recordsOf(player);
    player.send('32.4', { bMaster, playerOnlyID: player.id, info: [...info] });
  };
  const tellTops = (season: number) => {
    // The running season has no stored best list until it is closed, so the live one stands in. A
    // season without a list still gets an answer, with no names. In `zoneid` the last six digits
    // of the id are cut off: 3000123 gives 3.
    const best = season === seasons.index && !seasons.tops.has(season) ? contest.list : seasons.tops.get(season);
    const infos = (best ?? []).slice(0, 6).map((each) => ({
      szName: bytes.encode(each.person.name),
      nBodyId: rivals.figureOf(each.person),
      nDwId: seasons.gradeOf(each, season),
      scoreVal: each.points,
      platid: 1,
      zoneid: Math.floor(Number(each.person.id) / 1_000_000),
    }));
    player.send('32.3', { playerOnlyId: player.id, info: [{ nSeasonIndex: season, infos }] });
  };
  const tellLog = (season: number) => {
    const { climb, logs } = me();
    const { grade: curGrade, points: curScore } = climb;
    // Who hasn't fought yet stands somewhere, too.
    const info = logs.get(season) ?? {
      ...noLog(season),
      curGrade,
      curScore,
      hisMaxGrade: curGrade,
      hisMaxScore: curScore,
    };
    player.send('32.5', { playerOnlyID: player.id, seasonIndex: season, info });
  };

  return {
    newDay: () => {
      fought = 0;
    },
    // The table is built at each call, so its handlers can use `about`; a query type it doesn't
    // hold is passed over without an answer.
    answer: (queryType: number, about: number) => {
      const answers: Readonly<{ [type: number]: () => void }> = {
        [Query.QUERY_MAIN]: () => {
          if (player.level >= needed) fillTeams(player, TEAMS, SIZES);
          tellLadder();
        },
        [Query.QUERY_TOP]: () => tellTops(about),
        [Query.QUERY_GRADE_REWARD]: () => claim(about),
        [Query.QUERY_FIGHT_REPORT]: () => tellReports(about ? 1 : 0),
        [Query.QUERY_SEASON_LOG]: () => tellLog(about),
        [Query.QUERY_MATCH]: match,
        [Query.QUERY_CHALLENGE]: challenge,
      };
      answers[queryType]?.();
    },
  };
}
