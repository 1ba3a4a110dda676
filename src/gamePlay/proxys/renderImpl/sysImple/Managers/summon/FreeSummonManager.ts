/*
 * Runs a screen of four bells, one for each element, on which a pool is drawn for free and a
 * result can be kept later. The info message fills _types and _got; from these and the functions
 * that are open, _presentSet picks the four pools in use, and _check reports the outcome to the
 * hunt, the entrance and the red dots. A tap goes through _request, which either asks for a draw
 * or opens the earlier result, and the replies arrive in _drawn and _kept. Where _isElsewhere
 * holds, the message handlers return without doing anything.
 */
import { Tween, timer } from '#engine';
import {
  CardTool,
  CretType,
  GamePlayTpl,
  ManagerBase,
  ModelBox,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
  ViewSwitcher,
} from '#game';
import type { stFreeCardsGotPrizeRet, stFreeCardsInfo, stFreeCardsQueryGenRet, stFreeCardsType } from '#netData';
import { zixuanzhaohuanUI } from '#views';
import { askToKeepElement } from './askToKeep';
import { FreeCardSummonRetPanel } from './FreeCardSummonRetPanel';
import { FreeSummonRetPanel } from './FreeSummonRetPanel';
import { neighbours } from './neighbours';
import { FreeSummonCmd } from './SummonCmd';

/**
 * The order matters: an element's index is its offset from the first pool of a set and also its
 * place in BELLS and LANDS. Wind is 2, so in the set that starts at 102 its pool is 104.
 */
const ELEMENTS = ['Fire', 'Water', 'Wind', 'Thunder'] as const;
type Element = (typeof ELEMENTS)[number];
const BELLS = ['ui/zhaohuan/chime0.png', 'ui/zhaohuan/chime1.png', 'ui/zhaohuan/chime2.png', 'ui/zhaohuan/chime3.png'];
const LANDS = [
  'ui/zhaohuan/chimeLand0.webp',
  'ui/zhaohuan/chimeLand1.webp',
  'ui/zhaohuan/chimeLand2.webp',
  'ui/zhaohuan/chimeLand3.webp',
];
const RING = '鸣十声';
const HEARD = '查看结果';
/** The bell swings in from its hook. */
const SWING = 300;
const AWAY = 0.25;

/** Each function opens a set of its own: its first pool. */
const SETS = [
  { func: 70, first: 44 },
  { func: 129, first: 102 },
  { func: 130, first: 106 },
  { func: 131, first: 110 },
] as const;
const BASE = 44;
const STAGE = 374; // 通过第几关后可以保留免费十鸣的结果（提示在说明里）
const ENTRY = 21;
const BEST_STAR = 5;
const ON_DARK = '#edeef0';
/** Frames until a look at what waits to be kept. */
const SOON = 60;
/** Frames in which the heroes appear. */
const SHOWN = 120;

/** Ten free draws of each element, of which the player keeps one. */
export class FreeSummonManager extends ManagerBase<zixuanzhaohuanUI> {
  private _set: (typeof SETS)[number] = SETS[0];
  /**
   * Keyed by pool number. _told adds or overwrites entries and does not clear the map, so pools of
   * a set that is not in use stay known to _isOver.
   */
  private readonly _types = new Map<number, stFreeCardsType>();
  private _got = false;
  /** Whose bell hangs in the gate. */
  private _chosen: Element = 'Fire';
  /** The last one asked for. */
  private _asked = 0;

  constructor() {
    super(zixuanzhaohuanUI);
  }

  protected override initManager(): void {
    this.follow({
      [FreeSummonCmd.MSG_INFO]: this._told,
      [FreeSummonCmd.RET_SUMMON]: this._drawn,
      [FreeSummonCmd.RET_GET]: this._kept,
      '2.47': this._check,
      masterLevelChange: this._chooseSet,
      '7.16': this._chooseSet,
    });
  }

  /** The pool of an element in the present set, by its pool in the first. */
  getType(base: number): number {
    // A base of 46 is index 2, which gives 104 in the set that starts at 102. A base outside 44 to
    // 47 gives 0.
    const index = base - BASE;
    return index >= 0 && index < ELEMENTS.length ? this._set.first + index : 0;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    // _chosen is read at the tap and not when the handler is bound, so both buttons follow a later
    // choice.
    for (const ring of [_ui.btnBell, _ui.btnRing])
      ring.on('click', this, () => this._request(this._typeOf(this._chosen)));
    for (const element of ELEMENTS) {
      _ui[`btn${element}`].on('click', this, () => this._choose(element));
      if (this._isElsewhere) continue;
      RDBinder.bindRD(_ui[`imgTip${element}`], dotOf(element));
      _ui[`boxCard${element}`].mouseEnabled = false;
    }
  }

  /** A bell that nobody has rung yet hangs in the gate. */
  protected override afterOpen(): void {
    // If no element can be drawn, the previous choice stays.
    this._chosen = ELEMENTS.find((element) => this._canDraw(this._typeOf(element))) ?? this._chosen;
    this._render();
  }

  private _choose(element: Element): void {
    this._chosen = element;
    this._render();
    const { btnBell, imgLand } = this._ui;
    Tween.from(btnBell, { alpha: 0, rotation: 12 }, SWING, { coverBefore: true });
    Tween.from(imgLand, { alpha: 0 }, SWING, { coverBefore: true });
  }

  private _typeOf(element: Element): number {
    return this._set.first + ELEMENTS.indexOf(element);
  }

  private _canDraw(type: number): boolean {
    return this._types.get(type)?.candraw ?? false;
  }

  /** One of its results was kept. */
  private _isOver({ first }: (typeof SETS)[number]): boolean {
    // A pool without an entry counts as neither drawable nor filled, so a set nobody has told
    // about is over. One drawable pool keeps a set open even when _got is true; with none
    // drawable, unkept items keep it open until _got is true.
    const draws = ELEMENTS.map((_, i) => this._types.get(first + i));
    return !draws.some((draw) => draw?.candraw) && (this._got || !draws.some((draw) => draw?.items.length));
  }

  /** Some channels give a hundred draws instead. */
  private get _isElsewhere(): boolean {
    return neighbours.hundredcigarettes.isSpecialChannels();
  }

  private _request(thetype: number): void {
    // Noted here because _drawn reads only items and a code from the reply, yet has to pass the
    // pool on to the reveal.
    this._asked = thetype;
    if (this._canDraw(thetype)) {
      this.sendRpcNotice(FreeSummonCmd.REQ_SUMMON, { thetype });
      return;
    }
    const items = this._types.get(thetype)?.items ?? [];
    if (this._isOver(this._set) || !items.length) return;
    // Handed to the result panel as its callback, so the question comes up when the player presses
    // the button there, and the request goes out only through that question.
    const keep = (): void => askToKeepElement(() => this.sendRpcNotice(FreeSummonCmd.REQ_GET, { thetype }));
    const text = this._mayKeep
      ? StrTools.getLocalText(2444 /* &0&种元素的鸣钟结果中，可以保留&1&种 */, [4, 1])
      : StrTools.formatHTML(GamePlayTpl.queryDescByID(STAGE), ON_DARK);
    FreeSummonRetPanel.getMe().showPanel(items, { type: thetype, desc: text, callBack: keep });
  }

  private get _mayKeep(): boolean {
    return SysRef.autoHuntingManager.stageID >= GamePlayTpl.queryValueByID(STAGE);
  }

  private _told({ got, infos }: stFreeCardsInfo): void {
    if (this._isElsewhere) return;
    this._got = got;
    for (const info of infos) this._types.set(info.thetype, info);
    // The map and _got must be filled first, since _presentSet reads both, and _check then reports
    // on the set chosen here.
    this._set = this._presentSet;
    this._check();
  }

  private _drawn({ items, thecode }: stFreeCardsQueryGenRet): void {
    if (this._isElsewhere) return;
    SendMsgTools.msgByOper(FreeSummonCmd.RET_SUMMON, thecode);
    if (thecode) return;
    const item = items.map(({ itemid }) => itemid);
    const operItems = items.map(({ itemcount }) => itemcount);
    // Ids and counts travel as two arrays matched by index, so both must keep the order of items.
    SysRef.cardAniPanel.showPanel({ item, operItems }, { freeType: this._asked });
    // _types is not touched here: the redraw after 120 frames shows whatever the info message has
    // brought by then.
    timer.frameOnce(SHOWN, this, this._render);
  }

  private _kept({ items, thecode }: stFreeCardsGotPrizeRet): void {
    if (this._isElsewhere) return;
    SendMsgTools.msgByOper(FreeSummonCmd.RET_GET, thecode);
    if (thecode) return;
    // The earlier result and this screen both close before the kept items are shown. _got stays as
    // it is until the next info message.
    FreeSummonRetPanel.getMe().closeMe();
    this.closeMe();
    FreeCardSummonRetPanel.getMe().showPanel(items, { hideItem: true });
  }

  private _chooseSet(): void {
    if (this._isElsewhere) return;
    this._set = this._presentSet;
    timer.frameOnce(SOON, this, this._check);
  }

  /** What was drawn waits until it can be kept, however many sets have opened since. */
  private get _presentSet(): (typeof SETS)[number] {
    // Sets are tried in the order of SETS, so an older one with unkept results goes before a newer
    // one. With functions 70 and 129 open, items in pool 45 and _got false, pools 44 to 47 stay in
    // use. If every open set is over, the last open one is taken; if none is open, the first of
    // SETS.
    const open = SETS.filter(({ func }) => SysRef.funcopenManager.sysAvailable(func));
    return open.find((set) => !this._isOver(set)) ?? open.at(-1) ?? SETS[0];
  }

  private _render(): void {
    if (!this.isOpen) return;
    const { _ui } = this;
    _ui.gameTip.getComponent(ViewSwitcher)?.changeView(`${SETS.indexOf(this._set) + 1}`);
    _ui.labKeep.text = this._mayKeep ? '' : GamePlayTpl.queryDescByID(STAGE);
    for (const element of ELEMENTS) {
      const type = this._typeOf(element);
      // The chosen bell hangs in the gate, so its place in the row is dimmed.
      _ui[`imgBell${element}`].alpha = element === this._chosen ? AWAY : 1;
      const heard = this._types.get(type)?.items ?? [];
      const heroes = heard.map(({ itemid }) => CretType.getCardTpl(itemid));
      // Drawn items that are not heroes have no template and are passed over here; the list below
      // shows them by id and count.
      const best = heroes.find((hero) => hero && hero.star >= BEST_STAR);
      const box = _ui[`boxCard${element}`];
      box.visible = !!best;
      if (best) box.dataSource = iconOf(best.id);
      // The list and the large model exist once, so only the chosen element may fill them.
      if (element !== this._chosen) continue;
      _ui.listHeard.array = heard.map(({ itemcount, itemid }, i) =>
        heroes[i] ? iconOf(heroes[i].id) : { dwBaseId: itemid, dwCount: Number(itemcount) },
      );
      // Without a hero of five stars the first hero drawn is shown, and without any hero the name
      // is empty.
      _ui.boxBest.getComponent(ModelBox)?.show((best ?? heroes.find(Boolean))?.uiModel ?? '');
    }
    const chosen = ELEMENTS.indexOf(this._chosen);
    _ui.btnBell.skin = BELLS[chosen];
    _ui.imgLand.skin = _ui.imgSky.skin = LANDS[chosen];
    // Read after the loop, which has just filled the list; the button's label then follows this
    // same flag.
    _ui.labUnheard.visible = !_ui.listHeard.array.length;
    _ui.btnRing.label = _ui.labUnheard.visible ? RING : HEARD;
  }

  /** Tells the hunt and the city whether there is something left to choose. */
  private _check(): void {
    if (this._isElsewhere) return;
    this._render();
    const { func } = this._set;
    // Before the first info message the map is empty, so nothing is announced even if the function
    // is open.
    const show = SysRef.funcopenManager.sysAvailable(func) && this._types.size > 0 && !this._isOver(this._set);
    const res = `ui/zhandou/img_slzx${show ? 2 : 1}.png`;
    const desc = SysRef.funcopenManager.funcDescOf(func);
    SysRef.autoHuntingManager.setFreeSummonVis({ res, first: !show, show, desc });
    SysRef.actEntranceManager.setBtnState(ENTRY, show, this);
    // A set that has nothing left to draw but still waits to be kept shows its entrance without a
    // red dot.
    const lit = ELEMENTS.map((element) => show && this._canDraw(this._typeOf(element)));
    RDBinder.sendTip(this, RDType.FREE_SUMMON, lit.includes(true));
    for (const [i, element] of ELEMENTS.entries()) RDBinder.sendTip(this, dotOf(element), lit[i]);
  }
}

/**
 * 'Fire' becomes RDType.FREE_SUMMON_FIRE, so a new element needs a matching name in RDType.
 */
const dotOf = (element: Element): number => RDType[`FREE_SUMMON_${element.toUpperCase() as Uppercase<Element>}`];
const iconOf = (hero: number) => ({ dwBaseId: 0, dwCount: 1, card: CardTool.getNewCard(hero) });
