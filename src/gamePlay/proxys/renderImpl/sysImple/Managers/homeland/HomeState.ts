import type { pbBuildingInfo, pbBuildingSync } from '#netData';

/** What the server last told of the homeland. */
export class HomeState {
  info: pbBuildingSync | null = null;

  get buildings(): readonly pbBuildingInfo[] {
    return this.info?.buildings ?? [];
  }

  of(type: number): pbBuildingInfo | null {
    return this.buildings.find(({ buildid }) => buildid === type) ?? null;
  }
}
