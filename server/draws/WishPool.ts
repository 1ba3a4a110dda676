import type { Player } from '../Player';
import type { Chance } from './draw';
import { EventPool } from './EventPool';

interface WishRules {
  isOpen(): boolean;
  /** What can be drawn besides. */
  readonly others: readonly Chance[];
  /** Draws that can still be paid in jade today. */
  jadeLeft(): number;
  /** Draws that are left today, if those are limited. */
  left?(): number;
}

/** A pool that brings whom the player wishes for: more often than others, and at the latest after some draws. */
export class WishPool {
  readonly draws: EventPool;
  /** The hero's item, and the draw that brings them. */
  private _wish: { readonly item: number; readonly after: number; readonly weight: number } | null = null;

  constructor(
    private readonly _player: Player,
    readonly type: number,
    private readonly _rules: WishRules,
  ) {
    this.draws = new EventPool(_player, {
      jadeLeft: () => _rules.jadeLeft(),
      left: () => _rules.left?.() ?? Number.POSITIVE_INFINITY,
      isOpen: () => _rules.isOpen() && !!this._wish,
      chances: () => (this._wish ? [..._rules.others, { ...this._wish, count: 1 }] : _rules.others),
      sure: () => this._wish,
    });
  }

  /** Tells whom it is to bring. Without a new wish the old one stays; draws count on for a new one. */
  choose(item: number): void {
    const next = this._player.rowWith('mydb_zixuanzhaomu_tbl', { '抽卡类型|d': this.type, '英雄道具id|d': item });
    if (next && this._rules.isOpen()) this._wish = { item, after: next['保底次数|d'], weight: next['概率加成|d'] };
    const { after: baodi = 0, item: selectid = 0 } = this._wish ?? {};
    this._player.send('3.221', { choukatype: this.type, selectid, baodi });
  }

  reset(): void {
    this._wish = null;
    this.draws.reset();
  }
}
