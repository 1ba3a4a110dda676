import type { Label } from '#engine';
import { Box } from '#engine';
import type { Card } from '#game';
import { Time, TimerCountMode, TimerServer } from '#game';

/** A place for a hero, counted from 0. */
export interface Seat {
  readonly index: number;
  readonly card: Card | null;
  /** The hero's own level. */
  readonly own: number;
  /** Server second from which an empty one can be taken. */
  readonly avT: number;
  /** How many are open. */
  readonly locknum: number;
  readonly canOpen: boolean;
}

/** Shows who has it, or what it waits for. */
export class CrystalSeat extends Box<Seat> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]', this);

  override set dataSource(seat: Seat) {
    super.dataSource = seat;
    this._timer.stopCount();
    if (!seat) return;
    const { avT, canOpen, card, index, locknum, own } = seat;
    const isLocked = index >= locknum;
    const rest = avT * 1000 - Time.nowMs;
    const icon = this.nodes.boxCard;
    icon.canOperate = false;
    icon.dataSource = card && { dwBaseId: 0, dwCount: 1, card };
    this._show({ isLocked, isCooling: !isLocked && !card && rest > 0, hasCard: card !== null });
    this.nodes.imgTipUnlock.visible = index === locknum && canOpen;
    const note = this.nodes.labCD;
    note.color = canOpen && index === locknum ? '#147558' : '#5A5A5A';
    if (isLocked) note.text = index === locknum ? (canOpen ? '可解锁' : '待解锁') : '未解锁';
    else if (card) note.text = `原${own}级`;
    else note.text = '放入英雄';
    if (!isLocked && !card && rest > 0) this._wait(rest, note);
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (!this.onStage) this._timer.stopCount();
  }

  private _wait(rest: number, note: Label): void {
    this._timer.timerListener = (left, text) => {
      note.text = left > 0 ? text : '放入英雄';
      if (left <= 0) this._show({ isLocked: false, isCooling: false, hasCard: false });
    };
    this._timer.startCount(rest);
  }

  private _show({ hasCard, isCooling, isLocked }: Record<'hasCard' | 'isCooling' | 'isLocked', boolean>): void {
    this.nodes.boxCard.visible = hasCard;
    this.nodes.imgLock.visible = isLocked;
    this.nodes.imgCD.visible = isCooling;
    this.nodes.imgAddCard.visible = !isLocked && !isCooling && !hasCard;
  }
}
