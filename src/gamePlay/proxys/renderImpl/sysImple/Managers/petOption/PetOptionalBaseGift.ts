import { ActivityGiftListPanel } from '#game';

/** Packs with whistles. */
export class PetOptionalBaseGift extends ActivityGiftListPanel {}
