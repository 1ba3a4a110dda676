/*
 * Gives the fields of a map change the names that the client uses: `dir`, `mapInsType` and
 * `currentLine` become `btDir`, `btMapType` and `dwCurLine`. `CretLocationCus` reads the location
 * from the same flat message, so it gets the whole of it.
 */
import type { stMainPlayerChangeMap } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import type { CretLocation } from './CretLocationCus';
import { CretLocationCus } from './CretLocationCus';

export interface MapChange {
  readonly location: CretLocation;
  readonly btDir: number;
  readonly dwTmpId: number;
  readonly btMapType: number;
  readonly dwCurLine: number;
}

export class MapChangeCus implements ICmdCustomizer {
  customizeBody(old: stMainPlayerChangeMap): MapChange {
    const { dir, dwTmpId, mapInsType, currentLine } = old;
    const location = new CretLocationCus().customizeBody(old);
    return { location, btDir: dir, dwTmpId, btMapType: mapInsType, dwCurLine: currentLine };
  }
}
