import { feature } from '#game';
import { HongbaoAct } from './HongbaoAct';

/** Events: a rain of red packets (红包雨), twice a day. */
export default feature({ managers: { hongbaoAct: HongbaoAct } });
