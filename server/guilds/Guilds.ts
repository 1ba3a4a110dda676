import type { Int64 } from '#netData';
import { typedText } from '#src/game/orv/render/sysTools/utils/escapeText';
import { EmClanRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/EmClanRet';
import { weekOf } from '../game/calendar';
import { IDS, zoneOf } from '../game/robots';
import type { Person, Player } from '../Player';
import { plain, postOf } from '../players/Post';
import { robotSeen } from '../players/robotSeen';
import { Applications } from './Applications';
import type { JoinRule, Member } from './Guild';
import { Guild, GuildNews, Position } from './Guild';
import { GuildRobots } from './GuildRobots';
import { tellGuild, tellLeft, tellMembership } from './messages';
import { noticeOf } from './noticeOf';

const EXPELLED_A_DAY = 5;
const MOST_VICES = 196; // 副宗主人数上限
/** Seconds without a master after which the guild has another one. */
const ABSENCE = 7 * 86_400;

/** What guilds ask of the server, whoever comes first. */
type World = Pick<
  Player,
  'beginOf' | 'id' | 'now' | 'players' | 'robots' | 'row' | 'serverDay' | 'setting' | 'table' | 'today'
>;

/** What is written to a member whose position has changed, after the name of the master. */
const offers: Readonly<Record<number, string>> = {
  [Position.MASTER]: '把宗门交到了你手里。{br}从今天起，你是宗主。',
  [Position.VICE]: '请你做副宗主。{br}入宗的名帖、宗门的秘境，往后也由你照看。',
  [Position.MEMBER]: '请你歇一歇，副宗主的事先放下。{br}这些日子辛苦了。',
};

/** At that server second, which may lie before the player came. */
type Visit = (guild: Guild, member: Member, person: Person, at: number) => void;
/** What a member could say of something that goes on in the guild; empty when nothing does. */
type Topic = (guild: Guild) => string;
type Parting = (guild: Guild, id: Int64) => void;

/** All guilds of the server. What players ask for is answered with an `EmClanRet`, 0 when there is nothing to say. */
export class Guilds {
  readonly all = new Map<number, Guild>();
  /** What robots do in their guild once a day. Features name theirs. */
  readonly visits = new Map<string, Visit>();
  /** What robots talk about in the guild's channel. Features name theirs. */
  readonly topics = new Map<string, Topic>();
  /** What becomes of things that a member leaves behind, whoever ends the membership. Features name theirs. */
  readonly partings = new Map<string, Parting>();
  /** Until when members help somebody on the road, by id. */
  readonly helping = new Map<string, number>();
  readonly applications = new Applications(this);
  private readonly _homes = new Map<string, Guild>();
  /** By their ids, and the list that they stand in. */
  private _robots: readonly [readonly Person[], ReadonlyMap<string, Person>] = [[], new Map()];
  private readonly _lastSeen = new Map<string, number>();
  private readonly _life: GuildRobots;
  private _nextId: number;
  private _moved = 0;
  private _week = 0;

  constructor(readonly world: World) {
    // Guilds carry the number of their server.
    this._nextId = zoneOf(world) * IDS + 1;
    this._life = new GuildRobots(this);
  }

  // --- Who is who
  of({ id }: Pick<Person, 'id'>): Guild | undefined {
    return this._homes.get(`${id}`);
  }

  player(id: Int64): Player | undefined {
    return this.world.players.find((player) => `${player.id}` === `${id}`);
  }

  person(id: Int64): Person | undefined {
    return this._robot(id) ?? this.player(id);
  }

  isRobot(id: Int64): boolean {
    return !!this._robot(id);
  }

  /** The players among the members who are there. */
  present(guild: Guild): Player[] {
    return this.world.players.filter((player) => player.isOnline && guild.member(player.id));
  }

  /** When somebody was last there; now for those who still are. */
  lastSeen(id: Int64): number {
    if (this.isRobot(id)) return robotSeen(id, this.world.now);
    return this.player(id)?.isOnline ? this.world.now : (this._lastSeen.get(`${id}`) ?? this.world.now);
  }

  /** False once somebody has stayed away for long. */
  isAround(id: Int64): boolean {
    return this.world.now - this.lastSeen(id) < ABSENCE;
  }

  rowOf(level: number) {
    return this.world.row('mydb_clanlevel_tbl', level);
  }

  room(guild: Guild): number {
    return this.rowOf(guild.level)?.['行会人数上限|d'] ?? 0;
  }

  powerOf(guild: Guild): number {
    return Array.from(guild.members.keys(), (id) => this.person(id)?.power ?? 0).reduce((sum, power) => sum + power, 0);
  }

  /** The strongest first. */
  get ranking(): Guild[] {
    const powers = new Map([...this.all.values()].map((guild) => [guild, this.powerOf(guild)]));
    return [...powers.keys()].sort((a, b) => powers.get(b)! - powers.get(a)!);
  }

  // --- Time
  /** Whoever comes first in a second moves all guilds on. */
  goOn(): void {
    const { now, players, today } = this.world;
    if (now === this._moved) return;
    this._moved = now;
    for (const { id, isOnline } of players) if (isOnline) this._lastSeen.set(`${id}`, now);
    if (weekOf(today) !== this._week) {
      this._week = weekOf(today);
      for (const guild of this.all.values()) guild.weekActivity = 0;
    }
    for (const guild of this.all.values()) this._replaceMaster(guild);
    this._life.goOn();
  }

  /** By mail: many are not there. Robots read nothing. */
  write(id: Int64, title: string, text: string, items = ''): void {
    const to = this.player(id);
    if (to) postOf(to).send(to, { title, text, items });
  }

  /** Nobody is told that they get nothing. */
  reward(id: Int64, items: string, title: string, text: string): void {
    if (items) this.write(id, title, text, items);
  }

  // --- Coming and going
  found(master: Person, name: string, notice: string, founded = this.world.now): Guild {
    const guild = new Guild(this._nextId++, name, notice, founded);
    this.all.set(guild.id, guild);
    this.admit(guild, master, Position.MASTER);
    return guild;
  }

  isTaken(name: string): boolean {
    return [...this.all.values()].some((guild) => guild.name === name);
  }

  /** Somebody is gone for good. */
  forget(person: Person): void {
    this.leave(person);
    this.applications.end(person.id);
  }

  admit(guild: Guild, person: Person, position: number = Position.MEMBER): void {
    this.applications.end(person.id);
    guild.join(person.id, this.world.now, position);
    this._homes.set(`${person.id}`, guild);
    this._weigh(person.id);
    this.record(guild, person, GuildNews.JOINED, position === Position.MASTER ? '立起了山门' : '走进了山门');
    this.refresh(guild);
  }

  /** The master's place goes to the player next in rank, to a robot only without players; with the last member the guild ends. */
  leave(person: Person): number {
    const guild = this.of(person);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    const wasMaster = guild.member(person.id)!.position === Position.MASTER;
    this._remove(guild, person.id);
    if (!guild.members.size) {
      this._end(guild);
      return 0;
    }
    this.record(guild, person, GuildNews.LEFT, '下山去了');
    if (wasMaster) {
      const [next] = this._heirsOf(guild);
      next.position = Position.MASTER;
      this.write(
        next.id,
        '你成了宗主',
        `${plain(person.name)}下山去了，${plain(guild.name)}交到了你手里。{br}从今天起，你是宗主。`,
      );
    }
    this.refresh(guild);
    // Whoever has come by a position also answers applicants.
    this.applications.tell(guild);
    return 0;
  }

  expel(officer: Person, id: Int64): number {
    const guild = this.of(officer);
    const own = guild?.member(officer.id);
    const other = guild?.member(id);
    const { today } = this.world;
    if (!guild || !own) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    if (own === other) return EmClanRet.EmClanRet_EC_CANT_KICK_OUT_SELF;
    if (!other) return EmClanRet.EmClanRet_EC_TAR_NOT_CLAN_MEMBER;
    if (own.position <= other.position) return EmClanRet.EmClanRet_EC_CANT_KICK_OUT_POWER;
    if (guild.expelled.day !== today) guild.expelled = { day: today, count: 0 };
    if (guild.expelled.count >= EXPELLED_A_DAY) return EmClanRet.EmClanRet_EC_KICKTIMES_LIMIT;
    guild.expelled.count++;
    this._remove(guild, id);
    const person = this.person(id);
    if (person) this.record(guild, person, GuildNews.LEFT, '离开了山门');
    this.write(
      id,
      '你离开了宗门',
      `${plain(officer.name)}请你离开了${plain(guild.name)}。{br}路还长，别处也有亮着的灯。`,
    );
    this.refresh(guild);
    return 0;
  }

  /** Only one that nobody else plays in: others are handed over, and stay. */
  dissolve(master: Person): number {
    const guild = this.of(master);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    if (guild.member(master.id)!.position !== Position.MASTER) return EmClanRet.EmClanRet_EC_DISPOSE_POWER;
    const others = [...guild.members.keys()].filter((id) => id !== `${master.id}` && !this.isRobot(id));
    if (others.length) return EmClanRet.EmClanRet_EC_DISPOSE_POWER;
    this._end(guild);
    for (const id of [...guild.members.keys()]) this._remove(guild, id);
    return 0;
  }

  // --- What officers do
  /** A master who makes another one becomes a vice master, or a member when there is no room. */
  promote(officer: Person, id: Int64, position: number): number {
    const guild = this.of(officer);
    const own = guild?.member(officer.id);
    const other = guild?.member(id);
    if (!guild || !own) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    if (own === other) return EmClanRet.EmClanRet_EC_CANT_CHANGE_PWOER_SELF;
    if (!other) return EmClanRet.EmClanRet_EC_TAR_NOT_CLAN_MEMBER;
    const isKnown = Object.values<number>(Position).includes(position);
    if (own.position !== Position.MASTER || !isKnown) return EmClanRet.EmClanRet_EC_CANT_CHANGE_PWOER;
    if (other.position === position) return EmClanRet.EmClanRet_EC_CANT_CHANGE_PWOER_IS;
    const hasRoom = guild.vices < this.world.setting(MOST_VICES);
    if (position === Position.VICE && !hasRoom) return EmClanRet.EmClanRet_EC_CANT_CHANGE_PWOER_FULL;
    if (position === Position.MASTER) this._crown(guild, other);
    else other.position = position;
    this.write(id, '宗门职位有变', `${plain(officer.name)}${offers[position]}`);
    this.refresh(guild);
    this.applications.tell(guild);
    return EmClanRet.EmClanRet_EC_CHANGE_POWER_SUCC;
  }

  changeNotice(officer: Player, typed: string): number {
    const guild = this.of(officer);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    if (!guild.member(officer.id)!.position) return EmClanRet.EmClanRet_EC_NOTICE_POWER;
    const notice = noticeOf(officer, typedText(typed));
    if (typeof notice === 'number') return notice;
    guild.notice = notice;
    this.refresh(guild);
    return EmClanRet.EmClanRet_EC_NOTICE_SUCC;
  }

  changeRule(officer: Person, rule: JoinRule): number {
    const guild = this.of(officer);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    if (!guild.member(officer.id)!.position) return EmClanRet.EmClanRet_EC_ADD_MEMBER_POWER;
    guild.rule = rule;
    this.refresh(guild);
    return EmClanRet.EmClanRet_EC_CHANGE_ENTER_LIMIT;
  }

  /** Those who look for a guild hear of this one. */
  call(guild: Guild): void {
    this._life.hear(guild);
  }

  // --- Growing
  addFunds(guild: Guild, amount: number): void {
    guild.funds += amount;
    const needed = (): number => this.rowOf(guild.level + 1)?.['升级所需行会资金|d'] ?? Number.POSITIVE_INFINITY;
    const { level } = guild;
    while (guild.funds >= needed()) guild.level++;
    if (guild.level > level) for (const player of this.present(guild)) tellRet(player, EmClanRet.EmClanRet_EC_LEVEL_UP);
  }

  /** Full stores take no more. */
  addActivity(guild: Guild, points: number): void {
    guild.activity = Math.min(guild.activity + points, this.rowOf(guild.level)?.['活跃上限|d'] ?? 0);
    guild.weekActivity += points;
  }

  record(guild: Guild, person: Person, type: number, text: string, at = this.world.now): void {
    guild.tell(type, person, text, at);
  }

  /** Tells all who are there how the guild stands, and what they are in it. */
  refresh(guild: Guild): void {
    for (const player of this.present(guild)) {
      tellMembership(this, player);
      tellGuild(this, player);
    }
  }

  private _robot(id: Int64): Person | undefined {
    const { robots } = this.world;
    if (this._robots[0] !== robots) this._robots = [robots, new Map(robots.map((robot) => [`${robot.id}`, robot]))];
    return this._robots[1].get(`${id}`);
  }

  /** Players before robots, and then by rank. */
  private _heirsOf(guild: Guild): Member[] {
    return [...guild.members.values()].sort(
      (a, b) => Number(this.isRobot(a.id)) - Number(this.isRobot(b.id)) || b.position - a.position || b.total - a.total,
    );
  }

  /** The master before becomes a vice master, or a member when there is no room. */
  private _crown(guild: Guild, next: Member): void {
    const { master } = guild;
    next.position = Position.MASTER;
    if (master) master.position = guild.vices < this.world.setting(MOST_VICES) ? Position.VICE : Position.MEMBER;
  }

  /** A master who doesn't come any more makes room for a player who does: applicants would wait for ever. */
  private _replaceMaster(guild: Guild): void {
    const { master } = guild;
    if (!master || this.isAround(master.id)) return;
    const next = this._heirsOf(guild).find(({ id }) => !this.isRobot(id) && this.isAround(id));
    if (!next) return;
    this._crown(guild, next);
    const [name, old, heir] = [guild.name, ...[master, next].map(({ id }) => this.person(id)?.name ?? '')].map(plain);
    this.write(next.id, '你成了宗主', `${old}许久没有回来，${name}交到了你手里。{br}从今天起，你是宗主。`);
    this.write(master.id, '宗主换了人', `你许久没有回来，${name}先交给了${heir}。{br}灯还留着，回来坐。`);
    this.refresh(guild);
    this.applications.tell(guild);
  }

  /** Those who wait for its answer hear that none will come. */
  private _end(guild: Guild): void {
    this.all.delete(guild.id);
    this.applications.refuseAll(guild);
  }

  private _remove(guild: Guild, id: Int64): void {
    for (const part of this.partings.values()) part(guild, id);
    guild.members.delete(`${id}`);
    this._homes.delete(`${id}`);
    const player = this.player(id);
    if (player) tellLeft(player);
    this._weigh(id);
  }

  /** Line-ups count what heroes have from the guild. */
  private _weigh(id: Int64): void {
    const player = this.player(id);
    for (const [type, { infos }] of player?.teams.entries() ?? []) if (infos.length) player!.updateTeam(type, {});
  }
}

/** A result of the guild, whatever was asked. */
export function tellRet(player: Player, code: number): void {
  if (code) player.result('6.1', code);
}

/** The guilds of the player's server. */
export const guildsOf = (player: Player): Guilds => player.shared('guilds', () => new Guilds(player));

/** Those of each server that is played on. */
export const guildsEverywhere = ({ everywhere }: Player): readonly Guilds[] => [
  ...new Set(everywhere.players.map(guildsOf)),
];

/** Where somebody is at home, on whichever server. */
export const homeOf = (player: Player, person: Pick<Person, 'id'>): Guild | undefined =>
  guildsEverywhere(player)
    .map((guilds) => guilds.of(person))
    .find((guild) => guild);
