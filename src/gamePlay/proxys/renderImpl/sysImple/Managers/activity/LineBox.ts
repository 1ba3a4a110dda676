import { Box } from '#engine';

/** A line of rich text in a list. */
export class LineBox extends Box<string> {
  override set dataSource(line: string) {
    super.dataSource = line;
    if (line) this.nodes.line.innerHTML = line;
  }
}
