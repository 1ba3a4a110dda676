import { feature } from '#game';
import { MGKnifeMain } from './knife/MGKnifeMain';
import { MGCenterView } from './MGCenterView';

export default feature({
  managers: { mgCenterView: MGCenterView, mgKnifeMain: MGKnifeMain },
  redDots: ['SMALL_GAMES'],
});
