import { Sprite } from '#engine';

/**
 * What a manager has made of its view. As long as there is no view, these fields are null, and whoever reads them knows that:
 * so they become null again with each view that goes.
 */
export class ViewFields {
  private readonly _fields: Record<string, unknown>;
  private readonly _empty: readonly string[];
  private readonly _made: ReadonlySet<string>;

  constructor(manager: object, initPanel: () => void) {
    this._fields = manager as Record<string, unknown>;
    this._empty = Object.keys(manager).filter((name) => this._fields[name] === null);
    initPanel();
    this._made = new Set(this._empty.filter((name) => this._fields[name] !== null));
  }

  /** The view is destroyed. Some fields were only filled when something was shown there. */
  clear(): void {
    for (const name of this._empty) {
      const value = this._fields[name];
      if (this._made.has(name) || (value instanceof Sprite && value.destroyed)) this._fields[name] = null;
    }
  }
}
