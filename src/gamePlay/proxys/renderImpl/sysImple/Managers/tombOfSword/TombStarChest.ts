import type { ClaimState } from '#game';
import { StarChest } from '#game';
import type { Milestone } from './TombRwdPanel';

/** A chest over the bar of a chapter's stars. */
export class TombStarChest extends StarChest<Milestone> {
  protected override chestOf({ isGet: state, tpl }: Milestone): { need: number; state: ClaimState; chest: unknown } {
    return { need: tpl.starNum, state, chest: tpl };
  }
}
