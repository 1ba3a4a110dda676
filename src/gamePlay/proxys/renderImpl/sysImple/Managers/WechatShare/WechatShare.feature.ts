import { feature } from '#game';
import { WechatShareManager } from './WechatShareManager';

/** Channels: rewards for inviting others to the game (分享有礼). */
export default feature({ managers: { wechatShareManager: WechatShareManager } });
