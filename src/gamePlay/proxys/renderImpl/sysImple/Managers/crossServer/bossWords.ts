import type { CSBossTpl } from './CSBossTpl';

/** How often a challenge brings one of the prizes that luck decides. */
export const LUCK = 0.3;

/** "60000000_3000000": whole life, and from where on a boss is in danger. */
export const lifeOf = ({ bossHP }: Pick<CSBossTpl, 'bossHP'>) => {
  const [full, danger = 0] = bossHP.split('_').map(Number);
  return { full, danger };
};

/** "5_3": three heroes of five stars. */
export const termsOf = ({ condi }: Pick<CSBossTpl, 'condi'>) => {
  const [star = 0, count = 0] = condi.split('_').map(Number);
  return { star, count };
};
