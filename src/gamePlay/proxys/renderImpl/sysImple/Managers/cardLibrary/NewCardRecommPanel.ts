/*
 * Fills its list, after each opening, with the table's bands that the player has not outgrown.
 */
import { ManagerBase, MyLogicData, TplTable, UIStage } from '#game';
import { remenyingxiongUI } from '#views';
import { NewCardRecommTpl } from './NewCardRecommTpl';

/** Heroes that many play, from the player's level on. */
export class NewCardRecommPanel extends ManagerBase<remenyingxiongUI> {
  constructor() {
    super(remenyingxiongUI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const level = MyLogicData.getLevel();
    const vip = MyLogicData.VipLev;
    // At level 50, bands up to 49 drop out. A maxVip of 3 also drops a band from VIP 4 on, while 0
    // sets no limit.
    this._ui.listBand.array = TplTable.getTbl(NewCardRecommTpl)
      .getFlattenList()
      .filter((band) => band.maxLev >= level && (!band.vip || band.maxVip >= vip));
  }
}
