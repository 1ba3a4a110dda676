import { Box, Label } from '#engine';
import type { ResultLine } from '#game';

/** An entry with its points. */
export class EntryCell extends Box<ResultLine> {
  override set dataSource(line: ResultLine) {
    super.dataSource = line;
    if (!line) return;
    this.getChildByName('name', Label)!.text = line.name;
    this.getChildByName('words', Label)!.text = line.words;
  }
}
