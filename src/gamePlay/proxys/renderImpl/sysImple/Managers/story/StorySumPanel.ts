import type { Picture, PointerInput, Sprite, View } from '#engine';
import { Tween, timer } from '#engine';
import type { StagePosConfig } from '#game';
import { ManagerBase, OldView, SysRef, TplTable, UIStage, UITools } from '#game';
import { fitBackdrop } from '#src/game/orv/bootstrap/fitBackdrop';
import { StorySumTpl } from './StorySumTpl';

/** Ms in which a picture comes, and in which all go. */
export const ENTER = 500;
const LEAVE = 1000;
/** Ms for pictures that the table doesn't tell of. */
const USUAL = 4000;
/** Ms in which words come and go: those of the last picture are gone before the next can be read. */
const WORDS = 200;
/** Ms from the first line to the second. */
const SECOND = 600;
/** Ms that a picture may take to load. */
const PATIENCE = 3000;

/** Tells a story in pictures, once: `img1`, `img2` and so on of its view. A tap brings the next, and `btnSkip` ends it. */
export class StorySumPanel<V extends View = View> extends ManagerBase<V> {
  protected readonly config: StagePosConfig = { strict4Close: true, noShield: true, noTween: true };
  protected row: StorySumTpl | null = null;
  private _tween: Tween | null = null;
  /** Of the next picture, from 0. */
  private _next = 0;
  private _closing = false;
  /** What follows takes time to load: the last picture stands until that is complete. */
  staysInSight = false;

  constructor(
    uiClass: new () => V,
    private readonly _uiCfg: string,
    private _closeCB: (() => void) | null = null,
  ) {
    super(uiClass, _uiCfg);
  }

  /** Opens by itself unless `open` is false; then whoever holds it does so. */
  static showSum<V extends View>(uiClass: new () => V, uiCfg: string, closeCB?: () => void, open = true) {
    const panel = new StorySumPanel(uiClass, uiCfg, closeCB);
    if (open) panel.openMe();
    return panel;
  }

  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, this.config);
    // Not only buttons answer.
    this._ui.mouseThrough = false;
    this._ui.on('click', this, this._clicked);
    this._ui.on('resize', this, this._fit);
    this._fit();
  }

  protected override afterOpen(): void {
    this.row = TplTable.getTbl(StorySumTpl).getTplInfo(this._uiCfg);
    this._next = 0;
    this._tween = null;
    this._closing = false;
    this._ui.alpha = 1;
    this._offerSkip(true);
    for (let i = 0; this._picture(i); i++) this._picture(i)!.visible = false;
    this._showNext();
  }

  protected override afterClose(): void {
    this._tween?.clear();
    timer.clearAll(this);
    const done = this._closeCB;
    this._closeCB = null;
    done?.();
    SysRef.soundCtrl.checkStopLastStorySound();
  }

  /** Starts its entrance. */
  protected enter(picture: Sprite, index: number, options: { complete: () => void }): Tween {
    const { type = 0, value = 0 } = this.row?.offsets[index] ?? {};
    const { x, y } = picture;
    Object.assign(picture, { x: x + type, y: y + value });
    return Tween.to(picture, { x, y }, ENTER, options);
  }

  private _picture(index: number): Sprite | null {
    return UITools.nodeOf(this._ui, `img${index + 1}`);
  }

  /** What fills it, below its words. */
  private _groundOf(picture: Sprite | null): Picture | null {
    const { ground }: { readonly ground?: Picture } = picture?.nodes ?? {};
    return ground ?? null;
  }

  /** Its lines, and where in the story it is. */
  private _wordsOf(picture: Sprite | null): readonly Sprite[] {
    const ground = this._groundOf(picture);
    return ground ? picture!.children.filter((child) => child !== ground) : [];
  }

  private _speak(index: number): void {
    for (const word of this._wordsOf(this._picture(index - 1)))
      Tween.to(word, { alpha: 0 }, WORDS, { coverBefore: true });
    for (const [i, word] of this._wordsOf(this._picture(index)).entries()) {
      word.alpha = 0;
      Tween.to(word, { alpha: 1 }, WORDS, { delay: WORDS + (i === 1 ? SECOND : 0), coverBefore: true });
    }
  }

  private _sayAll(): void {
    for (const word of this._wordsOf(this._picture(this._next - 1))) {
      Tween.clearAll(word);
      word.alpha = 1;
    }
  }

  private _fit(): void {
    for (let i = 0; this._picture(i); i++) {
      const ground = this._groundOf(this._picture(i));
      if (ground) fitBackdrop(this._ui, ground);
    }
  }

  private _showNext(): void {
    this._stopWaiting();
    const picture = this._picture(this._next);
    if (!picture) {
      this._leave();
      return;
    }
    this._next++;
    const ground = this._groundOf(picture);
    picture.alpha = 0;
    picture.visible = true;
    if (!ground || ground.texture) {
      this._enterNow();
      return;
    }
    ground.once('loaded', this, this._enterNow);
    timer.once(PATIENCE, this, this._enterNow);
  }

  private _enterNow(): void {
    this._stopWaiting();
    const index = this._next - 1;
    const picture = this._picture(index)!;
    picture.alpha = 1;
    SysRef.soundCtrl.checkStopLastStorySound();
    const sound = this.row?.sounds[index];
    if (sound) SysRef.soundCtrl.playStoryEffSound(sound);
    const rest = (this.row?.lastTimes[index] || USUAL) - ENTER;
    const complete = (): void => {
      this._tween = null;
      // It would shine through when all fades.
      const last = this._picture(index - 1);
      if (last) last.visible = false;
      timer.once(Math.max(0, rest), this, this._showNext);
    };
    this._tween = this.enter(picture, index, { complete });
    this._speak(index);
    const old = OldView.getMe();
    if (index > 0 || !old.shows) return;
    this._tween?.complete();
    old.cross();
  }

  private _stopWaiting(): void {
    timer.clear(this, this._showNext);
    timer.clear(this, this._enterNow);
    this._groundOf(this._picture(this._next - 1))?.off('loaded', this, this._enterNow);
  }

  private _clicked({ target }: PointerInput): void {
    if (this._closing) return;
    if (target.name === 'btnSkip') this._leave();
    else {
      SysRef.soundCtrl.checkStopLastStorySound();
      if (this._tween) {
        this._sayAll();
        this._tween.complete();
      } else this._showNext();
    }
  }

  private _leave(): void {
    if (this._closing) return;
    this._closing = true;
    this._stopWaiting();
    if (this.staysInSight) {
      // What comes after it offers its own: the picture that stays is taken without this one.
      this._offerSkip(false);
      timer.frameOnce(1, this, this._leavePicture);
    } else Tween.to(this._ui, { alpha: 0 }, LEAVE, { complete: () => this.closeMe() });
  }

  private _leavePicture(): void {
    OldView.getMe().keep();
    this.closeMe();
  }

  private _offerSkip(on: boolean): void {
    const button = UITools.getFirstChildByName(this._ui, 'btnSkip');
    if (button) button.visible = on;
  }
}
