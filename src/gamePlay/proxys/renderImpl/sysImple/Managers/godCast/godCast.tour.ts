import { SysRef } from '#game';
import { until } from '../../../../../../../test/walk/waiting';
import { GodCastBuff01Tips } from './GodCastBuff01Tips';
import { GodCastEnemyInfoTip } from './GodCastEnemyInfoTip';
import { SG_GodCastWipePanel } from './SG_GodCastWipePanel';

const battle = () => {
  const { uiLoader } = SysRef.sg_godCastManager;
  return uiLoader!.view!.listModel.array[0];
};
const openPillar = async (): Promise<void> => {
  const { sg_godCastManager: pillar } = SysRef;
  pillar.openMe();
  await until(() => pillar.isOpen);
};

export default {
  GodCastSupport: async () => {
    const { godCastSupport } = SysRef;
    godCastSupport.showPanel(1);
    await until(() => godCastSupport.isOpen);
    godCastSupport.uiLoader!.view!.tabSupport.selectedIndex = 1;
  },
  GodCastBuff01Tips: async () => {
    await openPillar();
    GodCastBuff01Tips.getMe().showMe(battle());
  },
  GodCastEnemyInfoTip: async () => {
    await openPillar();
    GodCastEnemyInfoTip.getMe().open(battle());
  },
  SG_GodCastWipePanel: async () => {
    await openPillar();
    const { floor, insid, wipeRwd: rwd } = battle();
    SG_GodCastWipePanel.getMe().showMe({ rwd, floor, insid, cnt: 1 });
  },
  SG_GodCastManager: async () => {
    await openPillar();
    // A floor with three battles.
    SysRef.sg_godCastManager.updateInfo({
      ...{ floor: 30, ins: [67950401], challenge: 2, swept: 1, cards: [], godweapon: [], guardianIds: [] },
      ...{ buff: [], buffed: ['1102_1_0_20', '1009_1_1_10'], hired: [] },
    });
  },
  GodCastBuffTips: async () => {
    await openPillar();
    SysRef.sg_godCastManager.skillClick(0);
  },
};
