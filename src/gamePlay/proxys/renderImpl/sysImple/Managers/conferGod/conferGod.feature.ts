import { feature } from '#game';
import { ConferGodManager } from './ConferGodManager';

/** Home: the altar where heroes stand for their camp and strengthen all heroes of it. */
export default feature({ managers: { conferGodManager: ConferGodManager }, redDots: ['CONFER'] });
