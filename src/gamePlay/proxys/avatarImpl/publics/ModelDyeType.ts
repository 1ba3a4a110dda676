import { ColorFilter } from '#engine';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { single } from '#src/kelto/framework/single';
import { ModelDyeTpl } from './ModelDyeTpl';

class DyeFilters extends Map<number, ColorFilter> {}

/** The colours that stand behind the "-" of a model's id. */
export class ModelDyeType {
  /** All models of a dye share it; null without a row. */
  static getColorFilter(type: number): ColorFilter | null {
    const filters = single(DyeFilters);
    const row = filters.has(type) ? null : TplTable.getTbl(ModelDyeTpl).getTplInfo(type);
    if (row) filters.set(type, new ColorFilter(matrixOf(row)));
    return filters.get(type) ?? null;
  }
}

function matrixOf(row: ModelDyeTpl): number[] {
  return (['r', 'g', 'b', 'a'] as const).flatMap((colour) =>
    ([1, 2, 3, 4, 5] as const).map((column) => row[`${colour}${column}`]),
  );
}
