import { feature } from '#game';
import { MGKnifeMain } from './knife/MGKnifeMain';
import { MGameDataInfo } from './MGameDataInfo';
import { MGCenterView } from './MGCenterView';

/** Games: the stage with a door to each small game (小戏台), and the knife game (绕身刀). */
export default feature({
  managers: { mgData: MGameDataInfo, mgCenterView: MGCenterView, mgKnifeMain: MGKnifeMain },
  redDots: ['SMALL_GAMES'],
});
