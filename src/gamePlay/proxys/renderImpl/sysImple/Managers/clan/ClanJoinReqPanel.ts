import { SysRef, TipsBase } from '#game';
import { guild5UI } from '#views';
import { ClanRecruitPanel } from './ClanRecruitPanel';
import { joinChoices } from './choices';
import { closeToMembers } from './forOfficers';

/** What the player's guild asks of those who want to join. */
export class ClanJoinReqPanel extends TipsBase<guild5UI> {
  private _levels: readonly number[] = [];
  private _powers: readonly number[] = [];

  constructor() {
    super(guild5UI, 'guild5');
  }

  protected override initManager(): void {
    this.follow({ '6.1': this.closeMe });
    this.followOpen({ clanupdated: () => closeToMembers(this) });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { boxCP, boxLevel, boxVerify, btnConfirm, btnRecruit } = this._ui;
    const { levelNames, levels, powerNames, powers, verify } = joinChoices();
    this._levels = levels;
    this._powers = powers;
    boxVerify.setSelections(verify);
    boxLevel.setSelections(levelNames);
    boxCP.setSelections(powerNames);
    btnRecruit.on('click', this, () => ClanRecruitPanel.getMe().openMe());
    btnConfirm.on('click', this, () =>
      this.sendRpcNotice('6.51', {
        _AutoType: boxVerify.selectedIndex,
        combat: this._powers[boxCP.selectedIndex] ?? 0,
        level: this._levels[boxLevel.selectedIndex] ?? 0,
      }),
    );
  }

  protected override afterOpen(): void {
    this.renderInfo();
  }

  protected override renderInfo(): void {
    const { AutoAgreeType = 0, nLevLimit = 0, nScoreValLimit = 0 } = SysRef.clanManager.clanInfo?.Clandb ?? {};
    const { boxCP, boxLevel, boxVerify } = this._ui;
    boxVerify.selectedIndex = AutoAgreeType ? 1 : 0;
    for (const [choice, at] of [
      [boxLevel, this._levels.indexOf(nLevLimit)],
      [boxCP, this._powers.indexOf(Number(nScoreValLimit))],
    ] as const) {
      // Turning past the first would show the last.
      choice.isloop = at >= 0;
      choice.selectedIndex = at;
      choice.isloop = true;
    }
  }
}
