import { ManagerBase } from '#game';
import type { pbClanRedPackChart } from '#netData';
import { guildhongbao04UI } from '#views';

export type RankedGiver = pbClanRedPackChart & { readonly rank: number };

/** Who has given most. */
export class ClanRankRedBagManager extends ManagerBase<guildhongbao04UI> {
  private _givers: readonly RankedGiver[] = [];

  constructor() {
    super(guildhongbao04UI);
  }

  protected override initManager(): void {
    this.follow({
      '6.122': ({ infos }) => {
        this._givers = infos
          .toSorted((a, b) => b.totalvalue - a.totalvalue)
          .map((giver, i) => ({ ...giver, rank: i + 1 }));
        this.renderPanel();
      },
    });
    // Somebody has hung another one.
    this.followOpen({ '6.120': this._ask });
  }

  protected override afterOpen(): void {
    this._ask();
    this.renderPanel();
  }

  private _ask(): void {
    this.sendRpcNotice('6.122', {});
  }

  renderPanel(): void {
    if (this.isOpen) this._ui.listRank.array = this._givers;
  }
}
