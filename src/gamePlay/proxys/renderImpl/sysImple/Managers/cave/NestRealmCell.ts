import { Box } from '#engine';
import type { BossCaveTpl } from './BossCaveTpl';

interface Realm {
  readonly tpl: BossCaveTpl;
  readonly name: string;
  /** It can be chosen. */
  readonly lock: boolean;
  /** The player's own beast waits there. */
  readonly fight: boolean;
}

/** A realm of a beast. */
export class NestRealmCell extends Box<Realm> {
  override set dataSource(realm: Realm) {
    super.dataSource = realm;
    if (!realm) return;
    this.nodes.labRealm.text = realm.name;
    this.nodes.imgLock.visible = !realm.lock;
    this.nodes.imgFight.visible = realm.fight;
  }
}
