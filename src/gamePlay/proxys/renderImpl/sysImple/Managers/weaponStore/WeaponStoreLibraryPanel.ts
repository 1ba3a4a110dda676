/*
 * Shows the whole collection by quality, best first, each weapon in its awakened look. The entries
 * are handed in by openPanel or refresh and are the hall's own objects, so marking them here is
 * seen there too. A tap on one opens its tips.
 */
import { ManagerBase, SysRef, UIStage } from '#game';
import { shenbingtujianUI } from '#views';
import { WeaponStoreShenbingTips } from './WeaponStoreShenbingTips';
import type { WeaponEntry } from './weaponEntries';

/** All divine weapons, as they look when they are awakened. */
export class WeaponStoreLibraryPanel extends ManagerBase<shenbingtujianUI> {
  /**
   * Quality to tab: quality 4 is on tab 1, quality 0 on tab 5. Tab 0 shows all.
   */
  static readonly QUAL_ENUM: readonly number[] = [5, 4, 3, 2, 1, 0];
  private _weapons: readonly WeaponEntry[] = [];

  constructor() {
    super(shenbingtujianUI);
  }

  openPanel(weapons: readonly WeaponEntry[]): void {
    this._weapons = weapons;
    this.openMe();
  }

  protected override initPanel(): void {
    const { listShenbing, tabShenbing } = this._ui;
    UIStage.getMe().setFree(this);
    tabShenbing.on('select', this, this._render);
    listShenbing.on('select', this, (index: number) => {
      const weapon = listShenbing.array[index];
      // Cleared so that the same weapon can be tapped again; an index of -1 finds no weapon and
      // opens nothing.
      listShenbing.selectedIndex = -1;
      if (weapon) WeaponStoreShenbingTips.getMe().open(weapon.id);
    });
  }

  protected override afterOpen(): void {
    this._ui.tabShenbing.selectedIndex = 0;
    this._render();
  }

  /** A weapon was made or raised from here. */
  refresh(weapons: readonly WeaponEntry[]): void {
    this._weapons = weapons;
    this._render();
  }

  /**
   * If the hall is open, this sets show back to false in the shared entries and draws its list
   * again.
   */
  protected override afterClose(): void {
    SysRef.weaponStoreMan.refreshShenbing();
  }

  private _render(): void {
    const { listShenbing, tabShenbing } = this._ui;
    const tab = tabShenbing.selectedIndex;
    for (const weapon of this._weapons) weapon.show = true;
    // A weapon without a level is not owned, so it is shown without stars whatever its entry says.
    listShenbing.array = this._weapons
      .filter(({ qual }) => tab === 0 || WeaponStoreLibraryPanel.QUAL_ENUM[qual] === tab)
      .toSorted((a, b) => b.qual - a.qual)
      .map(({ id, lvl, maxStar, show, star }) => ({ id, lev: lvl, star: lvl ? star : 0, maxStar, show }));
  }
}
