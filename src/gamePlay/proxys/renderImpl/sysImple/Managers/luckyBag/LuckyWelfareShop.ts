import { FloatingShop } from '#game';

/** Where the luck of opened bags buys things. */
export class LuckyWelfareShop extends FloatingShop {}
