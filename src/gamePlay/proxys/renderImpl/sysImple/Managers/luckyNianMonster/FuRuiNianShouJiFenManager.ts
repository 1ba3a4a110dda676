import { FloatingShop } from '#game';

/** Where luck buys goods. */
export class FuRuiNianShouJiFenManager extends FloatingShop {}
