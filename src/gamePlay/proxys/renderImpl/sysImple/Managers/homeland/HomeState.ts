import type { pbBuildingInfo, pbBuildingSync } from '#netData';
import { ALTAR } from './neighbours';

/** Buildings that this client has a place for. */
export const TYPES: readonly number[] = [0, 1, 2, 3, 4, 5, ALTAR];

/** What the server last told of the homeland. */
export class HomeState {
  private _info: pbBuildingSync | null = null;

  get info(): pbBuildingSync | null {
    return this._info;
  }
  set info(info: pbBuildingSync | null) {
    this._info = info && { ...info, buildings: info.buildings.filter(({ buildid }) => TYPES.includes(buildid)) };
  }

  get buildings(): readonly pbBuildingInfo[] {
    return this.info?.buildings ?? [];
  }

  of(type: number): pbBuildingInfo | null {
    return this.buildings.find(({ buildid }) => buildid === type) ?? null;
  }
}
