/*
 * Keeps the player's skins and shows those of one hero. Answers from the server arrive at the
 * handlers followed in initManager; a sync, an activation or a new level changes _skins, after
 * which _changed renews the heroes' attributes and an open panel. In the panel, renderInfo
 * rebuilds the list and ends in _showChosen, which also runs on each selection and sets the
 * buttons for the chosen look. The buttons for activating and wearing only send requests, so
 * _skins doesn't change until the server answers. What the bag holds of a skin is looked up by
 * itemsOf each time.
 */
import { timer } from '#engine';
import type { AttrEntry, Card, Reply, ShownHero } from '#game';
import {
  CardTool,
  CardTpl,
  ItemTpl,
  Keepsakes,
  MessageBox,
  MyLogicData,
  NetUtils,
  PreviewInsTpl,
  QualityType,
  RDBinder,
  reach,
  SendMsgTools,
  StrTools,
  SysRef,
  TipsBase,
  TplTable,
  ViewSwitcher,
} from '#game';
import { PfApi } from '#src/pf/PfApi';
import { yingxiongpifuUI } from '#views';
import { CardFeatureTpl } from './CardFeatureTpl';
import { FashionAniPanel } from './FashionAniPanel';
import { FeatureCollectTip } from './FeatureCollectTip';
import { FeatureUpTip } from './FeatureUpTip';
import { neighbours } from './neighbours';
import { SkinStage } from './SkinStage';
import type { SkinEntry } from './Skins';
import { Skins } from './Skins';
import { SkinTime } from './SkinTime';
import { attrsAt, sizeOf, skinAttrs } from './skinAttrs';

const RED_DOT = 238;
const SKIN_SHOP = 3;
const IN_SHOP = 1217; // 该皮肤可在商店中购买，是否前往？
const IN_EVENTS = 1218; // 该皮肤需要通过活动获得
const USE = 2553; // 确定使用&1&激活皮肤吗？
const MINUTE = 60_000;
/** Where a skin is to be had. */
const From = { SHOP: 0, FASHION_SHOP: 1 } as const;

interface Opened {
  readonly card: Card;
  /** Selected first. */
  readonly fashionid?: number;
  /** Only to look at. */
  readonly noOperationBtn?: boolean;
}

/** The wardrobe of a hero: its skins, what they give, and the one that it wears. */
export class CardFeatureTip extends TipsBase<yingxiongpifuUI, Opened> {
  /**
   * Made with the manager and not with the view, because attributes and worn skins are asked for
   * while the panel is closed too.
   */
  private readonly _skins = new Skins();
  // Made with the view.
  private _stage: SkinStage | null = null;
  private _time: SkinTime | null = null;

  constructor() {
    super(yingxiongpifuUI);
  }

  protected override initManager(): void {
    super.initManager();
    // This one answers from _skins, by a hero's OnlyID; getAttrsByObj, bound below, answers from
    // what a hero's record tells and leaves _skins alone.
    CardTool.bindBounsAttrByID(this.getAttrsByID, this);
    Keepsakes.bind((item) => this._needsNo(item));
    CardTool.bindBounsAttr((hero) => CardFeatureTip.getAttrsByObj(hero));
    this.follow({
      '2.62': this._synced,
      '2.64': this._activated,
      '2.66': ({ thecode }) => this._dressed('2.66', thecode),
      '2.68': ({ thecode }) => this._dressed('2.68', thecode),
      '2.123': this._raised,
    });
  }

  // --- What others ask
  getAttrsByID(onlyID: number): AttrEntry[] {
    const card = CardTool.getCard(onlyID);
    return card ? skinAttrs(card.Sign, this._skins, MyLogicData.data.srvSysSec) : [];
  }

  static getAttrsByObj(hero: ShownHero & Partial<Wardrobe>): AttrEntry[] {
    const { cardid, fashionlev = {}, fashions = [] } = hero;
    // Brings the record into the form that skinAttrs also reads from _skins. An entry with itemid
    // 7 and itemcount 0 becomes 7 → 0, a skin for good; the keys of fashionlev come as text from
    // Object.entries and must be numbers to be found.
    const state = {
      owned: new Map(fashions.map(({ itemcount, itemid }) => [itemid, Number(itemcount)])),
      levels: new Map(Object.entries(fashionlev).map(([id, level]) => [Number(id), level])),
    };
    const sign = CardTpl.queryByID(cardid)?.sign;
    return sign ? skinAttrs(sign, state, MyLogicData.data.srvSysSec) : [];
  }

  /** The skin that the hero wears. */
  getFashionTpl({ sign = 0 }: Partial<Pick<CardTpl, 'sign'>>): CardFeatureTpl | null {
    return CardFeatureTpl.queryByID(this._skins.wornBy(sign));
  }
  /**
   * 0 means that no skin is worn or that it has no row.
   */
  getModelS(tpl: Pick<CardTpl, 'sign'>): number {
    return this.getFashionTpl(tpl)?.modelScene ?? 0;
  }
  nameOf(skin: number): string {
    return CardFeatureTpl.queryByID(skin)?.name ?? '';
  }
  isActivedOnce(skin: number): boolean {
    return this._skins.wasActivated(skin);
  }
  /** For good, or in the bag: whoever has it needs no second one. */
  hasForGood(skin: number): boolean {
    const tpl = CardFeatureTpl.queryByID(skin);
    // Compared with 0 and not tested for truth: 0 is a skin for good, undefined one that the
    // player lacks.
    return this._skins.owned.get(skin) === 0 || (!!tpl && itemsOf(tpl).held.length > 0);
  }
  /** Nor a look for a time that the hero has for good. */
  private _needsNo(item: number): boolean {
    const tpl = CardFeatureTpl.queryByID(ItemTpl.queryByID(item)?.fashion ?? 0);
    if (!tpl) return false;
    // Goes from the item to its skin and on to all forms of the same look. An item for a timed
    // form is needless as soon as the form with time 0 is owned or waits in the bag.
    const family = CardFeatureTpl.ofHero(tpl.sign).filter(({ featureSign }) => featureSign === tpl.featureSign);
    return family.some(({ id, time }) => !time && this.hasForGood(id));
  }
  getCollectNum(): number {
    return sizeOf(this._skins);
  }
  hasSkin(sign: number): boolean {
    return CardFeatureTpl.ofHero(sign).some(({ isShow }) => isShow);
  }

  checkTip(card: Card): boolean {
    const isDue = this._skins.hasNews(card);
    // The dot gets the same answer as the caller, so asking also switches it.
    RDBinder.invite(this, RED_DOT, isDue);
    return isDue;
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    const stage = new SkinStage(_ui);
    this._stage = stage;
    this._time = new SkinTime(_ui, () => this.renderInfo());
    // The satisfies below ties the names to the view: a button that is renamed there no longer
    // compiles here. Methods given without an arrow rely on the `this` that is passed to on.
    const leads = {
      btnGet: this._get,
      btnDone: this._wear,
      btnOff: this._undress,
      btnUP: () => FeatureUpTip.getMe().open(this._chosen),
      btnPreview: this._preview,
      btnCollect: () => FeatureCollectTip.getMe().open({ count: this.getCollectNum() }),
      btnShop: () => reach(neighbours.shopManager)?.openByType(SKIN_SHOP),
      btnPrev: () => this._choose(_ui.listSkin.selectedIndex - 1),
      btnNext: () => this._choose(_ui.listSkin.selectedIndex + 1),
      bntSwitch: () => stage.openPortrait(),
      btnModel: () => stage.toggleModel(),
      btnObs: () => stage.observe(),
    } satisfies { [K in keyof yingxiongpifuUI]?: () => unknown };
    for (const [button, lead] of Object.entries(leads)) _ui[button as keyof typeof leads].on('click', this, lead);
    _ui.boxLook.on('click', this, () => stage.leave());
    _ui.listSkin.on('select', this, this._showChosen);
  }

  protected override renderInfo(): void {
    const { _ui } = this;
    const { card, fashionid } = this._info;
    const looks = this._skins.looksOf(card);
    const { selectedIndex } = _ui.listSkin;
    // Must be read before the array is replaced, while its first entry still tells which hero was
    // shown.
    const isOther = _ui.listSkin.array[0]?.card !== card;
    _ui.listSkin.array = looks.map((look) => {
      const isHeld = this._skins.isHeld(look.time);
      return { ...look, isHeld, isReady: !isHeld && !!look.tpl && itemsOf(look.tpl).held.length > 0 };
    });
    // Looks for the skin that was asked for, or else for the worn one. Without a match the -1
    // becomes 0 below, the first look.
    const wanted = looks.findIndex(({ tpl, used }) => (fashionid ? tpl?.id === fashionid : used));
    // For the same hero the selection stays, so an answer from the server doesn't throw the player
    // back to the worn skin.
    _ui.listSkin.selectedIndex = isOther ? Math.max(0, wanted) : selectedIndex;
    _ui.labName.text = card.Name;
    _ui.labHeroTitle.text = card.Tpl.title ? `【${card.Tpl.title}】` : '';
    _ui.boxJob.getComponent(ViewSwitcher)?.changeView(`${card.job}`);
    _ui.labCollect.text = `${this.getCollectNum()}`;
    // The index may be the same as before while the look behind it has changed, so this isn't left
    // to the select event.
    this._showChosen();
  }

  protected override afterClose(): void {
    super.afterClose();
    // With an empty list the next opening counts as another hero and selects afresh, even for the
    // same one.
    this._ui.listSkin.array = [];
    this._stage?.rest();
    this._time?.stop();
  }

  private get _chosen(): SkinEntry {
    const { array, selectedIndex } = this._ui.listSkin;
    // Without a selection this is the first look. An empty list gives undefined, which is why
    // _showChosen checks the length before it asks.
    return array[Math.max(0, selectedIndex)];
  }

  /**
   * Only moves the selection; what is shown follows through the select event bound in initPanel.
   */
  private _choose(index: number): void {
    this._ui.listSkin.selectedIndex = index;
  }

  private _showChosen(): void {
    const { _ui } = this;
    const { array, selectedIndex } = _ui.listSkin;
    if (!array.length) return;
    const { _chosen: look } = this;
    const { card, tpl, used } = look;
    const canAct = !this._info.noOperationBtn;
    this._stage?.show(look);
    _ui.labNameSkin.text = tpl?.name ?? card.Name;
    // The hero's own look has no tpl and so no attributes. Each line but the first gets a
    // separator.
    _ui.listAttr.array = (tpl ? attrsAt(tpl, look.lev) : []).map((attr, i) => ({ ...attr, showSep: i > 0 }));
    _ui.labNil.visible = !tpl;
    _ui.btnPrev.visible = selectedIndex > 0;
    _ui.btnNext.visible = selectedIndex < array.length - 1;
    _ui.btnPreview.visible = !!tpl && PreviewInsTpl.getByFashionId(tpl.id) !== null;
    // Only a skin for good, with time 0, can be raised; a timed one can't, even while it is held.
    _ui.btnUP.visible = canAct && !!tpl && look.time === 0;
    _ui.imgTip.visible = !!tpl && this._skins.canRise(tpl.id);
    _ui.btnDone.visible = !used;
    // This can only put the tip out, never light it: _activated does that after a new skin has
    // come.
    _ui.wearTip.visible &&= !used;
    // The hero's own look can't be taken off, so while it is worn neither btnDone nor btnOff
    // shows.
    _ui.btnOff.visible = used && !!tpl;
    const isHeld = this._skins.isHeld(look.time);
    _ui.boxWear.visible = canAct && isHeld;
    const hasItem = !!tpl && itemsOf(tpl).held.length > 0;
    // A skin whose item is in the bag can be activated without paying, so the button then shows
    // even where the platform can't take payments.
    _ui.btnGet.visible = canAct && !isHeld && (hasItem || PfApi.getMe().canPay());
    _ui.btnGet.label = hasItem ? '激活' : '获取';
    this._time?.show(look.time);
  }

  // --- Getting one
  private _get(): void {
    const { tpl } = this._chosen;
    if (!tpl) return;
    const { held, item } = itemsOf(tpl);
    // The bag comes first: whoever has the item is asked to use it and isn't sent to a shop that
    // also sells the skin.
    if (item && held.length) this._askToUse(item, held);
    else if (tpl.type === From.SHOP)
      MessageBox.showMsg(StrTools.getLocalText(IN_SHOP), () => reach(neighbours.shopManager)?.openByType(SKIN_SHOP));
    else if (tpl.type === From.FASHION_SHOP) reach(neighbours.fashionShopManager)?.openMe();
    else SendMsgTools.messageLocalText(IN_EVENTS);
  }

  private _askToUse({ name, quality }: ItemTpl, held: readonly { readonly i64Id?: unknown }[]): void {
    const [{ i64Id }] = held;
    // The request names the item by this id alone, so without it the bag's entries are reported
    // and the player isn't asked.
    if (!i64Id) {
      NetUtils.submitErrorInfo(['CardFeatureTip.onGet 错误日志:', `[items]${JSON.stringify(held)}`].join('\n'));
      return;
    }
    const question = StrTools.formatHTMLById(USE, [QualityType.getDeepColor(quality), name]);
    MessageBox.showMsg(question, () => this.sendRpcNotice('2.63', { itemid: `${i64Id}` }));
  }

  // --- Wearing one
  private _wear(): void {
    const { tpl } = this._chosen;
    if (tpl) this.sendRpcNotice('2.65', { fashionindex: tpl.id });
    else this._undress();
  }
  private _undress(): void {
    const { Sign: heromark } = this._info.card;
    // Names the worn skin and not the chosen one, as the two differ when _wear leads here.
    this.sendRpcNotice('2.67', { heromark, fashionid: this._skins.wornBy(heromark) });
  }
  private _preview(): void {
    const row = PreviewInsTpl.getByFashionId(this._chosen.tpl?.id ?? 0);
    if (row) this.sendRpcNotice('7.37', { indexval: row.id });
  }

  // --- What the server tells
  private _synced(state: Reply<'2.62'>): void {
    this._skins.update(state);
    this._changed();
    // From the first sync on _checkRole runs each minute, whether the panel is open or not.
    timer.loop(MINUTE, this, this._checkRole);
  }
  private _checkRole(): void {
    neighbours.modelSetManager?.checkTime();
  }

  private _activated({ fashionid, thecode }: Reply<'2.64'>): void {
    SendMsgTools.msgByOper('2.64', thecode);
    // Any code but 0 is a refusal, and then nothing has come that could be stored or celebrated.
    if (thecode) return;
    // Stored before _changed runs, since the attributes and the list are both worked out from
    // _skins.
    this._skins.welcome(fashionid);
    this.showAct(fashionid);
    this._changed();
    // Set after _changed, because its refresh would put the tip out again if the chosen look is
    // worn.
    if (this.isOpen) this._ui.wearTip.visible = true;
  }

  /** Celebrates a skin that has just come. */
  showAct(fashionid: number): void {
    const fashion = CardFeatureTpl.queryByID(fashionid);
    if (!fashion) return;
    // Takes the first of the heroes with the skin's sign; if there is none, the hero of the panel
    // stands in.
    const [card = this._info?.card] = CardTool.getCardsBySign(fashion.sign);
    FashionAniPanel.getMe().showPanel({ fashion, card });
  }

  /**
   * Both answers are treated alike, so cmd only picks the text that goes with the code.
   */
  private _dressed(cmd: '2.66' | '2.68', code: number): void {
    SendMsgTools.msgByOper(cmd, code);
    neighbours.autoHuntingManager?.checkRefreshAutoHunting();
    SysRef.sendCall('heroChanged', null);
  }

  private _raised({ fashionid, newlev, thecode }: Reply<'2.123'>): void {
    SendMsgTools.msgByOper('2.123', thecode);
    if (thecode) return;
    this._skins.setLevel(fashionid, newlev);
    this._changed();
    // Comes after _changed, so that _chosen is taken from the rebuilt list and carries the new
    // level.
    if (this.isOpen && FeatureUpTip.getMe().isOpen) FeatureUpTip.getMe().rise(this._chosen);
  }

  /** The collection strengthens all heroes. */
  private _changed(): void {
    CardTool.allAttrsChanged();
    // renderInfo needs the view and the hero of an open panel, while the attributes above count at
    // any time.
    if (this.isOpen) this.renderInfo();
  }
}

/** What records of other players' heroes tell of skins. */
interface Wardrobe {
  /**
   * The skin and its time, as in the owned map of Skins: 0 is for good.
   */
  readonly fashions: readonly { readonly itemid: number; readonly itemcount: unknown }[];
  readonly fashionlev: Readonly<Record<number, number>>;
}

/** What brings a skin, and what the bag has of it. */
function itemsOf({ id }: CardFeatureTpl) {
  const item = TplTable.getTbl(ItemTpl).getFirstTplInfo({ fashion: id });
  // The bag can hold several entries of the same item, and all of them are listed. A skin that no
  // item brings gives an empty list, so callers can test the length alone.
  const held = item ? Object.values(MyLogicData.data.bag.items).filter(({ dwBaseId }) => dwBaseId === item.id) : [];
  return { item, held };
}
