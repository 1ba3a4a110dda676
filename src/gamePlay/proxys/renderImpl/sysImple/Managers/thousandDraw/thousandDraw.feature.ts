import { feature } from '#game';
import { QianChouFrame } from './QianChouFrame';

/** Draws: many times ten draws of heroes, of which the player keeps the best ten. */
export default feature({ managers: { qianchouFrame: QianChouFrame } });
