import type { stGodWeaponFeatureInfo } from '#netData';
import type { Player } from '../Player';
import { ofEach } from './ofEach';

const told = ofEach(() => new Map<string, readonly stGodWeaponFeatureInfo[]>());

/** "3.126" tells of relic skins and of the main character's looks at once: each feature says what it knows, and all goes out. */
export function tellSkins(player: Player, feature: 'relics' | 'looks', infos: readonly stGodWeaponFeatureInfo[]): void {
  const all = told(player).set(feature, infos);
  player.send('3.126', { infos: [...all.values()].flat() });
}

/** Those that were told last. */
export const knownSkins = (player: Player, feature: 'relics' | 'looks'): readonly stGodWeaponFeatureInfo[] =>
  told(player).get(feature) ?? [];

/** Skins of heroes: by `mydb_fashion_tbl` the second at which each ends, or 0. */
export const wardrobeOf = ofEach(() => new Map<number, number>());

/** The player has the skin of one of these items for good, or will as soon as it is put on: a second one is of no use. */
export function ownsSkin(player: Player, items: string): boolean {
  return items.split('|').some((entry) => {
    const item = Number(entry.split('_')[0]);
    const skin = player.row('mydb_item_base_tbl_utf8', item)?.['fashion|d'];
    return !!skin && (wardrobeOf(player).get(skin) === 0 || player.count(item) > 0);
  });
}
