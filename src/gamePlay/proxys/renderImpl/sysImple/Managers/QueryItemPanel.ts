/*
 * Filters the table of items by what the player types, on each change and once on opening, and
 * shows the tip of a row that is picked. The matches are kept in the order of the rows, so that
 * the index of a row finds its item. Empty words list nothing rather than the whole table.
 */
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { ItemTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/ItemTpl';
import { wupinchaxunUI } from '#views';
import { ManagerBase } from '../ManagerBase';
import { TipsWrapper } from './tips/TipsWrapper';

const MOST = 100;

/** Finds items by a part of their name or number. */
export class QueryItemPanel extends ManagerBase<wupinchaxunUI> {
  private _found: readonly ItemTpl[] = [];

  constructor() {
    super(wupinchaxunUI);
  }

  protected override initPanel(): void {
    const { inputWords, listItem } = this._ui;
    inputWords.on('change', this, this._search);
    listItem.on('select', this, (index: number) => {
      // Cleared at once so that the same row can be picked again; if that fires select anew, index
      // -1 finds no item.
      listItem.selectedIndex = -1;
      const item = this._found[index];
      if (item) TipsWrapper.getMe().showTips(readItemTemplate({ dwBaseId: item.id, dwCount: 1 }));
    });
  }

  protected override afterOpen(): void {
    this._search();
  }

  private _search(): void {
    const { inputWords, listItem } = this._ui;
    const words = inputWords.text.trim();
    const all: readonly ItemTpl[] = words ? TplTable.getTbl(ItemTpl).getFlattenList() : [];
    this._found = all.filter(({ id, name }) => name.includes(words) || `${id}`.includes(words)).slice(0, MOST);
    listItem.array = this._found.map(({ id, name }) => ({ labName: name, labId: `${id}` }));
  }
}
