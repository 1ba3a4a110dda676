import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where the floors of the purgatory tower are fought for. */
export class LianyuPagodaField extends ModeField {
  protected override get playsType(): number {
    return MapActType.LIANYUPAGODA;
  }
  protected override get home(): ManagerBase {
    return SysRef.lianyuPagoda;
  }
}
