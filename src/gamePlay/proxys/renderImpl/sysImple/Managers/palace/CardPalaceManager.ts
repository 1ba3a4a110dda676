import { ManagerBase, TabNav, tellClosed } from '#game';
import { yingxiongshendianzhuUI } from '#views';
import { TabPages } from '../../../../../../game/orv/render/sysTools/comp/TabPages';
import { single } from '../../../../../../kelto/framework/single';

const TABS = 'tabCardOper';

/** Stands for pages that no feature brings yet. */
class NoPage extends ManagerBase {}

/** The window around all that the palace does for heroes: its pages are panels of other managers. */
export class CardPalaceManager extends ManagerBase<yingxiongshendianzhuUI> {
  static override readonly FUN_ID = 65;

  constructor() {
    super(yingxiongshendianzhuUI);
  }

  get ui(): yingxiongshendianzhuUI {
    return this._ui;
  }

  protected override initPanel(): void {
    const sayClosed = (): boolean => {
      tellClosed();
      return false;
    };
    for (const i of this._ui.tabCardOper.items.keys())
      if (!single(TabPages).get(TABS, i)) TabNav.addCoInfo(TABS, i, new NoPage(), 'boxContent', sayClosed);
  }
}
