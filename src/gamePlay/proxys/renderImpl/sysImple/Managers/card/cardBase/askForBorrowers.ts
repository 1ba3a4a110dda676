import { MessageBox } from '../../messageBox/MessageBox';
import type { AnyCard } from './Card';
import { neighbours } from './neighbours';

/** How many heroes have their level from this one. */
export const borrowersOf = (hero: AnyCard | null | undefined): number =>
  hero ? (neighbours.levState?.borrowersOf(hero.OnlyID) ?? 0) : 0;

/** Asks first when others have their level from heroes that are to go, or to fall back. */
export function askForBorrowers(heroes: readonly AnyCard[], go: () => void): void {
  const lenders = heroes.filter(borrowersOf);
  const count = lenders.reduce((sum, hero) => sum + borrowersOf(hero), 0);
  if (!count) go();
  else
    MessageBox.showMsg(
      `有${count}位英雄正与${lenders.map(({ Name }) => Name).join('、')}共鸣，等级会随之降低。确定吗？`,
      go,
    );
}
