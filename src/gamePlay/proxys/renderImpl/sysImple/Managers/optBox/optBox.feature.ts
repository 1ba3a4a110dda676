import { feature } from '#game';
import { OptBoxManager } from './OptBoxManager';

export default feature({ managers: { optBoxManager: OptBoxManager } });
