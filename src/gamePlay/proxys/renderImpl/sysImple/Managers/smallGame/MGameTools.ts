/*
 * Opens a small game, draws a weighted id and tests simple shapes for overlap. Opening goes
 * through the unlock check, then `gameSign` decides between the level panel and a direct start.
 * Everything is static and keeps no state, so the methods can be called in any order.
 */
import { SendMsgTools, SysRef } from '#game';
import { MGBaseTpl } from './MGBaseTpl';
import { MGLevelSelectPanel } from './MGLevelSelectPanel';
import { MGLevelTpl } from './MGLevelTpl';

interface Circle {
  readonly x: number;
  readonly y: number;
  readonly radius: number;
}
interface Rect {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** What small games with levels share. */
export class MGameTools {
  /** The knife game begins with its first level; all others show theirs. */
  static openGameByGameId(gameId: number): void {
    if (!MGBaseTpl.getIsUnLock(gameId, true)) return;
    const [first] = MGLevelTpl.getTplsByGameId(gameId);
    if (MGBaseTpl.getTplByGameId(gameId)?.gameSign !== 'pindao') MGLevelSelectPanel.getMe().open({ gameId });
    else if (first) MGameTools.openGameByGameIdAndLevel(gameId, first.levelId);
    else console.log('请配置关卡表');
  }

  static openGameByGameIdAndLevel(gameId: number, levelId: number): void {
    // Checked here too, since this can be called without going through `openGameByGameId`.
    if (!MGBaseTpl.getIsUnLock(gameId, true)) return;
    const isKnife = MGBaseTpl.getTplByGameId(gameId)?.gameSign === 'pindao';
    if (isKnife) SysRef.mgKnifeMain.openPassById(gameId, levelId);
    else SendMsgTools.message('开发者还在努力开发中');
  }

  /** Draws from "id_weight|id_weight"; 0 when there is nothing to draw. */
  static getRandomIdByWeight(text: string): number {
    const entries = text
      .split('|')
      .map((entry) => entry.split('_').map(Number))
      .filter(({ length }) => length === 2);
    // For "1_30|2_70" the sum is 100; a roll of 45 becomes 15 after the first entry and -55 after
    // the second, so 2 is drawn. An entry of weight 0 can't be the one that takes `rest` below 0.
    let rest = Math.floor(Math.random() * entries.reduce((sum, [, weight]) => sum + weight, 0));
    for (const [id, weight] of entries) {
      rest -= weight;
      if (rest < 0) return id;
    }
    return 0;
  }

  // --- What overlaps; edges that only touch don't.
  static checkAABB(a: Rect, b: Rect): boolean {
    return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
  }
  static checkCircle(a: Circle, b: Circle): boolean {
    return Math.hypot(a.x - b.x, a.y - b.y) < a.radius + b.radius;
  }
  static checkCandR({ height, width, x, y }: Rect, circle: Circle): boolean {
    // The point of the rectangle closest to the circle's middle; it is the middle itself when that
    // lies inside, at distance 0.
    const nearest = {
      x: MGameTools.clamp(circle.x, x, x + width),
      y: MGameTools.clamp(circle.y, y, y + height),
    };
    return Math.hypot(nearest.x - circle.x, nearest.y - circle.y) < circle.radius;
  }
  static clamp(value: number, min: number, max: number): number {
    // If `min` is above `max`, `min` wins.
    return Math.max(min, Math.min(value, max));
  }
}
