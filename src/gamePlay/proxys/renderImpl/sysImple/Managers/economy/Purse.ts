import { CountComp } from '#src/game/orv/render/sysTools/comp/CountComp';
import { CoinType } from './CoinType';

/** A currency at the top of a panel: a tap leads to more of it. */
export class Purse extends CountComp {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => CoinType.getMoreOf(this.id));
  }
}
