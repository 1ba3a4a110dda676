import { timer } from '#engine';
import { ManagerBase, UIStage } from '#game';
import { guozhanzi3UI } from '#views';
import { CountryOperType } from './CountryOperType';

/** Ms after which it looks who has done more meanwhile. */
const LOOKS_AGAIN = 20_000;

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
    this._ask();
    timer.loop(LOOKS_AGAIN, this, this._ask);
  }

  protected override afterClose(): void {
    timer.clear(this, this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('31.158', { qType: CountryOperType.REQ_RANK });
  }
}
