import type { ItemRecord } from '#game';
import { CardCamp, TipsBase } from '#game';
import type { Int64 } from '#netData';
import { yibaoxuanzeUI } from '#views';
import { JewelOwnerTpl } from './JewelOwnerTpl';

interface Choice {
  readonly items: readonly ItemRecord[];
  /** The item chosen before, or its kind where it is none of the bag's. */
  readonly select: Int64;
  readonly title: string;
  readonly func: (item: ItemRecord) => void;
}

/** Names an item of the bag, or else its kind. */
const idOf = ({ dwBaseId, i64Id }: ItemRecord): Int64 => (Number(i64Id) ? i64Id : dwBaseId);

/** Chooses a treasure, of the bag or of all kinds. */
export class JewTargetTip extends TipsBase<yibaoxuanzeUI, Choice> {
  constructor() {
    super(yibaoxuanzeUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.29': this.closeMe });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { listBag, tabType } = this._ui;
    tabType.on('select', this, this._list);
    listBag.on('select', this, (index: number) => {
      const item = listBag.array[index];
      if (!item || `${idOf(item)}` === `${this._info.select}`) return;
      const { func } = this._info;
      this.closeMe();
      func(item);
    });
  }

  protected override renderInfo(): void {
    this._ui.labTitle.text = this._info.title;
    this._ui.tabType.selectedIndex = 0;
    this._list();
  }

  protected override refresh(): void {}

  private _list(): void {
    const { imgNull, listBag, tabType } = this._ui;
    const { items, select } = this._info;
    const camp = CardCamp.campArr[tabType.selectedIndex - 1];
    const shown = items.filter(
      ({ dwBaseId }) => camp === undefined || JewelOwnerTpl.queryByID(dwBaseId)?.camp === camp,
    );
    imgNull.visible = !shown.length;
    listBag.selectedIndex = -1;
    listBag.array = shown;
    listBag.selectedIndex = shown.findIndex((item) => `${idOf(item)}` === `${select}`);
  }
}
