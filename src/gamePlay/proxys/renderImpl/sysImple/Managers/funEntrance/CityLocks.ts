import type { Sprite } from '#engine';
import { neighbours } from './neighbours';
import { partsOf } from './partsOf';

interface Lock {
  /** The building. */
  s: Sprite | null;
  /** Whether its function is open, as last told. */
  v: boolean;
  /** Shows only while it is open. */
  l: Sprite | null;
  /** Functions of which any opens it too. */
  differentFuncIds: readonly number[];
}

/** Which buildings the player can enter, and what the others say about it. */
export class CityLocks {
  private readonly _func2Vis = new Map<number, Lock>();

  bindLockFunc(func: number, sprite: Sprite, lab: Sprite | null, differentFuncIds: readonly number[] = []): void {
    const lock = this._lockOf(func);
    lock.s = sprite;
    lock.l = lab;
    if (differentFuncIds.length) lock.differentFuncIds = differentFuncIds;
    this._render(func, lock);
  }

  updateFuncVis(func: number, vis: boolean): void {
    const lock = this._lockOf(func);
    lock.v = vis;
    this._render(func, lock);
  }

  /** Brings all buildings up to date. */
  checkFuncVis(): void {
    for (const func of this._func2Vis.keys()) this.updateFuncVis(func, available(func));
  }

  isOpen(func: number): boolean {
    const { v, differentFuncIds } = this._lockOf(func);
    return v || differentFuncIds.some(available);
  }

  private _lockOf(func: number): Lock {
    const lock = this._func2Vis.get(func) ?? { s: null, v: false, l: null, differentFuncIds: [] };
    this._func2Vis.set(func, lock);
    return lock;
  }

  private _render(func: number, { s, l }: Lock): void {
    if (!s) return;
    const isOpen = this.isOpen(func);
    const { content, lock, model } = partsOf(s);
    if (lock) lock.visible = !isOpen;
    const desc = lock?.nodes.words?.nodes.desc;
    if (desc) desc.text = isOpen ? '' : (neighbours.funcopenManager?.panelOpenDesc?.(func) ?? '');
    for (const part of [model, content, l]) if (part) part.visible = isOpen;
  }
}

const available = (func: number): boolean => neighbours.funcopenManager?.sysAvailable(func) ?? true;
