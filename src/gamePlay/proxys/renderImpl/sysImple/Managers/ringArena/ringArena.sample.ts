import type { Answer } from '#game';
import type { Contestant, Person } from '#sample';
import {
  Contest,
  contestField,
  countDuel,
  displayOf,
  fillTeams,
  giveLooks,
  isPlayer,
  JADE,
  newsOf,
  oneOf,
  pick as pickSome,
  playerWith,
  postOf,
  robotOf,
  sample,
  simpleInfo,
  worldLevelOf,
} from '#sample';
import { MapActType } from '../Others/MapActType';
import { CSArenaCmd } from './CSArenaCmd';
import { ATTACK, DEFENCE, FREE, rollPrice, THUMBS, TICKET } from './ringRules';

const ACT = MapActType.CS_ARENA;
const SIZES = [2, 4, 6];
const TARGETS = 3;
/** They are among so many whose places are next to the player's. */
const NEAR = 12;
const TO_WIN = 2;
/** Points of who comes to the ring. */
const BEGIN = 1000;
/** Up to where luck brings a prize of each kind, from the common ones to the rare ones. */
const CHANCES = [0.62, 0.9, 0.98, 1];

type Report = NonNullable<NonNullable<Answer<'31.11'>['newrec']>['recs']>[number];

/** The ring among servers: series of three fights, a week a season. */
export default sample((player) => {
  const rows = player.table('mydb_kflt_jiqiren_tbl_utf8');
  const rowOf = ({ id }: Pick<Person, 'id'>) => rows.find((row) => row['机器人id|d'] === Number(id));
  const contest = Contest.of<Report>(player, 'ring', {
    isBetweenServers: true,
    robots: rows.map((row) =>
      robotOf({
        id: row['机器人id|d'],
        name: row['名字_su8|s'],
        level: row['等级|d'],
        power: row['总战力|d'],
        team: row['阵容1|s'],
      }),
    ),
    begin: (_, person) => rowOf(person)?.['积分|d'] ?? BEGIN,
    // All three of their line-ups count.
    strengthOf: (person) =>
      isPlayer(person) ? ATTACK.reduce((sum, type) => sum + Number(person.teams[type].fightscore), 0) : person.power,
  });
  const thumbs = player.everywhere.shared('ring thumbs', () => new Map<string, number>());
  const rewards = player.table('mydb_kflt_jiangli_tbl');
  const boxes = player.table('mydb_kflt_baoxiang_tbl');
  const pool = player.table('mydb_kflt_jiangpinku_tbl');
  const news = newsOf(player, '31.12');
  const today = { fighttime: 0, dayboxstate: 0, daythumtime: 0 };
  let season = contest.season.number;
  let fought = 0;
  let best = -1;
  let targets: readonly Contestant[] = [];
  let roll = { fightid: 0, state: 0, prizes: [] as string[] };

  const rewardAt = (place: number) => rewards.find((row) => place > 0 && row['排名索引|d'] >= place);
  const standing = (): number => contest.placeOf(player);
  const targetOf = ({ person, points: point }: Contestant) => ({
    rank: contest.placeOf(person),
    point,
    ...(isPlayer(person) ? { target: simpleInfo(person) } : { botid: Number(person.id) }),
  });
  const rec = () => ({ onlyid: player.id, recs: [...contest.recordsOf(player)], toprec: best, rank: standing() });
  const tell = () => {
    const { isOpen, left } = contest.season;
    player.send('31.16', today);
    player.send('31.4', {
      open: isOpen,
      myrank: standing(),
      mypoint: contest.find(player.id)?.points ?? BEGIN,
      daybox: today.dayboxstate,
      endtime: isOpen ? left : 0,
      starttime: isOpen ? 0 : left,
      myfighttime: fought,
      rec: rec(),
      targets: targets.map(targetOf),
    });
  };
  const choose = () => {
    const { list } = contest;
    const [first, last] = (rewardAt(standing())?.['对手区间|s'] ?? '').split('_').map(Number);
    // Who has no place yet meets those of about their strength.
    const inRange = first ? list.slice(first - 1, last).filter(({ person }) => person !== player) : [];
    const own = list.findIndex(({ person }) => person === player);
    const awayFrom = (rival: Contestant): number => Math.abs(list.indexOf(rival) - own);
    const near = inRange.sort((a, b) => awayFrom(a) - awayFrom(b)).slice(0, NEAR);
    targets = near.length < TARGETS ? contest.rivalsOf(player, TARGETS) : pickSome(near, TARGETS);
  };
  const settle = () => {
    if (contest.season.number === season) return;
    season = contest.season.number;
    fought = 0;
    // Their places and points are those of the season before.
    targets = [];
    const place = contest.takeDue(player);
    giveLooks(player, place, { [`title${place}`]: 3 });
    // Its last day ends with it.
    reward(place, '每日奖励|s');
    reward(place, '赛季奖励|s');
  };
  const reward = (place: number, column: '每日奖励|s' | '赛季奖励|s') => {
    const items = rewardAt(place)?.[column];
    if (!items) return;
    const isDaily = column === '每日奖励|s';
    postOf(player).send(player, {
      title: isDaily ? '跨泽擂台每日奖励' : '跨泽擂台赛季奖励',
      text: isDaily ? `昨夜收擂时，你站在第${place}名。` : `这一季你停在第${place}名。台子重新铺过，新一季开始了。`,
      items,
    });
  };

  const sideOf = (person: Person, finalpoint: number) => ({
    name: new TextEncoder().encode(person.name),
    finalpoint,
    lev: person.level,
    ...(isPlayer(person)
      ? { onlyid: person.id, headid: person.look, headframeid: person.frame }
      : { botid: Number(person.id) }),
  });

  /** Gives who has won, and tells of each fight. */
  const series = (target: Person, resultid: number) => {
    const won = [0, 0];
    const fightids: number[] = [];
    for (const [i, team] of ATTACK.entries()) {
      if (Math.max(...won) === TO_WIN) break;
      const row = rowOf(target);
      const power = row?.[`阵容${i + 1}战力|d` as '阵容1战力|d'] ?? 0;
      const against = row ? robotOf({ ...target, power, team: row[`阵容${i + 1}|s` as '阵容1|s'] }) : target;
      if (!player.teams[team].infos.length || !against.fighters.length) {
        const wins = player.teams[team].infos.length > 0;
        won[wins ? 0 : 1]++;
        player.send('31.8', { resultid, fresult: { resulttype: wins ? 0 : 2 } });
        continue;
      }
      const { record, win } = player.battle({ insid: contestField(ACT), team, against, theirTeam: DEFENCE[i] });
      won[win ? 0 : 1]++;
      fightids.push(player.lastFights[0].id);
      player.send('31.8', { resultid, fresult: { resulttype: 1, fightresult: record } });
    }
    return { win: won[0] > won[1], fightids: [...fightids, 0, 0, 0].slice(0, ATTACK.length) };
  };

  /** The first card is a gift. Who lost the connection before turning it gets one by mail. */
  const giveUnturned = () => {
    if (!roll.fightid || roll.state) return;
    postOf(player).gatherUnclaimed(player, '跨泽擂台翻牌', roll.prizes[0]);
    roll.state = 1;
    // Whoever still looks at the cards sees that the next one costs.
    tellRoll();
  };
  /** The kinds come less and less often. */
  const drawPrize = (): string => {
    const luck = Math.random();
    const kind = CHANCES.findIndex((chance) => luck < chance) + 1;
    const prizes = pool.filter((row) => row['奖品类型|d'] === kind);
    return oneOf(prizes)['奖品|s'];
  };
  const drawPrizes = (fightid: number) => {
    giveUnturned();
    const prizes = Array.from({ length: 3 }, drawPrize);
    roll = { fightid, state: 0, prizes };
    tellRoll();
  };
  const tellRoll = () => {
    const { fightid, prizes, state } = roll;
    const prizeitems = prizes.map((prize) => prize.split('_').map(Number));
    player.send('31.13', {
      fightid,
      state,
      prizeitems: prizeitems.map(([itemid, itemcount]) => ({ itemid, itemcount })),
    });
  };
  const pick = (card: number, fightid: number): number => {
    if (fightid !== roll.fightid || !roll.fightid) return 4;
    if (!roll.prizes[card]) return 2;
    if ((roll.state >> card) & 1) return 3;
    const price = rollPrice(roll.state);
    if (price && !player.pay(`${JADE}_${price}`)) return 1;
    roll.state |= 1 << card;
    player.gain(roll.prizes[card]);
    return 0;
  };

  const fight = (id: Person['id']) => {
    // Only those whom the player was shown.
    const target = targets.find(({ person }) => `${person.id}` === `${id}`);
    const refuse = (thecode: number) => player.send('31.7', { thecode });
    if (!contest.season.isOpen) return refuse(6);
    if (!target) {
      refuse(contest.find(id) ? 3 : 2);
      choose();
      player.send('31.6', { targets: targets.map(targetOf) });
      return;
    }
    if (!player.teams[ATTACK[0]].infos.length) return refuse(4);
    if (today.fighttime >= player.setting(FREE) && !player.pay(`${player.setting(TICKET)}_1`)) return refuse(5);
    const own = contest.join(player);
    const mypointold = own.points;
    const targetpointold = target.points;
    const resultid = player.now + fought;
    const { fightids, win } = series(target.person, resultid);
    contest.settle(own, target, win);
    today.fighttime++;
    fought++;
    const myrank = standing();
    best = best > 0 ? Math.min(best, myrank) : myrank;
    const { person } = target;
    const report = {
      thetime: player.now,
      fightids,
      win,
      player1: sideOf(player, own.points),
      player2: sideOf(person, target.points),
    };
    contest.note(report, ...[player, person].filter(isPlayer));
    if (isPlayer(person)) news.tell(person);
    countDuel(player, win);
    player.send('31.16', today);
    player.send('31.11', { newrec: rec() });
    choose();
    player.send('31.7', {
      resultid,
      myrank,
      myfighttime: fought,
      mypointold,
      mypointnew: own.points,
      myfinalwin: win,
      targetpointold,
      targetpointnew: target.points,
      ...(isPlayer(person) ? { simpletarget: simpleInfo(person) } : { targetbotid: Number(person.id) }),
    });
    drawPrizes(resultid);
    player.send('31.6', { targets: targets.map(targetOf) });
  };

  const honour = (id: Person['id']): Answer<'31.19'> => {
    const top = contest.list.slice(0, 3).find(({ person }) => `${person.id}` === `${id}`);
    if (!top || !isPlayer(top.person)) return { thecode: contest.find(id) ? 2 : 1 };
    if (top.person === player) return { thecode: 4 };
    if (today.daythumtime >= player.setting(THUMBS)) return { thecode: 3 };
    today.daythumtime++;
    const thumtime = (thumbs.get(`${id}`) ?? 0) + 1;
    thumbs.set(`${id}`, thumtime);
    return { targetonlyid: id, thumtime };
  };
  const hasBox = (id: number): boolean => ((today.dayboxstate >> id) & 1) === 1;
  const giveDueBoxes = () => {
    const due = boxes.filter((row) => today.fighttime >= row['次数|d'] && !hasBox(row['宝箱索引|d']));
    postOf(player).gatherUnclaimed(player, '跨泽擂台宝箱', due.map((row) => row['奖励|s']).join('|'));
  };
  const claim = (id: number): number => {
    const row = boxes.find((each) => each['宝箱索引|d'] === id);
    if (!row) return 3;
    if (hasBox(id)) return 2;
    if (today.fighttime < row['次数|d']) return 1;
    today.dayboxstate |= 1 << id;
    player.send('28.43', { infos: player.gain(row['奖励|s']) });
    return 0;
  };
  const tellRanks = () => {
    const infos = contest.list.slice(0, 50).map(({ person, points: point }, rank) => ({
      rank,
      point,
      thumnum: thumbs.get(`${person.id}`) ?? 0,
      ...(isPlayer(person) ? { sinfo: simpleInfo(person) } : { botid: Number(person.id) }),
    }));
    player.send('31.17', { infos, histroyrank: best });
  };

  return {
    opensWith: 38, // 跨泽擂台
    login: news.login,
    newDay: () => {
      const place = standing();
      giveDueBoxes();
      Object.assign(today, { fighttime: 0, dayboxstate: 0, daythumtime: 0 });
      giveUnturned();
      reward(place, '每日奖励|s');
      settle();
      player.send('31.5', { lev: worldLevelOf(player) });
    },
    passes: settle,
    '31.3': ({ parm1, parm2, querytype, targetonlyid }) => {
      const answers: Readonly<{ [type: number]: () => void }> = {
        [CSArenaCmd.TYPE_UI]: () => {
          fillTeams(player, ATTACK, SIZES);
          fillTeams(player, DEFENCE, SIZES);
          settle();
          if (!targets.length) choose();
          tell();
        },
        [CSArenaCmd.TYPE_REFRESH]: () => {
          choose();
          player.send('31.6', { targets: targets.map(targetOf) });
        },
        [CSArenaCmd.TYPE_FIGHT]: () => fight(Number(targetonlyid) ? targetonlyid : parm2),
        [CSArenaCmd.TYPE_THUMB]: () => {
          player.send('31.19', honour(targetonlyid));
          player.send('31.16', today);
        },
        [CSArenaCmd.TYPE_RANK]: tellRanks,
        [CSArenaCmd.TYPE_PRIZE]: () => {
          const thecode = pick(parm1, parm2);
          player.send('31.14', { thecode });
          // Also after a refusal: the card that was tapped goes on from there.
          if (roll.fightid) tellRoll();
        },
        [CSArenaCmd.TYPE_DAYBOX]: () => {
          player.send('31.18', { thecode: claim(parm1) });
          player.send('31.16', today);
        },
      };
      answers[querytype]?.();
    },
    '31.10': ({ fromType, onlyid }) => {
      const person = playerWith(player, onlyid);
      if (!person) return player.send('31.9', { thecode: 1, fromType });
      player.send('31.9', { fromType, display: displayOf(person) });
    },
  };
});
