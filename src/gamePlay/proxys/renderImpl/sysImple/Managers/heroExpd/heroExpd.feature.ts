import { feature } from '#game';
import { HExpdField } from './HExpdField';
import { HeroExpdManager } from './HeroExpdManager';

/** Battles: the hero expedition (英雄远行), level after level, with wounds that stay and talismans. */
export default feature({
  managers: { heroExpdManager: HeroExpdManager, heroExpdField: HExpdField },
  redDots: ['HERO_EXPD', 'HERO_EXPD_LIMITED'],
});
