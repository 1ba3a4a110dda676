import { NyCSBossBuyTip } from '../festivalBoss/NyCSBossBuyTip';

/** Asks before points of a pass are bought. */
export class RewardBuyTip extends NyCSBossBuyTip {}
