import type { Person } from '../Player';
import { robotSeen } from '../players/robotSeen';
import type { Guild, Member } from './Guild';
import { GuildNews, Position } from './Guild';
import type { Guilds } from './Guilds';

const NAMES = ['听雨宗', '折柳门', '渡舟阁', '半盏楼', '晚钟堂', '白鹭洲', '松烟斋', '归云观'];
/** Of a hundred robots; the rest are those who look for a guild. */
const MEMBERS = [17, 14, 12, 10, 9, 8, 7, 5];
const ALL = 100;
const DAY = 86400;
/** Seconds that a robot thinks about an application. */
const THINKS = 6;
/** Seconds between two robots who come to a guild of players, for each member that it has. */
const COMES = 12;
/** Places of such a guild that they leave to players, unless they were called. */
const KEPT = 6;
/** How many come at once after a call for members, and the seconds between them. */
const CALLED = 2;
const HURRY = 20;
const GIFT = { funds: 20, contribution: 20, activity: 25 };
/** Funds that guilds of their own gain besides, for each member and day: they grow like those in which all play. */
const GROWTH = 50;

/** Robots found guilds, let players in, come to theirs, and look in once a day. */
export class GuildRobots {
  /** The day of each one's last visit. */
  private readonly _visited = new Map<string, number>();
  /** By guild of players, when a robot last came. */
  private readonly _came = new Map<Guild, number>();
  /** Each asks a guild once. */
  private readonly _asked = new Set<string>();
  /** How many a guild's calls still bring. */
  private readonly _called = new Map<Guild, number>();
  /** Those that robots have founded, the largest first. */
  private readonly _own: readonly Guild[];
  /** The server's robots when some last came to these guilds, and its day when these last grew. */
  private _spread: readonly Person[] = [];
  private _grown = 1;

  constructor(private readonly _guilds: Guilds) {
    const { robots, serverDay, today } = _guilds.world;
    const opened = _guilds.world.beginOf(today - serverDay + 1);
    const notices = _guilds.world.table('mydb_clan_tbl_utf8')[0]['公会宣言|s'].split('|');
    this._own = robots
      .slice(0, NAMES.length)
      .map((master, i) => _guilds.found(master, NAMES[i], notices[i % notices.length], opened));
    for (const [i, guild] of this._own.entries()) guild.rule = { asks: i % 2 === 0, level: 0, power: 0 };
    this._spreadOut();
    this._grow();
    for (const guild of this._own) guild.events = [];
  }

  goOn(): void {
    if (this._spread !== this._guilds.world.robots) this._spreadOut();
    this._grow();
    for (const guild of this._guilds.all.values()) {
      this._visit(guild);
      const master = guild.master?.id ?? 0;
      if (this._guilds.isRobot(master)) this._answer(guild, [...guild.applicants.keys()]);
      else if (this._guilds.isAround(master)) this._come(guild);
      // Nobody is left to answer players: the first of them will lead it.
      else
        this._answer(
          guild,
          [...guild.applicants.keys()].filter((id) => !this._guilds.isRobot(id)),
        );
    }
  }

  /** After a call, some come who have asked before. */
  hear(guild: Guild): void {
    this._called.set(guild, (this._called.get(guild) ?? 0) + CALLED);
    for (const { id } of this._guilds.world.robots) this._asked.delete(`${guild.id} ${id}`);
  }

  /** Whoever is new to the server goes to the guilds of robots, until these have their share. */
  private _spreadOut(): void {
    const { robots } = this._guilds.world;
    this._spread = robots;
    const left = robots.filter((robot) => !this._guilds.of(robot));
    for (const [i, guild] of this._own.entries()) {
      if (!this._isOwn(guild)) continue;
      const most = Math.min(this._guilds.room(guild), Math.round((MEMBERS[i] * robots.length) / ALL));
      // Strong ones and weak ones mix.
      for (let n = guild.members.size; n < most && left.length; n++) {
        const position = n <= 2 ? Position.VICE : Position.MEMBER;
        this._guilds.admit(guild, left.splice((n * 13) % left.length, 1)[0], position);
      }
    }
  }

  /** Also while no player was there. */
  private _grow(): void {
    const { serverDay } = this._guilds.world;
    const days = serverDay - this._grown;
    this._grown = serverDay;
    for (const guild of days > 0 ? this._own : [])
      if (this._isOwn(guild)) this._guilds.addFunds(guild, days * GROWTH * guild.members.size);
  }

  private _isOwn({ master }: Guild): boolean {
    return !!master && this._guilds.isRobot(master.id);
  }

  private _visit(guild: Guild): void {
    const { now, today } = this._guilds.world;
    const begin = this._guilds.world.beginOf(today);
    const isOwn = this._isOwn(guild);
    const dueOf = ({ id }: Member): number => begin + ((Number(id) * 7919) % DAY);
    const waiting = [...guild.members.values()].filter(
      (member) => now >= dueOf(member) && this._visited.get(member.id) !== today && this._guilds.isRobot(member.id),
    );
    // No player may have been there to see them: each came at a time of its own.
    for (const member of waiting.sort((a, b) => dueOf(a) - dueOf(b))) {
      const robot = this._guilds.person(member.id)!;
      const due = dueOf(member);
      this._visited.set(member.id, today);
      // Guilds of robots are older than any player.
      const at = isOwn ? due : Math.max(due, member.joined);
      this._donate(guild, member, robot, at);
      for (const visit of this._guilds.visits.values()) visit(guild, member, robot, at);
      this._guilds.refresh(guild);
    }
  }

  private _donate(guild: Guild, member: Member, robot: Person, at: number): void {
    guild.contribute(member, GIFT.contribution, this._guilds.world.today);
    this._guilds.addFunds(guild, GIFT.funds);
    this._guilds.addActivity(guild, GIFT.activity);
    this._guilds.record(guild, robot, GuildNews.DONATED, '捐了灵贝', at);
  }

  private _answer(guild: Guild, applicants: readonly string[]): void {
    const { now } = this._guilds.world;
    const master = this._guilds.person(guild.master!.id)!;
    for (const id of applicants)
      if (now - guild.applicants.get(id)! >= THINKS) this._guilds.applications.decide(master, id, true);
  }

  private _come(guild: Guild): void {
    const { now, robots } = this._guilds.world;
    const last = this._came.get(guild) ?? guild.founded;
    const called = this._called.get(guild) ?? 0;
    if (!called && guild.members.size >= this._guilds.room(guild) - KEPT) return;
    if (now - last < (called ? HURRY : COMES * guild.members.size)) return;
    this._called.set(guild, Math.max(0, called - 1));
    this._came.set(guild, now);
    const isFree = (one: Person): boolean => !this._guilds.of(one) && robotSeen(one.id, now) >= now;
    const robot = robots.find((one) => isFree(one) && !this._asked.has(`${guild.id} ${one.id}`));
    if (!robot) return;
    this._asked.add(`${guild.id} ${robot.id}`);
    this._guilds.applications.apply(robot, guild.id);
  }
}
