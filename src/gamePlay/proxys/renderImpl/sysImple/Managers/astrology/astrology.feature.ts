import { feature } from '#game';
import { AstrologyAct } from './AstrologyAct';
import { AstrologyPreview } from './AstrologyPreview';

export default feature({
  managers: { astrologyAct: AstrologyAct, astrologyPreview: AstrologyPreview },
  redDots: ['ASTROLOGYTASK', 'ASTROLOGYWEEK'],
});
