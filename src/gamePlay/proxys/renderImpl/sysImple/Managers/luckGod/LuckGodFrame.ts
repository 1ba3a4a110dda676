import { ActFrameManager, ActivityType, BtnID } from '#game';
import { xianshizhuUI } from '#views';
import { LuckGod } from './LuckGod';

/** The hall of the fortune god. */
export class LuckGodFrame extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.LUCKGOD];
  readonly ButtonID = BtnID.LUCKGOD;
  readonly RdType = 67020000;
  readonly LuckGod: LuckGod;

  constructor() {
    super(xianshizhuUI);
    this.LuckGod = new LuckGod(this);
  }
}
