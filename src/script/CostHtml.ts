import type { PointerInput, RichText, Sprite } from '#engine';
import { Box } from '#engine';
import { RTTool } from '../game/orv/render/sysTools/utils/RTTool';
import type { PriceInSight } from '../gamePlay/proxys/logicImpl/pricesInSight';
import { pricesInSight } from '../gamePlay/proxys/logicImpl/pricesInSight';
import { QueryTools } from '../gamePlay/proxys/logicImpl/QueryTools';
import { CoinType } from '../gamePlay/proxys/renderImpl/sysImple/Managers/economy/CoinType';
import type { IconGrid } from '../gamePlay/proxys/renderImpl/sysImple/Managers/grid/IconGrid';
import { UIStage } from '../gamePlay/proxys/renderImpl/sysImple/UIStage';
import { UITools } from '../gamePlay/proxys/renderImpl/sysImple/UITools';
import { BagFollower } from './BagFollower';
import { CoinIcon } from './CoinIcon';
import type { CostLook } from './costMarkup';
import { CostShow, costMarkup } from './costMarkup';
import type { CostItem } from './readCost';
import { readCost } from './readCost';

/** From the end of a cost to the middle of the next one's icon, and from there to its text. */
const STEP = 25;
/** The second icon, when the first cost is hidden. */
const ALONE = 77;
const NOTHING = { have: 0, cost: 0 };
const NAME = { color: '#B8B9BA', size: 22 };

interface Parts {
  readonly html: RichText;
  readonly icon: Sprite;
  readonly html1?: RichText;
  readonly icon1?: Sprite;
  readonly costBg?: Sprite;
  readonly btnTip?: Sprite;
  readonly ctn?: Sprite;
}

interface CostHtmlLook extends CostLook {
  /** For what costs two things. */
  readonly second?: { readonly have: number; readonly cost: number };
}

/**
 * What something costs, "held/needed" beside its icon, in another colour when that is too little.
 * Its children, all but the first optional: "html", "icon" (with a `CoinIcon`), the same again as "html1" and "icon1",
 * "costBg" as wide as the whole, "btnTip" over it, "ctn" for the item with its frame.
 */
export class CostHtml extends Box {
  /** Of the background, behind the text. */
  trail = 10;
  /** Of the background; its own width in the scene counts before this. */
  minWidth = 0;
  /** Shows the item with its frame. */
  _isNeedQuality = false;
  /** Says before the amounts what they are of. */
  _isNamed = false;
  /** See `costMarkup`. */
  _color1 = '#e0e0e0';
  _color2 = '#D52A29';
  _wordColor = '#ffffff';
  /** Answers a tap in place of the item's tip. */
  showTip: (() => void) | null = null;
  itemName = '';
  private readonly _bag = new BagFollower(() => this._again?.());
  /** Shows its item again. */
  private _again: (() => void) | null = null;
  private _grid: IconGrid | null = null;
  private _measured = false;
  private _cost = 0;

  get Icon(): CoinIcon | null {
    return this.nodes.icon.getComponent(CoinIcon) ?? null;
  }

  /** Follows what the player has of it, until `setCost` shows other amounts. `source` helps to find a fault of the tables. */
  setItem(item: CostItem, parm?: { readonly source?: string }): void {
    const { id, count, coin, name } = readCost(item, parm?.source);
    this.itemName = name;
    const { Icon } = this;
    if (Icon && coin) Icon.coinType = coin;
    else if (Icon) Icon.itemID = id;
    this._bag.watch(id);
    this.setCost(QueryTools.getQuantityOfItems(id).have, count);
    this._again = () => this.setItem(item, parm);
  }

  /** A held amount of -1 is not shown. The second cost takes the first one's colour. */
  setCost(have: number, cost: number, { second = NOTHING, ...look }: CostHtmlLook = {}): void {
    this._again = null;
    this._cost = cost;
    const shown = have === -1 ? { ...look, show: CostShow.NEED } : look;
    this._measure();
    const hasSecond = this._shown.html1 !== undefined;
    const name = this._isNamed && this.itemName ? RTTool.cStr(`${this.itemName} `, NAME.color, NAME.size) : '';
    const first = this._place('', name + costMarkup(this, have, cost, shown), cost !== 0 || !hasSecond);
    const markup = costMarkup(this, second.have, second.cost, shown, have >= cost);
    this._fit(this._place('1', markup, second.cost !== 0, cost ? first + STEP : ALONE) || first);
    this._showQuality();
  }

  protected override onAwake(): void {
    super.onAwake();
    this._measure();
    this.nodes.btnTip?.on('click', this, this._tap);
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage) {
      pricesInSight.add(this._tells);
      this._bag.start();
      this._again?.();
    } else {
      pricesInSight.delete(this._tells);
      this._bag.stop();
    }
  }

  private readonly _tells: PriceInSight = (coin, count) => {
    const { coinType = 0, itemID = 0 } = this.Icon ?? {};
    const isOfIt = coinType === coin || (itemID > 0 && itemID === CoinType.getCoinItem(coin));
    return isOfIt && this._cost === count && isSeen(this) && !UIStage.getMe().covers(this);
  };

  private _tap(event: PointerInput): void {
    if (this.showTip) this.showTip();
    else this.Icon?.onClick(event);
  }

  private get _shown(): Parts {
    return this.nodes;
  }

  /** Before the first cost has stretched it. */
  private _measure(): void {
    const ground = this.nodes.costBg;
    if (ground && !this._measured) this.minWidth = ground.width;
    this._measured ||= ground !== undefined;
  }

  /** Answers where the text ends, 0 when it is hidden. */
  private _place(number: '' | '1', markup: string, visible: boolean, x?: number): number {
    const html = this._shown[`html${number}`];
    const icon = this._shown[`icon${number}`];
    for (const node of [html, icon]) if (node) node.visible = visible;
    if (icon && x !== undefined) icon.x = x;
    if (!html) return 0;
    if (x !== undefined) html.x = x + STEP;
    // Amounts stay on one line.
    html.width = Number.NaN;
    html.innerHTML = markup;
    return visible ? html.x + html.textWidth : 0;
  }

  /** The item with its frame takes the icon's place. */
  private _showQuality(): void {
    const { Icon, _isNeedQuality } = this;
    const { ctn } = this._shown;
    if (!ctn || !Icon) return;
    ctn.visible = _isNeedQuality;
    Icon.owner.visible = !_isNeedQuality;
    const dwBaseId = Icon.itemID || CoinType.getCoinItem(Icon.coinType);
    if (_isNeedQuality) this._grid = UITools.refreshIcon(ctn, this._grid, { dwBaseId, dwCount: 1 });
  }

  private _fit(end: number): void {
    const { btnTip: button, costBg: ground } = this._shown;
    const width = ground ? Math.max(end - ground.x, this.minWidth) + this.trail : end;
    if (ground) ground.width = width;
    if (button) button.width = width - button.x;
    this.width = width;
  }
}

const isSeen = (sprite: Sprite | null): boolean => !sprite || (sprite.visible && isSeen(sprite.parent));
