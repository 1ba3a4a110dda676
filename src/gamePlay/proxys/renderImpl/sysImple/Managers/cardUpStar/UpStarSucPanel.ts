/*
 * Presents a finished rise by comparing the hero's templates before and after. showPanel keeps the
 * card with both ids and opens the panel; showRise looks the templates up, fills the two sides and
 * hands stars, attribute changes and skill changes to the base class. If a template can't be
 * found, it reports that and returns null instead.
 */
import type { Card } from '#game';
import { CardTool, CardTpl, NetUtils, RisenPanel } from '#game';
import { shengxingchenggongUI } from '#views';
import { levelCapOf } from './levelCap';
import { attrChanges, skillChanges } from './starChanges';

interface Risen {
  /** The form before, and after. */
  readonly tpl: { readonly id: number; readonly newID: number };
  readonly card: Card;
}

/** A hero has another star: its new form, and what has grown. */
export class UpStarSucPanel extends RisenPanel<shengxingchenggongUI> {
  private _info: Risen | null = null;

  constructor() {
    super(shengxingchenggongUI);
  }

  showPanel(info: Partial<Risen>): void {
    const { card, tpl } = info;
    // Incomplete info opens nothing and leaves the last result as it was.
    if (!card || !tpl) return;
    this._info = { card, tpl };
    this.openMe();
  }

  protected override initPanel(): void {
    super.initPanel();
    // The hero's own page adds its gear and all else.
    this._ui.listAttr.onRender(this, ({ nodes: { labName } }) => {
      // Extends the text already in the label, so that must be written before this handler runs.
      labName.text = `基础${labName.text}`;
    });
  }

  protected showRise() {
    const { _info, _ui } = this;
    if (!_info) return null;
    const { card, tpl } = _info;
    const [before, after] = [tpl.id, tpl.newID].map((id) => CardTpl.queryByID(id));
    if (!before || !after) {
      reportMissing(before, after, card);
      return null;
    }
    _ui.cardOld.dataSource = CardTool.getNewCard(before.id);
    _ui.cardNew.dataSource = CardTool.getNewCard(after.id);
    _ui.labLev1.text = `${levelCapOf(before.star)}`;
    _ui.labLev2.text = `${levelCapOf(after.star)}`;
    _ui.oldStar.text = CardTool.getStarStr(before.star) || '0';
    _ui.newStar.text = CardTool.getStarStr(after.star) || '0';
    // Both sides use the card's present level and insqua, so the differences come from the form
    // alone.
    const grown = { lev: card.Level, insqua: card.Insqua };
    return {
      stars: after.star,
      attrs: attrChanges(CardTool.getBaseAttr(grown, before), CardTool.getBaseAttr(grown, after)),
      skills: skillChanges(before, after),
    };
  }
}

/**
 * Names each side that is missing, so one report can carry both lines.
 */
function reportMissing(before: CardTpl | null, after: CardTpl | null, card: Card): void {
  const lines = [
    'UpStarSucPanel.renderAttr 错误日志:',
    ...(before ? [] : ['tplOld is null']),
    ...(after ? [] : ['tplNew is null']),
    `[card.CardId]${card.CardID}`,
    `[card.OnlyID]${card.OnlyID}`,
    `[card.Level]${card.Level}`,
  ];
  NetUtils.submitErrorInfo(lines.join('\n'));
  NetUtils.submitErrorImage('CardTool.getBaseAttr参数tpl is null问题');
}
