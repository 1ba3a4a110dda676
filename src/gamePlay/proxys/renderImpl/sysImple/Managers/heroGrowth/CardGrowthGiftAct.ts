/*
 * Runs the panel of growth gifts: a row of heroes, and for the chosen one a list of stages. The
 * rows come from the table and the progress from message 28.160, and stageOf joins the two
 * whenever stages are asked for. Nothing joined is stored, so a new message needs only a fresh
 * render and a check of the red mark.
 */
import { ActivityImpl, ActivityType, CardTool, CardTpl, SendMsgTools, StrTools, SysRef, UITools } from '#game';
import type { stNewHeroGrowType } from '#netData';
import { chengzhanglibao1UI } from '#views';
import { CardGrowthGiftTpl } from './CardGrowthGiftTpl';
import type { GrowthHero } from './GrowthHeroCell';
import type { GrowthStage } from './growthStages';
import { stageOf, waits } from './growthStages';

const SUB_TYPE = 1;
const TITLE = 2545; // &0&

/** Gifts for heroes on their way up: one for each star, and a pack beside it. */
export class CardGrowthGiftAct extends ActivityImpl<chengzhanglibao1UI> {
  /**
   * Empty until the first 28.160; until then stageOf gets undefined for each hero.
   */
  private _growth: readonly stNewHeroGrowType[] = [];

  constructor() {
    super(ActivityType.CHENGZHANGLIBAO, SUB_TYPE, SysRef.growthPackManager, chengzhanglibao1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.159': ({ errcode }) => SendMsgTools.msgByOper('28.159', errcode),
      '28.160': ({ typeinfo }) => {
        // Stored first, because both the panel and the mark read it through _infoOf. The mark is
        // checked even while the panel is closed.
        this._growth = typeinfo;
        if (this.isOpen) this.renderPanel();
        this.checkTip();
      },
    });
  }

  /** The heroes, in the order of the table. */
  getIconList(): GrowthHero[] {
    return this._types.map((herotype) => {
      // The first row can be taken unchecked: each type was read from this same table, so it has
      // at least one.
      const [{ cardId }] = this._rowsOf(herotype);
      return { herotype, skin: CardTpl.queryByID(cardId)?.icon ?? '', redFcn: (type) => this.getCellRed(type) };
    });
  }

  getCellRed(herotype: number): boolean {
    return this._stagesOf(herotype).some(waits);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.iconList.on('select', this, this._turn);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { iconList } = this._ui;
    // Setting the index leads to _turn through the select event. On a later opening the index is
    // already set, so _turn is called directly.
    if (iconList.selectedIndex < 0) iconList.selectedIndex = 0;
    else this._turn();
  }

  /** To a hero: what waits there is in sight. */
  private _turn(): void {
    // Must come first: the scrolling and the search below work on the array it fills.
    this.refreshCardGrowthList();
    const { listItem } = this._ui;
    listItem.scrollTo(0);
    UITools.reveal(listItem, listItem.array.findIndex(waits));
  }

  protected override renderPanel(): void {
    this._ui.iconList.array = this.getIconList();
    this.refreshCardGrowthList();
  }

  protected override checkTip(): void {
    const isOn = this._types.some((type) => this.getCellRed(type));
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, isOn);
  }

  /** What the chosen hero brings. */
  refreshCardGrowthList(): void {
    const { _ui } = this;
    // With nothing selected the index is -1, which is raised to 0 so that the first hero is shown.
    const herotype = this._types[Math.max(0, _ui.iconList.selectedIndex)];
    const [first] = this._rowsOf(herotype);
    // Reached with an empty table, where there is no type to show.
    if (!first) return;
    const star = this._infoOf(herotype)?.maxstar ?? 0;
    _ui.heroStar.text = StrTools.getLocalText(TITLE, [CardTpl.queryByID(first.cardId)?.name ?? '']);
    _ui.star.text = CardTool.starWords(star);
    _ui.imgHero.resID = `${first.img}.png`;
    _ui.listItem.array = this._stagesOf(herotype);
  }

  private get _types(): readonly number[] {
    // A Set keeps the order of first appearance: types 3, 3, 1, 3 give 3, 1. The icons are built
    // in this order, so a selected index also finds its type here.
    return [...new Set(CardGrowthGiftTpl.queryAll().map(({ herotype }) => herotype))];
  }
  private _rowsOf(type: number): readonly CardGrowthGiftTpl[] {
    return CardGrowthGiftTpl.queryAll().filter(({ herotype }) => herotype === type);
  }
  private _infoOf(type: number): stNewHeroGrowType | undefined {
    return this._growth.find(({ herotype }) => herotype === type);
  }
  private _stagesOf(type: number): GrowthStage[] {
    return this._rowsOf(type).map((tpl) => stageOf(tpl, this._infoOf(type)));
  }
}
