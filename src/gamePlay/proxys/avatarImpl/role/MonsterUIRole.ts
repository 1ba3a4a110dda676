/*
 * Takes the figure's measures from the row of its body model, with one shared row as the fallback,
 * and leaves out the over-head info and the shadow.
 */
import { Rectangle } from '#engine';
import { ModelConfigTpl } from '#src/game/resource/pattern/resource/templates/ModelConfigTpl';
import { MonsterRole } from './MonsterRole';
import { RoleType } from './RoleType';

/** Measures for bodies without a row. */
const DEFAULT = 99999993;

/** A monster's figure in a panel. */
export class MonsterUIRole extends MonsterRole {
  constructor() {
    super(RoleType.MONSTER_UI);
  }

  protected override initOverHead(): void {}
  protected override initShadow(): void {}

  /** What the tables leave at 0 stays as it was. */
  protected override initModelConfig(): void {
    // parseInt reads leading digits only, so "120-3" looks up 120. With neither row found, the
    // figure keeps the measures it had.
    const row = ModelConfigTpl.queryByID(Number.parseInt(this.arModels[0], 10)) ?? ModelConfigTpl.queryByID(DEFAULT);
    if (!row) return;
    const { doll } = this;
    doll.changeConfig(row);
    if (row.pivotX || row.pivotY) Object.assign(doll, { pivotX: row.pivotX, pivotY: row.pivotY });
    if (row.beatenAnchorX || row.beatenAnchorY) {
      this.beatenAnchorX = row.beatenAnchorX - row.pivotX;
      // Rows count the anchor from the picture's corner and the figure counts from its pivot: an
      // anchor of 90 with a pivot of 100 gives -10.
      this.beatenAnchorY = row.beatenAnchorY - row.pivotY;
    }
    if (row.bodyHeight) this.bodyHeight = row.bodyHeight;
    const { hitAreaW: width, hitAreaH: height } = row;
    // Centred on the feet and reaching upwards: 80 by 120 covers x from -40 to 40 and y from -120
    // to 0.
    if (width || height) this.hitArea = new Rectangle(-width / 2, -height, width, height);
  }
}
