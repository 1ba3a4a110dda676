/*
 * Shows two tabs: the daily gifts for the stars of all chapters, and the open chapters with the
 * stages where stars are missing. The tiers come from tombOfSwordPanel.arrs and the star counts
 * from tombOfSwordManager, so this panel keeps no progress of its own. render fills both tabs and
 * their tips, whichever tab is in front, and _turn only switches between them. From a missing
 * star, _go leads to the panel of that stage.
 */
import { Claim, StarGiftPanel, StrTools, SysRef, UITools } from '#game';
import { jianzhongmeiriUI } from '#views';
import { TombChapterTpl } from './TombChapterTpl';
import type { ChapterStars } from './TombDayWardBox';
import { TombFightPlanel } from './TombFightPlanel';
import type { Lack } from './TombLackBox';
import { TombOfSwordTpl } from './TombOfSwordTpl';
import { TombRwdPanel } from './TombRwdPanel';

const DAY = 0;
const CLEAR = 246; // 通关本关

/** What the stars of all chapters give each day, and where more of them are. */
export class TombDayPanel extends StarGiftPanel<jianzhongmeiriUI> {
  constructor() {
    super(jianzhongmeiriUI);
  }

  protected override initManager(): void {
    this.followOpen({ '2.154': this.render });
  }

  protected override initPanel(): void {
    super.initPanel();
    // Chapter rows change their height when their arrow unfolds them, so the list can't count on
    // one height for all.
    this._ui.listAttr.ownRowHeights = true;
    this._ui.tabRwd.on('select', this, this._turn);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.tabRwd.selectedIndex = DAY;
    // Called directly as well, so the right tab shows even if setting the index raises no select
    // event.
    this._turn(DAY);
  }

  protected override get gifts() {
    return SysRef.tombOfSwordPanel.arrs;
  }

  override render(): void {
    super.render();
    // The sync may call this while the panel is closed; the chapter lists are then not built.
    if (!this.isOpen) return;
    const { imgTipChapter, imgTipDaily, labCount, listAttr } = this._ui;
    const chapters = this._chapters;
    labCount.text = `${SysRef.tombOfSwordManager.stars}`;
    listAttr.array = chapters;
    imgTipDaily.visible = this.gifts.some(({ cot }) => cot === Claim.DUE);
    imgTipChapter.visible = chapters.some(({ isDue }) => isDue);
  }

  private _turn(tab: number): void {
    const { boxDaily, listAttr } = this._ui;
    boxDaily.visible = tab === DAY;
    listAttr.visible = tab !== DAY;
    // Reads the rows that render put into the list. The index is -1 when no chapter has a
    // milestone to claim.
    const due = listAttr.array.findIndex(({ isDue }) => isDue);
    UITools.reveal(listAttr, due);
  }

  /** Those that are open. */
  private get _chapters(): readonly ChapterStars[] {
    // unlock is false for a chapter without rows, so the first row taken below exists for each
    // chapter that passes the filter.
    const { tombOfSwordManager: tomb, tombOfSwordPanel } = SysRef;
    return Array.from({ length: tombOfSwordPanel.maxChapter }, (_, i) => i + 1)
      .filter((chapter) => tomb.unlock(chapter))
      .map((chapter) => ({
        tpl: TombChapterTpl.ofChapter(chapter)[0],
        num: tomb._strNum[chapter] ?? 0,
        arr: this._lacksOf(chapter),
        isDue: TombRwdPanel.milestonesOf(chapter).some(({ isGet }) => isGet === Claim.DUE),
        openGifts: () => TombRwdPanel.getMe().showMe(chapter),
      }));
  }

  /** Stages that were won without all their stars, and the one that comes next. */
  private _lacksOf(chapter: number): readonly Lack[] {
    const stages = TombOfSwordTpl.ofChapter(chapter).map((tpl) => ({
      tpl,
      bits: SysRef.tombOfSwordManager.bitsOf(tpl.index),
    }));
    // The first stage of this chapter without a victory. Later ones are left out, as they can't be
    // fought yet.
    const next = stages.find(({ bits }) => bits === null);
    return stages.flatMap((stage) => {
      const { bits, tpl } = stage;
      if (bits === null && stage !== next) return [];
      const stars = [StrTools.getLocalText(CLEAR), tpl.showCon1, tpl.showCon2];
      // Bit 0 stands for the victory, bits 1 and 2 for the two conditions. With bits 5 (binary
      // 101) only showCon1 is left; with 7 nothing is, and the stage is dropped. A null counts as
      // 0, so the next stage lists all three.
      const words = stars.filter((_, i) => !(((bits ?? 0) >> i) & 1)).join('\n');
      return words ? [{ name: tpl.name, words, go: () => this._go(stage) }] : [];
    });
  }

  private _go(stage: Parameters<TombFightPlanel['open']>[0]): void {
    this.closeMe();
    TombFightPlanel.getMe().open(stage);
  }
}
