import { JADE } from '#src/gamePlay/proxys/logicImpl/types/coins';
import type { TryRule } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/battleModes/tryRules';
import { triesOf } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/battleModes/tryRules';
import type { Player } from '../Player';
import { daily } from '../players/daily';

/** How often a player may do something today: some tries are free, more are for sale. */
export class Tries {
  private readonly _today = daily(
    () => this._player.today,
    () => ({ used: 0, bought: 0 }),
  );

  constructor(
    private readonly _player: Player,
    private readonly _rule: TryRule,
    /** What VIP levels and privileges add. */
    private readonly _more: () => { readonly free?: number; readonly buys?: number } = () => ({}),
  ) {}

  get used(): number {
    return this._today().used;
  }

  get bought(): number {
    return this._today().bought;
  }

  get left(): number {
    return this._now.left;
  }

  /** Answers false when there aren't as many. */
  take(count = 1): boolean {
    if (!(count >= 1) || count > this.left) return false;
    this._today().used += count;
    return true;
  }

  /** What was taken for nothing. */
  giveBack(): void {
    const today = this._today();
    today.used = Math.max(0, today.used - 1);
  }

  /** One more: `none` when no more are for sale today, `poor` when the player can't pay. */
  buy(): 'done' | 'none' | 'poor' {
    const { buys, price } = this._now;
    if (buys <= 0) return 'none';
    if (!this._player.pay(`${JADE}_${price}`)) return 'poor';
    this._today().bought++;
    return 'done';
  }

  private get _now() {
    const { _player: player } = this;
    return triesOf(this._rule, this._today(), (id) => player.setting(id), this._more());
  }
}
