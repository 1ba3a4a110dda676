import type { Person, Player, Row } from '#sample';
import { heraldsOf, isPlayer, lookOf, News, nameFor, oneOf, postOf, sample } from '#sample';
import { LUCK, lifeOf, termsOf } from './bossWords';
import { CHALLENGES, CSBossCmd } from './CSBossCmd';

/** Seconds in which the other servers alone would bring a boss down. */
const OTHERS = 6 * 3600;
/** Seconds between two strikes of robots. */
const PACE = 300;
/** What a robot does for each point of its power. */
const FORCE = 2.5;
const LISTED = 50;
/** Codes of "16.78". */
const Refusal = {
  ASLEEP: 1,
  NO_TIME: 2,
  GONE: 3,
  NO_TEAM: 4,
  UNMET: 5,
} as const;

interface Hurt {
  readonly person: Person;
  damage: number;
}
/** All players share it. */
interface Boss {
  readonly row: Row<'mydb_kuafuboss_tbl'>;
  /** Server seconds. */
  since: number;
  struck: number;
  /** 0 while it stands. */
  back: number;
  hurt: Map<string, Hurt>;
}

/** Bosses that players wear down with those of other servers; they come back after a while. */
export default sample((player) => {
  const make = (): Boss[] =>
    player
      .table('mydb_kuafuboss_tbl')
      .map((row) => ({ row, since: player.now, struck: player.now, back: 0, hurt: new Map() }));
  const bosses = player.everywhere.shared('cross bosses', make);
  let fought = 0;

  const harmOf = ({ hurt }: Boss): number => [...hurt.values()].reduce((sum, { damage }) => sum + damage, 0);
  const leftOf = (boss: Boss, when = player.now): number => {
    if (boss.back) return 0;
    const { full } = lifeOf({ bossHP: boss.row['BOSS血量|s'] });
    return Math.max(0, Math.ceil(full * (1 - (when - boss.since) / OTHERS) - harmOf(boss)));
  };
  const strike = ({ hurt }: Boss, person: Person, harm: number) => {
    const own = hurt.get(`${person.id}`) ?? { person, damage: 0 };
    own.damage += harm;
    hurt.set(`${person.id}`, own);
  };
  const ranked = ({ hurt }: Boss): Hurt[] => [...hurt.values()].sort((a, b) => b.damage - a.damage);
  /** Whoever took part gets a share. */
  const fall = (boss: Boss, when = player.now) => {
    boss.back = when + boss.row['刷新时间|d'];
    for (const [i, { person }] of ranked(boss).entries()) {
      const text = `${boss.row['BOSS名称|s']}退回了水下，你的讨伐排在第${i + 1}名。这是你那一份。`;
      if (isPlayer(person)) postOf(player).send(person, { title: '跨泽首领', text, items: boss.row['组包奖励|s'] });
    }
  };
  const rise = (boss: Boss) => {
    if (player.now < boss.back + PACE) for (const herald of heraldsOf(player)) herald.announce(News.CROSS_BOSS_RISES);
    Object.assign(boss, { since: boss.back, struck: boss.back, back: 0, hurt: new Map() });
  };
  const meetRobot = (boss: Boss) => {
    boss.struck += PACE;
    const robot = oneOf(player.everywhere.robots);
    strike(boss, robot, Math.round(robot.power * FORCE));
    if (leftOf(boss, boss.struck) <= 0) fall(boss, boss.struck);
  };
  /** What has happened since somebody looked: a boss may have fallen and come back many times. */
  const goOn = () => {
    for (const boss of bosses) {
      while ((boss.back || boss.struck + PACE) <= player.now) {
        if (boss.back) rise(boss);
        else meetRobot(boss);
      }
      if (!boss.back && leftOf(boss) <= 0) fall(boss);
    }
  };

  const infoOf = (boss: Boss) => ({ bossid: boss.row['BOSSid|d'], lefthp: leftOf(boss), relivetime: boss.back });
  const ranking = (boss: Boss) => ({
    players: ranked(boss)
      .slice(0, LISTED)
      .map(({ damage, person }, i) => ({
        onlyid: person.id,
        name: nameFor(player, person),
        damage,
        lev: person.level,
        rank: i + 1,
        headId: lookOf(player, person),
        headframeid: person.frame,
      })),
  });
  const tell = (to: Player, boss: Boss) =>
    to.send('16.77', { infos: bosses.map(infoOf), leftfighttime: fought, bossrank: ranking(boss) });

  const fight = (boss: Boss) => {
    const refuse = (thecode: number) => player.send('16.78', { thecode });
    const { count, star } = termsOf({ condi: boss.row['挑战条件|s'] });
    const able = [...player.heroes.values()].filter(
      ({ cardid }) => (player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0) >= star,
    );
    if (boss.back) return refuse(harmOf(boss) ? Refusal.GONE : Refusal.ASLEEP);
    if (fought >= CHALLENGES) return refuse(Refusal.NO_TIME);
    if (!player.teams[0].infos.length) return refuse(Refusal.NO_TEAM);
    if (able.length < count) return refuse(Refusal.UNMET);
    fought++;
    const { harm, record } = player.battle({ insid: boss.row['关卡id|d'] });
    const left = leftOf(boss);
    strike(boss, player, Math.min(harm, left));
    const isDown = harm >= left;
    if (isDown) fall(boss);
    const rare = boss.row['概率奖励展示|s'].split('|');
    const prizes = [
      boss.row['挑战奖励|s'],
      ...(isDown ? [boss.row['击杀奖励|s']] : []),
      ...(Math.random() < LUCK ? [oneOf(rare)] : []),
    ];
    const gained = player.gain(prizes.join('|'));
    player.send('16.78', {
      thecode: 0,
      leftfighttime: fought,
      bossrank: ranking(boss),
      selboss: boss.row['BOSSid|d'],
      simpleinfo: infoOf(boss),
      fightresult: record,
      fightprizes: gained.map(({ itemcount, itemid }) => ({ itemid, itemcount })),
    });
  };

  return {
    opensWith: 91, // 跨泽首领
    login: () => {
      goOn();
      tell(player, bosses[0]);
    },
    newDay: () => {
      fought = 0;
      player.send('16.79', { leftfighttime: fought });
    },
    // Whoever has a share gets it as the boss falls, not when somebody looks.
    passes: () => {
      if (bosses.some(({ back, hurt }) => (back ? back <= player.now : hurt.has(`${player.id}`)))) goOn();
    },
    '16.76': ({ bossid, querytype }) => {
      goOn();
      const boss = bosses.find(({ row }) => row['BOSSid|d'] === bossid) ?? bosses[0];
      if (querytype === CSBossCmd.OPER_KILL) fight(boss);
      else tell(player, boss);
    },
  };
});
