/*
 * Announces the next chapter with sound and an effect, and closes on a click or after a while.
 * Opening picks the chapter from the shared dictionary; closing takes back the timer and the
 * effect, so that neither outlives the panel.
 */
import { timer } from '#engine';
import type { SkEffect } from '#game';
import { EventSoundRes, ResGetTools, SysRef, TipsBase } from '#game';
import { Shanhaijing12UI } from '#views';

const EFFECT = '1346';
const STAYS = 3000;

/** The scroll unrolls further: there is another chapter to go to. */
export class ShanHaiJingNewChapterUnlockAni extends TipsBase<Shanhaijing12UI, null> {
  private _effect: SkEffect | null = null;

  constructor() {
    super(Shanhaijing12UI);
  }

  protected override initManager(): void {}

  protected override initPanel(): void {
    super.initPanel();
    this._ui.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._effect?.removeSelf();
    const chapters = Object.values(SysRef.shanHaiJing.dicChaptersVO);
    // The first unfinished chapter in order of id, or the last one if all are done. Without any
    // chapter the name is empty and picture 1 is shown.
    const next = chapters.find(({ isDone }) => !isDone) ?? chapters.at(-1);
    this._ui.labChapter.text = next?.name ?? '';
    this._ui.imgChapter.skin = `ui/shanhaijing/seasView${next?.id ?? 1}.webp`;
    SysRef.soundCtrl.playEffectSound(EventSoundRes.STAR_UP, true);
    this._effect = ResGetTools.playOpenLoopSkEffect(EFFECT, this._ui.aniNewChapterUnlock);
    timer.once(STAYS, this, this.closeMe);
  }

  protected override afterClose(): void {
    super.afterClose();
    // After a click the timer is still pending and would close a panel opened again soon after.
    timer.clear(this, this.closeMe);
    this._effect?.removeSelf();
    this._effect = null;
  }

  protected override renderInfo(): void {}
}
