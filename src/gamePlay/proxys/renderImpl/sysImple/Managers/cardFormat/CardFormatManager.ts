import type { PointerInput } from '#engine';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { YYBling } from '#src/game/orv/render/sysTools/utils/YYBling';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import { Framework } from '#src/kelto/framework/Framework';
import { single } from '#src/kelto/framework/single';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { yingxiongbuzhenUI } from '#views';
import { reach } from '../../reach';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { UITools } from '../../UITools';
import type { WayBack } from '../../WaysBack';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { InsMapTpl } from '../combat/rows/InsMapTpl';
import type { BoxChoice } from '../messageBox/MessageBox';
import { MessageBox } from '../messageBox/MessageBox';
import { IntroPanel } from '../Others/IntroPanel';
import { ZhenFaTpl } from '../zhenFa/ZhenFaTpl';
import { CardFormatType } from './CardFormatType';
import type { FmtOptions } from './ChosenHeroes';
import { ChosenHeroes } from './ChosenHeroes';
import { countOf, strongestCamp } from './campBonuses';
import type { FormatBox } from './FormatBox';
import { FormationTpl } from './FormationTpl';
import { HeroCarrier } from './HeroCarrier';
import { lineBonuses } from './lineBonuses';
import { MultiFmtSumPanel } from './MultiFmtSumPanel';
import { neighbours } from './neighbours';
import { OpenEditor } from './OpenEditor';
import { unitsOf } from './StoredLineUps';

const ARTS_SYSTEM = 5;
const ABYSS_SUPPORT = 1;
const ABYSS: readonly number[] = [27, 28, 34];
const STAR_CAP = 600; // 计算阵容等级时英雄星级的上限
const RULES = 1159; // 1. 前排的英雄会优先受到攻击，适合放护卫。 2. 同阵营的英雄一起上阵，可以激…
const BECKON = 1000;
const functions = { arrays: 78, level: 92, companions: 110 };
const texts = {
  freeArtSlot: 1223, // 还有空余的道法位，确定离开吗？
  changed: 1224, // 阵容已有改动，是否保存？
  noArray: 1227, // 未配战阵
  plan: 62518004, // 佳人方案&0&
  shortPlan: 2493, // 方案&0&
  save: 62518000, // 保存阵容
  fight: 1740, // 开始挑战
};
/** By how much others must be stronger before the editor names them. */
const MUCH = 1.02;
/** Where those fight that name no place. */
const MAIN_GROUND = 1;
/** Room for the tabs of teams above the heroes. */
const TEAMS_HEIGHT = 84;
/** The line-ups that the switch offers. */
const modes = [0, 1, 2, 3, 4, 10, 13, 15, 11, 18];

/** What the editor was opened for. */
interface Occasion {
  /** The line-up asked for; -1 is none. */
  readonly type: number;
  /** Runs once the line-up is saved. */
  readonly callback: (() => void) | null;
  /** A battle waits: the callback starts it, and the editor closes. */
  readonly isChlg: boolean;
  /** It offers the line-ups of other modes. */
  readonly openTab: boolean;
  /** 1 shows the arts at once. */
  readonly openPage: number;
}
/** Whoever opens it without a word means the main line-up, and no battle. */
const plain: Occasion = { type: -1, callback: null, isChlg: false, openTab: true, openPage: 0 };

/** The editor of line-ups. Modes that need more derive theirs from it. */
export class CardFormatManager extends ChosenHeroes {
  private _occasion = plain;
  private _remindsOfArts = true;
  private _carrier: HeroCarrier | null = null;
  /** Where the player goes once the line-up is saved. */
  private _afterSaving: (() => void) | null = null;

  constructor() {
    // Each editor has a panel of its own: on a shared one all of them would answer the same tap.
    super(yingxiongbuzhenUI);
  }

  /** The editor that opened last. */
  static get openingCardFormatmanager(): CardFormatManager | null {
    return single(OpenEditor).manager;
  }

  protected override initManager(): void {
    super.initManager();
    // The tick was for a day.
    this.follow({ '28.29': () => (this._remindsOfArts = true) });
    this.followOpen({
      cardrefresh: this.renderBag,
      bagRefresh: this.heroesChanged,
      updateDaofa: this.refreshRelic,
      updateSubSys: ({ type }) => type === ARTS_SYSTEM && this.refreshRelic(),
      supportCardChange: this.refreshSupportCardData,
      funcConditionChange: this.showDoors,
    });
  }

  /** What these are for stands at `Occasion` and `FmtOptions`. `_gongType` is left out by all: modes of their own have taken its place. */
  openID(
    type = -1,
    callback: (() => void) | null = null,
    data: FmtOptions | null = null,
    isChlg = false,
    openTab = true,
    _gongType = 0,
    openPage = 0,
  ): void {
    this._occasion = { type, callback, isChlg, openTab, openPage };
    this._options = data ?? {};
    this.openMe();
  }

  /** It asks who goes into a battle that then begins. */
  get startsBattle(): boolean {
    return this.isOpen && this._ui.onStage && this._occasion.isChlg;
  }

  override get holdsEdits(): boolean {
    return true;
  }

  protected override initPanel(): void {
    const { _ui, boxes } = this;
    UIStage.getMe().setFree(this);
    this._carrier = new HeroCarrier(_ui, boxes, (card, from, to) => this.moveHero(card, from, to));
    for (const box of boxes) box.on('click', box, () => box.dataSource && this.delCard(box.dataSource));
    _ui.btnClose.on('click', this, this._leave);
    _ui.listCard.on('select', this, this._tapHero);
    _ui.tabBelong.on('select', this, this.renderBag);
    _ui.tabTeams.on('select', this, this.onTeamSelect);
    _ui.listMode.on('select', this, this.onTypeSelect);
    _ui.listMode.on('click', this, () => this._showModes(false));
    _ui.boxDes.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.listDaofa.on('click', this, this.openDaofa);
    for (const box of [_ui.boxGuardian, _ui.boxGuardianAdd]) box.on('click', this, this.openGuardians);
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    const { isChlg, openPage, openTab, type } = this._occasion;
    this.forgetEdits();
    _ui.tabPanel.visible = openTab && modes.includes(type);
    this.showDoors();
    _ui.btnSave.label = isChlg ? this.operChlgRes : this.operSaveRes;
    _ui.tabBelong.selectedIndex = 0;
    this.changeType(Math.max(0, type));
    single(OpenEditor).manager = this;
    if (openPage === 1) this.openDaofa();
  }

  /** What the player has unlocked by now. */
  protected showDoors(): void {
    const { boxBeauty, boxDes, boxZhenfa } = this._ui;
    const isOpen = (id: number): boolean => SysRef.funcopenManager.sysAvailable(id);
    boxZhenfa.visible = isOpen(functions.arrays);
    boxDes.visible = isOpen(functions.level);
    boxBeauty.visible = !!neighbours.beautyChangePanel && isOpen(functions.companions);
  }

  protected override afterClose(): void {
    this._carrier?.drop();
    this._afterSaving = null;
    this._occasion = plain;
    this._options = {};
    const open = single(OpenEditor);
    if (open.manager === this) open.manager = null;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const choice = { man: this, fmtType: this._type };
    this.tapped(target.name, {
      btnAuto: () => this._fill(),
      btnSave: () => this._save(),
      btnMyFmt: () => SysRef.fmtSumPanel.showSum(this.heroes.map(({ Camp }) => Camp)),
      btnMutiSum: () => MultiFmtSumPanel.getMe().open(this),
      btnZhenfa: () => reach(neighbours.zhenFaPanel)?.open({ ...choice, zhenFa: this.zhenFa }),
      btnBeauty: () => reach(neighbours.beautyChangePanel)?.showMe({ ...choice, beautyplanid: this.beautys }),
      comboBoxMode: () => this._showModes(!this._ui.listMode.visible),
      btnRelic: () => this.openRelicPanel(),
      zhujue: () => this.openDaofa(),
    });
  }

  // --- Which line-up
  /** Shows another line-up; of a group its first team, beside the tabs of all. */
  changeType(type: number): void {
    const { boxHeroes, btnMutiSum, labMode, tabTeams } = this._ui;
    const types = this._isMulti(type);
    const hasTabs = types.length > 0 && type !== CardFormatType.GODCAST_LEFT;
    this._type = types[0] ?? type;
    this.propose();
    this._showModes(false);
    labMode.text = CardFormatType.getFmtName(type);
    tabTeams.visible = btnMutiSum.visible = hasTabs;
    boxHeroes.top = hasTabs ? TEAMS_HEIGHT : 0;
    this.setTabSanjei(types.length);
    tabTeams.selectedIndex = 0;
    this.setTeamNum();
    this._showGround();
    this.renderPanel();
  }

  /** The place where this line-up will fight. */
  protected get ground(): number {
    const { battle = 0 } = this._options;
    return InsTpl.queryByID(battle)?.mapRes || (FormationTpl.getForMationById(this._type)?.mapRes ?? MAIN_GROUND);
  }

  private _showGround(): void {
    const [picture] = InsMapTpl.queryByID(this.ground)?.farMap[0] ?? [];
    this._ui.imgGround.skin = (picture && ResUrls.getMe().getFullResUrl('map', picture)) || '';
  }

  /** How many teams the player can go to. */
  protected setTabSanjei(teams: number): void {
    for (const [i, item] of this._ui.tabTeams.items.entries()) item.visible = i < teams;
  }

  protected onTeamSelect(index: number): void {
    const type = this._isMulti(this._type)[index];
    if (type === undefined || type === this._type) return;
    this._type = type;
    this.renderPanel();
  }

  protected onTypeSelect(index: number): void {
    if (this._ui.listMode.visible && index in modes) this.changeType(modes[index]);
  }

  private _showModes(on: boolean): void {
    const { listMode } = this._ui;
    listMode.visible = false;
    if (!on) return;
    listMode.array = modes.map((type) => ({ labName: CardFormatType.getFmtName(type) }));
    listMode.selectedIndex = modes.indexOf(this._type);
    listMode.visible = true;
  }

  // --- Drawing
  protected get boxes(): readonly FormatBox[] {
    const { box1, box2, box3, box4, box5, box6 } = this._ui;
    return [box1, box2, box3, box4, box5, box6];
  }

  /** Draws the edited line-up. */
  renderPanel(): void {
    this.refreshRelic();
    this.refreshGuardian();
    this.refreshZhenfa();
    this._refreshBeauty();
    this.heroesChanged();
  }

  protected override heroesChanged(): void {
    this.refreshBox();
    this.renderBag();
    this.refreshMyFmt();
    this.refreshDes();
    this.refreshChlgInfo();
  }

  /** Somebody grown waits on the bench. Whoever looks through one camp sees no others. */
  private get _isBehind(): boolean {
    if (this.isGroup || this._ui.tabBelong.selectedIndex > 0) return false;
    const sumOf = (cards: readonly Card[]): number => cards.reduce((sum, { Cp }) => sum + Cp, 0);
    return sumOf(this.getCandiArr()) > MUCH * sumOf(this.heroes);
  }

  /** The strongest stand there already. */
  get isStrongest(): boolean {
    const { heroes } = this;
    return !this.isGroup && this.getCandiArr().every((card) => heroes.includes(card));
  }

  refreshBox(index = -1): void {
    const isOpen = this.nowHeroNum < this.limit;
    for (const [pos, box] of this.boxes.entries()) {
      if (index < 0 || pos === index) box.dataSource = this.heroAt(pos);
      box.open = isOpen && pos < this.MAX;
    }
    this.refreshCP();
  }

  renderBag(): void {
    this._ui.listCard.array = this.describe(this.listed);
    this._ui.imgAutoTip.visible = this._isBehind;
  }

  protected override get listed(): readonly Card[] {
    const cards = this._options.candiArr ?? SysRef.cardBagManager.Cards;
    return cards
      .filter((card) => this.filterCandiOfCamp(card))
      .sort((a, b) => b.Level - a.Level || b.Star - a.Star || b.CardID - a.CardID);
  }

  /** Whether the chosen tab of camps shows a hero. */
  protected filterCandiOfCamp(card: Card): boolean {
    const camp = this._ui.tabBelong.selectedIndex - 1;
    return SysRef.cardBagManager.getListCardByCamp([card], camp, this._type).length > 0;
  }

  refreshCP(): void {
    const { _type: type } = this;
    // Developers see whether the server reckons the same.
    const stored = Framework.getMe().isDebug ? ` //\n${groupDigits(this.getCP(type))}` : '';
    this._ui.labCP.text = groupDigits(this.powerOf(type)) + stored;
  }

  /** That of a line-up as it is edited. Others lend their heroes with the power that they have at home. */
  powerOf(type: number): number {
    return this.heroesOf(type).reduce(
      (sum, card) => sum + (card.Data.disInfo?.hireScoreVal || this.getZhenfaCp(card, type)),
      0,
    );
  }

  /** A hero's power at its place in the chosen battle array, beside the heroes of a line-up. */
  getZhenfaCp(card: Card, type = this._type): number {
    const bonuses = this.bonusesOf(card, type);
    if (!bonuses.length) return card.Cp;
    const attrs = AttrType.combineAttrs(AttrType.combineAttrs(card.UnAddAttrs, card.starKingArr), bonuses);
    const pet = neighbours.pet?.getPetByCard(card.OnlyID);
    const power = AttrType.getCPByAttrs(AttrType.filterAttr(AttrType.getCurrAttr(attrs), card));
    return power + CardTool.getBonusCP(card.Data) + (pet ? card.getPetCp(pet, attrs) : 0);
  }

  /** What that place and those heroes bring it. */
  protected bonusesOf(card: Card, type: number): readonly AttrPair[] {
    return lineBonuses({
      card,
      pos: this.getSaveCardPos(card.OnlyID, type),
      heroes: this.heroesOf(type),
      array: this._saveZhenfa[type] ?? 0,
      arrayLevel: this.zhenfaLev,
    });
  }

  /** The level of the line-up: the stars of its heroes, each up to the cap. */
  refreshDes(): void {
    const cap = GamePlayTpl.queryValueByID(STAR_CAP);
    this._ui.labDesLev.text = `Lv${this.heroes.reduce((sum, { Star }) => sum + Math.min(cap, Star), 0)}`;
  }

  /** The button beckons until an array is chosen. */
  refreshZhenfa(): void {
    const { imgZhenfa, labZhenFa } = this._ui;
    const array = ZhenFaTpl.find(this.zhenFa, 1);
    labZhenFa.text = array?.name ?? StrTools.getLocalText(texts.noArray);
    if (array) YYBling.unregister(imgZhenfa);
    else YYBling.register(imgZhenfa, BECKON);
  }

  private _refreshBeauty(): void {
    const { beautys: plan } = this;
    this._ui.labBeauty.text = hasBeauty(plan) ? StrTools.getLocalText(texts.shortPlan, [plan + 1]) : '';
  }

  /** Counts the heroes of the strongest camp. */
  protected refreshMyFmt(): void {
    const camps = this.heroes.map(({ Camp }) => Camp);
    const camp = strongestCamp(camps);
    const { boxMyCamp, boxMyFmt, labMyFmt } = this._ui;
    boxMyFmt.visible = camp !== null;
    if (camp === null) return;
    UITools.showViewSwitcherByName(boxMyCamp, camp);
    labMyFmt.text = `×${countOf(camps, camp)}`;
  }

  /** A mode's hint on the size of the team. */
  protected setTeamNum(): void {}
  /** What a mode asks of the line-up. */
  protected refreshChlgInfo(): void {}

  /** What a line-up has besides its heroes, in words. */
  aidsOf(type: number): string {
    const { getLocalText } = StrTools;
    const array = ZhenFaTpl.find(this._saveZhenfa[type] ?? 0, 1)?.name ?? getLocalText(texts.noArray);
    const arts = this.artsOf(type).map(({ daofaName }) => daofaName);
    const plan = this._saveBeauty[type] ?? -1;
    const companions = hasBeauty(plan) && this._ui.boxBeauty.visible ? [getLocalText(texts.plan, [plan + 1])] : [];
    return [array, ...companions, ...arts].join(' · ');
  }

  // --- What pickers answer
  setZhenfa(type: number, zhenfaType: number): void {
    this._saveZhenfa[type] = zhenfaType;
    this.refreshZhenfa();
    this.refreshCP();
  }

  /** -1 takes the plan off. */
  setBeauty(type: number, index: number): void {
    this._saveBeauty[type] = index;
    this._refreshBeauty();
  }

  /** Heroes that nobody lends any more leave the line-up. */
  refreshSupportCardData({ type }: { readonly type: number }): void {
    if (type !== ABYSS_SUPPORT || !ABYSS.includes(this._type)) return;
    const { godCastSupport: support } = neighbours;
    const candiArr = support?.getHireArr(support.getHireHrros(ABYSS_SUPPORT)) ?? CardTool.getCards();
    this._options = { ...this._options, candiArr };
    this._saveData = Object.fromEntries(
      unitsOf(this._saveData)
        .filter(({ cardonlyid }) => this.getCard(cardonlyid))
        .map((unit) => [unit.postype, unit]),
    );
    this.heroesChanged();
  }

  override exchangeTeam(a: number, b: number): void {
    super.exchangeTeam(a, b);
    this.refreshRelic();
  }

  // --- What players do
  private _tapHero(index: number): void {
    const { listCard } = this._ui;
    const hero = listCard.array[index];
    // Nothing stays chosen, so that the same hero can be tapped again.
    listCard.selectedIndex = -1;
    if (hero?.placed) this.delCard(hero.card);
    else if (hero) this.bringCard(hero.card);
  }

  /** A hero was carried from a place, or from the list (-1), to a place or out of the line-up (-1). */
  protected moveHero(card: Card, from: number, to: number): void {
    if (to >= 0) this.placeCard(card, to);
    else if (from >= 0) this.delCard(card);
  }

  private _fill(): void {
    if (this.isGroup) this._fillTeams();
    else this.autoFormat();
    this.autoDaoFaFormat();
  }

  /** The team on the screen, and those of the group where nobody stands yet. */
  private _fillTeams(): void {
    const { _type: shown } = this;
    this.autoFormatMul();
    for (const [i, type] of this._isMulti(shown).entries()) {
      if (!this._ui.tabTeams.items[i]?.visible || unitsOf(this._saveMulti[type]).length) continue;
      this._type = type;
      this.autoFormatMul();
    }
    this._type = shown;
    this.heroesChanged();
  }

  /** What the button that saves says. */
  get operSaveRes(): string {
    return StrTools.getLocalText(texts.save);
  }
  get operChlgRes(): string {
    return StrTools.getLocalText(texts.fight);
  }

  protected override lineUpsStored(): void {
    super.lineUpsStored();
    if (!this.isOpen) return;
    // The loadout may lie over the editor: it shows what is being edited there.
    neighbours.zhujueBuzhen?.refreshData(this._arts, neighbours.zhujueSkin?.modelId ?? 0);
    this.renderPanel();
  }

  protected override saved(): void {
    const leave = this._afterSaving;
    this._afterSaving = null;
    if (leave) leave();
    const { callback } = this._occasion;
    if (leave || !callback) return;
    callback();
    // It may have opened the editor for something else.
    if (this._occasion.isChlg) this.closeMe();
  }

  private _save(): void {
    this._afterSaving = null;
    this.reqSave();
    const { heroExpdManager } = neighbours;
    if (heroExpdManager?.isOpen) heroExpdManager.unregisterNotice('2.40');
  }

  /** Another screen takes its place, and leads back to it: what was edited isn't forgotten without a question. */
  leaveFor(go: () => void): void {
    if (this.isOpen && this.isEdited) this.askToSave(go);
    else go();
  }

  /** Closing forgets what it was opened for. */
  override wayBack(): WayBack {
    const { _occasion, _options } = this;
    const open = super.wayBack();
    return () => {
      Object.assign(this, { _occasion, _options });
      return open?.() ?? false;
    };
  }

  protected askToSave(leave: () => void): void {
    // Whoever is refused still has what they edited.
    const save = (): void => {
      this._afterSaving = leave;
      this.reqSave();
    };
    MessageBox.ask(StrTools.getLocalText(texts.changed), { sure: save, other: { label: '不保存', act: leave } });
  }

  /** Arts and guardians are not forgotten without a question; heroes are. */
  private _leave(): void {
    const { getLocalText } = StrTools;
    const close = (): void => this.closeMe();
    const leave = (): void => (this.aidsChanged ? this.askToSave(close) : close());
    if (GameArgs.args.isAudit) close();
    else if (this._remindsOfArts && this.hasFreeArtSlot) {
      const remember = ({ noTipAgain }: BoxChoice): void => {
        this._remindsOfArts = !noTipAgain;
      };
      const sure = (choice: BoxChoice): void => {
        remember(choice);
        leave();
      };
      MessageBox.ask(getLocalText(texts.freeArtSlot), { sure, cancel: remember, showCheckBox: true });
    } else leave();
  }
}

/** Somebody of the plan comes along; -1 is none. */
const hasBeauty = (plan: number): boolean =>
  neighbours.beautyFormat?.getBeautys(plan).some((beauty) => beauty > 0) ?? false;
