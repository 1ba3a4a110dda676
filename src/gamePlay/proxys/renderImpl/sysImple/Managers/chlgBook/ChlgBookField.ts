import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where the bosses of the pass are fought. */
export class ChlgBookField extends ModeField {
  protected override get playsType(): number {
    return MapActType.CHLG_BOOK;
  }
  protected override get home(): ManagerBase {
    return SysRef.chlgBookManager;
  }
}
