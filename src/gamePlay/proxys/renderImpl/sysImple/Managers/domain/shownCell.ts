import { fromBytes, MyLogicData } from '#game';
import type { pbTerritoryCellSimpleInfo } from '#netData';
import type { DomainInfoTpl } from './DomainInfoTpl';

/** A cell as the map shows it: held by somebody, or free. */
export type ShownCell =
  | (pbTerritoryCellSimpleInfo & { readonly data: DomainInfoTpl; readonly isnull?: undefined })
  | { readonly isnull: true; readonly data: DomainInfoTpl };

export const isOwn = (cell: ShownCell): boolean => !cell.isnull && fromBytes(cell.playername) === MyLogicData.name;
