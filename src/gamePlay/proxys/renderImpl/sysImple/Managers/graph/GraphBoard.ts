import { CardPanel, GamePlayTpl, QueryTools, UITools } from '#game';
import type { stMingwenPage } from '#netData';
import type { mingwenUI } from '#views';
import { hasSkillStar, isForCamp, SKILL_LEVEL } from './GraphBonuses';
import { CAMP_CELL, CELLS, CENTRE, isLockable, isSecond, isUnlocked, STAR_CELL } from './graphCells';
import type { Placed } from './graphRules';
import { totalLevel } from './graphRules';
import { GraphCell } from './runtime/GraphCell';

/** Global parameters: what opens a cell, how many of it, and how many for the second one of a pair. */
const KEY = {
  item: 682, // 铭文开格的道具
  first: 683, // 铭文一列开第一格用几个道具
  second: 785, // 铭文一列开第二格用几个道具
};

/** What opening a cell costs. */
export function unlockPrice(page: stMingwenPage, cell: number): { dwBaseId: number; dwCount: number } {
  const count = isSecond(page, cell) ? KEY.second : KEY.first;
  return { dwBaseId: GamePlayTpl.queryValueByID(KEY.item), dwCount: GamePlayTpl.queryValueByID(count) };
}

/** The page's cells on the panel. */
export class GraphBoard {
  private readonly _cells: readonly GraphCell[];

  constructor(private readonly _ui: mingwenUI) {
    this._cells = Array.from({ length: CELLS }, (_, cell) => {
      const found = UITools.getFirstChildByName(_ui, `cell${cell}`, GraphCell);
      if (!found) throw new Error(`The page has no cell ${cell}`);
      return found;
    });
  }

  /** Cells whose skill does not count yet are grey. */
  renderGraph(page: stMingwenPage, placed: Placed): void {
    const { card, star } = CardPanel.getMe();
    const level = totalLevel(placed);
    this._cells.forEach((cell, index) => {
      cell.dataSource = { index, info: placed[index], locked: !isUnlocked(page, index) };
    });
    this._cells[CENTRE].showActive(level >= SKILL_LEVEL);
    this._cells[STAR_CELL].showActive(hasSkillStar(star));
    this._cells[CAMP_CELL].showActive(isForCamp(card, CAMP_CELL));
    this._ui.labLev.text = `${level}`;
  }

  /** Whether the player can open cells now: the first of each price tells it. */
  checkLockTip(page: stMingwenPage): void {
    const told = new Set<number>();
    this._cells.forEach((cell, index) => {
      if (!isLockable(index)) return;
      const { dwBaseId, dwCount } = unlockPrice(page, index);
      const canOpen = !isUnlocked(page, index) && QueryTools.getQuantityOfItems(dwBaseId).have >= dwCount;
      cell.showTip(canOpen && !told.has(dwCount));
      if (canOpen) told.add(dwCount);
    });
  }
}
