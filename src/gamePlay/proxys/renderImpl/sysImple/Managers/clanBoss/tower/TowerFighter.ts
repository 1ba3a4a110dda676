/*
 * Handles what one player does at the guild's boss tower: fighting, sweeping, buying strength or
 * tries, and being told of changes. The tower is shared by the whole guild and kept by BossTower;
 * this class holds only the player's tries and what they were last shown. In fight and buyBuff the
 * step that spends something is the last check, so a refusal costs nothing. goOn may be called
 * again and again, as it sends only when the state differs from the last one shown.
 */
import type { Guild, Player } from '#sample';
import { Coin, EmClanRet, guildsOf, Tries, tellRet } from '#sample';
import { BUFF, BUFF_PRICE, BUFF_STEP, tries as rule } from '../bossRules';
import type { BossTower } from './BossTower';

/** Seconds for which the guild stays strong. */
const STRONG = 7200;
/** What a level adds to attacks, in ten thousandths. */
const PER_LEVEL = 225;
const FIRST = 1275;
const ATTACK = 4;
const PLACE = 1;

/** A player who fights for their guild there, and what they know of it. */
export class TowerFighter {
  private readonly _guilds = guildsOf(this._player);
  /**
   * The number of rows for this status is the highest level that can be bought.
   */
  private readonly _levels = this._player
    .table('mydb_status_tbl')
    .filter((row) => row['状态id|d'] === this._player.setting(BUFF)).length;
  private readonly _tries = new Tries(this._player, rule);
  /** The strength that the player knows of, and pays for. */
  private _shownStrength = 0;
  private _known: Guild | undefined;
  private _shownState = '';
  /** The day on which nobody was left to fight. */
  private _spared = -1;

  constructor(
    private readonly _player: Player,
    private readonly _bosses: BossTower,
  ) {}

  /**
   * Without a battle the player's best hit on this boss is struck again, so there must have been
   * one. Returns 0 or the reason for refusal.
   */
  fight(isBattle: boolean): number {
    const player = this._player;
    const bosses = this._bosses;
    const guild = this._guilds.of(player);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    const tower = bosses.towerOf(guild);
    const { chapter } = tower;
    if (bosses.lifeOf(tower) <= 0) return EmClanRet.EmClanRet_EC_CLANBOSS_DEAD;
    const best = tower.hurt.get(chapter)?.get(`${player.id}`)?.best ?? 0;
    if (!isBattle && !best) return EmClanRet.EmClanRet_EC_CLANBOSS_BATTLE_FIRST;
    if (!this._tries.take()) return EmClanRet.EmClanRet_EC_CLANBOSS_OP;
    // Keeps the chapter that was fought: a killing strike moves the tower on, but ranking and loot
    // belong to the old boss. The flag is the answer of strike, which is false for a kill already
    // paid for.
    const done = (isDead: boolean) => {
      player.did('guildBoss');
      this._tell(guild);
      bosses.tellAll(guild, chapter);
      return bosses.lootOf(chapter, isDead);
    };
    if (!isBattle) {
      player.send('28.43', { infos: player.earn(done(bosses.strike(guild, player, chapter, best))) });
      return 0;
    }
    const boss = bosses.rows[chapter - 1];
    const whole = Number(boss['boss最大生命值|s']);
    // Level 1 gives 4_1500 and level 2 gives 4_1725. The level stays in the tower after its time
    // has run out, so strengthOf decides whether it counts.
    const attrs = bosses.strengthOf(tower) ? `${ATTACK}_${FIRST + PER_LEVEL * tower.buff}` : '';
    // Life is passed as a share of the whole: 750 left of 1000 is 0.75.
    const foeLives = new Map([[PLACE, bosses.lifeOf(tower) / whole]]);
    const { harm, record } = player.battle({ insid: boss['BOSSid|d'], foeLives, bonus: { attrs } });
    // It counts from now on: others may fell the boss before this battle has been played.
    const isDead = bosses.strike(guild, player, chapter, harm);
    player.play(record, () => ({ items: done(isDead), result: { win: true } }));
    this._tell(guild);
    return 0;
  }

  buyBuff(): number {
    const player = this._player;
    const guild = this._guilds.of(player);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    const tower = this._bosses.towerOf(guild);
    const level = this._bosses.strengthOf(tower);
    // The price depends on the level, so a player who hasn't yet been told of a raise is refused.
    // Level 0 passes, as it has the lowest price.
    if (level && level !== this._shownStrength) return EmClanRet.EmClanRet_EC_CLANBOSS_BUFF_LEV_DIFF;
    if (level >= this._levels) return EmClanRet.EmClanRet_EC_CLANBOSS_BUFF_LEV;
    if (!player.pay(`${Coin.JADE}_${player.setting(BUFF_PRICE) + player.setting(BUFF_STEP) * level}`))
      return EmClanRet.EmClanRet_EC_CLANBOSS_YB;
    // Each purchase restarts the two hours instead of adding to them.
    Object.assign(tower, { buff: level + 1, until: player.now + STRONG });
    return 0;
  }

  buyTry(): void {
    const player = this._player;
    const guild = this._guilds.of(player);
    if (!guild) tellRet(player, EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER);
    else if (this._bosses.lifeOf(this._bosses.towerOf(guild)) <= 0)
      tellRet(player, EmClanRet.EmClanRet_EC_CLANBOSS_DEAD);
    else if (this._tries.left) tellRet(player, EmClanRet.EmClanRet_EC_CLANBOSS_BUY_CANOT);
    else {
      const bought = this._tries.buy();
      if (bought === 'done') this._tell(guild);
      else if (bought === 'poor') tellRet(player, EmClanRet.EmClanRet_EC_CLANBOSS_YB);
      else tellRet(player, EmClanRet.EmClanRet_EC_CLANBOSS_BUY);
    }
  }

  /** Others raise the guild's strength, or bring the next boss. */
  goOn(): void {
    const player = this._player;
    const bosses = this._bosses;
    const guild = this._guilds.of(player);
    const tower = guild && bosses.towerOf(guild);
    // Nobody comes after the last boss: on the next day it stands there again.
    if (tower && bosses.lifeOf(tower) <= 0 && tower.fell !== player.today) {
      // Without these entries lifeOf falls back on full life and the ranking starts empty.
      tower.lives.delete(tower.chapter);
      tower.hurt.delete(tower.chapter);
    }
    // Until then the tasks of those who came too late count as done.
    if (tower && bosses.lifeOf(tower) <= 0 && this._spared !== player.today) {
      this._spared = player.today;
      if (this._tries.left > 0) player.did('guildBoss', this._tries.left);
    }
    // Life counts only as standing or fallen, so mere damage sends nothing from here.
    const state = tower ? `${tower.chapter} ${tower.buff} ${tower.until} ${bosses.lifeOf(tower) > 0}` : '';
    if (guild === this._known && state === this._shownState) return;
    this._known = guild;
    this._shownState = state;
    if (!guild || !tower) return;
    this._tell(guild);
    bosses.tellRanking(player, tower, tower.chapter);
  }

  tellAnew(): void {
    // Makes the comparison in goOn fail, so a member is told everything again.
    this._known = undefined;
    this.goOn();
  }

  look(bossId: number): void {
    const guild = this._guilds.of(this._player);
    const chapter = this._bosses.rows.findIndex((row) => row['BOSSid|d'] === bossId) + 1;
    if (guild && chapter) this._bosses.tellRanking(this._player, this._bosses.towerOf(guild), chapter);
  }

  private _tell(guild: Guild): void {
    const tower = this._bosses.towerOf(guild);
    const { buff, chapter, until } = tower;
    // buyBuff compares with this, so it must change together with the message.
    this._shownStrength = this._bosses.strengthOf(tower);
    this._player.send('6.45', {
      index: chapter,
      daily: this._tries.used,
      buy: this._tries.bought,
      buffLev: buff,
      buffSec: until,
    });
  }
}
