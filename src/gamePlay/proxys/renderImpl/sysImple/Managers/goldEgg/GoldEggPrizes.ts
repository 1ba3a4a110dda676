/*
 * Shows the prizes of one type of egg with their chances, the rarest first. show must be given the
 * type before the panel opens, since afterOpen filters the rows by it.
 */
import { ManagerBase, TplTable, UIStage } from '#game';
import { jindanzi1UI } from '#views';
import { GoldEggTpl } from './GoldEggTpl';

/** What eggs hold, and how often. */
export class GoldEggPrizes extends ManagerBase<jindanzi1UI> {
  private _type = 0;

  constructor() {
    super(jindanzi1UI);
  }

  show(type: number): void {
    this._type = type;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const rows = TplTable.getTbl(GoldEggTpl)
      .getFlattenList()
      .filter(({ type }) => type === this._type);
    // Rates of all rows of the type make one sum, so a rate of 30 in a sum of 120 becomes a chance
    // of 0.25.
    const all = rows.flatMap(({ rate }) => rate).reduce((sum, rate) => sum + rate, 0);
    const prizes = rows.flatMap(({ item, rate }) => item.map((prize, i) => ({ ...prize, chance: rate[i] / all })));
    this._ui.listRwd.array = prizes.sort((a, b) => a.chance - b.chance);
  }
}
