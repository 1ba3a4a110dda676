/*
 * Starts and stops automatic travels in a chapter and shows what they have gathered. The buttons
 * pass their wishes to SysRef.shanHaiJing or send a command; they don't touch the display
 * themselves. It is renderInfo that redraws everything, bound to changes of the travels and of the
 * bag.
 */
import type { PointerInput } from '#engine';
import { CoinType, GamePlayTpl, PrivilegeInfo, SendMsgTools, StrTools, SysRef, TipsBase } from '#game';
import { shanhaijing4UI } from '#views';
import { ShanHaiJingPrivilege } from './beast/ShanHaiJingPrivilege';
import { ShanHaiJingCmd } from './ShanHaiJingCmd';
import { ENERGY, ENERGY_A_TRAVEL } from './seasRules';
import type { ShanHaijingChapterVO } from './vo/ShanHaijingChapterVO';

/**
 * Numbers of texts; [0] is filled with the first value of the list that toStr is given.
 */
const texts = {
  done: 66718002, // 这一章已经走遍了
  travels: 66718008, // 脚力还够走[0]次
  waiting: 66718009, // [0]件奇遇在等你
  privilege: 66718065, // 开通山海特权，就能自动游历
};

/** Where the middle of the button stands that starts and ends them: right of the one for rewards, or in the middle. */
const BESIDE = 466;
const ALONE = 340;

/** Travels that go on by themselves, and what they have brought so far. */
export class ShanHaiJingAutoTravel extends TipsBase<shanhaijing4UI, ShanHaijingChapterVO> {
  constructor() {
    super(shanhaijing4UI);
  }

  protected override initManager(): void {
    this.followOpen({ shanHaiChanged: this.renderInfo, updateBagWealth: this.renderInfo });
  }

  /** The chapter where they go on, else the one given. */
  openFor(chapter: ShanHaijingChapterVO): void {
    // Without a sync the lookup uses 0, and when no chapter is found under the number, the given
    // one is opened.
    const { dicChaptersVO, ShanHaiJingCmd_AutoTravelSync: auto } = SysRef.shanHaiJing;
    this.open(dicChaptersVO[auto?.autoTravelChapter ?? 0] ?? chapter);
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnAutoTravel: () => this._begin(),
      btnStopAutoTravel: () => SysRef.shanHaiJing.autoTravel(false),
      // The same command as an ordinary travel, but with chapter 0 in place of a chapter's id.
      btnGetReward: () => this.sendRpcNotice(ShanHaiJingCmd.Travel, { chapter: 0, auto: false }),
    });
  }

  /**
   * A finished chapter is refused first, so nobody is sent to the privilege window for a chapter
   * with nothing left to do.
   */
  private _begin(): void {
    if (this._info.isDone) {
      SendMsgTools.message(StrTools.toStr(texts.done));
      return;
    }
    const { ETQT_SHJ_AUTO_TRAVEL } = PrivilegeInfo.eTeQuanType;
    if (!SysRef.spMallManager.isPrivilegeActivated(ETQT_SHJ_AUTO_TRAVEL)) {
      SendMsgTools.message(StrTools.toStr(texts.privilege));
      ShanHaiJingPrivilege.getMe().openWithPrivilegeIndex();
      return;
    }
    // autoTravel is given no chapter, so the id is noted before the call.
    SysRef.shanHaiJing.lastEnterChapter = this._info.id;
    SysRef.shanHaiJing.autoTravel(true);
  }

  protected override renderInfo(): void {
    const { _info: chapter, _ui } = this;
    const { hadAutoTravelingReward, isAutoTraveling, ShanHaiJingCmd_AutoTravelSync: auto } = SysRef.shanHaiJing;
    const cost = GamePlayTpl.queryValueByID(ENERGY_A_TRAVEL);
    const energy = CoinType.getCoinNum(ENERGY);
    _ui.labName.text = chapter.name;
    // Whole travels only: 25 energy at a cost of 10 gives 2.
    _ui.labCnt.text = StrTools.toStr(texts.travels, [Math.floor(energy / cost)]);
    _ui.labCost.text = `${cost}`;
    _ui.labWealth.text = `${energy}`;
    const events = chapter.currentSpecialEvents.length;
    _ui.labSpecialEventCount.text = events ? StrTools.toStr(texts.waiting, [events]) : '';
    _ui.listRwd.array = [...(auto?.rewardsinfo ?? [])];
    _ui.Nothing.visible = !hadAutoTravelingReward;
    _ui.btnGetReward.visible = hadAutoTravelingReward;
    _ui.btnAutoTravel.visible = !isAutoTraveling;
    _ui.btnStopAutoTravel.visible = isAutoTraveling;
    // Start and stop share one place, since exactly one of them is visible. They move aside to 466
    // when the button for rewards shows, else they stand at 340.
    _ui.btnAutoTravel.x = _ui.btnStopAutoTravel.x = hadAutoTravelingReward ? BESIDE : ALONE;
  }
}
