import type { Outcome } from '#game';
import { StrTools, TierResult } from '#game';
import { zudui8UI } from '#views';
import { TeamArenaLevelTpl } from './TeamArenaLevelTpl';

const TOTAL = 1376; // 积分 &0&

/** How a match of two teams ended: points, rank, and the player's tier, which may be another one now. */
export class TeamArenaBattleRwdPanel extends TierResult<zudui8UI> {
  constructor() {
    super(zudui8UI);
  }

  /** `back` leads to the team arena, `leave` to the city. */
  showPoints(from: number, to: number, outcome: Outcome, back: () => void, leave: () => void): void {
    const now = TeamArenaLevelTpl.at(to);
    const next = TeamArenaLevelTpl.after(now);
    const share = next ? (to - now.point) / (next.point - now.point) : 1;
    const tier = { old: TeamArenaLevelTpl.at(from), now, share, total: StrTools.getLocalText(TOTAL, [to]) };
    const words = next ? `再得${next.point - to}分，到${next.name}` : '';
    this.showTier(tier, { ...outcome, words }, back, leave);
  }
}
