import { feature } from '#game';
import { MirrorAct } from './MirrorAct';
import { MirrorManager } from './MirrorManager';

/** Games: a mirror to clear by matching three, stage after stage. */
export default feature({ managers: { mirrorAct: MirrorAct, mirrorManager: MirrorManager }, redDots: ['MIRROR'] });
