/*
 * Writes a pair into two labels and places the second by the measured width of the first.
 */
import type { Label } from '#engine';
import { Box } from '#engine';

const GAP = 12;

/** A name, and its value right behind it. */
export class NVCell extends Box<{ readonly name: string; readonly value: string | number }> {
  override set dataSource(pair: { readonly name: string; readonly value: string | number }) {
    super.dataSource = pair;
    if (!pair) return;
    const { name, value } = this.nodes as { readonly name: Label; readonly value: Label };
    name.text = pair.name;
    value.text = `${pair.value}`;
    // Comes after name.text is set, since textWidth depends on it: a name at 0 that is 60 wide
    // puts the value at 72.
    value.x = name.x + name.textWidth + GAP;
  }
}
