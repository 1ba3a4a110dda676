import { IntroPanel } from '#game';
import { ScoreTab } from './ScoreTab';

const INSCRIPTIONS = 81;
const RULES = 1419;

/** Raised inscriptions bring gifts. */
export class GraphUPManager extends ScoreTab {
  constructor() {
    super(INSCRIPTIONS);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnIntro.visible = true;
    this._ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }
}
