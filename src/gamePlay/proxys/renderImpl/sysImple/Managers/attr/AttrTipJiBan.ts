import { shuxing2UI } from '#views';
import { AttrType } from '../../../../logicImpl/types/AttrType';
import type { AttrPair } from '../../../../logicImpl/types/attr/AttrPair';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { ColumnTip } from '../tips/ColumnTip';

interface Bonds {
  readonly attr?: readonly AttrPair[];
  /** With its partners, by their own ids. */
  readonly card: { readonly sisCards: readonly { readonly BagId: number }[] };
}

/** What a hero has of its partners: base attributes, and their bond skills. */
export class AttrTipJiBan extends ColumnTip<shuxing2UI, Bonds> {
  constructor() {
    super(shuxing2UI, null, null, false);
  }

  protected override renderInfo(): void {
    const { attr, card } = this._info;
    const { _ui } = this;
    if (attr)
      _ui.labCP.text = `${Math.round(attr.reduce((sum, { type, value }) => sum + AttrType.toCP(type, value), 0))}`;
    _ui.listBaseAttr.array = AttrType.getRoundAttrs(attr ?? []).filter(({ type }) =>
      AttrType.BASE_ATTRS.includes(type),
    );
    _ui.listAttr.array = card.sisCards
      .map(({ BagId }) => CardTool.getCard(BagId))
      .filter((partner): partner is Card => !!partner?.Tpl.jibanSkill);
    _ui.labNone.visible = _ui.listAttr.array.length === 0;
    _ui.listAttr.visible = !_ui.labNone.visible;
  }
}
