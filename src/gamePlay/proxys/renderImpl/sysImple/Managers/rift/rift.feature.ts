import { feature } from '#game';
import { RiftManager } from './RiftManager';

export default feature({ managers: { riftManager: RiftManager } });
