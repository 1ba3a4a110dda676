import type { PointerInput } from '#engine';
import { Rectangle, Tween, timer } from '#engine';
import {
  CardFormatType,
  ItemTpl,
  keepMiddle,
  ManagerBase,
  MessageBox,
  MyLogicData,
  SendMsgTools,
  StatusTpl,
  StrTools,
  SysRef,
  Texts,
  Time,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import type { pbCountryWarCity } from '#netData';
import { guozhanzi2UI } from '#views';
import type { CityBox } from './CityBox';
import { CountryBuy, CountryOperType } from './CountryOperType';
import { CountryTool } from './CountryTool';
import { CountryWarFormat } from './CountryWarFormat';
import { neighbours } from './neighbours';
import { TargetPanel } from './TargetPanel';

const ASK = '31.158';
const PAGECNT = 20;
/** Ms between two looks at the city. */
const REFRESH = 5000;
/** Ms between two taps that count. */
const TAP = 1000;
const FOLD = 500;
/** What stays of the side box when it is folded. */
const EDGE = 40;
const SHOP = 5;
const GILT = '#fcdd7e';
const CUT_OFF = 1206; // 与大本营断开连接的城池无法获得产出。
const texts = {
  none: Texts.NONE,
  finds: 31, // 随机奖励：
  points: 33, // 积分
  brings: 2569, // &1&，积分&3&
  soon: 70, // 刷新太快了，请稍后再试
  moveBattle: 48, // 此城正在交战，前往后会立即参战，是否前往？
  move: { enemy: 23, here: 24, far: 25 },
  attack: { base: 27, friend: 28, far: 29 },
};

/** A city: who guards it, what it brings, and what the player can do there. */
export class CityPanel extends ManagerBase<guozhanzi2UI> {
  private _city: pbCountryWarCity | null = null;
  private _page = 1;
  private _isShown = true;
  private readonly _asked = { refresh: -REFRESH, move: -TAP, attack: -TAP };
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_FORWARD, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(guozhanzi2UI);
    this._timer.timerListener = (_, text) => {
      if (this.isOpen) this._ui.labOccupyTime.text = text;
    };
  }

  get curId(): number {
    return this._city?.info?.id ?? 0;
  }
  get isBaseCity(): boolean {
    const row = SysRef.countryWar.getTpl(this.curId);
    return !!row && CountryTool.isCampBaseCity(row.type);
  }

  /** With `refresh` it only draws what is new. */
  showMe(city: pbCountryWarCity, refresh = false): void {
    this._city = city;
    if (refresh) {
      this.refresh();
      this._turnTo(this._page);
      TargetPanel.getMe().hearOf(SysRef.countryWar.isEnemy(city.info?.camp ?? 0) ? city.guards : []);
    } else this.openMe();
  }

  /** Somebody has taken the city, or sent the player home from it: others stand there now. */
  hearOf(camp: number): void {
    const { guards = [], info } = this._city ?? {};
    const stood = guards.some(({ mixonlyid }) => `${mixonlyid}` === `${MyLogicData.roleOnlyId}`);
    const isGone = stood && !SysRef.countryWar.isNowPos(this.curId);
    if (isGone || camp !== info?.camp) this._ask(CountryOperType.REQ_DETAIL);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, SysRef.countryWar);
    _ui.boxMap.on('resize', this, this._clip);
    this._clip();
    _ui.imgMap.on('mousedown', this, this._pull);
    _ui.labDesc.innerHTML = StrTools.formatHTMLById(CUT_OFF);
  }

  protected override afterOpen(): void {
    this.refresh();
    this._turnTo(1);
    this.keepAsking(this._renew);
  }

  private _renew(): void {
    this._ask(CountryOperType.REQ_DETAIL);
  }

  protected override afterClose(): void {
    this._timer.stopCount();
    this.sendRpcNotice(ASK, { qType: CountryOperType.REQ_UI });
    this._fold(true, 0);
    this._city = null;
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnRefresh: () => {
        if (!this._mayAsk('refresh', REFRESH)) SendMsgTools.messageLocalText(texts.soon);
        else this._ask(CountryOperType.REQ_DETAIL);
      },
      btnFormat: () => CountryWarFormat.getMe().openID(CardFormatType.COUNTRY_WAR),
      btnHide: () => this._fold(!this._isShown, FOLD),
      btnAtk: () => this._mayAsk('attack', TAP) && this.reqAtk(),
      btnMove: () => this._mayAsk('move', TAP) && this.reqMove(),
      btnPrev: () => this._turnTo(this._page - 1),
      btnNext: () => this._turnTo(this._page + 1),
      btnShop: () => neighbours.shopManager?.openByType(SHOP),
    });
  }

  reqMove(): void {
    const { countryWar } = SysRef;
    const { curId: id } = this;
    const { camp = 0, states = [] } = this._city?.info ?? {};
    const go = (): void => this._ask(CountryOperType.REQ_MOVE);
    const fights = states.some(({ itemcount, itemid }) => CountryTool.isAtking(itemid) && Number(itemcount) !== 0);
    if (countryWar.isEnemy(camp)) SendMsgTools.messageLocalText(texts.move.enemy);
    else if (countryWar.isNowPos(id)) SendMsgTools.messageLocalText(texts.move.here);
    else if (!countryWar.isBorder(id)) SendMsgTools.messageLocalText(texts.move.far);
    else if (!fights) go();
    else if (countryWar.leftMoveCnt > 0) MessageBox.showMsg(StrTools.getLocalText(texts.moveBattle), go);
    else countryWar.checkBuy(CountryBuy.MOVES);
  }

  reqAtk(): void {
    const { countryWar } = SysRef;
    const { guards = [], info } = this._city ?? {};
    if (this.isBaseCity) SendMsgTools.messageLocalText(texts.attack.base);
    else if (countryWar.isAlly(info?.camp ?? 0)) SendMsgTools.messageLocalText(texts.attack.friend);
    else if (!countryWar.isBorderNow(this.curId)) SendMsgTools.messageLocalText(texts.attack.far);
    else if (!guards.length) this._ask(CountryOperType.REQ_ATKNONE);
    else if (countryWar.leftAtkCnt > 0) TargetPanel.getMe().showMe(guards);
    else countryWar.checkBuy(CountryBuy.ATTACKS);
  }

  refresh(): void {
    const { _city: city, _ui } = this;
    const { countryWar } = SysRef;
    const row = countryWar.getTpl(this.curId);
    if (!city?.info || !row) return;
    const { camp, id, states } = city.info;
    const isBase = this.isBaseCity;
    _ui.htmlScore.innerHTML = this._income;
    _ui.htmlRwd.innerHTML = this._find;
    _ui.boxOcuppy.visible = !isBase && !!city.occpuytime;
    if (_ui.boxOcuppy.visible) this._timer.startCount(Time.since(city.occpuytime));
    else this._timer.stopCount();
    _ui.labCamp.text = CountryTool.getName(camp);
    _ui.labCount.text = `${city.guards.length}/${row.peopleCnt}`;
    _ui.htmlAttr.innerHTML = StrTools.formatHTML([row.desc, ...this._blessings].join('{br}'), '#E5D9C9', 20);
    _ui.labMainName.text = row.name;
    _ui.imgMainBg.skin = row.res && `ui/guozhan/${row.res}`;
    countryWar.initCompare();
    const isEnemy = countryWar.isEnemy(camp);
    _ui.btnAtk.gray = isBase || !isEnemy || !countryWar.isBorderNow(id);
    _ui.btnMove.gray =
      isEnemy ||
      countryWar.isNowPos(id) ||
      !countryWar.isBorder(id) ||
      (CountryTool.isNeutral(camp) && !city.guards.length);
    _ui.labDesc.visible = !CountryTool.isNeutral(camp) && !isBase && !countryWar.isLink(id, camp);
    countryWar.initCompare();
    _ui.btnShop.visible = states.some(({ itemid }) => CountryTool.isShop(itemid));
  }

  /** What it brings in an hour. */
  private get _income(): string {
    const row = SysRef.countryWar.getTpl(this.curId)!;
    const { getLocalText } = StrTools;
    if (this.isBaseCity) return getLocalText(texts.none);
    const [item = 0, count = 0] = row.rwd;
    const [points = 0] = row.score;
    const gain = item ? `${count}${ItemTpl.queryByID(item)?.name ?? ''}` : '';
    if (!points) return gain || getLocalText(texts.none);
    if (!gain) return `${points}${getLocalText(texts.points)}`;
    return getLocalText(texts.brings, [GILT, gain, GILT, `${points}`]);
  }

  /** What those have who attack it, who keep it, and whose base it is. */
  private get _blessings(): string[] {
    const { atkBuff, campBuff, defBuff } = SysRef.countryWar.getTpl(this.curId)!;
    const of = (words: string, [id, level]: readonly string[]): string[] => {
      const status = StatusTpl.queryByID(Number(id))?.[Number(level)];
      return status ? [`${words}${status.deepColorDesc}`] : [];
    };
    return this.isBaseCity ? of('全营：', campBuff) : [...of('攻城：', atkBuff), ...of('守城：', defBuff)];
  }

  /** What lies there. */
  private get _find(): string {
    const state = this._city?.info?.states.find(({ itemid }) => CountryTool.isRwd(itemid));
    if (!state) return '';
    const item = SysRef.countryWar.getTpl(this.curId)!.randomRwd.find(({ dwBaseId }) => dwBaseId === state.itemid);
    const words = item ? `${ItemTpl.queryByID(item.dwBaseId)?.name ?? ''}*${item.dwCount}` : '';
    return StrTools.getLocalText(texts.finds) + words;
  }

  // --- Guards
  renderPlayer(): void {
    const guards = (this._city?.guards ?? []).slice((this._page - 1) * PAGECNT, this._page * PAGECNT);
    for (const [i, box] of this._boxes.entries())
      box.dataSource = guards.find(({ guardId }) => guardId % PAGECNT === i) ?? null;
  }

  private _turnTo(page: number): void {
    const pages = Math.max(1, Math.ceil((this._city?.guards.length ?? 0) / PAGECNT));
    this._page = Math.min(pages, Math.max(1, page));
    this._ui.btnPrev.visible = this._page > 1;
    this._ui.btnNext.visible = this._page < pages;
    this.renderPlayer();
  }

  private get _boxes(): CityBox[] {
    return Array.from({ length: PAGECNT }, (_, i) => this._ui[`boxCity${i}` as 'boxCity0']);
  }

  private _ask(qType: number): void {
    this.sendRpcNotice(ASK, { qType, parm1: this.curId });
  }

  private _mayAsk(what: 'refresh' | 'move' | 'attack', rest: number): boolean {
    if (timer.now - this._asked[what] < rest) return false;
    this._asked[what] = timer.now;
    return true;
  }

  private _fold(isShown: boolean, time: number): void {
    const { boxHide, btnHide } = this._ui;
    this._isShown = isShown;
    const complete = (): void => {
      btnHide.rotation = isShown ? 0 : 180;
    };
    Tween.clearAll(boxHide);
    Tween.to(boxHide, { x: isShown ? 0 : EDGE - boxHide.width }, time, { complete });
  }

  private _clip(): void {
    keepMiddle(this._ui.imgMap, this._ui.boxMap);
  }

  private _pull(): void {
    const { boxMap, imgMap } = this._ui;
    const x = Math.max(0, imgMap.width - boxMap.width);
    const y = Math.max(0, imgMap.height - boxMap.height);
    imgMap.startDrag({ area: new Rectangle(-x, -y, x, y), inertia: true, elasticDistance: 0, elasticTime: 300 });
  }
}
