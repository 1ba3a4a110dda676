import { Box } from '#engine';
import type { GuardianEntry } from './ClanGuardianMannager';
import { showHead } from './showHead';

/** A guardian in the list of all: grey while it sleeps. */
export class ClanGuardianBox extends Box<GuardianEntry> {
  override set dataSource(entry: GuardianEntry) {
    super.dataSource = entry;
    if (!entry) return;
    const { guardianSpiritData: spirit, red, tpl } = entry;
    showHead(this, tpl.headPic, spirit?.guardianspiritstar ?? 0, spirit?.guardianspiritlevel ?? 0);
    this.nodes.icon.gray = !spirit?.bguardianspirit;
    this.nodes.tip.visible = red;
  }
}
