/*
 * Lets the player fuse two charms by a recipe and shows beforehand what would come of it. The
 * state is two picks and an optional recipe: choosing a recipe fills the slots from the bag,
 * tapping an empty slot opens a list to pick from. Match and result are derived from that state at
 * each use, so whatever changes it calls renderpanel afterwards. The fusion itself is a request;
 * its answer closes the panel and shows the new charm, while refreshes of the bag update the
 * picks.
 */
import type { Reply } from '#game';
import {
  EventSoundRes,
  IntroPanel,
  ItemGetPanel,
  leadToMissing,
  ManagerBase,
  MessageBox,
  MyLogicData,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  TplTable,
  UIStage,
} from '#game';
import { yunshi1UI } from '#views';
import type { Charm } from '../../Charm';
import { byWorth, readCharm, TOP_LEVEL, wordsOf } from '../../Charm';
import { FateTips } from '../../FateTips';
import { FateTpl } from '../../tpl/FateTpl';
import { DivineFuseGift } from './DivineFuseGift';
import { FuseTpl } from './FuseTpl';
import { candidatesFor, isMakeable, partnersFor, recipeFor } from './fuseRules';

const RULES = 1104; // 1. 两枚运势按配方融合成一枚更强的，其中一枚要先升满。 2. 不同的搭配会得到…
const TOO_FEW = 2001; // 融合材料不足
const TWO_NEEDED = 2002; // 请先放入两枚运势
const ASK = 2003; // 融合后两枚运势将合为一枚，确定融合吗？
const NONE = 2004; // 要有一枚10级的运势才能融合
const NO_PARTNER = 2005; // 缺少可以搭配的运势

type Slot = 0 | 1;

/** Makes one stronger charm of two. */
export class DivineFuseManager extends ManagerBase<yunshi1UI> {
  private _picks: readonly [Charm | null, Charm | null] = [null, null];
  private _recipe: FuseTpl | null = null;

  constructor() {
    super(yunshi1UI);
  }

  override get holdsEdits(): boolean {
    // A chosen recipe counts as an edit even while both slots are empty.
    return this.isOpen && (this._recipe !== null || this._picks.some(Boolean));
  }

  protected override initManager(): void {
    this.follow({ '3.172': this._answered });
    this.followOpen({ fateBagRefresh: this._renew, itemCmdUpdateBagItem: this.renderpanel });
  }

  /** Something can be made now. */
  checkTip(): boolean {
    // Reads only the store and the tables, no state of the panel, so it gives the same result
    // whether the panel is open or not.
    const isReady = recipes().some((recipe) => this._isReady(recipe));
    RDBinder.invite(this, RDType.FATE_TIPS, isReady);
    return isReady;
  }

  protected override initPanel(): void {
    const { btnComp, btnIntro, icnResult, icnSlot0, icnSlot1, listRecipe } = this._ui;
    // The hero waits below.
    UIStage.getMe().setFree(this);
    for (const [slot, icon] of [icnSlot0, icnSlot1].entries()) {
      icon.isFun = true;
      icon.clickFunc(() => this._tap(slot as Slot));
      this._ui[`imgEmpty${slot as Slot}`].on('click', this, () => this._tap(slot as Slot));
    }
    icnResult.isFun = true;
    icnResult.clickFunc(() => this._result && FateTips.getMe().open(this._result, null, false));
    // An index without a recipe, such as the -1 set in afterOpen, becomes null, which _choose
    // ignores.
    listRecipe.on('select', this, (index: number) => this._choose(recipes()[index] ?? null));
    btnComp.on('click', this, this._fuse);
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this._picks = [null, null];
    this._recipe = null;
    this._ui.listRecipe.selectedIndex = -1;
    this.renderpanel();
    this._ui.listRecipe.scrollTo(0);
  }

  renderpanel(): void {
    const { _picks: picks, _recipe: recipe, _ui } = this;
    for (const i of [0, 1] as const) {
      // Level 1 is enough here, as an empty slot shows only the name of the kind it waits for.
      const kind = recipe && readCharm({ baseId: i ? recipe.fateID_2 : recipe.fateID_1, level: 1 });
      _ui[`icnSlot${i}`].dataSource = picks[i];
      _ui[`icnSlot${i}`].visible = !!picks[i];
      _ui[`imgEmpty${i}`].visible = !picks[i];
      _ui[`labSlot${i}`].text = picks[i] ? wordsOf(picks[i]) : kind ? `等一枚${kind.row.name}` : '放入运势';
    }
    _ui.link.visible = !picks.every(Boolean);
    _ui.linkLit.visible = picks.every(Boolean);
    const { _result: result } = this;
    _ui.icnResult.dataSource = result;
    _ui.icnResult.visible = !!result;
    _ui.labResult.text = result ? wordsOf(result) : '';
    // The pair in the slots decides the cost; the chosen recipe stands in for it until there is a
    // match. With neither, the cost is hidden.
    const [stuff] = this._match?.recipe.fuseStuff ?? recipe?.fuseStuff ?? [];
    _ui.costStuff.visible = stuff !== undefined;
    if (stuff) _ui.costStuff.setItem(stuff);
    _ui.listRecipe.array = recipes().map((each) => ({ recipe: each, isReady: this._isReady(each) }));
  }

  /** Puts a charm into an empty slot. */
  Set_selectObj(pick: Charm, slot: Slot): void {
    // A filled slot keeps its charm, so a late choice from the list cannot replace it.
    if (this._picks[slot]) return;
    this._picks = slot ? [this._picks[0], pick] : [pick, this._picks[1]];
    this.renderpanel();
  }

  private get _match() {
    // Null while a slot is empty, and also when both are filled with charms that no recipe joins.
    const [a, b] = this._picks;
    return a && b ? recipeFor(recipes(), [a, b]) : null;
  }

  /** What the picks make, or what the recipe can. */
  private get _result(): Charm | null {
    const { _match: match, _picks: picks, _recipe: recipe } = this;
    const baseId = match?.recipe.fuseID ?? recipe?.fuseID;
    if (!baseId) return null;
    const exp = picks.reduce((sum, pick) => sum + (pick?.expVal ?? 0), 0);
    // A real pair is shown at the level its joint experience reaches: 20000 and 0 are looked up as
    // 20000, with level 1 if nothing is found. A recipe without a pair is shown at the top level
    // instead.
    return readCharm({ baseId, level: match ? (FateTpl.levelAt(baseId, exp)?.level ?? 1) : TOP_LEVEL });
  }

  private get _owned(): Charm[] {
    // Worn charms come first, and each group is sorted on its own, so a worn one stands before a
    // better one from the bag.
    const { bag, worn } = SysRef.fateManager.store;
    return [...worn.toSorted(byWorth), ...bag.toSorted(byWorth)];
  }

  private _isReady(recipe: FuseTpl): boolean {
    return isMakeable(recipe, this._owned) && !MyLogicData.isNotEnough(recipe.fuseStuff);
  }

  /** Begins anew with a recipe; what lies in the bag for it goes in by itself. */
  private _choose(recipe: FuseTpl | null): void {
    // Choosing the same recipe again would otherwise throw away what the player has put in by
    // hand.
    if (!recipe || recipe === this._recipe) return;
    this._recipe = recipe;
    const best = (kind: number): Charm | null =>
      SysRef.fateManager.store.bag.filter(({ baseId }) => baseId === kind).toSorted(byWorth)[0] ?? null;
    const picks = [best(recipe.fateID_1), best(recipe.fateID_2)] as const;
    // Without one at its top nothing comes of them: a hero may wear a better one.
    this._picks = picks.some((pick) => pick && pick.level >= TOP_LEVEL) ? picks : [null, null];
    this.renderpanel();
  }

  private _tap(slot: Slot): void {
    const own = this._picks[slot];
    const other = this._picks[slot ? 0 : 1];
    if (own) {
      FateTips.getMe().open(own, null, false);
      return;
    }
    // Compared by what they make, not by recipe: other pairs that yield the same kind remain on
    // offer.
    const from = this._recipe ? recipes().filter(({ fuseID }) => fuseID === this._recipe?.fuseID) : recipes();
    // The first charm has to be at the top level; its partner may have any level.
    const list = other ? partnersFor(from, other.baseId, this._owned) : candidatesFor(from, this._owned);
    if (list.length) DivineFuseGift.getMe().Show(list, (charm) => this.Set_selectObj(charm, slot));
    else SendMsgTools.messageLocalText(other ? NO_PARTNER : NONE);
  }

  private _fuse(): void {
    const { _match: match } = this;
    if (!match) SendMsgTools.messageLocalText(TWO_NEEDED);
    else if (MyLogicData.isNotEnough(match.recipe.fuseStuff)) {
      SendMsgTools.messageLocalText(TOO_FEW);
      leadToMissing(match.recipe.fuseStuff);
    } else {
      // The ids follow the order of the recipe, not of the slots: with the second kind in slot 0,
      // its id is still sent as fate2onlyid.
      const [{ onlyId: fate1onlyid }, { onlyId: fate2onlyid }] = match.charms;
      MessageBox.showMsg(StrTools.getLocalText(ASK), () =>
        this.sendRpcNotice('3.171', { index: match.recipe.id, fate1onlyid, fate2onlyid }),
      );
    }
  }

  private _answered({ newfate, thecode }: Reply<'3.172'>): void {
    SendMsgTools.msgByOper('3.172', thecode);
    // Any code but 0 is a refusal; the panel then stays open with its picks.
    const charm = !thecode && newfate ? readCharm(newfate) : null;
    if (!charm) return;
    this.closeMe();
    SysRef.soundCtrl.playEffectSound(EventSoundRes.ITEM_GOT, true);
    ItemGetPanel.showPanel([charm]);
  }

  /** Charms are as they are now; those that are gone leave their slots. */
  private _renew(): void {
    const { store } = SysRef.fateManager;
    // Looked up again by id, since a pick is a snapshot whose level or experience may have
    // changed.
    const [a, b] = this._picks.map((pick) => pick && store.find(pick.onlyId));
    this._picks = [a, b];
    this.renderpanel();
  }
}

/**
 * Rows of the list are matched to recipes by index alone, so drawing and selecting must both read
 * this same order.
 */
const recipes = (): readonly FuseTpl[] => TplTable.getTbl(FuseTpl).getFlattenList();
