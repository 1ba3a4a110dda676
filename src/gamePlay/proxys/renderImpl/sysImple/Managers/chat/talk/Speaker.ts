import type { stCretChat } from '#netData';
import type { Player } from '#sample';
import { archiveOf, companyOf, guildsOf, personOf, playerWith, relationsOf, storedFight } from '#sample';
import { replaceEscape, typedText } from '#src/game/orv/render/sysTools/utils/escapeText';
import type { ChatRoom, Said } from '../ChatRoom';
import { said } from '../ChatRoom';
import { ChatType } from '../ChatType';
import { GuildTalk } from '../GuildTalk';

const { CITY, GUILD, PRIVATE } = ChatType;
/** A line that leads to a stored battle. */
const VIDEO = 1;
/** Why a line isn't told. */
const Refusal = { TOO_SOON: 1, LEVEL: 2, NOBODY: 3, NO_GUILD: 4, NO_CITY: 5, LENGTH: 6, COSTS: 7, EMPTY: 8 } as const;

/** What a player says, and who hears it. Numbers are refusals, 0 is none. */
export class Speaker {
  private readonly _guilds = guildsOf(this._player);
  private readonly _relations = relationsOf(this._player);
  /** When the player has last said something in a channel. */
  private readonly _spoken = new Map<number, number>();

  constructor(
    private readonly _player: Player,
    private readonly _room: ChatRoom,
  ) {}

  /** To all of a channel; robots answer some. */
  say(asked: stCretChat): number {
    const player = this._player;
    const channel = asked.btChatType;
    const listeners = this._listenersOf(channel);
    if (typeof listeners === 'number') return listeners;
    const text = this._takeTurn(channel, asked.szChatMsg);
    if (typeof text === 'number') return text;
    const line = this._lineOf(asked, text);
    if (asked.forceself) player.send('2.9', line);
    else {
      this._tell(line, listeners);
      const guild = channel === GUILD && this._guilds.of(player);
      const company = guild ? player.robots.filter(({ id }) => guild.member(id)) : player.robots;
      if (company.length) this._room.heard(player, channel, company, listeners);
    }
    return 0;
  }

  whisper(asked: stCretChat): number {
    const player = this._player;
    const other = personOf(player.everywhere, asked.dwDestOnlyId);
    if (!other) return Refusal.NOBODY;
    const text = this._takeTurn(PRIVATE, asked.szChatMsg);
    if (typeof text === 'number') return text;
    const partner = playerWith(player, other.id);
    const isAvoided = partner && this._relations.isBlocked(partner, player.id);
    const isHeard = !asked.forceself && partner !== player && !isAvoided;
    const about = { dwDestOnlyId: other.id, szTargetName: other.name, ...this._battleOf(asked) };
    this._room.tell({ ...this._lineOf(asked, text), ...about }, isHeard && partner ? [player, partner] : [player]);
    if (isHeard && !partner) this._room.whispered(player, other);
    return 0;
  }

  /** A line that leads somewhere: those are for channels that many read. */
  lead(channel: number, typed: string, about: Said): number {
    const listeners = channel === PRIVATE ? Refusal.NOBODY : this._listenersOf(channel);
    if (typeof listeners === 'number') return listeners;
    const text = this._takeTurn(channel, typed);
    if (typeof text === 'number') return text;
    this._tell(this._leading(channel, text, about), listeners);
    return 0;
  }

  /** The same to everybody, whatever the channel's rules are. */
  proclaim(channel: number, text: string, about: Said): void {
    this._tell(this._leading(channel, text, about), this._player.players);
  }

  private _tell(line: Said, listeners: readonly Player[]): void {
    const guild = line.btChatType === GUILD && this._guilds.of(this._player);
    if (guild) GuildTalk.of(guild, this._player.now).keep(line);
    this._room.tell(line, listeners);
  }

  private _from(channel: number, text: string): Said {
    return { ...this._room.from(this._player, this._player), ...said(channel, text, this._player.now) };
  }

  private _leading(channel: number, text: string, about: Said): Said {
    return { ...this._from(channel, text), i32parm1: 0, ...about };
  }

  /** Whoever shows a line-up shows the own one, as strong as it is. */
  private _lineOf({ btChatType, i64parm1 }: stCretChat, text: string): Said {
    const shown = Number(i64parm1) ? { i64parm1: this._player.id, i32parm1: Math.round(this._player.power) } : {};
    return { ...this._from(btChatType, text), ...shown };
  }

  /** In private only stored battles can be led to. */
  private _battleOf({ chatspecialtype, i32parm1, i64parm1 }: stCretChat): Said {
    const fight = chatspecialtype === VIDEO && storedFight(this._player, i64parm1);
    if (!fight) return {};
    // They may read of it tomorrow.
    archiveOf(this._player).keep(fight);
    return { chatspecialtype: VIDEO, i64parm1, i32parm1 };
  }

  private _listenersOf(channel: number): readonly Player[] | number {
    const player = this._player;
    const guild = this._guilds.of(player);
    if (channel === GUILD) return guild ? this._guilds.present(guild) : Refusal.NO_GUILD;
    if (channel !== CITY) return companyOf(player, channel).players;
    const city = this._room.cityOf(player.id);
    return city ? player.players.filter(({ id }) => this._room.cityOf(id) === city) : Refusal.NO_CITY;
  }

  /** The player may speak now, and pays for it: gives what the others read, or a refusal. */
  private _takeTurn(channel: number, typed: string): string | number {
    const player = this._player;
    const rules = player.row('mydb_Config_Chat_tbl', channel);
    if (!rules) return Refusal.NOBODY;
    if (player.level < rules['聊天需要等级|d'] || player.vip.level < rules['vip限制|d']) return Refusal.LEVEL;
    const { flaw, masked } = player.written(typedText(typed), rules['字符限制|d']);
    if (flaw && flaw !== 'banned') return flaw === 'empty' ? Refusal.EMPTY : Refusal.LENGTH;
    // The clocks of both sides may differ by a part of a second.
    if (player.now - (this._spoken.get(channel) ?? 0) < rules['聊天间隔时间|d'] - 1) return Refusal.TOO_SOON;
    const item = rules['聊天需要道具|d'];
    if (item && !player.pay(`${item}_1`)) return Refusal.COSTS;
    this._spoken.set(channel, player.now);
    if (item) player.did('conch');
    return replaceEscape(masked);
  }
}
