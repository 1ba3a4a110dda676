import { ManagerBase, UIStage } from '#game';
import { guozhanzi3UI } from '#views';
import { CountryOperType } from './CountryOperType';

/** Camps and players, by what they have done for the war. */
export class CountryRankPanel extends ManagerBase<guozhanzi3UI> {
  constructor() {
    super(guozhanzi3UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '31.163': ({ infos }) => {
        this._ui.listRank.array = [...infos];
      },
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('31.158', { qType: CountryOperType.REQ_RANK });
  }
}
