import { Box } from '#engine';
import {
  CsPeriodType,
  FeatureTool,
  GamePlayTpl,
  neighboursOf,
  PeriodType,
  StrTools,
  SysRef,
  shownSide,
  UITools,
} from '#game';
import type { Int64, stCrsChampionLog, stCrsChampionSideInfo } from '#netData';
import { FIGHTS, ORIGIN, Setting } from './crossRules';

/** Rows of camp supremacy draw themselves. */
type CsReport = stCrsChampionLog & {
  readonly briefing?: object;
  readonly recordindex?: Int64;
  /** Where a contest names its stages in its own way. */
  readonly stageName?: string;
};

const WON = 666; // 积分+&0&
const OPEN = 2;
/** Kind of stored battles, and where a replay leads back to, while the window of that contest is open. */
const TRUGA = [40, 13] as const;
const CAMPS = [51, 15] as const;

const neighbours = neighboursOf<{
  readonly trugaChapion?: { readonly isOpen: boolean };
  readonly factionSuremeManager?: { readonly isOpen: boolean };
}>();

/** A fight of the player: who met whom, how it ended, and its replay. */
export class CsChapionReportCell extends Box<CsReport> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnLook.on('click', this, this._replay);
  }

  override set dataSource(report: CsReport) {
    super.dataSource = report;
    if (!report || report.briefing) return;
    const { fightId, leftSide, rightSide, round, stage, stageName } = report;
    this.nodes.btnLook.disabled = !Number(fightId);
    this._side(this.nodes.boxMyInfo, 0, leftSide);
    this._side(this.nodes.boxRivalInfo, 1, rightSide);
    this.nodes.imgGrade.text = PeriodType.getRoundPeriod(round);
    this.nodes.imgRound.text = stageName ?? PeriodType.getKuaFuRacePeriod(stage - 1);
  }

  private _side(
    part: CsChapionReportCell['nodes']['boxMyInfo' | 'boxRivalInfo'],
    side: number,
    who: stCrsChampionSideInfo | null,
  ): void {
    part.visible = !!who;
    if (!who) return;
    const { stage, stageName, winside } = this.dataSource;
    const { face, frame, lev, name } = shownSide(who);
    part.nodes.imgHead.skin = face;
    FeatureTool.setCosPortBorder(part.nodes.border, frame);
    part.nodes.levl.text = `${lev}`;
    part.nodes.labName.text = StrTools.asWritten(SysRef.othersManager.getPlatformName(name));
    UITools.showViewSwitcherByName(part.nodes.boxResult, winside === OPEN ? '-1' : winside === side ? 'win' : 'lose');
    // Only the selection counts points, and not in every contest.
    const gains = !stageName && winside === side && stage === CsPeriodType.TRIAL;
    const points = GamePlayTpl.queryValueByID(Setting.POINTS);
    part.nodes.labChange.text = gains ? StrTools.getLocalText(WON, [points]) : '';
  }

  private _replay(): void {
    const { fightId, recordindex } = this.dataSource;
    const id = Number(fightId) ? fightId : recordindex;
    if (!id) return;
    const { factionSuremeManager, trugaChapion } = neighbours;
    const [kind, origin] = trugaChapion?.isOpen ? TRUGA : factionSuremeManager?.isOpen ? CAMPS : [FIGHTS, ORIGIN];
    SysRef.videoManager.replay(kind, id, origin);
  }
}
