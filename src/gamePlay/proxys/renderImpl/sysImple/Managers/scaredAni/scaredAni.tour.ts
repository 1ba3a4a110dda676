/*
 * Maps names to functions that open the beast windows with sample data, such as five offerings
 * numbering 20, 19, 18, 16 and 15.
 */
import { SysRef } from '#game';
import { Beasts } from './Beasts';
import { SAChaosTip } from './SAChaosTip';
import { SAGradePanel } from './SAGradePanel';

export default {
  SacredAniManager: () => SysRef.sacredAniManager.openMe(),
  SAGradePanel: () => SAGradePanel.getMe().showGradeAttr(new Beasts().gradesOf(0)),
  SAChaosTip: () => SAChaosTip.getMe().showPanel([0, 1, 2, 4, 5].map((i) => ({ item: 637840 + i, num: 20 - i }))),
};
