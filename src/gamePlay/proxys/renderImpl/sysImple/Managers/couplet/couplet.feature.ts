import { feature } from '#game';
import { NYBarrageAct } from './NYBarrageAct';
import { NYCoupletAct } from './NYCoupletAct';
import { NYCoupletManager } from './NYCoupletManager';

export default feature({
  managers: { nyCoupletAct: NYCoupletAct, nyCouplet: NYCoupletManager, nyBarrageAct: NYBarrageAct },
});
