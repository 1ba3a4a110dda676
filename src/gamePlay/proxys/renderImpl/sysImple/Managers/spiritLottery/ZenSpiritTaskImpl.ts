import { ActivityType, LotteryTaskPanel, NewSerType } from '#game';
import { yishouxianshi2UI } from '#views';
import type { ZenSpiritWorldManager } from './ZenSpiritWorldManager';

/** What earns incense. */
export class ZenSpiritTaskImpl extends LotteryTaskPanel<yishouxianshi2UI> {
  declare readonly Master: ZenSpiritWorldManager;

  constructor(master: ZenSpiritWorldManager) {
    super(ActivityType.RELIC_ZLXS_LOTTERY, NewSerType.RELIC_ZLXS_LOTTERY_TASK, master, yishouxianshi2UI);
  }

  protected get lottery() {
    return this.Master.zenSpiritWorldImpl;
  }
}
