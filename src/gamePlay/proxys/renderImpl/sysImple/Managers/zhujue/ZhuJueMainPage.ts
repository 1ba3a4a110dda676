/*
 * Holds the player's arts and shows them, beside the worn look, in a window with tabs. Server
 * message 3.27 and learned both merge into the same DaoArts object, which feeds the heroes'
 * attributes, the red dots and the list. The dots are checked whether or not the window is open,
 * while renderPanel does nothing when it is closed. Looks come from SysRef.zhujueSkin, which calls
 * strengthChanged and renderPanel here when they change.
 */
import { timer } from '#engine';
import type { AttrEntry, ManagerBase } from '#game';
import {
  AttrTip,
  AttrType,
  CardTool,
  FeatureTool,
  GameAction,
  IntroPanel,
  neighboursOf,
  PageFrame,
  RDBinder,
  RDType,
  reach,
  StrTools,
  SysRef,
  UIStage,
  ZhuJueWaiXianTpl,
} from '#game';
import { zhujueUI } from '#views';
import type { DaoArt } from './DaoArts';
import { DaoArts } from './DaoArts';

const FIGURE = 0;
const ARTS = 1;
const ROLE_DOT = 7;
const ARTS_DOT = 700005;
const RULES = 1306; // 1. 主角会随你一起成长。 2. 修炼道法、功法和神器，可以提升全队的实力。
const SUM_OF_ALL = 1674; // 以下为全部加成之和

/**
 * The relic manager is optional, so its absence is allowed for before it is used.
 */
const neighbours = neighboursOf<{ readonly relicManager?: ManagerBase }>();

/** The window of the player's main character: how it looks, its arts, and all else that it learns. */
export class ZhuJueMainPage extends PageFrame<zhujueUI> {
  static override readonly FUN_ID = 33;
  protected override readonly bar = 'tabZhujueType';
  private readonly _arts = new DaoArts();
  private _openIndex = FIGURE;
  /** What arts and looks give. */
  private _allShuXing: readonly AttrEntry[] = [];

  constructor() {
    super(zhujueUI);
    this.addOwnPage({ tab: FIGURE, label: '守钟人' });
    this.addOwnPage({ tab: ARTS, label: '道法', dot: ARTS_DOT });
  }

  protected override get entryDot(): number {
    return ROLE_DOT;
  }

  protected override initManager(): void {
    super.initManager();
    // A function is bound instead of a list, so the arts' attributes are read at the time of the
    // call and not as they stood at the start.
    CardTool.bindBounsAttrByID(() => this._arts.attrs);
    GameAction.bind(GameAction.eActionID.zhujueDaoFaBuZhen, () =>
      SysRef.cardFormatManager.openID(0, null, null, false, true, 0, 1),
    );
    const check = (): void => timer.callLater(this, this.checkTip);
    this.follow({
      '3.27': ({ infos }) => {
        this._arts.merge(infos);
        this.strengthChanged();
      },
      '2.47': check,
      '3.2': check,
      updateBagWealth: check,
      masterLevelChange: check,
    });
    this.followOpen({ funcConditionInited: this.refreshTabs });
  }

  // --- What others ask
  /** By sign. */
  get _daofaInfo(): Readonly<Record<number, DaoArt>> {
    return this._arts.all;
  }
  maxStarDStage(sign: number): DaoArt | undefined {
    return this._arts.all[sign];
  }
  get View(): zhujueUI {
    return this._ui;
  }

  /** An art has taken a step. */
  learned(art: Pick<DaoArt, 'sign' | 'lev' | 'star'>): void {
    // Takes the form of an entry of 3.27, with the sign as index, so that both ways end in one
    // merge.
    this._arts.merge([{ index: art.sign, lev: art.lev, star: art.star }]);
    this.strengthChanged();
    this.checkTip();
  }

  /** Everything as before the server has told of any art. */
  clearData(): void {
    this._arts.clear();
    this.strengthChanged();
  }

  /** Heroes have more of the main character now. */
  strengthChanged(): void {
    CardTool.allAttrsChanged();
  }

  checkTip(): boolean {
    if (!SysRef.funcopenManager.sysAvailable(this.FUN_ID)) return false;
    const isDue = this._arts.check();
    for (const dot of [ROLE_DOT, ARTS_DOT]) RDBinder.invite(this, dot, isDue);
    return isDue;
  }

  openDaoFa(): void {
    // Stored before opening, because afterOpen reads it to choose the tab. Closing sets it back,
    // so a plain opening starts on the figure.
    this._openIndex = ARTS;
    this.openMe();
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.tabZhujueType.on('select', this, this._turn);
    _ui.listDowInfo.on('select', this, (index: number) => {
      const art = _ui.listDowInfo.array[index];
      // The art is read before the selection is cleared. Should clearing raise select once more,
      // index -1 finds no art and nothing opens.
      _ui.listDowInfo.selectedIndex = -1;
      if (art) SysRef.zhujueDaofaDetail.openWithInfo(art);
    });
    _ui.imgDowTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnArraying.on('click', this, () => GameAction.doAction(GameAction.eActionID.zhujueDaoFaBuZhen));
    _ui.btnSkin.on('click', this, () => SysRef.zhujueSkin.openMe());
    // Whoever closes them is back here.
    if (neighbours.relicManager) UIStage.getMe().setFriend(this, neighbours.relicManager);
    RDBinder.bindRD(_ui.imgTipRelics, RDType.RELICS);
    _ui.btnRelics.on('click', this, () => reach(neighbours.relicManager)?.openMe());
    _ui.btnRoleShuXing.on('click', this, () =>
      AttrTip.getMe().open({
        attr: this._allShuXing,
        labDesc: true,
        labDescText: StrTools.getLocalText(SUM_OF_ALL),
      }),
    );
  }

  protected override afterOpen(): void {
    this._ui.tabZhujueType.selectByTag(this._openIndex);
    // Called here as well as on select, so the boxes are right even if choosing the tab raises no
    // event.
    this._turn();
    SysRef.funEntranceManager.selectRelic();
    this.checkTip();
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._openIndex = FIGURE;
  }

  private _turn(): void {
    const { boxDow, boxSkin, imgDowTip, tabZhujueType } = this._ui;
    // Tabs are told apart by tag and not by place. With nothing selected the tag is undefined, and
    // both boxes are hidden.
    const tag = tabZhujueType.items[tabZhujueType.selectedIndex]?.tag;
    boxSkin.visible = tag === FIGURE;
    boxDow.visible = tag === ARTS;
    // Others explain themselves.
    imgDowTip.visible = boxSkin.visible || boxDow.visible;
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    this._ui.listDowInfo.array = this._arts.listed;
    this._renderFigure();
  }

  private _renderFigure(): void {
    const { _ui } = this;
    // Comes before the early return below, so the attribute tip has current sums even if the look
    // has no row.
    this._allShuXing = this.RoleShuXing();
    // Walks a copy, since destroying a model can take it out of the very list that is being read.
    for (const model of [..._ui.boxModel.children]) model.destroy();
    const look = ZhuJueWaiXianTpl.queryByID(SysRef.zhujueSkin.modelId);
    if (!look) return;
    _ui.spBg.resID = look.bgImg;
    _ui.boxModel.addChild(FeatureTool.getUIModel(look.iconId));
    const attrs = this._allShuXing.filter(({ type }) => AttrType.BASE_ATTRS.includes(type));
    _ui.listSkinAttr.array = attrs;
    // Counts arts that could be activated now; an active art with a tip is left out.
    const ready = this._arts.listed.filter(({ act, tip }) => tip && !act).length;
    const next = ready ? `还有${ready}门道法等着激活，学会一门，全队都强一分。` : '';
    // The advice for beginners needs both conditions: no art ready and no base attributes. With
    // attributes but nothing ready, the line stays empty.
    _ui.labNext.text = next || attrs.length ? next : '还没学成一门。点开「道法」，看看每一门要些什么。';
    // Without attributes the line moves to where the list begins; otherwise it goes back to its
    // height in the layout.
    _ui.labNext.y = attrs.length ? Number(_ui.labNext.ui.y) : _ui.listSkinAttr.y;
    // The name is split over two labels: one of three characters gives 1 and 2.
    _ui.labSkinName1.text = look.name.slice(0, 1);
    _ui.labSkinName2.text = look.name.slice(1);
  }

  /** The sum of what arts and looks give, by type. */
  RoleShuXing(): AttrEntry[] {
    // Looks that are not active add nothing to the sum.
    const looks = SysRef.zhujueSkin.getRoleSkinData().flatMap(({ act, attr }) => (act ? attr : []));
    return AttrType.combineAttrs(this._arts.attrs, looks)
      .filter(({ value }) => value)
      .sort((a, b) => a.type - b.type);
  }
}
