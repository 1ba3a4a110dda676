import { feature } from '#game';
import { ChipConvertManager } from './ChipConvertManager';

export default feature({ managers: { chipConvertManager: ChipConvertManager } });
