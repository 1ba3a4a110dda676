/*
 * Shows one tuned card in a dialog that grows with its attribute list. `showCard` stores the card
 * and opens the panel, and `afterOpen` then fills everything from that card and its tier. A tap on
 * `btnAttr` switches between the short and the full list and redraws only the attributes.
 */
import type { PointerInput } from '#engine';
import { AttrType, CardJob, ManagerBase, StrTools, Texts, UIStage } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { zhengba8UI } from '#views';
import type { TunedCard } from './TunedCard';

/**
 * Attribute types that stay in sight while the list is collapsed.
 */
const SHORT: readonly number[] = [2, 3, 1, 8];
const ROW = 42;
/** Of the dialog without the attributes, and of those in sight. */
const AROUND = 540;
/**
 * Cap on what the attribute box adds to the dialog's height, however many rows there are.
 */
const MOST = 260;

/** A lent hero, as the arena tunes it. */
export class ZhuwangCardInfo extends ManagerBase<zhengba8UI> {
  private _card: TunedCard | null = null;
  private _showsAll = false;

  constructor() {
    super(zhengba8UI);
  }

  showCard(card: TunedCard): void {
    this._card = card;
    // Each showing starts collapsed; this is set before opening because `afterOpen` reads it.
    this._showsAll = false;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { _card: card, _ui } = this;
    if (!card) return;
    const { tier } = card;
    _ui.imgHead.canOperate = false;
    _ui.imgHead.dataSource = { dwBaseId: 0, dwCount: 1, card };
    _ui.labName.text = card.Name;
    _ui.labLev.text = StrTools.getLocalText(Texts.LEVEL, [card.Level]);
    _ui.labType.text = CardJob.getName(card.job);
    _ui.labGrade.text = StrTools.getLocalText(Texts.RANK, [card.Insqua]);
    _ui.labCP.text = groupDigits(card.Cp);
    _ui.listStar.Star = card.Star;
    _ui.listSkill.array = card.showSkills.flatMap(({ act, baseInfo }) => (baseInfo ? [{ act, baseInfo }] : []));
    _ui.listJewel.array = [
      { name: '异宝', level: tier.jewelLev },
      { name: '仙器', level: tier.fairyLev },
      { name: '铭文', level: tier.fuwenSkillLev },
      { name: '宗门技', level: tier.guildCGSkillLev },
    ];
    this._renderAttrs(card);
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target !== this._ui.btnAttr || !this._card) return;
    this._showsAll = !this._showsAll;
    this._renderAttrs(this._card);
  }

  private _renderAttrs({ Attrs }: TunedCard): void {
    const { boxAttr, btnAttr, listAttr } = this._ui;
    // The short list goes by type alone and keeps zero values; the full list takes any type but
    // drops values that are not above zero.
    const shown = AttrType.getRoundAttrs([...Attrs]).filter(({ type, value }) =>
      this._showsAll ? value > 0 : SHORT.includes(type),
    );
    listAttr.array = [...shown];
    // Two attributes share a row: 5 of them need 3 rows, so 126.
    listAttr.height = ROW * Math.ceil(shown.length / 2);
    boxAttr.height = listAttr.y + listAttr.height;
    this._ui.height = AROUND + Math.min(MOST, boxAttr.height);
    btnAttr.label = this._showsAll ? '收起' : '全部';
  }
}
