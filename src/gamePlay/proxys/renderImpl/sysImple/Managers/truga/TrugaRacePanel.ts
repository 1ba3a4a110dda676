import { CsChapionRacePanel, SysRef } from '#game';
import { FIGHTS, ORIGIN } from './trugaRules';

/** Two who meet in the contest. */
export class TrugaRacePanel extends CsChapionRacePanel {
  override get fightType(): number {
    return FIGHTS;
  }
  override get operType(): number {
    return ORIGIN;
  }
  protected override get chapion() {
    return SysRef.trugaChapion;
  }
  protected override get playsItself(): boolean {
    return false;
  }
}
