import { feature } from '#game';
import { ChipConvertManager } from './ChipConvertManager';

/** Events: an antique is given for another one. */
export default feature({ managers: { chipConvertManager: ChipConvertManager } });
