import { StrTools, Texts, TipsBase, UITools } from '#game';
import { bufftipsUI } from '#views';

const LIGHT = '#EDEEF0';

interface BossBuff {
  readonly name: string;
  readonly lev: number;
  /** What it does now, and on the next level. */
  readonly desc1: string;
  readonly desc2: string;
}

/** What strengthens all who fight the boss of the fair. */
export class NyCSBossTip extends TipsBase<bufftipsUI, BossBuff> {
  constructor() {
    super(bufftipsUI);
  }

  protected override renderInfo(): void {
    const { bossImg, bossName, desc1, desc2, labLev } = this._ui;
    const { desc1: now, desc2: next, lev, name } = this._info;
    bossName.text = name;
    labLev.text = StrTools.getLocalText(Texts.LEVEL, [lev]);
    desc1.innerHTML = StrTools.formatHTML(now, LIGHT);
    desc2.innerHTML = StrTools.formatHTML(next, LIGHT);
    UITools.showViewSwitcherByName(bossImg, name);
  }
}
