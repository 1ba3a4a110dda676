import type { StatusTpl } from '#game';
import { BuffListPanel } from '#game';

/** Explains buffs of the divine pillar. */
export class GodCastBuffTips extends BuffListPanel {
  showMe(statuses: readonly (StatusTpl | null)[]): void {
    const known = statuses.filter((status) => status !== null);
    this.showBuffs(known.map((templateInfo) => ({ templateInfo, dwRestRound: 0 })));
  }
}
