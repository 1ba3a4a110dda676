/*
 * Opens the window of reward tracks on the tab that the caller asks for. showMe keeps the request
 * in _parm; from there beforeOpen takes the function to check, and afterOpen the reward type,
 * which it turns into a tab by the tags given to registerMsg.
 */
import type { Sprite } from '#engine';
import { ManagerBase, RDBinder, RewardNonActivityBaseManager, RewardType, SysRef, UIStage } from '#game';
import { kaoshangzhuUI } from '#views';

interface Asked {
  /** The track to begin with. */
  readonly openRewardType?: number;
  /** A function that must be open. */
  readonly fundID?: number;
}

const PASSES = 167;
const TRACKS = 231;
const { getRDType } = RewardNonActivityBaseManager;

/** The window of the nobility's reward tracks. */
export class RewardZhuManager extends ManagerBase<kaoshangzhuUI> {
  /** Tabs by reward type. */
  private static readonly _registerTagObj = new Map<number, string>();
  /**
   * Empty at first, so opening without showMe checks TRACKS alone.
   */
  private _parm: Asked = {};

  constructor() {
    super(kaoshangzhuUI);
  }

  /**
   * A second tag for the same type replaces the first.
   */
  static registerMsg(rewardType: number, tag: string): void {
    RewardZhuManager._registerTagObj.set(rewardType, tag);
  }

  /** What is asked for holds until it is called again. */
  showMe(parm: Asked): void {
    // Has to be set before openMe, as the checks on opening read it.
    this._parm = parm;
    this.openMe();
  }

  get ui(): kaoshangzhuUI {
    return this._ui;
  }

  override beforeOpen(): boolean {
    const { fundID } = this._parm;
    const isOpen = (id: number): boolean => SysRef.funcopenManager.panelCanOpen(id, true);
    // With a fundID both that function and PASSES must be open; without one, or with 0, TRACKS
    // decides.
    return fundID ? isOpen(fundID) && isOpen(PASSES) : isOpen(TRACKS);
  }

  protected override boxFor(): Sprite {
    return this._ui.boxContent;
  }

  protected override initPanel(): void {
    const { fanJingImgTip, shenJingImgTip, tabJueWei, xianJingImgTip } = this._ui;
    tabJueWei.checkWithTag = true;
    UIStage.getMe().setFriend(this, SysRef.jueweiManager);
    RDBinder.bindRD(fanJingImgTip, getRDType(RewardType.JUEWEI_REWARD_FAN));
    RDBinder.bindRD(xianJingImgTip, getRDType(RewardType.JUEWEI_REWARD_XIAN));
    RDBinder.bindRD(shenJingImgTip, getRDType(RewardType.JUEWEI_REWARD_SHEN));
  }

  protected override afterOpen(): void {
    const { tabJueWei } = this._ui;
    const tag = RewardZhuManager._registerTagObj.get(this._parm.openRewardType ?? 0);
    if (tag) tabJueWei.selectByTag(tag);
    else tabJueWei.selectedIndex = 0;
  }

  protected override afterClose(): void {
    // No tab stays selected, so the next opening changes the index even if it picks the same tab.
    this._ui.tabJueWei.selectedIndex = -1;
  }
}
