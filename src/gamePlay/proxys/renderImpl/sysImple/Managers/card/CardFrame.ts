import { ManagerBase, RDBinder, RDType, TabNav, tellClosed } from '#game';
import { yingxiongkuangUI } from '#views';
import { TabPages } from '../../../../../../game/orv/render/sysTools/comp/TabPages';
import { single } from '../../../../../../kelto/framework/single';

const TABS = 'tabCardFunc';
/** Red dots: heroes that can grow, and the gallery. */
const [GROWTH, GALLERY] = [20016, 20026];

/** Stands for pages that no feature brings yet. */
class NoPage extends ManagerBase {}

/** The window around all that has to do with heroes: its pages are panels of other managers. */
export class CardFrame extends ManagerBase<yingxiongkuangUI> {
  constructor() {
    super(yingxiongkuangUI);
  }

  get boxContent() {
    return this._ui.boxContent;
  }

  protected override initPanel(): void {
    RDBinder.bindRD(this._ui.imgTipCard, GROWTH);
    RDBinder.bindRD(this._ui.imgTipGallery, GALLERY);
    RDBinder.bindRD(this._ui.imgTipZhenfa, RDType.ZHENFA_TAB);
    const sayClosed = (): boolean => {
      tellClosed();
      return false;
    };
    for (const i of this._ui.tabCardFunc.items.keys())
      if (!single(TabPages).get(TABS, i)) TabNav.addCoInfo(TABS, i, new NoPage(), 'boxContent', sayClosed);
  }
}
