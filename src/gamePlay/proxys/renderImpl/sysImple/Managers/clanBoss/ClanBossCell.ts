import { Box, Picture } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { BossEntry } from './ClanBossManager';

/** A boss in the strip: grey until its time, with a tick when it has fallen. */
export class ClanBossCell extends Box<BossEntry> {
  override set dataSource(entry: BossEntry) {
    super.dataSource = entry;
    if (!entry) return;
    const icon = this.getChildByName('icon', Picture)!;
    icon.skin = ResUrls.getMe().getFullResUrl('icon', `${entry.head}.png`) ?? '';
    icon.gray = entry.lock;
    this.getChildByName('lock')!.visible = entry.lock;
    this.getChildByName('kill')!.visible = entry.kill;
  }
}
