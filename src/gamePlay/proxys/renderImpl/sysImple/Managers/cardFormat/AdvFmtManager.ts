import type { Int64, pbFullDataFormationInfo } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { pbCardLeaveFormationRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbCardLeaveFormationRet';
import { pbSetFullDataFormationRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbSetFullDataFormationRet';
import { SysRef } from '../../SysRef';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { AdvFmtType } from './AdvFmtType';
import { CardFormatManager } from './CardFormatManager';
import type { FmtOptions } from './ChosenHeroes';
import { NO_GUARDIAN } from './EditedLineUps';
import type { ListedHero } from './FormatCardCell';
import { neighbours } from './neighbours';
import { unitsOf } from './StoredLineUps';

const SAVE = '7.4';
const REMOVE = '7.8';
const { pbSetFullDataFormationRet_Dead: DEAD, pbSetFullDataFormationRet_SUCC: SAVED } = pbSetFullDataFormationRet;
/** The hero holds a cell of the territory. */
const POSTED = 14;
const WHOLE = 10_000;

interface AdvFmtOptions {
  /** The camps that may come; without it all may. */
  readonly campLimit?: readonly number[];
  /** The line-up begins empty. */
  readonly clear?: boolean;
}

/** The editor of line-ups whose heroes keep their life from fight to fight. Each run has one. */
export class AdvFmtManager extends CardFormatManager {
  /** It keeps them by their run's number and this, apart from all others. */
  static readonly _advFmtOff: number = 200_000;
  /** The run whose line-up is edited, by `AdvFmtType`. */
  protected _fmtType = 0;
  protected _opts: AdvFmtOptions = {};
  private readonly _candi = new Map<number, readonly Card[]>();
  /** What is left of lives, by line-up and hero, in ten-thousandths. */
  private readonly _rates = new Map<number, ReadonlyMap<number, number>>();
  private _isSaving = false;

  protected override initManager(): void {
    super.initManager();
    SendMsgTools.addOperMsgHandler(SAVE, (_, code, { nParam1 }) => {
      if (!this._isSaving || Number(nParam1) !== this._fmtType) return;
      this._isSaving = false;
      if (code === SAVED) this.saved();
    });
  }

  protected override hearLineUps(): void {
    this.follow({ '7.5': this.updateFullData, '2.60': this.updateAbi });
  }

  // --- What runs ask of it
  /** Opens the line-up of a run. Without candidates all own heroes may come. */
  open4Fmt(
    advFmtType: number,
    candidates: readonly Card[] | null = null,
    callback: (() => void) | null = null,
    opts: AdvFmtOptions = {},
    data: FmtOptions | null = null,
    isChlg = false,
    openTab = true,
  ): void {
    const cards = candidates ?? CardTool.getCards();
    const { domainManager: domain } = neighbours;
    for (const { Data, OnlyID } of cards)
      Data.fighting = domain ? domain.isFighting(OnlyID) || domain.isFight(OnlyID) : false;
    this._fmtType = advFmtType;
    this._opts = opts;
    this.setCandi(advFmtType, cards);
    this.openID(this.getFmtType(advFmtType), callback, data, isChlg, openTab);
  }

  /** Who may stand in the line-up of a run: own heroes, and those that others lend. */
  setCandi(advFmtType: number, cards: readonly Card[]): void {
    this._candi.set(this.getFmtType(advFmtType), cards);
    if (this.isOpen && advFmtType === this._fmtType) this.heroesChanged();
  }

  /** The number under which the line-up of a run is kept. */
  getFmtType(advFmtType: number): number {
    return advFmtType + AdvFmtManager._advFmtOff;
  }

  /** By the run; `hpRefresh` tells each hero what is left of its life. */
  override getCardsOfType(advFmtType: number, withPos = false, hpRefresh = false): Card[] {
    const type = this.getFmtType(advFmtType);
    const cards: Card[] = [];
    for (const { cardonlyid, postype } of unitsOf(this._data[type])) {
      const card = this.getCard(cardonlyid, type);
      if (!card) continue;
      if (hpRefresh) card.ext = { ...(card.ext ?? { hero: card.Data }), hprate: this.rateOf(type, cardonlyid) };
      cards[postype] = card;
    }
    return withPos ? cards : cards.filter(() => true);
  }

  override getCard(onlyId: number, type = this._type): Card | null {
    return this._candi.get(type)?.find(({ OnlyID }) => OnlyID === onlyId) ?? CardTool.getCard(onlyId);
  }

  override get zhenfaLev(): number {
    return super.zhenfaLev || SysRef.cardFormatManager.zhenfaLev;
  }

  // --- The editor
  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.labTitle.text = AdvFmtType.getName(this._fmtType);
    if (!this._opts.clear) return;
    this.beginWith({}, this.zhenFa);
    this.heroesChanged();
  }

  /** Who has fallen leaves the line-up, or it couldn't be saved. */
  protected override forgetEdits(): void {
    super.forgetEdits();
    for (const [type, line] of Object.entries(this._data)) {
      const standing = unitsOf(line).filter(({ cardonlyid }) => this.rateOf(Number(type), cardonlyid) > 0);
      this._saveMulti[Number(type)] = Object.fromEntries(standing.map((unit) => [unit.postype, unit]));
    }
  }

  protected get _candiArr(): readonly Card[] {
    return this._candi.get(this.getFmtType(this._fmtType)) ?? CardTool.getCards();
  }

  /** Lent heroes come first. */
  protected override get listed(): readonly Card[] {
    const isLent = ({ playerOnlyID }: Card): number => Number(!isOwn(playerOnlyID));
    return this._candiArr
      .filter((card) => this.filterCandiOfCamp(card))
      .toSorted((a, b) => isLent(b) - isLent(a) || b.Star - a.Star || b.Level - a.Level || b.CardID - a.CardID);
  }

  protected override filterCandiOfCamp(card: Card): boolean {
    const { campLimit } = this._opts;
    return (!campLimit || campLimit.includes(card.Camp)) && super.filterCandiOfCamp(card);
  }

  protected override describe(cards: readonly Card[]): ListedHero[] {
    return super.describe(cards).map((hero) => ({
      ...hero,
      life: this._lifeOf(hero.card),
      barred: hero.barred || (!hero.placed && !!hero.card.Data.fighting),
    }));
  }

  override addCard(card: Card): boolean {
    if (this._lifeOf(card) > 0 && !card.Data.fighting) return super.addCard(card);
    SendMsgTools.msgByOper(SAVE, card.Data.fighting ? POSTED : DEAD);
    return false;
  }

  protected override canAdd2Candi(card: Card): boolean {
    return this._candiArr.includes(card) && this._lifeOf(card) > 0 && !card.Data.fighting;
  }

  override reqSave(): void {
    const { _fmtType: formationtype, _type } = this;
    const heroes = unitsOf(this._saveData)
      .filter(({ cardonlyid }) => this.getCard(cardonlyid))
      .map(({ cardonlyid, fromonlyid, postype: cardpos }) => ({
        playeronlyid: isOwn(fromonlyid) ? MyLogicData.roleOnlyId : fromonlyid,
        cardonlyid: CardTool.getSrcOnlyID(cardonlyid),
        cardpos,
      }));
    const setinfos = [...heroes, ...this.getDaoFaBackParmByType(_type)];
    if (!setinfos.length) {
      SendMsgTools.msgByOper(REMOVE, pbCardLeaveFormationRet.pbCardLeaveFormationRet_EC_LASTONE);
      return;
    }
    this._isSaving = true;
    this.sendRpcNotice(SAVE, {
      formationtype,
      setinfos,
      beautyplanid: this.beautys,
      zhenfatype: this.zhenFa,
      guardianspiritid: this.guardianId,
    });
  }

  // --- As the server has them
  /** "7.5": all of one line-up. */
  protected updateFullData(info: pbFullDataFormationInfo): void {
    const { beautyplanid, cardinfos, formationType, godweapons, guardianspiritid, publicinfo } = info;
    const type = this.getFmtType(formationType);
    const infos = cardinfos.map(({ cardinfo, cardpos: postype, playeronlyid }) => ({
      cardonlyid: cardinfo?.cardonlyid ?? 0,
      belongtype: type,
      postype,
      fromonlyid: isOwn(playeronlyid) ? 0 : playeronlyid,
    }));
    const places = this.placesOf(infos, type);
    const rates = cardinfos.map(({ cardpos, curhp }) => [places[cardpos]?.cardonlyid ?? 0, curhp] as const);
    this._rates.set(type, new Map(rates));
    const [array] = publicinfo;
    this.updateDataOld({
      belongtype: type,
      infos,
      formationFightScore: [],
      beautyplanid,
      godweapons: {
        pos1: godweapons?.pos1?.index ?? 0,
        pos2: godweapons?.pos2?.index ?? 0,
        pos3: godweapons?.pos3?.index ?? 0,
      },
      zhenfatype: array?.zhenfatype ?? 0,
      zhenfalev: array?.zhenfalev ?? 0,
      guardianspiritid: guardianspiritid || NO_GUARDIAN,
    });
  }

  /** In ten-thousandths; who isn't in the line-up is taken for unhurt. */
  protected rateOf(type: number, onlyId: number): number {
    return this._rates.get(type)?.get(onlyId) ?? WHOLE;
  }

  /** 0 to 1. */
  private _lifeOf({ ext, OnlyID }: Card): number {
    return ext?.hpMax ? (ext.hpnow ?? 0) / ext.hpMax : this.rateOf(this._type, OnlyID) / WHOLE;
  }
}

const isOwn = (owner: Int64 = 0): boolean => !Number(owner) || `${owner}` === `${MyLogicData.roleOnlyId}`;
