import { Component } from '#engine';
import { IntroPanel } from '../gamePlay/proxys/renderImpl/sysImple/Managers/Others/IntroPanel';

/** Explains the rules when its node is tapped. */
export class IntroComp extends Component {
  /** Row of the long texts. */
  introID = Number.NaN;
  maxHeight = 600;

  protected override onClick(): void {
    IntroPanel.getMe().showIntro(this.introID, null, this.maxHeight);
  }
}
