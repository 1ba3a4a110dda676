/*
 * Fills a tip about one piece of gear section by section, and offers buttons that send a request
 * or lead to another panel. `openTips` stores its flags before opening, because the rendering
 * reads them. `renderInfo` fills attributes, suit, gem and echoes in turn, and `refreshBtn`
 * decides the buttons at the end. The wearer is looked up by the id of the gear whenever it is
 * needed, and decides power, echoes and buttons. Managers are reached through `neighbours` and may
 * be absent, so each use has a fallback.
 */
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { daojutips8UI } from '#views';
import { RDBinder } from '../../RDBinder';
import { reach } from '../../reach';
import { SysRef } from '../../SysRef';
import { CardTool } from '../card/cardBase/CardTool';
import { CardPanel } from '../cardPanel/CardPanel';
import { EquipMarkTpl } from '../equip/EquipMarkTpl';
import { inlaidGemOf } from '../grid/gearMarks';
import { ItemTool } from '../item/ItemTool';
import { EquipBackTip } from './EquipBackTip';
import type { Gear } from './gearNeighbours';
import { neighbours } from './gearNeighbours';
import { attrLine, gemAttrLines, gemSkillOf, showGemSkill } from './gemSection';
import { tips } from './neighbours';
import { SkillTips } from './SkillTips';
import { TipsBase } from './TipsBase';
import { onInk, showHead } from './tipHead';

const ATTRS = 2457; // 基础属性
const SET_GEM = 2458; // 镶嵌
const INLAY = 39;
const CAN_INLAY_DOT = 221;
const BETTER_DOT = 233;
const REVERT = 2;
const REACHED = '#3BBF98';
const POWER = 62242010; // 评分
/** Who wears what lies in the bag. */
const NOBODY = -1;

/** Explains a piece of gear, in the bag or on a hero, and offers what can be done with it there. */
export class EquipTip extends TipsBase<daojutips8UI, Gear> {
  protected _showBtn = true;
  protected _openByBag = true;
  protected _isEquip = false;
  protected _cardid = 0;

  constructor() {
    super(daojutips8UI);
  }

  /** `cardid` is the hero that wears it. */
  openTips(info: Gear, showBtn = true, openByBag = true, isEquip = false, cardid = 0): void {
    // While the mark panel is open the tip only informs, whatever the caller asks for.
    this._showBtn = showBtn && !neighbours.equipMarkManager?.isOpen;
    this._openByBag = openByBag;
    this._isEquip = isEquip;
    this._cardid = cardid;
    this.open(info, null);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.labAttrTitle.text = StrTools.getLocalText(ATTRS);
    _ui.btnOn.visible = false;
    _ui.btnCom.label = StrTools.getLocalText(SET_GEM);
    RDBinder.bindRD(_ui.imgTipInlay, CAN_INLAY_DOT);
    RDBinder.bindRD(_ui.imgGenHuan, BETTER_DOT);
    _ui.btnBack.on('click', this, this._askBack);
    // The panel and the gear are read at the tap, not here, since the same tip shows one piece
    // after another.
    _ui.btnSell.on('click', this, () => this._leadTo(tips.itemSellPanel, (panel) => panel.open4Sell([this._info])));
    _ui.btnChange.on('click', this, this._showOthers);
    _ui.btnCom.on('click', this, this._showGems);
    _ui.btnInlay.on('click', this, this._showGems);
    _ui.btnOff.on('click', this, this._takeOffGear);
    _ui.btnOn.on('click', this, this._putOn);
    _ui.imgSkill.on('click', this, this._explainSkill);
    _ui.btnAwake.on('click', this, () => this._leadTo(neighbours.equipAwakeMan, (panel) => panel.open(this._info)));
    _ui.btnMark.on('click', this, () =>
      this._leadTo(neighbours.equipMarkManager, (panel) => panel.openTip(this._info, this._cardid)),
    );
  }

  protected override renderInfo(): void {
    const { _info: item, _ui } = this;
    const { baseInfo, equipInfo } = item;
    showHead(_ui, item);
    // Affixes count along with the attributes of the gear itself.
    const attrs = AttrType.addAttrs(equipInfo?.attrs ?? [], affixes(item), true);
    _ui.labCp.text = `${StrTools.getLocalText(POWER)} ${groupDigits(this._power)}`;
    _ui.listAttr.array = AttrType.filterAttrName(attrs).map((attr) => attrLine(attr));
    this.fit(_ui.listAttr);
    _ui.labDesc.innerHTML = onInk(baseInfo.desc);
    this.fit(_ui.labDesc);
    this._renderSuit();
    this.renderGem();
    this.renderEcho();
    this.refreshBtn();
  }

  /** What its wearer has of it is green. */
  private _renderSuit(): void {
    const { _info: item, _ui } = this;
    // Without the manager or a suit there are no stages, and the box is hidden together with the
    // title built from the first of them.
    const stages = neighbours.cardEquipManager?.getSuit(item) ?? [];
    _ui.boxSuit.visible = stages.length > 0;
    _ui.labSuit.text = `${stages[0]?.row.name}套装`;
    _ui.listSuit.array = stages.map(({ isReached, row: { attrs, desc } }) => {
      const gains = attrs.map(({ type, value }) => `${AttrType.toName(type, false)} +${AttrType.toStr(type, value)}`);
      return { labAttr: desc, markAttr: onInk(isReached ? `{c:${REACHED} ${gains.join('  ')}}` : gains.join('  ')) };
    });
    this.fit(_ui.listSuit);
  }

  protected renderGem(): void {
    const { _info: item, _ui } = this;
    const gem = inlaidGemOf(item);
    // No gem gives null here, too. The boxes below compare with null, so both lookups must answer
    // null, not undefined, when there is nothing.
    const skill = gem && gemSkillOf(gem);
    _ui.labGemName.text = gem?.name ?? '';
    _ui.listGem.array = gem ? gemAttrLines(gem) : [];
    _ui.boxGem.visible = gem !== null;
    _ui.boxGemSkill.visible = skill !== null;
    if (skill) showGemSkill(_ui, skill);
    _ui.listGemUp.array = gem?.upAttr.map((attr) => attrLine(attr)) ?? [];
    _ui.boxGemUp.visible = _ui.listGemUp.array.length > 0;
    this.fit(_ui.listGem);
    this.fit(_ui.listGemUp);
  }

  /** Entries of the gear, and what they give together with the rest that the hero wears. */
  protected renderEcho(): void {
    const { _ui } = this;
    const { markInfo } = this._info;
    // A dictionary that comes with the gear wins over the one worked out from its wearer. With
    // neither, the entries of this piece count alone.
    const echoDict = this._info.echoDict ?? this._wornEcho;
    const entries = (markInfo?.entry_attr ?? []).map(
      ({ attrvalue, type, typevalue, value }) => [type ?? typevalue ?? 0, value ?? attrvalue ?? 0] as const,
    );
    _ui.listEntry.array = entries.map(([id, points]) => ({ labAttr: EquipMarkTpl.nameOf(id), markAttr: `+${points}` }));
    // Keys of an object are strings, so the ids are turned back into numbers for the lookup.
    const together = echoDict ? Object.entries(echoDict).map(([id, points]) => [Number(id), points] as const) : entries;
    _ui.listEcho.array = together.flatMap(([id, points]) => {
      // Ids for which the points yield no row are left out of the list.
      const row = EquipMarkTpl.getByCondition(id, points);
      return row ? [{ labAttr: row.name, markAttr: onInk(row.desc, 18) }] : [];
    });
    for (const [box, list] of [
      [_ui.boxEntry, _ui.listEntry],
      [_ui.boxEcho, _ui.listEcho],
    ] as const) {
      box.visible = list.array.length > 0;
      this.fit(list);
    }
  }

  /** As the lists of gear tell it. */
  private get _power(): number {
    // The hero is 0 for gear that nobody wears, and otherwise the `CardID` of the wearer. If the
    // manager is absent or gives no power, it is worked out from the gear alone.
    const { _info: item, _wearer: wearer } = this;
    const hero = wearer === NOBODY ? 0 : CardTool.getCard(wearer)?.CardID;
    return neighbours.cardEquipManager?.getEquipCP(item, hero) ?? AttrType.getEquipCP(item);
  }

  private get _wearer(): number {
    // Gear without an id, which the player does not hold, has no wearer. The result may differ
    // from `_cardid`, which is only what the caller passed.
    const id = idOf(this._info);
    return id ? (neighbours.cardEquipManager?.getOnlyidByEquipId(id) ?? NOBODY) : NOBODY;
  }

  /** Of all gear of the hero that wears it. */
  private get _wornEcho(): Readonly<Record<number, number>> | null {
    const { _wearer: wearer } = this;
    return wearer === NOBODY ? null : CardTool.getAwakeEchoDictionary(wearer);
  }

  protected refreshBtn(): void {
    const { _info: item, _openByBag: isInBag, _showBtn, _ui } = this;
    const { equipAwakeMan, equipMarkManager } = neighbours;
    const canInlay = !!item.equipInfo?.inlayGem;
    // Results and the like only show what lies in the bag.
    const isWorn = !isInBag && this._wearer !== NOBODY;
    // The keys must be names of nodes, as the loop below sets them by name. `isWorn` excludes the
    // bag, so the buttons for selling and for taking off are not shown together.
    const shown = {
      btnCom: isInBag && canInlay,
      btnSell: isInBag && item.baseInfo.sellPrice !== '',
      btnOff: isWorn,
      btnChange: isWorn,
      btnInlay: isWorn && canInlay,
      btnAwake: equipAwakeMan?.canAwake(item.dwBaseId) ?? false,
      btnMark: equipMarkManager?.canOpen(item, false) ?? false,
      btnBack: !!item.equipInfo?.awakeBeboreEquip,
    };
    for (const [name, visible] of Object.entries(shown)) _ui[name as keyof typeof shown].visible = visible;
    _ui.imgTipMark.visible = equipMarkManager?.checkTipEquip(item) ?? false;
    // For gear that is not worn this dot is left as it was.
    if (isWorn) RDBinder.invite(this, CAN_INLAY_DOT, canInlay && !!neighbours.cardGem?.checkEquipCanWearGem(item));
    // Gear without an id, or outside the bag and worn by nobody, offers nothing, even where
    // `btnAwake` or `btnMark` was made visible above. The box is hidden as well when no button is
    // left to show.
    _ui.boxOper.visible = _showBtn && !!idOf(item) && (isInBag || isWorn) && Object.values(shown).includes(true);
  }

  /**
   * If the panel cannot be reached, the tip stays open. Otherwise the panel is opened first, while
   * the tip still holds its gear, and then the tip closes.
   */
  private _leadTo<T>(panel: T | undefined, open: (panel: T) => void): void {
    const there = reach(panel);
    if (!there) return;
    open(there);
    this.closeMe();
  }

  private _showOthers(): void {
    const { _cardid: cardid, _info: equip } = this;
    this._leadTo(tips.equiplistPanel, (panel) => panel.open({ index: equip.equipInfo?.index ?? 0, equip, cardid }));
  }

  private _showGems(): void {
    // The tip stays open behind the gems, unlike with `_leadTo`.
    if (SysRef.funcopenManager.panelCanOpen(INLAY)) reach(tips.gemBagDerive)?.showMe(this._info);
  }

  private _explainSkill(): void {
    const gem = inlaidGemOf(this._info);
    const skill = gem && gemSkillOf(gem);
    if (skill) SkillTips.getMe().open({ baseInfo: skill, act: true });
  }

  private _putOn(): void {
    // The gear goes to the hero that the card panel shows at this moment, not to `_cardid`.
    this.sendRpcNotice('3.6', { i64WearId: this._info.i64ItemID, cardonlyid: heroShown() });
    this.closeMe();
  }

  private _takeOffGear(): void {
    this.sendRpcNotice('3.7', { itemid: this._info.i64ItemID, cardonlyid: heroShown() });
    this.closeMe();
  }

  private _askBack(): void {
    // Both are taken before the question, so that the answer concerns the gear that was asked
    // about, even if the tip shows another by then.
    const { _info: item, _openByBag } = this;
    EquipBackTip.getMe().showPanel(item, () => {
      // Gear opened from the bag belongs to no hero, which the request tells by 0.
      const cardonlyid = _openByBag ? 0 : heroShown();
      this.sendRpcNotice('2.214', { cardonlyid, itemonlyid: idOf(item), object: 0, operate: REVERT });
      this.closeMe();
    });
  }
}

const heroShown = (): number => CardPanel.getMe().currID;
/**
 * `i64ItemID` comes first, and `i64Id` stands in when it is 0 or missing. Callers treat an id of 0
 * as none.
 */
const idOf = ({ i64Id, i64ItemID }: Gear) => i64ItemID || i64Id;

/**
 * Turns the affix sums, keyed by type, into the pairs that `addAttrs` takes: key "4" with 30
 * becomes type 4, value 30.
 */
function affixes(item: Gear): AttrPair[] {
  const sums = Object.entries(ItemTool.getAffixAttrD(item));
  return sums.map(([type, value]) => ({ type: Number(type), value }));
}
