import { feature } from '#game';
import { MGCenterView } from './MGCenterView';

export default feature({ managers: { mgCenterView: MGCenterView }, redDots: ['SMALL_GAMES'] });
