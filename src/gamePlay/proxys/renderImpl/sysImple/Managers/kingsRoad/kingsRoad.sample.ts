import type { Answer } from '#game';
import type { Contestant, Person } from '#sample';
import {
  briefingOf,
  Climb,
  Contest,
  contestField,
  countDuel,
  displayOf,
  giveLooks,
  guildsOf,
  isPlayer,
  lookOfPerson,
  oneOf,
  postOf,
  robotOf,
  sample,
  shortOf,
  shownHero,
  stakeOf,
  storedFight,
  zoneOf,
} from '#sample';
import { ChatType } from '../chat/ChatType';
import { MapActType } from '../Others/MapActType';
import { emDuanweiRet, emUItype, KR_TEAM, MATCHES } from './krRules';

const FUNCTION = 87;
const ACT = MapActType.KINGS_ROAD;
/** Days of a season, as long as the war god's tournament. */
const DAYS = 28;
/** Tiers that a new season begins lower. */
const SINK = 3;
/** Points for the shop, and others for the pass of the season. */
const WIN_PRIZE = '701125_40|701124_15|701001_6000';
const LOSS_PRIZE = '701125_15|701124_7|701001_3000';
const STAKES = { usual: 24, least: 10, most: 40 };
/** A rival is one of so many who have about as many points. */
const NEAR = 8;
/** By how many points they may be ahead. */
const REACH = 400;
/** Seconds between two lines about a season. */
const PAUSE = 10;
const BEST = 6;
/** In place of a battle that is gone. */
const LOST = -1;
const PLACES = 6;
const ROUNDS = 15;
const bytes = new TextEncoder();

interface Fight {
  readonly dwTime: number;
  readonly fightId: number;
  readonly left: Side;
  readonly right: Side;
  /** Who has fought, and how both stood then: by place. */
  readonly people: readonly [Person, Person];
  readonly shown: readonly [Shown, Shown];
}
type Shown = NonNullable<NonNullable<Answer<'31.79'>['formationDetail']>['left']>;
interface Side {
  readonly dwId: number;
  readonly rank: number;
  readonly lev: number;
  readonly headId: number;
  readonly nHeadFarmeId?: number;
  readonly win: boolean;
  readonly szName: Uint8Array;
  readonly zoneid: number;
}
interface Deeds {
  PlayCount: number;
  winCount: number;
  winsCount: number;
  maxWins: number;
  maxDwId: number;
  maxDwVal: number;
  maxDamage: number;
  dstScoreVal: number;
  dstName: Uint8Array;
  dstLev: number;
  dstHeadId: number;
  /** Where they stand, or stood at the end. */
  nRank: number;
  DwId: number;
  dwVal: number;
}
/** By season; 0 is all of them. */
type Career = Map<number, Deeds>;

const noDeeds = (): Deeds => ({
  PlayCount: 0,
  winCount: 0,
  winsCount: 0,
  maxWins: 0,
  maxDwId: 1,
  maxDwVal: 0,
  maxDamage: 0,
  dstScoreVal: 0,
  dstName: new Uint8Array(),
  dstLev: 0,
  dstHeadId: 0,
  nRank: 0,
  DwId: 0,
  dwVal: 0,
});

/** A ladder of tiers for each season, among players and robots. */
export default sample((player) => {
  const rows = player.table('mydb_duanwei_tbl');
  const prices = player.table('mydb_duanweixiaohao_tbl');
  const robots = player.everywhere.shared('ladder robots', () =>
    player.table('mydb_duanweijiqiren_tbl_utf8').map((row) => {
      const who = { name: row['名字|s'], level: row['等级|d'], power: row['阵容1战力|d'], team: row['阵容1|s'] };
      return { row, person: robotOf({ ...who, id: -row['机器人ID|d'] }) };
    }),
  );
  const contest = Contest.of<Fight>(player, 'ladder', {
    isBetweenServers: true,
    days: DAYS,
    robots: robots.map(({ person }) => person),
    begin: (_, { id }) => robots.find(({ person }) => person.id === id)?.row['积分|d'] ?? 0,
  });
  /** The best of seasons that have ended, by their number. */
  const tops = player.everywhere.shared('ladder tops', () => new Map<number, readonly Contestant[]>());
  const first = player.everywhere.shared('ladder first', () => contest.season.number);
  const careers = player.everywhere.shared('ladder careers', () => new Map<string, Career>());

  const tiers = rows.map((row) => {
    const [wins, fights] = row['升段赛胜利场数|s'].split('_').map(Number);
    return {
      top: row['需要积分|d'],
      span: row['段位积分|d'],
      buffer: row['缓冲积分|d'],
      series: [wins, fights] as const,
    };
  });
  const stand = new Climb(tiers);
  let season = contest.season.number;
  let lastTier = 0;
  let matched = 0;
  let bought = 0;
  let firstPrize = 0;
  let rival: Contestant | null = null;
  let shared = 0;

  const lookOf = (person: Person): number =>
    lookOfPerson(person) || robots.find((robot) => robot.person === person)?.row['形象ID|d'] || 1;
  const seasonNow = (): number => season - first + 1;
  const career: Career = new Map([[0, noDeeds()]]);
  careers.set(`${player.id}`, career);
  /** Those of the season that runs. */
  const deeds = (): Deeds => {
    const known = career.get(seasonNow()) ?? { ...noDeeds(), DwId: stand.grade, dwVal: stand.points };
    career.set(seasonNow(), known);
    return known;
  };
  const tierAt = (points: number): number => Math.max(1, tiers.filter(({ top }) => top <= points).length + 1);
  /** Players climb by series: their points alone don't tell. */
  const tierOf = ({ person, points }: Contestant, asked = seasonNow()): number =>
    careers.get(`${person.id}`)?.get(asked)?.DwId || Math.min(tierAt(points), rows.length);
  const tell = (): void => {
    const { begin, end } = contest.season;
    const state = { dwVal: stand.points, dwTmpVal: stand.buffer, dwIndex: stand.grade };
    const series = { nGradePlayNum: stand.series.length, nGradeWins: stand.series.filter(Boolean).length };
    player.send('31.72', {
      seasonIndex: seasonNow(),
      ullOnlyId: player.id,
      seasonBeginTime: begin,
      seasonEndTime: end,
      ...state,
      ...series,
      nMatchVal: matched,
      nBuyVal: bought,
      firstPrize,
      nOldMaxId: lastTier,
      nMyRank: contest.placeOf(player),
      bHadplay: deeds().PlayCount > 0,
      groupIndex: 0,
    });
  };
  const refuse = (code: number) => player.result('31.72', code);

  const giftsOf = (due: typeof rows): string =>
    due
      .map((row) => row['首达奖励|s'])
      .filter(Boolean)
      .join('|');
  /** A new season: what the last one has brought comes by mail. */
  const settle = (): void => {
    if (contest.season.number === season) return;
    if (!tops.has(seasonNow())) tops.set(seasonNow(), contest.ended.slice(0, BEST));
    const last = deeds();
    const isNext = contest.season.number === season + 1;
    season = contest.season.number;
    lastTier = 0;
    if (last.PlayCount) {
      if (isNext) lastTier = last.maxDwId;
      last.nRank = contest.takeDue(player);
      giveLooks(player, last.nRank, { [`title${last.nRank}`]: 3, frame8: 10 });
      const row = rows[stand.grade - 1];
      const text = `你在${row['段位名称|s']}守到了季末。山道重铺，新一季开始了。`;
      postOf(player).send(player, { title: '巅峰云梯季末奖励', text, items: row['赛季奖励|s'] });
      // The new season begins below tiers whose first reward still waits.
      const due = rows.filter((each) => each['段位ID|d'] > firstPrize && each['段位ID|d'] <= stand.grade);
      postOf(player).sendUnclaimed(player, '巅峰云梯晋升奖励', giftsOf(due));
      firstPrize = Math.max(firstPrize, stand.grade);
      stand.sink(SINK);
    }
    rival = null;
  };

  const match = () => {
    if (!contest.season.isOpen) return refuse(emDuanweiRet.EC_TIME);
    rival = oneOf(contest.matchesFor(player, stand.points, REACH, NEAR)) ?? null;
    if (!rival) return refuse(emDuanweiRet.EC_NO_DST);
    const { person } = rival;
    player.send('31.73', {
      ullOnlyId: player.id,
      dstDwId: tierOf(rival),
      IsQueryMatch: true,
      ...(isPlayer(person) ? { dstInfo: displayOf(person) } : { dstRobotId: -Number(person.id) }),
    });
  };

  /** Robots have no server. */
  const whoIs = (person: Person) => ({
    szName: bytes.encode(person.name),
    zoneid: isPlayer(person) ? zoneOf(person) : 0,
  });
  const sideOf = (person: Person, dwId: number, win: boolean): Side => ({
    ...whoIs(person),
    dwId,
    lev: person.level,
    headId: lookOf(person),
    nHeadFarmeId: person.frame,
    win,
    rank: contest.placeOf(person),
  });
  /** Who stands where in somebody's line-up, and what they wear. */
  const shownOf = (person: Person): Shown => {
    const team = isPlayer(person) ? person.teams[KR_TEAM] : null;
    const own = team?.infos.length ? team.infos : isPlayer(person) ? person.teams[0].infos : [];
    return Array.from({ length: PLACES }, (_, place) =>
      shownHero(person, own.find(({ postype }) => postype === place)?.cardonlyid),
    );
  };
  const count = (win: boolean, harm: number, foe: Person): void => {
    for (const each of [deeds(), career.get(0)!]) {
      each.PlayCount++;
      if (win) each.winCount++;
      each.winsCount = win ? each.winsCount + 1 : 0;
      each.maxWins = Math.max(each.maxWins, each.winsCount);
      each.maxDwId = Math.max(each.maxDwId, stand.grade);
      each.maxDwVal = Math.max(each.maxDwVal, stand.points);
      each.maxDamage = Math.max(each.maxDamage, Math.round(harm));
      Object.assign(each, { DwId: stand.grade, dwVal: stand.points });
      if (foe.power > each.dstScoreVal)
        Object.assign(each, {
          dstScoreVal: Math.round(foe.power),
          dstName: bytes.encode(foe.name),
          dstLev: foe.level,
          dstHeadId: lookOf(foe),
          dstHeadFrame: foe.frame,
          dstzoneid: whoIs(foe).zoneid,
        });
    }
  };

  const fight = () => {
    const foe = rival;
    if (!foe) return refuse(emDuanweiRet.EC_NO_DST);
    if (!contest.season.isOpen) return refuse(emDuanweiRet.EC_TIME);
    if (matched >= player.setting(MATCHES) + bought) return refuse(emDuanweiRet.EC_NOMORE_MATCH);
    if (!player.teams[KR_TEAM].infos.length && !player.teams[0].infos.length)
      return refuse(emDuanweiRet.EC_DST_FOAMATION);
    rival = null;
    matched++;
    const { harm, record, win } = player.battle({
      insid: contestField(ACT),
      team: KR_TEAM,
      against: foe.person,
      theirTeam: KR_TEAM,
    });
    const old = { oldId: stand.grade, oldVal: stand.points, oldTmpVal: stand.buffer };
    stand.fight(win, stakeOf(STAKES, win, (foe.points - stand.points) / 50));
    contest.join(player).points = stand.points;
    count(win, harm, foe.person);
    const [{ id: fightId }] = player.lastFights;
    const sides = { left: sideOf(player, stand.grade, win), right: sideOf(foe.person, tierOf(foe), !win) };
    contest.note(
      {
        dwTime: player.now,
        fightId,
        ...sides,
        people: [player, foe.person],
        shown: [player, foe.person].map(shownOf) as never,
      },
      ...[player, foe.person].filter(isPlayer),
    );
    countDuel(player, win);
    player.send('31.74', {
      ullOnlyId: player.id,
      fightresult: record,
      prizes: player.earn(win ? WIN_PRIZE : LOSS_PRIZE),
      ...old,
      newId: stand.grade,
      newVal: stand.points,
      newTmpVal: stand.buffer,
      maxId: deeds().maxDwId,
      seasonIndex: seasonNow(),
    });
    tell();
  };

  const buy = () => {
    // By the time of the next season they would be gone.
    if (!contest.season.isOpen) return refuse(emDuanweiRet.EC_TIME);
    const row = prices[bought];
    if (!row) return refuse(emDuanweiRet.EC_NORE_BUY);
    if (row['需要vip等级|d'] > player.vip.level) return refuse(emDuanweiRet.EC_BUY_VIP);
    if (!player.pay(row['消耗资源|s'])) return refuse(emDuanweiRet.EC_RES);
    bought++;
    player.result('31.72', emDuanweiRet.EC_BUY_SUCC, { parm1: bought });
  };

  const claim = () => {
    const row = rows.find((each) => each['段位ID|d'] > firstPrize && each['首达奖励|s']);
    if (!row || row['段位ID|d'] > stand.grade || !deeds().PlayCount) return refuse(emDuanweiRet.EC_FIRST);
    firstPrize = row['段位ID|d'];
    player.send('31.76', { ullOnlyId: player.id, firstPrize, prizes: player.gain(row['首达奖励|s']) });
  };

  const tellTops = (asked: number): void => {
    const best = asked === seasonNow() ? contest.list.slice(0, BEST) : (tops.get(asked) ?? []);
    const infos = best.map((each) => ({
      ...whoIs(each.person),
      nBodyId: each.person.body ?? lookOf(each.person),
      nDwId: tierOf(each, asked),
      scoreVal: Math.round(each.person.power),
      platid: 1,
    }));
    player.send('31.80', { nSeasonIndex: asked, ullOnlyId: player.id, infos });
  };
  const tellDeeds = (whose: string, asked: number): void => {
    const career = careers.get(whose);
    if (!career) return;
    const info = career.get(asked) ?? noDeeds();
    const person = contest.find(whose)?.person;
    const nRank = asked === seasonNow() && person ? contest.placeOf(person) : info.nRank;
    player.send('31.77', { ullOnlyId: whose, seasonIndex: asked, info: { ...info, nRank } });
  };
  const tellFights = (bMaster: number): void => {
    const masters = contest.list.slice(0, 20).flatMap(({ person }) => contest.recordsOf(person));
    const fights = new Set(bMaster ? masters : contest.recordsOf(player));
    // Battles are kept for a while only.
    const info = [...fights].map(({ dwTime, fightId, left, right }) => ({
      dwTime,
      left,
      right,
      fightId: storedFight(player, fightId) ? fightId : LOST,
    }));
    player.send('31.78', { bMaster, ullOnlyId: player.id, info });
  };
  const tellFight = (id: number) => {
    // Who hasn't fought this season isn't in the list, but has their records.
    const people = [player, ...contest.list.map(({ person }) => person)];
    const note = people.flatMap((person) => contest.recordsOf(person)).find(({ fightId }) => fightId === id);
    const fight = storedFight(player, id);
    if (!note || !fight) return refuse(emDuanweiRet.EC_EXPIRED);
    const [left, right] = note.shown;
    player.send('31.79', {
      ullOnlyId: player.id,
      briefinginfo: { ...briefingOf(fight, note.people[0]), roundsmax: ROUNDS },
      formationDetail: { fightId: id, left, right },
    });
  };

  /** Who is there reads it; nobody fills the chat with it. */
  const share = (shareType: number): void => {
    const guilds = guildsOf(player);
    const guild = guilds.of(player);
    const listeners = {
      [ChatType.WORLD]: player.players,
      [ChatType.CS]: player.everywhere.players,
      [ChatType.GUILD]: guild && guilds.present(guild),
    }[shareType]?.filter(({ isOnline }) => isOnline);
    if (!listeners || player.now - shared < PAUSE) return;
    shared = player.now;
    const told = { shareType, szName: bytes.encode(player.name), tarUllonlyId: player.id, lev: player.level };
    const looks = { headId: lookOf(player), headframeid: player.frame, chatframeid: player.bubble };
    for (const each of listeners) each.send('2.75', { ...told, ...looks });
  };

  return {
    opensWith: FUNCTION,
    login: () => {
      settle();
      tell();
    },
    passes: settle,
    newDay: () => {
      matched = bought = 0;
      settle();
      tell();
    },
    '31.71': ({ eType, parm, tarUllonlyId }) => {
      settle();
      const about = Number(parm);
      const answers: Readonly<{ [ask: number]: () => void }> = {
        [emUItype.UI_MAIN]: tell,
        [emUItype.UI_MATCH]: match,
        [emUItype.UI_BATTLE]: fight,
        [emUItype.UI_BUY]: buy,
        [emUItype.UI_FIRST_PRIZE]: claim,
        [emUItype.UI_SEASON_LOG]: () => tellDeeds(`${player.id}`, shortOf(parm)),
        [emUItype.UI_SHARE]: () => tellDeeds(`${tarUllonlyId}`, shortOf(parm)),
        [emUItype.UI_BATTLE_P_LOG]: () => tellFights(0),
        [emUItype.UI_BATTLE_M_LOG]: () => tellFights(1),
        [emUItype.UI_BATTLE_BRIEFING]: () => tellFight(about),
        [emUItype.UI_TOPRANK]: () => tellTops(shortOf(parm)),
        [emUItype.UI_DOSHARE]: () => share(about),
      };
      answers[eType]?.();
    },
  };
});
