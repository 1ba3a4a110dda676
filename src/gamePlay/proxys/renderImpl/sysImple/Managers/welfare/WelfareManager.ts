import { PageFrame } from '#game';
import { fuliUI } from '#views';

const WIDEST = 130;

/** The hall of all that is given away. While it has one page, that page has it for itself. */
export class WelfareManager extends PageFrame<fuliUI> {
  protected override readonly bar = 'tabWelfare';

  constructor() {
    super(fuliUI);
  }

  get view(): fuliUI {
    return this._ui;
  }

  /** Pages have come or gone. */
  freshTabAndView(_changed: boolean): void {
    if (this.isOpen) this.refreshTabs();
  }

  override refreshTabs(): void {
    super.refreshTabs();
    const { tabWelfare } = this._ui;
    // They leave the faces of the pages in sight.
    for (const tab of tabWelfare.items) tab.width = Math.min(WIDEST, tab.width);
    tabWelfare.refreshLabel();
    tabWelfare.visible = tabWelfare.items.filter(({ visible }) => visible).length > 1;
  }
}
