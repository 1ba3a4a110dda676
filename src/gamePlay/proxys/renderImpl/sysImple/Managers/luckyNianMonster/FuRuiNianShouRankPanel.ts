import { NianMonsterRankPanel, NianMonsterTools } from '#game';

/** Who has chased the lucky beast most. */
export class FuRuiNianShouRankPanel extends NianMonsterRankPanel {
  override get type(): number {
    return NianMonsterTools.Type.FURUINIANSHOU;
  }
}
