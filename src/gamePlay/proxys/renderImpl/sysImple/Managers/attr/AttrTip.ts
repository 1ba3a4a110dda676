import { shuxing1UI } from '#views';
import { UITools } from '../../../../../../game/orv/render/sysTools/utils/UITools';
import { AttrType } from '../../../../logicImpl/types/AttrType';
import type { AttrPair } from '../../../../logicImpl/types/attr/AttrPair';
import { ColumnTip } from '../tips/ColumnTip';

interface Attrs {
  readonly attr?: readonly AttrPair[];
  /** Shows `labDescText`. */
  readonly labDesc?: boolean;
  readonly labDescText?: string;
}

/** Room for the attributes that heroes don't start with. */
const MAX_HEIGHT = 420;

/** Lists attributes with their combat power. */
export class AttrTip extends ColumnTip<shuxing1UI, Attrs> {
  constructor() {
    super(shuxing1UI, null, null, false);
  }

  protected override renderInfo(): void {
    const { attr, labDesc = false, labDescText = '' } = this._info;
    const { _ui } = this;
    const isBase = ({ type }: AttrPair): boolean => AttrType.BASE_ATTRS.includes(type);
    const list = AttrType.getRoundAttrs(attr ?? []);
    if (attr)
      _ui.labCP.text = `${Math.round(attr.reduce((sum, { type, value }) => sum + AttrType.toCP(type, value), 0))}`;
    _ui.listBaseAttr.array = list.filter(isBase);
    _ui.listAttr.array = list.filter((pair) => !isBase(pair));
    for (const [title, shown] of [
      [_ui.labBase, _ui.listBaseAttr],
      [_ui.labOther, _ui.listAttr],
    ] as const) {
      title.visible = shown.visible = shown.array.length > 0;
      UITools.shrinkList(shown, true, 0, MAX_HEIGHT);
    }
    _ui.labNone.visible = list.length === 0;
    _ui.labDesc.visible = labDesc;
    _ui.labDesc.text = labDescText;
  }
}
