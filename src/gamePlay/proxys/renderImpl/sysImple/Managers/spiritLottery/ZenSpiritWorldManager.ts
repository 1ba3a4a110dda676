import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, BtnID, NewSerType, ownDots, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { ZenSpiritGiftPanel } from './ZenSpiritGiftPanel';
import { ZenSpiritTaskImpl } from './ZenSpiritTaskImpl';
import { ZenSpiritWorldImpl } from './ZenSpiritWorldImpl';

const TYPE = ActivityType.RELIC_ZLXS_LOTTERY;
const { RELIC_ZLXS_LOTTERY, RELIC_ZLXS_LOTTERY_TASK } = NewSerType;

/** Incense that calls a spirit, and all that belongs to it. */
export class ZenSpiritWorldManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.RELIC_ZLXS_LOTTERY;
  readonly RdType = RDType.RELIC_ZLXS_LOTTERY;
  readonly zenSpiritWorldImpl: ZenSpiritWorldImpl;
  readonly zenSpiritTaskImpl: ZenSpiritTaskImpl;
  readonly zenSpiritGift: ZenSpiritGiftPanel;

  constructor() {
    super(xianshizhuUI);
    this.zenSpiritWorldImpl = new ZenSpiritWorldImpl(this);
    this.zenSpiritTaskImpl = new ZenSpiritTaskImpl(this);
    this.zenSpiritGift = new ZenSpiritGiftPanel(this);
  }

  override get tipConfig(): TipConfig {
    return ownDots(TYPE, true, [
      [RELIC_ZLXS_LOTTERY, this.zenSpiritWorldImpl.getRed(), true],
      [RELIC_ZLXS_LOTTERY_TASK, this.zenSpiritWorldImpl.getTaskRed(), true],
    ]);
  }
}
