/*
 * Keeps an event page in step with a pool that brings a wished hero. `_findPool` turns the open
 * event entry into the template `_curTpl`; server messages fill `_state` with counts and prizes
 * and `_curInfo` with the wish, and `_refresh` then updates page and red dots. Without `_curTpl`,
 * messages about the wish are dropped and the panel is not rendered, so the pool has to be found
 * first. Subclasses supply the pool entry, the chooser, the goal texts and the display of the
 * cost.
 */
import type { View } from '#engine';
import { timer } from '#engine';
import type { pbChoukaData, pbChoukaInfo, stQueryDetailOAInfo_RET } from '#netData';
import { canClaim } from '#src/game/orv/render/sysTools/utils/claims';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import type { zixuanzhaohuan3UI } from '#views';
import { codeSkin } from '../../codeSkin';
import { ActivityImpl } from '../activity/ActivityImpl';
import { ActivitySubTpl } from '../activity/ActivitySubTpl';
import { CardTableRwd } from '../activity/CardTableRwd';
import type { DrawTarget } from '../activity/CardTableRwdBox';
import { CardTool } from '../card/cardBase/CardTool';
import { CardJob } from '../card/type/CardJob';
import { FeatureTool } from '../role/FeatureTool';
import { drawTargets } from '../summon/drawTargets';
import { SummonTpl } from '../summon/SummonTpl';
import type { OptionBagPanel, WishedHero } from './OptionBagPanel';
import { wishedHero } from './OptionBagPanel';
import { wishOdds } from './wishOdds';

/** What `<WishAltar>` brings into a scene. */
type AltarView = View &
  Pick<
    zixuanzhaohuan3UI,
    | (
        | 'boxCard'
        | 'boxModel'
        | 'boxPmodel'
        | 'btnAdd'
        | 'btnCard'
        | 'btnOdds'
        | 'iconTarget'
        | 'imgItem'
        | 'imgJob'
        | 'imgNobody'
        | 'imgTime'
      )
    | ('imgTip' | 'imgTipFree' | 'imgTipUp' | 'imgType' | 'labLocation' | 'labName' | 'labPro' | 'labTime1' | 'labTip')
    | 'listStar'
  >;

interface Wish extends WishedHero {
  /** The draw that brings them at the latest. */
  readonly reqCnt: number;
}

/** An event whose pool brings a hero of the player's choice, at the latest after some draws. */
export abstract class WishTab<V extends AltarView> extends ActivityImpl<V> {
  protected _curTpl: SummonTpl | null = null;
  protected _curInfo: Wish | null = null;
  protected _state: pbChoukaData | null = null;
  private _model: ReturnType<typeof FeatureTool.getUIModel> | null = null;

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '3.64': this.updateData,
      '3.221': this.onRecvSyncInfo,
      // Events and belongings come in dozens.
      '28.20': () => timer.callLater(this, this._findPool),
      itemCmdUpdateBagItem: this._wealthChanged,
      updateBagWealth: this._wealthChanged,
    });
  }

  // --- What each has of its own
  /** The sub type of the entry that names the pool. */
  protected abstract readonly poolEntry: number;
  /** Where the hero is chosen. */
  protected abstract get chooser(): OptionBagPanel;
  /** Above and below the goals. */
  protected abstract get goalWords(): readonly [caption: string, tip: string];
  protected abstract renderCost(): void;

  // --- What the server tells
  override updateInfo(info: stQueryDetailOAInfo_RET): void {
    super.updateInfo(info);
    // The pool is looked up only if the base class has taken this info as its own.
    if (this._info === info) this._findPool();
  }

  private _findPool(): void {
    const entry = this.Master.getFindOpenActivityInfo(this.MAIN_TYPE, this.poolEntry);
    // The pool type stands as text in the first sub row of the entry. A missing entry, a missing
    // row or text that is no number all end in no pool.
    const type = entry && Number(ActivitySubTpl.queryByMainID(entry.mainID)[0]?.param4Desc);
    this._curTpl = type ? SummonTpl.queryByType(type) : null;
    this.checkTip();
  }

  updateData(state: pbChoukaData): void {
    this._state = state;
    this._refresh();
  }

  /** Whom the pool is to bring. */
  onRecvSyncInfo({ baodi, choukatype, selectid }: { baodi: number; choukatype: number; selectid: number }): void {
    // Answers for other pools come here too, and one that arrives before the pool is known is
    // lost; `afterOpen` therefore asks again.
    if (!this._curTpl || choukatype !== this.type) return;
    const hero = wishedHero(selectid);
    // An id that leads to no hero clears the wish.
    this._curInfo = hero && { ...hero, reqCnt: baodi };
    this._refresh();
  }

  get type(): number {
    // 0 stands for no pool.
    return this._curTpl?.type ?? 0;
  }
  protected get _data(): pbChoukaInfo | undefined {
    return this._state?.infos.find(({ choukatype }) => choukatype === this.type);
  }
  protected get _loop() {
    return this._state?.loopprizes.find(({ type }) => type === this.type);
  }
  /** Draws that count towards the goals. */
  get looptime(): number {
    return this._data?.looptime ?? 0;
  }

  /** Asks for another hero. */
  set card({ itemid: selectid }: WishedHero) {
    // The `selectid` makes this a choice; `reqOptionInfo` sends the same message without it merely
    // to ask.
    this.sendRpcNotice('3.221', { choukatype: this.type, selectid });
  }

  /** The server tells whom the pool is to bring. */
  reqOptionInfo(): void {
    if (this._curTpl) this.sendRpcNotice('3.221', { choukatype: this.type });
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { boxPmodel, btnAdd, btnCard, btnOdds, iconTarget, imgItem } = this._ui;
    // Given as a function, so that wish and draw count are read when the odds are asked for, not
    // when the panel is built.
    btnOdds.odds = () => wishOdds(this.type, this._curInfo?.itemid ?? 0, this._data?.oainstime ?? 0);
    for (const way of [btnAdd, btnCard, boxPmodel]) way.on('click', this, this._choose);
    // A tap leads to all goals, not to this one's tip.
    iconTarget.mouseEnabled = false;
    // Wrapped so that no event argument can arrive as `refresh`.
    imgItem.on('click', this, () => this.openIconRwd());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // The chooser belongs to this page and must not stay open without it.
    this.onceClosed(() => this.chooser.closeMe());
    // Has to come before `reqOptionInfo`, which sends nothing while the pool is unknown.
    this._findPool();
    this.reqOptionInfo();
  }

  protected override renderPanel(): void {
    if (!this._curTpl) return;
    this.renderCard();
    this.renderCost();
    this.renderIcon();
  }

  private _choose(): void {
    if (this._curTpl) this.chooser.showPanel(this._curInfo, this.type);
  }

  /** Whoever draws before anybody is wished for chooses now. */
  protected askForWish(): void {
    SendMsgTools.messageLocalText(Texts.CHOOSE_WISH);
    this._choose();
  }

  private _refresh(): void {
    // The page is drawn only while open, but the red dots must be right while it is closed too.
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }

  private _wealthChanged(): void {
    // Tests whether the event is open, not the page, because tickets gained elsewhere also change
    // the dots.
    if (this.Master.actIsOpen) timer.callLater(this, this._refresh);
  }

  /** Who was chosen, and after how many draws they come. */
  renderCard(): void {
    const { _curInfo: wish, _ui } = this;
    _ui.boxCard.visible = _ui.imgTime.visible = _ui.btnCard.visible = !!wish;
    _ui.btnAdd.visible = _ui.imgNobody.visible = _ui.labTip.visible = !wish;
    _ui.labName.text = wish?.name ?? '';
    // Draws still to go, counting the coming one: with `reqCnt` 50 and 47 draws made it shows 3,
    // and it never falls below 1.
    _ui.labTime1.text = wish ? `${Math.max(wish.reqCnt - (this._data?.oainstime ?? 0), 1)}` : '';
    // The figure is rebuilt only when the model differs. Without a wish the right side reads
    // `undefined`, so an old figure is destroyed and `_model` becomes null.
    if (this._model?.resID !== `${wish?.model}`) {
      this._model?.destroy();
      this._model = wish && _ui.boxModel.addChild(FeatureTool.getUIModel(wish.model));
    }
    // Everything below needs a hero.
    if (!wish) return;
    const card = CardTool.getNewCard(wish.id);
    _ui.imgJob.skin = codeSkin(CardJob.getIcon(card.Tpl.job));
    _ui.labLocation.text = CardJob.getName(card.Tpl.job);
    _ui.listStar.Star = card.Star;
    UITools.showViewSwitcherByName(_ui.imgType, card.CampUIName);
  }

  // --- Goals
  private get _targets(): readonly DrawTarget[] {
    return drawTargets(this._subid, this.type, this._loop?.prizes ?? []);
  }

  renderIcon(): void {
    const { _targets: targets, _ui } = this;
    // The first goal that cannot be got yet, or the last one when all can. With goals at 10, 30
    // and 50 and the first two reached, 32 draws read `32/50`.
    const next = targets.find(({ canGet }) => !canGet) ?? targets.at(-1);
    _ui.imgItem.visible = !!next;
    _ui.labPro.text = next ? `${this.looptime}/${next.count}` : '';
    if (!next) return;
    _ui.iconTarget.dataSource = next;
    // Brings the list of goals up to date if it is showing, without opening it.
    this.openIconRwd(true);
  }

  /** All of them. With `refresh` only if they show already. */
  openIconRwd(refresh = false): void {
    CardTableRwd.getMe().showPanel(this._targets, this.looptime, ...this.goalWords, refresh);
  }

  // --- Red dots
  get tipFree(): boolean {
    // The strict comparison with 0 keeps the dot off until the server has told how many free draws
    // were used.
    return !!this._curTpl?.freeCnt && this._data?.freetimesused === 0;
  }
  get tipOne(): boolean {
    return this._holds(1);
  }
  get tipTen(): boolean {
    return this._holds(10);
  }
  get tipRwd(): boolean {
    return this._targets.some(canClaim);
  }
  /**
   * Tickets in hand do not count here; `checkTip` passes them on separately as `tipOne`.
   */
  get red(): boolean {
    return this.tipFree || this.tipRwd;
  }

  private _holds(draws: number): boolean {
    const { itemCostCount = 0, itemCostId = 0 } = this._curTpl ?? {};
    // A pool without a ticket item never holds enough. At 3 tickets a draw, ten draws need 30.
    return itemCostId > 0 && QueryTools.getItemCountByID(itemCostId) >= itemCostCount * draws;
  }

  protected override checkTip(): void {
    const { MAIN_TYPE, Master, red, SUB_TYPE } = this;
    // The marks on the page are touched only while it is open; the frame is told either way.
    if (this.isOpen) {
      const { _ui } = this;
      _ui.imgTipFree.visible = this.tipFree;
      _ui.imgTipUp.visible = this.tipTen;
      _ui.imgTip.visible = this.tipRwd;
    }
    // The page and the entry that names its pool are two sub types of one event, and both show the
    // same dot.
    for (const subType of [SUB_TYPE, this.poolEntry])
      Master.updateSubActTipByManager(MAIN_TYPE, subType, red, this.tipOne);
  }
}
