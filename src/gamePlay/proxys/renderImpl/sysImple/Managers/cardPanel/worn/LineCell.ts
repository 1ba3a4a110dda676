import { Box } from '#engine';
import type { ResultLine } from './ResultRow';

const PALE = 0.4;

/** A line of what a thing gives: an attribute, an entry. */
export class LineCell extends Box<ResultLine> {
  private _plain = '';

  override set dataSource(line: ResultLine) {
    super.dataSource = line;
    if (!line) return;
    this.nodes.name.text = line.name;
    const words = this.nodes.words;
    this._plain ||= words.color;
    Object.assign(words, { text: line.words, color: line.tone ?? this._plain });
    this.alpha = line.isIdle ? PALE : 1;
  }
}
