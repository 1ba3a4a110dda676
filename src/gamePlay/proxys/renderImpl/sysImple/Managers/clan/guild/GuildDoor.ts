import type { Int64, stCertCreatClan } from '#netData';
import type { Guild, Player } from '#sample';
import { bareName, Coin, EmClanRet, guildsOf, noticeOf, proclaimOf, summaryOf, tellMembers } from '#sample';
import { ChatType } from '../../chat/ChatType';

/** Global parameter: calls for members a day. */
const CALLS = 192; // 宗门每日发布招募的次数
/** Global parameter: their first price. */
const CALL_PRICE = 193; // 宗门首次发布招募的鸣玉
/** Global parameter: what each one adds. */
const CALL_MORE = 194; // 宗门每多发布一次招募加的鸣玉
const NAME = /^[一-龥]{2,7}$/;
const LONGEST_NAME = 7;
/** A line of the chat that leads to a guild. */
const CALL = 5;
const LEVELS = 198;
const POWERS = 199;

/** How players and guilds find each other. The codes are those of `EmClanRet`. */
export class GuildDoor {
  private readonly _guilds = guildsOf(this._player);
  private readonly _rules = this._player.table('mydb_clan_tbl_utf8')[0];
  /** Who has founded a guild before: the gift for that comes once. */
  private readonly _founders = this._player.shared('founders', () => new Set<string>());

  constructor(private readonly _player: Player) {}

  found({ bAuto, levLimit, scoreValLimit, szClanName, szNotice }: stCertCreatClan): number {
    const player = this._player;
    const guilds = this._guilds;
    if (guilds.of(player)) return EmClanRet.EmClanRet_EC_IS_MEMBER;
    if (!NAME.test(szClanName)) return EmClanRet.EmClanRet_EC_NAME_SIZE;
    if (player.written(szClanName, LONGEST_NAME).flaw) return EmClanRet.EmClanRet_EC_NAME_BANNED;
    const notice = noticeOf(player, szNotice);
    if (typeof notice === 'number') return notice;
    if (guilds.isTaken(szClanName)) return EmClanRet.EmClanRet_EC_CREATE_NAME;
    if (player.vip.level < Number(this._rules['NeedVipLevel|s'])) return EmClanRet.EmClanRet_EC_CREATE_VIP;
    if (!player.pay(`${Coin.JADE}_${this._rules['NeedYB|d']}`)) return EmClanRet.EmClanRet_EC_CREATE_YB;
    guilds.found(player, szClanName, notice);
    if (!this._founders.has(`${player.id}`)) player.award(this._rules['GivePoint|s']);
    this._founders.add(`${player.id}`);
    const guild = guilds.of(player)!;
    guild.rule = ruleOf(player, bAuto, levLimit, scoreValLimit);
    guilds.refresh(guild);
    return EmClanRet.EmClanRet_EC_CREATE_SUCC;
  }

  /** Members see how guilds rank, all others which they can join. */
  list(notFull: boolean): void {
    const guilds = this._guilds;
    const all = guilds.ranking.filter((guild) => !notFull || guild.members.size < guilds.room(guild));
    if (guilds.of(this._player)) this._player.send('6.4', { infos: all.map((guild) => summaryOf(guilds, guild)) });
    else this._player.send('6.5', { ClanMsg: all.map((guild) => this._offerOf(guild)) });
  }

  search(text: string): void {
    const found = this._guilds.ranking.filter(({ name }) => name.includes(bareName(text)));
    this._player.send('6.22', { infos: found.map((guild) => this._offerOf(guild)) });
  }

  apply(id: number): number {
    const code = this._guilds.applications.apply(this._player, id);
    if (code === EmClanRet.EmClanRet_EC_APPLY_ISSUED_SUCC) this._player.send('6.35', { ClanId: id });
    return code;
  }

  withdraw(id: number): number {
    const code = this._guilds.applications.withdraw(this._player, id);
    if (code === EmClanRet.EmClanRet_EC_CANCEL_APPLY_SUCC) this._player.send('6.35', { ClanId: id });
    return code;
  }

  /** An officer calls for members in the chat. */
  call(): number {
    const player = this._player;
    const guilds = this._guilds;
    const guild = guilds.of(player);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    if (!guild.member(player.id)!.position) return EmClanRet.EmClanRet_EC_ADD_MEMBER_POWER;
    if (guild.members.size >= guilds.room(guild)) return EmClanRet.EmClanRet_EC_CANT_ADD_FULL;
    if (guild.recruited.day !== player.today) guild.recruited = { day: player.today, count: 0 };
    const { count } = guild.recruited;
    if (count >= player.setting(CALLS)) return EmClanRet.EmClanRet_EC_ENOUGH_VAL_R;
    if (!player.pay(`${Coin.JADE}_${player.setting(CALL_PRICE) + count * player.setting(CALL_MORE)}`))
      return EmClanRet.EmClanRet_EC_ENOUGH_YB_R;
    guild.recruited.count++;
    const text = `${guild.name}：${this._rules['发布广告|s']}`;
    proclaimOf(player).get(player)?.(ChatType.WORLD, text, { chatspecialtype: CALL, i64parm1: guild.id });
    guilds.call(guild);
    // The next one costs more, whoever makes it.
    for (const each of guilds.present(guild)) if (guild.member(each.id)!.position) tellMembers(guilds, each);
    return EmClanRet.EmClanRet_EC_RECRUIT_SUCC;
  }

  private _offerOf(guild: Guild) {
    return {
      ClanInfo: summaryOf(this._guilds, guild),
      apply: guild.applicants.has(`${this._player.id}`),
      combatLimit: guild.rule.power,
      levLimit: guild.rule.level,
    };
  }
}

/** Whom a guild takes: 1 is only those whom an officer accepts. Everybody who looks for a guild reads what it asks. */
export function ruleOf(player: Player, auto: number, level: number, power: Int64): Guild['rule'] {
  const offered = (id: number, asked: Int64): number => {
    const choices = player.row('mydb_quanju_tbl', id)!['说明|s'].split('|').map(Number);
    return choices.findLast((choice) => choice <= Number(asked)) ?? 0;
  };
  return { asks: auto === 1, level: offered(LEVELS, level), power: offered(POWERS, power) };
}
