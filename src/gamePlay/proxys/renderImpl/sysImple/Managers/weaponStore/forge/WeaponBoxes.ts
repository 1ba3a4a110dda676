/*
 * Opens boxes one or ten at a time: checks that the box is open, takes keys or jade, rolls the
 * rewards, and sends them to the player. Spending and the weekly count of jade openings live in
 * the shared `Weapons`, since they are reported along with the weapons. Payment comes before the
 * rolls, and the gains before `tell`, so that the message already counts the new pieces.
 */
import type { pbShenbingOpenBox, stBaseItemInfo } from '#netData';
import type { Chance, Player } from '#sample';
import { boughtWith, draw, JADE, numbers, Retold, weekdayOf } from '#sample';
import type { Weapons } from './Weapons';

const CAP = 807; // 神兵阁每周可用鸣玉开匣的次数
const PRICE = 808; // 神兵阁开匣一次的鸣玉
const CHEAP_TEN = 811; // 神兵阁优惠日开十次用几个道具
const MONDAY = 813;
const WHOLE = 10_000;

/** Boxes full of pieces, which open one after the other. */
export class WeaponBoxes {
  /**
   * This initialiser reads `_player`, so the constructor's parameters must be assigned before the
   * fields are set up.
   */
  readonly results = new Retold(this._player);

  constructor(
    private readonly _player: Player,
    private readonly _armoury: Weapons,
  ) {}

  isOpen(index: number): boolean {
    const box = this._player.row('mydb_shenbingtanbao_tbl', index);
    if (!box || box['敬请期待|d'] || this._player.serverDay < box['开服天数|d']) return false;
    return this._player.level >= box['玩家等级|d'] && this._armoury.spent >= box['已消耗资源|d'];
  }

  open({ index, number, parm }: pbShenbingOpenBox): void {
    const player = this._player;
    const box = player.row('mydb_shenbingtanbao_tbl', index);
    if (!box || !this.isOpen(index) || (number !== 1 && number !== 10)) return;
    const chances = numbers(box['奖励内容|s']).map(([item, count, weight]) => ({ item, count, weight }));
    const [[key]] = numbers(box['抽奖道具消耗|s']);
    if (!this._pay(key, number)) return;
    const items = Array.from({ length: number }, () => this._draw(chances, parm, Number(box['心愿概率|s'])));
    player.gain(items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|'));
    this._armoury.tell();
    player.did('pass14', number);
    this.results.tell((told) => player.send('3.198', { type: number, items, number: told }));
  }

  startWeek(): void {
    this._armoury.bought = 0;
  }

  private _keysFor(draws: number): number {
    // Sunday comes as 0 and becomes 7, so that Monday to Sunday map to seven settings in a row;
    // Wednesday, 3, reads 815. The lower price is for ten openings only.
    const weekday = weekdayOf(this._player.today) || 7;
    const isCheap = draws === 10 && this._player.setting(MONDAY + weekday - 1) === 1;
    return isCheap ? this._player.setting(CHEAP_TEN) : draws;
  }

  private _pay(key: number, draws: number): boolean {
    const player = this._player;
    if (player.pay(`${key}_${this._keysFor(draws)}`)) return true;
    // The cap is tested first, so a refusal takes no jade: with a cap of 50 and 45 bought, ten
    // more are refused. Jade is charged for every draw, without the cheap day's reduction.
    if (this._armoury.bought + draws > player.setting(CAP) || !player.pay(`${JADE}_${player.setting(PRICE) * draws}`))
      return false;
    this._armoury.bought += draws;
    // What jade buys is this; the boxes come with it.
    player.gain(boughtWith(player, draws));
    return true;
  }

  /** Some of the pieces are of the weapon wished for instead. */
  private _draw(chances: readonly Chance[], wish: number, rate: number): stBaseItemInfo {
    const { count, item } = draw(chances, Math.random());
    const isPiece = (id: number): boolean => this._armoury.weapons.some((weapon) => weapon['指定碎片id|d'] === id);
    // Both the rolled item and the wish must be pieces. A rate of 2500 turns about a quarter of
    // the rolled pieces into the wished one.
    const isGranted = isPiece(item) && isPiece(wish) && Math.random() * WHOLE < rate;
    // A wish that this box doesn't contain changes nothing; otherwise the count also comes from
    // the wished entry.
    const wished = isGranted ? chances.find((chance) => chance.item === wish) : null;
    return { itemid: wished?.item ?? item, itemcount: wished?.count ?? count };
  }
}
