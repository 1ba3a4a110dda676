import { ActivityGiftListPanel } from '#game';

/** Packs with tickets for the bell. */
export class OptionSummonBaseGift extends ActivityGiftListPanel {}
