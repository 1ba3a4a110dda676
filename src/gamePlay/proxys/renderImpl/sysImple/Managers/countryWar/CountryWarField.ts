import type { Outcome } from '#game';
import { ContestField, MapActType, SysRef } from '#game';

/** Where guards of cities are fought. */
export class CountryWarField extends ContestField {
  protected get act(): number {
    return MapActType.COUNTRY_WAR;
  }
  override get endOpenPanel() {
    return SysRef.countryWar;
  }

  /** Once it has been watched the siege goes on, or what lies in the conquered city is found. */
  protected override showOutcome(outcome: Outcome, then: () => void): void {
    super.showOutcome(outcome, () => {
      then();
      SysRef.countryWar.goOn();
    });
  }
}
