import { RDType } from '../../RDType';

/** The red dot of a row, by its pass. */
export const rowDot = (type: number, order: number): number => RDType.genType(type, order, 2);
