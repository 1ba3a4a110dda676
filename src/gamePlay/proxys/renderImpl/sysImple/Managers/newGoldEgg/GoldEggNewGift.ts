import { ActivityGiftListPanel } from '#game';

/** Packs of hammers. */
export class GoldEggNewGift extends ActivityGiftListPanel {}
