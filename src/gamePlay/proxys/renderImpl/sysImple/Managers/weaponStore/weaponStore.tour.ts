import { QueryTools, SysRef } from '#game';
import { opened } from '#test/walk/opened';
import { pause } from '#test/walk/waiting';
import { WeaponStoreAlivePanel } from './WeaponStoreAlivePanel';
import { WeaponStoreExcluPanel } from './WeaponStoreExcluPanel';
import { WeaponStoreLibraryPanel } from './WeaponStoreLibraryPanel';
import { WeaponStorePiecesPanel } from './WeaponStorePiecesPanel';
import { WeaponStorePiecesTips } from './WeaponStorePiecesTips';
import { WeaponStoreRwdPanel } from './WeaponStoreRwdPanel';
import { WeaponStoreShenbingShowTips } from './WeaponStoreShenbingShowTips';
import { WeaponStoreShenbingTips } from './WeaponStoreShenbingTips';
import { WeaponStoreShenbingUpPanel } from './WeaponStoreShenbingUpPanel';
import { WeaponStoreWishPanel } from './WeaponStoreWishPanel';
import { openGift } from './weaponGifts';

const OWN = 16;
const BEST = 21;
const PIECE = 170013;
const weapon = { id: BEST, lev: 60, star: 4, maxStar: 6 };

export default {
  WeaponStoreAlivePanel: () => WeaponStoreAlivePanel.getMe().showPanel({ ...weapon, name: '断水' }, 1),
  WeaponStoreCardRecoveryGift: () => openGift(),
  WeaponStoreExcluPanel: () => WeaponStoreExcluPanel.getMe().openPanel(BEST),
  WeaponStoreLibraryPanel: () => WeaponStoreLibraryPanel.getMe().openPanel(SysRef.weaponStoreMan.entries),
  WeaponStorePiecesPanel: () => WeaponStorePiecesPanel.getMe().openPanel(SysRef.weaponStoreMan.info),
  WeaponStorePiecesTips: () =>
    WeaponStorePiecesTips.getMe().open(QueryTools.readItemTemplate({ dwBaseId: PIECE, dwCount: 9 })),
  WeaponStoreRwdPanel: () => WeaponStoreRwdPanel.getMe().openPanel(1),
  WeaponStoreShenbingShowTips: () => WeaponStoreShenbingShowTips.getMe().open({ ...weapon, show: true }),
  WeaponStoreShenbingTips: () => WeaponStoreShenbingTips.getMe().open(OWN),
  WeaponStoreShenbingUpPanel: async () => {
    SysRef.weaponStoreMan.activate(OWN);
    await pause(500);
    WeaponStoreAlivePanel.getMe().closeMe();
    WeaponStoreShenbingUpPanel.getMe().openPanel(OWN);
  },
  WeaponStoreWishPanel: async () => {
    await opened(SysRef.weaponStoreMan);
    WeaponStoreWishPanel.getMe().openPanel(1, 170012);
  },
};
