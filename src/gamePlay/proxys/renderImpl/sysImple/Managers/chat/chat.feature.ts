import { feature } from '#game';
import { ChatManager } from './ChatManager';
import { NoticeManager } from './NoticeManager';

/** Friends: chat on all channels (传音), with requests for help among guild mates. */
export default feature({ managers: { chatManager: ChatManager, noticeManager: NoticeManager } });
