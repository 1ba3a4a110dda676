import { Box, Label, RichText } from '#engine';
import { SysRef } from '#game';
import type { PetConstellationBox } from './PetConstellationBox';
import type { MapBox } from './PetStarMapBox';

/** A box of a star map in its overview. */
export class PetStarOverviewBox extends Box<MapBox> {
  override set dataSource(box: MapBox | null) {
    super.dataSource = box;
    if (!box) return;
    const { isCurrGeZi, isUnlock, tpl, unlockStr, wearConst } = box;
    const worn = this.getChildByName('boxXingxiuCurr') as PetConstellationBox;
    worn.visible = !!wearConst;
    if (wearConst) worn.dataSource = wearConst;
    const isEmpty = isUnlock && !wearConst;
    const shows = {
      labZanwu: isEmpty,
      imgWuXingxiu: isEmpty,
      imgLock: !isUnlock,
      labCanUnlock: isCurrGeZi && !unlockStr,
    };
    for (const [name, visible] of Object.entries(shows)) this.getChildByName(name)!.visible = visible;
    this.getChildByName('labName', Label)!.text = wearConst?.name ?? '';
    const desc = this.getChildByName('labDesc', RichText)!;
    desc.innerHTML = wearConst ? SysRef.petConstellationManager.getSkillStr(wearConst.skill, desc.fontSize) : '';
    this.getChildByName('labUnlock', Label)!.text = unlockStr;
    this.getChildByName('labCellNum', Label)!.text = `${tpl.id}`;
    this.getChildByName('back')!.gray = !isUnlock;
  }
}
