import { feature } from '#game';
import { JewTransAct } from './JewTransAct';
import { LimitJewTransAct } from './LimitJewTransAct';

/** Events: an exotic treasure turns into another one, or hands on its level. */
export default feature({ managers: { jewTransAct: JewTransAct, limitJewTransAct: LimitJewTransAct } });
