import { Box } from '#engine';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { CardTool } from '../card/cardBase/CardTool';
import { CardCamp } from '../card/type/CardCamp';
import { CardJob } from '../card/type/CardJob';

/** The flag of the camp that an antique is for; -1 is all. */
export const campSkin = (camp: number): string =>
  ResLoader.getFullResUrl('uiOvCode', CardCamp.getChipCampRes(camp < 0 ? CardCamp.ALLCAMP : camp)) ?? '';

/** An antique in a list, with whom it is for and who has it. Others come without such marks. */
export class ChipItemGrid<T extends ItemRecord = ItemRecord> extends Box<T> {
  override get dataSource(): T | null {
    return super.dataSource;
  }
  override set dataSource(antique: T | null) {
    super.dataSource = antique;
    if (!antique) return;
    const { chipInfo, chipTpl2 } = antique;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = antique;
    const camp = this.nodes.camp;
    camp.visible = !!chipTpl2;
    if (chipTpl2) camp.skin = campSkin(chipTpl2.camp);
    const job = this.nodes.job;
    job.visible = !!chipTpl2 && chipTpl2.job >= 0;
    if (job.visible) job.resID = CardJob.getIcon(chipTpl2!.job);
    this.nodes.level.text = chipInfo?.level ? `+${chipInfo.level}` : '';
    const wearer = chipInfo?.cardonlyid ? CardTool.getCard(chipInfo.cardonlyid) : null;
    const face = this.nodes.face;
    face.visible = wearer !== null;
    if (wearer) face.resID = `${wearer.Tpl.icon}.png`;
  }
}
