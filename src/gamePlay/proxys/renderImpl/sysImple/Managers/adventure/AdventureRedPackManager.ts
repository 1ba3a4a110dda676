import type { SkEffect } from '#game';
import { ManagerBase, ResGetTools, SysRef, UIStage } from '#game';
import { maoxianzi6UI } from '#views';
import { AdventureAsk } from './AdventureAsk';

const EFFECT = '1128';

/** A red packet that somebody holds out: a tap opens it. */
export class AdventureRedPackManager extends ManagerBase<maoxianzi6UI> {
  private _effect: SkEffect | null = null;
  private _opens = false;

  constructor() {
    super(maoxianzi6UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  open(): void {
    if (!SysRef.adventureBoard.process) this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.rootBox.on('click', this, this._take);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._opens = false;
    this._play('show', () => this._play('loop'));
  }

  protected override afterClose(): void {
    super.afterClose();
    this._stop();
  }

  private _take(): void {
    if (this._opens) return;
    this._opens = true;
    SysRef.adventureBoard.ask(AdventureAsk.EOT_PROCESSEVENT);
    this._play('open', () => this.closeMe());
  }

  private _play(motion: string, next?: () => void): void {
    this._stop();
    const effect = ResGetTools.playSkEffect(this._ui.rootBox, EFFECT, motion, !next, 0, true, () => {
      // One that was stopped leads nowhere.
      if (this._effect !== effect) return;
      this._effect = null;
      next?.();
    });
    this._effect = effect;
  }

  private _stop(): void {
    const effect = this._effect;
    this._effect = null;
    effect?.dispose();
  }
}
