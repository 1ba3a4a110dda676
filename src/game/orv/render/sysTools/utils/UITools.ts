import type { Method, PointerInput, Sprite } from '#engine';
import { Label } from '#engine';
import { ClickSlidingPanel } from '#src/script/ClickSlidingPanel';
import { GoalProgressComp } from '#src/script/GoalProgressComp';
import { PriceComp } from '#src/script/PriceComp';
import { ViewSwitcher } from '#src/script/ViewSwitcher';
import { addGuideHand } from './ui/addGuideHand';
import * as ellipsis from './ui/ellipsis';
import * as findNodes from './ui/findNodes';
import * as flights from './ui/flights';
import * as listTips from './ui/listTips';
import * as motions from './ui/motions';
import * as places from './ui/places';
import * as sceneParts from './ui/sceneParts';
import { showState } from './ui/showState';
import { spin } from './ui/spin';

export interface PriceStyle {
  readonly color?: string;
  readonly bold?: boolean;
  readonly fontSize?: number;
  readonly font?: string;
}

/** What screens do with their nodes, as far as it needs no gameplay code. Features use the larger one of their own side. */
export class UITools {
  static readonly nodeOf = findNodes.nodeOf;
  static readonly getFirstChildByName = findNodes.getFirstChildByName;
  static readonly getChildMatchName = findNodes.getChildMatchName;
  static readonly getChildPrefixName = findNodes.getChildPrefixName;
  static readonly showChildPrefixName = findNodes.showChildPrefixName;
  static readonly showChildPrefixNameByKey = findNodes.showChildPrefixNameByKey;
  static readonly getPropsByFieldInJSON = sceneParts.getPropsByFieldInJSON;
  static readonly createCompFromScene = sceneParts.createCompFromScene;

  static readonly localToLocal = places.localToLocal;
  static readonly localToUILayer = places.localToUILayer;
  static readonly changeLayer = places.changeLayer;
  static readonly centerHorizontal = places.centerHorizontal;
  static readonly isBelong = places.isBelong;

  static readonly shrinkList = listTips.shrinkList;
  static readonly updateScrollTip = listTips.updateScrollTip;
  static readonly bindListScrollTip = listTips.bindListScrollTip;
  static readonly reveal = listTips.reveal;
  static readonly easeInListCell = listTips.easeInListCell;

  static readonly showState = showState;
  static readonly addGuideHand = addGuideHand;
  static readonly tipFinger = motions.tipFinger;
  static readonly shake = motions.shake;
  static readonly btn2contract = motions.btn2contract;
  static readonly spin = spin;
  static readonly startEllipsis = ellipsis.startEllipsis;
  static readonly stopEllipsis = ellipsis.stopEllipsis;
  static readonly flyUI = flights.flyUI;
  static readonly flyDis2 = flights.flyDis2;

  /** Of the children of a `ViewSwitcher`'s box, shows the one of that name. */
  static showViewSwitcherByName(box: Sprite | null, name: string | number): Sprite | null {
    return box?.getComponent(ViewSwitcher)?.changeView(`${name}`) ?? null;
  }

  static clearViewSwitcher(box: Sprite | null): void {
    box?.getComponent(ViewSwitcher)?.clearView();
  }

  static getClickPanel<T = unknown>(node: Sprite): ClickSlidingPanel<T> | null {
    return node.getComponent(ClickSlidingPanel<T>);
  }

  static setClickPanelData<T>(
    node: Sprite,
    data: readonly T[],
    handler?: ((index: number, item: T) => void) | null,
    options?: { readonly selectIndex?: number },
  ): void {
    UITools.getClickPanel<T>(node)?.setData(data, handler, options);
  }

  /** What the style leaves out, or gives as 0, false or empty, stays as it was. */
  static setPriceIconLabel(comp: Sprite | null, text: string, style: PriceStyle = {}): void {
    const price = comp?.getComponent(PriceComp);
    if (!price) {
      console.error(`PriceComp setLabel: ${comp ? 'priceComp' : 'comp'} undfined!!`);
      return;
    }
    const { color, bold, fontSize, font } = style;
    price.priceLabel = text;
    if (color) price.priceColor = color;
    if (bold) price.priceBold = bold;
    if (fontSize) price.priceFontSize = fontSize;
    if (font) price.priceFont = font;
  }

  static setGoalProgress(box: Sprite, current: number, goal: number, options?: { overflow?: boolean }): void {
    box.getComponent(GoalProgressComp)?.setProgress(current, goal, options);
  }

  static bind<C extends object = Sprite>(
    node: Sprite,
    handler: Method<C, [PointerInput]>,
    caller: C = node as C,
  ): void {
    node.on('click', caller, handler);
  }

  /** Colours a label and those beside it. */
  static setSiblingsColor(label: Label, color: string): void {
    for (const each of label.parent?.children ?? [label]) if (each instanceof Label) each.color = color;
  }

  static setChildrenProp<T extends Sprite = Sprite>(box: Sprite, props: Partial<T>): void {
    for (const child of box.children) Object.assign(child, props);
  }

  static filterVisible<T extends Sprite>(nodes: readonly T[]): T[] {
    return nodes.filter(({ visible }) => visible);
  }

  static disposeChildren(nodes: readonly { dispose(): void }[]): void {
    for (const node of [...nodes]) node.dispose();
  }

  static destroyChildren(node: Sprite): void {
    for (const child of [...node.children]) child.destroy();
  }
}
