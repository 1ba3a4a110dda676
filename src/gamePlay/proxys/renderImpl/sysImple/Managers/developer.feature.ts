import { feature } from '#game';
import { InitManager } from '../InitManager';
import { KeyboardManager } from './KeyboardManager';

/** Ground: what taps and keys do everywhere, and tools for developers, such as finding an item (物品查询). */
export default feature({ managers: { initManager: InitManager, keyboardManager: KeyboardManager } });
