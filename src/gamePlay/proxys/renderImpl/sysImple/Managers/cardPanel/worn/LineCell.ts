import { Box, Label } from '#engine';
import type { ResultLine } from './ResultRow';

const PALE = 0.4;

/** A line of what a thing gives: an attribute, an entry. */
export class LineCell extends Box<ResultLine> {
  override set dataSource(line: ResultLine) {
    super.dataSource = line;
    if (!line) return;
    this.getChildByName('name', Label)!.text = line.name;
    this.getChildByName('words', Label)!.text = line.words;
    this.alpha = line.isIdle ? PALE : 1;
  }
}
