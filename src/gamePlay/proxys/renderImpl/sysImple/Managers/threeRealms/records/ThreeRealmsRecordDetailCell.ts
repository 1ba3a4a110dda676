import { Box } from '#engine';
import { SendMsgTools, StrTools, TimerServer } from '#game';
import type { ReportDetail } from '../messages';
import { neighbours } from '../neighbours';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { outcomeOf } from './outcomeOf';
import { ThreeRealmsRecord } from './ThreeRealmsRecord';
import { ThreeRealmsRecordDetail } from './ThreeRealmsRecordDetail';

const ROUND = 1403; // 回合：&0&/&1&
const OVER = 6;
/** Where its replays lead back to. */
const BACK = 14;

/** A fight of the race with both line-ups. */
export class ThreeRealmsRecordDetailCell extends Box<ReportDetail> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnFightRcd.on('click', this, this._replay);
  }

  override set dataSource(detail: ReportDetail) {
    super.dataSource = detail;
    const fight = detail?.briefinginfo;
    if (!fight) return;
    const { leftPlayer, rightPlayer, rounds, roundsmax, timetick, winside } = fight;
    const time = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]', timetick * 1000);
    this.nodes.labChlgT.text = time;
    this.nodes.labRound.text = StrTools.getLocalText(ROUND, [rounds, roundsmax]);
    const sides = [
      ['boxLeft', leftPlayer, detail.left],
      ['boxRight', rightPlayer, detail.right],
    ] as const;
    for (const [name, player, formationDetail] of sides)
      if (player)
        this.nodes[name].dataSource = {
          ...player,
          formationDetail,
          winside: outcomeOf(winside, name === 'boxLeft'),
        };
  }

  private _replay(): void {
    const { fightindex } = this.dataSource?.briefinginfo ?? {};
    const isOver = neighbours.threeRealmsMap?.isGameOver;
    ThreeRealmsRecordDetail.getMe().closeMe();
    ThreeRealmsRecord.getMe().closeMe();
    if (isOver) SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, OVER);
    else if (fightindex) neighbours.videoManager?.replay(ThreeRealmsOtherData.insanceTplCombatType, fightindex, BACK);
  }
}
