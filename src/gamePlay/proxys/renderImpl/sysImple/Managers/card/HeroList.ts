/*
 * Draws the page's grid of heroes and reports taps through the open callback. Tab, checkbox and a
 * resize of the box all lead to render, which builds the list anew from CardTool. The checkbox
 * choice outlives the session in local storage and is on until the player changes it.
 */
import { localStore } from '#engine';
import type { Card } from '#game';
import { CardTool, MyLogicData, SysRef } from '#game';
import type { kapaibeibaoUI } from '#views';
import type { Entry } from './cardListRules';
import { linkNeighbours, ofTab, sortCards, withEmptyPlaces } from './cardListRules';
import { neighbours } from './neighbours';

const COLUMNS = 5;
const ALTAR_FUNCTION = 96;
const HIDE_CONFER = 'hideConfer';

/** Shows the player's heroes, of one camp or of all. */
export class HeroList {
  /** Heroes in the altar are left out. */
  private _hideConfer = (localStore.getJSON(HIDE_CONFER) as { readonly value?: boolean } | null)?.value ?? true;

  constructor(
    private readonly _ui: kapaibeibaoUI,
    open: (card: Card) => void,
  ) {
    const { checkConfer, listItems, tabBelong } = _ui;
    Object.assign(listItems.scrollBar, { elasticDistance: listItems.height / 2, elasticTime: 300 });
    checkConfer.selected = this._hideConfer;
    checkConfer.on('change', this, this._switchConfer);
    tabBelong.on('select', this, this.render);
    _ui.boxBag.on('resize', this, this.render);
    listItems.on('select', this, (index: number) => {
      const entry = listItems.array[index] as Entry | undefined;
      // Nothing stays chosen, so that the same hero can be tapped again.
      listItems.selectedIndex = -1;
      if (entry && !('isNone' in entry)) open(entry);
    });
  }

  /** Back to all heroes. */
  begin(): void {
    this._ui.boxConfer.visible = SysRef.funcopenManager.sysAvailable(ALTAR_FUNCTION);
    this._ui.tabBelong.selectedIndex = 0;
  }

  render(): void {
    const { labGrid, listItems, tabBelong } = this._ui;
    // Filtering makes a new array, so sorting doesn't disturb the shared one. A hero is hidden
    // only on a clear false from isUnSet; without that manager all stay.
    const cards = CardTool.getCards()
      .filter((card) => !this._hideConfer || neighbours.conferGodManager?.isUnSet(card) !== false)
      .filter(ofTab(tabBelong.selectedIndex))
      .sort(sortCards);
    // Linking comes after sorting, so that neighbours follow the order on screen.
    linkNeighbours(cards);
    // Partly visible rows count in full: 4.5 rows become 5, which asks for at least 25 places.
    const rows = Math.ceil(listItems.height / listItems.cellHeight);
    listItems.array = withEmptyPlaces(cards, rows * COLUMNS, COLUMNS);
    // Counts all heroes, including those that the tab or the checkbox hides.
    labGrid.text = `${CardTool.getCards().length}/${MyLogicData.data.BagSize}`;
  }

  private _switchConfer(): void {
    this._hideConfer = this._ui.checkConfer.selected;
    localStore.setJSON(HIDE_CONFER, { value: this._hideConfer });
    this.render();
  }
}
