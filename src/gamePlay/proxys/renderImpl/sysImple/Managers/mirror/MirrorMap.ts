/*
 * Draws one chapter of the stage map at a time, along with the chests of all chapters. The
 * server's 28.135 message is kept as the state, and renderPanel derives everything from it, from
 * the chapter and from the stage templates. Opening picks the chapter of the first stage not yet
 * won, and the two buttons turn from there.
 */
import type { ActFrameManager } from '#game';
import { ActivityImpl, ActivityType, StrTools, Texts } from '#game';
import type { stXiaoXiaoleSync } from '#netData';
import { huodongzi22UI } from '#views';
import { MirrorTpl } from './MirrorTpl';

/** Its sub type. */
const STAGES = 1;

/** The stages of the mirror game, chapter by chapter, and the chests of all chapters. */
export class MirrorMap extends ActivityImpl<huodongzi22UI> {
  private _state: stXiaoXiaoleSync | null = null;
  private _chapter = 1;

  constructor(window: ActFrameManager) {
    super(ActivityType.MIRROR, STAGES, window, huodongzi22UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.135': this._synced });
  }

  protected override initPanel(): void {
    this._ui.btnPrev.on('click', this, () => this._turn(-1));
    this._ui.btnNext.on('click', this, () => this._turn(1));
  }

  protected override afterOpen(): void {
    // With maxindex 4 this looks for stage 5 and takes its chapter. Once every stage is won no id
    // matches, and the last chapter is shown.
    this._chapter = MirrorTpl.all.find(({ id }) => id === this._next)?.chapter ?? MirrorTpl.lastChapter;
    super.afterOpen();
  }

  /** The first stage that wasn't won yet. */
  private get _next(): number {
    return (this._state?.maxindex ?? 0) + 1;
  }

  private _synced(state: stXiaoXiaoleSync): void {
    // Kept even while the panel is closed, so that the next opening starts at the right chapter.
    // Only an open panel is drawn.
    this._state = state;
    if (!this.isOpen) return;
    this.renderPanel();
    // New stars may open a chest.
    this.sendRpcNotice('28.21', { mainid: this.MAIN_TYPE, subid: this._subid });
  }

  /**
   * Checks no bounds itself: renderPanel hides the button that would lead below chapter 1 or past
   * the last one.
   */
  private _turn(step: number): void {
    this._chapter += step;
    this.renderPanel();
  }

  protected override renderPanel(): void {
    const { _chapter: chapter, _ui } = this;
    _ui.labChapter.text = StrTools.getLocalText(Texts.CHAPTER, [StrTools.num2Char(chapter)]);
    _ui.labStars.text = `${this._state?.allstar ?? 0}`;
    _ui.btnPrev.visible = chapter > 1;
    _ui.btnNext.visible = chapter < MirrorTpl.lastChapter;
    const stages = MirrorTpl.ofChapter(chapter);
    // The boxes are reused for each chapter: one with three stages fills the first three and hides
    // the other two.
    this._stages.forEach((box, i) => {
      const tpl = stages[i];
      box.visible = !!tpl;
      if (!tpl) return;
      const data = this._state?.star.find(({ index }) => index === tpl.id) ?? null;
      // With maxindex 4, stages 1 to 5 can be entered and 6 is still shut. Before the first sync
      // only stage 1 is open.
      box.dataSource = { tpl, data, canEnter: tpl.id <= this._next };
    });
    _ui.listChest.array = this._subTpls.map((tpl) => ({
      tpl,
      hasGet: this.isGot(tpl.subID),
      canGet: this.isCanGet(tpl.subID),
    }));
  }

  private get _stages() {
    const { stage0, stage1, stage2, stage3, stage4 } = this._ui;
    return [stage0, stage1, stage2, stage3, stage4];
  }
}
