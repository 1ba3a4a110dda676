import { SysRef, standBattle } from '#game';
import { LianYuPagodaRwdPanel } from './LianYuPagodaRwdPanel';
import { LianyuPagodaBuyManager } from './LianyuPagodaBuyManager';
import { LianyuPagodaChaManage } from './LianyuPagodaChaManage';
import { LianyuPagodaRankPanel } from './LianyuPagodaRankPanel';

const FIRST = 65220001;
const climbers = ['韩堰', '祝千灯', '苇白', '墨狸'];

export default {
  LianyuPagodaBuyManager: () => LianyuPagodaBuyManager.getMe().showPnael(50),
  LianyuPagodaChaManage: () => LianyuPagodaChaManage.getMe().showPanel(SysRef.lianyuPagoda.floorAt(1)!),
  LianyuPagodaField: () => standBattle(FIRST, SysRef.lianyuPagodaField),
  LianyuPagodaRankPanel: () =>
    LianyuPagodaRankPanel.getMe().showPanel(climbers.map((name, i) => ({ rank: i + 1, name, record: 40 - i }))),
  LianYuPagodaRwdPanel: () => LianYuPagodaRwdPanel.getMe().showPanel({ curfloor: 7, index: 0 }),
};
