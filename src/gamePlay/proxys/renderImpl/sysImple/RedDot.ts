import type { Label, Sprite } from '#engine';

interface Shown {
  /** Says how much waits. */
  readonly count?: Label;
  /** Stands at a door, which calls only with news. */
  readonly isDoor?: boolean;
}

/** One red dot: who says that something is there, and the images that show it. */
export class RedDot {
  /** Who has something to claim, with the count they give. */
  readonly waits = new Map<object, string>();
  /** Who has something to do or to buy, and what. */
  readonly invites = new Map<object, readonly string[]>();
  readonly images = new Map<Sprite, Shown>();
  /** Dots that are on whenever this one is, as long as there is a way from there. */
  readonly leads = new Map<number, () => boolean>();

  get isOn(): boolean {
    return this.waits.size + this.invites.size > 0;
  }

  get offers(): readonly string[] {
    return [...this.invites.values()].flat();
  }

  get count(): string {
    return [...this.waits.values()].find(Boolean) ?? '';
  }
}
