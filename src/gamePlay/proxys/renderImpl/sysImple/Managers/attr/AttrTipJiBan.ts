/*
 * Fills a tip with combat power, base attributes and the bond skills of a hero's partners.
 * Partners come as ids, are looked up through `CardTool`, and are then handed as cards to the
 * skill list.
 */
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { shuxing2UI } from '#views';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { TipsBase } from '../tips/TipsBase';
import { isBase, powerOf } from './attrTips';

interface Bonds {
  readonly attr?: readonly AttrPair[];
  /** With its partners, by their own ids. */
  readonly card: { readonly sisCards: readonly { readonly BagId: number }[] };
}

/** Further skills scroll. */
const MOST_ROWS = 3;

/** What a hero has of its partners: base attributes, and their bond skills. */
export class AttrTipJiBan extends TipsBase<shuxing2UI, Bonds> {
  constructor() {
    super(shuxing2UI);
  }

  protected override renderInfo(): void {
    const { attr, card } = this._info;
    const { boxBase, boxNone, boxSkills, labCP, listAttr, listBaseAttr } = this._ui;
    if (attr) labCP.text = powerOf(attr);
    // Other attributes aren't listed here, though they count towards the power above.
    listBaseAttr.array = AttrType.getRoundAttrs(attr ?? []).filter(isBase);
    // A partner drops out when no card is found for its id, or when its skill is empty or "0".
    listAttr.array = card.sisCards
      .map(({ BagId }) => CardTool.getCard(BagId))
      .filter((partner): partner is Card => !!partner?.Tpl.jibanSkill && partner.Tpl.jibanSkill !== '0');
    boxBase.visible = listBaseAttr.array.length > 0;
    boxSkills.visible = listAttr.array.length > 0;
    // Speaks of skills alone, so it can show beneath a filled list of base attributes.
    boxNone.visible = !boxSkills.visible;
    this.fit(listBaseAttr);
    this.fit(listAttr, MOST_ROWS);
  }
}
