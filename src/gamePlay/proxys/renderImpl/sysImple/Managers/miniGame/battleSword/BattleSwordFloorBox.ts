/*
 * Draws one tower floor from a face object, whose optional fields turn the item, figure, power and
 * death mark on or off.
 */
import { Box } from '#engine';
import { ModelBox } from '#game';

/** What a floor shows. */
export interface FloorFace {
  readonly bg: 'youfangtalou' | 'di_gezi';
  /** An item's picture. */
  readonly ctn?: string;
  readonly fight?: number;
  readonly model?: number;
  readonly dead?: boolean;
}

const skins = { youfangtalou: 'ui/mini/youfangtalou.webp', di_gezi: 'ui/mini/di_gezi.webp' } as const;

/** A floor of a tower, with whoever or whatever is there. */
export class BattleSwordFloorBox extends Box<FloorFace> {
  override set dataSource(face: FloorFace) {
    super.dataSource = face;
    if (!face) return;
    // The box is used again for other faces, so whatever a face leaves out must be reset by these
    // defaults.
    const { bg, ctn = '', dead = false, fight = 0, model = 0 } = face;
    this.nodes.bg.skin = skins[bg];
    const item = this.nodes.ctn;
    item.visible = ctn !== '';
    if (ctn) item.resID = ctn;
    const power = this.nodes.fight;
    // An item's 5 reads "+5", a guard's 5 reads "5", and 0 leaves the label empty.
    power.text = fight ? `${ctn ? '+' : ''}${fight}` : '';
    const figure = this.nodes.model;
    figure.visible = model > 0;
    if (model) figure.getComponent(ModelBox).show(model);
    this.nodes.dead.visible = dead;
  }
}
