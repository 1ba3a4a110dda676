import { feature } from '#game';
import { SubscribeManager } from './SubscribeManager';

export default feature({ managers: { subscribeManager: SubscribeManager } });
