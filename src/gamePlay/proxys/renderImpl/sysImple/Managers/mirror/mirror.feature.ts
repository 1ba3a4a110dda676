import { feature } from '#game';
import { MirrorAct } from './MirrorAct';
import { MirrorManager } from './MirrorManager';

export default feature({ managers: { mirrorAct: MirrorAct, mirrorManager: MirrorManager }, redDots: ['MIRROR'] });
