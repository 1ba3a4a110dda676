import { packsLeft, RmbTpl, UITools } from '#game';
import { huiguizi2UI } from '#views';
import { PlayerRegressionActImpl } from './PlayerRegressionActImpl';
import { ReturnType } from './ReturnType';

/** Packs for somebody who has come back. */
export class PlayerRegressionShop extends PlayerRegressionActImpl<huiguizi2UI> {
  constructor() {
    super(huiguizi2UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ rechargechanged: this.updataCharge });
  }

  get Type(): number {
    return ReturnType.SHOP;
  }
  protected get title(): string {
    return '留着的包裹';
  }

  protected override initPanel(): void {
    UITools.bindListScrollTip(this._ui.listRwds, this._ui.imgArrow, null, true);
  }

  /** What is sold out comes last. */
  protected override renderPanel(): void {
    const packs = RmbTpl.listOf(this._tpls[0]?.desc ?? '');
    this._ui.listRwds.array = packs
      .toSorted((a, b) => Number(!packsLeft(a)) - Number(!packsLeft(b)) || a.id - b.id)
      .map((tpl) => ({ tpl }));
  }

  updataCharge(): void {
    this.ask();
  }
}
