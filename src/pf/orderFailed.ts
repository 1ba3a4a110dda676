import { host } from '#engine';

export const NO_ORDER = '充值请求失败';

/** No order came, or none that can be read: whoever wanted to pay must know. */
export const orderFailed = (): void => host.alert(NO_ORDER);
