import type { Guild, Guilds, Player } from '#sample';
import type { ChatRoom, Said } from './ChatRoom';
import { GUILD_SAYINGS } from './robotTalk';

/** Lines that members get who were away. */
const KEPT = 40;
/** Seconds until robots say something by themselves, at least. */
const PAUSE = 70;
/** Up to so many more. */
const MORE_PAUSE = 110;
/** They have talked now and then while no player was there: seconds between those lines. */
const QUIET = 2700;
const MOST_MISSED = 4;
/** A text comes again after so many others. */
const LATELY = 8;
/** One in so many lines is small talk; the others are about what goes on. */
const SMALL_TALK = 3;

const upTo = (most: number): number => Math.floor(Math.random() * most);

/** What is said in one guild. */
export class GuildTalk {
  lines: readonly Said[] = [];
  private _next: number;

  private constructor(now: number) {
    this._next = now + PAUSE;
  }

  static of(guild: Guild, now: number): GuildTalk {
    return guild.state('talk', () => new GuildTalk(now));
  }

  keep(line: Said): void {
    this.lines = [...this.lines, line].slice(-KEPT);
  }

  /** A member comes: what was said since the last line is there, too. */
  catchUp(player: Player, guilds: Guilds, guild: Guild, room: ChatRoom): void {
    const from = Math.max(this.lines.at(-1)?.dwSendTime ?? guild.founded, player.now - MOST_MISSED * QUIET);
    const robots = this._robots(guilds, guild);
    if (!robots.length) return;
    for (let time = from + QUIET - upTo(PAUSE); time < player.now; time += QUIET - upTo(MORE_PAUSE))
      this.keep(room.inGuild(player, robots[upTo(robots.length)], this._smallTalk(), time));
  }

  /** Whoever of the guild hears the clock first lets its robots talk. */
  tick(player: Player, guilds: Guilds, guild: Guild, room: ChatRoom): void {
    if (player.now < this._next) return;
    this._next = player.now + PAUSE + upTo(MORE_PAUSE);
    const robots = this._robots(guilds, guild).filter(({ id }) => guilds.lastSeen(id) >= player.now);
    if (!robots.length) return;
    const topics = this._fresh([...guilds.topics.values()].flatMap((topic) => topic(guild) || []));
    const text = topics.length && upTo(SMALL_TALK) ? topics[upTo(topics.length)] : this._smallTalk();
    const line = room.inGuild(player, robots[upTo(robots.length)], text);
    this.keep(line);
    room.tell(line, guilds.present(guild));
  }

  private _fresh(texts: readonly string[]): readonly string[] {
    const lately = this.lines.slice(-LATELY).map(({ szChatMsg }) => szChatMsg);
    return texts.filter((text) => !lately.includes(text));
  }

  private _smallTalk(): string {
    const texts = this._fresh(GUILD_SAYINGS);
    return texts[upTo(texts.length)];
  }

  private _robots({ world }: Guilds, guild: Guild) {
    return world.robots.filter(({ id }) => guild.member(id));
  }
}
