import { feature } from '#game';
import { NewSerYYTransAct } from './NewSerYYTransAct';
import { YYTransAct } from './YYTransAct';

/** Events: a hero of the demons or the gods becomes another one. */
export default feature({ managers: { yyTransAct: YYTransAct, newSerYYTransAct: NewSerYYTransAct } });
