/*
 * Lists the charms of the table at their top level, without experience items, and opens the tip of
 * the one picked. The sorted list is built on first use and kept, so the index of a pick finds the
 * charm that was put in that row.
 */
import { ManagerBase, TplTable, UIStage } from '#game';
import { yunshitujianUI } from '#views';
import type { Charm } from './Charm';
import { byWorth, readCharm, TOP_LEVEL } from './Charm';
import { FateTips } from './FateTips';
import { FateTpl } from './tpl/FateTpl';

/** Shows what charms there are, at their best. */
export class FateLibraryPanel extends ManagerBase<yunshitujianUI> {
  private _all: readonly Charm[] | null = null;

  constructor() {
    super(yunshitujianUI);
  }

  protected override initPanel(): void {
    const { listCharm } = this._ui;
    UIStage.getMe().setFree(this);
    listCharm.on('select', this, (index: number) => {
      // Without this reset a second pick of the same row might go unnoticed. Index -1 finds no
      // charm, so it opens nothing.
      listCharm.selectedIndex = -1;
      const charm = this._kinds[index];
      if (charm) FateTips.getMe().open(charm, null, false);
    });
  }

  protected override afterOpen(): void {
    this._ui.listCharm.array = this._kinds.map((charm) => ({ charm, wearer: '' }));
  }

  private get _kinds(): readonly Charm[] {
    this._all ??= TplTable.getTbl(FateTpl)
      .getFlattenList()
      .filter(({ isExpProp, level }) => !isExpProp && level === TOP_LEVEL)
      .flatMap(({ id, level }) => readCharm({ baseId: id, level }) ?? [])
      .sort(byWorth);
    return this._all;
  }
}
