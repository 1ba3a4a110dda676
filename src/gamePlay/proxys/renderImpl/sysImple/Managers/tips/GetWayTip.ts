import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { daojutips12UI } from '#views';
import { openLevelOf } from '../funcOpen/openLevelOf';
import type { GridItem } from '../grid/GridItem';
import { ItemContentTpl } from '../item/ItemContentTpl';
import { ItemTool } from '../item/ItemTool';
import { ItemType } from '../item/ItemType';
import { tips } from './neighbours';
import { TipsBase } from './TipsBase';
import { onInk, showHead } from './tipHead';

/** Held items that show at once; the rest scrolls. */
const MOST_HELD = 2;
/** Ways that show at once. */
const MOST = 5;

/** Tells where to get an item, and leads there. What the bag holds of it comes first. */
export class GetWayTip extends TipsBase<daojutips12UI, GridItem> {
  constructor() {
    super(daojutips12UI);
  }

  /** With a message, an item that can't be got anywhere floats that instead. */
  openID(id: number, tip?: string): void {
    const item = readItemTemplate({ dwBaseId: id, dwCount: 1 });
    if (tip && !ItemTool.getAccessList(item).length) SendMsgTools.message(tip);
    else this.open(item);
  }

  /** Whether the item can be got anywhere, or lies in something that the player has. */
  leadsTo(id: number): boolean {
    const item = readItemTemplate({ dwBaseId: id, dwCount: 1 });
    return ItemTool.getAccessList(item).length > 0 || ItemContentTpl.holdersOf(id).length > 0;
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.bindListScrollTip(this._ui.listWay, this._ui.imgMore, null, true);
  }

  protected override renderInfo(): void {
    const { _info: item, _ui } = this;
    const { boxChip, boxDesc, boxWays, labDesc, listChip, listWay } = _ui;
    showHead(_ui, item);
    const rows = ItemType.isChip(item) ? tips.chipItemTips.formatHTML(item.baseInfo.desc, item.dwBaseId) : null;
    boxChip.visible = rows !== null;
    boxDesc.visible = rows === null;
    if (rows) {
      listChip.ownRowHeights = true;
      listChip.array = rows;
    } else {
      labDesc.innerHTML = onInk(item.baseInfo.desc);
      this.fit(labDesc);
    }
    _ui.listHeld.array = ItemContentTpl.holdersOf(item.dwBaseId);
    _ui.boxHeld.visible = _ui.listHeld.array.length > 0;
    this.fit(_ui.listHeld, MOST_HELD);
    const ways = ItemTool.getAccessList(item);
    boxWays.visible = ways.length > 0;
    // Those open soonest come first.
    listWay.array = ways
      .toSorted((a, b) => openLevelOf(a.funid) - openLevelOf(b.funid))
      .map((way) => ({ way, item: item.dwBaseId }));
    this.fit(listWay, MOST);
  }
}
