import { hostPage } from '#engine';

/** No order came, or none that can be read: whoever wanted to pay must know. */
export const orderFailed = (): void => hostPage.alert('充值请求失败');
