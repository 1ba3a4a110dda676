import type { ChlgRwdPanel, ManagerBase } from '#game';
import { MapActType, StageField, SysRef } from '#game';
import { TombRetPlanel } from './TombRetPlanel';

/** Where the stages of the tomb of swords are fought. */
export class TombField extends StageField {
  protected override get playsType(): number {
    return MapActType.TOMBOF;
  }
  protected override get home(): ManagerBase {
    return SysRef.tombOfSwordManager;
  }
  protected override get victory(): ChlgRwdPanel {
    return TombRetPlanel.getMe();
  }
}
