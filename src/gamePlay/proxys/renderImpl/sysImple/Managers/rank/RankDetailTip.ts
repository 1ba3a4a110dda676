/*
 * Lists the players who have reached one milestone, chosen by the index given to `open`. Opening
 * empties the list and starts asking; the answer numbers the players in the order they come.
 */
import { ManagerBase, UIStage } from '#game';
import type { pbChartAchSingleDetail } from '#netData';
import { nameOf } from '#src/gamePlay/proxys/logicImpl/cmd/nameOf';
import { paihangjiangli1UI } from '#views';

const PLAYERS = 2;

/** All who have reached something, the first one first. */
export class RankDetailTip extends ManagerBase<paihangjiangli1UI> {
  private _index = 0;

  constructor() {
    super(paihangjiangli1UI);
  }

  protected override initManager(): void {
    this.followOpen({ '28.3': this._answered });
  }

  open({ index }: { readonly index: number }): void {
    // Must be set before the panel opens, since both the request and the check of the answer use
    // it.
    this._index = index;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    // Players of the milestone shown before would otherwise stay until the answer comes.
    this._ui.listRank.array = [];
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('28.1', { opttype: PLAYERS, chartachindex: this._index });
  }

  private _answered({ chartachindex, playerinfos }: pbChartAchSingleDetail): void {
    // An answer for a milestone opened earlier may still arrive after another was chosen.
    if (chartachindex !== this._index) return;
    this._ui.listRank.array = playerinfos.map((player, i) => ({
      ...player,
      rank: i + 1,
      playername: nameOf(player.playername, player.playeronlyid),
    }));
  }
}
