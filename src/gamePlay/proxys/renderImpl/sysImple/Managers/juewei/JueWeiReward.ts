/*
 * Makes a reward track run on nobility ranks: the player's level takes the place of the day count,
 * and rank names label the score and the rows. A subclass passes its reward type and tab tag, and
 * the constructor registers both the tab and the message under that one tag.
 */
import type { RewardTpl } from '#game';
import { RDBinder, RDType, RewardNonActivityBaseManager, StrTools, SysRef, TabNav } from '#game';
import { RewardZhuManager } from './RewardZhuManager';

const DOT = 457;
const RANK = 1600; // 当前爵位：

/** The reward track of a realm: its score is the nobility rank. */
export abstract class JueWeiReward extends RewardNonActivityBaseManager {
  static override readonly FUN_ID = 230;

  constructor(rewardType: number, tag: string) {
    super(rewardType);
    TabNav.addCoInfo('tabJueWei', tag, this, 'boxContent', this.beforeOpen, SysRef.rewardZhuManager);
    RewardZhuManager.registerMsg(rewardType, tag);
  }

  override getBackInfoNowDay(): number {
    return SysRef.jueweiManager.level;
  }
  override get tipShowVisible(): boolean {
    return true;
  }
  override get tipShowLabel(): string {
    return StrTools.toStr(RANK);
  }
  override get tipShowLabValue(): string {
    return SysRef.jueweiManager.getName(this.score);
  }

  override checkTip(): void {
    super.checkTip();
    // The base check runs first; its tip then goes to both dots.
    for (const dot of [DOT, RDType.JUEWEI_TRACKS]) RDBinder.sendTip(this, dot, this.tip);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.labTitle.text = '境界赏';
  }

  // They never end.
  protected override dayBegan(): void {}
  protected override setTimeVis(): void {
    this._ui.labTimeStr.visible = this._ui.labTime.visible = false;
  }
  /**
   * A rank without a template has an empty name, so its row gives false.
   */
  protected override getIsPush({ con }: RewardTpl): boolean {
    return SysRef.jueweiManager.getName(con) !== '';
  }
  /** Without the realm, which is that of the tab. */
  protected override getLabPointsLab({ con }: RewardTpl): string {
    // A name like "A·B" gives "B"; one without the dot stays whole, as split yields at least one
    // part.
    return SysRef.jueweiManager.getName(con).split('·').at(-1)!;
  }
}
