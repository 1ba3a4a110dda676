import { PageFrame, SysRef, UIStage } from '#game';
import { guanfuxuanshangzhuUI } from '#views';

const PASSAGE = 122;
const TABS = 96;

/** The window around the gem bounty and the secret passage. */
export class GemMainPage extends PageFrame<guanfuxuanshangzhuUI> {
  protected override readonly bar = 'tabGemIns';

  constructor() {
    super(guanfuxuanshangzhuUI);
  }

  /** Tabs show once there is more than one. */
  override refreshTabs(): void {
    super.refreshTabs();
    const hasPassage = SysRef.funcopenManager.sysAvailable(PASSAGE);
    this._ui.boxTabs.visible = hasPassage;
    this._ui.boxContent.bottom = hasPassage ? TABS : 0;
  }

  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFriend(this, SysRef.trainingManager);
  }
}
