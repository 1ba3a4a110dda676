import { bagCount } from '#src/gamePlay/proxys/logicImpl/itemCounts';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { CardStarTask } from '../card/tpl/CardStarTask';
import { HeroPage } from './HeroPage';
import type { TabPage } from './HeroTabBar';
import { SHOWN } from './HeroTabBar';
import { isLent, nextRank, rankCosts } from './LevelPage';
import type { LevelUps } from './levelRules';
import { neighbours } from './neighbours';
import type { StarBook, StarEntry } from './StarBook';
import { campSlots, heroSlots, itemsOf } from './StarBook';
import { starBarOf } from './starBar';
import type { StarCosts } from './starRules';
import { coversCosts, isWanted } from './starRules';
import { wornBy } from './wornBy';

/** The line-up whose heroes have dots of their own. */
const MAIN_TEAM = 0;
const JEWEL_SLOT = 4;
/** Tabs of the panel itself. */
const OWN = 2;

/** What the panel itself knows of a hero. */
interface Panel {
  readonly card: Card | null;
  checkUpLev(card: Card): LevelUps | null;
  iscrysOk(card: Card): boolean;
}

/** Whether there is something to do for a hero, and where. */
export class HeroDots {
  constructor(
    private readonly _panel: Panel,
    private readonly _book: StarBook,
  ) {}

  /** Any of it. The first thing found ends the search, as it runs for all heroes. */
  check(card: Card): boolean {
    const isFighting = CardTool.isInTeam(card.OnlyID, MAIN_TEAM);
    const has = (isFighting && this._canGrow(card)) || !!neighbours.cardLinkManager?.checkTip(card);
    CardTool.setTip(card.OnlyID, has);
    return has;
  }

  /** On the tabs that don't show while this page of them does. */
  checkOther(card: Card, page: TabPage): boolean {
    const { cardRiseMan, daoyunManager, graphMan, pelletManager } = neighbours;
    const own = [
      () => this._panel.checkUpLev(card) !== null,
      () => this.isRankReady(card),
      () => this.isStarReady(card),
      () => this._hasBetterJewel(card),
      () => pelletManager?.checkTipCard(card),
      () => cardRiseMan?.checkTipCard(card.OnlyID),
      () => daoyunManager?.checkTip(card),
      () => graphMan?.checkTip(card),
    ];
    const others = HeroPage.all()
      .filter((each) => each.fits(card))
      .filter((_, i) => Math.floor((i + OWN) / SHOWN) + 1 !== page);
    return (page !== 1 && own.some((rule) => rule())) || others.some((each) => each.checkTip(card));
  }

  /** The next level waits for the next rank, and the player can pay for it. */
  isRankReady(card: Card): boolean {
    const rank = card.Level && !isLent(card) ? nextRank(card) : null;
    return !!rank && rank.star <= card.Star && QueryTools.isObjectEnough({ arrCost: rankCosts(rank) }).enough;
  }

  /** Without items in the place of heroes: those are left to the player. */
  isStarFilled(card: Card): boolean {
    const entry = neighbours.cardRiseMan?.checkTpl(card.CardID) ? null : this._book.entryOf(card.CardID);
    if (!entry || starBarOf(card) || entry.task.some((_, i) => !((card.Task >> i) & 1))) return false;
    return this.canUpStar(card, starCosts(entry), false);
  }

  isStarReady(card: Card): boolean {
    const entry = neighbours.cardRiseMan?.checkTpl(card.CardID) ? null : this._book.entryOf(card.CardID);
    if (!entry || starBarOf(card)) return false;
    const open = entry.task.filter((_, i) => !((card.Task >> i) & 1));
    if (!open.length) return this.canUpStar(card, starCosts(entry));
    return open.some((id) => {
      const task = CardStarTask.queryByID(id);
      return !!task && this.canDoTask(card, task);
    });
  }

  /** What its next star and the tasks before it take of the bag. */
  itemsFor({ CardID }: Card): number[] {
    const { srcCost = [], task = [] } = this._book.entryOf(CardID) ?? {};
    const ofTasks = task.flatMap((id) => {
      const row = CardStarTask.queryByID(id);
      const { anyOf = [], items = [] } = row ? costsOf(row) : {};
      return [...items.map(([item]) => item), ...anyOf];
    });
    return [...srcCost.map(({ dwBaseId }) => dwBaseId), ...ofTasks];
  }

  canDoTask(card: Card, task: CardStarTask): boolean {
    return this.canUpStar(card, costsOf(task));
  }

  /** Whether free heroes and the bag cover these costs. */
  canUpStar(card: Card | null, costs: StarCosts, takesItems = true): boolean {
    const entry = card && this._book.entryOf(card.CardID);
    if (!card || (neighbours.levelShareMaster?.crystalLev ?? Number.POSITIVE_INFINITY) < (entry?.starTpl.lev ?? 0))
      return false;
    const heroes = CardTool.getCards()
      .filter((each) => each !== card && each.hasOwnStar && !CardTool.isInTeam(each.OnlyID))
      .map((each) => ({ id: each.CardID, camp: each.Camp, star: each.Star, card: each }))
      // Last, as it takes longest to find out who is free.
      .filter((each) => isWanted(costs, each) && each.card.disOper() === 0);
    return coversCosts(costs, {
      heroes,
      campsFor: CardTool.getCampArr1,
      standIn: (camp, star, type) => (takesItems && this._book.itemOf(camp, star, type)?.id) || 0,
      count: bagCount,
      crystal: this._panel.iscrysOk(card),
    });
  }

  /** The hero has no rune there, or a worse one than lies in the bag. */
  checkTipRunePos(card: Card, pos: number): boolean {
    return neighbours.cardRune?.hasBetter(card, pos) ?? false;
  }

  private _canGrow(card: Card): boolean {
    const { breakCardSkill, cardRiseMan, daoyunManager, fairyManager } = neighbours;
    const { graphMan, pelletManager } = neighbours;
    const rules = [
      () => this._panel.checkUpLev(card) !== null,
      () => this.isRankReady(card),
      () => this.isStarReady(card),
      () => HeroPage.all().some((page) => page.fits(card) && page.checkTip(card)),
      () => this._hasBetterJewel(card) || this._canImproveJewel(card),
      () => pelletManager?.checkTipCard(card),
      () => cardRiseMan?.checkTipCard(card.OnlyID),
      () => graphMan?.checkTip(card),
      () => fairyManager?.checkTipFairy(card),
      () => daoyunManager?.checkTip(card),
      () => breakCardSkill?.checkTips(card),
    ];
    return rules.some((rule) => rule());
  }

  private _hasBetterJewel(card: Card): boolean {
    return neighbours.jewelMan?.maxEquip?.(card) ?? false;
  }

  private _canImproveJewel(card: Card): boolean {
    const worn = wornBy(card.OnlyID, JEWEL_SLOT);
    return !!worn && (neighbours.jewelMan?.checkTip(worn) ?? false);
  }
}

const starCosts = ({ camp: camps, cost: heroes, srcCost }: StarEntry): StarCosts => ({
  heroes,
  camps,
  items: srcCost.map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount]),
});

function costsOf({ cardCost1, cardCost2, itemCost1, itemCost2, itemCost3, itemCost3Num }: CardStarTask): StarCosts {
  const items = [itemCost1, itemCost2].flatMap(itemsOf).map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount] as const);
  const anyOf = itemCost3.split('|').map(Number).filter(Boolean);
  return { heroes: heroSlots(cardCost1), camps: campSlots(cardCost2), items, anyOf, anyCount: itemCost3Num };
}
