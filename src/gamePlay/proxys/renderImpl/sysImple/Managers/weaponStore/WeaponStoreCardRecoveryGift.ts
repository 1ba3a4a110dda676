import { CardTableGift } from '#game';

/** Packs with keys for the boxes of weapons. */
export class WeaponStoreCardRecoveryGift extends CardTableGift {}
