/*
 * Shows, tab by tab, what a pool can give, in one box for each star that has entries. When the
 * panel is set up, the rows are grouped once under a "pool star" key; opening it or choosing a tab
 * then only looks groups up and lays the boxes out again. showPool stores the wanted pool before
 * it opens the panel, since afterOpen turns that into a tab.
 */
import { ManagerBase, StrTools, UIStage } from '#game';
import { zhaohuan3UI } from '#views';
import { isSupreme } from './isSupreme';
import { SummonProTpl } from './SummonProTpl';
import { SummonType } from './SummonType';

/** Something that a pool gives, and how likely. */
export interface Chance {
  readonly dwBaseId: number;
  readonly dwCount: number;
  readonly tpl: SummonProTpl;
  readonly summon: true;
  readonly isSupreme: boolean;
}

/**
 * The order must match the tabs of the view, as the selected index is looked up here.
 */
const TABS: readonly number[] = [SummonType.FRIENDSHIP, SummonType.ADVANCE, SummonType.INTEGRAL, SummonType.BASE];
const STARS = [5, 4, 3, 2, 1, 0] as const;
const COLUMNS = 5;
const ROW = 160;
const FOOT = 5;

/** What each pool can give, and how often it does. */
export class SummonProPanel extends ManagerBase<zhaohuan3UI> {
  /** By pool and star. */
  private _groups: ReadonlyMap<string, readonly Chance[]> = new Map();
  /** The one that shows first. */
  private _pool = TABS[0];

  constructor() {
    super(zhaohuan3UI);
  }

  showPool(type: number): void {
    this._pool = type;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._groups = groupsOf(SummonProTpl.getAll());
    this._ui.tabSummonPro.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    // A pool without a tab gives -1, which is raised to 0, so the first tab shows.
    this._ui.tabSummonPro.selectedIndex = Math.max(0, TABS.indexOf(this._pool));
    this._render();
  }

  private _render(): void {
    const { _ui } = this;
    const pool = TABS[_ui.tabSummonPro.selectedIndex];
    for (const star of STARS) {
      const chances = this._groups.get(`${pool} ${star}`) ?? [];
      const box = _ui[`boxStar${star}`];
      const list = _ui[`listStar${star}`];
      box.visible = chances.length > 0;
      // Without entries there is no chances[0] to take the text from.
      if (!chances.length) continue;
      _ui[`labDesc${star}`].innerHTML = StrTools.formatHTML(chances[0].tpl.desc);
      const rows = Math.ceil(chances.length / COLUMNS);
      // Seven chances make two rows: with a spaceY of 10 the list is 160 * 2 + 10 = 330 high.
      list.height = ROW * rows + list.spaceY * (rows - 1);
      box.height = list.height + FOOT + list.y;
      list.array = [...chances];
    }
    _ui.boxList.refresh();
    _ui.pShow.refresh();
    _ui.pShow.vScrollBar.value = 0;
  }
}

function groupsOf(rows: readonly SummonProTpl[]): ReadonlyMap<string, readonly Chance[]> {
  const groups = new Map<string, Chance[]>();
  // Sorting a copy leaves the table's own list alone, and doing it before grouping puts each group
  // in order.
  for (const tpl of [...rows].sort((a, b) => a.order - b.order)) {
    const key = `${tpl.type} ${tpl.star}`;
    const chance = { dwBaseId: tpl.id, dwCount: tpl.count, tpl, summon: true, isSupreme: isSupreme(tpl.id) } as const;
    groups.set(key, [...(groups.get(key) ?? []), chance]);
  }
  return groups;
}
