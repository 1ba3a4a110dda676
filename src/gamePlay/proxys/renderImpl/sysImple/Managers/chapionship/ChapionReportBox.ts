import { Box } from '#engine';
import { codeSkin, FeatureTool, GamePlayTpl, PeriodType, StrTools, SysRef } from '#game';
import type { pbCLPlayerRec } from '#netData';
import { OPEN, Setting, STAGES } from './championshipRules';

const WON = 666; // 积分+&0&

/** A fight of the player: who met whom, how it ended, and its replay. */
export class ChapionReportBox extends Box<pbCLPlayerRec> {
  /** What the victory has brought. */
  private _points = 0;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnLook.on('click', this, () => {
      // Whoever asked for statistics in vain before now wants to watch.
      SysRef.chapionShipManager.operType = 0;
      SysRef.sendRpcNotice('16.52', { fightid: this.dataSource.fightid });
    });
  }

  override set dataSource(record: pbCLPlayerRec) {
    super.dataSource = record;
    if (!record) return;
    const { attackerHeadId, attackerheadframe, attackerlevel, attackername, period, round, winside } = record;
    // One of the knockout is worth more than the whole selection.
    const worth = period === PeriodType.TRIAL ? 1 : STAGES[0] + 1;
    this._points = worth * GamePlayTpl.queryValueByID(Setting.POINTS);
    this._side(this.nodes.boxMyInfo, 0, winside, [attackername, attackerHeadId, attackerheadframe, attackerlevel]);
    const { enemyHeadId, enemyheadframe, enemylevel, enemyname } = record;
    this._side(this.nodes.boxRivalInfo, 1, winside, [enemyname, enemyHeadId, enemyheadframe, enemylevel]);
    this.nodes.imgRound.text = PeriodType.getRacePeriod(period);
    this.nodes.imgGrade.text = PeriodType.getRoundPeriod(round + 1);
  }

  private _side(
    part: ChapionReportBox['nodes']['boxMyInfo' | 'boxRivalInfo'],
    side: number,
    winside: number,
    [name, head, frame, level]: readonly [string, number, number, number],
  ): void {
    FeatureTool.setPortrait(part.nodes.imgHead, part.nodes.border, head, frame);
    part.nodes.levl.text = `${level}`;
    part.nodes.labName.text = StrTools.asWritten(SysRef.othersManager.getPlatformName(name));
    part.nodes.imgResult.skin = winside === OPEN ? '' : codeSkin(winside === side ? 'img_sheng.png' : 'img_bai.png');
    part.nodes.labChange.text = winside === side ? StrTools.getLocalText(WON, [this._points]) : '';
  }
}
