import { Box } from '#engine';
import type { GridEntry } from '#game';
import { IconGrid } from '#game';

type Gift = GridEntry & { readonly isRwd?: boolean; readonly isKillRwd?: boolean };

/** A reward, marked by what it is for. */
export class BossRwdCell extends Box<Gift> {
  override set dataSource(gift: Gift) {
    super.dataSource = gift;
    if (!gift) return;
    this.getChildByName('ctn', IconGrid)!.dataSource = gift;
    this.getChildByName('imgRwd')!.visible = !!gift.isRwd;
    this.getChildByName('imgKillRwd')!.visible = !!gift.isKillRwd;
  }
}
