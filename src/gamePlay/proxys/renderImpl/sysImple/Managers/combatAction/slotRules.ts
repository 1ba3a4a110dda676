/** Life and shields share one bar: how much of it each takes. */
export function lifeShares(fighter: { curHP: number; maxHP: number; curShield: number; curEShield: number }): {
  hp: number;
  shield: number;
  eShield: number;
} {
  const { curHP, maxHP, curShield, curEShield } = fighter;
  const total = Math.max(curHP + curShield + curEShield, maxHP);
  const share = (part: number): number => (total > 0 ? Math.max(0, Math.min(1, part / total)) : 0);
  return { hp: share(curHP), shield: share(curShield), eShield: share(curEShield) };
}

/** The first effect of that type in "id_type|id_type…": puppets and how they break. */
export function puppetEffect(toggleEff: string, type: number): string {
  const pairs = toggleEff.split('|').map((entry) => entry.split('_'));
  return pairs.find(([, kind]) => kind === `${type}`)?.[0] ?? '';
}

/** Ids that stand alone in the same text: they show once, when the status comes. */
export const triggerEffects = (toggleEff: string): string[] =>
  toggleEff.split('|').filter((entry) => entry && !entry.includes('_'));
