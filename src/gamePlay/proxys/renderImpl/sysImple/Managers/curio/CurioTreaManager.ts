/*
 * Fits the general TreasureHunt to the old tomb: the constructor hands over its price and texts,
 * `tell` spreads its news over the red dots, and initPanel ties buttons to the rules, the library,
 * the bag and the packs. The dots bound in initPanel are the same that `tell` lights.
 */
import { IntroPanel, RDBinder, RDType, StrTools, SysRef } from '#game';
import { gudongmojinUI } from '#views';
import { CurioBagPanel } from './CurioBagPanel';
import { CurioLibPanel } from './CurioLibPanel';
import { TOMB } from './digPrice';
import { TreasureHunt } from './TreasureHunt';

const RULES = 1147; // 1. 每天第一次寻宝免费，之后用寻宝令，获得古玩和材料。 2. 寻宝令用尽时可用…
const TITLE = 611; // 超值礼包
const PACKS = [64016001, 64016002, 64016003, 64016004];

/** Digs for curios in the old tomb. */
export class CurioTreaManager extends TreasureHunt<gudongmojinUI> {
  static override readonly FUN_ID = 89;

  constructor() {
    super(gudongmojinUI, TOMB, {
      busy: 1829,
      buy: 1830,
      effect: '1143',
      rests: 'idle',
      gives: 'open',
      // Functions, because the number of digs and the name are known only when the text is shown.
      left: (digs) => `寻宝令用尽时，今日还可用鸣玉掘${digs}铲`,
      missing: (digs, name) => `再掘${digs}铲，得${name}`,
    });
  }

  protected override tell(free: boolean, reward: boolean): void {
    // The outer two dots light for either reason, the inner two for one each: a free dig without a
    // reward lights all but the last. False is sent as well, so that a dot goes out again.
    RDBinder.sendTip(this, SysRef.csBossZhuManager.getRdTypeByTag(1), free || reward);
    RDBinder.sendTip(this, RDType.KUNLUNSHENGXU_ZHU, free || reward);
    RDBinder.sendTip(this, RDType.CURIOTREA_FREE, free);
    RDBinder.sendTip(this, RDType.CURIOTREA_RWD, reward);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    RDBinder.bindRD(_ui.imgTipFree, RDType.CURIOTREA_FREE);
    RDBinder.bindRD(_ui.imgTip, RDType.CURIOTREA_RWD);
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnLib.on('click', this, () => CurioLibPanel.getMe().openMe());
    _ui.btnRec.on('click', this, () => CurioBagPanel.getMe().openMe());
    // The method is passed bare, so `this` must go along as the caller.
    _ui.btnGift.on('click', this, this.openGift);
  }

  /** Packs that bring tokens. */
  openGift(): void {
    SysRef.activityMan.openRMBPanel(PACKS, StrTools.getLocalText(TITLE));
  }
}
