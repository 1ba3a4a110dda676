import type { Answer } from '#game';
import type { Person, Player, Row } from '#sample';
import {
  contestField,
  countDuel,
  fillTeams,
  giveLooks,
  isPlayer,
  JADE,
  newsOf,
  postOf,
  randomBelow,
  robotOf,
  sample,
  seasonOf,
  simpleInfo,
  standOf,
} from '#sample';
import { MapActType } from '../Others/MapActType';
import { BUYS, DEFENCE, FIGHTS, LadderQuery, LIKES, PRICE, SEASON } from './ladderRules';

const ACT = MapActType.LADDER;
const SCORE = 701014;
/** What a challenge brings, won or lost. */
const GAINS = [20, 60];
const TARGETS = 4;
/** The highest target of who stands at 100 is at 70 of them. */
const REACH = 0.7;
/** Who has less than this share of a player's power is mostly beaten. */
const WEAKER = 0.95;
const PODIUM = 3;
const LISTED = 50;
/** Seconds between two fights of robots. */
const PACE = 900;
/** Fights that are made up for at most. */
const MOST = 200;
/** Codes of "31.23". */
const Refusal = { EC_MISMATCH: 2, EC_NODATA: 3, EC_NOTIME: 4, EC_FORMATION: 9 } as const;

type Report = NonNullable<Answer<'31.25'>['records']>[number];

/** All players share it. */
interface Ladder {
  season: number;
  /** The best first. */
  order: Person[];
  /** Seasons' last ranks of players who have not come back since. */
  due: Map<string, number>;
  fought: number;
  readonly votes: Map<string, number>;
  readonly records: Map<string, readonly Report[]>;
}

const same = (a: Person['id'], b: Person['id']): boolean => `${a}` === `${b}`;

/** A list of ranks that are taken from each other. */
export default sample((player) => {
  const rows = player.table('mydb_tiantijiqiren_tbl_utf8');
  const robots = () => [
    ...player.known('ladder robots', () =>
      rows.map((row) =>
        robotOf({
          id: row['机器人id|d'],
          name: row['名字|s'],
          level: row['等级|d'],
          power: row['战力|d'],
          team: row['阵容|s'],
        }),
      ),
    ),
  ];
  const seasonNow = () => seasonOf(player, SEASON, 0);
  const shared = player.shared<Ladder>('ladder', () => ({
    season: seasonNow().number,
    order: robots(),
    due: new Map(),
    fought: player.now,
    votes: new Map(),
    records: new Map(),
  }));
  const rewards = player.table('mydb_tiantijiangli_tbl');
  const news = newsOf(player, '31.29');
  const today = { votetime: 0, fighttime: 0, fightbuytime: 0 };
  let best = -1;
  let targets: readonly Person[] = [];

  const ladder = (): Ladder => {
    const { begin, number } = seasonNow();
    if (number !== shared.season) {
      for (const [i, person] of shared.order.entries()) if (isPlayer(person)) shared.due.set(`${person.id}`, i);
      Object.assign(shared, { season: number, order: robots(), fought: begin });
    }
    // Whoever stood below somebody who is gone for good moves up.
    const gone = shared.order.filter((person) => isPlayer(person) && !player.players.includes(person));
    for (const person of gone) shared.order.splice(shared.order.indexOf(person), 1);
    climbOn();
    return shared;
  };
  /** What robots have done since somebody looked. */
  const climbOn = () => {
    const { fought, order } = shared;
    const fights = Math.min(MOST, Math.floor((player.now - fought) / PACE));
    if (fights <= 0) return;
    shared.fought = player.now;
    for (let i = 0; i < fights; i++) {
      const at = 1 + randomBelow(order.length - 1);
      const above = order[at - 1];
      const below = order[at];
      const isTaken = Math.random() * (above.power + below.power) < below.power;
      if (isTaken && !isPlayer(above) && !isPlayer(below)) order.splice(at - 1, 2, below, above);
    }
  };
  /** From 0; -1 for who doesn't take part. */
  const rankOf = (id: Person['id']): number => ladder().order.findIndex((each) => same(each.id, id));
  const rewardAt = (rank: number): Row<'mydb_tiantijiangli_tbl'> | undefined =>
    rewards.find((row) => rank >= 0 && row['排名|d'] > rank);

  const lookOf = (person: Person): number =>
    isPlayer(person) ? person.look : (rows.find((row) => row['机器人id|d'] === Number(person.id))?.['形象|d'] ?? 0);
  const idsOf = (person: Person) => (isPlayer(person) ? { onlyid: person.id } : { botid: Number(person.id) });
  const infoOf = (person: Person, rank: number) => ({
    ...idsOf(person),
    name: new TextEncoder().encode(person.name),
    headid: lookOf(person),
    headframeid: person.frame,
    lev: person.level,
    fightscore: person.power,
    bodyid: person.body ?? lookOf(person),
    rank,
  });
  /** With the line-up that defends them. */
  const targetInfos = () =>
    targets.map((person) => {
      const { fighters, power: fightscore } = standOf(person, DEFENCE);
      return {
        basemsg: { ...infoOf(person, rankOf(person.id)), fightscore },
        cards: fighters.map(({ cardid: itemid, lev: itemcount }) => ({ itemid, itemcount })),
      };
    });
  const heros = () =>
    ladder()
      .order.slice(0, PODIUM)
      .map((person, therank) => ({
        therank,
        votes: shared.votes.get(`${person.id}`) ?? 0,
        display: { ...simpleInfo(person), headId: lookOf(person), bodyId: person.body ?? lookOf(person) },
      }));
  const counts = () => ({
    ...today,
    votemaxtime: LIKES,
    fightmaxtime: FIGHTS,
    fightbuymaxtime: BUYS,
    point: player.count(SCORE),
    gradetoprank: best,
  });

  /**
   * Some of those above, further apart the lower the player stands. Where nobody of them is weaker than the player, somebody from
   * below is there, too: also who stands where only stronger ones are left, or nobody at all, has somebody to beat.
   */
  const choose = () => {
    const { order } = ladder();
    const own = rankOf(player.id);
    const from = own < 0 ? order.length : own;
    const step = Math.max(1, (from * (1 - REACH)) / TARGETS);
    const ranks = Array.from({ length: TARGETS }, (_, i) =>
      Math.min(from - 1, Math.floor(from - step * (TARGETS - i - Math.random()))),
    ).filter((rank) => rank >= 0);
    const isWeaker = (rank: number): boolean => standOf(order[rank], DEFENCE).power < WEAKER * player.power;
    const below = ranks.some(isWeaker) ? -1 : order.findIndex((_, rank) => rank > from && isWeaker(rank));
    targets = [...new Set([...(below < 0 ? [] : [below]), ...ranks])]
      .slice(0, TARGETS)
      .sort((a, b) => a - b)
      .map((rank) => order[rank]);
  };
  const settle = () => {
    const { due } = ladder();
    const rank = due.get(`${player.id}`) ?? -1;
    if (!due.delete(`${player.id}`)) return;
    best = -1;
    targets = [];
    giveLooks(player, rank + 1, { [`title${rank + 1}`]: PODIUM, frame8: 10 });
    // Its last week ends with it.
    reward(rank, '特殊奖励显示|s');
    reward(rank, '赛季奖励显示|s');
  };
  const reward = (rank: number, column: '特殊奖励显示|s' | '赛季奖励显示|s') => {
    const items = rewardAt(rank)?.[column];
    if (!items) return;
    const isWeekly = column === '特殊奖励显示|s';
    postOf(player).send(player, {
      title: isWeekly ? '云梯每周奖励' : '云梯赛季奖励',
      text: isWeekly
        ? `这一周收梯时，你站在第${rank + 1}名。`
        : `这一季你停在第${rank + 1}名。梯子重新搭过，新一季开始了。`,
      items,
    });
  };
  const tellRecords = (to: Player) =>
    to.send('31.25', { onlyid: to.id, records: [...(shared.records.get(`${to.id}`) ?? [])] });
  const tell = () => {
    const { order } = ladder();
    tellRecords(player);
    player.send('31.21', {
      thecode: 0,
      timeupdate: counts(),
      myrank: rankOf(player.id),
      heros: heros(),
      onlyid: player.id,
      leftsecs: seasonNow().left,
      targets: targetInfos(),
      topttrank: best,
      simpleranks: order.slice(0, LISTED).map(infoOf),
    });
  };

  const sideOf = (person: Person, rankbefore: number) => ({
    ...idsOf(person),
    name: new TextEncoder().encode(person.name),
    headid: lookOf(person),
    headframeid: person.frame,
    level: person.level,
    rank: rankOf(person.id),
    rankbefore,
  });
  const note = (report: Report, ...people: readonly Player[]) => {
    for (const { id } of people)
      shared.records.set(`${id}`, [report, ...(shared.records.get(`${id}`) ?? [])].slice(0, 20));
  };
  const fight = (rank: number, id: Person['id']) => {
    const { order } = ladder();
    const target = order.find((each) => same(each.id, id));
    const refuse = (thecode: number) => player.send('31.23', { thecode });
    if (!target || target === player) return refuse(Refusal.EC_NODATA);
    // Only those whom the player was shown.
    if (order[rank] !== target || !targets.includes(target)) {
      choose();
      player.send('31.26', { targets: targetInfos(), onlyid: player.id });
      return refuse(Refusal.EC_MISMATCH);
    }
    if (!player.teams[0].infos.length) return refuse(Refusal.EC_FORMATION);
    if (today.fighttime >= FIGHTS + today.fightbuytime) return refuse(Refusal.EC_NOTIME);
    today.fighttime++;
    const myoldrank = rankOf(player.id);
    // Ids above 0 are players', whose names show a server.
    const against = isPlayer(target) ? target : { ...target, id: -Number(target.id) };
    const { record, win } = player.battle({ insid: contestField(ACT), against, theirTeam: DEFENCE });
    const mine = order.indexOf(player);
    const theirs = order.indexOf(target);
    if (win && (mine < 0 || mine > theirs)) {
      if (mine >= 0) order[mine] = target;
      else order.splice(theirs + 1, 0, target);
      order[theirs] = player;
    }
    const mynewrank = rankOf(player.id);
    best = best < 0 ? mynewrank : Math.min(best, mynewrank);
    const report = {
      attacker: sideOf(player, myoldrank),
      target: sideOf(target, rank),
      attackerwin: win,
      thetime: player.now,
      recordid: player.lastFights[0].id,
    };
    note(report, ...[player, target].filter(isPlayer));
    if (isPlayer(target)) {
      tellRecords(target);
      news.tell(target);
    }
    countDuel(player, win);
    player.did('ladderFight');
    const prizeitem = player.earn(`${SCORE}_${GAINS[Number(win)]}`);
    player.send('31.23', {
      thecode: 0,
      fightresult: record,
      myoldrank,
      mynewrank,
      targetrank: rank,
      targetLevel: target.level,
      targetoldrank: rank,
      targetnewrank: rankOf(target.id),
      prizeitem: prizeitem.map(({ itemid, itemcount }) => ({ itemid, itemcount })),
      ...(isPlayer(target) ? { targetonlyid: target.id } : { targetbotid: Number(target.id) }),
    });
    choose();
    tell();
  };
  const buy = (): number => {
    if (today.fightbuytime >= BUYS) return 1;
    if (!player.pay(`${JADE}_${PRICE}`)) return 2;
    today.fightbuytime++;
    return 0;
  };
  const like = (id: Person['id']): number => {
    if (today.votetime >= LIKES) return 1;
    if (same(player.id, id)) return 3;
    if (!heros().some(({ display }) => same(display.onlyId!, id))) return 2;
    today.votetime++;
    shared.votes.set(`${id}`, (shared.votes.get(`${id}`) ?? 0) + 1);
    return 0;
  };

  return {
    opensWith: 15, // 论剑台
    login: news.login,
    newDay: (isNewWeek) => {
      Object.assign(today, { votetime: 0, fighttime: 0, fightbuytime: 0 });
      if (isNewWeek) reward(rankOf(player.id), '特殊奖励显示|s');
      settle();
    },
    passes: settle,
    '31.20': ({ parm1, parm2, parm3, querytype }) => {
      const answers: Readonly<{ [type: number]: () => void }> = {
        [LadderQuery.QT_UI]: () => {
          fillTeams(player, [DEFENCE], [6]);
          settle();
          if (!targets.length) choose();
          tell();
        },
        [LadderQuery.QT_FIGHT]: () => fight(parm1, Number(parm3) ? parm3 : parm2),
        [LadderQuery.QT_REFRESH]: () => {
          choose();
          player.send('31.26', { targets: targetInfos(), onlyid: player.id });
        },
        [LadderQuery.QT_BUYTIME]: () => {
          player.send('31.30', { thecode: buy() });
          player.send('31.22', counts());
        },
        [LadderQuery.QT_VOTE]: () => {
          player.send('31.31', { thecode: like(parm3) });
          player.send('31.36', { heros: heros() });
          player.send('31.22', counts());
        },
      };
      answers[querytype]?.();
    },
  };
});
