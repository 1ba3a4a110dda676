/*
 * Lists the attributes of one pool with their least and most values, and tells whether the pool
 * can be refined. The height of the box follows the number of lines.
 */
import { Box } from '#engine';
import { AttrType } from '#game';

interface Pool {
  readonly star: number;
  readonly isCanRefine: number;
  /** Attribute, least and most. */
  readonly attr: readonly (readonly number[])[];
  readonly index: number;
}

const FOOT = 10;

/** The attributes that a star of a constellation can bring. */
export class PetConstellationAttrLibBox extends Box<Pool> {
  override set dataSource(pool: Pool | null) {
    super.dataSource = pool;
    if (!pool) return;
    const { attr, index, isCanRefine, star } = pool;
    this.nodes.labStar.text = `${star}星`;
    this.nodes.labAttrIndex.text = `第${index}条`;
    this.nodes.labRefine.visible = isCanRefine > 0;
    this.nodes.labNotRefine.visible = !isCanRefine;
    const list = this.nodes.listAttr;
    // Empty entries go first; otherwise they would show as type 0 and add to the height.
    const lines = attr.filter(({ length }) => length);
    list.array = lines.map(([type = 0, minVal = 0, maxVal = 0]) => ({
      labText: `${AttrType.toName(type, false)} ${AttrType.toStr(type, minVal)}~${AttrType.toStr(type, maxVal)}`,
    }));
    // Counts the filtered lines: five at two a row take 3 rows, less the gap below the last.
    list.height = Math.ceil(lines.length / list.repeatX) * list.cellHeight - list.cellHeightSpace;
    this.height = list.y + list.height + FOOT;
  }
}
