import { Finish, MGChlgFinishPanel } from './MGChlgFinishPanel';
import { MGLevelSelectPanel } from './MGLevelSelectPanel';

export default {
  MGChlgFinishPanel: () =>
    MGChlgFinishPanel.getMe().showPanel(Finish.SUCCESS, { killValue: 12, useTimeValue: 83_000, scoreValue: 1240 }),
  MGLevelSelectPanel: () => MGLevelSelectPanel.getMe().open({ gameId: 1 }),
};
