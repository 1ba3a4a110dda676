/*
 * Shows a tip about an item known only by its id, with a text from the caller and the ways to get
 * it. `openID` keeps the text, the name and the star flag in fields before it opens the tip,
 * because `renderInfo` reads them from there. The general ways for heroes are read in `initPanel`,
 * before any rendering needs them.
 */
import { TplParser } from '#src/game/resource/pattern/resource/templates/TplParser';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { daojutips16UI } from '#views';
import { CardTpl } from '../card/tpl/CardTpl';
import type { GridItem } from '../grid/GridItem';
import { ItemTool } from '../item/ItemTool';
import type { GetItemTpl } from '../Others/tpl/GetItemTpl';
import { TipsBase } from './TipsBase';
import { onInk, showHead } from './tipHead';

/** The ways to get any hero, in the text of this parameter. */
const HERO_WAYS = 689; // 英雄道具的获取途径（在说明里）

/** Explains what the player lacks of a hero, and leads to where it can be had. */
export class CardTips extends TipsBase<daojutips16UI, GridItem> {
  private _desc = '';
  private _name = '';
  private _noCampStar = false;
  private _cardItem: readonly GetItemTpl[] = [];

  constructor() {
    super(daojutips16UI);
  }

  /** `desc` stands above the ways. */
  openID(id: number, desc: string, name = '', noCampStar = false): void {
    this._desc = desc;
    this._name = name;
    this._noCampStar = noCampStar;
    this.open(readItemTemplate({ dwBaseId: id, dwCount: 1 }));
  }

  protected override initPanel(): void {
    super.initPanel();
    this._cardItem = ItemTool.getWays(TplParser.getMe().getGpS(HERO_WAYS));
  }

  protected override renderInfo(): void {
    const { _info: item, _ui } = this;
    // An item without a `cardID` has no hero; its name and ways then come from the caller and the
    // item itself.
    const hero = item.baseInfo.cardID ? CardTpl.queryByID(item.baseInfo.cardID) : null;
    _ui.boxIcon.noCampStar = this._noCampStar;
    // The name of the hero wins over that of the caller. Empty names are skipped and end as
    // undefined.
    showHead(_ui, item, hero?.name || this._name || undefined);
    _ui.labDesc.innerHTML = onInk(this._desc);
    this.fit(_ui.labDesc);
    const ways = hero ? this._cardItem : ItemTool.getAccessList(item);
    // Each row carries the item id, so that a way knows what is sought.
    _ui.listWay.array = ways.map((way) => ({ way, item: item.dwBaseId }));
    _ui.boxWays.visible = _ui.listWay.array.length > 0;
    this.fit(_ui.listWay);
  }
}
