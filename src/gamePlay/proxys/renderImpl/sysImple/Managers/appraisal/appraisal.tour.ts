import { SysRef } from '#game';

/**
 * Returns a function, so no panel opens until that function is called.
 */
const tab = (subType: number) => () => {
  SysRef.appraisalNewManager.jumpToBottomView(27, subType);
  return SysRef.appraisalNewManager.id2Open[27][subType];
};

export default { AppraisalAct: tab(59), AppraisalTaskAct: tab(61) };
