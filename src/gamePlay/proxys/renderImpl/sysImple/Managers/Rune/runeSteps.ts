/*
 * Picks the one next step that a rune's tip offers, as a label and an action that opens the right
 * panel. The checks run in order and the first that fits wins.
 */
import type { Step } from '#game';
import { StrTools, SysRef } from '#game';
import type { Rune } from './Rune';
import { RuneBreakPanel } from './RuneBreakPanel';
import { RuneIntensPanel } from './RuneIntensPanel';
import { RuneSkill } from './RuneSkill';

const BREAK = 1637; // 突破
const INTENSIFY = 1059; // 强化
const FORGE = 2136; // 锻造

/** What is next for a rune, by its kind. */
export function stepFor(rune: Rune): Step {
  const { breakId, canInten } = rune.tpl;
  // Comes first, so a skill choice that is due hides breaking and intensifying until it is made.
  // Only this step asks for a dot.
  if (RuneSkill.isDue(rune)) return { label: '选技能', dot: true, go: () => RuneSkill.getMe().chooseFor(rune) };
  if (breakId) return { label: StrTools.getLocalText(BREAK), go: () => RuneBreakPanel.getMe().showPanel(rune) };
  if (canInten) return { label: StrTools.getLocalText(INTENSIFY), go: () => RuneIntensPanel.getMe().showMe(rune) };
  return { label: StrTools.getLocalText(FORGE), go: () => SysRef.runeForge.openMe() };
}
