import type { Answers, Row } from '#sample';
import { activeArraysOf, CONTESTS, guildsOf, plain, postOf, relationsOf, sample, towerOf } from '#sample';
import { Climbers, momentOf } from './Climbers';
import type { Plea } from './HelpBoard';
import { HelpBoard } from './HelpBoard';
import { HERO_COIN, PagodaAsk, PagodaResult, PLAYS, ShopOper, ShopResult, SLOTS, TEAM } from './pagodaRules';
import type { BagChange } from './RunShop';
import { RunShop } from './RunShop';
import type { RunHero } from './runFighters';
import { canChoose, fighterOf, formOf, skillsOf } from './runFighters';

const FUNCTION = 119;
const HOUR = 3600;
/** Assists of a day. */
const ASSISTS = 5;
/** Preset pages. */
const PAGES = 5;
/** Floors whose guards are so much weaker let the player pass. */
const OVERPOWER = 1.8;
/** Floors that are passed at a time. */
const AT_ONCE = 5;
/** Seconds that a plea stands. */
const PLEA = 8 * HOUR;
/** Seconds after which a robot answers it, if nobody else has. */
const LAST_RESORT = 6 * HOUR;
const SEASON_PRIZE = 1;
const RANKED = 50;
const LONGEST_NAME = 5;

const keyOf = ({ until, who }: Plea): string => `${who.id} ${until}`;

type Floor = Row<'mydb_bazhezhita_tbl'>;

/** A season in the tower: heroes of its own, a floor at a time, and hands for those who are stuck. */
export default sample((player): Answers => {
  const floors = player.table('mydb_bazhezhita_tbl');
  const climbers = Climbers.of(player);
  const board = HelpBoard.of(player);
  const floorAt = (floor: number): Floor | undefined => floors.find((row) => row['层数|d'] === floor);
  const starsOf = (floor: number): number[] => (floorAt(floor)?.['解锁刷新英雄|s'] ?? '').split('|').map(Number);

  let season = 0;
  let runs = false;
  let floor = 0;
  let best = 0;
  let points = 0;
  let plays = PLAYS;
  let assists = ASSISTS;
  let asked = 0;
  let helpAt = 0;
  /** Of the robots whose pleas the client knows. */
  let shift = 0;
  let team: RunHero[] = [];
  let array = 0;
  let relic = 0;
  const skills = new Map<number, number[]>();
  let plans: number[][] = [];
  let titles: string[] = [];
  /** Pleas of robots that were answered, by who and until when. */
  const answered = new Set<string>();
  const shop = new RunShop(player, () => starsOf(floor));

  // --- What the contest asks
  const tower = towerOf(player);
  tower.season = () => Climbers.season(player);
  tower.runs.set(player, {
    season: () => season,
    line: () => team.map(({ onlyid }) => ({ onlyid, skills: skills.get(onlyid) ?? [] })),
    heroes: shop.bag,
    skillsOf: (hero, chosen) => skillsOf(player, hero, known(chosen)),
    fighterOf: (hero, place, chosen) => fighterOf(player, hero, place, known(chosen)),
  });

  // --- What the client hears
  const now = () => Climbers.season(player);
  const tellInfo = (): void => {
    const { begin, isOpen, left } = now();
    runs = isOpen;
    const contest = CONTESTS.map((after) => begin + after - player.now).find((after) => after > 0) ?? 0;
    player.send('31.174', {
      leftplaynum: isOpen && floorAt(floor + 1) ? plays : 0,
      floor,
      maxfloor: best,
      lefttime: isOpen ? left : 0,
      contesttime: contest,
      asktime: Math.max(0, asked + PLEA - player.now),
    });
  };
  const tellShop = (): void => player.send('31.176', shop.state);
  const tellTeam = (): void =>
    player.send('31.178', { infos: team.map((card) => ({ card: { ...card } })), zhenfatype: array, godweapon: relic });
  const tellSkills = (): void =>
    player.send('31.182', { skills: team.map(({ onlyid }) => ({ skillid: skills.get(onlyid) ?? [] })) });
  const tellPlans = (): void => player.send('31.179', { skills: plans.map((skillid) => ({ skillid })), names: titles });
  const relations = relationsOf(player);
  const pleas = (): Plea[] =>
    board.for(player).filter((plea) => (plea.won || !answered.has(keyOf(plea))) && !relations.avoid(player, plea.who));
  const tellPleas = (): void => {
    shift = HelpBoard.shiftAt(player.now);
    player.send('31.181', {
      count: assists,
      infos: pleas().map(({ floor: at, until, who }) => ({
        onlyid: who.id,
        szname: who.name,
        lev: who.level,
        headid: who.look,
        headframeid: who.frame,
        floor: at,
        timeval: until - player.now,
      })),
    });
  };
  board.readers.set(player, tellPleas);
  const tellAll = (): void => {
    player.send('31.177', { heros: [...shop.bag.values()] });
    for (const tell of [tellTeam, tellSkills, tellPlans, tellShop, tellPleas, tellInfo]) tell();
  };

  // --- The season
  const forget = (): void => {
    [floor, points, plays, assists, asked, helpAt, array, relic] = [0, 0, PLAYS, ASSISTS, 0, 0, 0, 0];
    team = [];
    skills.clear();
    answered.clear();
    board.drop(player.id);
    shop.begin();
  };
  /** What the season before has brought comes by mail. */
  const turn = (): void => {
    const { number } = now();
    if (number === season) return;
    tower.settle();
    const place = season ? climbers.placeOf(player, season) : 0;
    const prizes = player.table('mydb_bazhezhitajiangli_tbl_utf8').filter((row) => row['类型|d'] === SEASON_PRIZE);
    const prize = place > 0 && prizes.find((row) => row['排名|d'] >= place);
    if (prize)
      postOf(player).send(player, {
        title: '霸主之塔赛季奖励',
        text: `上个赛季你到了第${floor}层，排在第${place}名。${prize['奖励描述|s']}。`,
        items: prize['奖励内容|s'].replaceAll(',', '_').replaceAll(';', '|'),
      });
    season = number;
    forget();
    tellAll();
  };

  /** A floor is won for the first time. */
  const clear = (row: Floor): void => {
    floor = row['层数|d'];
    best = Math.max(best, floor);
    plays = Math.max(0, plays - 1);
    points += row['排名积分|d'];
    shop.coins += row['通关英雄币|d'];
    shop.refreshes++;
    if (asked) board.drop(player.id);
    helpAt = 0;
    climbers.note(season, player, floor, points);
    player.did('pass11');
  };

  // --- Battles
  const fight = (row: Floor) => {
    const fighters = team.flatMap((hero, i) => fighterOf(player, hero, i, skills.get(hero.onlyid) ?? []));
    const by = {
      id: player.id,
      name: player.name,
      level: player.level,
      look: player.look,
      power: 0,
      fighters,
      array: { type: array, level: player.arrayLevel },
      calls: player.callsOf(relic || undefined),
    };
    return player.battle({ insid: row['副本编号|d'], by });
  };
  const refusal = (): number => {
    if (!now().isOpen) return PagodaResult.CLOSED;
    if (team.length < TEAM) return PagodaResult.NO_TEAM;
    return team.every(({ onlyid }) => skills.has(onlyid)) ? 0 : PagodaResult.NO_SKILLS;
  };

  const challenge = (): number => {
    const next = floorAt(floor + 1);
    if (!next) return PagodaResult.TOP;
    if (plays <= 0) return PagodaResult.NO_TRIES;
    const refused = refusal();
    if (refused) return refused;
    const { record, win } = fight(next);
    const strength = Number(record.leftfightscore);
    const weak = floors.filter((row) => row['层数|d'] > floor).slice(0, Math.min(plays, AT_ONCE));
    const strong = weak.findIndex((row) => row['推荐战力|d'] * OVERPOWER > strength);
    const passed = strong < 0 ? weak : weak.slice(0, strong);
    if (passed.length) {
      for (const row of passed) clear(row);
      player.send('31.205', { nNum: passed.length });
      player.send('28.43', { infos: player.gain(passed.map((row) => row['通关奖励|s']).join('|')) });
    } else {
      if (win) clear(next);
      player.send('31.198', {
        result: record,
        items: win ? player.gain(next['通关奖励|s']) : [],
        ...(win && { resVal: next['通关英雄币|d'], playVal: next['排名积分|d'] }),
        totalPlayVal: points,
      });
    }
    tellInfo();
    tellShop();
    return 0;
  };

  const assist = (id: Plea['who']['id']): number => {
    const plea = pleas().find(({ who }) => `${who.id}` === `${id}`);
    const row = plea && floorAt(plea.floor);
    if (!row) return PagodaResult.NO_REQUEST;
    if (plea.floor > floor) return PagodaResult.TOO_HIGH;
    if (assists <= 0) return PagodaResult.NO_ASSISTS;
    const refused = refusal();
    if (refused) return refused;
    const { record, win } = fight(row);
    if (win) {
      assists--;
      points += row['排名积分|d'];
      climbers.note(season, player, floor, points);
      if (plea.won) plea.won(player.name);
      else answered.add(keyOf(plea));
    }
    player.send('31.198', {
      result: record,
      assist: true,
      totalPlayVal: points,
      ...(win && { playVal: row['排名积分|d'] }),
    });
    tellPleas();
    return 0;
  };

  const helped = (at: number) => (helper: string) => {
    const row = floorAt(at);
    if (!row || at !== floor + 1) return;
    clear(row);
    postOf(player).send(player, {
      title: '有人替你开了门',
      text: `${plain(helper)}帮你通过了霸主之塔第${at}层。这一层的奖励归你。`,
      items: row['通关奖励|s'],
    });
    if (!player.isOnline) return;
    tellInfo();
    tellShop();
  };
  /** Friends and guild mates who have got past the floor hear of it, also while they are away. */
  const callForHelp = (at: number): void => {
    const guilds = guildsOf(player);
    const guild = guilds.of(player);
    const isNear = (each: typeof player): boolean =>
      relations.areFriends(player, each.id) || (!!guild && guilds.of(each) === guild && !relations.avoid(player, each));
    const able = player.players.filter((each) => each !== player && climbers.floorOf(each, season) >= at);
    for (const each of able.filter(isNear))
      postOf(player).send(each, {
        title: '有人困在塔里',
        text: `${plain(player.name)}困在霸主之塔第${at}层，而你已经过去了。到塔里的协助大厅看看，替对方打赢这一层，积分也归你。`,
        keepDay: 1,
      });
  };
  const askForHelp = (): number => {
    if (!floorAt(floor + 1)) return PagodaResult.TOP;
    if (plays <= 0) return PagodaResult.NO_TRIES;
    if (!now().isOpen) return PagodaResult.CLOSED;
    if (asked + PLEA > player.now) return PagodaResult.ASK_LATER;
    asked = player.now;
    helpAt = player.now + LAST_RESORT;
    board.ask({ who: player, floor: floor + 1, until: asked + PLEA, won: helped(floor + 1) });
    callForHelp(floor + 1);
    tellInfo();
    return PagodaResult.ASKED;
  };

  // --- The shop and the bag
  const changed = (change: BagChange): void => {
    player.send('31.183', { heros: [...change.heros], del: [...change.del] });
    team = team.map((hero) => shop.bag.get(hero.onlyid) ?? hero);
    tellShop();
  };
  const stands = (onlyid: number): boolean => team.some((hero) => hero.onlyid === onlyid);
  const trade = (oper: number, parms: readonly number[]): number => {
    if (oper === ShopOper.SET_WISH) shop.wish(parms);
    else if (oper === ShopOper.SET_REFRESH) shop.draw(parms);
    else if (oper === ShopOper.REFRESH) {
      const code = shop.refresh();
      tellShop();
      return code;
    } else if (oper === ShopOper.BUY) {
      const change = shop.buy(parms[0], parms[1], stands);
      if (typeof change === 'number') return change;
      changed(change);
    } else if (oper === ShopOper.SELL) {
      if (parms.some(stands)) return ShopResult.IN_TEAM;
      changed(shop.sell(parms));
    }
    return ShopResult.DONE;
  };

  const setTeam = (heroes: readonly RunHero[], type: number, godweapon: number): number => {
    const signs = new Set(heroes.map((hero) => formOf(player, hero)?.['英雄标识|d']));
    if (heroes.length !== TEAM || signs.size !== TEAM) return PagodaResult.BAD_TEAM;
    team = [...heroes];
    array = activeArraysOf(player).has(type) ? type : 0;
    relic = godweapon;
    tellTeam();
    tellSkills();
    return PagodaResult.TEAM_SAVED;
  };
  const known = (ids: readonly number[]): number[] => ids.slice(0, SLOTS).map((id) => (canChoose(player, id) ? id : 0));

  const requests: Readonly<Record<number, () => void>> = {
    [PagodaAsk.INFO]: tellInfo,
    [PagodaAsk.SHOP]: tellShop,
    [PagodaAsk.ASSISTS]: tellPleas,
    [PagodaAsk.RANK]: () => {
      const list = climbers.ranked(season, momentOf(now(), player.now));
      const rows = list.map(
        ({ floor: index, frame: headframeid, id: onlyId, look: headId, name: szname, points: playVal }, i) => ({
          rank: i + 1,
          szname,
          onlyId,
          playVal,
          headId,
          headframeid,
          index,
        }),
      );
      const { frame: headframeid, id: onlyId, look: headId, name: szname } = player;
      const none = { rank: 0, szname, onlyId, playVal: points, headId, headframeid };
      const myInfo = rows.find(({ onlyId }) => `${onlyId}` === `${player.id}`) ?? { ...none, index: floor };
      player.send('31.175', { myInfo, infos: rows.slice(0, RANKED) });
    },
  };

  return {
    opensWith: FUNCTION,
    login: () => {
      turn();
      tellAll();
    },
    newDay: () => {
      turn();
      [plays, assists] = [PLAYS, ASSISTS];
      shop.newDay();
      tellAll();
    },
    ends: () => {
      climbers.drop(player);
      board.drop(player.id);
    },
    passes: () => {
      turn();
      if (runs !== now().isOpen) tellInfo();
      if (shop.catchUp()) tellShop();
      if (shift !== HelpBoard.shiftAt(player.now)) tellPleas();
      if (!helpAt || player.now < helpAt) return;
      const { length } = climbers.robots(1);
      const { name } = climbers.robots(1)[asked % length];
      helped(floor + 1)(name);
    },
    hasPlaceFor: (item) => item === HERO_COIN,
    keeps: (_, count) => {
      shop.coins += count;
      tellShop();
    },
    '31.173': ({ nType, parm1 }) => {
      const code =
        nType === PagodaAsk.CHALLENGE
          ? challenge()
          : nType === PagodaAsk.ASSIST
            ? assist(parm1)
            : nType === PagodaAsk.HELP_ME
              ? askForHelp()
              : 0;
      requests[nType]?.();
      if (code) player.result('31.173', code);
    },
    '31.178': ({ godweapon, infos, zhenfatype }) => {
      const heroes = infos.flatMap(({ card }) => (card && shop.bag.get(card.onlyid)) ?? []);
      player.result('31.173', setTeam(heroes, zhenfatype, godweapon));
    },
    '31.179': ({ names, skills: pages }) => {
      plans = pages.slice(0, PAGES).map(({ skillid }) => known(skillid));
      titles = names.slice(0, PAGES).map((name) => name.slice(0, LONGEST_NAME));
      tellPlans();
    },
    '31.180': ({ ntype, parms }) => player.result('31.180', trade(ntype, parms)),
    '31.182': ({ skills: chosen }) => {
      if (team.length < TEAM) {
        player.result('31.173', PagodaResult.NO_TEAM);
        return;
      }
      for (const [i, hero] of team.entries())
        skills.set(hero.onlyid, skillsOf(player, hero, known(chosen[i]?.skillid ?? [])));
      tellSkills();
      player.result('31.173', PagodaResult.SKILLS_SAVED);
    },
  };
});
