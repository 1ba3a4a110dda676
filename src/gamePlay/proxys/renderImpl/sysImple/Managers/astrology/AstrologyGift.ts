import { ActivityGiftListPanel } from '#game';

/** Packs with lanterns for the stars. */
export class AstrologyGift extends ActivityGiftListPanel {}
