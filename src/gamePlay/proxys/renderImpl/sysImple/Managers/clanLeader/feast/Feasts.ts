import type { Guild, Person, Player } from '#sample';
import { clockOf, guildsOf, hostsOf, isGone, isLateFor } from '#sample';
import { BATTLES, Ranking, THANKS } from '../leaderRules';

/** Its row in the calendar of guilds. */
const CALENDAR = 208;
/** What a robot does to the chieftain for each point of its power. */
const FORCE = 3;
/** Seconds between two robots of a guild: those of the largest come all evening. */
const PACE = 300;

interface Guest {
  readonly person: Person;
  /** By the guild for which it was done: some change theirs in the middle of the evening. */
  readonly damages: Map<Guild, number>;
  /** The first one for which they came. Who joined it after the chieftain had come has none tonight. */
  home?: Guild;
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

export const total = (damages: Iterable<number>): number => [...damages].reduce((sum, damage) => sum + damage, 0);

/** The evenings on which guilds receive the chieftain, and who has done how much. */
export class Feasts {
  private readonly _guilds = guildsOf(this._player);
  private readonly _prizes = this._player.table('mydb_paihangbangjiangli_tbl');
  private readonly _hours = this._player.row('mydb_guildhuodong_tbl', CALENDAR)!['活动时间|s'].split('|').map(Number);
  readonly from = this._hours[0];
  readonly until = this._hours[1];
  private readonly _house = this._player.shared<{ feast: Feast | null }>('chieftain', () => ({ feast: null }));

  constructor(private readonly _player: Player) {}

  /** Tonight's; when a new one begins, the last is over for good. */
  tonight(): Feast {
    const player = this._player;
    const last = this._house.feast;
    if (last?.day === player.today) return last;
    // The first ones wait at the door.
    const robots = player.beginOf(player.today) + this.from - PACE;
    this._house.feast = { day: player.today, guests: new Map(), reserved: new Set(), robots, isPaid: false };
    // Nobody was there any more when it ended.
    if (last && !last.isPaid) this.end(last);
    // Until midnight the thanks wait for a tap.
    for (const { battles, isThanked, person } of last?.guests.values() ?? [])
      if (battles >= BATTLES && !isThanked)
        this._guilds.reward(person.id, THANKS, '待客谢礼', '昨晚你待客三回，谢礼忘了拿，都在这里。');
    return this._house.feast;
  }

  /** Of the day. */
  get second(): number {
    return this._player.now - this._player.beginOf(this._player.today);
  }

  get isOpen(): boolean {
    return this.second >= this.from && this.second < this.until;
  }

  /** A guild that was founded after the chieftain had come is visited the next day. */
  isLate(guild: Guild): boolean {
    return isLateFor(this._player, guild);
  }

  guestOf(person: Person, { guests } = this.tonight()): Guest {
    const known = guests.get(`${person.id}`);
    if (known) return known;
    const guest = { person, damages: new Map(), last: 0, battles: 0, isThanked: false };
    guests.set(`${person.id}`, guest);
    return guest;
  }

  ofGuild(guild: Guild, { guests } = this.tonight()) {
    return [...guests.values()].flatMap(({ damages, person }) => {
      const damage = damages.get(guild) ?? 0;
      return damage > 0 ? [{ person, damage }] : [];
    });
  }

  members({ guests } = this.tonight()) {
    return Array.from(guests.values(), ({ damages, person }) => ({
      person,
      damage: total(damages.values()),
      guild: [...damages.keys()].at(-1),
    }))
      .filter(({ damage, person }) => damage > 0 && !isGone(person))
      .sort((a, b) => b.damage - a.damage);
  }

  houses(of = this.tonight()) {
    return [...this._guilds.all.values()]
      .map((guild) => ({ guild, guests: this.ofGuild(guild, of) }))
      .map((each) => ({ ...each, damage: total(each.guests.map(({ damage }) => damage)) }))
      .filter(({ damage }) => damage > 0)
      .sort((a, b) => b.damage - a.damage);
  }

  strike(person: Person, guild: Guild, damage: number, at = this.tonight()): void {
    const guest = this.guestOf(person, at);
    // Who helps another guild as well has a part in the auction and the prize of the first.
    const wasThere = (guild.member(person.id)?.joined ?? 0) <= this._player.beginOf(at.day) + this.from;
    if (!guest.battles && wasThere) {
      guest.home = guild;
      hostsOf(guild, at.day).add(`${person.id}`);
    }
    guest.battles++;
    guest.last = damage;
    guest.damages.set(guild, (guest.damages.get(guild) ?? 0) + damage);
  }

  /** One robot of each guild at a time. */
  robotsFight(at: Feast, till: number): void {
    for (; at.robots + PACE <= till; at.robots += PACE)
      for (const guild of this._guilds.all.values()) {
        const next = [...guild.members.keys()].find((id) => this._guilds.isRobot(id) && !at.guests.has(id));
        const robot = next && this._guilds.person(next);
        if (robot) this.strike(robot, guild, Math.round(robot.power * FORCE), at);
      }
  }

  end(over: Feast): void {
    this.robotsFight(over, this._player.beginOf(over.day) + this.until);
    this._pay(over);
  }

  /** What robots say about it in the talk of a guild. */
  topic(): string {
    if (this.isOpen) return '首领已经登门了，还没打招呼的快去';
    return this.second < this.from ? `今晚${clockOf(this.from)}敲钟迎客，记得回来` : '';
  }

  private _pay(over: Feast): void {
    over.isPaid = true;
    const prizeAt = (type: number, place: number): string =>
      this._prizes.find((row) => row['榜类型|d'] === type && row['排行榜排名|d'] >= place)?.['排行奖励|s'] ?? '';
    for (const [i, { guests, guild }] of this.houses(over).entries())
      for (const { person } of guests) {
        if (this.guestOf(person, over).home !== guild) continue;
        this._guilds.reward(
          person.id,
          prizeAt(Ranking.GUILDS, i + 1),
          '待客排名奖励',
          `首领走了。今晚待客，宗门排第${i + 1}名。`,
        );
      }
    for (const [i, { person }] of this.members(over).entries())
      this._guilds.reward(
        person.id,
        prizeAt(Ranking.MEMBERS, i + 1),
        '待客排名奖励',
        `首领走了。今晚待客，你排第${i + 1}名。`,
      );
  }
}
