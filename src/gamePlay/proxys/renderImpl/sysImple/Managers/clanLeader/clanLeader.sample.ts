import type { Guild, Person, Player } from '#sample';
import { clockOf, guildsOf, hostsOf, lookOf, sample, tellRet, weekdayOf } from '#sample';
import { BATTLES, Ranking, THANKS } from './leaderRules';

/** Its row in the calendar of guilds. */
const CALENDAR = 208;
const Operate = { FIGHT: 0, RESERVE: 1, THANKS: 2 };
const Ret = {
  NO_MEMBER: 24,
  CLOSED: 100,
  NONE_LEFT: 101,
  RESERVED: 102,
  TOO_LATE: 103,
  CAME_LATE: 104,
  BATTLES_LEFT: 105,
  THANKED: 106,
};
/** What a robot does to the chieftain for each point of its power. */
const FORCE = 3;
/** Seconds between two robots of a guild. */
const PACE = 45;

interface Guest {
  readonly person: Person;
  readonly guild: Guild;
  damage: number;
  last: number;
  battles: number;
  isThanked: boolean;
}
/** One evening. */
interface Feast {
  readonly day: number;
  readonly guests: Map<string, Guest>;
  readonly reserved: Set<string>;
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
    house.feast = { day: player.today, guests: new Map(), reserved: new Set(), robots: 0, isPaid: false };
    // Nobody was there any more when it ended.
    if (last && !last.isPaid) pay(last);
    // Until midnight the thanks wait for a tap.
    for (const { battles, isThanked, person } of last?.guests.values() ?? [])
      if (battles >= BATTLES && !isThanked) guilds.reward(person.id, THANKS, '昨晚你待客三回，谢礼忘了拿，都在这里。');
    return house.feast;
  };
  const second = () => player.now - player.beginOf(player.today);
  const isOpen = () => second() >= from && second() < until;
  const guestOf = (person: Person, guild: Guild): Guest => {
    const { guests } = feast();
    const own = guests.get(`${person.id}`);
    if (own?.guild === guild) return own;
    const { battles = 0, isThanked = false } = own ?? {};
    const guest = { person, guild, damage: 0, last: 0, battles, isThanked };
    guests.set(`${person.id}`, guest);
    return guest;
  };
  const ofGuild = (guild: Guild, { guests } = feast()): Guest[] =>
    [...guests.values()].filter((guest) => guest.guild === guild && guest.damage > 0);
  const total = (guests: readonly Guest[]): number => guests.reduce((sum, { damage }) => sum + damage, 0);
  const tell = (to: Player) => {
    const guild = guilds.of(to);
    const { battles = 0, damage = 0, isThanked = false, last = 0 } = feast().guests.get(`${to.id}`) ?? {};
    const all = guild ? ofGuild(guild) : [];
    const now = second();
    to.send('6.145', {
      totalDamage: damage,
      isReversed: feast().reserved.has(`${to.id}`),
      challengeCount: battles,
      startSec: now < from ? from - now : now < until ? until - now : 86_400 - now + from,
      isOpen: isOpen(),
      totalClanDamage: total(all),
      totalClanJoin: all.length,
      playerSingleTimeDamage: last,
      isget: isThanked,
    });
  };
  const members = ({ guests } = feast()) =>
    [...guests.values()].filter(({ damage }) => damage > 0).sort((a, b) => b.damage - a.damage);
  const houses = (of = feast()) =>
    [...guilds.all.values()]
      .map((guild) => ({ guild, guests: ofGuild(guild, of) }))
      .map((each) => ({ ...each, damage: total(each.guests) }))
      .filter(({ damage }) => damage > 0)
      .sort((a, b) => b.damage - a.damage);
  const strike = (guest: Guest, damage: number) => {
    guest.battles++;
    hostsOf(guest.guild, player.today).add(`${guest.person.id}`);
    guest.last = damage;
    guest.damage += damage;
  };
  const pay = (over: Feast) => {
    over.isPaid = true;
    const prizeAt = (type: number, place: number): string =>
      prizes.find((row) => row['榜类型|d'] === type && row['排行榜排名|d'] >= place)?.['排行奖励|s'] ?? '';
    for (const [i, { guests }] of houses(over).entries())
      for (const { person } of guests)
        guilds.reward(person.id, prizeAt(Ranking.GUILDS, i + 1), `首领走了。今晚待客，宗门排第${i + 1}。`);
    for (const [i, { person }] of members(over).entries())
      guilds.reward(person.id, prizeAt(Ranking.MEMBERS, i + 1), `首领走了。今晚待客，你排第${i + 1}。`);
  };
  guilds.topics.set('chieftain', () => {
    if (isOpen()) return '首领已经登门了，还没打招呼的快去';
    return second() < from ? `今晚${clockOf(from)}敲钟迎客，记得回来` : '';
  });
  let known = false;
  let home: Guild | undefined;
  const goOn = () => {
    const { robots } = feast();
    if (isOpen() && player.now - robots >= PACE) {
      feast().robots = player.now;
      for (const guild of guilds.all.values()) {
        const next = [...guild.members.keys()].find((id) => guilds.isRobot(id) && !feast().guests.has(id));
        const robot = next && guilds.person(next);
        if (robot) strike(guestOf(robot, guild), Math.round(robot.power * FORCE));
      }
    }
    if (second() >= until && !feast().isPaid) pay(feast());
    if (isOpen() === known && guilds.of(player) === home) return;
    known = isOpen();
    home = guilds.of(player);
    tell(player);
  };
  const fight = (guild: Guild): number => {
    if (!isOpen()) return Ret.CLOSED;
    if (guild.founded > player.beginOf(player.today) + from) return Ret.CAME_LATE;
    const guest = guestOf(player, guild);
    if (guest.battles >= BATTLES) return Ret.NONE_LEFT;
    const chieftain = chieftains.find((row) => row['周几开启|s'] === `${weekdayOf(player.today)}`);
    if (!chieftain) return Ret.CLOSED;
    const { harm, record } = player.battle({ insid: chieftain['副本编号|d'], statuses: [[chieftain['BUFF|d'], 1]] });
    strike(guest, harm);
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
    if (second() >= from) return Ret.TOO_LATE;
    if (feast().reserved.has(`${player.id}`)) return Ret.RESERVED;
    feast().reserved.add(`${player.id}`);
    tell(player);
    return 0;
  };
  const thank = (guild: Guild): number => {
    const guest = guestOf(player, guild);
    if (guest.battles < BATTLES) return Ret.BATTLES_LEFT;
    if (guest.isThanked) return Ret.THANKED;
    guest.isThanked = true;
    player.send('28.43', { infos: player.gain(THANKS) });
    tell(player);
    return 0;
  };
  return {
    login: () => tell(player),
    newDay: () => tell(player),
    passes: goOn,
    '6.146': ({ operate }) => {
      const guild = guilds.of(player);
      if (!guild) tellRet(player, Ret.NO_MEMBER);
      else if (operate === Operate.FIGHT) tellRet(player, fight(guild));
      else if (operate === Operate.RESERVE) tellRet(player, reserve());
      else if (operate === Operate.THANKS) tellRet(player, thank(guild));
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
              clanname: guild.name,
              clanid: guild.id,
            })),
        });
    },
  };
});
