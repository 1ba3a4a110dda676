import type { Player } from '#sample';
import { postOf } from '#sample';
import { CountryBuy } from '../CountryOperType';
import { ATTACKS, CityType, MOVES } from '../countryRules';
import type { Town } from './War';
import { broughtSince, War } from './War';
import type { WarOrders } from './WarOrders';

/** Where a player stands in the war, and what they have left. */
export class WarStand {
  /** All cities bring the same item. */
  readonly merit = this._player
    .table('mydb_NationalWarcity_tbl')
    .find((row) => row['占领收益|s'])!
    ['占领收益|s'].split('_')[0];
  /** The city where they stand; 0 until the war is looked up. */
  pos = 0;
  private _season = War.of(this._player).season;
  /** Until when they have had what the cities bring. */
  collected = this._player.now;
  /** They have looked at this season's map. */
  looks = false;
  attacks = 0;
  moves = 0;
  /** By `CountryBuy`. */
  bought = [0, 0, 0];

  constructor(
    private readonly _player: Player,
    private readonly _orders: WarOrders,
  ) {}

  startDay(): void {
    this.attacks = this.moves = 0;
    this.bought = [0, 0, 0];
  }

  /** The war as it is now, once the player's part in it is up to date. */
  war(): War {
    const now = War.of(this._player);
    if (now.season !== this._season) this._settle(now);
    if (!this.pos || !this.holdsOut(now)) this.pos = now.baseOf(this.camp);
    return now;
  }

  get camp(): number {
    return War.of(this._player).campOf(this._player);
  }

  town(id: number): Town | undefined {
    return this.war().town(id);
  }

  get here(): Town {
    return this.town(this.pos)!;
  }

  /** Moves or attacks that are left today. */
  left(kind: number): number {
    return kind === CountryBuy.ATTACKS
      ? ATTACKS + this.bought[kind] - this.attacks
      : MOVES + this.bought[kind] - this.moves;
  }

  get income(): number {
    return broughtSince(this.war().harvests, this.camp, this.collected);
  }

  /** Who was beaten in a city is at home again, and so are guests of a base once its camp is no ally any more. */
  holdsOut(now: War): boolean {
    const here = now.town(this.pos)!;
    return here.row['城池类型|d'] === CityType.ORDINARY
      ? here.guards.some(({ person }) => `${person.id}` === `${this._player.id}`)
      : now.areFriends(here.camp, this.camp);
  }

  /** A season has ended: places of players and camps are rewarded, and what the cities have brought comes along. */
  private _settle(now: War): void {
    const player = this._player;
    const rewards = player.table('mydb_NationalWarreward_tbl');
    const rewardAt = (type: number, place: number) =>
      place > 0 ? rewards.find((row) => row['类型|d'] === type && place <= row['名称|d']) : undefined;
    const place = now.ended.places.indexOf(`${player.id}`) + 1;
    const campPlace = now.ended.camps.indexOf(this.camp) + 1;
    const rest = broughtSince(now.ended.harvests, this.camp, this.collected);
    const hasCome = place > 0 || this._orders.counts.size > 0 || this.looks;
    this.pos = 0;
    this._season = now.season;
    this.collected = player.now;
    this.looks = false;
    this._orders.close();
    if (!hasCome) return;
    const rewarded = place ? [rewardAt(1, place), rewardAt(2, campPlace)].flatMap((row) => row?.['奖励|s'] ?? []) : [];
    const items = [...rewarded, ...(rest ? [`${this.merit}_${rest}`] : [])].join('|');
    const standing = place ? `这一季你排在第${place}名` : '这一季你没有上榜';
    const text = `${standing}，你们营排在第${campPlace}名。城门重新刷过漆，下一季开始了。`;
    if (items) postOf(player).send(player, { title: '三营战赛季奖励', text, items });
  }
}
