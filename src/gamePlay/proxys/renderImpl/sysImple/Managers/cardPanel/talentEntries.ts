/*
 * Lists a hero's talent levels with the form that brings each, and marks which are reached,
 * current or locked.
 */
import type { Card } from '../card/cardBase/Card';
import type { CardTpl } from '../card/tpl/CardTpl';
import type { TalentEntry } from './CardSkillTipCell';
import { TalentState } from './CardSkillTipCell';

const TALENT = 3;

/** The levels of a hero's talent, by the forms that bring them, and how far the hero is. */
export function talentEntries(
  forms: readonly CardTpl[],
  cardNowStar: number,
  { Insqua }: Pick<Card, 'Insqua'>,
  cardOf: (id: number) => Pick<Card, 'showSkills'>,
): TalentEntry[] {
  let running = 0;
  let best = 0;
  const found: Omit<TalentEntry, 'state'>[] = [];
  for (const { id, showSkills, star } of forms) {
    const talent = cardOf(id).showSkills[TALENT];
    // Only a level above the last one kept makes an entry, so forms have to come in rising order:
    // levels 1, 1, 2 give two entries.
    if (!talent?.baseInfo || talent.dwLevel <= running) continue;
    running = talent.dwLevel;
    const rank = Number(showSkills.split('|')[TALENT]?.split('_')[2] ?? 0);
    if (cardNowStar >= star && Insqua >= rank) best = Math.max(best, running);
    const { effDesc: skill, name, showBuff } = talent.baseInfo;
    found.push({ skill, name, lev: running, star, rank, cardNowStar, cardName: forms[0].name, showBuff });
  }
  // Needs the final `best`, so states are set after the loop. With nothing reached it stays 0 and
  // all entries are locked.
  const stateOf = (lev: number): TalentEntry['state'] =>
    lev === best ? TalentState.NOW : lev > best ? TalentState.LOCKED : TalentState.REACHED;
  return found.map((entry) => ({ ...entry, state: stateOf(entry.lev) }));
}
