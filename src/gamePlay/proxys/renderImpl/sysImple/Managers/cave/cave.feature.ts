import { feature } from '#game';
import { BossCaveBP } from './BossCaveBP';

export default feature({ managers: { bossCaveBP: BossCaveBP } });
