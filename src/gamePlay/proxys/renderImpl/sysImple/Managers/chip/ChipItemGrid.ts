/*
 * Fills a list cell from an antique: icon, camp, job, level and the face of the hero that has it.
 * Cells may be given another antique later, so each part is set or hidden every time.
 */
import { Box, Label, Picture } from '#engine';
import { CardJob, CardTool, EditorImg, IconGrid } from '#game';
import type { Antique } from './Antique';
import { campSkin } from './ChipPiece';

/** An antique in a list, with whom it is for and who has it. */
export class ChipItemGrid extends Box<Antique> {
  override get dataSource(): Antique | null {
    return super.dataSource;
  }
  override set dataSource(antique: Antique | null) {
    super.dataSource = antique;
    if (!antique) return;
    const { chipInfo, chipTpl2 } = antique;
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.canOperate = false;
    icon.dataSource = antique;
    this.getChildByName('camp', Picture)!.skin = campSkin(chipTpl2.camp);
    const job = this.getChildByName('job', EditorImg)!;
    // -1 is for every job and has no icon, so the picture is hidden and no icon is looked up.
    job.visible = chipTpl2.job >= 0;
    if (job.visible) job.resID = CardJob.getIcon(chipTpl2.job);
    this.getChildByName('level', Label)!.text = chipInfo.level ? `+${chipInfo.level}` : '';
    // Set for a hero's shelf and its collection alike.
    const wearer = chipInfo.cardonlyid ? CardTool.getCard(chipInfo.cardonlyid) : null;
    const face = this.getChildByName('face', EditorImg)!;
    face.visible = wearer !== null;
    if (wearer) face.resID = `${wearer.Tpl.icon}.png`;
  }
}
