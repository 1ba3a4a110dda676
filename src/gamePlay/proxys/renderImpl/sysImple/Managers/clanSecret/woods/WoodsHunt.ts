import type { Guild, Player } from '#sample';
import { Coin, EmClanRet } from '#sample';
import { BUYS, nextLevel, PRICE, priceOf, TRIES } from '../secretRules';
import type { GuildWoods, Realm } from './GuildWoods';
import type { WoodsNews } from './WoodsNews';

/** Statuses of which the stronger bosses have some. */
const BLESSINGS = [1102, 1103, 1106, 1107, 1110];
/** Seconds between two robots. */
const PACE = 40;

/** The hunt of a player and their guild. */
export class WoodsHunt {
  /** The day that was looked at last. */
  private _spared = -1;
  /** The guild and its realm that the client was told of. */
  private _home: Guild | undefined;
  private _known = -1;
  /** The realm in which the player has fought last. */
  private _hunted: Realm | undefined;

  constructor(
    private readonly _player: Player,
    private readonly _woods: GuildWoods,
    private readonly _news: WoodsNews,
  ) {}

  /** Wakes a boss. Like all that a player does here, it gives the code of a refusal, or 0. */
  wake(guild: Guild, type: number): number {
    const woods = this._woods.woodsOf(guild);
    const open = woods.realms.get(woods.open);
    if (open && this._woods.isResting(open)) return EmClanRet.emPbClanMjBossRet_EC_OPEN_FIAL;
    if (open && !open.isPaid) this._woods.settle(guild, woods.open, open);
    const last = woods.realms.get(type);
    const level = last ? nextLevel(last.level, last.life <= 0, (each) => !!this._woods.rowOf(type, each)) : 1;
    const row = this._woods.rowOf(type, level);
    if (!row) return EmClanRet.emPbClanMjBossRet_EC_OPEN_FIAL;
    if (guild.activity < row['消耗活跃|d']) return EmClanRet.emPbClanMjBossRet_EC_RES;
    guild.activity -= row['消耗活跃|d'];
    const buffs = BLESSINGS.toSorted(() => Math.random() - 0.5).slice(0, row['buff数量|d']);
    const fresh = { buffs, hurt: new Map(), played: new Map(), bought: new Map(), isPaid: false };
    woods.realms.set(type, { level, begin: this._player.now, life: this._woods.lifeOf(type, level), ...fresh });
    woods.open = type;
    for (const each of this._woods.guilds.present(guild)) this._news.tell(each, guild, type);
    this._woods.guilds.refresh(guild);
    return 0;
  }

  login(): void {
    this._known = 0;
    this.goOn();
  }

  goOn(): void {
    this._woods.endHunts();
    const guild = this._woods.guilds.of(this._player);
    this._follow(guild);
    if (!guild) return;
    this._spare(guild);
    this._bringRobots(guild);
  }

  fight(guild: Guild, type: number): number {
    const player = this._player;
    const woods = this._woods;
    const realm = woods.woodsOf(guild).realms.get(type);
    if (!realm || woods.woodsOf(guild).open !== type) return EmClanRet.emPbClanMjBossRet_EC_DATA;
    if (!woods.isHunt(realm)) return EmClanRet.emPbClanMjBossRet_EC_TIME;
    if (this._misses(guild, realm)) return EmClanRet.emPbClanMjBossRet_EC_MISS;
    if (this._triesOf(realm) <= 0) return EmClanRet.EmClanRet_EC_CLANBOSS_OP;
    this._hunted = realm;
    realm.played.set(`${player.id}`, (realm.played.get(`${player.id}`) ?? 0) + 1);
    const row = woods.rowOf(type, realm.level)!;
    const foeLives = new Map([[1, realm.life / woods.lifeOf(type, realm.level) || 1]]);
    const foeStatuses = realm.buffs.map((id) => [id, 1] as const);
    const { harm, record } = player.battle({ insid: row['关卡ID|d'], foeLives, foeStatuses });
    // It counts from now on: the hunt may be over before this battle has been played.
    woods.strike(guild, realm, player, harm);
    player.play(record, () => {
      this._news.tellAll(guild, realm);
      player.did('guildSecret');
      return { items: row['挑战奖励|s'], result: { win: true }, tell: () => this._news.tell(player, guild, type) };
    });
    return 0;
  }

  buy(guild: Guild, type: number): number {
    const player = this._player;
    const realm = this._woods.woodsOf(guild).realms.get(type);
    if (!realm || this._woods.woodsOf(guild).open !== type || !this._woods.isHunt(realm))
      return EmClanRet.emPbClanMjBossRet_EC_DATA;
    if (this._misses(guild, realm)) return EmClanRet.emPbClanMjBossRet_EC_MISS;
    const bought = realm.bought.get(`${player.id}`) ?? 0;
    if (bought >= player.setting(BUYS)) return EmClanRet.EmClanRet_EC_CLANBOSS_BUY;
    if (!player.pay(`${Coin.JADE}_${priceOf(player.setting(PRICE), bought)}`))
      return EmClanRet.EmClanRet_EC_CLANBOSS_YB;
    realm.bought.set(`${player.id}`, bought + 1);
    this._news.tell(player, guild, type);
    return 0;
  }

  /** The player is in another guild now, or theirs has woken another boss. */
  private _follow(guild: Guild | undefined): void {
    const open = guild ? this._woods.woodsOf(guild).open : -1;
    if (guild === this._home && open === this._known) return;
    this._home = guild;
    this._known = open;
    if (guild && open > 0) this._news.tell(this._player, guild, open);
    else this._player.send('6.130', { nType: -1 });
  }

  /** One every now and then, for all members. */
  private _bringRobots(guild: Guild): void {
    const player = this._player;
    const woods = this._woods.woodsOf(guild);
    if (player.now - woods.robots < PACE) return;
    const realm = woods.realms.get(woods.open);
    const passed = player.now - Math.max(woods.robots, realm?.begin ?? 0);
    woods.robots = player.now;
    // Robots lead their guilds there as soon as they may.
    if (!realm || !this._woods.isResting(realm)) {
      if (this._woods.guilds.isRobot(guild.master?.id ?? 0)) this.wake(guild, 1 + (player.today % 6));
      return;
    }
    if (!this._woods.isHunt(realm)) return;
    this._woods.robotsHunt(guild, realm, Math.floor(passed / PACE));
    this._news.tellAll(guild, realm);
  }

  /** It was woken before the player came, or they have hunted with another guild that rests from it still. */
  private _misses(guild: Guild, realm: Realm): boolean {
    const { _hunted: last } = this;
    const isLate = this._woods.isLate(guild, realm, this._player.id);
    return isLate || (!!last && last !== realm && this._woods.isResting(last));
  }

  private _triesOf({ bought, played }: Realm): number {
    return (
      this._player.setting(TRIES) + (bought.get(`${this._player.id}`) ?? 0) - (played.get(`${this._player.id}`) ?? 0)
    );
  }

  /** On days on which the player can't hunt any more, and nobody may wake another boss, the guild's task counts as done. */
  private _spare(guild: Guild): void {
    const player = this._player;
    const woods = this._woods;
    const realm = woods.latest(guild);
    if (this._spared === player.today || !realm || woods.sleepsUntil(realm) < player.beginOf(player.today + 1)) return;
    if (woods.isHunt(realm) && !this._misses(guild, realm) && this._triesOf(realm) > 0) return;
    this._spared = player.today;
    player.did('guildSecret');
  }
}
