/*
 * Offers one draw or ten from the pools in RARE_POOLS, one pool for each tab, paid with the pool's
 * own tickets. The selected tab decides the row, and from it follow the prizes, the odds and both
 * costs, so a change of tab needs no more than a new render. A draw builds its request, compares
 * it with the tickets held, stores it as againInfo and sends it. SummonManager builds the same
 * request again with rareRequest when the answer comes.
 */
import { drawCost, ManagerBase, SysRef, tellShort, UIStage } from '#game';
import { rareDrawUI } from '#views';
import type { Chance } from '../odds/chances';
import { DrawCount } from './DrawCount';
import type { DrawRequest } from './DrawRequest';
import type { Draws } from './drawPrice';
import { heldOf } from './drawPrice';
import { SummonCmd } from './SummonCmd';
import { SummonProTpl } from './SummonProTpl';
import { SummonTpl } from './SummonTpl';
import { RARE_POOLS } from './SummonType';

/** Tickets for rare heroes: they call anybody, or somebody of one camp. */
export class RareDrawPanel extends ManagerBase<rareDrawUI> {
  constructor() {
    super(rareDrawUI);
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: this._render });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { btnOdds, btnOne, btnTen, tabCamp } = this._ui;
    btnOne.on('click', this, () => this._draw(1));
    btnTen.on('click', this, () => this._draw(10));
    tabCamp.on('select', this, this._render);
    // A function, so that the chances are read when they are asked for and belong to the tab
    // chosen by then.
    btnOdds.odds = () => ({ chances: this._chances });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private get _pool(): SummonTpl | null {
    // The tabs must stand in the order of RARE_POOLS, as the index is all that links them.
    return SummonTpl.queryByType(RARE_POOLS[this._ui.tabCamp.selectedIndex]);
  }

  private get _chances(): readonly Chance[] {
    return SummonProTpl.chancesOf(this._pool?.type ?? 0);
  }

  private _render(): void {
    const { _pool, _ui } = this;
    if (!_pool) return;
    _ui.labDesc.text = _pool.desc;
    _ui.listHeroes.array = this._chances.map(({ count: dwCount, item: dwBaseId }) => ({ dwBaseId, dwCount }));
    const { itemCostCount, itemCostId } = _pool;
    _ui.boxCostOne.setItem(drawCost(itemCostId, itemCostCount));
    _ui.boxCostTen.setItem(drawCost(itemCostId, 10 * itemCostCount));
  }

  private _draw(draws: Draws): void {
    const { _pool } = this;
    if (!_pool) return;
    const request = rareRequest(_pool, draws);
    // `cnt` already covers all the draws: at 3 tickets each, ten draws need 30.
    if (heldOf(request.id) < request.cnt) {
      tellShort(request.id);
      return;
    }
    SysRef.summonManager.againInfo = request;
    this.sendRpcNotice(SummonCmd.REQ_SUM, { choukatype: request.type, counttype: request.counttype });
  }
}

/** `cnt` are the tickets: a draw takes several. */
export const rareRequest = ({ itemCostCount, itemCostId: id, type }: SummonTpl, draws: Draws) =>
  ({
    type,
    id,
    cnt: itemCostCount * draws,
    counttype: draws === 10 ? DrawCount.TEN : DrawCount.ONE,
  }) satisfies DrawRequest;
