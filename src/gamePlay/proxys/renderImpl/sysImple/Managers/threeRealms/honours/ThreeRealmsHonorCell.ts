/*
 * Draws one place of honour from a `player` that may be null: picture, title, guild name and
 * master's name. Null gives the empty look and the text of `NOBODY`.
 */
import type { TopEntry } from '#game';
import { RankTop3Cell, StrTools } from '#game';
import { nameOfSect } from '../seasons/ThreeRealmsTools';
import type { HonouredSect } from './ThreeRealmsHonorManager';

const NOBODY = 68202030; // 虚位以待

/** A place of honour: a guild, below it its master, or nobody yet. */
export class ThreeRealmsHonorCell extends RankTop3Cell<TopEntry & { readonly player: HonouredSect | null }> {
  protected override render({ player }: { readonly player: HonouredSect | null }): void {
    if (player) this.show(player.avatarID);
    else this.empty();
    if (this.nodes.title) this.nodes.title.skin = this.titleUrl(player?.titleID ?? 0);
    this.write('name', player ? nameOfSect(player.sectName, player.sectID) : StrTools.getLocalText(NOBODY));
    // Written even when blank, so a former master's name doesn't stay behind.
    this.write('point', player?.masterName ?? '');
  }
}
