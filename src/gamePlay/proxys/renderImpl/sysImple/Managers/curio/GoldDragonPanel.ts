import { IntroPanel, RDBinder, RDType, SysRef } from '#game';
import { jinlongUI } from '#views';
import { DRAGON } from './digPrice';
import { TreasureHunt } from './TreasureHunt';

/** The dot of the gem bounty's door. */
const DOOR = 37_000;
const BOUNTY = 37;
/** From its opening on the board of the bounty has a way to the dragon. */
const GEMS = 39;
const RULES = 64642000; // 1. 每天第一次唤龙免费，之后用唤龙香，用尽时可用鸣玉。 2. 唤龙次数累计到一…

/** Wakes the gold dragon, whose yawn brings gems. */
export class GoldDragonPanel extends TreasureHunt<jinlongUI> {
  constructor() {
    super(jinlongUI, DRAGON, {
      busy: 1829,
      buy: 2154,
      effect: '1134',
      rests: 'texiao',
      gives: 'texiao',
      left: (draws) => `唤龙香用尽时，今日还可用鸣玉唤龙${draws}次`,
      missing: (draws, name) => `再唤${draws}次，得${name}`,
    });
  }

  /** The function itself leads to the gem bounty. */
  protected override get gate(): number {
    return BOUNTY;
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(BOUNTY);
  }

  protected override tell(free: boolean, reward: boolean): void {
    RDBinder.sendTip(this, RDType.DRAGON_FREE, free);
    RDBinder.sendTip(this, RDType.DRAGON_RWD, reward);
    RDBinder.sendTip(this, RDType.GEM_INS_SUMMON, free || reward);
    RDBinder.sendTip(this, DOOR, SysRef.funcopenManager.sysAvailable(GEMS) && (free || reward));
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnIntro, imgTip, imgTipFree } = this._ui;
    RDBinder.bindRD(imgTipFree, RDType.DRAGON_FREE);
    RDBinder.bindRD(imgTip, RDType.DRAGON_RWD);
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }
}
