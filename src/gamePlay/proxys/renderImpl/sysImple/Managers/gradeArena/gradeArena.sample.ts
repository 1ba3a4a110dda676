import type { Answer } from '#game';
import type { Briefing, Contestant, Person } from '#sample';
import { briefingOf, isPlayer, sample, storedFight } from '#sample';
import type { Log, Report } from './GradeSeasons';
import { GradeSeasons } from './GradeSeasons';
import {
  BET_COIN,
  BetErr,
  CenterArenaDataErr,
  CLOSING,
  FUNCTION,
  MATCH_STATUS,
  MOST_BET,
  ODDS,
  PAID_MATCHES,
  PEAK_ROUNDS,
  PeakQuery,
  Query,
  ROUND_STATUS,
  TEAMS,
} from './gradeRules';
import type { Pairing } from './Peak';

/** Of battle records, and the most rounds that these have. */
const [CENTER_ARENA, ROUNDS] = [46, 15];
const [WIN_PRIZE, LOSS_PRIZE] = ['701012_30|701001_3000|701013_3000', '701012_12|701001_1500'];
/** A fight among equals moves so many points; more against the stronger. */
const [STAKE, LEAST, MOST] = [22, 12, 34];
/** Opponents are among so many whose points are the nearest. */
const NEAR = 8;
/** Masters' fights that everybody can look at. */
const MASTERS = 6;
/** Seconds from one of them to the next. */
const MASTERS_PAUSE = 3600;
/** What others have bet by the end, on both sides together. */
const POOL = 60_000;
const WHOLE = 10_000;
const bytes = new TextEncoder();

type Side = NonNullable<Report['left']>;
type Cell = NonNullable<Answer<'32.13'>['cell']>;

interface Bet {
  readonly pairing: Pairing;
  readonly side: number;
  readonly amount: number;
}

const noLog = (seasonIndex: number): Log => ({
  ...{ seasonIndex, curGrade: 1, hisMaxGrade: 1, curScore: 0, hisMaxScore: 0, winCount: 0, totalCount: 0 },
  ...{ maxWinCount: 0, seqWinCount: 0, maxDamage: 0, seasonRank: 0, OpFightPower: [] },
});

/** A ladder of grades for each week, and on its last day the knockout of the best. */
export default sample((player) => {
  const seasons = GradeSeasons.of(player);
  const { contest, rivals } = seasons;
  const grades = player.table('mydb_mijingduanwei_tbl');
  const needed = player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];
  const coin = player.setting(BET_COIN);
  let rival: { readonly who: Contestant; readonly season: number } | null = null;
  let last: Person | null = null;
  let fought = 0;
  let favoured: string[] = [];
  let bet: Bet | null = null;
  /** What the client knows: the state of the season and of its peak. */
  let told = '';
  let toldPeak = '';
  let crowned = seasons.champions;

  const me = () => seasons.climberOf(player);
  const refuse = (code: number) => player.result('32.1', code);
  const placeOf = (person: Person): number => Math.max(0, contest.placeOf(person));

  // --- The ladder
  const tellLadder = () => {
    const { climb, gradeReward } = me();
    const { begin, end } = contest.season;
    player.send('32.2', {
      ...{ seasonIndex: seasons.index, playerOnlyId: player.id, seasonBeginTime: begin, seasonEndTime: end },
      ...{ Score: climb.points, BufferScore: climb.buffer, Grade: climb.grade, upGradeInfo: [...climb.series] },
      ...{ Rank: placeOf(player), gradeReward },
    });
  };
  const isLate = (): boolean => {
    const { hour, minute } = CLOSING;
    return player.now - player.beginOf(player.today) >= 60 * (60 * hour + minute);
  };
  const near = (): Contestant => {
    const { points } = me().climb;
    const others = contest.list
      .filter(({ person }) => person !== player && person !== last)
      .sort((a, b) => Math.abs(a.points - points) - Math.abs(b.points - points));
    return others[Math.floor(Math.random() * Math.min(NEAR, others.length))];
  };
  const tellRival = ({ person, ...who }: Contestant) => {
    const robot = rivals.rowOf(person);
    player.send('32.6', {
      ...{ playerOnlyID: player.id, dstDwId: seasons.gradeOf({ person, ...who }), IsQueryMatch: true },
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

  const sideOf = (person: Person, win: boolean, gradeID: number): Side => {
    const row = rivals.rowOf(person);
    return {
      ...{ gradeID, lev: person.level, rank: placeOf(person), headId: rivals.lookOf(person), win },
      ...{ szName: bytes.encode(person.name), playeronlyID: person.id, centeronlyid: person.id, robotID: -row },
    };
  };
  /** Somebody's fights, with them at the left. */
  const briefs = (left: Person, ids: readonly number[]): Briefing[] =>
    ids.flatMap((id) => {
      const fight = storedFight(player, id);
      return fight ? [{ ...briefingOf(fight, left), resulttype: CENTER_ARENA, roundsmax: ROUNDS }] : [];
    });
  const reportOf = (left: Contestant, right: Contestant, win: boolean, fightId: number[]): Report => ({
    ...{ dwTime: player.now, fightId, infos: briefs(left.person, fightId), robotId: rivals.rowOf(right.person) },
    left: sideOf(left.person, win, seasons.gradeOf(left)),
    right: sideOf(right.person, !win, seasons.gradeOf(right)),
  });
  const count = (win: boolean, harm: number, foe: Contestant) => {
    const { climb, logs } = me();
    for (const season of [0, seasons.index]) {
      const log = logs.get(season) ?? noLog(season);
      logs.set(season, log);
      const seqWinCount = win ? (log.seqWinCount ?? 0) + 1 : 0;
      Object.assign(log, {
        ...{ curGrade: climb.grade, curScore: climb.points, seqWinCount, seasonRank: placeOf(player) },
        hisMaxGrade: Math.max(log.hisMaxGrade ?? 1, climb.grade),
        hisMaxScore: Math.max(log.hisMaxScore ?? 0, climb.points),
        winCount: (log.winCount ?? 0) + Number(win),
        totalCount: (log.totalCount ?? 0) + 1,
        maxWinCount: Math.max(log.maxWinCount ?? 0, seqWinCount),
        maxDamage: Math.max(Number(log.maxDamage), Math.round(harm)),
      });
      const powers = rivals.powersOf(foe.person);
      const sum = (all: readonly unknown[] = []) => all.reduce<number>((total, each) => total + Number(each), 0);
      if (sum(powers) <= sum(log.OpFightPower)) continue;
      Object.assign(log, {
        ...{ OpLevel: foe.person.level, OpHeadId: rivals.lookOf(foe.person), OpFightPower: powers },
        ...{ OpName: bytes.encode(foe.person.name), opScore: foe.points },
      });
    }
  };
  const challenge = () => {
    if (seasons.status !== MATCH_STATUS.FIGHTING) return refuse(CenterArenaDataErr.NOT_STATU);
    if (rival?.season !== seasons.index) return refuse(CenterArenaDataErr.NOT_MATCHED);
    if (TEAMS.some((type) => !player.teams[type].infos.length))
      return refuse(CenterArenaDataErr.NOT_VALID_ATK_FORMATION);
    const { who } = rival;
    rival = null;
    last = who.person;
    const { climb } = me();
    const old = { oldId: climb.grade, oldVal: climb.points, oldTmpVal: climb.buffer };
    const { fights, records, win } = seasons.series(player, who.person);
    climb.fight(win, Math.min(MOST, Math.max(LEAST, STAKE + Math.round((who.points - climb.points) / 20))));
    const own = contest.join(player);
    own.points = climb.points;
    count(win, Math.max(...fights.map(({ harm }) => harm)), who);
    const ids = fights.map(({ id }) => id);
    const people = [player, who.person].filter(isPlayer);
    contest.note(reportOf(own, who, win, ids), ...people);
    player.did('arenaFight');
    if (win) player.did('arenaWin');
    const prizes = fought++ < PAID_MATCHES ? player.gain(win ? WIN_PRIZE : LOSS_PRIZE) : [];
    player.send('32.7', {
      ...{ ullOnlyId: player.id, fightresult: [...records], prizes, ...old, seasonIndex: seasons.index, iswin: win },
      ...{ newId: climb.grade, newVal: climb.points, newTmpVal: climb.buffer },
      maxId: me().logs.get(seasons.index)?.hisMaxGrade,
    });
    tellLadder();
  };
  const claim = (grade: number) => {
    const climber = me();
    const due = grades.find((row) => row['段位ID|d'] > climber.gradeReward && row['首达奖励|s']);
    if (!due || grade <= climber.gradeReward) return refuse(CenterArenaDataErr.HAS_GOT);
    if (grade !== due['段位ID|d'] || grade > climber.climb.grade) return refuse(CenterArenaDataErr.GRADE_NOT_ENOUGH);
    climber.gradeReward = grade;
    player.send('28.43', { infos: player.gain(due['首达奖励|s']) });
    tellLadder();
  };

  /** The best are at it, too: another match comes each hour. */
  const mastersFights = (): readonly Report[] => {
    const masters = player.shared('grade masters', () => [] as Report[]);
    const [a, ...others] = contest.list.slice(0, MASTERS).sort(() => Math.random() - 0.5);
    const isDue = !masters.length || player.now - (masters[0].dwTime ?? 0) > MASTERS_PAUSE;
    for (const b of isDue ? others.slice(0, masters.length ? 1 : MASTERS) : []) {
      const { fights, win } = seasons.series(a.person, b.person);
      masters.unshift(
        reportOf(
          a,
          b,
          win,
          fights.map(({ id }) => id),
        ),
      );
    }
    masters.splice(2 * MASTERS);
    return masters;
  };
  const tellReports = (bMaster: number) => {
    const info = bMaster ? mastersFights() : contest.recordsOf(player);
    player.send('32.4', { bMaster, playerOnlyID: player.id, info: [...info] });
  };
  const tellTops = (season: number) => {
    const best = season === seasons.index && !seasons.tops.has(season) ? contest.list : seasons.tops.get(season);
    const infos = (best ?? []).slice(0, 6).map((each) => ({
      ...{ szName: bytes.encode(each.person.name), nBodyId: rivals.lookOf(each.person), nDwId: seasons.gradeOf(each) },
      ...{ scoreVal: each.points, platid: 1, zoneid: Math.floor(Number(each.person.id) / 1_000_000) },
    }));
    player.send('32.3', { playerOnlyId: player.id, info: [{ nSeasonIndex: season, infos }] });
  };

  // --- The peak
  const plansOf = (left: Person, right: Person): Briefing[] =>
    TEAMS.map((_, i) => ({ leftPlayer: rivals.planOf(left, i), rightPlayer: rivals.planOf(right, i) }));
  const cellOf = ({ cell, left, result, right, round, stage }: Pairing, isKnown: boolean, withPlans = false): Cell => {
    const known = isKnown ? result : null;
    const cells = 64 >> PEAK_ROUNDS.findIndex((each) => each.stage === stage && each.round === round);
    return {
      ...{ belongtype: cells > 1 && cell >= cells / 2 ? 1 : 0, period: stage, roundid: round, cellID: cell },
      ...{ dwTime: known?.time, fightId: [...(known?.fights ?? [])] },
      // Before the fights everybody can see the line-ups.
      infos: known ? briefs(left.person, known.fights) : withPlans ? plansOf(left.person, right.person) : [],
      left: sideOf(left.person, !!known?.leftWins, seasons.gradeOf(left)),
      right: sideOf(right.person, known ? !known.leftWins : false, seasons.gradeOf(right)),
      winSide: known ? (known.leftWins ? 0 : 1) : -1,
    };
  };
  /** The round that is on, or the next one while all rest. */
  const current = (): number => Math.min(seasons.peakNow.known, PEAK_ROUNDS.length - 1);
  const isKnown = (round: number): boolean => round < seasons.peakNow.known;
  const ownPairing = (): Pairing | undefined => seasons.peak?.pairingOf(player, current());
  /** The closest match of the round, without players if there is one. */
  const betPairing = (): Pairing | null => {
    const distance = ({ left, right }: Pairing) =>
      Math.abs(Math.log(left.person.power / right.person.power)) +
      (isPlayer(left.person) || isPlayer(right.person) ? 100 : 0);
    const round = seasons.peak?.rounds[current()] ?? [];
    return [...round].sort((a, b) => distance(a) - distance(b))[0] ?? null;
  };
  const canBet = (): boolean => seasons.peakNow.roundStatu === ROUND_STATUS.PREPARE;
  const tellPeak = () => {
    const { next, peakRound, peakStatu, roundStatu } = seasons.peakNow;
    const { end, isOpen } = contest.season;
    player.send('32.10', {
      ...{ peakStatu: isOpen ? 0 : peakStatu, peakRound, roundStatu },
      nextStamp: end + (next ?? 24 * 3600),
      ...{ hasFight: !isOpen && !!ownPairing(), hasBet: roundStatu === 1 || roundStatu === 2 },
    });
  };
  /** Those of the last peak, and until there was one, the best of the ladder. */
  const idols = (): readonly Contestant[] => seasons.champions?.three ?? contest.list.slice(0, 3);
  const tellIdols = () => {
    player.send('32.11', {
      ...{ onlyID: player.id, starttime: seasons.champions?.time ?? contest.season.begin },
      info: idols().map(({ person }) => ({
        ...{ name: bytes.encode(person.name), bodyID: rivals.lookOf(person), headid: rivals.lookOf(person) },
        ...{ lev: person.level, onlyid: person.id, favored: favoured.includes(`${person.id}`) },
        favorCount: seasons.favours.get(`${person.id}`) ?? 0,
      })),
    });
  };
  const favour = (place: number) => {
    const id = `${idols()[place]?.person.id ?? ''}`;
    if (id && !favoured.includes(id)) {
      favoured = [...favoured, id];
      seasons.favours.set(id, (seasons.favours.get(id) ?? 0) + 1);
    }
    tellIdols();
  };
  const tellOwnReports = () => {
    const pairings = PEAK_ROUNDS.flatMap(
      (_, round) => (isKnown(round) && seasons.peak?.pairingOf(player, round)) || [],
    );
    const info = pairings.map((pairing) => {
      const { dwTime, fightId, infos, left, period: statu, right } = cellOf(pairing, true);
      return { dwTime, fightId, infos, left, right, statu };
    });
    player.send('32.12', { playerOnlyID: player.id, info });
  };
  const tellGroup = (stage: number) => {
    const info = PEAK_ROUNDS.flatMap((each, round) =>
      each.stage === stage ? (seasons.peak?.rounds[round] ?? []).map((pairing) => cellOf(pairing, isKnown(round))) : [],
    );
    player.send('32.15', { info });
  };
  const tellBet = () => {
    const pairing = bet && !isKnown(roundOf(bet.pairing)) ? bet.pairing : betPairing();
    if (!pairing) return;
    const { end } = contest.season;
    const { next, roundStatu } = seasons.peakNow;
    const { left, right } = pairing;
    const left4 = canBet() ? Math.max(0, end + (next ?? 0) - player.now) / (75 * 60) : 0;
    const pool = POOL * (1 - 0.9 * left4);
    const share = left.person.power / (left.person.power + right.person.power);
    const own = (side: number) => (bet?.pairing === pairing && bet.side === side ? bet.amount : 0);
    player.send('32.14', {
      ...{ info: cellOf(pairing, isKnown(roundOf(pairing)), true), betSide: bet?.pairing === pairing ? bet.side : -1 },
      ...{ leftPoint: Math.round(pool * share) + own(0), rightPoint: Math.round(pool * (1 - share)) + own(1) },
      ...{ endtime: end + (next ?? 0), isvalid: roundStatu === ROUND_STATUS.PREPARE },
    });
  };
  const roundOf = ({ round, stage }: Pairing): number =>
    PEAK_ROUNDS.findIndex((each) => each.stage === stage && each.round === round);
  const placeBet = (side: number, amount: number, line: number): number => {
    const pairing = betPairing();
    if (!canBet() || !pairing) return BetErr.CLOSED;
    if (bet) return BetErr.PLACED;
    if (![0, 1].includes(side) || !(line in TEAMS)) return BetErr.CLOSED;
    if (!Number.isInteger(amount) || amount < 1 || amount > MOST_BET) return BetErr.LIMIT;
    if (!player.pay(`${coin}_${amount}`)) return BetErr.POOR;
    bet = { pairing, side, amount };
    return 0;
  };
  /** Pays once, as soon as the round's results are known. */
  const settleBet = () => {
    const result = bet?.pairing.result;
    if (!bet || !result || (seasons.peak?.rounds.flat().includes(bet.pairing) && !isKnown(roundOf(bet.pairing))))
      return;
    const { amount, side } = bet;
    bet = null;
    const win = result.leftWins === (side === 0);
    const gain = win ? Math.floor((amount * player.setting(ODDS)) / WHOLE) : 0;
    if (gain) player.gain(`${coin}_${gain}`);
    player.send('32.17', { win, prizes: { itemid: coin, itemcount: gain } });
  };

  // --- What changes with the clock
  const tellStatus = () => {
    const { begin, end } = contest.season;
    player.send('32.18', {
      ...{ statu: seasons.status, nowSeason: seasons.index, seasonBeginTime: begin, seasonEndTime: end },
    });
  };
  /** Only those who play here hear of each round. */
  const takesPart = (season = seasons.index): boolean => me().logs.has(season);
  const follow = () => {
    if (player.level < needed) return;
    seasons.turn();
    const now = `${seasons.index} ${seasons.status}`;
    if (now !== told) tellStatus();
    told = now;
    const { peakRound, peakStatu, roundStatu } = seasons.peakNow;
    const peak = `${peakStatu} ${peakRound} ${roundStatu}`;
    if (toldPeak && peak !== toldPeak && takesPart()) player.send('32.19', { peakStatu, peakRound, roundStatu });
    toldPeak = peak;
    settleBet();
    const { champions } = seasons;
    if (champions === crowned) return;
    crowned = champions;
    if (champions && takesPart(champions.season))
      player.send('32.16', {
        starttime: champions.time,
        topthree: champions.three.map(({ person, points }) => ({
          ...{ name: person.name, onlyid: person.id, bodyId: rivals.lookOf(person), championpoint: points },
        })),
      });
  };

  return {
    login: () => {
      told = '';
      follow();
    },
    passes: follow,
    newDay: () => {
      fought = 0;
      favoured = [];
    },
    '32.1': ({ parm, queryType }) => {
      follow();
      const about = Number(parm);
      const answers: Readonly<{ [type: number]: () => void }> = {
        [Query.MAIN]: tellLadder,
        [Query.TOP]: () => tellTops(about),
        [Query.GRADE_REWARD]: () => claim(about),
        [Query.FIGHT_REPORT]: () => tellReports(about ? 1 : 0),
        [Query.SEASON_LOG]: () =>
          player.send('32.5', {
            ...{ playerOnlyID: player.id, seasonIndex: about, info: me().logs.get(about) ?? noLog(about) },
          }),
        [Query.MATCH]: match,
        [Query.CHALLENGE]: challenge,
      };
      answers[queryType]?.();
    },
    '32.9': ({ parm1, parm2, parm3, queryType }) => {
      follow();
      const answers: Readonly<{ [type: number]: () => void }> = {
        [PeakQuery.MAIN]: tellPeak,
        [PeakQuery.DASHEN]: tellIdols,
        [PeakQuery.FAVOR]: () => favour(parm1),
        [PeakQuery.REPORT]: tellOwnReports,
        [PeakQuery.GROUP]: () => tellGroup(parm1),
        [PeakQuery.MYSTAT]: () => {
          const pairing = ownPairing();
          player.send('32.13', pairing ? { cell: cellOf(pairing, isKnown(roundOf(pairing)), true) } : {});
        },
        [PeakQuery.BETINFO]: tellBet,
        [PeakQuery.BETOP]: () => {
          const code = placeBet(parm1, parm2, parm3);
          if (code) player.result('32.9', code);
          tellBet();
        },
      };
      answers[queryType]?.();
    },
  };
});
