/*
 * Draws one suggested thing to wear: its icon and name, two lines of attribute changes against
 * what is worn now, the difference in combat power, and a button. Assigning the data source fills
 * the nodes, and a tap on the button that shows calls `put` of that same choice. `showName` is
 * exported as a plain function, so a name can be drawn without a row.
 */
import type { Label, PointerInput } from '#engine';
import { Box } from '#engine';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import type { TextName } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { QualityType } from '#src/gamePlay/proxys/logicImpl/types/QualityType';
import { TipsWrapper } from '../../tips/TipsWrapper';
import type { Wearable } from './Wearable';
import { changesOf, moreWords, toneOf } from './wornChanges';

/** Something to wear instead of what is worn now. */
export interface Choice {
  readonly thing: Wearable;
  readonly worn: Wearable | null;
  /** Of combat power. */
  readonly more: number;
  readonly isBest: boolean;
  put(): void;
}

const LINES = [0, 1] as const;

/** What would change with it, and the button that makes it so. */
export class WornRow extends Box<Choice> {
  override set dataSource(choice: Choice) {
    super.dataSource = choice;
    if (!choice) return;
    const { isBest, more: power, thing, worn } = choice;
    const icon = this.nodes.ctn;
    icon.dataSource = thing.item;
    // As it would be explained in the bag, with all that can be done with it there.
    icon.isFun = true;
    // With nothing worn the comparison is against an empty list, so the full value of an attribute
    // counts as gain.
    const changes = changesOf(thing.attrs, worn?.attrs ?? []);
    const swap = { changes, power };
    icon.clickFunc(() => (thing.explain ? thing.explain(swap) : TipsWrapper.getMe().showSwap(icon.info, swap)));
    showName(this.nodes.labName, thing);
    for (const i of LINES) {
      const change = changes[i];
      const isNote = !change && i === changes.length && !!thing.note;
      this._text(`name${i}`, change ? AttrType.toName(change.type) : '');
      this._text(`value${i}`, change ? AttrType.toStr(change.type, change.value) : '');
      this._text(`more${i}`, change ? moreWords(change) : '').color = toneOf(change?.more ?? 0);
      this._text(`note${i}`, isNote ? thing.note : '');
    }
    // Rounded before the checks, so that a difference of 0.4 shows neither an arrow nor a number.
    const more = Math.round(power);
    this.nodes.up.visible = more > 0;
    this.nodes.down.visible = more < 0;
    this._text('power', more ? groupDigits(Math.abs(more)) : '').color = toneOf(more);
    this.nodes.best.visible = isBest;
    this.nodes.btnBest.visible = isBest;
    this.nodes.btnPut.visible = !isBest;
  }
  override get dataSource(): Choice {
    return super.dataSource as Choice;
  }

  override onTap({ target }: PointerInput): void {
    if (target === this.nodes.btnBest || target === this.nodes.btnPut) this.dataSource.put();
  }

  private _text(name: TextName<WornRow['nodes']>, text: string): Label {
    return Object.assign(this.nodes[name], { text });
  }
}

/** In the colour of its quality, on parchment. */
export function showName(label: Label, { item }: Wearable): void {
  // The template is read with a shallow copy, so fields set on that don't end up in the thing's
  // own item.
  const { baseInfo } = item.baseInfo ? item : readItemTemplate({ ...item });
  label.text = baseInfo?.name ?? '';
  label.color = QualityType.getDeepColor(baseInfo?.quality ?? 0);
}
