/*
 * Shows the player's own finds as coloured lines of time, name and count, built anew from the log
 * handed to open.
 */
import { ItemTpl, QualityType, RTTool, StrTools, TimerServer, TipsBase, UIStage } from '#game';
import type { stDezhouPrizeLog } from '#netData';
import { fudai2UI } from '#views';

const CLOCK = '[mo]-[dd] [hh]:[mm]';
const SOFT = '#5A5A5A';

/** What the player has taken out of bags. */
export class LuckyWelfareBagLog extends TipsBase<fudai2UI, { readonly self: readonly stDezhouPrizeLog[] }> {
  constructor() {
    super(fudai2UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFree(this);
  }

  protected renderInfo(): void {
    // map makes a new array, so reversing it leaves the caller's log in its order.
    this._ui.listLog.array = this._info.self.map(lineOf).reverse();
  }
}

function lineOf({ dwtime, item }: stDezhouPrizeLog): string {
  const { itemcount = 0, itemid = 0 } = item ?? {};
  const tpl = ItemTpl.queryByID(itemid);
  const things = `${tpl?.name ?? ''}*${StrTools.getCurrencyStr(itemcount)}`;
  // dwtime counts seconds, while the formatter takes milliseconds.
  const when = TimerServer.formatByMiniSec(CLOCK, dwtime * 1000);
  return `${RTTool.cStr(`${when}  `, SOFT)}${RTTool.cStr(things, QualityType.getDeepColor(tpl?.quality ?? 0))}`;
}
