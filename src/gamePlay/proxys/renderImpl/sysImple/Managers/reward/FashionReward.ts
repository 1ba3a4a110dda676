/*
 * Configures a choice pass with its type and red dot numbers. It clears its data on DC_Login,
 * opens the chooser only while no lock is set, and checks a stored grade against the group on
 * offer.
 */
import { RDType, RewardTpl, RewardType } from '#game';
import { ChoiceReward } from './ChoiceReward';

/** The pass of dresses: the player chooses one. */
export class FashionReward extends ChoiceReward {
  readonly type = RewardType.FASHION_REWARD;
  readonly mainType = 69;
  readonly RdType = RDType.FASHION_REWARD;
  readonly tipAwardType = RDType.FASHION_AWARD;
  readonly tipDailyType = RDType.FASHION_DAILY;
  readonly tipWeekType = RDType.FASHION_WEEKLY;

  protected override initManager(): void {
    super.initManager();
    this.follow({ DC_Login: this.clearData });
  }

  override openChoose(): void {
    if (!this.hasLock) super.openChoose();
  }

  /** A choice that is no longer on offer is forgotten. */
  protected override checkGrade(): void {
    const { grade } = this;
    const [first] = this.getTpls();
    const group = grade ? this.trackTpl?.param4Desc : first?.group;
    if (!grade && !first) console.error('No rows to choose from');
    // Without a grade there is nothing to drop, so the reset below runs only for a stored choice,
    // never for an empty one.
    if (!grade || RewardTpl.queryByTypeAndGrade(this.type, grade)?.group === group) return;
    console.warn(`The chosen grade ${grade} is gone`);
    this.selectGrade(0);
  }
}
