import type { stMainPlayerChangeMap } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';

/** A cell of a map, and where a creature on it looks. */
export interface CretLocation {
  readonly dwMapId: number;
  wCurX: number;
  wCurY: number;
  readonly btDir: number;
}

type Place = Pick<stMainPlayerChangeMap, 'mapid' | 'ncurx' | 'ncury' | 'm_byDefaultFace2'>;

export class CretLocationCus implements ICmdCustomizer {
  customizeBody({ mapid, ncurx, ncury, m_byDefaultFace2 }: Place): CretLocation {
    return { dwMapId: mapid, wCurX: ncurx, wCurY: ncury, btDir: m_byDefaultFace2 };
  }
}
