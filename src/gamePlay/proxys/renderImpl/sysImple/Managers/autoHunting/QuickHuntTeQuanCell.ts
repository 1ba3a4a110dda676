/*
 * Draws one privilege with its goods and either a buy button or the time that is left. Setting
 * dataSource draws the cell and restarts its countdown; from then on loop rewrites the time and,
 * at zero, swaps it for the button. The time format is shared with QuickHuntManager, which uses it
 * for its own countdown.
 */
import type { Button } from '#engine';
import { Box } from '#engine';
import type { ChoicenessTpl, ReChargeTpl } from '#game';
import { EconomySrv, StrTools, TimerCountMode, TimerDisMode, TimerServer } from '#game';

const ACTIVATE = 933; // 激活&0&
const FOR_EVER = 1211; // 永久
const GREEN = '#2CB48B';
const RED = '#CF4343';
const { oneDay, oneHour, oneMinute } = TimerServer;

interface PrivilegeOffer {
  /** Ms that the player still has it; -1 is for ever. */
  readonly lastTime: number;
  readonly rechargeTpl: ReChargeTpl | null;
  readonly privilegeTpl: ChoicenessTpl | null;
}

/** A privilege to buy, or the time that is left of it. */
export class QuickHuntTeQuanCell extends Box<PrivilegeOffer | null> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '', this);

  constructor() {
    super();
    this._timer.timerListener = (rest) => this.loop(rest);
  }

  override set dataSource(offer: PrivilegeOffer | null) {
    super.dataSource = offer;
    if (offer) this._render(offer);
  }

  get rechargeTpl(): ReChargeTpl | null {
    return this.dataSource?.rechargeTpl ?? null;
  }

  protected override onAwake(): void {
    super.onAwake();
    this._btn.on('click', this, this.clicked);
  }

  private _render({ lastTime, privilegeTpl, rechargeTpl }: PrivilegeOffer): void {
    // -1 and 60,000 are active; 0 and a negative rest such as -5000 are not, and get the button.
    const isActive = lastTime === -1 || lastTime > 0;
    if (rechargeTpl) this._btn.label = StrTools.getLocalText(ACTIVATE, [rechargeTpl.name]);
    this._btn.visible = !isActive;
    this.nodes.list.array = [...(privilegeTpl?.goods ?? [])];
    this.nodes.timeBox.visible = isActive;
    // New data may have no countdown of its own. An old one left running would overwrite the text
    // or bring the button back.
    this._timer.stopCount();
    if (lastTime > 0) this._timer.startCount(lastTime);
    else if (isActive) this._write(StrTools.getLocalText(FOR_EVER), GREEN);
  }

  private loop(rest: number): void {
    this._write(getTimeTextByTime(rest), getTimeColorByTime(rest));
    // The cell turns to its unbought look by itself, without waiting for new data.
    if (rest > 0) return;
    this._btn.visible = true;
    this.nodes.timeBox.visible = false;
  }

  private _write(text: string, color: string): void {
    Object.assign(this.nodes.timeBox.nodes.timeNum, { text, color });
  }

  private clicked(): void {
    if (this.rechargeTpl) EconomySrv.gotoPrepay(this.rechargeTpl);
    else console.warn('no rechargeTpl');
  }

  private get _btn(): Button {
    return this.nodes.btn as Button;
  }
}

export function getTimeTextByTime(ms: number): string {
  const { DISMODE_CHINESE_HOUR_MM5, DISMODE_CHINESE_MM_SS5, DISMODE_CHINESE_SS1 } = TimerDisMode;
  // The first unit that fits wins, so the order must go from large to small: 90,000 ms fails day
  // and hour and is written in minutes and seconds. At 0 or below no format is left and the text
  // is empty.
  const format =
    (ms >= oneDay && '[day]天') ||
    (ms >= oneHour && DISMODE_CHINESE_HOUR_MM5) ||
    (ms >= oneMinute && DISMODE_CHINESE_MM_SS5) ||
    (ms > 0 && DISMODE_CHINESE_SS1);
  return format ? TimerServer.formatByMiniSec(format, ms, true) : '';
}

/**
 * A full minute is still green; 59,999 ms is red.
 */
const getTimeColorByTime = (ms: number): string => (ms >= oneMinute ? GREEN : RED);
