/*
 * Frames the two tabs of a chapter and keeps the id of the chapter they show. Whoever opens a tab
 * goes through openDetail or openEvent, which set the id first; the tabs then read currentChapter.
 * Red dots are worked out here for both tabs and for the travel button.
 */
import type { Sprite } from '#engine';
import { ManagerBase, RDBinder, RDType, SysRef, UIStage } from '#game';
import { shanhaiquyuzhuUI } from '#views';
import { TRAVEL } from './seasRules';
import type { ShanHaijingChapterVO } from './vo/ShanHaijingChapterVO';

/** The window of a chapter: travelling in it, and whoever waits there. */
export class ShanHaiJingChapterMain extends ManagerBase<shanhaiquyuzhuUI> {
  /**
   * An id and not the chapter itself, because an object kept here would be outdated once the
   * chapters are made anew.
   */
  private _chapterID = 0;

  constructor() {
    super(shanhaiquyuzhuUI);
  }

  protected override initManager(): void {
    this.followOpen({ shanHaiChanged: this.checkTips, updateBagWealth: this.checkTips });
  }

  /** Each login after a lost connection makes the chapters anew. */
  get currentChapter(): ShanHaijingChapterVO | null {
    return SysRef.shanHaiJing.dicChaptersVO[this._chapterID] ?? null;
  }

  /**
   * The id has to be set before opening, since the tab draws itself from currentChapter in its
   * afterOpen.
   */
  openDetail(chapter: ShanHaijingChapterVO): void {
    this._chapterID = chapter.id;
    SysRef.shanHaiJingDetail.openMe();
  }

  openEvent(chapter: ShanHaijingChapterVO): void {
    this._chapterID = chapter.id;
    SysRef.shanHaiJingEvents.openMe();
  }

  protected override boxFor(): Sprite {
    return this._ui.boxContent;
  }

  protected override initPanel(): void {
    const { imgTipEvent, imgTipTravel } = this._ui;
    UIStage.getMe().setFree(this);
    RDBinder.bindRD(imgTipTravel, RDType.SHAN_HAI_JING_TRAVEL_TAB);
    RDBinder.bindRD(imgTipEvent, RDType.SHAN_HAI_JING_EVENT);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { imgAdptBg, imgFoot, imgAbove, labTitle } = this._ui;
    labTitle.text = this.currentChapter?.name ?? '';
    // Chapter 2 gets seasView2.webp for all three layers; without a chapter the first view is
    // used.
    imgAdptBg.skin = imgFoot.skin = imgAbove.skin = `ui/shanhaijing/seasView${this.currentChapter?.id ?? 1}.webp`;
    this.checkTips();
  }

  checkTips(): void {
    const chapter = this.currentChapter;
    if (!chapter) return;
    const { hadAutoTravelingReward, isAutoTraveling } = SysRef.shanHaiJing;
    // No call to travel while automatic travels run; rewards they brought mark the tab separately,
    // through sendTip.
    const canGo = !isAutoTraveling && chapter.canTravel;
    const meets = chapter.currentSpecialEvents.length > 0 && SysRef.funcopenManager.sysAvailable(TRAVEL);
    RDBinder.invite(this, RDType.SHAN_HAI_JING_EVENT, meets);
    RDBinder.sendTip(this, RDType.SHAN_HAI_JING_TRAVEL_TAB, hadAutoTravelingReward);
    RDBinder.invite(this, RDType.SHAN_HAI_JING_TRAVEL_TAB, canGo);
    RDBinder.invite(this, RDType.SHAN_HAI_JING_TRAVEL_BUTTON, canGo);
  }
}
