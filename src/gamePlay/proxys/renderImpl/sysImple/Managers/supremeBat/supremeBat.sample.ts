import type { Answer } from '#game';
import type { Match, Person, Player } from '#sample';
import { Cup, CupPeriod, contestField, giveLooks, lookOf, postOf, sample, standOf, weekdayOf } from '#sample';
import { isOfCamp, robotOfCamp, strongestOf } from './campTeams';
import {
  ACT,
  BEGIN_HOUR,
  CAMPS,
  FightStatus,
  FUNCTION,
  OpenStatus,
  RoundStatus,
  Stage,
  SupremeAsk,
  SupremeRet,
  TEAM,
  WEEKDAYS,
} from './supremeRules';

/** Rounds of the trial, and of the knockout of the last eight. */
const STAGES = [5, 3];
/** Seconds of a round: nobody prepares, all guess, and then they fight. */
const PERIODS = [0, 180, 180] as const;
/** Seconds in which a fight plays; then its result shows. */
const PLAYS = 90;
const HOUR = 3600;
/** Seconds of a whole contest. */
const LENGTH = (STAGES[0] + STAGES[1]) * (PERIODS[1] + PERIODS[2]);
const MOST = 32;
/** The title of the first camp's supreme. */
const FIRST_TITLE = 9;
/** Kinds of "32.25". */
const Prize = { GUESS: 0, RANK: 1 } as const;

type Battle = NonNullable<NonNullable<Answer<'32.24'>['battleinfo']>[number]>;

/** The last contest that has begun by a second: its day, and when it began. */
function begunBy({ beginOf, today }: Player, second: number) {
  for (let back = 0; ; back++) {
    const begin = beginOf(today - back) + BEGIN_HOUR * HOUR;
    if (WEEKDAYS.includes(weekdayOf(today - back)) && begin <= second) return { number: today - back, begin };
  }
}

/** Five camps, each with a contest of its own three evenings a week. */
export default sample((player) => {
  const courses = player.table('mydb_zhenyingsaicheng_tbl');
  const prizes = player.table('mydb_zhenyingjiangli_tbl');
  /** Who has signed up for which camp, by the day of the contest. */
  const signups = player.everywhere.shared('camp signups', () => new Map<number, Map<Player, number>>());
  const latest = () => begunBy(player, player.now);
  const runs = (): boolean => player.now < latest().begin + LENGTH;
  /** Contests that began while nobody was here still take place, one after the other. */
  const nextOf = (number: () => number) => {
    const last = latest();
    const missed = [...signups.keys()].filter((day) => day > number() && day < last.number);
    return missed.length ? begunBy(player, player.beginOf(Math.min(...missed) + 1) - 1) : last;
  };
  const prizeOf = (place: number) =>
    prizes.find((row) => row['排名|d'] === (place > 8 ? 5 : place > 4 ? 4 : place > 2 ? 3 : place));

  const cups = CAMPS.map((camp, at) => {
    const cup: Cup = Cup.of(player, `camp ${camp}`, {
      isBetweenServers: true,
      stages: STAGES,
      periods: PERIODS,
      plays: PLAYS,
      latest: () => nextOf(() => cup.number),
      entrants: () => {
        const own = [...(signups.get(cup.number) ?? [])].filter(([, theirs]) => theirs === camp).map(([who]) => who);
        const robots = player.everywhere.robots
          .filter((_, i) => i % CAMPS.length === at)
          .map((robot) => robotOfCamp(player, robot, camp));
        // Whoever has signed up fights, in each round: robots only fill the places that are left, or make an odd number even.
        return [...own, ...robots.slice(0, Math.max(own.length % 2, MOST - own.length))].sort(
          (a, b) => b.power - a.power,
        );
      },
      fight: (by, against) =>
        player.battle({ insid: contestField(ACT), by, against, team: TEAM, theirTeam: TEAM, isPublic: true }),
      guessed: (who, { round }) => {
        const stage = stageOf(cup, round);
        const items = courses.find((row) => row['比赛阶段|d'] === stage)?.['竞猜奖励|s'] ?? '';
        who.gain(items);
        who.send('32.25', { type: Prize.GUESS, player: [{ onlyid: who.id }], stage, camp });
      },
      ended: (who, place) => {
        const prize = prizeOf(place);
        const text = `本届阵营至尊散场，你在同族里排第${place}名。${prize ? `${prize['奖励描述|s']}。` : ''}`;
        postOf(player).send(who, { title: '阵营至尊奖励', text, items: prize?.['奖励内容|s'] });
        giveLooks(who, place, { [`title${FIRST_TITLE + camp}`]: 1 });
        who.send('32.25', { type: Prize.RANK, player: [{ onlyid: who.id, rank: place }], stage: Stage.FINAL, camp });
      },
    });
    return cup;
  });
  let told = '';
  /** For whom the player fights without having signed up: found once a day. */
  let home = { day: -1, camp: CAMPS[0], heroes: [] as readonly number[] };

  const stageOf = (cup: Cup, round: number): number => {
    const [stage, at] = cup.stageOf(round);
    return stage ? Stage.TOP_8 + at : Stage.TRIAL;
  };
  const roundOf = (cup: Cup, round: number): number => (cup.stageOf(round)[0] ? 1 : round + 1);
  const isOpen = (): boolean => player.level >= (player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0);

  /** The camp of the six heroes who are strongest together. */
  const findHome = () => {
    if (home.day === player.today) return home;
    const teams = CAMPS.map((camp) => ({ camp, ...strongestOf(player, camp) }));
    const [{ camp, heroes }] = teams.sort((a, b) => b.power - a.power);
    home = { day: player.today, camp, heroes };
    return home;
  };
  /** Where no line-up of the camp stands, its strongest heroes do. */
  const lineUp = (camp: number): boolean => {
    const { infos } = player.teams[TEAM];
    if (infos.length && infos.every(({ cardonlyid }) => isOfCamp(player, camp, cardonlyid))) return true;
    const { heroes } = strongestOf(player, camp);
    const units = heroes.map((cardonlyid, postype) => ({ cardonlyid, postype, belongtype: TEAM, fromonlyid: 0 }));
    if (units.length) player.updateTeam(TEAM, { infos: units });
    return units.length > 0;
  };
  const signedFor = (day = player.today): number | undefined => signups.get(day)?.get(player);
  /** For whom the player will fight next. */
  const nextCamp = (): number => signedFor() ?? findHome().camp;
  /** Until players sign up again, theirs is the camp for which they have fought. */
  const campNow = (): number => (isTimeToSign() ? undefined : signedFor(latest().number)) ?? nextCamp();
  const ownCup = (): Cup => cups[CAMPS.indexOf(campNow())];

  const isTimeToSign = (): boolean =>
    WEEKDAYS.includes(weekdayOf(player.today)) && player.now < player.beginOf(player.today) + BEGIN_HOUR * HOUR;
  const status = (): number => {
    if (!isOpen()) return OpenStatus.CLOSED;
    if (runs()) return OpenStatus.RUNS;
    if (!isTimeToSign()) return OpenStatus.CLOSED;
    return signedFor() === undefined ? OpenStatus.OPEN : OpenStatus.SIGNED;
  };

  // --- What is told of people and fights
  const sideOf = (person: Person, racerank = 0) => {
    const { array: zhenfatype, fighters, power: fightscore } = standOf(person, TEAM);
    return {
      name: person.name,
      onlyid: person.id,
      level: person.level,
      fightscore,
      zhenfatype,
      racerank,
      headid: lookOf(player, person),
      headframeid: person.frame,
      fightobjs: fighters.map(({ cardid, lev: cardlev, postype: fightpos }) => ({ cardid, cardlev, fightpos })),
    };
  };
  const standingOf = (cup: Cup, person: Person) => {
    const { standing, wins } = cup.table;
    return {
      onlyid: person.id,
      score: wins.get(person) ?? 0,
      finalrank: standing.indexOf(person) + 1,
      fightscore: standOf(person, TEAM).power,
    };
  };
  const battleOf = (cup: Cup, match: Match): Battle => {
    const { cell, left, right, round } = match;
    const result = isPlaying(cup, match) ? null : match.result;
    const winner = result?.leftWins ? FightStatus.LEFT : FightStatus.RIGHT;
    return {
      stage: stageOf(cup, round),
      round: roundOf(cup, round),
      battleindex: cell + 1,
      recordindex: result?.fight ?? 0,
      fightstatus: result ? winner : FightStatus.OPEN,
      leftplayer: standingOf(cup, left),
      rightplayer: standingOf(cup, right),
      briefing: { leftPlayer: sideOf(left), rightPlayer: sideOf(right) },
    };
  };

  // --- Where it stands
  const roundStatus = (cup: Cup): number => {
    const { now } = cup;
    if (!now) return 0;
    if (now.period !== CupPeriod.FIGHT) return RoundStatus.GUESS;
    return now.ends - player.now > PERIODS[2] - PLAYS ? RoundStatus.FIGHT : RoundStatus.WAIT;
  };
  /** Nobody knows yet how it ends. */
  const isPlaying = (cup: Cup, { round }: Match): boolean =>
    cup.now?.round === round && roundStatus(cup) === RoundStatus.FIGHT;
  /** In the trial players see their own fight, then all see the same one. */
  const shown = (cup: Cup): Match | undefined => {
    const { now } = cup;
    if (!now) return undefined;
    const own = now.round < STAGES[0] ? cup.tournament.matchOf(player, now.round) : undefined;
    return own ?? cup.shownMatch(now.round);
  };
  const tellStatus = (): void => {
    const last = runs() ? begunBy(player, latest().begin - 1) : latest();
    player.send('32.22', {
      status: status(),
      begintime: latest().begin,
      seasonindex: last.number,
      camphero: findHome().heroes.flatMap((id) => {
        const hero = player.heroes.get(id);
        return hero ? [{ cardid: hero.cardid, lv: hero.lev, fightscore: player.powerOf(id) }] : [];
      }),
    });
  };
  const tellGuess = (): void => {
    const cup = ownCup();
    const match = cup.now && cup.shownMatch(cup.now.round);
    const guess = match && cup.betsOf(player).find((bet) => bet.match === match);
    const [leftguess, rightguess] = match ? cup.popularity(match) : [0, 0];
    player.send('32.28', { camp: campNow(), leftguess, rightguess, guessside: guess ? guess.side + 1 : 0 });
  };
  const tellContest = (): void => {
    const cup = ownCup();
    const { now } = cup;
    const state = roundStatus(cup);
    // Players count down to what comes next: the fight, its result, the next pairing.
    const rest = state === RoundStatus.FIGHT ? PERIODS[2] - PLAYS : 0;
    player.send('32.23', {
      camp: campNow(),
      isapplication: signedFor() !== undefined,
      roundstatus: state,
      ...(now
        ? { stage: stageOf(cup, now.round), round: roundOf(cup, now.round), roundbegintime: now.ends - rest }
        : { stage: Stage.WAIT, round: 0, roundbegintime: 0 }),
    });
    const match = shown(cup);
    if (!match) return;
    const battle = battleOf(cup, match);
    const { round, stage } = battle;
    player.send('32.26', { camp: campNow(), stageInfo: [{ stage, roundinfo: [{ round, battleinfo: [battle] }] }] });
    tellGuess();
  };
  const tell = (): void => {
    tellStatus();
    tellContest();
  };
  const follow = (): void => {
    const cup = ownCup();
    const signed = [...signups.values()].flatMap((all) => all.get(player) ?? []);
    for (const each of new Set([cup, ...signed.map((camp) => cups[CAMPS.indexOf(camp)])])) each.turn();
    const { now, number } = cup;
    const state = `${number} ${now?.round} ${roundStatus(cup)} ${status()}`;
    if (state === told) return;
    told = state;
    tell();
  };

  // --- Requests
  const signUp = (): number => {
    if (signedFor() !== undefined) return SupremeRet.ERR_HadApplication;
    if (status() !== OpenStatus.OPEN || !lineUp(findHome().camp)) return SupremeRet.ERR_InValidOperate;
    const all = signups.get(player.today) ?? new Map<Player, number>();
    signups.set(player.today, all.set(player, findHome().camp));
    return SupremeRet.ERR_Success;
  };
  const guess = (side: number): number => {
    const cup = ownCup();
    const isTime = !!cup.now && cup.now.round >= STAGES[0];
    return isTime && isOpen() && !cup.bet(player, side - 1) ? SupremeRet.ERR_Success : SupremeRet.ERR_NoGuess;
  };
  const ownFights = () => {
    const cup = ownCup();
    const matches = cup.tournament.rounds.flatMap((_, round) => cup.tournament.matchOf(player, round) ?? []);
    const fought = matches.filter((match) => match.result && !isPlaying(cup, match));
    const wins = fought.filter(({ left, result }) => result!.leftWins === (left === player)).length;
    const battleinfo = fought.map((match) => battleOf(cup, match));
    return { battleinfo, wincount: wins, losecount: fought.length - wins };
  };
  const bracket = (camp: number) => {
    const cup = cups[CAMPS.indexOf(camp)];
    cup?.turn();
    // Who meets next tells who has won.
    const rounds = cup?.tournament.rounds.slice(STAGES[0], cup.seen + 1) ?? [];
    const stageinfo = rounds.map((matches, i) => ({
      stage: Stage.TOP_8 + i,
      roundinfo: [{ round: 1, battleinfo: matches.map((match) => battleOf(cup, match)) }],
    }));
    return { camp, stageinfo };
  };
  const supremes = () => {
    const supreme = cups.flatMap((cup, i) => {
      cup.turn();
      const best = cup.champion;
      if (!best) return [];
      const look = lookOf(player, best);
      const info = { szName: best.name, onlyId: best.id, bodyId: best.body ?? look, lev: best.level, headId: look };
      return [{ camp: CAMPS[i], fightscore: standOf(best, TEAM).power, info: { ...info, headFrameId: best.frame } }];
    });
    return { supremeinfo: { supreme } };
  };
  const ranking = () => {
    const { standing, wins } = ownCup().table;
    const all = standing.map((person) => sideOf(person, wins.get(person) ?? 0));
    return { rankinfo: { camp: campNow(), player: all } };
  };
  const guesses = () => {
    const cup = ownCup();
    return {
      battleinfo: cup.betsOf(player).map(({ match, side }) => ({ ...battleOf(cup, match), guessside: side === 1 })),
    };
  };

  const answer = (operate: number, more: Partial<Answer<'32.24'>> = {}): void =>
    player.send('32.24', { operate, ret: SupremeRet.ERR_Success, ...more });
  const answers: Readonly<Record<number, (camp: number, side: number) => void>> = {
    [SupremeAsk.MainUI]: tell,
    [SupremeAsk.CheckApplication]: tellContest,
    [SupremeAsk.Application]: () => {
      answer(SupremeAsk.Application, { ret: signUp() });
      tell();
    },
    [SupremeAsk.Guess]: (_, side) => {
      answer(SupremeAsk.Guess, { ret: guess(side) });
      tellGuess();
    },
    [SupremeAsk.Rank]: () => answer(SupremeAsk.Rank, ranking()),
    [SupremeAsk.MyAllFight]: () => answer(SupremeAsk.MyAllFight, ownFights()),
    [SupremeAsk.BattleMap]: (camp) => answer(SupremeAsk.BattleMap, bracket(camp)),
    [SupremeAsk.SupremeInfo]: () => answer(SupremeAsk.SupremeInfo, supremes()),
    [SupremeAsk.GuessHistory]: () => answer(SupremeAsk.GuessHistory, guesses()),
  };

  return {
    opensWith: FUNCTION,
    login: () => {
      told = '';
      follow();
    },
    newDay: tell,
    ends: () => {
      for (const all of signups.values()) all.delete(player);
    },
    passes: follow,
    fixes: (team) => {
      const { now } = ownCup();
      return team === TEAM && !!now && (now.round < STAGES[0] || now.period === CupPeriod.BET);
    },
    bars: (team, cardonlyid) => team === TEAM && !isOfCamp(player, nextCamp(), cardonlyid),
    '32.24': ({ camp, guessside, operate }) => answers[operate]?.(camp, guessside),
  };
});
