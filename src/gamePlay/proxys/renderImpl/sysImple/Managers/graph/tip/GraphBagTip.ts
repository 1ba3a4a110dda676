/*
 * Lists the inscriptions and explains the one that is tapped. The list is filled on opening and
 * again at each refreshgraph while the panel is open.
 */
import { ManagerBase, SysRef, UIStage } from '#game';
import { mingwen2UI } from '#views';

/** All inscriptions that the player has, the best first. */
export class GraphBagTip extends ManagerBase<mingwen2UI> {
  constructor() {
    super(mingwen2UI);
  }

  protected override initManager(): void {
    this.followOpen({ refreshgraph: this.refresh });
  }

  protected override initPanel(): void {
    const { listBag } = this._ui;
    UIStage.getMe().setFree(this);
    listBag.on('select', this, (index) => {
      if (index >= 0) SysRef.graphMan.explain(listBag.array[index]);
      // Clearing the selection lets the same inscription be tapped again. The check above ignores
      // the -1 set here.
      listBag.selectedIndex = -1;
    });
  }

  protected override afterOpen(): void {
    this.refresh();
  }

  refresh(): void {
    const all = SysRef.graphMan.getUnequips(0, 0, false);
    // Higher levels come first, and within a level the lower baseId.
    this._ui.listBag.array = all.sort((a, b) => b.tpl.lev - a.tpl.lev || a.baseId - b.baseId);
  }
}
