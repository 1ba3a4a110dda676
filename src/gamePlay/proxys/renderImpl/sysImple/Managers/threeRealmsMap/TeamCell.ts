/*
 * Shows one team entry as a cell: portrait, life, stamina, state and number of alerts. Everything
 * is written when dataSource is set, so a changed entry shows only after the list has set it
 * again.
 */
import { Box } from '#engine';
import { StrTools, TeamStatus, TimerServer } from '#game';
import type { TeamEntry } from './OwnTeams';

const states: Readonly<Record<number, string>> = {
  [TeamStatus.TS_IDLE]: '待命',
  [TeamStatus.TS_FIGHTING]: '交战',
  [TeamStatus.TS_DEAD]: '倒下',
  [TeamStatus.TS_OCCUPYING]: '攻城',
  [TeamStatus.TS_MAINTAINING]: '抢修',
  [TeamStatus.TS_READY_FIGHT]: '围城',
};

/** One of the player's teams, at the foot of the map. */
export class TeamCell extends Box<TeamEntry> {
  override set dataSource(entry: TeamEntry) {
    super.dataSource = entry;
    // A cell without an entry keeps its nodes as they were.
    if (!entry) return;
    const { card, hpValue, index, lastTime, qiangDiLaiXiArr, stamValue, status } = entry;
    this.nodes.labTeam.text = `${StrTools.toChineseNumber(index + 1)}队`;
    const isDead = status === TeamStatus.TS_DEAD;
    const hero = this.nodes.imgHero;
    hero.canOperate = false;
    hero.dataSource = { dwBaseId: 0, dwCount: 1, card };
    hero.gray = isDead;
    this.nodes.hp.value = hpValue;
    this.nodes.stamina.value = stamValue;
    const way = TimerServer.formatByMiniSec('[mm]:[ss]', Math.max(0, lastTime), true);
    // Marching is missing from the table because its text needs the time left; a status that the
    // table lacks shows nothing.
    this.nodes.labState.text = status === TeamStatus.TS_MOVING ? `行军 ${way}` : (states[status] ?? '');
    const alert = this.nodes.imgAlert;
    alert.visible = qiangDiLaiXiArr.length > 0;
    if (alert.visible) alert.nodes.labAlert.text = `${qiangDiLaiXiArr.length}`;
  }
}
