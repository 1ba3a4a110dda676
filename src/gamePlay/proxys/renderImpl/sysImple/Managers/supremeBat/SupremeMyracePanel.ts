/*
 * Lists the player's own fights by turning each battle into the log row that `CsChapionReport`
 * draws. Opening the panel starts the requests for `MyAllFight`; the battles come in through
 * `showFights`, which whoever receives the answer has to call.
 */
import { CsChapionReport, toBytes } from '#game';
import type { pbFightBriefingPlayer, stCampSupremeBattleInfo, stCrsChampionLog } from '#netData';
import { CampSupremeCmd } from './CampSupremeCmd';
import { SupremeCourseTpl } from './SupremeCourseTpl';
import { FightStatus, SupremeAsk } from './supremeRules';

/**
 * The `winside` of a fight that neither side has won: LEFT gives 0, RIGHT gives 1, any other
 * status this.
 */
const OPEN = 2;

/** The player's own fights for the camp. */
export class SupremeMyracePanel extends CsChapionReport {
  showFights(battles: readonly stCampSupremeBattleInfo[]): void {
    this.showPanel(battles.map(reportOf));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(CampSupremeCmd.OPERATE, { operate: SupremeAsk.MyAllFight });
  }
}

function reportOf(battle: stCampSupremeBattleInfo): stCrsChampionLog & { readonly stageName: string } {
  const { battleindex: battleTmpId, briefing, fightstatus, recordindex: fightId, round, stage } = battle;
  return {
    battleTmpId,
    stage,
    round,
    group: 0,
    fightId,
    stageName: SupremeCourseTpl.nameOf(stage),
    winside: fightstatus === FightStatus.LEFT ? 0 : fightstatus === FightStatus.RIGHT ? 1 : OPEN,
    leftSide: sideOf(briefing?.leftPlayer ?? null),
    rightSide: sideOf(briefing?.rightPlayer ?? null),
  };
}

/**
 * A missing player stays null, so a fight with one side empty still makes a row. The name is
 * turned into bytes because the log row holds it in that form.
 */
const sideOf = (player: pbFightBriefingPlayer | null): stCrsChampionLog['leftSide'] =>
  player && {
    ullOnlyId: player.onlyid,
    nVal: 0,
    robot: false,
    headId: player.headid,
    headframeid: player.headframeid,
    lev: player.level,
    name: toBytes(player.name),
    zhenfatype: player.zhenfatype,
    zhenfalev: 0,
    platid: 0,
  };
