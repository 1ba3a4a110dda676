import { SysRef } from '#game';
import { pause } from '#test/walk/waiting';
import { Finish, MGChlgFinishPanel } from './MGChlgFinishPanel';
import { MGLevelSelectPanel } from './MGLevelSelectPanel';

export default {
  MGKnifeManager: async () => {
    SysRef.mgKnifeMain.openPassById(1, 1000);
    await pause(1500);
  },
  MGChlgFinishPanel: () =>
    MGChlgFinishPanel.getMe().showPanel(Finish.SUCCESS, {
      killValue: 12,
      useTimeValue: 83_000,
      scoreValue: 1240,
      min: 0,
      max: 12,
      value: 12,
    }),
  MGLevelSelectPanel: () => MGLevelSelectPanel.getMe().open({ gameId: 1 }),
};
