import type { AttrEntry, Card, ShownHero, SkillEntry } from '#game';
import { AttrType, CardTool, CretType, OpenGridTpl } from '#game';
import type { GraphStock } from './GraphStock';
import { GraphTpl } from './GraphTpl';
import { STAR_CELL } from './graphCells';
import { activeSkills, attrsOf } from './graphRules';

/** Level of a page from which its skills count. */
export const SKILL_LEVEL = 20;
/** A cell for all camps. */
const ANY = -1;
const BY_CAMP = [false, false, true, false] as const;

const slotOf = (cell: number): OpenGridTpl | null => OpenGridTpl.queryByTypeNGridIndex(OpenGridTpl.TYPE.graph, cell);

/** Some cells are for heroes of one camp. */
export function isForCamp(card: Card | null, cell: number): boolean {
  const slot = slotOf(cell);
  return !slot || !OpenGridTpl.isTipByLimited(card, slot, false, BY_CAMP).lock;
}

/** From a hero's star on, the skill of one cell more counts. */
export const hasSkillStar = (star: number): boolean => star >= (slotOf(STAR_CELL)?.star ?? 0);

/** What heroes have of the page that they wear. */
export class GraphBonuses {
  constructor(private readonly _stock: GraphStock) {
    CardTool.bindBounsAttrByID((onlyId) => this.getAttrsByID(onlyId));
    CardTool.bindBounsAttr((hero) => this.getAttrsByObj(hero));
    CardTool.bindBonusCP((hero) => this.getCP2(hero));
  }

  getAttrsByID(onlyId: number): AttrEntry[] {
    const card = CardTool.getCard(onlyId);
    return card ? attrsOf(this._stock.placed(card.graph - 1), (cell) => isForCamp(card, cell)) : [];
  }

  /** Heroes of other players bring their page along. */
  getAttrsByObj({ cardid, mingwen }: ShownHero): AttrEntry[] {
    const sum: AttrEntry[] = [];
    const camp = CretType.getCardTpl(cardid)?.camp;
    mingwen?.baseid.forEach((id, cell) => {
      const only = slotOf(cell)?.camp ?? ANY;
      if (only === ANY || only === camp) AttrType.addAttrs(sum, GraphTpl.queryByGid(id)?.attrArr ?? []);
    });
    return sum;
  }

  getCP2({ cardonlyid }: ShownHero): SkillEntry[] {
    const card = CardTool.getCard(cardonlyid);
    if (!card) return [];
    return activeSkills(this._stock.placed(card.graph - 1), {
      isOpen: (cell) => isForCamp(card, cell),
      level: SKILL_LEVEL,
      hasStar: hasSkillStar(card.Star),
    });
  }
}
