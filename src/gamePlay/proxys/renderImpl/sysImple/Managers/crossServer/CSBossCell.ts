import { Box } from '#engine';
import { foesOf } from '#game';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { CSBossTpl } from './CSBossTpl';

/** A boss in the strip. */
interface BossState {
  readonly tpl: CSBossTpl;
  /** The player lacks heroes for it. */
  readonly lock: boolean;
  /** It has fallen and will come back. */
  readonly kill: boolean;
}

export class CSBossCell extends Box<BossState> {
  override set dataSource(state: BossState) {
    super.dataSource = state;
    if (!state) return;
    const { kill, lock, tpl } = state;
    const icon = this.nodes.icon;
    icon.skin = ResUrls.getMe().getFullResUrl('icon', `hero_${foesOf(tpl.insID).first?.sceneModel}.png`) ?? '';
    icon.gray = kill;
    this.nodes.lock.visible = lock;
    this.nodes.kill.visible = kill;
  }
}
