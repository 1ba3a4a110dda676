/*
 * Books a player's gifts to their guild and keeps the day's counts. A gift is checked, then paid,
 * and only then credited to player and guild, so a refusal leaves no trace. The new counts and the
 * refreshed guild are sent last, when all changes are in.
 */
import type { Player } from '#sample';
import { Coin, EmClanRet, GuildNews, guildsOf, vipExtra } from '#sample';

const CONTRIBUTION = 6;
/** Donations of gold; the others are paid with jade. */
export const CGT_GOLD = 1;
/** The allowance of donations, as VIP levels list it. */
const DONATIONS = 3;

/** What a player gives to their guild each day. */
export class GuildDonations {
  /**
   * Needs `_player` to be set before field initialisers run.
   */
  private readonly _guilds = guildsOf(this._player);
  private readonly _given = { all: 0, gold: 0 };

  constructor(private readonly _player: Player) {}

  tell(): void {
    this._player.send('6.90', { nTimes: this._given.all, nTimesGold: this._given.gold });
  }

  startDay(): void {
    Object.assign(this._given, { all: 0, gold: 0 });
    this.tell();
  }

  /** The code of a refusal, or 0. */
  give(kind: number): number {
    const player = this._player;
    const guilds = this._guilds;
    const guild = guilds.of(player);
    const options = guild && guilds.rowOf(guild.level)?.['捐献消耗和产出|s'].split(';');
    // "1-500|60|20" becomes [1, 500, 60, 20], and the first number is matched with the kind asked
    // for.
    const option = options?.map((one) => one.split(/[-|]/).map(Number)).find(([type]) => type === kind);
    if (!guild || !option) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    // Gifts of any kind share this allowance; the gold count is kept only to be told.
    if (this._given.all >= vipExtra(this._player, DONATIONS)) return EmClanRet.EmClanRet_EC_DAILY_LIMIT;
    const isGold = kind === CGT_GOLD;
    const [, cost, contribution, funds] = option;
    if (!player.pay(`${isGold ? Coin.GOLD : Coin.JADE}_${cost}`))
      return isGold ? EmClanRet.EmClanRet_EC_CONTRI_GOLD : EmClanRet.EmClanRet_EC_CONTRI_YB;
    this._given.all++;
    if (isGold) this._given.gold++;
    player.award(`${CONTRIBUTION}_${contribution}`);
    guild.contribute(guild.member(player.id)!, contribution, player.today);
    guilds.addFunds(guild, funds);
    guilds.record(guild, player, GuildNews.DONATED, isGold ? '捐了灵贝' : '捐了鸣玉');
    player.did('guildDonate');
    this.tell();
    guilds.refresh(guild);
    return 0;
  }
}
