import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { MessageBox } from '../../messageBox/MessageBox';

const VALUABLE = 62524020; // 其中有&0&等&1&件珍贵之物，用掉就回不来了，确定吗？

/** Asks before something is used up that isn't easily had again, by the names of such things. Without any it goes on at once. */
export function askBeforeUse(valuables: readonly string[], go: () => void): void {
  if (valuables.length) MessageBox.showMsg(StrTools.getLocalText(VALUABLE, [valuables[0], valuables.length]), go);
  else go();
}
