/*
 * Lists the gifts for trees reached and marks each as claimed, ready or still to be reached. The
 * caller hands the garden in through showPanel, which opens the panel or redraws it, and _render
 * joins it with both tables.
 */
import { ManagerBase, TplTable, UIStage, UITools } from '#game';
import { pantao3UI } from '#views';
import type { Garden } from './orchard';
import { PeachRwdTpl } from './PeachRwdTpl';
import { PeachTpl } from './PeachTpl';

/** What trees reached give once. */
export class PeachRwdPanel extends ManagerBase<pantao3UI> {
  private _garden: Garden | null = null;

  constructor() {
    super(pantao3UI);
  }

  protected override initManager(): void {
    this.followOpen({ '28.29': this.closeMe });
  }

  showPanel(garden: Garden, refresh = false): void {
    this._garden = garden;
    if (refresh) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    // On the way to more peaches.
    _ui.listRwds.on('click', this, ({ target }) => target.name === 'go' && this.closeMe());
    UITools.bindListScrollTip(_ui.listRwds, _ui.imgTipNext, null, true);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  private _render(): void {
    const { hightreelev = 0, stepprizeindex = 0 } = this._garden ?? {};
    // Gifts name a tree, but the rows compare levels, so both sides are translated by the tree's
    // first peach. An unknown tree counts as level 0.
    const levelOf = (tree: number): number => TplTable.getTbl(PeachTpl).getFirstTplInfo({ treeIndex: tree })?.lev ?? 0;
    // Each row carries the same curIndex, so whichever is tapped, the next gift in order is
    // claimed.
    const state = { curLev: levelOf(hightreelev), curIndex: stepprizeindex + 1 };
    const gifts = TplTable.getTbl(PeachRwdTpl)
      .getFlattenList()
      .map(({ index, rwd, treeIndex }) => ({
        ...state,
        index,
        rwd,
        reqLev: levelOf(treeIndex),
        hasGet: index <= stepprizeindex,
      }));
    const { listRwds } = this._ui;
    // Unclaimed gifts come first, each group by index: with 2 of 4 claimed the order is 3, 4, 1,
    // 2.
    listRwds.array = gifts.sort((a, b) => Number(a.hasGet) - Number(b.hasGet) || a.index - b.index);
    listRwds.scrollTo(0);
  }
}
