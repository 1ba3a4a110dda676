import type { ItemEntry } from '#game';
import { CardPanel, CardTool, MyLogicData, QueryTools, StrTools } from '#game';
import type { ClanGuardianTpl } from './ClanGuardianTpl';
import type { ClanGuardianUpdataSkillTpl } from './ClanGuardianUpdataSkillTpl';

/** Any heroes of a camp and a star. */
interface HeroCost {
  readonly camp: number;
  readonly star: number;
  readonly count: number;
}

/** The same heroes asked for twice are asked for once, by their sum. */
export function heroCosts(text: string): HeroCost[] {
  const costs: { camp: number; star: number; count: number }[] = [];
  for (const [camp, star, count] of StrTools.splitAsInts(text)) {
    const same = costs.find((cost) => cost.camp === camp && cost.star === star);
    if (same) same.count += count;
    else costs.push({ camp, star, count });
  }
  return costs;
}

/** Heroes that may be used up, and the items that stand in for them. */
function getCardNum(camp: number, star: number): number {
  const heroes = CardTool.getCardsByCamp(camp, star).filter((card) => card.disOper() === 0).length;
  const items = CardTool.getCampArr1(camp).flatMap((each) => CardPanel.getMe().getItem(each, star)?.id ?? []);
  return items.reduce((sum, item) => sum + QueryTools.getQuantityOfItems(item).have, heroes);
}

const ANY = -1;

/** Heroes for any camp are taken from those that a single camp could need. */
export function canUpgradeStar(cost: string, numOf = getCardNum): boolean {
  const taken = new Map<number, number>();
  const costs = heroCosts(cost);
  return (
    costs.length > 0 &&
    costs.every(({ camp, count, star }) => {
      const left = numOf(camp, star) - (camp === ANY ? 0 : (taken.get(star) ?? 0));
      if (camp === ANY) taken.set(star, (taken.get(star) ?? 0) + count);
      return left >= count;
    })
  );
}

const canUpgrade = (cost: readonly ItemEntry[]): boolean => !MyLogicData.isNotEnough(cost);

/** The last level costs nothing, and leads nowhere. */
export const canRise = ({ cost, needStar }: ClanGuardianTpl, star: number): boolean =>
  cost.length > 0 && needStar <= star && canUpgrade(cost);

export const canStar = ({ consume, cost, costStar }: ClanGuardianUpdataSkillTpl, level: number): boolean =>
  costStar <= level && canUpgradeStar(cost) && canUpgrade(consume);
