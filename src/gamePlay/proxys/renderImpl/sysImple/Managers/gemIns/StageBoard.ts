/*
 * Shows one chapter of stages at a time and derives all progress from _won and _claimed, which
 * subclasses fill. renderPanel settles the chapter, fills the middle box and draws the star
 * chests, so a subclass calls it after changing that state. Choosing a stage opens GemFightPanel
 * with this board, while leafing slides a side box in and then redraws the middle one. Stars are
 * never stored as a total but counted from the bits each time.
 */
import type { Sprite } from '#engine';
import { Tween } from '#engine';
import type { ClaimState, StageCondition } from '#game';
import { CardFormatType, Claim, IntroPanel, ManagerBase, SendMsgTools, StrTools, SysRef, starsOf, Texts } from '#game';
import type { guanfuxuanshang5UI, guanfuxuanshangUI } from '#views';
import { GemFightPanel } from './GemFightPanel';
import type { StageEntry } from './GemStageBox';
import type { StarRow } from './gemRules';
import { barOf, MOST, STAGES, shownChests } from './gemRules';
import type { StarCell } from './StarRwdBox';
import { StarRwdPanel } from './StarRwdPanel';

/** A stage of either dungeon. */
export interface BoardStage extends StageCondition {
  readonly index: number;
  readonly chapter: number;
  readonly pass: number;
  /** Who is wanted. */
  readonly passName: string;
  readonly insID: number;
  readonly firstRwd: string;
  readonly showCon2: string;
  readonly recCP: number;
}

/** Where the stages of the chapter before wait. */
const LEFT = -662;
/** Where those of this chapter rest. */
const MIDDLE = 65;
/** Where those of the next one wait. */
const RIGHT = 762;
const SLIDE = 500;
/**
 * The keys are the names of the boxes in the view; _fill, _turn and _rest look the boxes up by
 * them.
 */
const sides = { boxLeft: LEFT, boxMid: MIDDLE, boxRight: RIGHT } as const;
const slots = Array.from({ length: STAGES }, (_, i) => i);

/** A board with the six stages of a chapter, and chests for the stars of all. */
export abstract class StageBoard<
  V extends guanfuxuanshangUI | guanfuxuanshang5UI = guanfuxuanshangUI | guanfuxuanshang5UI,
> extends ManagerBase<V> {
  /** Whether first victories still bring their reward today. */
  get paysFirst(): boolean {
    return true;
  }
  /** Bits of the stages won, by their keys: 0 to 2 are the stars, 31 says that the first reward was given. */
  protected _won: ReadonlyMap<number, number> = new Map();
  /** Chests that were emptied. */
  protected _claimed: readonly number[] = [];
  private _chapter = 1;
  /** The board goes along with the player until they leaf through it. */
  private _follows = true;
  private _slides = false;
  /**
   * Null means the player has chosen nothing, and _fill marks the next stage to win instead.
   */
  private _selected: BoardStage | null = null;

  protected abstract readonly rules: number;
  /** Combat power of those who would fight. */
  get power(): number {
    return SysRef.cardFormatManager.getCP(CardFormatType.HUNT);
  }
  abstract stagesOf(chapter: number): readonly BoardStage[];
  protected abstract get starRows(): readonly StarRow[];
  /** Opens the line-up; saving it begins the battle. */
  abstract challenge(stage: BoardStage): void;
  abstract claimStars(need: number): void;

  // --- How far the player has come
  get stars(): number {
    return [...this._won.values()].reduce((sum, bits) => sum + starsOf(bits), 0);
  }

  /** The last chapter that is open. */
  get reached(): number {
    let chapter = 1;
    // The length check ends the loop: _isDone is true for a chapter without stages, so without it
    // the count would run on past the last chapter.
    while (this._isDone(chapter) && this.stagesOf(chapter + 1).length) chapter++;
    return chapter;
  }

  starsIn(chapter: number): number {
    return this.stagesOf(chapter).reduce((sum, { index }) => sum + starsOf(this._won.get(index) ?? 0), 0);
  }

  private _isDone(chapter: number): boolean {
    return this.stagesOf(chapter).every(({ index }) => this._won.has(index));
  }

  // --- The chapter on view
  /** 0 is where there are stars to win. */
  set chapter(chapter: number) {
    const { reached } = this;
    // Finds the first open chapter short of full stars. With chapters 1 and 3 full, 2 lacking and
    // 4 reached, a request for 0 leads to 2; if none lacks any, it leads to the last open one.
    const lacking = Array.from({ length: reached }, (_, i) => i + 1).find((each) => this.starsIn(each) < MOST * STAGES);
    // Must be cleared before renderPanel, which would otherwise put the board back on the reached
    // chapter.
    this._follows = false;
    this._selected = null;
    this._chapter = chapter || (lacking ?? reached);
    this.renderPanel();
  }

  protected override initPanel(): void {
    const { btnIntro, btnNext, btnPrev, imgStar } = this._ui;
    btnPrev.on('click', this, () => this._turn(-1));
    btnNext.on('click', this, () => this._turn(1));
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(this.rules));
    imgStar.on('click', this, this.openRwd);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._follows = true;
    this._selected = null;
    this.renderPanel();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._rest();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { reached } = this;
    if (this._follows) this._chapter = reached;
    // New data can lower what is reached, for instance when another mode starts, so a chapter
    // beyond it is pulled back.
    this._chapter = Math.min(this._chapter, reached);
    const { btnNext, btnPrev, imgPerfect, labStage } = this._ui;
    labStage.text = StrTools.getLocalText(Texts.CHAPTER, [this._chapter]);
    imgPerfect.visible = this.starsIn(this._chapter) === MOST * STAGES;
    btnPrev.visible = this._chapter > 1;
    btnNext.visible = this._chapter < reached;
    this._fill('boxMid', this._chapter);
    this.renderStar();
  }

  private _fill(side: keyof typeof sides, chapter: number): void {
    const stages = this.stagesOf(chapter);
    const next = stages.find(({ index }) => !this._won.has(index));
    // Rows are compared by identity, so stagesOf has to return the same objects on every call or
    // the player's choice is lost. A chapter fully won with no choice selects nothing.
    const selected = stages.find((stage) => stage === this._selected) ?? next ?? null;
    const boxes = (this._ui[side] as Sprite).children;
    for (const i of slots) {
      const tpl = stages[i];
      const bits = tpl ? (this._won.get(tpl.index) ?? null) : null;
      // Only the first stage not yet won is open besides the won ones. With two of six won, the
      // third is next and the last three are far.
      const isFar = bits === null && tpl !== next;
      const entry: StageEntry = { tpl, bits, isFar, selected: tpl === selected, open: () => this._choose(tpl, isFar) };
      Object.assign(boxes[i], { dataSource: tpl ? entry : null });
    }
  }

  private _choose(tpl: BoardStage, isFar: boolean): void {
    if (isFar) {
      SendMsgTools.messageLocalText(Texts.STAGES_BEFORE);
      return;
    }
    this._selected = tpl;
    this._fill('boxMid', this._chapter);
    GemFightPanel.getMe().open({ board: this, tpl, bits: this._won.get(tpl.index) ?? null });
  }

  // --- Leafing through the chapters
  private _turn(step: number): void {
    // A second tap during a slide is ignored, as the side boxes are still in use.
    if (this._slides) return;
    const to = this._chapter + step;
    const [side, leavesTo] = step > 0 ? (['boxRight', LEFT] as const) : (['boxLeft', RIGHT] as const);
    this._slides = true;
    // The incoming box is filled before it moves. For step 1 it travels from 762 to 65 while the
    // middle one leaves for -662.
    this._fill(side, to);
    Tween.to(this._ui.boxMid, { x: leavesTo }, SLIDE);
    const complete = (): void => {
      // The boxes return to their places first; the setter then draws the new chapter into the
      // middle box, so the swap isn't seen.
      this._rest();
      this.chapter = to;
    };
    Tween.to(this._ui[side] as Sprite, { x: MIDDLE }, SLIDE, { complete });
  }

  /**
   * Also runs on closing, since a slide cut short would leave _slides set and the arrows dead at
   * the next opening. Tweens are cleared before x is set, so that none moves the box afterwards.
   */
  private _rest(): void {
    this._slides = false;
    for (const [side, x] of Object.entries(sides)) {
      const box = this._ui[side as keyof typeof sides] as Sprite;
      Tween.clearAll(box);
      box.x = x;
    }
  }

  // --- Stars
  get starCells(): readonly StarCell[] {
    const { stars } = this;
    return this.starRows.map((row) => ({ row, stars, state: this._stateOf(row), board: this }));
  }

  private _stateOf({ need }: StarRow): ClaimState {
    // Checked first, because a claimed chest usually has enough stars too and would otherwise look
    // due again. Chests are known by their need, which must therefore be unique on a board.
    if (this._claimed.includes(need)) return Claim.GOT;
    return this.stars >= need ? Claim.DUE : Claim.FAR;
  }

  protected get starsAreDue(): boolean {
    return this.starRows.some((row) => this._stateOf(row) === Claim.DUE);
  }

  renderStar(): void {
    const { labStar, listStar, proStar } = this._ui;
    const { starRows, stars } = this;
    const shown = shownChests(starRows, this._claimed);
    const needs = shown.map(({ need }) => need);
    // The need of the chest just before the first one shown, as the lower end for the bar;
    // undefined when the first shown is the first of all.
    const before = starRows[starRows.indexOf(shown[0]) - 1]?.need;
    // Matches rows by identity across two reads of starRows, so a subclass must return the same
    // row objects both times.
    listStar.array = this.starCells.filter(({ row }) => shown.includes(row));
    proStar.width = shown.length * listStar.cellWidth;
    proStar.value = barOf(needs, stars, before);
    // Names the next goal among the chests shown: needs 10, 20, 30 with 12 stars give "12/20", and
    // with 35 stars "35/30". Without chests the goal is 0.
    labStar.text = `${stars}/${needs.find((need) => stars < need) ?? needs.at(-1) ?? 0}`;
  }

  openRwd(): void {
    StarRwdPanel.getMe().showMe(this);
  }
}
