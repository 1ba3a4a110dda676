/*
 * Lists one plain badge for each id of the badge table and opens a tip for the one that is tapped.
 * The list is built from the templates on first use and then reused.
 */
import { ManagerBase, TplTable, UIStage } from '#game';
import { modiantujianUI } from '#views';
import type { Badge } from './Badge';
import { plainBadge } from './Badge';
import { BadgeTip } from './BadgeTip';
import { BadgeTpl } from './BadgeTpl';

/** Shows what badges there are. */
export class BadgeLibraryManager extends ManagerBase<modiantujianUI> {
  private _all: readonly Badge[] | null = null;

  constructor() {
    super(modiantujianUI);
  }

  protected override initPanel(): void {
    const { listBadge } = this._ui;
    UIStage.getMe().setFree(this);
    listBadge.array = this._kinds;
    listBadge.on('select', this, (index: number) => {
      // An index of -1 finds no badge, so resetting the selection opens nothing by itself.
      listBadge.selectedIndex = -1;
      const badge = this._kinds[index];
      if (badge) BadgeTip.getMe().open({ itemObj: [badge], index: 0 }, null, false);
    });
  }

  private get _kinds(): readonly Badge[] {
    this._all ??= kinds();
    return this._all;
  }
}

/** One of each that can be worn, by place. */
function kinds(): Badge[] {
  const ids = new Set(
    TplTable.getTbl(BadgeTpl)
      .getFlattenList()
      .map(({ id }) => id),
  );
  // The filter drops badges without a template and those of quality 0, which is what makes the `!`
  // in the sort hold.
  return [...ids]
    .flatMap((baseId) => plainBadge(baseId) ?? [])
    .filter(({ badgeTpl }) => badgeTpl?.quality)
    .sort((a, b) => a.badgeTpl!.type - b.badgeTpl!.type || a.baseId - b.baseId);
}
