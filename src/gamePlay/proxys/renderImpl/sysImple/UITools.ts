import type { Sprite } from '#engine';
import { Point, Tween } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { UITools as SharedUITools } from '#src/game/orv/render/sysTools/utils/UITools';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { SkEffect } from '../../avatarImpl/animation/SkEffect';
import { CardLibraTpl } from './Managers/cardLibrary/CardLibraTpl';
import { IconGrid } from './Managers/grid/IconGrid';

const FLYING_SIZE = 106;

/** What screens do with their nodes; here also with items, heroes and effects. */
export class UITools extends SharedUITools {
  // --- Slots: a slot is any node that holds an item's icon.
  /** `subIndex` puts the icon below all else in the slot. */
  static addIcon(ctn: Sprite, icon: IconGrid, subIndex = false): void {
    icon.x = (ctn.width - icon.gridWidth) / 2 + icon.pivotX;
    icon.y = (ctn.height - icon.gridHeight) / 2 + icon.pivotY;
    ctn.addChildAt(icon, subIndex ? 0 : ctn.children.length);
  }

  static removeIcon(ctn: Sprite): void {
    for (const child of [...ctn.children]) if (child instanceof IconGrid) child.removeSelf();
  }

  /** Shows the item in the slot, or with `add` off leaves the slot empty. */
  static addDelIcon(ctn: Sprite, icon: IconGrid | null, add: boolean, data: ItemEntry | null): IconGrid | null {
    if (add && data) return UITools.refreshIcon(ctn, icon, data);
    UITools.removeIcon(ctn);
    return null;
  }

  /** Shows the item in the slot, by the same icon while the item is the same one. */
  static refreshIcon(
    ctn: Sprite,
    icon: IconGrid | null,
    data: ItemEntry,
    subIndex = false,
    circleBg = false,
    noGemBg = false,
    noCampStar = false,
  ): IconGrid {
    if (icon && !icon.destroyed && icon.info?.dwBaseId === data.dwBaseId) {
      icon.info = data;
      return icon;
    }
    UITools.removeIcon(ctn);
    const looks = [null, false, false, false, circleBg, noGemBg, false, true, false, noCampStar] as const;
    const made = new IconGrid(data, ctn.width, ctn.height, ...looks);
    UITools.addIcon(ctn, made, subIndex);
    return made;
  }

  static fillIcon2Ctn(dwBaseId: number, ctn: Sprite, dwCount = 1): IconGrid {
    return UITools.refreshIcon(ctn, null, { dwBaseId, dwCount });
  }

  /** The same, but keeps an icon that shows the item already. */
  static fillIcon2CtnCheck(ctn: Sprite, dwBaseId: number, dwCount = 1): IconGrid {
    const icon = ctn.children.find((child) => child instanceof IconGrid) ?? null;
    return UITools.refreshIcon(ctn, icon, { dwBaseId, dwCount });
  }

  // --- Flights of icons, on the topmost layer
  static getIconGrid(dwBaseId: number): IconGrid {
    return new IconGrid({ dwBaseId, dwCount: 1 });
  }

  /** From the middle of one node, else of the stage, to the middle of another. */
  static flyIconApe2Ape(dwBaseId: number, beginApe: Sprite | null, endApe: Sprite): void {
    const icon = new IconGrid({ dwBaseId, dwCount: 1 }, FLYING_SIZE, FLYING_SIZE, null, true, true);
    fly(icon, cornerIn(beginApe ?? OrvRender.myStage, icon), cornerIn(endApe, icon), 500);
  }

  /** Between two points of the stage; without the first, from its middle. */
  static flyIconPos2Pos(dwBaseId: number, beginPos: Point | null, endPos: Point): void {
    const icon = UITools.getIconGrid(dwBaseId);
    fly(icon, beginPos ?? cornerIn(OrvRender.myStage, icon), endPos, 1000);
  }

  static flyIconComplete(icon: Sprite): void {
    icon.removeSelf();
  }

  // --- Heroes and effects
  /** A hero's camp, with the marks of supreme heroes and of other forms of one. */
  static showCamp(boxCamp: Sprite, camp: number, sign = 0): void {
    const hero = sign > 0 ? CardLibraTpl.getCardLibInfoBySign(sign) : null;
    const name = hero?.spBaseSign ? 'sp' : hero?.isSupreme ? `${camp}_1` : camp;
    UITools.showViewSwitcherByName(boxCamp, name);
  }

  /** The only effect on a button. */
  static playBtnEff(sprite: Sprite, caller: object, effId: string | number, motion: string, loop: boolean): void {
    for (const child of [...sprite.children]) if (child instanceof SkEffect) child.dispose();
    const effect = new SkEffect();
    effect.resID = `${effId}`;
    effect.x = Math.floor(sprite.width / 2);
    effect.y = Math.floor(sprite.height / 2);
    effect.on('loaded', caller, () => effect.changeMotion(motion, loop));
    sprite.addChild(effect);
  }
}

/** Where an icon in the middle of the node has its corner, on the stage. */
function cornerIn(node: Sprite, { gridWidth, gridHeight }: IconGrid): Point {
  const { x, y } = node.localToGlobal(node.width / 2, node.height / 2);
  return new Point(x - gridWidth / 2, y - gridHeight / 2);
}

function fly(icon: IconGrid, from: Point, to: Point, ms: number): void {
  const layer = OrvRender.myAlert;
  Object.assign(icon, layer.globalToLocal(from.x, from.y));
  const end = layer.globalToLocal(to.x, to.y);
  layer.addChild(icon);
  Tween.to(icon, { x: end.x, y: end.y }, ms, { complete: () => UITools.flyIconComplete(icon) });
}
