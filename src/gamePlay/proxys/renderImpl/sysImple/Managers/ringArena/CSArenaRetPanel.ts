import { ContestResult, SysRef } from '#game';
import { kfltjiesuanUI } from '#views';
import { rollPrice } from './ringRules';

/** How a series in the ring ended. One of three prize cards is free, the others cost. */
export class CSArenaRetPanel extends ContestResult<kfltjiesuanUI> {
  protected override readonly extra = 210;
  fightid = 0;
  /** A card is being turned. */
  isInTween = false;
  /** All cards lie open. */
  completeDraw = false;

  constructor() {
    super(kfltjiesuanUI);
  }

  refresh(): void {
    const cards = SysRef.csArenaManager.rollOf(this.fightid);
    this.isInTween = false;
    const state = cards[0]?.state ?? 0;
    this.completeDraw ||= state > 0;
    this._ui.listRoll.array = [...cards];
    const price = rollPrice(state);
    this._ui.labFree.text = !state
      ? '翻一张，是你的'
      : cards.every(({ got }) => got)
        ? '三张都归你了'
        : `再取一张${price}鸣玉`;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.completeDraw = false;
    this.refresh();
  }
}
