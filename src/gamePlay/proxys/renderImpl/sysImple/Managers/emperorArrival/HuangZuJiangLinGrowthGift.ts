/*
 * Shows the growth steps of each hero, with a free gift and a pack for each star. The table's
 * steps are grouped by hero once, while the player's records are replaced as a whole by each
 * 119.1. getGrowthList joins the two into tiers, and the list, the red dots and the tip all follow
 * from these. A claim goes out as 119.2, whose answer brings only a message; what is shown changes
 * with the next 119.1.
 */
import type { ActFrameManager, AnyCard, GrowthTier } from '#game';
import {
  ActivityImpl,
  ActivityMainTpl,
  CardTool,
  CretType,
  GrowthGiftTpl,
  ReChargeTpl,
  SendMsgTools,
  StrTools,
  TplTable,
  UITools,
} from '#game';
import type { pbArrivalHero, pbArrivalStar } from '#netData';
import { tongxingliUI } from '#views';

const REACHED = 2545; // &0&

/**
 * A row of the table, with the card of the hero at the star that the row asks for.
 */
interface Step {
  readonly tpl: GrowthGiftTpl;
  readonly card: AnyCard;
}
/** A hero, to be chosen above. */
interface HeroIcon extends Step {
  readonly skin: string;
  readonly sign: number;
  readonly herotype: number;
  readonly redFcn: (sign: number) => boolean;
}

const isDue = ({ canGet, freeGot }: GrowthTier): boolean => canGet && !freeGot;

/** Each star of the heroes who may arrive brings a gift, and opens a pack. */
export class HuangZuJiangLinGrowthGift extends ActivityImpl<tongxingliUI> {
  private _cusTplDic: ReadonlyMap<number, readonly Step[]> | null = null;
  private _growth: readonly pbArrivalHero[] = [];

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, tongxingliUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '119.1': ({ heroes }) => {
        this._growth = heroes;
        // The panel is drawn only while it is open, but the tip shows outside it and has to follow
        // in either case.
        if (this.isOpen) this.renderPanel();
        this.checkTip();
      },
      '119.2': ({ errcode }) => SendMsgTools.msgByOper('119.2', errcode),
    });
  }

  // --- The heroes and their steps
  initTpls(): ReadonlyMap<number, readonly Step[]> {
    if (this._cusTplDic) return this._cusTplDic;
    const heroes = new Map<number, Step[]>();
    const { list } = TplTable.getTbl(GrowthGiftTpl).getTplInfo(0, { isCus: GrowthGiftTpl.HUANGZUJIANGLIN });
    // Steps stay in the order of the table, and getGrowthList takes the entries before and after a
    // step as its neighbours.
    for (const tpl of list)
      heroes.set(tpl.serType, [...(heroes.get(tpl.serType) ?? []), { tpl, card: CardTool.genCard(tpl.heroId) }]);
    this._cusTplDic = heroes;
    return heroes;
  }

  getIconList(): readonly HeroIcon[] {
    // A hero enters the map together with a first step, so taking the first one here can't fail.
    // It lends the hero its icon and picture.
    return [...this.initTpls()]
      .sort(([a], [b]) => a - b)
      .map(([sign, [{ card, tpl }]]) => ({
        tpl,
        card,
        skin: card.Tpl.icon ?? '',
        sign,
        herotype: sign,
        redFcn: (of) => this._waits(of),
      }));
  }

  getGrowthList(sign: number): readonly GrowthTier[] {
    const steps = this.initTpls().get(sign) ?? [];
    const entry = ActivityMainTpl.queryByID(this.Master.getSubID(this.MAIN_TYPE, this.SUB_TYPE));
    // One that comes again and again gives nothing away.
    const isLeftOut = ({ nrechargeid }: GrowthGiftTpl): boolean =>
      !!entry?.startTime && ReChargeTpl.queryByID(nrechargeid)?.needMoney === 0;
    // Gives null past either end and for a step that is left out, so a tier beside such a step
    // looks like the first or the last.
    const neighbour = (i: number): GrowthGiftTpl | null => {
      const tpl = steps[i]?.tpl;
      return tpl && !isLeftOut(tpl) ? tpl : null;
    };
    const reached = this.getMaxStar(sign);
    const gifts = this.getBackInfoByHeroSign(sign)?.starinfo.filter(({ freeget }) => !freeget).length ?? 0;
    return steps.flatMap(({ card, tpl }, i): readonly GrowthTier[] => {
      // This writes to the row itself, not to a copy, so whoever holds the same row sees these
      // fields too.
      Object.assign(tpl, { cardTpl: card.Tpl, cardTplStar: card.Star });
      // Without a record nothing counts as taken or bought: a limitNum of 3 leaves 3, and with
      // buytimes at 1 it leaves 2.
      const record = this._recordOf(sign, tpl.heroId);
      return isLeftOut(tpl)
        ? []
        : [
            {
              tpl,
              preTpl: neighbour(i - 1),
              nextTpl: neighbour(i + 1),
              canGet: reached >= card.Star,
              freeGot: record?.freeget ?? false,
              lastNum: tpl.limitNum - (record?.buytimes ?? 0),
              recharge: ReChargeTpl.queryByID(tpl.nrechargeid),
              isLocked: true,
              claim: () => this.getFreeAward(sign),
              gifts,
            },
          ];
    });
  }

  // --- How the player stands
  getBackInfoByHeroSign(sign: number): pbArrivalHero | null {
    return this._growth.find(({ herosign }) => herosign === sign) ?? null;
  }

  private _recordOf(sign: number, heroId: number): pbArrivalStar | undefined {
    return this.getBackInfoByHeroSign(sign)?.starinfo.find(({ cardid }) => cardid === heroId);
  }

  /** The highest star that the player's hero has reached. */
  getMaxStar(sign: number): number {
    // The highest card id is taken for the highest star, which holds as long as a hero's ids grow
    // with their stars. No record gives 0; the check is needed because Math.max of nothing is
    // -Infinity.
    const forms = this.getBackInfoByHeroSign(sign)?.starinfo.map(({ cardid }) => cardid) ?? [];
    return forms.length ? (CretType.getTpl(Math.max(...forms))?.star ?? 0) : 0;
  }

  /**
   * Names the hero and not the star, so the claim of each tier of a hero sends the same request.
   */
  getFreeAward(herosign: number): void {
    this.sendRpcNotice('119.2', { herosign });
  }

  private _waits(sign: number): boolean {
    return this.getGrowthList(sign).some(isDue);
  }
  get red(): boolean {
    return [...this.initTpls().keys()].some((sign) => this._waits(sign));
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    this._ui.iconList.on('select', this, this.selectChange);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { iconList } = this._ui;
    const heroes = this.getIconList();
    // This is -1 when no gift is waiting; the first opening then starts with the first hero, and
    // otherwise with the first who has one.
    const due = heroes.findIndex(({ sign }) => this._waits(sign));
    iconList.array = heroes;
    // Whoever comes back finds the hero whom they have left.
    if (iconList.selectedIndex < 0) iconList.selectedIndex = Math.max(0, due);
    else this.selectChange();
    UITools.reveal(iconList, due < 0 ? iconList.selectedIndex : due);
  }

  /**
   * New data redraws the chosen hero where the list stands. Scrolling is left to selectChange, so
   * that an update doesn't move the list under the player's hand.
   */
  protected override renderPanel(): void {
    this._ui.iconList.array = this.getIconList();
    this._showHero();
  }

  selectChange(): void {
    this._showHero();
    const { list } = this._ui;
    // The list may still stand where the hero before was left, so it goes back to the top before
    // the first gift that is due is brought into view.
    list.scrollTo(0);
    UITools.reveal(list, list.array.findIndex(isDue));
    this.checkTip();
  }

  private _showHero(): void {
    const { _ui } = this;
    // With nothing selected the index is -1, and the first hero is shown. Without heroes there is
    // no icon, and the panel stays as it is.
    const icon = this.getIconList()[Math.max(0, _ui.iconList.selectedIndex)];
    if (!icon) return;
    _ui.list.array = this.getGrowthList(icon.sign);
    _ui.labKingRewName.text = StrTools.getLocalText(REACHED, [icon.card.Name]);
    _ui.labKingRew.text = CardTool.starWords(this.getMaxStar(icon.sign));
    _ui.imgHero.resID = `${icon.tpl.img}.png`;
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.red);
  }
}
