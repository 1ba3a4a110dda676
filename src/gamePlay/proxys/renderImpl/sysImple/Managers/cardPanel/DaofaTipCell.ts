/*
 * Draws one star level of a dao art, coloured by how it compares with the star the player has
 * reached. The line brings the text, while the player's progress is read from neighbours.zhujue
 * when dataSource is set, so a cell must be given its data again to show new progress.
 */
import { Box } from '#engine';
import { formatHTML, replaceAllColors } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import { neighbours } from './neighbours';

/** A star of a dao art, and what it does there. */
export interface DaofaLine {
  /** -1 is the art itself, 0 its first star. */
  readonly star: number;
  /** Its present star. */
  readonly now: boolean;
  readonly effDesc: string;
  readonly sign: number;
  /** Below the line. */
  readonly space: number;
  readonly name?: string;
  readonly resID?: string;
}

const STARS = 5;
const AHEAD = '#969696';
const NOW = '#3BBF98';
const PASSED = '#242424';
const FOOT = 14;

export class DaofaTipCell extends Box<DaofaLine> {
  override get dataSource(): DaofaLine | null {
    return super.dataSource;
  }
  override set dataSource(line: DaofaLine | null) {
    super.dataSource = line;
    if (!line) return;
    // Without a record the art counts as not active, which greys the text and hides the mark for
    // the present star.
    const { act = false, star = 0 } = neighbours.zhujue?._daofaInfo[line.sign] ?? {};
    const show = (name: keyof DaofaTipCell['nodes'], on: boolean): void => {
      const node = this.nodes[name];
      if (node) node.visible = on;
    };
    // Star 0 lights one icon and star 4 all five; -1 lights none.
    for (let i = 0; i < STARS; i++) show(`star${i as 0}`, line.star >= i);
    show('now', act && line.now);
    const color = act ? colourOf(line.star + 1, star) : AHEAD;
    const title = this.nodes.title;
    title.innerHTML = formatHTML(replaceAllColors(line.effDesc, color), color);
    const end = title.y + title.textHeight;
    this.height = end + line.space;
    const ground = this.nodes.imgBg;
    if (ground) ground.height = end + FOOT;
  }
}

const colourOf = (star: number, now: number): string => (star < now ? PASSED : star === now ? NOW : AHEAD);
