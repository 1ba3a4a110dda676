import type { Player } from '#sample';
import {
  BetRefusal,
  Cup,
  CupDesk,
  CupPeriod,
  contestField,
  GOLD,
  giveLooks,
  heraldsOf,
  News,
  opensAt,
  playerWith,
  postOf,
  prizeAt,
  robotRow,
  sample,
  sessionOf,
  shownLineUp,
  standOf,
  weekdayOf,
  weekOf,
} from '#sample';
import { ACT, BARRAGE, CsNotice, CsQuery, CsWorship, FUNCTION, Setting, TEAM } from './crossRules';

/** Of "mydb_huodong_tbl". */
const SCHEDULE = 2;
/** A selection, the last 64 and the last eight, in an evening. */
const STAGES = [5, 3, 3];
const PERIODS = [300, 300, 180] as const;
/** Seconds in which a fight plays; then its result shows. */
const PLAYS = 90;
const MOST = 256;
const WEEK = 7;
const DAY = 86_400;
const HOUR = 3600;
/** Seconds before it begins in which players hear of it. */
const NEAR = 600;
/** Seconds between two messages about the popularity of a match. */
const PACE = 10;
/** From then on the day belongs to it, and not to the championship of the server. */
const NOON = 12 * HOUR;
const WHOLE = 10_000;
const COIN = 701007;
/** Codes of "31.95". */
const Refusal = { ERR_UnJoin: 1, ERR_NoGuess: 2 } as const;

const titles = { title8: 1 };

/** The championship between servers, one evening a week. */
export default sample((player) => {
  const needed = player.row('mydb_FunctionOpen_tbl', FUNCTION)!;
  const prizes = player.table('mydb_kuaguanjiangli_tbl_utf8');
  const session = sessionOf(player.row('mydb_huodong_tbl', SCHEDULE)!['开放时间|s']);
  const latest = () => {
    const past = (weekdayOf(player.today) - session.weekday + WEEK) % WEEK;
    const begin = player.beginOf(player.today - past) + session.from;
    const isAhead = begin > player.now;
    const number = weekOf(player.today - past) - Number(isAhead);
    return { number, begin: isAhead ? begin - WEEK * DAY : begin };
  };
  const cup = Cup.of(player, 'servers', {
    isBetweenServers: true,
    stages: STAGES,
    periods: PERIODS,
    plays: PLAYS,
    latest,
    every: WEEK * DAY,
    bets: { coin: COIN, most: player.setting(Setting.MOST_BET), odds: player.setting(Setting.ODDS) / WHOLE },
    entrants: () => {
      const { players, robots } = player.everywhere;
      return [...players.filter(({ level }) => level >= needed['开启等级|d']), ...robots].sort(
        (a, b) => b.power - a.power,
      );
    },
    most: MOST,
    from: opensAt(player, FUNCTION),
    fight: (by, against) =>
      player.battle({ insid: contestField(ACT), by, against, team: TEAM, theirTeam: TEAM, isPublic: true }),
    ended: (who, place) => {
      const prize = prizeAt(prizes, place);
      const text = `跨泽夺魁散场，你排在第${place}名。${prize ? `${prize['奖励描述|s']}。` : ''}`;
      postOf(player).send(who, { title: '跨泽夺魁奖励', text, items: prize?.['奖励内容|s'] });
      giveLooks(who, place, titles);
      if (place === 1) for (const herald of heraldsOf(player)) herald.celebrate(who, News.CROSS_CHAMPION);
    },
  });
  const desk = new CupDesk(player, cup, {
    barrage: BARRAGE,
    points: player.setting(Setting.POINTS),
    playsThem: true,
    robotId: (robot) => -robotRow(robot),
    standOf: (who) => standOf(who, TEAM),
  });
  /** What the client knows. */
  const told = { state: '', notice: -1, isCross: null as boolean | null, popularity: 0 };

  const mayEnter = (): boolean => player.level >= needed['开启等级|d'] && player.serverDay > needed['开服天数|d'];
  /** Whose day it is. */
  const tellWhose = (): void => {
    const isCross = weekdayOf(player.today) === session.weekday && player.now >= player.beginOf(player.today) + NOON;
    if (isCross !== told.isCross) player.send('2.202', { isracecross: isCross });
    told.isCross = isCross;
  };
  const tellMain = (): void => player.send('31.92', desk.main);
  const tellGuess = (): void => {
    const { guess } = desk;
    if (guess) player.send('31.100', guess);
    else player.result('31.95', Refusal.ERR_NoGuess);
  };
  const tellCell = (id?: number): void => {
    const cell = desk.cell(id);
    if (cell) player.send('31.99', cell);
    else player.result('31.95', Refusal.ERR_UnJoin);
  };
  const tellPopularity = (): void => {
    const match = cup.now && cup.shownMatch(cup.now.round);
    if (!match) return;
    const [leftval, rightval] = cup.popularity(match);
    player.send('31.102', { leftval, rightval, ntmpid: cup.idOf(match) });
    told.popularity = player.now;
  };
  /** It has begun, or is near. */
  const noticeNow = (): number => {
    if (cup.now) return CsNotice.ET_OPEN;
    const next = latest().begin + WEEK * DAY;
    return player.now >= next - NEAR ? CsNotice.ET_PREPARE : CsNotice.ET_NONE;
  };
  const follow = (): void => {
    tellWhose();
    cup.turn();
    if (!mayEnter()) return;
    const { now, number } = cup;
    const notice = noticeNow();
    if (told.notice >= 0 && notice && notice !== told.notice) player.send('31.117', { _info: { itemid: notice } });
    told.notice = notice;
    const state = now ? `${number} ${now.round} ${now.period}` : `${number}`;
    if (state !== told.state) tellMain();
    told.state = state;
    if (now?.period === CupPeriod.BET && player.now >= told.popularity + PACE) tellPopularity();
  };
  /** Somebody's line-up, with what its heroes wear. */
  const tellLineUp = (who: Player): void => {
    player.send('31.204', { player: desk.campOf(who).playerinfo, formationcards: shownLineUp(who, TEAM) });
  };

  const answers: Readonly<Record<number, (one: number, two: number) => void>> = {
    [CsQuery.ET_MAIN]: tellMain,
    [CsQuery.ET_MYLOG]: () => player.send('31.93', { ullOnlyId: player.id, infos: desk.reports }),
    [CsQuery.ET_MYGUESS]: () => player.send('31.101', { ullOnlyId: player.id, logs: desk.guesses }),
    [CsQuery.ET_RANK]: () => player.send('31.104', { ullOnlyId: player.id, rankInfos: desk.ranking }),
    [CsQuery.ET_TOP]: () => player.send('31.96', desk.tops),
    [CsQuery.ET_GROUP]: (group, stage) => player.send('31.94', desk.group(stage, group)),
    [CsQuery.ET_ADVERSARY]: () => tellCell(),
    [CsQuery.ET_GUESS]: tellGuess,
    [CsQuery.ET_CELLDETAIL]: (id) => tellCell(id),
  };

  return {
    login: () => {
      Object.assign(told, { state: '', isCross: null });
      follow();
    },
    newDay: () => {
      desk.newDay();
      tellWhose();
    },
    passes: follow,
    // Whoever bets knows what they bet on.
    fixes: (team) => team === TEAM && cup.now?.period === CupPeriod.BET,
    '31.95': ({ nParm1, nParm2, nParm4, nType }) => {
      answers[nType]?.(nParm1, nParm2);
      const who = nType === CsQuery.ET_VIEW && playerWith(player, nParm4);
      if (who) tellLineUp(who);
    },
    '31.97': ({ tarIndex }) => {
      const nRetcode = mayEnter() ? desk.worship(Number(tarIndex)) : CsWorship.ER_TAR;
      player.send('31.97', { ullOnlyId: player.id, tarIndex, nRetcode });
      if (nRetcode !== CsWorship.ER_SUCC) return;
      player.gain(`${GOLD}_${player.setting(Setting.WORSHIP)}`);
      player.send('31.96', desk.tops);
    },
    '31.103': ({ battleTmpId, nval, side }) => {
      const shown = cup.now && cup.shownMatch(cup.now.round);
      const isShown = shown && mayEnter() && cup.idOf(shown) === battleTmpId;
      const refusal = isShown ? cup.bet(player, side, nval) : BetRefusal.CLOSED;
      if (refusal) player.result('31.103', refusal);
      else tellGuess();
    },
  };
});
