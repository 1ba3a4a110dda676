/*
 * Answers what a player asks about the evening and tells them when it changes. Requests come in
 * through operate and tellRanks, while goOn is called as time passes and drives the robots and the
 * end of the feast. The numbers themselves live in Feasts; here are only the checks before a
 * change and the last state the player was told. A change is made first and then told, so that
 * 6.145 already carries it.
 */
import type { Guild, Player } from '#sample';
import { EmClanRet, guildsOf, lookOf, tellRet, weekdayOf } from '#sample';
import { BATTLES, Ranking, THANKS } from '../leaderRules';
import type { Feasts } from './Feasts';
import { total } from './Feasts';

/**
 * The numbers are those the client sends in 6.146 and must stay in step with it.
 */
const Operate = { FIGHT: 0, RESERVE: 1, THANKS: 2 };

/** What a player does on such an evening, and hears of it. */
export class FeastGuest {
  /**
   * Relies on _player being set from the constructor's parameter before the fields are
   * initialised.
   */
  private readonly _guilds = guildsOf(this._player);
  private readonly _chieftains = this._player.table('mydb_gonghuishouling_tbl');
  /**
   * Together with _home and _heard this is what the player was last told; goOn speaks up when one
   * of the three differs.
   */
  private _known = false;
  private _home: Guild | undefined;
  /** Until when robots had fought when the player last heard of it. */
  private _heard = 0;

  constructor(
    private readonly _player: Player,
    private readonly _feasts: Feasts,
  ) {}

  tell(to: Player): void {
    const feasts = this._feasts;
    const guild = this._guilds.of(to);
    // Looks the guest up without guestOf, so that merely telling somebody does not enter them as a
    // guest.
    const { battles = 0, damages, isThanked = false, last = 0 } = feasts.tonight().guests.get(`${to.id}`) ?? {};
    const all = guild ? feasts.ofGuild(guild) : [];
    const now = feasts.second;
    // For a guild that is too late the evening counts as closed, even while others are fighting.
    const isHere = feasts.isOpen && !(guild && feasts.isLate(guild));
    // startSec runs to the next turn. Were from 19:00, noon would give 25,200 seconds; during the
    // visit it is the time left; afterwards, or for a late guild, the rest of the day and
    // tomorrow's way to from.
    to.send('6.145', {
      totalDamage: total(damages?.values() ?? []),
      isReversed: feasts.tonight().reserved.has(`${to.id}`),
      challengeCount: battles,
      startSec: now < feasts.from ? feasts.from - now : isHere ? feasts.until - now : 86_400 - now + feasts.from,
      isOpen: isHere,
      totalClanDamage: total(all.map(({ damage }) => damage)),
      totalClanJoin: all.length,
      playerSingleTimeDamage: last,
      isget: isThanked,
    });
  }

  goOn(): void {
    const player = this._player;
    const feasts = this._feasts;
    const today = feasts.tonight();
    if (feasts.isOpen) feasts.robotsFight(today, player.now);
    else if (feasts.second >= feasts.until && !today.isPaid) feasts.end(today);
    // Compared after the robots have fought, as their blows move today.robots and are news as
    // well.
    if (feasts.isOpen === this._known && this._guilds.of(player) === this._home && today.robots === this._heard) return;
    this._known = feasts.isOpen;
    this._home = this._guilds.of(player);
    this._heard = today.robots;
    this.tell(player);
  }

  operate(kind: number): void {
    const player = this._player;
    const guild = this._guilds.of(player);
    if (!guild) tellRet(player, EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER);
    else if (kind === Operate.FIGHT) tellRet(player, this._fight(guild));
    else if (kind === Operate.RESERVE) tellRet(player, this._reserve());
    else if (kind === Operate.THANKS) tellRet(player, this._thank());
  }

  tellRanks(_type: number): void {
    if (_type === Ranking.GUILDS)
      this._player.send('16.2', {
        retmsgValid: true,
        _type,
        info: this._feasts.houses().map(({ damage, guests, guild }, i) => ({
          rank: i + 1,
          guid: guild.id,
          dwValue: damage,
          clanname: guild.name,
          clanid: guild.id,
          playerNum: guests.length,
        })),
      });
    // Fifty places at most, taken after sorting; guilds above are sent in full. Another type gets
    // no answer.
    if (_type === Ranking.MEMBERS)
      this._player.send('16.2', {
        retmsgValid: true,
        _type,
        info: this._feasts
          .members()
          .slice(0, 50)
          .map(({ damage, guild, person }, i) => ({
            rank: i + 1,
            guid: person.id,
            szName: person.name,
            dwValue: damage,
            dwLevel: person.level,
            headId: lookOf(this._player, person),
            headFrameId: person.frame,
            clanname: guild?.name,
            clanid: guild?.id,
          })),
      });
  }

  private _fight(guild: Guild): number {
    const player = this._player;
    const feasts = this._feasts;
    if (!feasts.isOpen) return EmClanRet.emDailyClanBossNotOpen;
    if (feasts.isLate(guild)) return EmClanRet.emDailyClanBossNotAvaliableClan;
    // Battles are counted per person and not per guild, so changing guilds gives no new ones.
    if (feasts.guestOf(player).battles >= BATTLES) return EmClanRet.emDailyClanBossNoCount;
    const chieftain = this._chieftains.find((row) => row['周几开启|s'] === `${weekdayOf(player.today)}`);
    if (!chieftain) return EmClanRet.emDailyClanBossNotOpen;
    const { harm, record } = player.battle({ insid: chieftain['副本编号|d'], statuses: [[chieftain['BUFF|d'], 1]] });
    // Struck before play, so that what the guild is told in the callback includes this battle.
    feasts.strike(player, guild, harm);
    player.did('guildLeader');
    player.play(record, () => {
      for (const each of this._guilds.present(guild)) this.tell(each);
      return { items: chieftain['奖励预览|s'].split('|')[0], result: { win: true } };
    });
    return 0;
  }

  private _reserve(): number {
    const feasts = this._feasts;
    // Reserving ends when the chieftain comes. The names belong to tonight's feast, so each day
    // starts without them.
    if (feasts.second >= feasts.from) return EmClanRet.emDailyClanBossNotReverseTime;
    if (feasts.tonight().reserved.has(`${this._player.id}`)) return EmClanRet.emDailyClanBossReversed;
    feasts.tonight().reserved.add(`${this._player.id}`);
    this.tell(this._player);
    return 0;
  }

  private _thank(): number {
    const player = this._player;
    const guest = this._feasts.guestOf(player);
    // Nothing here asks for the hour: the thanks can be fetched until midnight, after which
    // tonight() sends them by letter.
    if (guest.battles < BATTLES) return EmClanRet.emDailyClanBossAllCount;
    if (guest.isThanked) return EmClanRet.emDailyClanBossGetDiamond;
    // Set before telling, so that the client hears isget as true; it also keeps the letter from
    // being sent on top.
    guest.isThanked = true;
    player.award(THANKS);
    this.tell(player);
    return 0;
  }
}
