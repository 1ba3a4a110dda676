import { feature } from '#game';
import { Earned } from './Earned';

/** Ground: the cells and dialogs of whatever is sold in any shop. */
export default feature({ managers: { earned: Earned } });
