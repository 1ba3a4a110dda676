import { feature } from '#game';
import { NewSerYYTransAct } from './NewSerYYTransAct';
import { YYTransAct } from './YYTransAct';

export default feature({ managers: { yyTransAct: YYTransAct, newSerYYTransAct: NewSerYYTransAct } });
