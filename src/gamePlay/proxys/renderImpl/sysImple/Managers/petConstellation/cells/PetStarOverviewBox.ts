/*
 * Shows one box of a star map as a row: its number, its gain, and the constellation in it or what
 * it waits for. Without a constellation, a small drawing of the whole map takes the place of the
 * constellation's box.
 */
import { Box } from '#engine';
import { AttrType, StrTools, SysRef, setVisible } from '#game';
import type { PetGeZiTpl } from '../tpl/PetGeZiTpl';
import type { MapBox } from './PetStarMapBox';

/** From the large figure to the one in a row. */
const SMALL = 96 / 700;

/** A star of a star map in its overview: what it gives, and what it waits for. */
export class PetStarOverviewBox extends Box<MapBox> {
  override set dataSource(box: MapBox | null) {
    super.dataSource = box;
    if (!box) return;
    const { isNext, isUnlock, tpl, unlockStr, wearConst } = box;
    const { nodes } = this;
    const worn = nodes.boxXingxiuCurr;
    worn.visible = !!wearConst;
    // Skipped for an empty box, as the node is hidden then.
    if (wearConst) worn.dataSource = wearConst;
    setVisible(nodes, { star: !wearConst, back: !isNext, backNext: isNext });
    this._drawMap(tpl, isUnlock || isNext);
    nodes.labCellNum.text = `第${StrTools.toChineseNumber(tpl.id)}宫`;
    nodes.labName.text = wearConst?.name ?? '';
    const desc = nodes.labDesc;
    desc.innerHTML = wearConst ? SysRef.petConstellationManager.getSkillStr(wearConst.skill, desc.fontSize) : '';
    // An open box lacks a constellation, a closed one names its condition, and a closed one
    // without a condition can be lit.
    nodes.labUnlock.text = wearConst ? '' : isUnlock ? '还没有佩戴星宿' : unlockStr || '可以点亮了';
    const [gain] = tpl.unlockAttr;
    nodes.labGain.text = gain ? `${AttrType.toName(gain.type, false)} +${AttrType.toStr(gain.type, gain.value)}` : '';
  }

  /** The whole figure in small, with its own star large. */
  private _drawMap({ id, petSign }: PetGeZiTpl, isNear: boolean): void {
    // `own` is kept out of the loop because it takes the seat of this row's box.
    const { own, ...others } = this.nodes.star.nodes;
    const seats = SysRef.petStarMapManager.boxesOf(petSign);
    for (const star of Object.values(others)) {
      // The star nodes are named after box ids, so the star `3` belongs to box 3.
      const box = seats.find((each) => `${each.id}` === star.name);
      // Hides stars without a box, and the one whose place `own` takes.
      star.visible = !!box && box.id !== id;
      // A seat at x 350 comes to 350 * 96 / 700 = 48.
      if (box) Object.assign(star, { x: box.seat[0] * SMALL, y: box.seat[1] * SMALL });
      star.gray = !SysRef.petStarMapManager.isUnlockBox(Number(star.name), petSign);
      if (star.visible) star.skin = star.gray ? 'ui/kit/star-empty.png' : 'ui/kit/star.png';
    }
    const [x, y] = seats.find((each) => each.id === id)?.seat ?? [0, 0];
    Object.assign(own, { x: x * SMALL, y: y * SMALL, gray: !isNear });
  }
}
