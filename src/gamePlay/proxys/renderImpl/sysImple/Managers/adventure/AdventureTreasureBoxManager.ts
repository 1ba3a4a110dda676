import { timer } from '#engine';
import type { SkEffect } from '#game';
import { ManagerBase, ResGetTools, SysRef, UIStage, UITools } from '#game';
import { maoxianzi1UI } from '#views';
import { AdventureAsk } from './AdventureAsk';
import type { AdventureEventTpl } from './AdventureEventTpl';

const EFFECT = '1071';
/** Ms until the lid is up. */
const LID = 2000;

/** A chest on the way, and one of the things that may lie in it. */
export class AdventureTreasureBoxManager extends ManagerBase<maoxianzi1UI> {
  private _row: AdventureEventTpl | null = null;
  private _effect: SkEffect | null = null;
  private _opens = false;

  constructor() {
    super(maoxianzi1UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    this.followOpen({ '28.85': this.refreshPanel });
  }

  /** Without a row, the last one again. */
  openByData(row = this._row): void {
    this._row = row;
    if (row) this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(_ui.listReward, _ui.arrowRight, _ui.arrowLeft, true);
    _ui.btnOpen.on('click', this, this._open);
    // Nobody has to wait for the lid.
    _ui.boxChest.on('click', this, this._take);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listReward.array = [...(this._row?.preview ?? [])];
    this._play('idle');
    this.refreshPanel();
  }

  protected override afterClose(): void {
    super.afterClose();
    this._take();
    this._effect?.dispose();
    this._effect = null;
  }

  refreshPanel(): void {
    this._ui.btnOpen.disabled = this._opens || SysRef.adventureBoard.process;
  }

  private _open(): void {
    this._opens = true;
    this.refreshPanel();
    this._play('open');
    timer.once(LID, this, this._take);
  }

  private _take(): void {
    if (!this._opens) return;
    this._opens = false;
    timer.clear(this, this._take);
    SysRef.adventureBoard.ask(AdventureAsk.EOT_PROCESSEVENT);
    if (this.isOpen) this._play('idle');
  }

  private _play(motion: 'idle' | 'open'): void {
    this._effect?.dispose();
    this._effect = ResGetTools.playSkEffect(this._ui.boxEffect, EFFECT, motion, motion === 'idle');
  }
}
