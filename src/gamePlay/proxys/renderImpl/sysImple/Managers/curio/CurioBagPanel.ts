/*
 * Merges two sources into one list: bag items that appear in the curio table, and known curios
 * from chipManager that no hero wears. Three rows of tabs narrow it by size, camp and job. Tabs
 * and followed messages all lead to `_render`, which builds the list anew from the current data,
 * so no state of its own can go stale.
 */
import type { ItemRecord } from '#game';
import { CardCamp, GamePlayTpl, ManagerBase, MyLogicData, UIStage } from '#game';
import { gudongmojin3UI } from '#views';
import { CurioLibTpl } from './CurioLibTpl';
import type { KnownCurio } from './neighbours';
import { neighbours } from './neighbours';

const CAPACITY = 570; // 古玩行囊的容量
const ALL = -1;
/** Sizes and jobs by tab; the first has all. */
const SIZES = [ALL, 3, 1, 2, 0];
/**
 * The place is the tab, the value is what the filter compares: the fourth tab looks for job 0. A
 * new tab needs its entry at the same place.
 */
const JOBS = [ALL, 1, 2, 0, 3];

/** Curios that no hero has: those that wait to be looked at, then those whose use is known. */
export class CurioBagPanel extends ManagerBase<gudongmojin3UI> {
  constructor() {
    super(gudongmojin3UI);
  }

  protected override initManager(): void {
    this.followOpen({ '3.178': this._render, '3.180': this._render, itemCmdUpdateBagItem: this._render });
  }

  protected override initPanel(): void {
    const { tabCamp, tabJob, tabQua } = this._ui;
    UIStage.getMe().setFree(this);
    // Curios are for these camps only.
    for (const tab of tabCamp.items.slice(CardCamp.chipRollAllCampArr.length + 1)) tab.visible = false;
    for (const tabs of [tabCamp, tabJob, tabQua]) tabs.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    const { tabCamp, tabJob, tabQua } = this._ui;
    for (const tabs of [tabCamp, tabJob, tabQua]) tabs.selectedIndex = 0;
    // Called outright, so the list is filled even if the tabs already stood at 0.
    this._render();
  }

  private _render(): void {
    const { labCount, listItem, tabCamp, tabJob, tabQua } = this._ui;
    const size = SIZES[tabQua.selectedIndex] ?? ALL;
    const job = JOBS[tabJob.selectedIndex] ?? ALL;
    // The first tab gives index -1, hence undefined, hence ENUM_MAX, which means all camps here;
    // the second tab takes the first camp of the array.
    const camp = CardCamp.chipRollAllCampArr[tabCamp.selectedIndex - 1] ?? CardCamp.ENUM_MAX;
    const sizes = new Map(CurioLibTpl.all.map(({ id, type }) => [id, type]));
    const finds = Object.values(MyLogicData.data.bag.items).filter(({ dwBaseId }) => sizes.has(dwBaseId));
    const known = neighbours.chipManager?.getChipByFilter(size, camp, job) ?? [];
    // Finds are compared by size alone, so they drop out as soon as a camp or a job is chosen.
    const isAny = job === ALL && camp === CardCamp.ENUM_MAX;
    listItem.array = [
      ...finds.filter(({ dwBaseId }) => isAny && (size === ALL || sizes.get(dwBaseId) === size)).sort(byQuality),
      ...known.filter(({ chipInfo }) => !chipInfo.cardonlyid).sort(byWorth),
    ];
    // Counts the whole chipManager bag, worn curios included and finds left out, so the tabs do
    // not change it.
    labCount.text = `${neighbours.chipManager?.bag.length ?? 0}/${GamePlayTpl.queryValueByID(CAPACITY)}`;
  }
}

/**
 * Better quality first, then the higher id; `||` moves on to the next key only when the difference
 * before it is 0.
 */
const byQuality = (a: ItemRecord, b: ItemRecord): number =>
  b.baseInfo.quality - a.baseInfo.quality || b.dwBaseId - a.dwBaseId;

const byWorth = (a: KnownCurio, b: KnownCurio): number =>
  b.chipTpl.quality - a.chipTpl.quality ||
  b.chipTpl2.camp - a.chipTpl2.camp ||
  b.dwBaseId - a.dwBaseId ||
  b.chipInfo.level - a.chipInfo.level;
