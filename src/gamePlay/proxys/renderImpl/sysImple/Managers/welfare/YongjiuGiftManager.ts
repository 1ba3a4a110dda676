import { ManagerBase, RDBinder, ReChargeTpl } from '#game';
import type { pbForeverState } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { yongjiulibaoUI } from '#views';
import type { ForeverGift } from './YongjiuGiftCell';
import { YongjiuGiftTpl } from './YongjiuGiftTpl';

const DOT = 1105;

/** Gifts that are sold once, one after the other, and a free one for each day. */
export class YongjiuGiftManager extends ManagerBase<yongjiulibaoUI> {
  private _taken: readonly number[] = [];

  constructor() {
    super(yongjiulibaoUI);
  }

  protected override initManager(): void {
    this.follow({
      '50.52': ({ gifts }: pbForeverState) => {
        this._taken = gifts;
        RDBinder.sendTip(
          this,
          DOT,
          this._gifts.some(({ isTaken, tpl }) => !isTaken && isFree(tpl)),
        );
        if (this.isOpen) this.afterOpen();
      },
    });
  }

  protected override afterOpen(): void {
    this._ui.listGifts.array = this._gifts;
  }

  /** What can be had comes first; of a row of linked gifts the next one shows. */
  private get _gifts(): ForeverGift[] {
    return YongjiuGiftTpl.queryAll()
      .filter(({ connectGift }) => !connectGift || this._taken.includes(connectGift))
      .map((tpl) => ({ tpl, isTaken: this._taken.includes(tpl.id) }))
      .filter(({ isTaken, tpl }) => isTaken || isFree(tpl) || PfApi.getMe().canPay())
      .sort((a, b) => Number(a.isTaken) - Number(b.isTaken));
  }
}

const isFree = ({ topUpId }: YongjiuGiftTpl): boolean => !ReChargeTpl.queryByID(topUpId)?.needMoney;
