import { Box } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { ClanSecretTpl } from './ClanSecretTpl';

/** A realm in the strip. */
export class ClanSecretCell extends Box<ClanSecretTpl> {
  override set dataSource(realm: ClanSecretTpl) {
    super.dataSource = realm;
    if (realm) this.nodes.icon.skin = ResUrls.getMe().getFullResUrl('icon', `${realm.icon}.png`) ?? '';
  }
}
