import { feature } from '#game';
import { QianChouFrame } from './QianChouFrame';

export default feature({ managers: { qianchouFrame: QianChouFrame } });
