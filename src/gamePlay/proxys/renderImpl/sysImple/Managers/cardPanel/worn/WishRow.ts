import { Box } from '#engine';

/** A line of a rune: what it is now, and what the player wants in its place. */
interface Wish {
  readonly old: string;
  /** '' until it is chosen. */
  readonly wish: string;
  choose(): void;
}

const CHOSEN = '#AD4800';
const OPEN = '#5A5A5A';

export class WishRow extends Box<Wish> {
  override get dataSource(): Wish | null {
    return super.dataSource;
  }
  override set dataSource(entry: Wish | null) {
    super.dataSource = entry;
    if (!entry) return;
    this.nodes.old.text = entry.old;
    const wish = this.nodes.wish;
    wish.text = entry.wish || '请选择';
    wish.color = entry.wish ? CHOSEN : OPEN;
  }

  override onTap(): void {
    this.dataSource?.choose();
  }
}
