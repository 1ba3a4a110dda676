import { SysRef, standBattle } from '#game';
import { pause } from '#test/walk/waiting';
import { LadderRankPanel } from './LadderRankPanel';
import { LadderRecordPanel } from './LadderRecordPanel';
import { LadderQuery } from './ladderRules';
import { RivalPartnerPanel } from './RivalPartnerPanel';

const known = async (): Promise<void> => {
  SysRef.ladderManager.query(LadderQuery.QT_UI);
  await pause(500);
};

export default {
  LadderField: () => standBattle(65502019, SysRef.ladderField),
  RivalPartnerPanel: async () => {
    await known();
    RivalPartnerPanel.getMe().showPanel(SysRef.ladderManager.info!.targets[0]);
  },
  LadderRankPanel: async () => {
    await known();
    LadderRankPanel.getMe().openMe();
  },
  LadderRecordPanel: async () => {
    await known();
    LadderRecordPanel.getMe().openMe();
  },
};
