import { feature } from '#game';
import { AstrologyAct } from './AstrologyAct';
import { AstrologyPreview } from './AstrologyPreview';

/** Draws: the nights of the stars, a chart with two rings of prizes. */
export default feature({
  managers: { astrologyAct: AstrologyAct, astrologyPreview: AstrologyPreview },
  redDots: ['ASTROLOGYTASK', 'ASTROLOGYWEEK'],
});
