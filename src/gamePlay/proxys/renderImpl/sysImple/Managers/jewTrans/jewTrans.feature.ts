import { feature } from '#game';
import { JewTransAct } from './JewTransAct';
import { LimitJewTransAct } from './LimitJewTransAct';

export default feature({ managers: { jewTransAct: JewTransAct, limitJewTransAct: LimitJewTransAct } });
