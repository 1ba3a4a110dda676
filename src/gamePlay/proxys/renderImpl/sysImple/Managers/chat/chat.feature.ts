import { feature } from '#game';
import { ChatManager } from './ChatManager';

export default feature({ managers: { chatManager: ChatManager } });
