import { Box } from '#engine';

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
    const { boxDesc, boxName } = this.nodes;
    boxName.visible = isTitle;
    boxDesc.visible = !isTitle;
    if (isTitle) boxName.nodes.labHtmlTitle.innerHTML = desc;
    else {
      boxDesc.nodes.labHtmlName.innerHTML = titleName;
      const { imgLine: line, labHtmlDesc: text } = boxDesc.nodes;
      text.innerHTML = desc;
      text.y = titleName ? BELOW_NAME : TOP;
      line.visible = !buYaoLine;
      line.y = text.y + text.textHeight + ROOM;
      boxDesc.height = buYaoLine ? line.y : line.y + line.height;
    }
    const shown = isTitle ? boxName : boxDesc;
    row.height = this.height = shown.y + shown.height;
  }
}
