import { feature } from '#game';
import { HongbaoAct } from './HongbaoAct';

export default feature({ managers: { hongbaoAct: HongbaoAct } });
