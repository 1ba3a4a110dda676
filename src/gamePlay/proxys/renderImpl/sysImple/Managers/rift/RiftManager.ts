import { afterTables, ModeHub, RDType, SysRef } from '#game';
import { secretterritory1UI } from '#views';
import { RiftTpl } from './RiftTpl';

const TRIAL_TOWER = 14;

/** Doors to all secret realms. */
export class RiftManager extends ModeHub<secretterritory1UI> {
  static override readonly FUN_ID = 67;

  constructor() {
    super(secretterritory1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '2.47': afterTables(() => this.lights(RDType.RIFT_DOORS, [TRIAL_TOWER])) });
  }

  protected get entries(): readonly RiftTpl[] {
    return RiftTpl.inOrder;
  }

  /** Realms that are modes of the field of trials, too, have one dot for both. */
  override dotOf(funID: number): number {
    return SysRef.trainingManager.getRDType(funID) ?? funID * 1000;
  }
}
