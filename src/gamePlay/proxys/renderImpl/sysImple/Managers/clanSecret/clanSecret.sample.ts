import type { Guild, Person, Player } from '#sample';
import { Coin, EmClanRet, GuildNews, guildsOf, lookOf, oneOf, sample, tellRet } from '#sample';
import { BUYS, HUNT, nextLevel, PRICE, priceOf, REST, TRIES } from './secretRules';

const Ask = { ET_MAIN: 1, ET_RANK: 2, ET_BUY: 3, ET_BATTLE: 4, ET_CHOOSE: 5 };
/** Statuses of which the stronger bosses have some. */
const BLESSINGS = [1102, 1103, 1106, 1107, 1110];
/** What a robot does to a boss for each point of its power. */
const FORCE = 22;
/** Seconds between two robots. */
const PACE = 40;

interface Hurt {
  readonly person: Person;
  damage: number;
}
/** A realm as it was woken last. */
interface Realm {
  level: number;
  begin: number;
  life: number;
  /** What it has all through its battles. */
  readonly buffs: readonly number[];
  readonly hurt: Map<string, Hurt>;
  /** Tries by member. */
  readonly played: Map<string, number>;
  readonly bought: Map<string, number>;
  isPaid: boolean;
}
interface Woods {
  open: number;
  robots: number;
  readonly realms: Map<number, Realm>;
}

/** Officers wake bosses; members hunt them for a day, and share what they leave. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const bosses = player.table('mydb_mijingboss_tbl');
  const rewards = player.table('mydb_mijingpaihang_tbl');
  const rowOf = (type: number, level: number) =>
    bosses.find((row) => row['boss类别|d'] === type && row['等级|d'] === level);
  const lifeOf = (type: number, level: number): number =>
    Number(rowOf(type, level)?.['怪物ID|s'].split('|')[0].split('_')[2] ?? 0);
  const woodsOf = (guild: Guild): Woods => guild.state('woods', () => ({ open: -1, robots: 0, realms: new Map() }));
  const ranked = ({ hurt }: Realm): Hurt[] => [...hurt.values()].sort((a, b) => b.damage - a.damage);
  /** Who comes after the boss has fallen still meets its shadow. */
  const isHunt = ({ begin }: Realm) => player.now - begin < player.setting(HUNT);
  const isResting = ({ begin }: Realm) => player.now - begin <= player.setting(REST);
  const rankOf = ({ damage, person }: Hurt) => ({
    onlyId: person.id,
    headId: lookOf(player, person),
    headframeId: person.frame ?? 0,
    szName: person.name,
    nVal: damage,
  });
  const tell = (to: Player, guild: Guild, type: number) => {
    const realm = woodsOf(guild).realms.get(type);
    const own = realm?.hurt.get(`${to.id}`);
    to.send('6.130', {
      nType: type,
      nIndex: realm?.level ?? 1,
      buffId: realm?.buffs ?? [],
      nBegintime: realm?.begin ?? 0,
      nPlayNum: realm?.played.get(`${to.id}`) ?? 0,
      nBuyNum: realm?.bought.get(`${to.id}`) ?? 0,
      nHpVal: realm?.life ?? lifeOf(type, 1),
      myInfo: own ? rankOf(own) : null,
    });
  };
  const tellRanking = (to: Player, guild: Guild, type: number) => {
    const realm = woodsOf(guild).realms.get(type);
    to.send('6.131', { infos: realm ? ranked(realm).map(rankOf) : [] });
  };
  const strike = (guild: Guild, realm: Realm, person: Person, harm: number) => {
    const wasAlive = realm.life > 0;
    realm.life = Math.max(0, realm.life - harm);
    const own = realm.hurt.get(`${person.id}`) ?? { person, damage: 0 };
    realm.hurt.set(`${person.id}`, { person, damage: own.damage + harm });
    if (wasAlive && !realm.life) guilds.record(guild, person, GuildNews.REALM, '在秘境收下了最后一击');
  };
  /** Each robot of the guild comes once. */
  const robotsHunt = (guild: Guild, realm: Realm, most?: number) => {
    const ids = [...guild.members.keys()].filter((id) => guilds.isRobot(id) && !realm.hurt.has(id));
    for (const robot of ids.slice(0, most).flatMap((id) => guilds.person(id) ?? []))
      strike(guild, realm, robot, Math.round(robot.power * FORCE));
  };
  /** When the day is over. Robots have also come while nobody looked. */
  const settle = (guild: Guild, type: number, realm: Realm) => {
    realm.isPaid = true;
    robotsHunt(guild, realm);
    const row = rowOf(type, realm.level)!;
    const tiers = rewards.filter((each) => each['章节|d'] === type);
    for (const [i, { person }] of ranked(realm).entries()) {
      const tier = tiers.find((each) => i < each['名次|d']);
      const luck = row['概率奖励|s'].split('|');
      const loot = realm.life > 0 ? [] : [row['击杀奖励|s'], row['必得奖励|s'], oneOf(luck)];
      guilds.reward(
        person.id,
        [tier?.['奖励内容|s'], ...loot].filter(Boolean).join('|'),
        `秘境一战收场，你排第${i + 1}名。`,
      );
    }
  };
  const tellAll = (guild: Guild, realm: Realm) => {
    const { open, realms } = woodsOf(guild);
    if (realms.get(open) === realm) for (const each of guilds.present(guild)) tell(each, guild, open);
  };
  const wake = (guild: Guild, type: number): number => {
    const woods = woodsOf(guild);
    const open = woods.realms.get(woods.open);
    if (open && isResting(open)) return EmClanRet.emPbClanMjBossRet_EC_OPEN_FIAL;
    if (open && !open.isPaid) settle(guild, woods.open, open);
    const last = woods.realms.get(type);
    const level = last ? nextLevel(last.level, last.life <= 0, (each) => !!rowOf(type, each)) : 1;
    const row = rowOf(type, level);
    if (!row) return EmClanRet.emPbClanMjBossRet_EC_OPEN_FIAL;
    if (guild.activity < row['消耗活跃|d']) return EmClanRet.emPbClanMjBossRet_EC_RES;
    guild.activity -= row['消耗活跃|d'];
    const buffs = BLESSINGS.toSorted(() => Math.random() - 0.5).slice(0, row['buff数量|d']);
    const fresh = { buffs, hurt: new Map(), played: new Map(), bought: new Map(), isPaid: false };
    woods.realms.set(type, { level, begin: player.now, life: lifeOf(type, level), ...fresh });
    woods.open = type;
    for (const each of guilds.present(guild)) tell(each, guild, type);
    guilds.refresh(guild);
    return 0;
  };
  guilds.topics.set('woods', (guild) => {
    const realm = woodsOf(guild).realms.get(woodsOf(guild).open);
    const left = realm && isHunt(realm) ? player.setting(HUNT) - (player.now - realm.begin) : 0;
    return left > 0 ? `秘境还开着，再过${Math.ceil(left / 3600)}小时就合上了` : '';
  });
  // With its last member the guild ends, and the hunt with it.
  guilds.partings.set('woods', (guild) => {
    const { open, realms } = woodsOf(guild);
    const realm = realms.get(open);
    if (guild.members.size === 1 && realm && !realm.isPaid) settle(guild, open, realm);
  });
  /** Of all guilds: whoever has left one of robots is paid, too. */
  const endHunts = () => {
    for (const guild of guilds.all.values()) {
      const { open, realms } = woodsOf(guild);
      const realm = realms.get(open);
      if (realm && !realm.isPaid && !isHunt(realm)) settle(guild, open, realm);
    }
  };
  const cameLate = (guild: Guild, { begin }: Realm): boolean => guild.member(player.id)!.joined > begin;
  /** From this second on another boss may be woken. */
  const sleepsUntil = ({ begin }: Realm): number => begin + player.setting(REST);
  const triesOf = ({ bought, played }: Realm): number =>
    player.setting(TRIES) + (bought.get(`${player.id}`) ?? 0) - (played.get(`${player.id}`) ?? 0);
  /** The day that was looked at last. */
  let spared = -1;
  /** On days on which the player can't hunt any more, and nobody may wake another boss, the guild's task counts as done. */
  const spare = (guild: Guild) => {
    const realm = woodsOf(guild).realms.get(woodsOf(guild).open);
    if (spared === player.today || !realm || sleepsUntil(realm) < player.beginOf(player.today + 1)) return;
    if (isHunt(realm) && !cameLate(guild, realm) && triesOf(realm) > 0) return;
    spared = player.today;
    player.did('guildSecret');
  };
  let home: Guild | undefined;
  let known = -1;
  const goOn = () => {
    endHunts();
    const guild = guilds.of(player);
    const woods = guild && woodsOf(guild);
    if (guild !== home || (woods?.open ?? -1) !== known) {
      home = guild;
      known = woods?.open ?? -1;
      if (guild && known > 0) tell(player, guild, known);
      else player.send('6.130', { nType: -1 });
    }
    if (guild) spare(guild);
    if (!guild || !woods || player.now - woods.robots < PACE) return;
    const realm = woods.realms.get(woods.open);
    const passed = player.now - Math.max(woods.robots, realm?.begin ?? 0);
    woods.robots = player.now;
    // Robots lead their guilds there as soon as they may.
    if (!realm || !isResting(realm)) {
      if (guilds.isRobot(guild.master?.id ?? 0)) wake(guild, 1 + (player.today % 6));
      return;
    }
    if (!isHunt(realm)) return;
    robotsHunt(guild, realm, Math.floor(passed / PACE));
    tellAll(guild, realm);
  };
  const fight = (guild: Guild, type: number): number => {
    const realm = woodsOf(guild).realms.get(type);
    if (!realm || woodsOf(guild).open !== type) return EmClanRet.emPbClanMjBossRet_EC_DATA;
    if (!isHunt(realm)) return EmClanRet.emPbClanMjBossRet_EC_TIME;
    if (cameLate(guild, realm)) return EmClanRet.emPbClanMjBossRet_EC_MISS;
    if (triesOf(realm) <= 0) return EmClanRet.EmClanRet_EC_CLANBOSS_OP;
    realm.played.set(`${player.id}`, (realm.played.get(`${player.id}`) ?? 0) + 1);
    const row = rowOf(type, realm.level)!;
    const foeLives = new Map([[1, realm.life / lifeOf(type, realm.level) || 1]]);
    const foeStatuses = realm.buffs.map((id) => [id, 1] as const);
    const { harm, record } = player.battle({ insid: row['关卡ID|d'], foeLives, foeStatuses });
    // It counts from now on: the hunt may be over before this battle has been played.
    strike(guild, realm, player, harm);
    player.play(record, () => {
      tellAll(guild, realm);
      player.did('guildSecret');
      return { items: row['挑战奖励|s'], result: { win: true }, tell: () => tell(player, guild, type) };
    });
    return 0;
  };
  const buy = (guild: Guild, type: number): number => {
    const realm = woodsOf(guild).realms.get(type);
    if (!realm || woodsOf(guild).open !== type || !isHunt(realm)) return EmClanRet.emPbClanMjBossRet_EC_DATA;
    if (cameLate(guild, realm)) return EmClanRet.emPbClanMjBossRet_EC_MISS;
    const bought = realm.bought.get(`${player.id}`) ?? 0;
    if (bought >= player.setting(BUYS)) return EmClanRet.EmClanRet_EC_CLANBOSS_BUY;
    if (!player.pay(`${Coin.JADE}_${priceOf(player.setting(PRICE), bought)}`))
      return EmClanRet.EmClanRet_EC_CLANBOSS_YB;
    realm.bought.set(`${player.id}`, bought + 1);
    tell(player, guild, type);
    return 0;
  };
  return {
    opensWith: 118, // 宗门秘境
    login: () => {
      known = 0;
      goOn();
    },
    passes: goOn,
    '6.129': ({ nParm, ntype }) => {
      const guild = guilds.of(player);
      const type = Number(nParm);
      if (!guild) {
        tellRet(player, EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER);
        return;
      }
      if (!rowOf(type, 1)) return;
      if (ntype === Ask.ET_MAIN) tell(player, guild, type);
      if (ntype === Ask.ET_RANK) tellRanking(player, guild, type);
      if (ntype === Ask.ET_BUY) tellRet(player, buy(guild, type));
      if (ntype === Ask.ET_BATTLE) tellRet(player, fight(guild, type));
      if (ntype === Ask.ET_CHOOSE)
        tellRet(player, guild.member(player.id)!.position ? wake(guild, type) : EmClanRet.emPbClanMjBossRet_EC_POWER);
    },
  };
});
