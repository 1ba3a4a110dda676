/*
 * Fills a tip with combat power, base attributes and other attributes, and hides the sections that
 * have nothing to show. `isBase` splits the list, so a pair lands in just one of the two.
 */
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { shuxing1UI } from '#views';
import { TipsBase } from '../tips/TipsBase';
import { isBase, powerOf } from './attrTips';

interface Attrs {
  readonly attr?: readonly AttrPair[];
  /** Shows `labDescText`. */
  readonly labDesc?: boolean;
  /**
   * Set even while `labDesc` is false, but its box stays hidden then.
   */
  readonly labDescText?: string;
}

/** Further attributes scroll. */
const MOST_ROWS = 12;

/** Lists attributes with their combat power. */
export class AttrTip extends TipsBase<shuxing1UI, Attrs> {
  constructor() {
    super(shuxing1UI);
  }

  protected override renderInfo(): void {
    const { attr, labDesc = false, labDescText = '' } = this._info;
    const { boxBase, boxDesc, boxNone, boxOther, labCP, listAttr, listBaseAttr } = this._ui;
    const list = AttrType.getRoundAttrs(attr ?? []);
    // Power is summed from the attributes as given, not from the list prepared for display.
    // Without `attr` the label keeps its former text.
    if (attr) labCP.text = powerOf(attr);
    listBaseAttr.array = list.filter(isBase);
    listAttr.array = list.filter((pair) => !isBase(pair));
    boxBase.visible = listBaseAttr.array.length > 0;
    boxOther.visible = listAttr.array.length > 0;
    boxNone.visible = list.length === 0;
    boxDesc.visible = labDesc;
    this._ui.labDesc.text = labDescText;
    this.fit(listBaseAttr);
    this.fit(listAttr, MOST_ROWS);
  }
}
