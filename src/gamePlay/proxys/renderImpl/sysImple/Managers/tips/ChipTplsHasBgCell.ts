import type { Sprite } from '#engine';
import { Box, RichText } from '#engine';

/** A line of what an antique does: a title, or a text with a name of its own. */
export interface ChipRow {
  readonly isTitle: boolean;
  readonly desc: string;
  readonly titleName?: string;
  /** Without the line below. */
  readonly buYaoLine?: boolean;
  /** The cell tells the list how high it is. */
  height: number;
}

const ROOM = 20;
const TOP = 14;
const BELOW_NAME = 55;

/** As high as its text. */
export class ChipTplsHasBgCell extends Box<ChipRow> {
  override set dataSource(row: ChipRow) {
    super.dataSource = row;
    const { buYaoLine = false, desc, isTitle, titleName = '' } = row;
    const [boxName, boxDesc] = ['boxName', 'boxDesc'].map((name) => this.getChildByName(name)!);
    boxName.visible = isTitle;
    boxDesc.visible = !isTitle;
    if (isTitle) write(boxName, 'labHtmlTitle', desc);
    else {
      write(boxDesc, 'labHtmlName', titleName);
      const text = write(boxDesc, 'labHtmlDesc', desc);
      text.y = titleName ? BELOW_NAME : TOP;
      const line = boxDesc.getChildByName('imgLine')!;
      line.visible = !buYaoLine;
      line.y = text.y + text.textHeight + ROOM;
      boxDesc.height = buYaoLine ? line.y : line.y + line.height;
    }
    const shown = isTitle ? boxName : boxDesc;
    row.height = this.height = shown.y + shown.height;
  }
}

function write(box: Sprite, name: string, markup: string): RichText {
  const text = box.getChildByName(name, RichText)!;
  text.innerHTML = markup;
  return text;
}
