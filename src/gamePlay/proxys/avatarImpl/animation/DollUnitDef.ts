import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { DollOrderTpl } from './DollOrderTpl';

/** By the type of the unit. */
const layers: Readonly<Record<number, number>> = { 0: 2, 1: 1, 2: 0, 5: 3 };
const TOP = 999;

/** Which units of a figure lie above which: a number for each direction. */
export class DollUnitDef {
  static readonly NULL_INDICES_ARR: readonly number[] = Array(8).fill(0);

  static getIndicesByType(type: number): readonly number[] {
    return Array(8).fill(layers[type] ?? TOP);
  }

  /** Of units that have an order of their own. */
  static getIndices(unitName: string, motion: string): readonly number[] {
    const rows = TplTable.getTbl(DollOrderTpl).getTplInfo(Number.parseInt(unitName, 10));
    return (rows?.[motion] ?? rows?.default)?.dirArr ?? DollUnitDef.NULL_INDICES_ARR;
  }
}
