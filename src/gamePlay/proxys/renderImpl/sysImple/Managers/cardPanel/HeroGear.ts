/*
 * Draws the four gear slots and the treasure of one hero into the hero panel, and turns taps there
 * into notices or other panels. The hero's OnlyID is kept by show and read by the click handlers
 * later, so a tap acts on the hero drawn last. The treasure has its own path: showJewel remembers
 * the three values it drew and skips equal ones until forget clears them.
 */
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import type { yingxiongxinxiUI } from '#views';
import { reach } from '../../reach';
import { SysRef } from '../../SysRef';
import { AttrTip } from '../attr/AttrTip';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { EquipMarkTpl } from '../equip/EquipMarkTpl';
import { neighbours } from './neighbours';
import { carryGem } from './worn/carryGem';
import { wornBy } from './wornBy';

const SLOTS = [0, 1, 2, 3] as const;
const NOTHING_BETTER = 946; // 没有更好的装备了

/** What the hero wears, and its treasure. */
export class HeroGear {
  /** The treasure as it was last drawn. */
  private _oldEquipJewelId = -1;
  private _oldyibaolv = -1;
  private _oldyibaorank = -1;
  private _onlyId = 0;

  constructor(private readonly _ui: yingxiongxinxiUI) {
    for (const slot of SLOTS) _ui[`boxSlot${slot}`].on('click', this, () => this._lead(slot));
    _ui.boxEquip6.isFun = true;
    // The id is read at the tap, not when the handler is set, so it follows each show.
    _ui.boxEquip6.clickFunc(() => neighbours.jewelTip?.openOwn(this._onlyId));
    _ui.btnDropAll.on('click', this, this._dropAll);
    _ui.btnEchoInfo.on('click', this, this._explainEcho);
  }

  show(card: Card): void {
    const { _ui } = this;
    this._onlyId = card.OnlyID;
    const worn = SLOTS.map((slot) => wornBy(card.OnlyID, slot));
    for (const slot of SLOTS) {
      const box = _ui[`boxEquip${slot}`];
      box.visible = worn[slot] !== null;
      // A tap leads on to its page.
      box.canOperate = this._onlyId === 0;
      if (box.visible) box.dataSource = worn[slot];
    }
    const { cardEquipManager } = neighbours;
    const wearsAny = worn.some(Boolean);
    // An OnlyID of 0 fails the first test, so the hint and the three buttons tied to it stay
    // hidden for such a hero.
    const hasBetter = !!card.OnlyID && !!cardEquipManager?.getMaxEquips?.(card.CardID).length;
    _ui.imgTipEquip.visible = hasBetter;
    // This and btnDropAll never show together. A hero with two pieces and nothing better gets
    // btnDropAll; a bare one with nothing better still gets btnEquip.
    _ui.btnEquip.visible = !!card.OnlyID && !!cardEquipManager && (hasBetter || !wearsAny);
    _ui.btnDropAll.visible = !!card.OnlyID && !hasBetter && wearsAny;
    _ui.btnEchoInfo.visible = CardTool.hasEcho(card.OnlyID);
  }

  /** Only when the treasure is another one, or has grown. */
  showJewel({ Data, OnlyID, Tpl }: Card): void {
    const { equipJewelId = 0 } = Tpl;
    const { yibaolv = 0, yibaorank = 0 } = Data;
    const { boxEquip6 } = this._ui;
    if (equipJewelId === this._oldEquipJewelId && yibaolv === this._oldyibaolv && yibaorank === this._oldyibaorank)
      return;
    this._oldEquipJewelId = equipJewelId;
    this._oldyibaolv = yibaolv;
    this._oldyibaorank = yibaorank;
    boxEquip6.visible = equipJewelId > 0 && OnlyID > 0;
    if (boxEquip6.visible) boxEquip6.dataSource = { dwBaseId: equipJewelId, dwCount: 1, jewIntens: yibaolv };
  }

  forget(): void {
    // With -1 even a hero without a treasure, whose three values default to 0, counts as changed,
    // so the next showJewel draws.
    this._oldEquipJewelId = this._oldyibaolv = this._oldyibaorank = -1;
  }

  /** Gems move from the old gear into the new. */
  takeAll({ CardID, OnlyID }: Card): void {
    const best = neighbours.cardEquipManager?.getMaxEquips?.(CardID) ?? [];
    if (!best.length) {
      SendMsgTools.messageLocalText(NOTHING_BETTER);
      return;
    }
    // The gems are handled for each piece before the notice goes out; that one notice then carries
    // the ids of all pieces.
    for (const item of best) carryGem(OnlyID, item.index, item);
    SysRef.sendRpcNotice('3.17', { i64EquipId: best.map(({ i64Id }) => i64Id), cardonlyid: OnlyID });
  }

  private _dropAll(): void {
    for (const slot of SLOTS) {
      const worn = CardTool.getEquip(this._onlyId, slot);
      const itemid = worn?.i64ItemID ?? worn?.i64Id;
      // Each filled slot sends its own notice, so two worn pieces make two; an empty slot has no
      // id and is passed over.
      if (itemid) SysRef.sendRpcNotice('3.7', { itemid, cardonlyid: this._onlyId });
    }
  }

  /** What the entries of all its gear give together. */
  private _explainEcho(): void {
    const points = Object.entries(CardTool.getAwakeEchoDictionary(this._onlyId));
    // Object.entries turns the ids into strings, hence Number(id). An entry whose sum meets no
    // condition adds nothing.
    const attr = points.flatMap(([id, sum]) => EquipMarkTpl.getByCondition(Number(id), sum)?.attrs ?? []);
    AttrTip.getMe().open({ attr: AttrType.combineAttrs([], attr) });
  }

  private _lead(slot: number): void {
    if (this._onlyId) reach(neighbours.cardEquipManager)?.openSeat(slot);
  }
}
