import { feature } from '#game';
import { RiftManager } from './RiftManager';

/** Battles: the doors to all secret realms (裂隙). */
export default feature({ managers: { riftManager: RiftManager }, redDots: ['RIFT_DOORS'] });
