/*
 * Offers one opener for each of three message windows, so that a tour can show them with sample
 * words.
 */
import { MessageBox } from './MessageBox';
import { MessageBoxItem } from './MessageBoxItem';
import { Toast } from './Toast';

const item = { dwBaseId: 209005, dwCount: 2 };

export default {
  MessageBox: () => MessageBox.showMsg('雾里的钟声停了。要回渡口看看吗？'),
  MessageBoxItem: () => MessageBoxItem.getMe().ask(item, '要收下老渔夫的谢礼吗？'),
  Toast: () => Toast.showLoading({ title: '正在清理', mask: true }),
};
