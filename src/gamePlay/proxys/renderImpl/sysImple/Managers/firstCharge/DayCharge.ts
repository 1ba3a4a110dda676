/*
 * Shows the gifts for daily payments and lights their red dots. One class serves two panels: the
 * subclass swaps the type, summary text, picture and dot, and the rest follows from these. A
 * message from the server replaces the stored state, from which the gifts are worked out anew at
 * each reading, for the dots as well as for the list.
 */
import { claimPlace, ManagerBase, RDBinder, RDType, StrTools, SysRef, TplTable } from '#game';
import type { pbDayChargeSync } from '#netData';
import { meirichongzhiUI } from '#views';
import type { DayGift } from './DayChargeCell';
import { DayChargeTpl } from './DayChargeTpl';
import { DayChargeType } from './DayChargeType';
import { FChargeCmd } from './FChargeCmd';

/** Premium currency for a yuan. */
const RATE = 10;
/** Of the frame's tab, and of its icon. */
const FRAME_DOTS = [423, 429];

/** Gifts for what was paid today. */
export class DayCharge extends ManagerBase<meirichongzhiUI> {
  protected readonly type: number = DayChargeType.TODAY;
  protected readonly summary: number = 64654000;
  protected readonly picture: 'imgAggregateCharge' | 'imgDayRecharge' = 'imgDayRecharge';
  private _info: pbDayChargeSync | null = null;

  constructor() {
    super(meirichongzhiUI);
  }

  protected override initManager(): void {
    this.follow({ [FChargeCmd.MSG_DAY_RWD]: this._told });
  }

  protected get dot(): number {
    return RDType.DAY_CHARGE;
  }

  /** Those to claim first, those that were claimed last. */
  get gifts(): readonly DayGift[] {
    // Before the first message everything counts as zero and unclaimed, so the panel can already
    // be drawn.
    const { days = 0, got = [], money = 0 } = this._info ?? {};
    const gifts = TplTable.getTbl(DayChargeTpl)
      .getTplInfo(0, { type: this.type })
      .list.map((tpl) => {
        // Money and yb are both divided by RATE, so 300 paid against a yb of 600 reads as 30 of
        // 60. The other type compares days as they are.
        const [count, goal] = this.type === DayChargeType.TODAY ? [money / RATE, tpl.yb / RATE] : [days, tpl.time];
        return { tpl, count, goal, canGet: count >= goal, hasGot: got.includes(tpl.id) };
      });
    const placeOf = ({ canGet, hasGot }: DayGift): number => claimPlace({ canGet, hasGet: hasGot });
    // The sort is stable, so gifts with the same claim place keep their order from the table.
    return gifts.toSorted((a, b) => placeOf(a) - placeOf(b));
  }

  protected override afterOpen(): void {
    // The picture belongs to the frame and not to this panel, so afterClose has to hide it again
    // or it would stay behind the next tab.
    SysRef.daychargeFrame.view[this.picture].visible = true;
    this._render();
  }

  protected override afterClose(): void {
    SysRef.daychargeFrame.view[this.picture].visible = false;
  }

  private _told(info: pbDayChargeSync): void {
    this._info = info;
    // The dots must follow the news even while the panel is closed; only the drawing waits for it
    // to be open.
    const hasGift = this.gifts.some(({ canGet, hasGot }) => canGet && !hasGot);
    for (const dot of [this.dot, ...FRAME_DOTS]) RDBinder.sendTip(this, dot, hasGift);
    if (this.isOpen) this._render();
  }

  private _render(): void {
    const { days = 0, money = 0 } = this._info ?? {};
    this._ui.labSum.text = StrTools.getLocalText(this.summary, [
      this.type === DayChargeType.TODAY ? money / RATE : days,
    ]);
    this._ui.listGift.array = [...this.gifts];
  }
}

/** Gifts for days on which the player has paid. */
export class DaysCharge extends DayCharge {
  protected override readonly type = DayChargeType.DAYS;
  protected override readonly summary = 64654001;
  protected override readonly picture = 'imgAggregateCharge';

  protected override get dot(): number {
    return RDType.DAYS_CHARGE;
  }
}
