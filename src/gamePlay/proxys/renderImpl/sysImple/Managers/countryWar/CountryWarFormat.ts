import { CardFormatManager, SysRef, UIStage } from '#game';

/** Sets the heroes who fight for cities, and hold them. */
export class CountryWarFormat extends CardFormatManager {
  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFriend(this, SysRef.countryWar);
  }
}
