import { ActivityType, BtnID } from '#game';
import { FestActManager } from './FestActManager';

/** The second festival, with panels of its own. Its tabs stand only in the frame of its icon. */
export class FestActBManager extends FestActManager {
  override get MainID(): readonly number[] {
    return [ActivityType.FEST_ACT2];
  }
  override get ButtonID(): number {
    return BtnID.FEST_2;
  }
  override get RdType(): number {
    return 385;
  }

  protected override renderTab(): void {}
}
