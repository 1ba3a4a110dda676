import { feature } from '#game';
import { WechatShareManager } from './WechatShareManager';

export default feature({ managers: { wechatShareManager: WechatShareManager } });
