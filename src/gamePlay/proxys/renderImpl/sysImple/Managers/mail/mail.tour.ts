import { MyLogicData } from '#game';
import { MailPanel } from './MailPanel';

const mail = {
  dwMailID: 1,
  szTitle: '雾泽来信',
  boRead: false,
  keepDay: 14,
  gotitems: [],
  szNotice: '守钟人，钟片在你手里响了第一声。{br}这些先拿着，路上用得着。',
  stItems: [701001, 209101, 207005].map((dwItemId) => ({ dwItemId, dwItemNum: 20 })),
};

export default {
  MailPanel: () => MailPanel.getMe().showDetail({ ...mail, tSendTime: MyLogicData.data.srvSysSec - 7200 }),
};
