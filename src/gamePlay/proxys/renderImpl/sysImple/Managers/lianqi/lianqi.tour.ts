/*
 * Opens each artifact screen by name, the two dialogs with a sample artifact and grade.
 */
import { SysRef } from '#game';
import { LianQiSuitTip } from './LianQiSuitTip';
import { LianQiUpLvTip } from './LianQiUpLvTip';

export default {
  LianQiManager: () => SysRef.lianQiManager.openMe(),
  LianQiUpLvTip: () => LianQiUpLvTip.getMe().open({ sign: 101 }),
  LianQiSuitTip: () => LianQiSuitTip.getMe().open({ grade: 1 }),
};
