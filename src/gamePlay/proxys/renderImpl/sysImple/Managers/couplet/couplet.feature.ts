import { feature } from '#game';
import { NYBarrageAct } from './NYBarrageAct';
import { NYCoupletAct } from './NYCoupletAct';
import { NYCoupletManager } from './NYCoupletManager';

/** Events: couplets on New Year's doors to complete, and wishes for the New Year. */
export default feature({
  managers: { nyCoupletAct: NYCoupletAct, nyCouplet: NYCoupletManager, nyBarrageAct: NYBarrageAct },
});
