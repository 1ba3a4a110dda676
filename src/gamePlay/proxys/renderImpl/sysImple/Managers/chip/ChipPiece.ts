import { Box } from '#engine';
import { campSkin, codeSkin, QualityType } from '#game';
import type { Antique } from './Antique';
import { pictureOf } from './Antique';
import { shapes } from './shelf';

/** Of a bay. */
export const BAY = 84;
const GAP = 3;
const FRAME = 8;

/** An antique on the shelf, as large as it is. */
export class ChipPiece extends Box<Antique> {
  override get dataSource(): Antique | null {
    return super.dataSource;
  }
  override set dataSource(antique: Antique | null) {
    super.dataSource = antique;
    if (!antique) return;
    const { baseInfo, chipInfo, chipTpl, chipTpl2 } = antique;
    const [wide, high] = shapes[chipTpl.gridType];
    const width = wide * BAY - 2 * GAP;
    const height = high * BAY - 2 * GAP;
    Object.assign(this, { width, height });
    this.nodes.ground.skin = codeSkin(QualityType.getGridBg(baseInfo.quality));
    const large = this.nodes.large;
    const small = this.nodes.small;
    const skin = pictureOf(antique);
    large.visible = skin !== '';
    small.visible = !skin;
    if (skin) Object.assign(large, { skin, x: FRAME, y: FRAME, width: width - 2 * FRAME, height: height - 2 * FRAME });
    else small.resID = `${baseInfo.icon}.png`;
    this.nodes.camp.skin = campSkin(chipTpl2.camp);
    this.nodes.level.text = chipInfo.level ? `+${chipInfo.level}` : '';
  }
}
