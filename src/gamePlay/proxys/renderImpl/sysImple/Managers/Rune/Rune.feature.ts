import { feature } from '#game';
import { CardRune } from './CardRune';
import { RuneForgePanel } from './RuneForgePanel';
import { RuneManager } from './RuneManager';
import type { RuneNotices } from './RuneNotices';
import { RuneTips } from './RuneTips';

declare module '#game' {
  interface LocalNotices extends RuneNotices {}
}

/** Gear: runes (符文), which give heroes skills; they are raised, broken through and merged. */
export default feature({
  managers: { runeManager: RuneManager, cardRune: CardRune, runeTips: RuneTips, runeForge: RuneForgePanel },
  pages: { combineManager: [{ manager: RuneForgePanel, tab: 1, label: '符文', dot: 204 }] },
});
