import { MessageBox } from './MessageBox';

export default { MessageBox: () => MessageBox.showMsg('雾里的钟声停了。要回渡口看看吗？') };
