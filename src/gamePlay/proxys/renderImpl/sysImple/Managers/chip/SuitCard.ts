import { Box } from '#engine';

/** How many pieces of a suit a hero has, and how many the next row takes. */
interface SuitCount {
  readonly id: number;
  readonly name: string;
  readonly count: number;
  readonly next: number;
  /** A row is reached. */
  readonly isOn: boolean;
  explain(): void;
}

export class SuitCard extends Box<SuitCount> {
  override get dataSource(): SuitCount | null {
    return super.dataSource;
  }
  override set dataSource(suit: SuitCount | null) {
    super.dataSource = suit;
    if (!suit) return;
    this.nodes.name.text = suit.name;
    this.nodes.count.text = `${Math.min(suit.count, suit.next)}/${suit.next}`;
    this.nodes.on.visible = suit.isOn;
  }

  /** A piece of it hangs over the shelf. */
  set isLit(on: boolean) {
    this.nodes.lit.visible = on;
  }

  override onTap(): void {
    this.dataSource?.explain();
  }
}
