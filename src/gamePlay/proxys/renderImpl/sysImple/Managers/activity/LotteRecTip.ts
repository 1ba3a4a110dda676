/*
 * Shows two lists of lottery wins, the player's own and everybody's, with the latest on top. New
 * records replace the old ones as a whole.
 */
import { yuanbaochoujiang1UI } from '#views';
import { UIStage } from '../../UIStage';
import { TipsBase } from '../tips/TipsBase';
import type { WinRecord } from './getRecStr';
import { getRecStr } from './getRecStr';

interface Records {
  /** The latest last. */
  readonly self: readonly WinRecord[];
  readonly srv: readonly WinRecord[];
}

const INK = '#242424';

/** Who won what in a lottery: the player, and everybody. */
export class LotteRecTip extends TipsBase<yuanbaochoujiang1UI, Records> {
  constructor() {
    super(yuanbaochoujiang1UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFree(this);
  }

  /**
   * While closed, the records are only kept; drawing needs the open panel.
   */
  refreshPanel(info: Records): void {
    this._info = info;
    if (this.isOpen) this.renderInfo();
  }

  protected renderInfo(): void {
    const { self, srv } = this._info;
    this._ui.listSelfLog.array = linesOf(self);
    this._ui.listSrvLog.array = linesOf(srv);
  }
}

/**
 * Records a, b, c show as c, b, a. `map` has made a new array, so `reverse` leaves the records
 * themselves in order.
 */
const linesOf = (records: readonly WinRecord[]): string[] =>
  records.map((record) => getRecStr(record, record.num > 0, 0, INK, INK)).reverse();
