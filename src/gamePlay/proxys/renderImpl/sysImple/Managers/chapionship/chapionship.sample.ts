import type { Answer } from '#game';
import type { Match, Person, Player } from '#sample';
import {
  archiveOf,
  BetRefusal,
  barrageOf,
  Cup,
  CupPeriod,
  contestField,
  GOLD,
  heraldOf,
  isPlayer,
  lookOf,
  News,
  opensAt,
  postOf,
  prizeAt,
  robotRow,
  sample,
  shownFights,
  standOf,
  storedFight,
} from '#sample';
import { ACT, BARRAGE, BET_COIN, FUNCTION, OPEN, Setting, STAGES, TEAM, UpdateType } from './championshipRules';

const HOUR = 3600;
const PERIODS = [4 * HOUR, 7 * HOUR, HOUR] as const;
const WEEK = 7;
const DAY = 24 * HOUR;
const MOST = 128;
/** Coins that spectators get for each fight. */
const ALLOWANCE = 10;
/** Seconds between two messages about its popularity. */
const PACE = 10;
const WHOLE = 10_000;
const PLACES = [1, 2, 3];
/** Codes of "16.47". */
const WorshipRefusal = { NOBODY: 1, DONE: 2 } as const;
/** Code of "16.52": there is no such fight any more. */
const GONE = 1;
/** Code of "16.55". */
const CLAIMED = 1;

type Fight = NonNullable<Answer<'16.51'>['infos']>[number];

/** The champion's and the runner-up's. */
const TITLES = ['title6', 'title7'];

/** Where the server's own week begins, and its number. */
function weekOfServer({ beginOf, serverDay, today }: Player) {
  const past = (serverDay - 1) % WEEK;
  return { number: Math.floor((serverDay - 1) / WEEK), begin: beginOf(today - past) };
}

/** A tournament of the server's players for each of its weeks. */
export default sample((player) => {
  const needed = player.row('mydb_FunctionOpen_tbl', FUNCTION)!;
  const prizes = player.table('mydb_guanjunsaijiangli_tbl_utf8');
  const cup = Cup.of(player, 'championship', {
    stages: STAGES,
    periods: PERIODS,
    latest: () => weekOfServer(player),
    every: WEEK * DAY,
    bets: { coin: BET_COIN, most: player.setting(Setting.MOST_BET), odds: player.setting(Setting.ODDS) / WHOLE },
    entrants: () =>
      [...player.players.filter(({ level }) => level >= needed['开启等级|d']), ...player.robots].sort(
        (a, b) => b.power - a.power,
      ),
    most: MOST,
    from: opensAt(player, FUNCTION),
    fight: (by, against) =>
      player.battle({ insid: contestField(ACT), by, against, team: TEAM, theirTeam: TEAM, isPublic: true }),
    ended: (who, place) => {
      const prize = prizeAt(prizes, place);
      const text = `本届夺魁赛落锣，你排在第${place}名。${prize ? `${prize['奖励描述|s']}。` : ''}`;
      postOf(player).send(who, { title: '夺魁赛奖励', text, items: prize?.['奖励内容|s'] });
      if (TITLES[place - 1]) who.did(TITLES[place - 1]);
      if (place === 1) heraldOf(player).celebrate(who, News.CHAMPION);
    },
  });
  shownFights(player).set('championship', () =>
    cup.tournament.rounds.flat().flatMap(({ left, result, round }) => {
      const fight = result?.fight && archiveOf(player).find(result.fight);
      return fight ? [{ fight, by: left, stage: cup.stageOf(round)[0] }] : [];
    }),
  );
  /** What the client knows. */
  const told = { week: -1, isOpen: false, round: '', end: cup.now ? -1 : cup.number, popularity: 0 };
  let worshipped = 0;
  let claimed = '';

  const mayEnter = (): boolean => player.level >= needed['开启等级|d'] && player.serverDay > needed['开服天数|d'];
  const coins = (): number => player.count(BET_COIN);
  const winsideOf = ({ result }: Match): number => (result ? (result.leftWins ? 0 : 1) : OPEN);
  /** How long the fight was. */
  const roundsOf = ({ result }: Match): number =>
    (result?.fight && storedFight(player, result.fight)?.record.newroundsize) || 0;
  const sideOf = (person: Person): NonNullable<Fight['left']> => {
    const { array, fighters, power } = standOf(person, TEAM);
    const cards = PLACES.concat(4, 5, 6).map((place) => {
      const fighter = fighters.find(({ postype }) => postype === place - 1);
      return { itemid: fighter?.cardid ?? 0, itemcount: fighter?.lev ?? 0 };
    });
    return {
      name: person.name,
      onlyid: person.id,
      botid: -robotRow(person),
      headId: lookOf(player, person),
      headframeid: person.frame,
      level: person.level,
      cp: power,
      zhenfatype: array,
      cards,
    };
  };
  const fightOf = (match: Match): Fight => {
    const [period, round] = cup.stageOf(match.round);
    return {
      fightid: cup.idOf(match),
      winside: winsideOf(match),
      roundnum: roundsOf(match),
      period,
      round,
      left: sideOf(match.left),
      right: sideOf(match.right),
    };
  };
  const chart = (): NonNullable<Answer<'16.50'>['infos']> =>
    cup.tournament.standing.slice(0, MOST).map((person) => {
      const look = lookOf(player, person);
      return {
        name: person.name,
        onlyid: isPlayer(person) ? person.id : 0,
        headId: look,
        bodyId: person.body ?? look,
        headframeid: person.frame,
        titleId: person.title,
        robot: !isPlayer(person),
        botid: -robotRow(person),
        championpoint: cup.tournament.pointsOf(person) * player.setting(Setting.POINTS),
        fightscore: standOf(person, TEAM).power,
      };
    });

  const tellOpen = () => {
    const { begin } = weekOfServer(player);
    player.send('16.54', { open: Number(!!cup.now), nextopentime: cup.now ? begin : begin + WEEK * DAY });
  };
  const tellRace = () => {
    const round = cup.now?.round ?? cup.tournament.length - 1;
    const matches = [round, round - 1].map((at) => cup.tournament.matchOf(player, at));
    player.send('16.53', { infos: matches.map((match) => ({ versusInfo: match && fightOf(match) })) });
  };
  const tellPeriod = () => {
    const { now } = cup;
    if (!now) return;
    const [clperiod, roundindex] = cup.stageOf(now.round);
    const isjoin = Number(cup.isIn(player));
    player.send('16.49', { clperiod, roundindex, roundperiod: now.period, nextroundperiodtime: now.ends, isjoin });
    tellRace();
  };
  const tellResults = (round: number) => {
    const matches = cup.tournament.rounds[round];
    player.send('16.59', {
      results: matches.map((match) => ({
        fightid: cup.idOf(match),
        winside: winsideOf(match),
        roundnum: roundsOf(match),
      })),
    });
    if (cup.betsOf(player).some(({ match }) => match.round === round)) player.send('16.60', { curbetcoin: coins() });
  };
  const tellPopularity = (match = cup.now && cup.shownMatch(cup.now.round)) => {
    if (!match) return;
    const [attackersideval, enemysideval] = cup.popularity(match);
    player.send('16.45', { fightid: cup.idOf(match), attackersideval, enemysideval });
    told.popularity = player.now;
  };
  const betOn = (match: Match) => cup.betsOf(player).find((bet) => bet.match === match);
  const betInfo = (match: Match) => {
    const bet = betOn(match);
    return { betinfo: { betnum: bet?.amount ?? 0, betside: bet?.side ?? 0 }, fightinfo: fightOf(match) };
  };
  /** While all prepare, the fight before can still be watched. */
  const tellFight = () => {
    const { now } = cup;
    const isOn = !!now && now.period !== CupPeriod.PREPARE;
    const match = now && cup.shownMatch(isOn ? now.round : now.round - 1);
    player.send('16.58', {
      updatetype: isOn ? UpdateType.UPDATE : UpdateType.LAST,
      curbetcoin: coins(),
      betinfo: match ? betInfo(match) : null,
    });
    tellPopularity(match);
  };
  const tellWorship = (errcode = 0) => {
    const allmobaiInfo = PLACES.map((place) => ({ itemid: place, itemcount: cup.worships.get(place) ?? 0 }));
    player.send('16.47', { errcode, allmobaiInfo, selfmobaiInfo: worshipped });
  };
  const worship = (place: number): number => {
    const idol =
      mayEnter() && PLACES.includes(place) && cup.tournament.played > 0 ? cup.tournament.standing[place - 1] : null;
    if (!idol || idol === player) return WorshipRefusal.NOBODY;
    if (worshipped & (1 << place)) return WorshipRefusal.DONE;
    worshipped |= 1 << place;
    cup.worships.set(place, (cup.worships.get(place) ?? 0) + 1);
    player.gain(`${GOLD}_${player.setting(Setting.WORSHIP)}`);
    return 0;
  };

  const follow = () => {
    cup.turn();
    if (!mayEnter()) return;
    const { now, number } = cup;
    if (told.week !== number || told.isOpen !== !!now) tellOpen();
    if (now?.round === 0) heraldOf(player).announce(News.CHAMPIONSHIP_BEGINS);
    const round = now ? `${number} ${now.round} ${now.period}` : '';
    if (round !== told.round) {
      tellPeriod();
      if (now?.period === CupPeriod.FIGHT) tellResults(now.round);
    }
    if (!now && told.end !== number) {
      // Who wasn't in it knows none of them.
      if (cup.tournament.matchOf(player, 0))
        player.send('16.48', { starttime: weekOfServer(player).begin, topthree: chart().slice(0, PLACES.length) });
      told.end = number;
    }
    Object.assign(told, { week: number, isOpen: !!now, round });
    if (now?.period === CupPeriod.BET && player.now >= told.popularity + PACE) tellPopularity();
  };

  return {
    login: () => {
      Object.assign(told, { week: -1, round: '' });
      follow();
      if (!mayEnter()) return;
      tellWorship();
      player.send('16.81', { infos: barrageOf(player, BARRAGE) });
    },
    newDay: () => {
      worshipped = 0;
      if (mayEnter()) tellWorship();
    },
    passes: follow,
    '16.46': () => {
      const matches = cup.tournament.rounds.flatMap((_, round) => cup.tournament.matchOf(player, round) ?? []);
      const infos = matches
        .filter(({ result }) => result?.fight)
        .map((match) => {
          const { fightid, left, period, right, round, winside } = fightOf(match);
          return {
            fightid,
            winside,
            period,
            round,
            attackername: left?.name,
            enemyname: right?.name,
            attackerHeadId: left?.headId,
            enemyHeadId: right?.headId,
            attackerheadframe: left?.headframeid,
            enemyheadframe: right?.headframeid,
            attackerlevel: left?.level,
            enemylevel: right?.level,
          };
        });
      player.send('16.46', { infos: infos.reverse() });
    },
    '16.47': ({ nindex }) => tellWorship(worship(nindex)),
    '16.50': () => player.send('16.50', { infos: chart() }),
    '16.51': ({ group, period }) =>
      player.send('16.51', { period, group, infos: period > 0 ? cup.groupOf(period, group).map(fightOf) : [] }),
    '16.52': ({ fightid }) => {
      const fight = storedFight(player, cup.matchBy(fightid)?.result?.fight ?? 0);
      player.send('16.52', fight ? { fightid, fightrecord: fight.record } : { fightid, errcode: GONE });
    },
    '16.53': tellRace,
    '16.55': () => {
      const fight = cup.now && mayEnter() ? `${cup.number} ${cup.now.round}` : claimed;
      if (fight === claimed) return player.result('16.55', CLAIMED);
      claimed = fight;
      player.gain(`${BET_COIN}_${ALLOWANCE}`);
      player.result('16.55', 0, { parm1: coins() });
    },
    '16.56': ({ betnum, betside }) => {
      const errcode = mayEnter() ? cup.bet(player, betside, betnum) : BetRefusal.CLOSED;
      player.send('16.56', { betnum, betside, errcode, curbetcoin: coins() });
      if (!errcode) tellFight();
    },
    '16.57': () =>
      player.send('16.57', {
        curbetcoin: coins(),
        betinfos: cup.betsOf(player).map(({ match }) => betInfo(match)),
      }),
    '16.58': tellFight,
  };
});
