import { feature } from '#game';
import { SubscribeManager } from './SubscribeManager';

/** Channels: reminders (提醒) that the host sends to players who are away. */
export default feature({ managers: { subscribeManager: SubscribeManager } });
