/*
 * Hands a gift to the nested item box and shows a tag for each flag set on it; an empty gift
 * leaves the last drawing.
 */
import { Box } from '#engine';
import type { GridEntry } from '#game';

type Gift = GridEntry & { readonly isRwd?: boolean; readonly isKillRwd?: boolean };

/** A reward, marked by what it is for. */
export class BossRwdCell extends Box<Gift> {
  override set dataSource(gift: Gift) {
    super.dataSource = gift;
    if (!gift) return;
    this.nodes.ctn.dataSource = gift;
    this.nodes.imgRwd.visible = !!gift.isRwd;
    this.nodes.imgKillRwd.visible = !!gift.isKillRwd;
  }
}
