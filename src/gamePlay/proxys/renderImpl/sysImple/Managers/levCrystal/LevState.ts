import type { Card, Reply } from '#game';
import {
  CardCamp,
  CardJob,
  CardTool,
  GamePlayTpl,
  ManagerBase,
  MyLogicData,
  RoleBox,
  SendMsgTools,
  SysRef,
  Time,
  UITools,
} from '#game';
import { yuanlishuijing3UI } from '#views';
import type { Seat } from './CrystalSeat';
import { LevStateCD } from './LevStateCD';
import { LevStateConsecrate } from './LevStateConsecrate';
import { LevStateRemove } from './LevStateRemove';
import { LevStateSuccess } from './LevStateSuccess';
import { LevStateUnlock } from './LevStateUnlock';
import { LevStateUnlockTpl } from './LevStateUnlockTpl';
import { RealmAsk } from './RealmAsk';

const PLACES = 857; // 共鸣水晶每个阵营的格数
const LOWEST_STAR = 901; // 共鸣水晶供奉英雄的最低星级
const EARLIER_FIRST = 1834; // 请先解锁前面的位置
const PUT = 3;
/** The server's word for a camp without a consecrated hero. */
const NO_MODEL = 5;

/** The realm resonance: a camp's consecrated hero lends its level and its star to others. */
export class LevState extends ManagerBase<yuanlishuijing3UI> {
  static override readonly FUN_ID = 141;
  private _state: Reply<'28.186'> = { info: [], old: [] };
  /** The hero that shows, by owned id. */
  private _consecrated = 0;

  constructor() {
    super(yuanlishuijing3UI);
  }

  protected override initManager(): void {
    this.follow({
      '28.185': this._answered,
      '28.186': (state) => {
        this._state = state;
        if (this.isOpen) this.renderPanel();
      },
    });
    this.followOpen({ itemCmdUpdateBagItem: this._renderSeats, petRefresh: this.renderPanel });
  }

  request(type: number, params: readonly number[]): void {
    this.sendRpcNotice('28.185', { type, params: [...params] });
  }

  /** Whether the resonance lends it a level and a star. */
  holds(onlyId: number): boolean {
    return this._state.old.some(({ card_only_id }) => card_only_id === onlyId);
  }

  /** Who lends a camp its level; 0 is nobody. */
  modelOf(camp: number): number {
    return this._state.info.find((each) => each.camp === camp)?.used_card_id ?? 0;
  }

  /** How many heroes have their level from this one. */
  borrowersOf(onlyId: number): number {
    const info = this._state.info.find(({ used_card_id }) => onlyId && used_card_id === onlyId);
    return info?.shared_cards_onlyid.filter(Boolean).length ?? 0;
  }

  /** Takes a hero out of its place, here or in the crystal. */
  release(onlyId: number): void {
    if (this.holds(onlyId)) this.request(RealmAsk.TAKE, [onlyId]);
    else SysRef.levelShareMaster.release(onlyId);
  }

  /** Heroes in the resonance are free for all else. */
  checkIsState(_onlyId: number): boolean {
    return false;
  }

  /** Whether the next place can be paid for. */
  checkTipUnlockState(): boolean {
    const price = this._nextRow?.reqItem[0];
    return SysRef.funcopenManager.sysAvailable(LevState.FUN_ID) && !!price && !MyLogicData.isNotEnough([price]);
  }

  renderPanel(): void {
    this._renderHero();
    this._renderSeats();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabBelong.on('select', this, this.renderPanel);
    _ui.btnClickCard.on('click', this, () => LevStateConsecrate.getMe().setattribute(this._camp, this._consecrated));
    _ui.listState.on('select', this, (index: number) => {
      const seat = _ui.listState.array[index];
      _ui.listState.selectedIndex = -1;
      if (seat) this._tap(seat);
    });
  }

  protected override afterOpen(): void {
    const { tabBelong } = this._ui;
    const camps = CardCamp.campArr.map((camp) => this._hasLender(camp));
    for (const [tab, item] of tabBelong.items.entries()) item.disabled = !camps[tab];
    if (!camps[tabBelong.selectedIndex]) tabBelong.selectedIndex = Math.max(0, camps.indexOf(true));
    this.renderPanel();
  }

  /** Whether anybody of the camp lends or could lend. */
  private _hasLender(camp: number): boolean {
    return (
      this.modelOf(camp) > 0 || CardTool.getCards().some(({ Camp, Star }) => Camp === camp && Star >= lowestStar())
    );
  }

  private get _tab(): number {
    return this.uiLoader?.view ? Math.max(0, this._ui.tabBelong.selectedIndex) : 0;
  }
  private get _camp(): number {
    return CardCamp.campArr[this._tab];
  }
  private get _info() {
    return this._state.info.find(({ camp }) => camp === this._camp);
  }
  private get _opened(): number {
    return this._info?.shared_cards_site || 1;
  }
  private get _nextRow(): LevStateUnlockTpl | null {
    return LevStateUnlockTpl.nextOf(this._tab, this._opened);
  }

  private _renderHero(): void {
    const { _ui } = this;
    const card = CardTool.getCard(this._info?.used_card_id ?? 0);
    this._consecrated = card?.OnlyID ?? 0;
    _ui.boxHero.visible = card !== null;
    _ui.labNone.visible = card === null;
    _ui.labNone.text = this._hasLender(this._camp)
      ? '点此供奉一位英雄'
      : `英雄升到${CardTool.starWords(lowestStar())}后，可在此供奉`;
    _ui.boxModel.getComponent(RoleBox).setModelId = card?.panelModel ?? 0;
    if (!card) return;
    _ui.labHeroLev.text = `${card.Level}级`;
    _ui.labHeroName.text = card.Name;
    _ui.imgJob.resID = CardJob.getIcon(card.job);
    _ui.labJob.text = `[${CardJob.getName(card.job)}]`;
    _ui.listStar.Star = card.Star;
    _ui.labSteps.text = card.isRise ? stepWords(card.Task) : '';
    UITools.showViewSwitcherByName(_ui.imgCamp, card.CampUIName);
  }

  private _renderSeats(): void {
    const { _info: info, _opened: locknum } = this;
    const canOpen = this.checkTipUnlockState();
    const [price] = this._nextRow?.reqItem ?? [];
    this._ui.costPlace.visible = price !== undefined;
    if (price) this._ui.costPlace.setItem(price);
    this._ui.listState.array = Array.from({ length: GamePlayTpl.queryValueByID(PLACES) }, (_, index): Seat => {
      const card = CardTool.getCard(info?.shared_cards_onlyid[index] ?? 0);
      const own = this._before(card)?.level ?? 0;
      return { index, card, own, avT: info?.shared_cd[index] ?? 0, locknum, canOpen };
    });
  }

  private _before(card: Card | null) {
    return this._state.old.find(({ card_only_id }) => card_only_id === card?.OnlyID);
  }

  private _tap({ avT, card, index, locknum }: Seat): void {
    const row = this._nextRow;
    if (card) {
      const { cardid = 0, level = 0 } = this._before(card) ?? {};
      LevStateRemove.getMe().setRemoveinfo(level, cardid, { card });
    } else if (index < locknum && avT * 1000 > Time.nowMs) LevStateCD.getMe().ResetCD(this._tab, index);
    else if (index < locknum && !this._consecrated) SendMsgTools.msgByOper('28.185', NO_MODEL);
    else if (index < locknum)
      LevStateConsecrate.getMe().setinfo(this._camp, LevStateUnlockTpl.limitOf(this._tab, locknum), index);
    else if (index === locknum && row) LevStateUnlock.getMe().setLockInfo(row);
    else SendMsgTools.messageLocalText(EARLIER_FIRST);
  }

  private _answered({ params, result, type }: Reply<'28.185'>): void {
    const card = CardTool.getCard(params[0]);
    const before = this._before(card);
    if (result) SendMsgTools.msgByOper('28.185', result);
    else if (type === PUT && card && before) LevStateSuccess.getMe().showSuccess(before.cardid, before.level, card);
    if (this.isOpen) this._renderHero();
  }
}

/** Of who may be consecrated. */
const lowestStar = (): number => GamePlayTpl.queryValueByID(LOWEST_STAR);

/** How far an ascended hero has climbed in its realm. */
function stepWords(done: number): string {
  const steps = done.toString(2).replaceAll('0', '').length;
  return steps ? `已登${steps}步` : '初入此境';
}
