/*
 * Runs the sale of skins, from the server's notices to the panel. A notice about the activity
 * leads to a query; its answer is kept as the rows and the award bits, from which the list of
 * skins and the red dots are built. In the panel the list's selected index is the one choice that
 * the name, figure, pack and gift all follow. Claiming and buying change nothing here at once: the
 * display moves when the server's messages come back. Data may arrive while the panel is closed,
 * so steps that touch its parts first ask whether it is open.
 */
import type { PointerInput } from '#engine';
import type { Card } from '#game';
import {
  ActFrameManager,
  ActivitySubTpl,
  ActivityType,
  AttrType,
  BitTools,
  BtnID,
  CardTool,
  CardTpl,
  EconomySrv,
  EndTimerType,
  FashionTpl,
  ItemTool,
  ModelBox,
  MyLogicData,
  NetUtils,
  NewSerType,
  neighboursOf,
  PreviewInsTpl,
  packsLeft,
  RDBinder,
  ReChargeTpl,
  RmbTpl,
  reach,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
} from '#game';
import type { stLeftRedDot, stNoticeOAInitInfo, stQueryDetailOAInfo_RET } from '#netData';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { shizhuangrexiaoUI } from '#views';
import type { HotFashion } from './FashionHotSaleBox';

interface Wardrobe {
  hasForGood(skin: number): boolean;
  open(info: { readonly card: Card; readonly fashionid: number; readonly noOperationBtn: boolean }): void;
}
/**
 * The wardrobe may be absent. Then a skin counts as not owned, because the answer falls back to
 * false.
 */
const neighbours = neighboursOf<{ readonly cardFeatureTip?: Wardrobe }>();

const TYPE = ActivityType.FASHION_HOTSALE;
const SALE = NewSerType.FASHION_HOTSALE;
const LEFT = 2544; // 剩余购买：&1&
const SOME = '3b9063';
const NONE = 'bc3131';

/** Skins that are sold for some days, each with a pack and a gift. */
export class FashionHotSaleManager extends ActFrameManager<shizhuangrexiaoUI> {
  readonly MainID: readonly number[] = [TYPE];
  readonly ButtonID = BtnID.FASHION_HOTSALE;
  /**
   * Number of the red dot that calls for a first look.
   */
  readonly RdType = 415;
  fashionArr: readonly HotFashion[] = [];
  /**
   * Null until the first answer; the bits are then read as 0, so nothing waits and nothing is
   * claimed.
   */
  private _subInfo: stQueryDetailOAInfo_RET | null = null;
  /**
   * Same order and length as fashionArr, since one is mapped from the other. The selected index is
   * used on both, so neither may be sorted or filtered alone.
   */
  private _subTpls: readonly ActivitySubTpl[] = [];
  /** The portrait, or the figure that fights. */
  private _isShow = !GameArgs.args.lh;
  /** Calls for a look until the player has come. */
  private readonly _news = {};
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(shizhuangrexiaoUI);
    // The countdown also feeds the entrance outside the panel, so it writes there on each call and
    // to the label only while the panel is open.
    this._timer.timerListener = (rest) => {
      const text = TimerServer.getDownStrBySec2(rest);
      SysRef.actEntranceManager.setEndTime(EndTimerType.FASHION_HOTSALE, text);
      if (this.isOpen) this._ui.labTime.text = text;
    };
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    super.initManager();
    // A claim, or a notice about this entry, asks for the details again instead of patching them
    // here; the answer comes as 28.22. Messages for other activities or entries are passed over.
    this.follow({
      '28.12': ({ code, mainid }) => code === 0 && mainid === this._entry && this._query(),
      '28.22': this._detailed,
      '28.182': () => this.openMe(),
      '28.202': ({ mainid }) => mainid === this._entry && this._query(),
      baseLoadingOk: () => RDBinder.invite(this._news, this.RdType, true),
    });
    // Either may change how many packs are left, so the pack is drawn anew. openGift touches the
    // panel without checking that it is open.
    this.followOpen({ '2.62': this.openGift, rechargechanged: this.openGift });
  }

  private get _entry(): number {
    return this.getSubID(TYPE, SALE);
  }

  // --- What the server tells
  protected override updateActState(body: stNoticeOAInitInfo): void {
    super.updateActState(body);
    const own = body.infos.find(({ mainid }) => mainid === TYPE);
    // Seconds become milliseconds: an end 90 seconds ahead starts the count at 90000, and one
    // already past at 0. Without an entry for this activity the timer stays as it was.
    if (own) this._timer.startCount(Math.max(0, 1000 * (own.endtime - MyLogicData.data.srvSysSec)));
  }

  protected override updateSubActState(body: stLeftRedDot): void {
    super.updateSubActState(body);
    if (body.mainid === TYPE) this._query();
  }

  private _query(): void {
    // Without a valid entry there is nothing to ask about, so no message goes out.
    if (this._entry > 0) this.sendRpcNotice('28.21', { mainid: TYPE, subid: this._entry });
  }

  private _detailed(info: stQueryDetailOAInfo_RET): void {
    // A failed answer, or one for another entry, leaves the last good data in place.
    if (info.thecode === 0 && info.subid === this._entry) this.activityDataUpdate(info);
  }

  activityDataUpdate(info: stQueryDetailOAInfo_RET): void {
    // Must come before the map below, because _waits reads the bits from here.
    this._subInfo = info;
    this._subTpls = ActivitySubTpl.queryByMainID(info.subid);
    this.fashionArr = this._subTpls.map((tpl) => ({ item: ItemTool.splitAsItem(tpl.bgRes), tip: this._waits(tpl) }));
    if (this.isOpen) this._showList();
    this.checkTips();
  }

  private _waits({ subID }: ActivitySubTpl): boolean {
    // Entries count from 1 but bits from 0: subID 3 looks at bit 2.
    return BitTools.getBitBoolean(this._subInfo?.canAwardBit ?? 0, subID - 1);
  }

  // --- The panel
  protected override initPanel(): void {
    this._ui.listFashion.on('select', this, this.selectChange);
  }

  protected override afterOpen(): void {
    // The player has come, so the call for a look set after loading is withdrawn.
    RDBinder.invite(this._news, this.RdType, false);
    this.PreviewMode = false;
    this._timer.checkTikTok(true);
    this.ask();
    this._showList();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    // Runs before the branches, so any click other than on btnObs brings the controls back.
    this.PreviewMode = target === _ui.btnObs;
    if (target === _ui.btnBuy) this._buy();
    else if (target === _ui.btnFashion) this.openCardFeatureTip();
    else if (target === _ui.getRwd) this._claim();
    else if (target === _ui.btnPreview) this._fight();
    else if (target === _ui.btnModel) {
      this._isShow = !this._isShow;
      this.showModel();
    }
  }

  /** Nothing but the skin. */
  set PreviewMode(on: boolean) {
    this._ui.boxOper.visible = !on;
    this._ui.boxLook.visible = on;
  }

  private _showList(): void {
    const { listFashion } = this._ui;
    listFashion.array = this.fashionArr;
    // A first choice is made by setting the index, which reaches selectChange through the select
    // listener. If a choice exists already, or the list is empty, it is called directly, so that
    // new data is still drawn.
    if (listFashion.selectedIndex < 0 && this.fashionArr.length) listFashion.selectedIndex = 0;
    else this.selectChange();
  }

  private get _chosen(): ActivitySubTpl | undefined {
    return this._subTpls[this._ui.listFashion.selectedIndex];
  }
  /** The item of the chosen skin. */
  getSelectFashionId(): number {
    return this.fashionArr[this._ui.listFashion.selectedIndex]?.item.dwBaseId ?? 0;
  }
  private get _fashion(): FashionTpl | null {
    return FashionTpl.queryByItem(this.getSelectFashionId());
  }

  selectChange(): void {
    const { _fashion: fashion, _ui } = this;
    const id = this.getSelectFashionId();
    for (const cell of _ui.listFashion.cells) cell.setIsShow(id);
    // Without a skin the texts and figure keep what they had, but the gift below is refreshed in
    // either case.
    if (fashion) {
      _ui.labName.text = CardTpl.queryFirstBySign(fashion.sign)?.name ?? '';
      _ui.labName2.text = `/${fashion.name}`;
      _ui.listAttr.array = AttrType.splitAsPair(fashion.attrs, '|', '_', false, { showBaseName: true });
      this.openGift();
      this.showModel();
    }
    this.refreshDailyRwd();
  }

  /** The pack of the chosen skin. */
  openGift(): void {
    const { _ui } = this;
    // The row's desc holds the id of the pack as text; the same id finds the goods in the recharge
    // table.
    const pack = RmbTpl.queryByID(Number(this._chosen?.desc ?? 0));
    if (!pack) return;
    const isOwned = !!this._fashion && (neighbours.cardFeatureTip?.hasForGood(this._fashion.id) ?? false);
    // Owning the skin for good counts as none left, even if the pack itself could still be bought.
    // With 0 left the button is locked and its label says why: owned or bought.
    const left = isOwned ? 0 : packsLeft(pack);
    _ui.btnBuy.disabled = _ui.btnLock.visible = left === 0;
    _ui.btnBuy.priceLabel = left
      ? (ReChargeTpl.queryByID(pack.id)?.name ?? '')
      : StrTools.getLocalText(isOwned ? Texts.OWNED : Texts.BOUGHT);
    _ui.htmlCount.innerHTML = StrTools.formatHTML(StrTools.getLocalText(LEFT, [`#${left ? SOME : NONE}`, left]));
    _ui.listitem.array = pack.rwd.map((item) => ({ item, got: left === 0 }));
  }

  showModel(): void {
    const { _fashion: fashion, _isShow: isArt, _ui } = this;
    if (!fashion) return;
    // The first three entries are skipped; the fourth and fifth place the figure. Where they are
    // missing, it stands at 0, 0.
    const [, , , x = 0, y = 0] = fashion.iconEff.map(Number);
    const ground = fashion.iconName[2] ?? '';
    _ui.imgHero.visible = isArt;
    _ui.boxModel2.visible = _ui.bgImg.visible = !isArt;
    // With lh set, the figure is shown from the start and the switch is hidden, so the portrait
    // does not come up.
    _ui.btnModel.visible = !GameArgs.args.lh;
    _ui.imgHero.resID = `tall_${fashion.modelUI}.webp`;
    _ui.bgImg.skin = (ground && ResUrls.getMe().getFullResUrl('uiCommon', ground)) || '';
    _ui.boxFigure.getComponent(ModelBox).show(fashion.modelUI);
    Object.assign(_ui.boxFigure, { x, y });
  }

  private _buy(): void {
    const id = Number(this._chosen?.desc ?? 0);
    const goods = ReChargeTpl.queryByID(id);
    // An id without goods means the tables disagree, and that is reported; id 0 means no pack at
    // all and stays silent.
    if (goods) EconomySrv.gotoPrepay(goods);
    else if (id)
      NetUtils.submitErrorInfo(
        ['FashionHotSaleManager.mouse_click 错误日志:', 'mydb_recharge_tbl 缺少数据', `[id]${id}`].join('\n'),
      );
  }

  /** The hero's wardrobe, to look at. */
  openCardFeatureTip(): void {
    const { _fashion: fashion } = this;
    const hero = fashion && CardTpl.queryFirstBySign(fashion.sign);
    if (hero)
      reach(neighbours.cardFeatureTip)?.open({
        card: CardTool.getNewCard(hero.id),
        fashionid: fashion.id,
        noOperationBtn: true,
      });
  }

  private _fight(): void {
    const row = PreviewInsTpl.getByFashionId(this._fashion?.featureSign ?? 0);
    if (row) this.sendRpcNotice('7.37', { indexval: row.id });
  }

  private _claim(): void {
    const { _chosen: row } = this;
    // Sends the claim only; the button goes away after the success notice has brought new details.
    if (row) this.sendRpcNotice('28.12', { mainid: row.mainID, subid: row.subID });
  }

  // --- Gifts
  /** That of the chosen skin: what it is until it waits, and then the way to it. */
  refreshDailyRwd(): void {
    const { _chosen: row, _ui } = this;
    // Three states for a chosen row: waiting shows the claim button and its dot, not yet earned
    // shows boxThanks, and claimed shows neither.
    const waits = !!row && this._waits(row);
    const isGot = !!row && BitTools.getBitBoolean(this._subInfo?.awardedBit ?? 0, row.subID - 1);
    _ui.getRwd.visible = _ui.imtTipRwd.visible = waits;
    _ui.boxThanks.visible = !!row && !waits && !isGot;
    if (row) _ui.ctn.dataSource = _ui.thanks.dataSource = ItemTool.splitAsItem(row.rwd0);
  }

  checkTips(): void {
    const waits = this._subTpls.some((tpl) => this._waits(tpl));
    // The entrance learns of a waiting gift even with the panel closed; only the dot inside needs
    // it open.
    this.updateSubActTip(TYPE, SALE, waits);
    if (this.isOpen) this._ui.imgBtnTip.visible = waits;
  }
}
