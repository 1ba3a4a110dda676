import type { ActFrameManager, Card, ItemRecord, OperResult } from '#game';
import {
  ActivityImpl,
  BegunEvents,
  CardCmd,
  CardTableGift,
  CardTool,
  GamePlayTpl,
  IntroPanel,
  ItemTool,
  MyLogicData,
  QueryTools,
  RmbTpl,
  SendMsgTools,
  StrTools,
  SysRef,
  showFallBack,
  UITools,
} from '#game';
import { single } from '#src/kelto/framework/single';
import { xianshizi1UI } from '#views';
import { LimitCardRecoveryTpl } from './LimitCardRecoveryTpl';

const TAB = 29;
const MODE = 1;
const LEVEL = 364;
const STAR = 365; // 新服英雄回收要求的星级
const NO_HERO = 731; // 请先选择一位英雄
const TOO_FEW = 732;
const PACKS = 733; // 回收礼包
const RULES = 1048; // 1. 活动期间，11至13星的英雄可以退回10星，人不会离开。 2. 每次用掉一…
const PREVIEW = '3.233';

/** For some days heroes can go back a few stars, and nearly all comes back. */
export abstract class EventRecovery extends ActivityImpl<xianshizi1UI> {
  /** The chosen hero's id. */
  private _chosen = 0;
  /** What comes back for the hero. */
  private _allShowItems: readonly ItemRecord[] = [];

  constructor(type: number, master: ActFrameManager) {
    super(type, TAB, master, xianshizi1UI);
  }

  override get holdsEdits(): boolean {
    return this._card !== null;
  }

  private get _card(): Card | null {
    return CardTool.getCard(this._chosen);
  }

  protected override initManager(): void {
    super.initManager();
    // Below its level only those see it who have had somebody to take back.
    const isBegun = (): boolean => SysRef.cardBagManager.maxStar > GamePlayTpl.queryValueByID(STAR);
    single(BegunEvents).add(this.MAIN_TYPE, TAB, isBegun);
    this.followOpen({
      '2.6': this.handleRecover,
      bagRefresh: this.renderPanel,
      itemCmdUpdateBagItem: this.renderPanel,
    });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    const pick = (): void =>
      SysRef.cardRecoveryMan.choose(
        MODE,
        ({ own }) => !!LimitCardRecoveryTpl.queryByCard(own),
        (card) => this.refreshShowRecoveryCard(card),
      );
    for (const button of [_ui.imgNil, _ui.btnChange, _ui.boxHero]) button.on('click', this, pick);
    for (const button of [_ui.btnItemOutput, _ui.imgAni]) button.on('click', this, () => this.openGift());
    _ui.btnRecovery.on('click', this, this._recover);
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.boxCost.on('click', this, () => SysRef.itemTips.openId(this._needItem));
    UITools.bindListScrollTip(_ui.listItems, _ui.imgNext, _ui.imgPrev);
  }

  protected override afterClose(): void {
    this._chosen = 0;
    this._allShowItems = [];
  }

  /** Its preview is on the way. */
  refreshShowRecoveryCard(card: Card): void {
    this._chosen = card.OnlyID;
    this._allShowItems = [];
    if (this.isOpen) this.renderPanel();
  }

  protected override renderPanel(): void {
    const { _card: card, _ui } = this;
    const [level, star] = [LEVEL, STAR].map(GamePlayTpl.queryValueByID);
    showFallBack(_ui, card?.own ?? null, star, level);
    _ui.listItems.array = card ? this._allShowItems : ItemTool.splitAsItems(this._subTpls[0]?.desc ?? '');
    _ui.labReturns.text = card ? '返还材料' : '可能返还';
    this._showCost();
  }

  private _showCost(): void {
    const { imgAni, labCnt } = this._ui;
    const held = QueryTools.getItemCountByID(this._needItem);
    imgAni.visible = this._needed > held;
    labCnt.text = this._card ? `${held}/${this._needed}` : `${held}`;
    labCnt.color = imgAni.visible ? '#D52A29' : '#242424';
  }

  private get _needItem(): number {
    return LimitCardRecoveryTpl.all()[0]?.needItem[0]?.dwBaseId ?? 0;
  }
  private get _needed(): number {
    const { _card: card } = this;
    if (!card || card.own.Tpl.isFreeRecovery) return 0;
    return LimitCardRecoveryTpl.queryByCard(card.own)?.needItem[0]?.dwCount ?? 0;
  }

  private _recover(): void {
    const { _card: card } = this;
    if (!card) SendMsgTools.messageLocalText(NO_HERO);
    else if (MyLogicData.isNotEnough([{ id: this._needItem, count: this._needed }], TOO_FEW)) return;
    else if (this._allShowItems.length) SysRef.cardRecoveryMan.confirm(MODE, card, this._allShowItems);
    // What comes back isn't known yet.
    else this.sendRpcNotice(PREVIEW, { cardonlyid: card.OnlyID, mode: MODE });
  }

  /** What was gained is shown wherever the player is: here the next hero can be chosen. */
  handleRecover({ dwRet, items, szCmdID }: OperResult): void {
    if (dwRet) return;
    if (szCmdID === PREVIEW) this._allShowItems = ItemTool.srv2Client(items);
    else if (szCmdID === CardCmd.REQ_CARD_RECOVERY) this._chosen = 0;
    else return;
    this.renderPanel();
  }

  openGift(): void {
    const packs = RmbTpl.listOf(this._subTpls[0]?.bgRes ?? '');
    CardTableGift.getMe().showPanel(packs, false, StrTools.getLocalText(PACKS));
  }
}
