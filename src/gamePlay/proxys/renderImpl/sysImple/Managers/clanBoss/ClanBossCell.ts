import { Box } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { BossEntry } from './ClanBossManager';

/** A boss in the strip: grey until its time, with a tick when it has fallen. */
export class ClanBossCell extends Box<BossEntry> {
  override set dataSource(entry: BossEntry) {
    super.dataSource = entry;
    if (!entry) return;
    const icon = this.nodes.icon;
    icon.skin = ResUrls.getMe().getFullResUrl('icon', `${entry.head}.png`) ?? '';
    icon.gray = entry.lock;
    this.nodes.lock.visible = entry.lock;
    this.nodes.kill.visible = entry.kill;
  }
}
