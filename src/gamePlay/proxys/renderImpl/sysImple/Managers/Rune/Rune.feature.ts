import { feature } from '#game';
import { CardRune } from './CardRune';
import { RuneForgePanel } from './RuneForgePanel';
import { RuneManager } from './RuneManager';
import type { RuneNotices } from './RuneNotices';
import { RuneTips } from './RuneTips';

declare module '#game' {
  interface LocalNotices extends RuneNotices {}
}

export default feature({
  managers: { runeManager: RuneManager, cardRune: CardRune, runeTips: RuneTips, runeForge: RuneForgePanel },
  pages: { combineManager: [{ manager: RuneForgePanel, tab: 1, label: '符文', dot: 204 }] },
});
