/*
 * Brings the panels and battle fields of the pillar and the stages onto the screen, one entry for
 * each, keyed by name. Entries that depend on the pillar or the stages open that panel first and
 * wait for it, because they take their data from its lists or act on its view. The others call
 * their target directly with fixed ids.
 */
import { SysRef, standBattle } from '#game';
import { until } from '#test/walk/waiting';
import { GodCastBuff01Tips } from './GodCastBuff01Tips';
import { GodCastEnemyInfoTip } from './GodCastEnemyInfoTip';
import { GodCastPartner } from './GodCastPartner';
import { GodCastRwdPanel } from './GodCastRwdPanel';
import { SG_GodCastWipePanel } from './SG_GodCastWipePanel';

/**
 * Needs openPillar to have finished: the view is taken as present, and the first battle is read
 * from its list.
 */
const battle = () => {
  const { uiLoader } = SysRef.sg_godCastManager;
  return uiLoader!.view!.listModel.array[0];
};
const openPillar = async (): Promise<void> => {
  const { sg_godCastManager: pillar } = SysRef;
  pillar.openMe();
  await until(() => pillar.isOpen);
};

const openStages = async (): Promise<void> => {
  const { godCastStage: stages } = SysRef;
  stages.openMe();
  await until(() => stages.isOpen);
};

export default {
  GodCastLeftField: () => standBattle(67_954_000, SysRef.godCastLeftField),
  GodCastRightField: () => standBattle(67_954_001, SysRef.godCastRightField),
  SG_GodCastField: () => standBattle(67_950_111, SysRef.sg_godCastField),
  GodCastSupport: async () => {
    const { godCastSupport } = SysRef;
    godCastSupport.showPanel(1);
    await until(() => godCastSupport.isOpen);
    // The tab can be switched only once the panel is open and its view exists.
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
    // The count is fixed at 1 so that the sweep button is enabled, whatever the player really has
    // left.
    SG_GodCastWipePanel.getMe().showMe({ rwd, floor, insid, cnt: 1 });
  },
  // The two entries in buffed differ in their third part, 0 for the own side and 1 for the foes,
  // so each strip gets one chosen buff.
  SG_GodCastManager: async () => {
    await openPillar();
    // A floor with three battles.
    SysRef.sg_godCastManager.updateInfo({
      floor: 30,
      ins: [67950401],
      challenge: 2,
      swept: 1,
      cards: [],
      godweapon: [],
      guardianIds: [],
      buff: [],
      buffed: ['1102_1_0_20', '1009_1_1_10'],
      hired: [],
    });
  },
  GodCastRwdPanel: async () => {
    await openStages();
    const rwd = [{ dwBaseId: 701002, dwCount: 30 }];
    // With 8 stars in hand, of the goals 6, 12, 18 and 24 only the first can be claimed.
    const stars = (star: number) => ({
      star,
      have: 8,
      rwd,
      hasGet: false,
      canGet: star <= 8,
      desc: `本周集齐${star}颗星`,
    });
    GodCastRwdPanel.getMe().showMe({ task: [6, 12, 18, 24].map(stars) });
  },
  StageInfoPanel: async () => {
    await openStages();
    SysRef.godCastStage.uiLoader!.view!.listStage.array[0].open();
  },
  GodCastPartner: () => GodCastPartner.getMe().showMe([{ type: 67950001 }, { type: 67950005 }]),
  GodCastBuffTips: async () => {
    await openPillar();
    SysRef.sg_godCastManager.skillClick(1);
  },
};
