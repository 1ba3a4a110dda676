import { feature } from '#game';
import { HExpdField } from './HExpdField';
import { HeroExpdManager } from './HeroExpdManager';

export default feature({
  managers: { heroExpdManager: HeroExpdManager, heroExpdField: HExpdField },
  redDots: ['HERO_EXPD', 'HERO_EXPD_LIMITED'],
});
