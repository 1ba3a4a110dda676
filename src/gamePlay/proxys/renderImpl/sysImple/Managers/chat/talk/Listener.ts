/*
 * Sends a player what was said before they could hear it. A login brings the stored news and then
 * a single list of kept, guild and private lines; later, as time passes, a change of guild brings
 * the lines of the new one. The guild seen last is remembered, so these lines go out once per
 * change and not at each pass.
 */
import type { Player } from '#sample';
import { guildsOf } from '#sample';
import type { ChatRoom, Said } from '../ChatRoom';
import { readBy } from '../ChatRoom';
import { ChatType } from '../ChatType';
import { GuildTalk } from '../GuildTalk';

/** What a player hears of those who spoke before. */
export class Listener {
  private readonly _guilds = guildsOf(this._player);
  private _home = this._guilds.of(this._player);

  constructor(
    private readonly _player: Player,
    private readonly _room: ChatRoom,
  ) {}

  login(): void {
    const player = this._player;
    const room = this._room;
    this._home = this._guilds.of(player);
    for (const news of room.news) player.send('2.28', news);
    const city = room.cityOf(player.id);
    // City 0 means none, so a player without a city gets no city lines, instead of those from
    // others who have none either.
    const isNear = ({ btChatType, dwSrcOnlyId = 0 }: Said): boolean =>
      btChatType !== ChatType.CITY || (city > 0 && room.cityOf(dwSrcOnlyId) === city);
    const lines = [...room.kept.filter(isNear), ...this._guildLines(), ...room.privateLines(player)];
    player.send('2.76', { infos: lines.map((line) => readBy(player, line)) });
  }

  /** Another guild has said other things. */
  follow(): void {
    const home = this._guilds.of(this._player);
    if (home !== this._home) {
      this._home = home;
      if (home) this._player.send('2.76', { infos: this._guildLines() });
    }
    if (home) GuildTalk.of(home, this._player.now).tick(this._player, this._guilds, home, this._room);
  }

  private _guildLines(): readonly Said[] {
    if (!this._home) return [];
    const talk = GuildTalk.of(this._home, this._player.now);
    talk.catchUp(this._player, this._guilds, this._home, this._room);
    return talk.lines;
  }
}
