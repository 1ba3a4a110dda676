import { timer } from '#engine';
import type { AttrEntry, Card, ItemRecord, Reply, Request, Seat, ShownHero, Step, Wearable } from '#game';
import {
  AttrTip,
  AttrType,
  bestFirst,
  CardTool,
  CardTpl,
  EventSoundRes,
  ItemGetPanel,
  MessageBox,
  MyLogicData,
  OpenGridTpl,
  QueryTools,
  reach,
  SendMsgTools,
  StrTools,
  SysRef,
  WornPage,
} from '#game';
import type { Int64 } from '#netData';
import { shenzhuangUI } from '#views';
import { neighbours } from './neighbours';
import { attrsOf, attrsTogether, FIRST, inBag, PLACES, powerOf, skillRow } from './piece';
import { SZCmd, SZOper } from './SZCmd';
import { SZIntensTip } from './SZIntensTip';
import { SZIntenTpl } from './SZIntenTpl';
import { SZMeltTips } from './SZMeltTips';
import { SZRiseTip } from './SZRiseTip';
import { SZRollTip } from './SZRollTip';
import { SZSkillPanel } from './SZSkillPanel';
import { SzMasterTips } from './SzMasterTips';

const { sz: GRIDS } = OpenGridTpl.TYPE;
const GOODS = 1;
const SHELF = 16;
const INCOMPLETE = 723; // 先穿齐四件神装
const UNSAVED_RECAST = 970; // 该神装有尚未保存的重铸预览，继续后会被覆盖，是否继续？
const UNSAVED_SKILL = 724; // 该神装有尚未保存的技能预览，继续后会被覆盖，是否继续？
/** Results with which the piece has changed; with the second one its level fell. */
const APPLIED = [0, 18];
/** What is heard when it succeeds. */
const HEARD: readonly number[] = [SZOper.INTENSIFY, SZOper.RECAST];

interface PieceChoice extends Wearable {
  readonly item: ItemRecord;
}

/** Divine gear of heroes: a second set of four, which is intensified, recast and broken through. */
export class SZManager extends WornPage<PieceChoice, shenzhuangUI> {
  static override readonly FUN_ID = 99;

  constructor() {
    super(shenzhuangUI, { tag: 'node24', label: '神装', place: 14, ground: 'ui/yingxiong/heroForge.webp' });
  }

  protected override initManager(): void {
    CardTool.bindBounsAttrByID(this.getAttrByID, this);
    CardTool.bindBounsAttr((hero) => this.getAttrByObj(hero));
    this.follow({ [SZCmd.MSG_ROLL]: this.handleOper });
  }

  /** Whether heroes are offered the page: the first place is open to them. */
  static isOverLimiterByFisrtGrid(card: Card): boolean {
    const place = OpenGridTpl.queryByTypeNGridIndex(GRIDS, 0);
    return !!place && !OpenGridTpl.isTipByLimited(card, place).lock;
  }
  protected override closedBy(card: Card): string {
    const star = OpenGridTpl.queryByTypeNGridIndex(GRIDS, 0)?.star ?? 0;
    return SZManager.isOverLimiterByFisrtGrid(card) ? '' : CardTool.starWords(star);
  }
  isOpenFun(showTip = false): boolean {
    return SysRef.funcopenManager.panelCanOpen(this.FUN_ID, showTip);
  }

  // --- What it gives heroes
  piecesOf(onlyId: number): ItemRecord[] {
    return PLACES.flatMap((place) => SysRef.cardEquipManager.getEquip(onlyId, FIRST + place) ?? []);
  }
  getAttrByID(onlyId: number): AttrEntry[] {
    const card = CardTool.getCard(onlyId);
    const pieces = this.piecesOf(onlyId);
    return card && pieces.length ? attrsTogether(pieces, card.Camp) : [];
  }
  getAttrByObj({ cardid, equips = [] }: ShownHero): AttrEntry[] {
    const pieces = equips
      .map((gear) => ('baseInfo' in gear ? gear : QueryTools.readItemTemplate({ ...gear, dwBaseId: gear.dwBaseID })))
      .filter(({ equipInfo }) => (equipInfo?.index ?? 0) >= FIRST) as ItemRecord[];
    return pieces.length ? attrsTogether(pieces, CardTpl.queryByID(cardid)?.camp ?? -1) : [];
  }
  getSzCP(piece: ItemRecord, card: Card): number {
    return powerOf(piece, card);
  }

  // --- Whether there is something to do
  checkTipIndex(position: number, card: Card | null = this.card): boolean {
    const seat = position - FIRST;
    return !!card && !!this.seatsOf(card)[seat]?.dot;
  }
  /** A worn piece can be raised by a level. */
  checkIntensTip({ dwBaseId, swhislev = 0, swlev = 0 }: ItemRecord): boolean {
    const row = SZIntenTpl.of(dwBaseId, swhislev);
    return (
      !!row &&
      SZIntenTpl.of(dwBaseId, swlev + 1) !== null &&
      !MyLogicData.isNotEnough([...row.costItem, ...row.costCoin])
    );
  }

  // --- The page
  protected override initPanel(): void {
    super.initPanel();
    const { btnAttr, btnMaster, btnMelt, btnRoutte, btnShop, btnSkill } = this._ui;
    btnAttr.on('click', this, () =>
      AttrTip.getMe().open({ attr: AttrType.getCurrAttr2(this.getAttrByID(this.card?.OnlyID ?? 0)) }),
    );
    btnMaster.on('click', this, () =>
      btnMaster.gray ? SendMsgTools.messageLocalText(INCOMPLETE) : this.showMasterPanel(),
    );
    btnMelt.on('click', this, () => SZMeltTips.getMe().openAll());
    btnRoutte.on('click', this, () => reach(neighbours.escort)?.openMe());
    btnShop.on('click', this, () => reach(neighbours.shopManager)?.openByType(GOODS, SHELF));
    btnSkill.on('click', this, () => SZSkillPanel.getMe().openMe());
  }

  protected override renderCard(card: Card): void {
    super.renderCard(card);
    this._ui.btnMaster.gray = this.piecesOf(card.OnlyID).length < PLACES.length;
  }
  renderPanelLater(): void {
    this.refreshLater();
  }
  showMasterPanel(): void {
    if (this.card) SzMasterTips.getMe().open({ equips: this.piecesOf(this.card.OnlyID) });
  }

  protected seatsOf(card: Card): readonly Seat<PieceChoice>[] {
    return OpenGridTpl.queryAllGrid(GRIDS).map((place, seat) => {
      const piece = SysRef.cardEquipManager.getEquip(card.OnlyID, FIRST + seat);
      const explain = (): void => SysRef.szTips.open(piece!, null, true);
      const closed = OpenGridTpl.opensAt(card, place);
      return {
        worn: piece && { ...this._choiceOf(piece, card), explain },
        closed,
        dot: !closed && piece !== null && this.checkIntensTip(piece),
      };
    });
  }
  /** Four of them count as a master's. */
  protected override together({ Camp }: Card, things: readonly PieceChoice[]) {
    return {
      attrs: attrsTogether(
        things.map(({ item }) => item),
        Camp,
      ),
    };
  }
  protected choicesFor(card: Card, seat: number): readonly PieceChoice[] {
    return bestFirst(inBag(seat).map((piece) => this._choiceOf(piece, card)));
  }
  protected put({ OnlyID: cardonlyid }: Card, seat: number, choice: PieceChoice | null): void {
    const worn = SysRef.cardEquipManager.getEquip(cardonlyid, FIRST + seat);
    if (choice) this.sendRpcNotice('3.6', { i64WearId: choice.item.i64Id, cardonlyid });
    else if (worn) this.sendRpcNotice('3.7', { itemid: worn.i64Id, cardonlyid });
  }
  protected override sourceOf(seat: number): number {
    return OpenGridTpl.queryAllGrid(GRIDS)[seat]?.getwayItemID ?? 0;
  }
  protected override stepOf(_card: Card, _seat: number, { item }: PieceChoice): Step {
    return { label: '强化', dot: this.checkIntensTip(item), go: () => SZIntensTip.getMe().open(item) };
  }

  private _choiceOf(item: ItemRecord, card: Card): PieceChoice {
    const skill = skillRow(item.swskillinfo);
    return { item, attrs: attrsOf(item), power: powerOf(item, card), note: skill?.name };
  }

  // --- What the server is asked
  /** As it is now, worn or in the bag. */
  find(id: Int64): ItemRecord | null {
    return SysRef.cardEquipManager.getEquip2(id) ?? MyLogicData.data.bag.items[id as string] ?? null;
  }

  reqRandSill(itemId: Int64): void {
    this._replace(this.find(itemId)?.swrefinepreview ? UNSAVED_RECAST : 0, () => this.send(SZOper.ROLL_SKILL, itemId));
  }
  reqRoll(itemId: Int64): void {
    this._replace(this.find(itemId)?.szSkill2 ? UNSAVED_SKILL : 0, () => this.send(SZOper.RECAST, itemId));
  }
  reqIntens(itemId: Int64, useprotect: boolean): void {
    this.send(SZOper.INTENSIFY, itemId, { useprotect });
  }
  reqRise(itemId: Int64, costitemonlyids: Int64[]): void {
    const { swrefinepreview, szSkill2 } = this.find(itemId) ?? {};
    const unsaved = swrefinepreview ? UNSAVED_RECAST : szSkill2 ? UNSAVED_SKILL : 0;
    this._replace(unsaved, () => this.send(SZOper.RISE, itemId, { costitemonlyids }));
  }
  /** What was rolled and not saved goes only if the player says so. */
  private _replace(unsaved: number, go: () => void): void {
    if (unsaved) MessageBox.showMsg(StrTools.getLocalText(unsaved), go);
    else go();
  }
  send(optype: number, itemonlyid: Int64, more: Request<typeof SZCmd.REQ_OPER> = {}): void {
    const wearer = SysRef.cardEquipManager.getOnlyidByEquipId(itemonlyid);
    this.sendRpcNotice(SZCmd.REQ_OPER, { ...more, optype, itemonlyid, ...(wearer > 0 && { cardonlyid: wearer }) });
  }

  /** The piece itself has come already, as the server has it now. */
  handleOper({ itemonlyid, optype, thecode }: Reply<typeof SZCmd.MSG_ROLL>): void {
    SendMsgTools.msgByOper(SZCmd.MSG_ROLL, thecode);
    if (!APPLIED.includes(thecode)) {
      if (SZIntensTip.getMe().isOpen) SZIntensTip.getMe().setBtnEnable();
      return;
    }
    if (!thecode && HEARD.includes(optype)) SysRef.soundCtrl.playEffectSound(EventSoundRes.FUNCTION_UP, true);
    const wearer = SysRef.cardEquipManager.getOnlyidByEquipId(itemonlyid);
    if (wearer > 0) CardTool.sendAttrChange(this, wearer);
    if (optype === SZOper.RISE) SZRiseTip.getMe().closeMe();
    if (optype === SZOper.RISE || optype === SZOper.MELT) neighbours.bagManager?.refreshItems();
    timer.callLater(this, this._showAgain, [itemonlyid, optype]);
    SysRef.sendCall('heroChanged', null);
  }

  private _showAgain(id: Int64, optype: number): void {
    const piece = this.find(id);
    if (piece && SZIntensTip.getMe().isOpen && optype === SZOper.INTENSIFY) SZIntensTip.getMe().changed(piece);
    if (piece && SZRollTip.getMe().isOpen) SZRollTip.getMe().open(piece);
    if (piece && optype === SZOper.RISE) ItemGetPanel.showPanel([QueryTools.readItemTemplate({ ...piece })]);
    if (SzMasterTips.getMe().isOpen) this.showMasterPanel();
    if (SysRef.szTips.isOpen) SysRef.szTips.closeMe();
    this.refresh();
  }
}
