import type { Guild, Person, Player } from '#sample';
import { clockOf, EmClanRet, guildsOf, hostsOf, lookOf, sample, tellRet, weekdayOf } from '#sample';
import { BATTLES, Ranking, THANKS } from './leaderRules';

/** Its row in the calendar of guilds. */
const CALENDAR = 208;
const Operate = { FIGHT: 0, RESERVE: 1, THANKS: 2 };
/** What a robot does to the chieftain for each point of its power. */
const FORCE = 3;
/** Seconds between two robots of a guild: those of the largest come all evening. */
const PACE = 300;

interface Guest {
  readonly person: Person;
  /** By the guild for which it was done: some change theirs in the middle of the evening. */
  readonly damages: Map<Guild, number>;
  last: number;
  battles: number;
  isThanked: boolean;
}
/** One evening. */
interface Feast {
  readonly day: number;
  readonly guests: Map<string, Guest>;
  readonly reserved: Set<string>;
  /** Until when robots have fought. */
  robots: number;
  isPaid: boolean;
}

/** Every evening a chieftain calls, and all guilds see who receives it best. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const chieftains = player.table('mydb_gonghuishouling_tbl');
  const prizes = player.table('mydb_paihangbangjiangli_tbl');
  const [from, until] = player.row('mydb_guildhuodong_tbl', CALENDAR)!['活动时间|s'].split('|').map(Number);
  const house = player.shared<{ feast: Feast | null }>('chieftain', () => ({ feast: null }));
  const feast = (): Feast => {
    const last = house.feast;
    if (last?.day === player.today) return last;
    // The first ones wait at the door.
    const robots = player.beginOf(player.today) + from - PACE;
    house.feast = { day: player.today, guests: new Map(), reserved: new Set(), robots, isPaid: false };
    // Nobody was there any more when it ended.
    if (last && !last.isPaid) end(last);
    // Until midnight the thanks wait for a tap.
    for (const { battles, isThanked, person } of last?.guests.values() ?? [])
      if (battles >= BATTLES && !isThanked) guilds.reward(person.id, THANKS, '昨晚你待客三回，谢礼忘了拿，都在这里。');
    return house.feast;
  };
  const second = () => player.now - player.beginOf(player.today);
  const isOpen = () => second() >= from && second() < until;
  /** A guild that was founded after the chieftain had come is visited the next day. */
  const isLate = ({ founded }: Guild) => founded > player.beginOf(player.today) + from;
  const guestOf = (person: Person, { guests } = feast()): Guest => {
    const known = guests.get(`${person.id}`);
    if (known) return known;
    const guest = { person, damages: new Map(), last: 0, battles: 0, isThanked: false };
    guests.set(`${person.id}`, guest);
    return guest;
  };
  const total = (damages: Iterable<number>): number => [...damages].reduce((sum, damage) => sum + damage, 0);
  const ofGuild = (guild: Guild, { guests } = feast()) =>
    [...guests.values()].flatMap(({ damages, person }) => {
      const damage = damages.get(guild) ?? 0;
      return damage > 0 ? [{ person, damage }] : [];
    });
  const tell = (to: Player) => {
    const guild = guilds.of(to);
    const { battles = 0, damages, isThanked = false, last = 0 } = feast().guests.get(`${to.id}`) ?? {};
    const all = guild ? ofGuild(guild) : [];
    const now = second();
    const isHere = isOpen() && !(guild && isLate(guild));
    to.send('6.145', {
      totalDamage: total(damages?.values() ?? []),
      isReversed: feast().reserved.has(`${to.id}`),
      challengeCount: battles,
      startSec: now < from ? from - now : isHere ? until - now : 86_400 - now + from,
      isOpen: isHere,
      totalClanDamage: total(all.map(({ damage }) => damage)),
      totalClanJoin: all.length,
      playerSingleTimeDamage: last,
      isget: isThanked,
    });
  };
  const members = ({ guests } = feast()) =>
    Array.from(guests.values(), ({ damages, person }) => ({
      person,
      damage: total(damages.values()),
      guild: [...damages.keys()].at(-1),
    }))
      .filter(({ damage }) => damage > 0)
      .sort((a, b) => b.damage - a.damage);
  const houses = (of = feast()) =>
    [...guilds.all.values()]
      .map((guild) => ({ guild, guests: ofGuild(guild, of) }))
      .map((each) => ({ ...each, damage: total(each.guests.map(({ damage }) => damage)) }))
      .filter(({ damage }) => damage > 0)
      .sort((a, b) => b.damage - a.damage);
  const strike = (person: Person, guild: Guild, damage: number, at = feast()) => {
    const guest = guestOf(person, at);
    guest.battles++;
    hostsOf(guild, at.day).add(`${person.id}`);
    guest.last = damage;
    guest.damages.set(guild, (guest.damages.get(guild) ?? 0) + damage);
  };
  /** One robot of each guild at a time. */
  const robotsFight = (at: Feast, till: number) => {
    for (; at.robots + PACE <= till; at.robots += PACE)
      for (const guild of guilds.all.values()) {
        const next = [...guild.members.keys()].find((id) => guilds.isRobot(id) && !at.guests.has(id));
        const robot = next && guilds.person(next);
        if (robot) strike(robot, guild, Math.round(robot.power * FORCE), at);
      }
  };
  const end = (over: Feast) => {
    robotsFight(over, player.beginOf(over.day) + until);
    pay(over);
  };
  const pay = (over: Feast) => {
    over.isPaid = true;
    const prizeAt = (type: number, place: number): string =>
      prizes.find((row) => row['榜类型|d'] === type && row['排行榜排名|d'] >= place)?.['排行奖励|s'] ?? '';
    const paid = new Set<Person>();
    for (const [i, { guests }] of houses(over).entries())
      for (const { person } of guests) {
        // Who has helped two guilds is paid for the better one.
        if (paid.has(person)) continue;
        paid.add(person);
        guilds.reward(person.id, prizeAt(Ranking.GUILDS, i + 1), `首领走了。今晚待客，宗门排第${i + 1}名。`);
      }
    for (const [i, { person }] of members(over).entries())
      guilds.reward(person.id, prizeAt(Ranking.MEMBERS, i + 1), `首领走了。今晚待客，你排第${i + 1}名。`);
  };
  guilds.topics.set('chieftain', () => {
    if (isOpen()) return '首领已经登门了，还没打招呼的快去';
    return second() < from ? `今晚${clockOf(from)}敲钟迎客，记得回来` : '';
  });
  let known = false;
  let home: Guild | undefined;
  /** Until when robots had fought when the player last heard of it. */
  let heard = 0;
  const goOn = () => {
    const today = feast();
    if (isOpen()) robotsFight(today, player.now);
    else if (second() >= until && !today.isPaid) end(today);
    if (isOpen() === known && guilds.of(player) === home && today.robots === heard) return;
    known = isOpen();
    home = guilds.of(player);
    heard = today.robots;
    tell(player);
  };
  const fight = (guild: Guild): number => {
    if (!isOpen()) return EmClanRet.emDailyClanBossNotOpen;
    if (isLate(guild)) return EmClanRet.emDailyClanBossNotAvaliableClan;
    if (guestOf(player).battles >= BATTLES) return EmClanRet.emDailyClanBossNoCount;
    const chieftain = chieftains.find((row) => row['周几开启|s'] === `${weekdayOf(player.today)}`);
    if (!chieftain) return EmClanRet.emDailyClanBossNotOpen;
    const { harm, record } = player.battle({ insid: chieftain['副本编号|d'], statuses: [[chieftain['BUFF|d'], 1]] });
    strike(player, guild, harm);
    player.did('guildLeader');
    player.play(record, () => ({
      items: chieftain['奖励预览|s'].split('|')[0],
      result: { win: true },
      tell: () => {
        for (const each of guilds.present(guild)) tell(each);
      },
    }));
    return 0;
  };
  const reserve = (): number => {
    if (second() >= from) return EmClanRet.emDailyClanBossNotReverseTime;
    if (feast().reserved.has(`${player.id}`)) return EmClanRet.emDailyClanBossReversed;
    feast().reserved.add(`${player.id}`);
    tell(player);
    return 0;
  };
  const thank = (): number => {
    const guest = guestOf(player);
    if (guest.battles < BATTLES) return EmClanRet.emDailyClanBossAllCount;
    if (guest.isThanked) return EmClanRet.emDailyClanBossGetDiamond;
    guest.isThanked = true;
    player.send('28.43', { infos: player.gain(THANKS) });
    tell(player);
    return 0;
  };
  return {
    opensWith: 208, // 轮值首领
    login: () => tell(player),
    newDay: () => tell(player),
    passes: goOn,
    '6.146': ({ operate }) => {
      const guild = guilds.of(player);
      if (!guild) tellRet(player, EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER);
      else if (operate === Operate.FIGHT) tellRet(player, fight(guild));
      else if (operate === Operate.RESERVE) tellRet(player, reserve());
      else if (operate === Operate.THANKS) tellRet(player, thank());
    },
    '16.1': ({ _type }) => {
      if (_type === Ranking.GUILDS)
        player.send('16.2', {
          retmsgValid: true,
          _type,
          info: houses().map(({ damage, guests, guild }, i) => ({
            rank: i + 1,
            guid: guild.id,
            dwValue: damage,
            clanname: guild.name,
            clanid: guild.id,
            playerNum: guests.length,
          })),
        });
      if (_type === Ranking.MEMBERS)
        player.send('16.2', {
          retmsgValid: true,
          _type,
          info: members()
            .slice(0, 50)
            .map(({ damage, guild, person }, i) => ({
              rank: i + 1,
              guid: person.id,
              szName: person.name,
              dwValue: damage,
              dwLevel: person.level,
              headId: lookOf(player, person),
              headFrameId: person.frame,
              clanname: guild?.name,
              clanid: guild?.id,
            })),
        });
    },
  };
});
