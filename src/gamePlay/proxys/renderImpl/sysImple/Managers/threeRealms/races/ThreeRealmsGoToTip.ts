import type { PointerInput } from '#engine';
import type { ManagerBase } from '#game';
import { OfferQueue, TipsBase } from '#game';
import { xianmengliansai9UI } from '#views';

/** Invites the player into the race of their guild, once for each. */
export class ThreeRealmsGoToTip extends TipsBase<xianmengliansai9UI, ManagerBase> {
  /** The entrance looks at once whether there is something to invite to. */
  isFisrtCheck = true;
  isNeedShow = false;
  /** How often it has invited to this race. */
  num = 0;

  constructor() {
    super(xianmengliansai9UI);
  }

  /** It opens when the player stands in the city with nothing else open. */
  offer(entrance: ManagerBase): void {
    this._info = entrance;
    if (this.isNeedShow) return;
    this.isNeedShow = true;
    OfferQueue.getMe().add(this, { isDue: () => this.isNeedShow && !this.num });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.num++;
    this.isNeedShow = false;
  }

  protected override renderInfo(): void {}

  protected override mouse_click({ target }: PointerInput): void {
    if (target.name !== 'btnGo') return;
    this.closeMe();
    this._info.openMe();
  }
}
