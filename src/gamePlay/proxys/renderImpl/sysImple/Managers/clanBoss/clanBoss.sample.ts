import type { Guild, Member, Person, Player } from '#sample';
import { Coin, EmClanRet, GuildNews, guildsOf, lookOf, sample, Tries, tellRet } from '#sample';
import { BUFF, BUFF_PRICE, BUFF_STEP, tries as rule, tierOf } from './bossRules';

/** What a robot does to a boss, for each point of its power. */
const FORCE = 6;
/** Seconds for which the guild stays strong. */
const STRONG = 7200;
/** What a level adds to attacks, in ten thousandths. */
const PER_LEVEL = 225;
const FIRST = 1275;
const ATTACK = 4;
const PLACE = 1;

interface Hurt {
  readonly person: Person;
  damage: number;
  best: number;
  time: number;
  killer: boolean;
}
interface Tower {
  /** The boss that stands now, from 1. */
  chapter: number;
  /** What each has left. */
  readonly lives: Map<number, number>;
  readonly hurt: Map<number, Map<string, Hurt>>;
  buff: number;
  until: number;
  /** The day on which the last of all bosses fell. */
  fell: number;
}

/** Bosses that a guild fights together: the next one comes when the last has fallen. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const bosses = player.table('mydb_guildboss_tbl');
  const rewards = player.table('mydb_guildbosspaihang_tbl');
  const levels = player.table('mydb_status_tbl').filter((row) => row['状态id|d'] === player.setting(BUFF)).length;
  const tries = new Tries(player, rule);
  const towerOf = (guild: Guild): Tower =>
    guild.state('tower', () => ({ chapter: 1, lives: new Map(), hurt: new Map(), buff: 0, until: 0, fell: 0 }));
  const lifeOf = (tower: Tower, chapter = tower.chapter): number =>
    tower.lives.get(chapter) ?? Number(bosses[chapter - 1]?.['boss最大生命值|s'] ?? 0);
  const ranked = (tower: Tower, chapter: number): Hurt[] =>
    [...(tower.hurt.get(chapter)?.values() ?? [])].sort((a, b) => b.damage - a.damage);
  const strengthOf = ({ buff, until }: Tower) => (until > player.now ? buff : 0);
  /** The strength that the player knows of, and pays for. */
  let shownStrength = 0;
  const tell = (guild: Guild) => {
    const tower = towerOf(guild);
    const { buff, chapter, until } = tower;
    shownStrength = strengthOf(tower);
    player.send('6.45', { index: chapter, daily: tries.used, buy: tries.bought, buffLev: buff, buffSec: until });
  };
  const tellRanking = (to: Player, tower: Tower, chapter: number) =>
    to.send('6.84', {
      infos: ranked(tower, chapter).map(({ best, damage, killer, person, time }) => {
        const look = lookOf(player, person);
        return {
          szname: person.name,
          damage,
          dotime: time,
          sex: 0,
          lev: person.level,
          killer,
          highestVal: best,
          headId: look,
          bodyId: person.body ?? look,
          ownerId: person.id,
          titleId: person.title ?? 0,
        };
      }),
      bossId: bosses[chapter - 1]['BOSSid|d'],
      bosshp: lifeOf(tower, chapter),
      Ing: chapter === tower.chapter,
    });
  /** Answers whether the boss has fallen. */
  const strike = (guild: Guild, person: Person, chapter: number, harm: number): boolean => {
    const tower = towerOf(guild);
    const life = lifeOf(tower, chapter);
    const damage = Math.min(harm, life);
    if (damage <= 0) return false;
    const all = tower.hurt.get(chapter) ?? new Map<string, Hurt>();
    tower.hurt.set(chapter, all);
    const own = all.get(`${person.id}`) ?? { person, damage: 0, best: 0, time: 0, killer: false };
    const isDead = damage === life;
    Object.assign(own, { damage: own.damage + damage, best: Math.max(own.best, damage), time: player.now });
    own.killer ||= isDead;
    all.set(`${person.id}`, own);
    tower.lives.set(chapter, life - damage);
    if (!isDead) return false;
    const tiers = rewards.filter((row) => row['章节|d'] === chapter);
    for (const [i, { person: each }] of ranked(tower, chapter).entries()) {
      const tier =
        tiers[
          tierOf(
            i + 1,
            tiers.map((row) => row['名次|d']),
          )
        ];
      guilds.reward(each.id, tier?.['奖励内容|s'] ?? '', `镇钟塔的首领倒下了，你排第${i + 1}名，这是你那一份。`);
    }
    if (chapter < bosses.length) tower.chapter = chapter + 1;
    else tower.fell = player.today;
    guilds.record(guild, person, GuildNews.BOSS, `打倒了${bosses[chapter - 1]['BOSS名称|s'].split('_')[0]}`);
    return true;
  };
  /** What everybody sees of it. */
  const tellAll = (guild: Guild, chapter: number) => {
    for (const each of guilds.present(guild)) tellRanking(each, towerOf(guild), chapter);
  };
  guilds.visits.set('tower', (guild: Guild, _member: Member, robot: Person) => {
    const { chapter } = towerOf(guild);
    strike(guild, robot, chapter, Math.round(robot.power * FORCE));
    tellAll(guild, chapter);
  });
  guilds.topics.set('tower', (guild) => {
    const tower = towerOf(guild);
    const boss = bosses[tower.chapter - 1];
    const left = Math.ceil((100 * lifeOf(tower)) / Number(boss['boss最大生命值|s']));
    return left ? `镇钟塔的${boss['BOSS名称|s'].split('_')[0]}还剩${left}%的气血，谁还有次数` : '';
  });
  let known: Guild | undefined;
  let shownState = '';
  /** The day on which nobody was left to fight. */
  let spared = -1;
  const lootOf = (chapter: number, isDead: boolean): string =>
    [bosses[chapter - 1]['挑战奖励|s'], isDead && bosses[chapter - 1]['击杀奖励|s']].filter(Boolean).join('|');
  const fight = (isBattle: boolean): number => {
    const guild = guilds.of(player);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    const tower = towerOf(guild);
    const { chapter } = tower;
    if (lifeOf(tower) <= 0) return EmClanRet.EmClanRet_EC_CLANBOSS_DEAD;
    const best = tower.hurt.get(chapter)?.get(`${player.id}`)?.best ?? 0;
    if (!isBattle && !best) return EmClanRet.EmClanRet_EC_CLANBOSS_BATTLE_FIRST;
    if (!tries.take()) return EmClanRet.EmClanRet_EC_CLANBOSS_OP;
    const done = (isDead: boolean) => {
      player.did('guildBoss');
      tell(guild);
      tellAll(guild, chapter);
      return lootOf(chapter, isDead);
    };
    if (!isBattle) {
      player.send('28.43', { infos: player.earn(done(strike(guild, player, chapter, best))) });
      return 0;
    }
    const boss = bosses[chapter - 1];
    const whole = Number(boss['boss最大生命值|s']);
    const attrs = strengthOf(tower) ? `${ATTACK}_${FIRST + PER_LEVEL * tower.buff}` : '';
    const foeLives = new Map([[PLACE, lifeOf(tower) / whole]]);
    const { harm, record } = player.battle({ insid: boss['BOSSid|d'], foeLives, bonus: { attrs } });
    // It counts from now on: others may fell the boss before this battle has been played.
    const isDead = strike(guild, player, chapter, harm);
    player.play(record, () => ({ items: done(isDead), result: { win: true } }));
    tell(guild);
    return 0;
  };
  const buyBuff = (): number => {
    const guild = guilds.of(player);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    const tower = towerOf(guild);
    const level = strengthOf(tower);
    if (level && level !== shownStrength) return EmClanRet.EmClanRet_EC_CLANBOSS_BUFF_LEV_DIFF;
    if (level >= levels) return EmClanRet.EmClanRet_EC_CLANBOSS_BUFF_LEV;
    if (!player.pay(`${Coin.JADE}_${player.setting(BUFF_PRICE) + player.setting(BUFF_STEP) * level}`))
      return EmClanRet.EmClanRet_EC_CLANBOSS_YB;
    Object.assign(tower, { buff: level + 1, until: player.now + STRONG });
    return 0;
  };
  /** Others raise the guild's strength, or bring the next boss. */
  const goOn = () => {
    const guild = guilds.of(player);
    const tower = guild && towerOf(guild);
    // Nobody comes after the last boss: on the next day it stands there again.
    if (tower && lifeOf(tower) <= 0 && tower.fell !== player.today) {
      tower.lives.delete(tower.chapter);
      tower.hurt.delete(tower.chapter);
    }
    // Until then the tasks of those who came too late count as done.
    if (tower && lifeOf(tower) <= 0 && spared !== player.today) {
      spared = player.today;
      if (tries.left > 0) player.did('guildBoss', tries.left);
    }
    const state = tower ? `${tower.chapter} ${tower.buff} ${tower.until} ${lifeOf(tower) > 0}` : '';
    if (guild === known && state === shownState) return;
    known = guild;
    shownState = state;
    if (!guild || !tower) return;
    tell(guild);
    tellRanking(player, tower, tower.chapter);
  };
  return {
    opensWith: 23, // 宗门首领
    login: () => {
      known = undefined;
      goOn();
    },
    newDay: () => {
      known = undefined;
      goOn();
    },
    passes: goOn,
    '6.46': ({ battle }) => tellRet(player, fight(battle)),
    '6.58': () => {
      tellRet(player, buyBuff());
      goOn();
    },
    '6.80': ({ bossId }) => {
      const guild = guilds.of(player);
      const chapter = bosses.findIndex((row) => row['BOSSid|d'] === bossId) + 1;
      if (guild && chapter) tellRanking(player, towerOf(guild), chapter);
    },
    '6.85': () => {
      const guild = guilds.of(player);
      if (!guild) return tellRet(player, EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER);
      if (tries.left) return tellRet(player, EmClanRet.EmClanRet_EC_CLANBOSS_BUY_CANOT);
      const bought = tries.buy();
      if (bought === 'done') tell(guild);
      else if (bought === 'poor') tellRet(player, EmClanRet.EmClanRet_EC_CLANBOSS_YB);
      else tellRet(player, EmClanRet.EmClanRet_EC_CLANBOSS_BUY);
    },
  };
});
