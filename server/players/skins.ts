import type { stGodWeaponFeatureInfo } from '#netData';
import type { Player } from '../sample';

const told = new WeakMap<Player, Map<string, readonly stGodWeaponFeatureInfo[]>>();

/** "3.126" tells of relic skins and of the main character's looks at once: each feature says what it knows, and all goes out. */
export function tellSkins(player: Player, feature: 'relics' | 'looks', infos: readonly stGodWeaponFeatureInfo[]): void {
  const all = told.get(player) ?? new Map<string, readonly stGodWeaponFeatureInfo[]>();
  told.set(player, all.set(feature, infos));
  player.send('3.126', { infos: [...all.values()].flat() });
}

/** Those that were told last. */
export const knownSkins = (player: Player, feature: 'relics' | 'looks'): readonly stGodWeaponFeatureInfo[] =>
  told.get(player)?.get(feature) ?? [];
