import { ManagerBase, UIStage } from '#game';
import { guozhanzi4UI } from '#views';
import { CountryOperType } from './CountryOperType';

/** What has happened to the player in the war. */
export class CountryRecordPanel extends ManagerBase<guozhanzi4UI> {
  constructor() {
    super(guozhanzi4UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '31.162': ({ infos }) => {
        this._ui.listRec.array = [...infos];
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
    this.sendRpcNotice('31.158', { qType: CountryOperType.REQ_RECORD });
  }
}
