import { ActivityGiftListPanel } from '#game';

/** Packs for whoever receives a guest. */
export class HuangZuJiangLinBaseGift extends ActivityGiftListPanel {}
