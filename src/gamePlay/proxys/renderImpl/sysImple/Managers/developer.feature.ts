import { feature } from '#game';
import { InitManager } from '../InitManager';
import { KeyboardManager } from './KeyboardManager';

export default feature({ managers: { initManager: InitManager, keyboardManager: KeyboardManager } });
