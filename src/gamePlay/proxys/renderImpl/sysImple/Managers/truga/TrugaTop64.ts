/*
 * Shows the last rounds of the contest as a bracket, by giving the base panel its notices, tabs
 * and requests. Choosing a group leads to a "31.188" that names group and stage, and looking at a
 * pairing sends one with its id, after the race panel has been told that it is asked from here.
 */
import { CsChapionTop64, CsPeriodType, SysRef } from '#game';
import { TrugaRacePanel } from './TrugaRacePanel';
import { TrugaAsk } from './trugaRules';

/** The bracket of the contest: the player's own group comes first. */
export class TrugaTop64 extends CsChapionTop64 {
  protected override get noticeName() {
    return '31.187' as const;
  }

  protected override get turnName() {
    return '31.185' as const;
  }

  protected override get showsLast(): boolean {
    return SysRef.trugaChapion.data?.actstage === CsPeriodType.TOP_8;
  }

  override tabChange(): void {
    const { tabGroup } = this._ui;
    tabGroup.visible = this.isTop64;
    // Clearing the index first makes the next line a change even for the same group; reqInfo
    // ignores the -1.
    tabGroup.selectedIndex = -1;
    // Groups count from 1 and tabs from 0: group 3 gives tab 2, and 0 or no data gives the first.
    tabGroup.selectedIndex = Math.max(0, (SysRef.trugaChapion.data?.groupinfo64 ?? 0) - 1);
  }

  override reqInfo(): void {
    if (this._ui.tabGroup.selectedIndex < 0) return;
    this.sendRpcNotice('31.188', { nType: TrugaAsk.GROUP, nParm1: this._selectedGroup, nParm2: this._stage });
  }

  override lookAt(battleTmpId: number): void {
    TrugaRacePanel.getMe().isTop = true;
    this.sendRpcNotice('31.188', { nType: TrugaAsk.CELL, nParm1: battleTmpId });
  }
}
