/*
 * Shows the prizes of one box and the chance that a wish comes true. openPanel keeps the box,
 * afterOpen reads its row.
 */
import { drawnPrizes, ManagerBase, UIStage } from '#game';
import { cangbingjiangliUI } from '#views';
import { WeaponStoreTreasureTpl } from './WeaponStoreTreasureTpl';

/** What a box can hold, and how often. */
export class WeaponStoreRwdPanel extends ManagerBase<cangbingjiangliUI> {
  private _selBox = 1;

  constructor() {
    super(cangbingjiangliUI);
  }

  openPanel(selBox: number): void {
    this._selBox = selBox;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    // Boxes count from 1, rows from 0: box 1 is all[0]. Without a row the panel stays empty.
    const { boxName = '', rwd = [], wishRate = 0 } = WeaponStoreTreasureTpl.all[this._selBox - 1] ?? {};
    this._ui.labBox.text = boxName;
    // The rate is in hundredths of a percent: 2500 reads 25%.
    this._ui.labWishRate.text = `开出残片时，有${wishRate / 100}%的概率换成心愿神兵的残片`;
    this._ui.listItem.array = drawnPrizes(rwd);
  }
}
