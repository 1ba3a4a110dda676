/*
 * Shows a catalogue of the constellations, filtered by quality through tabs. initPanel picks the
 * highest row of each sign once, and each render only filters those rows and adds the player's
 * state to them.
 */
import { ManagerBase, SysRef, UIStage } from '#game';
import { xingxiutujianUI } from '#views';
import { PetConsUseType } from './consTypes';
import { PetConstellationTpl } from './tpl/PetConstellationTpl';

const ALL = '-1';

/** Every constellation as it is at its highest star. */
export class PetConstellationLib extends ManagerBase<xingxiutujianUI> {
  private _highest: readonly PetConstellationTpl[] = [];

  constructor() {
    super(xingxiutujianUI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const best = new Map<number, PetConstellationTpl>();
    // Starting from -1 lets a row of star 0 count as well. Rows of stars 0, 1 and 2 leave star 2,
    // whatever their order in the table.
    for (const row of PetConstellationTpl.all()) if (row.lv > (best.get(row.sign)?.lv ?? -1)) best.set(row.sign, row);
    this._highest = [...best.values()].sort((a, b) => b.quality - a.quality);
    this._ui.tabBelong.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._ui.tabBelong.selectedIndex = 0;
    // Fills the list directly, so that it does not depend on the tab reporting a selection when it
    // is already at 0.
    this._render();
  }

  private _render(): void {
    const { listXingXiu, tabBelong } = this._ui;
    // A tab without a tag counts as the one for all qualities.
    const tag = `${tabBelong.items[tabBelong.selectedIndex]?.tag ?? ALL}`;
    listXingXiu.array = this._highest
      .filter(({ quality }) => tag === ALL || quality === Number(tag))
      .flatMap(
        ({ lv, sign }) => SysRef.petConstellationManager.getTplStrucData(sign, lv, PetConsUseType.LIBRARY) ?? [],
      );
  }
}
