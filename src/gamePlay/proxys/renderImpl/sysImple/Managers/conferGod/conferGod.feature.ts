import { feature } from '#game';
import { ConferGodManager } from './ConferGodManager';

export default feature({ managers: { conferGodManager: ConferGodManager }, redDots: ['CONFER'] });
