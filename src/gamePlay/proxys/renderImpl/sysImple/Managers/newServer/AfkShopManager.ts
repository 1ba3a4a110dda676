import { FloatingShop } from '#game';

/** What the hunt of these days can be exchanged for. */
export class AfkShopManager extends FloatingShop {}
