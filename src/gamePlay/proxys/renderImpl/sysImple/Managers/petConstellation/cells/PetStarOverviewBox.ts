import { Box } from '#engine';
import { SysRef, setVisible } from '#game';
import type { MapBox } from './PetStarMapBox';

/** A box of a star map in its overview. */
export class PetStarOverviewBox extends Box<MapBox> {
  override set dataSource(box: MapBox | null) {
    super.dataSource = box;
    if (!box) return;
    const { isCurrGeZi, isUnlock, tpl, unlockStr, wearConst } = box;
    const worn = this.nodes.boxXingxiuCurr;
    worn.visible = !!wearConst;
    if (wearConst) worn.dataSource = wearConst;
    const isEmpty = isUnlock && !wearConst;
    const shows = {
      labZanwu: isEmpty,
      imgWuXingxiu: isEmpty,
      imgLock: !isUnlock,
      labCanUnlock: isCurrGeZi && !unlockStr,
    };
    setVisible(this.nodes, shows);
    this.nodes.labName.text = wearConst?.name ?? '';
    const desc = this.nodes.labDesc;
    desc.innerHTML = wearConst ? SysRef.petConstellationManager.getSkillStr(wearConst.skill, desc.fontSize) : '';
    this.nodes.labUnlock.text = unlockStr;
    this.nodes.labCellNum.text = `${tpl.id}`;
    this.nodes.back.gray = !isUnlock;
  }
}
