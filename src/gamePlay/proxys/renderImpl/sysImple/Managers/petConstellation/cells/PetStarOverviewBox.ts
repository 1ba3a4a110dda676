import { Box } from '#engine';
import { AttrType, StrTools, SysRef, setVisible } from '#game';
import type { MapBox } from './PetStarMapBox';

/** A star of a star map in its overview: what it gives, and what it waits for. */
export class PetStarOverviewBox extends Box<MapBox> {
  override set dataSource(box: MapBox | null) {
    super.dataSource = box;
    if (!box) return;
    const { isNext, isUnlock, tpl, unlockStr, wearConst } = box;
    const { nodes } = this;
    const worn = nodes.boxXingxiuCurr;
    worn.visible = !!wearConst;
    if (wearConst) worn.dataSource = wearConst;
    setVisible(nodes, { star: !wearConst, back: !isNext, backNext: isNext });
    setVisible(nodes.star.nodes, { lit: isUnlock, next: isNext, far: !isUnlock && !isNext });
    nodes.labCellNum.text = `第${StrTools.toChineseNumber(tpl.id)}宫`;
    nodes.labName.text = wearConst?.name ?? '';
    const desc = nodes.labDesc;
    desc.innerHTML = wearConst ? SysRef.petConstellationManager.getSkillStr(wearConst.skill, desc.fontSize) : '';
    nodes.labUnlock.text = wearConst ? '' : isUnlock ? '还没有佩戴星宿' : unlockStr || '可以点亮了';
    const [gain] = tpl.unlockAttr;
    nodes.labGain.text = gain ? `${AttrType.toName(gain.type, false)} +${AttrType.toStr(gain.type, gain.value)}` : '';
  }
}
