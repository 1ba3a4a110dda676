import { JuLongBaoZangRecordPanel, NianMonsterTools } from '#game';

/** What the lucky beast has given to the player. */
export class FuRuiNianShouHuanGeSongZengRecordPanel extends JuLongBaoZangRecordPanel {
  get type(): number {
    return NianMonsterTools.Type.FURUINIANSHOU;
  }
}
