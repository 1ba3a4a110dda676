/*
 * Shows the land of the current chapter with its progress and rewards, and sends the player
 * travelling. It is the first tab of ShanHaiJingChapterMain and keeps no chapter of its own: each
 * redraw and each tap asks that window for the current one. A travel is only requested here;
 * ShanHaiJingAreaTurnWheel later uses land to let the player walk to the event.
 */
import type { PointerInput } from '#engine';
import { keepPictures, ManagerBase, RDBinder, RDType, SendMsgTools, StrTools, SysRef, TabNav } from '#game';
import { shanhaiquyuUI } from '#views';
import { ShanHaiJingPrivilege } from './beast/ShanHaiJingPrivilege';
import { ShanHaiJingAutoTravel } from './ShanHaiJingAutoTravel';
import { ShanHaiJingChapterMain } from './ShanHaiJingChapterMain';
import { ShanHaiJingChapterTips } from './ShanHaiJingChapterTips';
import { ShanHaiJingCmd } from './ShanHaiJingCmd';

const compass = ['ui/shanhaijing/seasDisc.webp', 'ui/shanhaijing/seasNeedle.png'];
const texts = {
  tired: 66718001, // 脚力不够了，歇一歇再走
  done: 66718002, // 这一章已经走遍了
  auto: 66718003, // 正在自动游历，先停下来再走
  explored: 66718004, // 已探索[0]%
};

/** The land of a chapter with its areas: from here the player sets out. */
export class ShanHaiJingChapterDetail extends ManagerBase<shanhaiquyuUI> {
  constructor() {
    super(shanhaiquyuUI);
  }

  protected override initManager(): void {
    this.followOpen({ shanHaiChanged: this._render, updateBagWealth: this._render });
    TabNav.addCoInfo('tabShanHaiJingChapter', 0, this, 'boxContent', null, ShanHaiJingChapterMain.getMe());
  }

  /** Where the player walks to what has come; null while the land isn't shown. */
  get land() {
    // ShanHaiJingAreaTurnWheel asks for this when it closes; on null it skips the walk and goes
    // straight to the event.
    return this.isOpen ? this._ui.boxLand : null;
  }

  protected override initPanel(): void {
    RDBinder.bindRD(this._ui.imgTravelTip, RDType.SHAN_HAI_JING_TRAVEL_BUTTON);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // A travel needs it at once.
    keepPictures(this, compass);
    // Drawn at once, as the followed events come only with a later change.
    this._render();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const chapter = ShanHaiJingChapterMain.getMe().currentChapter;
    if (!chapter) return;
    this.tapped(target.name, {
      btnGo: () => this._travel(),
      btnSweep: () => ShanHaiJingAutoTravel.getMe().openFor(chapter),
      btnTequan: () => ShanHaiJingPrivilege.getMe().openWithPrivilegeIndex(),
      btnTips: () => ShanHaiJingChapterTips.getMe().open({ chapter }),
    });
  }

  /**
   * Sends a travel unless something stands against it. While one is under way a tap is ignored
   * without a message. Otherwise the first reason that holds is told: a finished chapter comes
   * before automatic travel, and that before missing energy.
   */
  private _travel(): void {
    const { isAutoTraveling, traveling } = SysRef.shanHaiJing;
    const chapter = ShanHaiJingChapterMain.getMe().currentChapter;
    if (!chapter || traveling) return;
    const refuse = (text: number): void => SendMsgTools.message(StrTools.toStr(text));
    if (chapter.isDone) refuse(texts.done);
    else if (isAutoTraveling) refuse(texts.auto);
    else if (!chapter.energyEnough) refuse(texts.tired);
    else this.sendRpcNotice(ShanHaiJingCmd.Travel, { chapter: chapter.id, auto: false });
  }

  private _render(): void {
    const chapter = ShanHaiJingChapterMain.getMe().currentChapter;
    if (!chapter) return;
    const { _ui } = this;
    _ui.btnTequan.visible = !ShanHaiJingPrivilege.getMe().isShut;
    const { hadAutoTravelingReward, isAutoTraveling } = SysRef.shanHaiJing;
    const explored = chapter.arrAreas.reduce((sum, { completedPercent }) => sum + completedPercent, 0);
    // The mean of the areas: 1, 0.5, 0 and 0 make 0.375. The label rounds it down to 37, so 100
    // isn't shown before the whole chapter is explored.
    const share = explored / chapter.arrAreas.length;
    _ui.boxLand.show(chapter);
    _ui.progExplored.value = share;
    _ui.labExplored.text = StrTools.toStr(texts.explored, [Math.floor(100 * share)]);
    _ui.listRwd.array = chapter.queryOnceRwd();
    // The count is set to 0 on copies, so the chapter's own items keep theirs.
    _ui.listSpRwd.array = chapter.querySpRwd().map((item) => ({ ...item, dwCount: 0 }));
    _ui.imgAutoTraveling.visible = isAutoTraveling;
    _ui.sweepTip.visible = hadAutoTravelingReward;
    // Disabled for a finished chapter alone: with too little energy or during automatic travel it
    // can still be tapped, and _travel says why it refuses.
    _ui.btnGo.disabled = chapter.isDone;
  }
}
