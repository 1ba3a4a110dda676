import { localStore, timer } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { single } from '#src/kelto/framework/single';
import { dotName, dotNumber } from './RDType';
import { RedDots } from './RedDots';

/** Ms in which features work out anew what they offer, after the login and at other times. */
const LOGIN = 60_000;
const SETTLING = 3000;

/** What the player has looked at behind each door. It calls again only after it was gone for a while. */
export class KnownOffers {
  private _player = '';
  private _since = 0;
  private _known = new Map<number, readonly string[]>();

  has(id: number, offer: string): boolean {
    this._load();
    return this._known.get(id)?.includes(offer) ?? false;
  }

  add(id: number, offers: readonly string[]): void {
    const news = offers.filter((offer) => !this.has(id, offer));
    if (!news.length) return;
    this._known.set(id, [...(this._known.get(id) ?? []), ...news]);
    this._save();
  }

  /** Some offer has gone, or is only worked out anew. */
  changed(): void {
    this._load();
    timer.once(Math.max(SETTLING, this._since + LOGIN - timer.now), this, this._forget);
  }

  private _forget(): void {
    for (const [id, known] of this._known) {
      const { offers } = single(RedDots).of(id);
      const left = known.filter((offer) => offers.includes(offer));
      if (left.length) this._known.set(id, left);
      else this._known.delete(id);
    }
    this._save();
  }

  private _save(): void {
    localStore.setJSON(
      this._key,
      [...this._known].map(([id, offers]) => [dotName(id), offers]),
    );
  }

  private _load(): void {
    const player = `${LoginInfo.loginOnlyID}`;
    if (player === this._player) return;
    this._player = player;
    this._since = timer.now;
    const kept = localStore.getJSON(this._key);
    this._known = new Map((Array.isArray(kept) ? kept : []).map(([name, offers]) => [dotNumber(name), offers]));
    this.changed();
  }

  private get _key(): string {
    return `${this._player}.knownOffers`;
  }
}
