import { ActivityType, GoalTab, IntroPanel, SysRef } from '#game';

/** Goals of a score. */
export abstract class ScoreTab extends GoalTab {
  /** `_rules` is the text that tells how points are made. */
  constructor(
    subType: number,
    private readonly _rules: number,
  ) {
    super(ActivityType.LIMIT, subType, SysRef.limitManager);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnIntro.visible = true;
    this._ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(this._rules));
  }
}
