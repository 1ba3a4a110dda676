import { Box } from '#engine';
import { AttrType, YYBling } from '#game';

export interface AttrLine {
  readonly type: number;
  readonly value: number;
  /** 0 is none. */
  readonly nextValue?: number;
  /** Shows only the first two characters of the name. */
  readonly twoWord?: boolean;
  /** Somebody else's: what grows is their own affair. */
  readonly isObserve?: boolean;
  readonly color?: string;
}

const MORE = '#3bbf98';
const LESS = '#d52a29';
const GAP = 5;
/** A value lower than this below the name has a line of its own. */
const SAME_LINE = 10;

/** An attribute, and how it changes next. */
export class ZhenfaAttrCell extends Box<AttrLine> {
  override set dataSource(line: AttrLine | null) {
    super.dataSource = line;
    if (!line) return;
    const { type, value, twoWord, color } = line;
    const name = this.nodes.labName;
    const amount = this.nodes.labAttr;
    const text = `${AttrType.toName(type, false)}:`;
    name.text = twoWord ? text.slice(0, 2) : text;
    amount.text = AttrType.toStr(type, value);
    if (color) amount.color = color;
    if (amount.y - name.y < SAME_LINE) amount.x = name.x + name.shownWidth + GAP;
    this._showChange(line);
  }

  private _showChange({ type, value, nextValue = 0, isObserve }: AttrLine): void {
    const box = this.nodes.boxAddAttr;
    box.visible = nextValue !== 0 && !isObserve;
    if (!box.visible) return;
    YYBling.register(box);
    const grows = nextValue > value;
    const write = (label: 'labArrow' | 'labAddAttr', text: string): void => {
      Object.assign(box.nodes[label], { text, color: grows ? MORE : LESS });
    };
    write('labArrow', grows ? '+' : '-');
    write('labAddAttr', AttrType.toStr(type, Math.abs(nextValue - value)));
  }
}
