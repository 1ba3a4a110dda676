import { ActFrameManager, ActivityType } from '#game';
import { kaifuzhuUI } from '#views';

/** The gifts of a player's first eight days. */
export class EightLoginManager extends ActFrameManager<kaifuzhuUI> {
  readonly MainID = [ActivityType.Eight_SIGN];
  readonly ButtonID = 100;
  readonly RdType = 425;

  constructor() {
    super(kaifuzhuUI);
  }

  override get needsMoney(): boolean {
    return true;
  }
}
