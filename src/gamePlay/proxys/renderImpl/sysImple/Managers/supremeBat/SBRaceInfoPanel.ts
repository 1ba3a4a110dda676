/*
 * Shows a pairing of the camps' contest in the panel made for the cross-server championship.
 * `showInfo` translates the battle into the shape that panel expects, filling with 0 what this
 * contest lacks, and `renderPanel` then replaces the titles and hides the times.
 */
import { CsChapionRacePanel, FightType, OperType } from '#game';
import type { stCampSupremeBattleInfo, stCrsChampionSideCamp } from '#netData';
import { SupremeCourseTpl } from './SupremeCourseTpl';
import { FightStatus } from './supremeRules';

const TITLE = '对阵';
/** As a side that has won: neither has yet. */
const OPEN = 2;

/** A pairing of a bracket with both line-ups and the fight. */
export class SBRaceInfoPanel extends CsChapionRacePanel {
  private _battle: stCampSupremeBattleInfo | null = null;

  override get fightType(): number {
    return FightType.CAMP_SUPREME;
  }
  override get operType(): number {
    return OperType.CAMP_SUPREME;
  }

  showInfo(battle: stCampSupremeBattleInfo): void {
    // Kept before `showPanel`, because `renderPanel` reads the stage from it for the round's name.
    this._battle = battle;
    this.isTop = true;
    const { battleindex, briefing, fightstatus, recordindex: fightId, round, stage } = battle;
    // Wraps a player as that panel wants a side. A missing player stays null, so an empty place
    // isn't taken for a side.
    const campOf = (player: stCrsChampionSideCamp['playerinfo']): stCrsChampionSideCamp | null =>
      player && { playerinfo: player, robot: false, platid: 0 };
    // `winside` counts from 0 while the status counts from 1: a win of the left gives 0, of the
    // right 1. An open fight gives 2, which is neither side.
    this.showPanel({
      ullOnlyId: 0,
      winside: fightstatus === FightStatus.OPEN ? OPEN : fightstatus - 1,
      rounds: 0,
      roundmax: 0,
      briefinginfo: {
        stage,
        round,
        group: 0,
        roundstage: 0,
        secVal: 0,
        battleTmpId: battleindex,
        fightId,
        leftPlayer: campOf(briefing?.leftPlayer ?? null),
        rightPlayer: campOf(briefing?.rightPlayer ?? null),
      },
    });
  }

  protected override renderPanel(): void {
    super.renderPanel();
    this._ui.labPanelTitle.text = TITLE;
    // Without a battle the stage falls back to 0.
    this._ui.imgRound.text = SupremeCourseTpl.nameOf(this._battle?.stage ?? 0);
    this._ui.labRoundPeriod.visible = this._ui.labTime.visible = false;
  }
}
