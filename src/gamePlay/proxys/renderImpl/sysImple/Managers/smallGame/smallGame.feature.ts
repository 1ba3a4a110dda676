import { feature } from '#game';
import { MGKnifeMain } from './knife/MGKnifeMain';
import { MGameDataInfo } from './MGameDataInfo';
import { MGCenterView } from './MGCenterView';

export default feature({
  managers: { mgData: MGameDataInfo, mgCenterView: MGCenterView, mgKnifeMain: MGKnifeMain },
  redDots: ['SMALL_GAMES'],
});
