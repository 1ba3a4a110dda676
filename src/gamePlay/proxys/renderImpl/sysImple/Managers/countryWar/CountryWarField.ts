import { ContestField, MapActType, SysRef } from '#game';

/** Where guards of cities are fought. */
export class CountryWarField extends ContestField {
  protected get act(): number {
    return MapActType.COUNTRY_WAR;
  }
  override get endOpenPanel() {
    return SysRef.countryWar;
  }
}
