import type { MapEffectTpl } from '../types/tpl/MapEffectTpl';
import type { MapInfoTpl } from '../types/tpl/MapInfoTpl';

interface MapEffect {
  readonly tmpId: number;
  readonly row: MapEffectTpl;
}

/** Where the player's role stands. */
export interface GameMap {
  dwBaseId: number;
  dwCurLine: number;
  btMapType: number;
  templateInfo: MapInfoTpl | null;
  effects: readonly MapEffect[];
  safeEffects: readonly MapEffect[];
}
