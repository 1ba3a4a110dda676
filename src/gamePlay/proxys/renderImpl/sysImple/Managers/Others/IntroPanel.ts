import { StringTpl } from '../../../../../../game/orv/render/sysTools/utils/StringTpl';
import { single } from '../../../../../../kelto/framework/single';
import { MessageBox } from '../messageBox/MessageBox';

/** Explains the rules of something: so far in a message box. */
export class IntroPanel {
  static getMe(): IntroPanel {
    return single(IntroPanel);
  }

  showIntro(introID: number, _rwd: readonly (string | number)[] | null = null, _maxHeight = 600): void {
    const text = StringTpl.getTipStr(introID);
    if (text) MessageBox.showMsg(text, null, null, null, null, true);
  }
}
