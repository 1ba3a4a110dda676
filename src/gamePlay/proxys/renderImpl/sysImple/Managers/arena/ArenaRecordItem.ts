import { Box } from '#engine';
import { MyLogicData, SysRef, setTexts, TimerServer } from '#game';
import type { pbRaceFightRecord } from '#netData';

/** A challenge: who against whom, how it ended, and its replay. */
export class ArenaRecordItem extends Box<pbRaceFightRecord> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnPlay.on('click', this, () => {
      SysRef.sendRpcNotice('16.22', { index: this.dataSource.fightid });
    });
  }

  override set dataSource(row: pbRaceFightRecord) {
    super.dataSource = row;
    if (!row) return;
    const isAttacker = `${row.myonlyid}` === `${MyLogicData.roleOnlyId}`;
    const win = row.win === isAttacker;
    const [name, rank] = isAttacker ? [row.targetname, row.myrank] : [row.myname, row.targetrank];
    const texts = {
      labWhat: isAttacker ? `你向 ${name} 递了帖` : `${name} 来论剑`,
      labRank: rank > 0 ? `战后第${rank}名` : '',
      labTime: TimerServer.formatByMiniSec('[mo]-[dd] [hh]:[mm]', row.thetime * 1000),
    };
    setTexts(this.nodes, texts);
    this.nodes.imgWon.visible = win;
    this.nodes.imgLost.visible = !win;
  }
}
