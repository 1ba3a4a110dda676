import type { pbReChargeRecord } from '#netData';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';

/** What the player has paid so far. Amounts are in premium currency. */
export class ReChargeData extends ManagerBase {
  /** Premium currency for a yuan. */
  static readonly PfYBRate = 10;
  /** Null until the server has told. */
  Data: pbReChargeRecord | null = null;

  protected override initManager(): void {
    this.follow({ '50.1': this._told });
  }

  get Total(): number {
    return this.Data?.nMoney ?? 0;
  }

  /** The first purchase of a row gives more. */
  hasBought(rechargeId: number): boolean {
    return this.Data?.bought.includes(rechargeId) ?? false;
  }

  private _told(record: pbReChargeRecord): void {
    this.Data = record;
    SysRef.sendCall('updateChargeData', null);
  }
}
