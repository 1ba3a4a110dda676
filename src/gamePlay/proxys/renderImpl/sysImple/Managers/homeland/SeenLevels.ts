import type { LocalStore } from '#engine';
import type { pbBuildingInfo } from '#netData';

/** The levels at which the player has last seen the buildings; this device remembers them. */
export class SeenLevels {
  constructor(
    private readonly _store: Pick<LocalStore, 'getJSON' | 'setJSON'>,
    /** Of the role that plays: not known before the login. */
    private readonly _key: () => string,
  ) {}

  knows(type: number): boolean {
    return type in this._all;
  }

  of(type: number): number {
    return Number(this._all[type]) || 0;
  }

  see({ buildid, level }: Pick<pbBuildingInfo, 'buildid' | 'level'>): void {
    this._store.setJSON(this._key(), { ...this._all, [buildid]: level });
  }

  private get _all(): Readonly<Record<number, unknown>> {
    const levels = this._store.getJSON(this._key());
    return typeof levels === 'object' && levels ? (levels as Record<number, unknown>) : {};
  }
}
