import { NianMonsterRecordPanel, NianMonsterTools } from '#game';

/** Who has seen the lucky beast off. */
export class FuRuiNianShouRecordPanel extends NianMonsterRecordPanel {
  override get type(): number {
    return NianMonsterTools.Type.FURUINIANSHOU;
  }
}
