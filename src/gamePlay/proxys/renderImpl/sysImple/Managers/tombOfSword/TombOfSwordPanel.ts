/*
 * Draws one chapter at a time as a road of stages, and leads to the daily gifts, the chapter gifts
 * and the battle panel. Progress lives in tombOfSwordManager, which calls upInfo after each sync;
 * upInfo works out the daily tiers, sends the red dot and redraws if the panel is open. This panel
 * itself keeps just the chapter in view and those tiers, which TombDayPanel reads through arrs.
 * Opening it jumps to the chapter of _next, and toMove pages from there through unlocked chapters.
 */
import type { DayTier, LeftToday } from '#game';
import {
  Claim,
  dayTiers,
  FeatureTool,
  IntroPanel,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RDType,
  RoleBox,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TplTable,
} from '#game';
import { jianzhong1UI } from '#views';
import { TombChapterTpl } from './TombChapterTpl';
import { TombDayPanel } from './TombDayPanel';
import { TombFightPlanel } from './TombFightPlanel';
import { TombFormat } from './TombFormat';
import { TombOfSwordTpl } from './TombOfSwordTpl';
import { TombRewardTpl } from './TombRewardTpl';
import { TombRwdPanel } from './TombRwdPanel';
import type { TombStage } from './TombStageBox';
import type { Gate } from './tombRules';
import { FULL, gateOf, STAGES } from './tombRules';

const TOMB_FUNCTION = 65252000;
/**
 * The same number as TOMB_FUNCTION, but used as the id of the rules text: changing one doesn't
 * call for changing the other.
 */
const RULES = 65252000; // 1. 每关最多三颗星：通关得一颗，另外两颗看上阵的英雄。 2. 首次通关有厚礼，…
const NEEDS = 1092; // 达到&0&级、集齐&1&星后开放

/** The map of a chapter: a road with ten stages, each a sword that waits. */
export class TombOfSwordPanel extends ManagerBase<jianzhong1UI> {
  static override readonly FUN_ID = TOMB_FUNCTION;
  private _curChapter = 0;
  private _arrs: readonly DayTier<TombRewardTpl>[] = [];

  constructor() {
    super(jianzhong1UI);
  }

  protected override initManager(): void {
    // A new level can open a chapter, so the view is refreshed on it and not only on a sync.
    this.follow({ masterLevelChange: this.upInfo, '2.47': this.upInfo });
    SysRef.trainingManager.registerSysMan(TOMB_FUNCTION, this, RDType.TOMB);
    // It must hear of the line-ups from the first one on.
    TombFormat.getMe();
  }

  /** The gift for all stars, which comes once a day. */
  get leftToday(): LeftToday {
    // Empty while every tier is still out of reach. Otherwise the count is 1 of 1 with something
    // to claim and 0 of 1 with nothing, however many tiers are due.
    const isReached = this._arrs.some(({ cot }) => cot !== Claim.FAR);
    return isReached ? { left: this._isDue ? 1 : 0, all: 1 } : '';
  }

  get maxChapter(): number {
    // Takes the chapter of the last row, so the table must be sorted by chapter. An empty table
    // gives 1.
    return TplTable.getTbl(TombOfSwordTpl).getFlattenList().at(-1)?.chapter ?? 1;
  }

  /** The stage that comes next in the furthest chapter that is open. */
  private get _next(): TombOfSwordTpl {
    const rows = TplTable.getTbl(TombOfSwordTpl).getFlattenList();
    const { tombOfSwordManager: tomb } = SysRef;
    // Relies on table order: the first row without a victory is next. If its chapter is still
    // locked, or all stages are won, the last won stage stands in, and with no victory at all the
    // first row. The result may thus be a stage already won, which is why callers check its bits
    // again.
    const next = rows.find(({ index }) => tomb.bitsOf(index) === null);
    return next && tomb.unlock(next.chapter)
      ? next
      : (rows.findLast(({ index }) => tomb.bitsOf(index) !== null) ?? rows[0]);
  }

  override beforeOpen(): boolean {
    // The panel stays shut when openByCombating returns true.
    return super.beforeOpen() && !SysRef.tombField.openByCombating();
  }

  protected override initPanel(): void {
    const { btnDailyRwd, btnIntro, btnNext, btnPrev, listStar } = this._ui;
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    btnPrev.on('click', this, () => this.toMove(-1));
    btnNext.on('click', this, () => this.toMove(1));
    btnDailyRwd.on('click', this, () => TombDayPanel.getMe().openMe());
    listStar.on('click', this, () => TombRwdPanel.getMe().showMe(this._curChapter));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Chosen anew at each opening, so the chapter paged to last time isn't kept.
    this._curChapter = this._next.chapter;
    this._render();
  }

  /** The progress has changed. */
  upInfo(): void {
    const { dailyPrize, stars } = SysRef.tombOfSwordManager;
    // Must come before the red dot and the redraw, since _isDue reads these tiers. It also runs
    // while the panel is closed, so the dot stays current.
    this._arrs = dayTiers(TombRewardTpl.getAll(), stars, dailyPrize);
    RDBinder.sendTip(this, RDType.TOMB, this._isDue || this._chapterIsDue);
    if (this.isOpen) this._render();
  }

  get arrs(): readonly DayTier<TombRewardTpl>[] {
    return this._arrs;
  }

  private get _isDue(): boolean {
    return this._arrs.some(({ cot }) => cot === Claim.DUE);
  }
  private get _chapterIsDue(): boolean {
    // Goes through all chapters, locked ones too, since a milestone may wait outside the one in
    // view.
    return Array.from({ length: this.maxChapter }, (_, i) => i + 1).some((chapter) =>
      TombRwdPanel.milestonesOf(chapter).some(({ isGet }) => isGet === Claim.DUE),
    );
  }

  /** To the next chapter (1) or the one before; a message says what the next one waits for. */
  toMove(type: number): void {
    const chapter = this._curChapter + (type === 1 ? 1 : -1);
    // Going back to a locked chapter does nothing, without a message.
    if (SysRef.tombOfSwordManager.unlock(chapter)) {
      this._curChapter = chapter;
      this._render();
    } else if (type === 1) this._tellGate(chapter);
  }

  private _tellGate(chapter: number): void {
    const gate = gateOf(TombChapterTpl.ofChapter(chapter)[0]?.unlock ?? '');
    if (!gate) return;
    // The day is checked first, then level and stars. With gate.day 3, days 1 to 3 are refused and
    // the message names day 4.
    if (MyLogicData.data.openSrvDay < gate.day + 1) SendMsgTools.messageLocalText(Texts.OPENS_ON_DAY, [gate.day + 1]);
    else if (this._hasAll(gate)) SendMsgTools.messageLocalText(Texts.STAGES_BEFORE);
    else SendMsgTools.messageLocalText(NEEDS, [gate.level, gate.stars]);
  }

  /** Level and stars are there: only stages are missing. */
  private _hasAll({ level, stars }: Gate): boolean {
    // toMove calls this path only for the chapter after the one in view, so the current chapter's
    // stars are the ones unlock counts for it.
    const won = SysRef.tombOfSwordManager._strNum[this._curChapter] ?? 0;
    return MyLogicData.getLevel() >= level && won >= stars;
  }

  private _render(): void {
    const { _curChapter: chapter, _ui } = this;
    const { tombOfSwordManager: tomb } = SysRef;
    const next = this._next;
    const stages = TombOfSwordTpl.ofChapter(chapter);
    const [first] = TombChapterTpl.ofChapter(chapter);
    _ui.labTitle.text = first?.name ?? '';
    _ui.labStage.text = StrTools.getLocalText(Texts.CHAPTER, [chapter]);
    _ui.btnPrev.visible = chapter > 1;
    _ui.btnNext.visible = chapter < this.maxChapter;
    _ui.imgNextLock.visible = _ui.btnNext.visible && !tomb.unlock(chapter + 1);
    for (let i = 0; i < STAGES; i++) {
      const tpl = stages[i];
      const bits = tpl ? tomb.bitsOf(tpl.index) : null;
      // _next can be a stage already won, so the bits must be null too before it is marked as
      // waiting.
      const isNext = tpl?.index === next.index && bits === null;
      const stage: TombStage | null = tpl ? { tpl, bits, isNext, open: () => this._choose(tpl, isNext) } : null;
      _ui[`box${i}` as 'box0'].dataSource = stage;
      // The line before a stage shows once the stage it comes from is won.
      if (i > 0) _ui[`line${i - 1}` as 'line0'].visible = tomb.bitsOf(stages[i - 1].index) !== null;
      if (isNext) this._standAt(i);
    }
    // Hidden in other chapters, and also when no stage waits; _standAt has then not been called,
    // and the old position would be wrong.
    _ui.boxMe.visible = next.chapter === chapter && tomb.bitsOf(next.index) === null;
    const stars = tomb._strNum[chapter] ?? 0;
    _ui.labStar.text = `${stars}/${FULL}`;
    _ui.proStar.value = stars / FULL;
    _ui.listStar.array = TombRwdPanel.milestonesOf(chapter);
    _ui.imgTipDaily.visible = this._isDue;
  }

  /** The player waits on the stage that comes next. */
  private _standAt(index: number): void {
    const { boxMe, boxRole } = this._ui;
    const box = this._ui[`box${index}` as 'box0'];
    boxMe.x = box.x + box.width / 2;
    boxMe.y = box.y + box.height;
    boxRole.getComponent(RoleBox).setModelId = FeatureTool.myModelID;
  }

  private _choose(tpl: TombOfSwordTpl, isNext: boolean): void {
    // Read at the click, not taken from the drawing, so the battle panel gets the current stars.
    const bits = SysRef.tombOfSwordManager.bitsOf(tpl.index);
    if (bits === null && !isNext) SendMsgTools.messageLocalText(Texts.STAGES_BEFORE);
    else TombFightPlanel.getMe().open({ tpl, bits });
  }
}
