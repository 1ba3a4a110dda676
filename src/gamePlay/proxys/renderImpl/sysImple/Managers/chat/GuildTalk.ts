import type { Guild, GuildEvent, Guilds, Player } from '#sample';
import { GuildNews, oneOf, plain, randomBelow } from '#sample';
import type { ChatRoom, Said } from './ChatRoom';
import { said } from './ChatRoom';
import { ChatType } from './ChatType';
import { GREETINGS, GUILD_SAYINGS } from './robotTalk';

/** Lines of players and of the guild that are kept for members who are away. */
const KEPT = 40;
/** The same for lines of robots. */
const KEPT_CHATTER = 15;
/** Seconds until robots say something by themselves, at least. */
const PAUSE = 70;
/** Up to so many more. */
const MORE_PAUSE = 110;
/** Seconds until somebody greets a newcomer. */
const GREETS = 6;
/** They have talked now and then while no player was there: seconds between those lines. */
const QUIET = 2700;
const MOST_MISSED = 4;
/** A text comes again after so many others. */
const LATELY = 8;
/** One in so many lines is small talk; the others are about what goes on. */
const SMALL_TALK = 3;

/** What the channel tells by itself: who comes, red bags, and what was beaten. */
const TOLD: readonly number[] = [GuildNews.JOINED, GuildNews.RED_BAG, GuildNews.BOSS, GuildNews.REALM];

/** What is said in one guild. */
export class GuildTalk {
  lines: readonly Said[] = [];
  /** Those of robots. */
  private readonly _chatter: Said[] = [];
  private _next: number;
  /** The last event that is known. */
  private _heard: GuildEvent | undefined;
  /** Who has just come, and isn't greeted yet. */
  private _guest = '';

  private constructor(now: number) {
    this._next = now + PAUSE;
  }

  static of(guild: Guild, now: number): GuildTalk {
    return guild.state('talk', () => new GuildTalk(now));
  }

  keep(line: Said): void {
    this.lines = [...this.lines, line];
    if (this.lines.length - this._chatter.length > KEPT)
      this._drop(this.lines.find((each) => !this._chatter.includes(each)));
  }

  private _keepChatter(line: Said): void {
    this._chatter.push(line);
    this.lines = [...this.lines, line];
    if (this._chatter.length > KEPT_CHATTER) this._drop(this._chatter.shift());
  }

  private _drop(line: Said | undefined): void {
    this.lines = this.lines.filter((each) => each !== line);
  }

  /** A member comes: what was said since the last line is there, too. */
  catchUp(player: Player, guilds: Guilds, guild: Guild, room: ChatRoom): void {
    const earliest = player.now - MOST_MISSED * QUIET;
    // Guilds of robots were there before all players.
    const begun = guilds.isRobot(guild.master?.id ?? 0) ? earliest : guild.founded;
    const from = Math.max(this.lines.at(-1)?.dwSendTime ?? begun, earliest);
    this._tellNews(guilds, guild, room);
    const robots = this._robots(guilds, guild);
    if (!robots.length) return;
    for (let time = from + QUIET - randomBelow(PAUSE); time < player.now; time += QUIET - randomBelow(MORE_PAUSE)) {
      // The last one says why it is good to be here now.
      const text = (time + QUIET >= player.now && this._topic(guilds, guild)) || this._smallTalk();
      this._keepChatter(room.inGuild(player, oneOf(robots), text, time));
    }
  }

  /** Whoever of the guild hears the clock first lets its robots talk. */
  tick(player: Player, guilds: Guilds, guild: Guild, room: ChatRoom): void {
    this._tellNews(guilds, guild, room);
    if (player.now < this._next) return;
    this._next = player.now + PAUSE + randomBelow(MORE_PAUSE);
    const robots = this._robots(guilds, guild).filter(({ id }) => guilds.lastSeen(id) >= player.now);
    if (!robots.length) return;
    const hosts = this._guest ? robots.filter(({ name }) => name !== this._guest) : [];
    this._guest = '';
    const speakers = hosts.length ? hosts : robots;
    const text = hosts.length
      ? oneOf(GREETINGS)
      : (randomBelow(SMALL_TALK) && this._topic(guilds, guild)) || this._smallTalk();
    const line = room.inGuild(player, oneOf(speakers), text);
    this._keepChatter(line);
    room.tell(line, guilds.present(guild));
  }

  private _tellNews(guilds: Guilds, guild: Guild, room: ChatRoom): void {
    const { events } = guild;
    if (events[0] === this._heard) return;
    const known = this._heard ? events.indexOf(this._heard) : -1;
    this._heard = events[0];
    const fresh = known < 0 ? events : events.slice(0, known);
    for (const { name, text, time, type } of fresh.filter((event) => TOLD.includes(event.type)).toReversed()) {
      if (type === GuildNews.JOINED) {
        this._guest = name;
        this._next = Math.min(this._next, time + GREETS);
      }
      const line = said(ChatType.GUILD, `${plain(name)}${text}`, time);
      this.keep(line);
      room.tell(line, guilds.present(guild));
    }
  }

  /** Something that goes on in the guild; empty when nothing does. */
  private _topic(guilds: Guilds, guild: Guild): string {
    const topics = this._fresh([...guilds.topics.values()].flatMap((topic) => topic(guild) || []));
    return topics.length ? oneOf(topics) : '';
  }

  private _fresh(texts: readonly string[]): readonly string[] {
    const lately = this.lines.slice(-LATELY).map(({ szChatMsg }) => szChatMsg);
    return texts.filter((text) => !lately.includes(text));
  }

  private _smallTalk(): string {
    const texts = this._fresh(GUILD_SAYINGS);
    return oneOf(texts);
  }

  private _robots({ world }: Guilds, guild: Guild) {
    return world.robots.filter(({ id }) => guild.member(id));
  }
}
