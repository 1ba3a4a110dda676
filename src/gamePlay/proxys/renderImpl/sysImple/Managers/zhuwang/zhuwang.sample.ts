import type { Answer, Asked } from '#game';
import type { Contestant, Person } from '#sample';
import { Contest, contestField, countDuel, isPlayer, lookOf, once, oneOf, postOf, sample, stakeOf } from '#sample';
import { MapActType } from '../Others/MapActType';
import type { Setup } from './TunedArmies';
import { TunedArmies } from './TunedArmies';
import { MAX_TEAMS, PLACES, PREPARED, SLOTS, TRIES, tierAt, ZhuwangAsk, ZhuwangRet } from './zhuwangRules';

const FUNCTION = 65548000;
const ACT = MapActType.ZHUWANG;
/** A new season begins so many tiers lower. */
const SINK = 2;
/** Who is found stands among so many who are nearest. */
const NEAR = 8;
const STAKES = { usual: 22, least: 10, most: 40 };
/** The loser gives this share of it. */
const LOST = 0.7;
const BEST = 50;

type Record = NonNullable<Answer<'65.6'>['infos']>[number];

/** An arena in which all heroes are lent, and tuned alike by the tier. */
export default sample((player) => {
  const tiers = player.table('mydb_zhuwang_tbl');
  const bottoms = tiers.map((row) => row['段位积分|d']);
  const rows = player.table('mydb_zhuwangjiqiren_tbl_utf8');
  const tasks = player.table('mydb_zhuwangrenwu_tbl');
  const rewards = player.table('mydb_zhuwangpaiming_tbl');
  const armies = player.shared('tuned armies', () => new TunedArmies(player));
  const setups = player.shared('tuned setups', () => new Map<string, Setup>());
  const rowOf = ({ id }: Pick<Person, 'id'>) => rows.find((row) => -row['索引|d'] === Number(id));
  const contest = Contest.of<Record>(player, 'tuned', {
    robots: rows.map((row) => ({
      id: -row['索引|d'],
      name: row['名字|s'],
      level: row['等级|d'],
      power: 1,
      fighters: [],
    })),
    begin: (_, person) => {
      const row = rowOf(person);
      if (!row) return 0;
      const at = row['段位ID|d'] - 1;
      const [from, to = from + 200] = bottoms.slice(at);
      return Math.round(from + ((to - from) * (row['索引|d'] % 6)) / 6);
    },
  });
  const setupOf = (person: Person): Setup => {
    const row = rowOf(person);
    if (row) return armies.ofRobot(row);
    const setup = setups.get(`${person.id}`) ?? armies.begin(person as typeof player);
    setups.set(`${person.id}`, setup);
    return armies.filled(setup, tierOf(points)['队伍数量|d']);
  };

  const today = { wins: 0, fights: 0, got: new Set<number>() };
  let season = contest.season.number;
  let points = 0;
  let reached = 0;
  let foe: Contestant | null = null;

  const tierOf = (at: number) => tiers[tierAt(bottoms, at)];
  const refuse = (code: number) => player.result('65.1', code);
  const tell = (): void => {
    const { isOpen, left } = contest.season;
    const setup = setupOf(player);
    player.send('65.2', {
      val: points,
      dailyWin: today.wins,
      playtimes: today.fights,
      rank: contest.placeOf(player),
      reached,
      got: [...today.got],
      left,
      open: isOpen,
      arts: [...setup.arts],
      teams: armies.told(player, setup, tierOf(points)),
    });
  };
  const infoOf = ({ person, points: playVal }: Contestant) => ({
    szName: person.name,
    lev: person.level,
    playVal,
    onlyId: isPlayer(person) ? person.id : 0,
    headId: isPlayer(person) ? lookOf(player, person) : 0,
    headFrameId: person.frame,
    robot: isPlayer(person) ? 0 : -Number(person.id),
  });

  /** A new season: what the last one has brought comes by mail. */
  const settle = (): void => {
    if (contest.season.number === season) return;
    season = contest.season.number;
    foe = null;
    const place = contest.takeDue(player);
    const reward = rewards.find((row) => place > 0 && row['排名|d'] >= place);
    if (reward)
      postOf(player).send(player, {
        title: '同律台季末奖励',
        items: reward['奖励内容|s'],
        text: `上一季你停在第${place}名。钟重新调过音，台子又空了出来。`,
      });
    // Who was away keeps their tier.
    if (place) points = bottoms[Math.max(0, tierAt(bottoms, points) - SINK)];
  };

  const match = () => {
    if (!contest.season.isOpen) return refuse(ZhuwangRet.RESTS);
    const near = contest.list
      .filter(({ person }) => person !== player && person !== foe?.person)
      .sort((a, b) => Math.abs(a.points - points) - Math.abs(b.points - points))
      .slice(0, NEAR);
    foe = oneOf(near) ?? null;
    if (!foe) return refuse(ZhuwangRet.NOBODY);
    const { person } = foe;
    player.send('65.3', { player: infoOf(foe), teams: armies.told(person, setupOf(person), tierOf(points)) });
  };

  /** Both fight as the challenger's tier has it. */
  const series = (rival: Person) => {
    const tier = tierOf(points);
    const count = tier['队伍数量|d'];
    const won = [0, 0];
    const fights: Answer<'7.11'>[] = [];
    const details: NonNullable<Record['details']>[number][] = [];
    for (let i = 0; i < count && Math.max(...won) <= count / 2; i++) {
      const by = armies.army(player, setupOf(player), i, tier);
      const against = armies.army(rival, setupOf(rival), i, tier);
      const { record, win } = player.battle({ insid: contestField(ACT), by, against });
      const sideOf = ({ fighters }: Person, scoreVal = record.leftfightscore) => ({
        group: i + 1,
        ids: fighters.map(({ cardid }) => cardid),
        scoreVal,
      });
      won[win ? 0 : 1]++;
      fights.push(record);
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
  };

  /** What tiers give that were never reached before. */
  const welcome = () => {
    const now = tierAt(bottoms, points) + 1;
    const fresh = tiers.slice(reached, now);
    reached = Math.max(reached, now);
    return fresh.length
      ? { first: now, firstPrizes: player.gain(fresh.map((row) => row['首达奖励|s']).join('|')) }
      : { first: 0 };
  };

  const fight = () => {
    const rival = foe;
    if (!contest.season.isOpen) return refuse(ZhuwangRet.RESTS);
    if (!rival) return refuse(ZhuwangRet.NOBODY);
    if (today.fights >= player.setting(TRIES)) return refuse(ZhuwangRet.NO_TRY);
    foe = null;
    const tier = tierOf(points);
    const { details, fights, win } = series(rival.person);
    const oldVal = points;
    const stake = stakeOf(STAKES, win, (rival.points - points) / 25);
    points = Math.max(0, points + (win ? stake : -Math.round(stake * LOST)));
    const own = contest.join(player);
    own.points = points;
    today.fights++;
    if (win) today.wins++;
    const record = {
      dTime: player.now,
      winside: win ? 0 : 1,
      nVal: points - oldVal,
      details,
      leftInfo: infoOf(own),
      rightInfo: infoOf(rival),
    };
    contest.note(record, ...[player, rival.person].filter(isPlayer));
    countDuel(player, win);
    const prizes = player.earn(tier[win ? '获胜奖励|s' : '失败奖励|s']);
    player.send('65.4', { win, oldVal, newVal: points, prizes, fights, foe: infoOf(rival), ...welcome() });
    tell();
  };

  const saveTeams = (teams: NonNullable<Asked<'65.1'>['teams']>) => {
    const tier = tierOf(points);
    const setup = setupOf(player);
    const heroes = teams.flatMap((team) => team.heroes ?? []);
    const signs = heroes.map(({ sign = 0 }) => sign);
    if (teams.length !== MAX_TEAMS || !signs.every((sign) => armies.isLent(sign))) return refuse(ZhuwangRet.EMPTY);
    if (teams.slice(0, tier['队伍数量|d']).some((team) => !team.heroes?.length)) return refuse(ZhuwangRet.EMPTY);
    const isCrowded = teams.some(({ heroes: own = [] }) => {
      const places = own.map(({ pos = 0 }) => pos);
      return once(places).length < places.length || places.some((pos) => !(pos >= 0 && pos < PLACES));
    });
    if (isCrowded || once(signs).length < signs.length) return refuse(ZhuwangRet.TWICE);
    const areFit = teams.every(({ arts = [] }) => {
      const chosen = arts.filter(Boolean);
      const known = arts.every((place, slot) => !place || armies.fits(slot, setup.arts[place - 1], tier));
      return arts.length <= SLOTS.length && known && once(chosen).length === chosen.length;
    });
    if (!areFit) return refuse(ZhuwangRet.NO_ART);
    setup.teams = teams.map(({ arts = [], heroes: own = [] }) => ({
      heroes: own.map(({ pos = 0, sign = 0 }) => ({ sign, pos })),
      arts: SLOTS.map((_, slot) => arts[slot] ?? 0),
    }));
    tell();
  };

  const saveArts = (arts: readonly number[]) => {
    const setup = setupOf(player);
    if (arts.length !== PREPARED || once(arts).length < PREPARED || !arts.every((skill) => armies.isArt(skill)))
      return refuse(ZhuwangRet.NO_ART);
    setup.arts = [...arts];
    // A slot that doesn't take the new one is free again.
    const tier = tierOf(points);
    setup.teams = setup.teams.map((team) => ({
      ...team,
      arts: team.arts.map((place, slot) => (armies.fits(slot, arts[place - 1], tier) ? place : 0)),
    }));
    tell();
  };

  const dueTasks = () =>
    tasks.filter((row) => {
      const done = row['任务类型|d'] ? today.wins : today.fights;
      return done >= row['任务条件|d'] && !today.got.has(row['索引|d']);
    });
  const claim = (id: number) => {
    const row = dueTasks().find((each) => each['索引|d'] === id);
    if (!row) return refuse(ZhuwangRet.NOT_DONE);
    today.got.add(id);
    player.send('28.43', { infos: player.gain(row['奖励|s']) });
    tell();
  };

  return {
    opensWith: FUNCTION,
    login: () => {
      settle();
      tell();
    },
    newDay: () => {
      const due = dueTasks().map((row) => row['奖励|s']);
      postOf(player).gatherUnclaimed(player, '同律台今日任务', due.join('|'));
      Object.assign(today, { wins: 0, fights: 0, got: new Set() });
      settle();
      tell();
    },
    passes: settle,
    '65.1': ({ arts, parm, teams, type }) => {
      settle();
      const answers: Readonly<{ [ask: number]: () => void }> = {
        [ZhuwangAsk.STATE]: tell,
        [ZhuwangAsk.MATCH]: match,
        [ZhuwangAsk.FIGHT]: fight,
        [ZhuwangAsk.TEAMS]: () => saveTeams(teams),
        [ZhuwangAsk.ARTS]: () => saveArts(arts),
        [ZhuwangAsk.TASK]: () => claim(parm),
        [ZhuwangAsk.RANKS]: () => player.send('65.5', { infos: contest.list.slice(0, BEST).map(infoOf) }),
        [ZhuwangAsk.RECORDS]: () => player.send('65.6', { infos: [...contest.recordsOf(player)] }),
      };
      answers[type]?.();
    },
  };
});
