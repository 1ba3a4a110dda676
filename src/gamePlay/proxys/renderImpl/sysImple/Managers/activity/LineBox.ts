import { Box, RichText } from '#engine';

/** A line of rich text in a list. */
export class LineBox extends Box<string> {
  override set dataSource(line: string) {
    super.dataSource = line;
    if (line) this.getChildByName('line', RichText)!.innerHTML = line;
  }
}
