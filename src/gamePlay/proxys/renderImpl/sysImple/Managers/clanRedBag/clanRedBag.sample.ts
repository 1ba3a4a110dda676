import type { Guild, Person, Player, Row } from '#sample';
import { dateOf, GuildNews, guildsOf, lookOf, Position, sample } from '#sample';
import { ClanRedBagType } from './ClanRedBagType';

type Tier = Row<'mydb_guildhongbao_tbl'>;

/** What is sold as a packet. */
const PACKET = 5;
/** Red packets that are given for something. */
const Welfare = { JOINED: 8, DILIGENT: 9, RISEN: 10, NEW_YEAR: 11 } as const;
/** Days of the year on which all light a lamp. */
const NEW_YEAR = 7;
const MOST = 200;
const DAY = 86400;
/** Of chances. */
const WHOLE = 10_000;
/** What one 鸣玉 is worth in the other currencies of packets. */
const PER_JADE: Readonly<Record<number, number>> = { 1: 250, 6: 10, 8: 120 };
/** Share of a packet that robots leave to players. */
const LEFT = 0.4;
/** Seconds between two robots. */
const PACE = 7;
const Send = { EC_SUCC: 0, EC_NOCLAN: 1, EC_NOINDEX: 2, EC_MAX: 5, EC_NOACC: 6 };
const Take = { EC_SUCC: 0, EC_NOFIND: 1, EC_GONE: 2, EC_OVERTIME: 3, EC_NOCLAN: 4, EC_GOT: 6 };

interface Packet {
  readonly id: number;
  readonly tier: Tier;
  readonly from: Person;
  readonly look: number;
  readonly until: number;
  left: number;
  readonly grabs: { index: number; val: number; headid: number; name: string; onlyID: Player['id']; time: number }[];
}
interface Tree {
  last: number;
  /** Levels of the guild that a master has celebrated. */
  risen: number;
  robots: number;
  packets: Packet[];
  readonly givers: Map<string, { person: Person; value: number; count: number }>;
  /** Members who have had a share of another tree today, and when they came: what hung by then isn't for them. */
  readonly late: Map<string, number>;
}

/** Hangs red packets into the trees of guilds, and shares them out. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const tiers = player.table('mydb_guildhongbao_tbl');
  const goods = player.table('mydb_recharge_tbl').filter((row) => row['付费类型|d'] === PACKET);
  /** Today's, by tier. */
  const sent = new Map<number, number>();
  /** Welfare packets that were used up; those for the guild's levels are its own. */
  const used = new Map<number, number>();
  /** Tiers that were paid for when there was no tree, no room in it, or none left that day. */
  const owed: number[] = [];
  /** Fen. */
  let paid = 0;
  /** Days without a break, the last of them, and whole weeks of them. */
  let diligence = 0;
  let lastDiligent = 0;
  let diligentWeeks = 0;
  /** The year in which the player has lit a lamp. */
  let litYear = 0;
  /** The packets that the player can send, as the client knows them. */
  let shownWelfare = '';
  /** The guild in which they took the first share of the day. */
  let firstTree = 0;
  /** Whose tree the client knows. */
  let home: Guild | undefined;
  const treeOf = (guild: Guild): Tree =>
    guild.state('redBags', () => ({
      last: guild.id * 1000,
      risen: 0,
      robots: 0,
      packets: [],
      givers: new Map(),
      late: new Map(),
    }));
  const shown = ({ from, grabs, id, left, look, tier, until }: Packet) => ({
    i64onlyid: id,
    delivername: from.name,
    deliversex: look,
    redpackindex: tier['序号|d'],
    leftresnum: left,
    clanid: 0,
    endtime: until,
    lucknumber: 0,
    luakresnum: 0,
    grabtimes: grabs.length,
    playerinfo: grabs,
    id: tier['序号|d'],
  });
  const isMissed = ({ late }: Tree, { id }: Player, { tier, until }: Packet): boolean =>
    until - tier['时间|d'] < (late.get(`${id}`) ?? 0);
  const tell = (to: Player, tree: Tree, packets = tree.packets, isNews = false) =>
    to.send('6.120', {
      updatetype: Number(isNews),
      infos: packets.filter((packet) => !isMissed(tree, to, packet)).map(shown),
      clanredpackcursize: tree.packets.length,
    });
  const tellAll = (guild: Guild, packet: Packet) => {
    for (const each of guilds.present(guild)) tell(each, treeOf(guild), [packet], true);
  };
  const welfareOf = (tier: number): number => {
    const guild = guilds.of(player);
    const own = guild?.member(player.id);
    if (!guild || !own || tiers.find((each) => each['序号|d'] === tier)?.['红包类型|d'] !== ClanRedBagType.WELFARE)
      return 0;
    if (tier === Welfare.NEW_YEAR) {
      const date = dateOf(player.now);
      const isTime = date.getUTCMonth() === 0 && date.getUTCDate() <= NEW_YEAR;
      return Number(isTime && litYear !== date.getUTCFullYear());
    }
    if (tier === Welfare.RISEN) return own.position === Position.MASTER ? guild.level - 1 - treeOf(guild).risen : 0;
    const earned = tier === Welfare.JOINED ? Number(player.now - own.joined >= 3 * DAY) : diligentWeeks;
    return Math.max(0, earned - (used.get(tier) ?? 0));
  };
  const countsOf = (tier: number) => ({
    redpackindex: tier,
    delivertimes: sent.get(tier) ?? 0,
    usagetimes: welfareOf(tier),
  });
  const welfare = (): string => tiers.map((tier) => welfareOf(tier['序号|d'])).join();
  const tellOwn = () => {
    shownWelfare = welfare();
    player.send('6.121', {
      infos: tiers.map((tier) => countsOf(tier['序号|d'])),
      rmbs: tiers
        .filter((tier) => tier['红包类型|d'] === ClanRedBagType.RECHARGE)
        .map((tier) => ({ itemid: tier['序号|d'], itemcount: paid })),
    });
  };
  /** What is over goes, for all who see it. */
  const sweep = (guild: Guild) => {
    const tree = treeOf(guild);
    if (!tree.packets.some(({ until }) => until <= player.now)) return;
    tree.packets = tree.packets.filter(({ until }) => until > player.now);
    for (const each of guilds.present(guild)) tell(each, tree);
  };
  const hang = (guild: Guild, tier: Tier, from: Person): Packet => {
    // Nobody else clears the trees of guilds in which no player is.
    sweep(guild);
    const tree = treeOf(guild);
    const id = ++tree.last;
    const until = player.now + tier['时间|d'];
    const packet = { id, tier, from, look: lookOf(player, from), until, left: tier['资源数量|d'], grabs: [] };
    tree.packets.push(packet);
    const giver = tree.givers.get(`${from.id}`) ?? { person: from, value: 0, count: 0 };
    const value = giver.value + Math.round(packet.left / (PER_JADE[tier['资源类型|d']] ?? 1));
    tree.givers.set(`${from.id}`, { person: from, value, count: giver.count + 1 });
    guilds.record(guild, from, GuildNews.RED_BAG, '挂了一个红包');
    tellAll(guild, packet);
    return packet;
  };
  const send = (index: number): number => {
    const guild = guilds.of(player);
    const tier = tiers.find((each) => each['序号|d'] === index);
    if (!guild) return Send.EC_NOCLAN;
    if (!tier) return Send.EC_NOINDEX;
    if (treeOf(guild).packets.length >= MOST) return Send.EC_MAX;
    sent.set(index, (sent.get(index) ?? 0) + 1);
    hang(guild, tier, player);
    player.send('28.43', { infos: player.gain(tier['获得奖励|s']) });
    return Send.EC_SUCC;
  };
  const answer = (index: number, errcode: number) => {
    player.send('6.117', { ...countsOf(index), errcode });
    tellOwn();
  };
  /** The last one takes what is left; before that nobody takes so much, however lucky, that others would go without. */
  const share = (packet: Packet, person: Person): number => {
    const { grabs, left, tier } = packet;
    const others = tier['发放个数|d'] - grabs.length - 1;
    const least = tier['单次最小值|d'];
    const most = tier['单次最大值|d'];
    const free = left - others * least;
    const range = Math.max(0, Math.min(most, free, (2 * left) / (others + 1) - least) - least);
    const luck = Math.random() * WHOLE < tier['暴击概率|d'] ? tier['暴击倍数|d'] : 1;
    const val = others ? Math.min(free, Math.floor(least + Math.random() * range) * luck) : left;
    packet.left -= val;
    const grab = { index: grabs.length, val, headid: lookOf(player, person), name: person.name, onlyID: person.id };
    grabs.push({ ...grab, time: player.now });
    return val;
  };
  const welcome = () => {
    home = guilds.of(player);
    if (home) {
      const { late } = treeOf(home);
      late.delete(`${player.id}`);
      if (firstTree && firstTree !== home.id) late.set(`${player.id}`, home.member(player.id)!.joined);
      tell(player, treeOf(home));
    }
    tellOwn();
  };
  /** Those that were paid for hang as soon as they may. */
  const hangOwed = () => {
    const guild = guilds.of(player);
    if (!guild) return;
    for (const index of [...owed]) {
      const tier = tiers.find((each) => each['序号|d'] === index)!;
      if ((sent.get(index) ?? 0) >= tier['发放次数|d'] || treeOf(guild).packets.length >= MOST) continue;
      owed.splice(owed.indexOf(index), 1);
      answer(index, send(index));
    }
  };
  /** Robots take a share now and then. */
  const goOn = () => {
    const guild = guilds.of(player);
    if (guild !== home) welcome();
    if (!guild) return;
    const tree = treeOf(guild);
    sweep(guild);
    if (owed.length) hangOwed();
    // A new level of the guild, or the third day in it.
    if (welfare() !== shownWelfare) tellOwn();
    if (player.now - tree.robots < PACE) return;
    tree.robots = player.now;
    const packet = tree.packets.find(({ grabs, tier }) => grabs.length < (1 - LEFT) * tier['发放个数|d']);
    const robot = [...guild.members.keys()]
      .filter((id) => guilds.isRobot(id) && !packet?.grabs.some(({ onlyID }) => `${onlyID}` === id))
      .map((id) => guilds.person(id))[0];
    if (!packet || !robot) return;
    share(packet, robot);
    tellAll(guild, packet);
  };
  guilds.topics.set('redBags', (guild) => {
    const { packets } = treeOf(guild);
    const open = packets.filter(({ left, until }) => left > 0 && until > player.now).length;
    return open ? `红包树上还挂着${open}个，手慢就没了` : '';
  });
  guilds.visits.set('redBags', (guild, member, robot) => {
    const welfare = tiers.find((tier) => tier['序号|d'] === Welfare.JOINED);
    if (welfare && (Number(member.id) + player.today) % 6 === 0) hang(guild, welfare, robot);
  });
  const take = (id: number): [code: number, packet?: Packet, val?: number] => {
    const guild = guilds.of(player);
    if (!guild) return [Take.EC_NOCLAN];
    if (guild !== home) welcome();
    const packet = treeOf(guild).packets.find((each) => each.id === id);
    if (!packet) return [Take.EC_NOFIND];
    if (packet.until <= player.now) return [Take.EC_OVERTIME];
    // Who goes from guild to guild for the packets comes too late for those that hang there already.
    if (isMissed(treeOf(guild), player, packet)) return [Take.EC_GONE];
    if (packet.grabs.some(({ onlyID }) => `${onlyID}` === `${player.id}`)) return [Take.EC_GOT];
    if (packet.grabs.length >= packet.tier['发放个数|d'] || packet.left <= 0) return [Take.EC_GONE];
    const val = share(packet, player);
    firstTree ||= guild.id;
    player.gain(`${packet.tier['资源类型|d']}_${val}`);
    tellAll(guild, packet);
    return [Take.EC_SUCC, packet, val];
  };
  return {
    opensWith: 1, // 宗门
    login: welcome,
    newDay: () => {
      sent.clear();
      firstTree = 0;
      welcome();
    },
    passes: goOn,
    did: (what) => {
      const { today } = player;
      if (what !== 'guildTask' || lastDiligent === today) return;
      diligence = lastDiligent === today - 1 ? diligence + 1 : 1;
      lastDiligent = today;
      if (diligence % 7 === 0) diligentWeeks++;
    },
    sells: (recharge) => {
      const tier = tiers[goods.findIndex((row) => row['编号|d'] === recharge)];
      if (!tier) return true;
      const guild = guilds.of(player);
      const isLeft = (sent.get(tier['序号|d']) ?? 0) < tier['发放次数|d'];
      return isLeft && !!guild && treeOf(guild).packets.length < MOST;
    },
    paid: (recharge) => {
      const place = goods.findIndex((row) => row['编号|d'] === recharge);
      if (place >= 0) {
        const tier = tiers.find((each) => each['红包类型|d'] === ClanRedBagType.YB && each['充值档位|d'] === place + 1);
        const code = tier ? send(tier['序号|d']) : Send.EC_NOINDEX;
        if (tier && code) owed.push(tier['序号|d']);
        if (tier) answer(tier['序号|d'], code);
      }
      const before = paid;
      paid += player.row('mydb_recharge_tbl', recharge)?.['需要金额|d'] ?? 0;
      for (const tier of tiers.filter((each) => each['红包类型|d'] === ClanRedBagType.RECHARGE)) {
        const fen = tier['条件参数|d'];
        const earned = Math.floor(paid / fen) - Math.floor(before / fen);
        owed.push(...Array<number>(earned).fill(tier['序号|d']));
      }
      hangOwed();
      tellOwn();
    },
    '6.117': () => {},
    '6.118': ({ i64onlyid }) => {
      const [errcode, packet, grabnum = 0] = take(Number(i64onlyid));
      player.send('6.119', { i64onlyid, grabnum, restype: packet?.tier['资源类型|d'] ?? 0, errcode });
    },
    '6.122': () => {
      const guild = guilds.of(player);
      const givers = guild ? [...treeOf(guild).givers.values()] : [];
      player.send('6.122', {
        infos: givers.map(({ count, person, value }) => ({
          totalvalue: value,
          totalnum: count,
          playername: person.name,
          btsex: lookOf(player, person),
          dwonlyid: person.id,
          headframeId: person.frame ?? 0,
        })),
      });
    },
    '6.147': ({ index }) => {
      const guild = guilds.of(player);
      const code = welfareOf(index) > 0 ? send(index) : guild ? Send.EC_NOACC : Send.EC_NOCLAN;
      if (code === Send.EC_SUCC && index === Welfare.RISEN) treeOf(guild!).risen++;
      else if (code === Send.EC_SUCC && index === Welfare.NEW_YEAR) litYear = dateOf(player.now).getUTCFullYear();
      else if (code === Send.EC_SUCC) used.set(index, (used.get(index) ?? 0) + 1);
      answer(index, code);
    },
  };
});
