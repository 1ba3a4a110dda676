import { HeroLifeCell } from '#game';

/** Somebody on the way. */
export class HExpdHeroCell extends HeroLifeCell {}
