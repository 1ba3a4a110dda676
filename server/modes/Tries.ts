import type { TryRule } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/battleModes/tryRules';
import { triesOf } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/battleModes/tryRules';
import type { Player } from '../sample';

const JADE = 701002;

/** What the player's VIP level adds to something, as its table numbers it. */
export function vipExtra(player: Player, type: number): number {
  const privileges = player.row('mydb_vipconfig_tbl', player.vip.level)?.['特权枚举|s'] ?? '';
  const found = privileges.split('|').find((privilege) => privilege.startsWith(`${type}_`));
  return found ? Number(found.split('_')[1]) : 0;
}

/** How often a player may do something today: some tries are free, more are for sale. */
export class Tries {
  private _day = 0;
  private _used = 0;
  private _bought = 0;

  constructor(
    private readonly _player: Player,
    private readonly _rule: TryRule,
    /** What VIP levels and privileges add. */
    private readonly _more: () => { readonly free?: number; readonly buys?: number } = () => ({}),
  ) {}

  get used(): number {
    this._turn();
    return this._used;
  }

  get bought(): number {
    this._turn();
    return this._bought;
  }

  get left(): number {
    return this._now.left;
  }

  /** Answers false when there aren't as many. */
  take(count = 1): boolean {
    if (!(count >= 1) || count > this.left) return false;
    this._used += count;
    return true;
  }

  /** What was taken for nothing. */
  giveBack(): void {
    this._turn();
    this._used = Math.max(0, this._used - 1);
  }

  /** One more: `none` when no more are for sale today, `poor` when the player can't pay. */
  buy(): 'done' | 'none' | 'poor' {
    const { buys, price } = this._now;
    if (buys <= 0) return 'none';
    if (!this._player.pay(`${JADE}_${price}`)) return 'poor';
    this._bought++;
    return 'done';
  }

  private get _now() {
    const { _player: player, bought, used } = this;
    return triesOf(this._rule, { bought, used }, (id) => player.setting(id), this._more());
  }

  private _turn(): void {
    const { today } = this._player;
    if (this._day === today) return;
    this._day = today;
    this._used = this._bought = 0;
  }
}
