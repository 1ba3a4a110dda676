/*
 * Holds the heroes bought for the run as cards under their run ids, and builds every such card
 * from a base id and the table row for its star. A full message from the server empties and
 * refills the bag, while a change adds, removes and may show a hero rising. Cards that also stand
 * in the line-up are renewed there in the same pass. The drawer lists the bag by camp, and a tap
 * either shows a hero or offers it for sale.
 */
import type { ItemRecord, TplTable as Table } from '#game';
import {
  afterTables,
  Card,
  CardCamp,
  CardRiseTpl,
  CardTool,
  CardTpl,
  FairyIntenTpl,
  MessageBox,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  TplTable,
  UITools,
} from '#game';
import type { pbOverlordPagodaBagChange, pbPagodaHero } from '#netData';
import { bazhezhita5UI } from '#views';
import { OverLordPagodaCmd } from './OverLordPagodaCmd';
import { OverLordPagodaHeroTpl } from './OverLordPagodaHeroTpl';
import { copiesToRise, ShopOper, ShopResult, SLOTS, soldFor } from './pagodaRules';
import { RunDrawer } from './RunDrawer';

/** What stands for a hero of the run in its messages. */
type RunHeroInfo = Pick<pbPagodaHero, 'baseid' | 'onlyid'>;

/** No player has it. */
const NOBODY = -1;
/**
 * Id for treasures and artifacts that are made here from tables and not taken from the player's
 * items.
 */
const MADE_UP = -1;

/** The first row for each value of a key. */
function firstBy<T, K>(rows: readonly T[], key: (row: T) => K): ReadonlyMap<K, T> {
  // A Map keeps the last value set for a key, so the rows go in backwards to let the first one
  // win. If rows A and B share key 7, B is set first and A replaces it.
  return new Map(rows.toReversed().map((row) => [key(row), row]));
}

/** The heroes that were bought for the run, and how any hero of the run is made. */
export class OverLordPagodaBag extends RunDrawer<bazhezhita5UI> {
  readonly door = 'btnBag';
  /** By their ids in the run. */
  readonly bag = new Map<number, Card>();
  /**
   * Whether a tap sells or shows. Each opening of the drawer begins with showing.
   */
  private _sells = false;
  /**
   * Read from the tables when the first hero needs equipment, then reused for all later ones.
   */
  private _gear: Gear | null = null;

  constructor() {
    super(bazhezhita5UI);
  }

  protected override initManager(): void {
    // Both handlers build cards out of table rows, so they go through afterTables.
    this.follow({
      [OverLordPagodaCmd.MSG_OVERLORDPAGODA_BAG]: afterTables(({ heros }) => this.updataCardBag(heros)),
      [OverLordPagodaCmd.RET_OVERLORDPAGODA_HERO]: afterTables(this._changed),
    });
  }

  // --- What the run gives each star
  get tpls(): readonly OverLordPagodaHeroTpl[] {
    return TplTable.getTbl(OverLordPagodaHeroTpl).getFlattenList();
  }
  getTplByStar(star: number): OverLordPagodaHeroTpl | null {
    // If several rows had the same star the last would win, unlike in firstBy.
    return this.tpls.findLast(({ heroStar }) => heroStar === star) ?? null;
  }
  getTplByIndex(index: number): OverLordPagodaHeroTpl | null {
    return this.tpls.findLast((row) => row.index === index) ?? null;
  }
  getSkillAllCnt(): number {
    return SLOTS;
  }

  /** A hero of the run; null when the tables lack it or its star. */
  newCard({ baseid, onlyid }: RunHeroInfo): Card | null {
    const tpl = CardTpl.queryByID(baseid);
    const row = tpl && this.getTplByStar(tpl.star);
    // Callers have to expect null: a hero without a row would have neither level nor quality.
    if (!row) return null;
    const { heroLev: lev, heroUpScale: insqua } = row;
    const disInfo = {
      cardid: baseid,
      cardonlyid: onlyid,
      cardlev: lev,
      cardqualev: insqua,
      startask: 0,
      equips: this.newEquip({ baseid, onlyid }, tpl),
      hasNoTreasure: true,
    };
    // The order of the spread matters: equips is blanked on the card itself, while disInfo keeps
    // the full list for the views that show the hero.
    const card = new Card({ ...disInfo, equips: undefined, lev, insqua, man: SysRef.overlordPagodaFmt, disInfo }, tpl);
    card.playerOnlyID = NOBODY;
    return card;
  }

  /** Its own treasure and the artifact for its art, as its star has them. */
  newEquip(info: RunHeroInfo | null, tpl: CardTpl | null): ItemRecord[] {
    const row = tpl && this.getTplByStar(tpl.star);
    if (!info || !row) return [];
    this._gear ??= readGear();
    const { artifacts, arts, treasures } = this._gear;
    // The level is written to both param1 and gemstoneID of the made-up record.
    const item = (dwBaseId: number, level: number): ItemRecord =>
      QueryTools.readItemTemplate({
        dwBaseId,
        dwCount: 1,
        i64Id: MADE_UP,
        param1: level,
        gemstoneID: level,
      }) as ItemRecord;
    // A level of 0 in the star's row means that this star has no treasure yet. Treasures are found
    // by sign, which the forms of one hero share, so all its stars get the same one.
    const treasure = row.jewelLev ? treasures.get(tpl.sign) : undefined;
    // Goes from the hero's id to its art and from the art's buffID to the artifact. A missing or
    // zero buffID is looked up as -1 instead.
    const artifact = row.fairyLev ? artifacts.get(arts.get(tpl.id)?.buffID || NOBODY) : undefined;
    return [
      ...(treasure ? [item(treasure.id, row.jewelLev)].filter(({ equipInfo }) => equipInfo) : []),
      ...(artifact ? [item(artifact.id, row.fairyLev)] : []),
    ];
  }

  /** Shows a hero with what its star has. */
  showHero({ Data, OnlyID: onlyId, Tpl }: Card): void {
    SysRef.cardInfo.showCard({ onlyId, tpl: Tpl, display: Data.disInfo });
  }

  /** What one more of a hero would do: lift those that the player has, come to nothing, or just be there. */
  getFateOf({ CardID, Sign, Star, Tpl }: Card): 'rises' | 'useless' | 'joins' {
    const forms = SysRef.overlordHeroPool.getCards().filter((card) => card.Sign === Sign);
    const own = [...this.bag.values()].filter((card) => card.Sign === Sign);
    // With no forms in the pool this is -Infinity, nothing matches it and the answer ends up as
    // 'joins'.
    const most = Math.max(...forms.map((card) => card.Star));
    if (own.some((card) => card.Star === most)) return 'useless';
    // Only copies of this very form count towards a rise, not other stars of the same hero.
    const owned = own.filter((card) => card.CardID === CardID).length;
    const next = forms.find((card) => card.Star > Star);
    if (!next) return 'joins';
    // The copy in question is counted too. If three are needed, owning one gives 2 and 'joins',
    // owning two gives 3 and 'rises'.
    return owned + 1 >= copiesToRise(Tpl.overlordVal, next.Tpl.overlordVal) ? 'rises' : 'joins';
  }

  // --- What the player has
  updataCardBag(heros: readonly RunHeroInfo[]): void {
    this.bag.clear();
    this._add(heros);
    this.renderPanel();
  }

  private _changed({ del, heros }: pbOverlordPagodaBagChange): void {
    // Additions come before removals, so an id in both lists ends up gone. The drawer and the camp
    // are drawn last, when the bag is complete.
    this._showRise(heros, del);
    this._add(heros);
    for (const { onlyid } of del) this.bag.delete(onlyid);
    this.renderPanel();
    SysRef.overlordPagoda.renderTeam();
  }

  private _add(heros: readonly RunHeroInfo[]): void {
    const { overlordPagodaFmt } = SysRef;
    for (const hero of heros) {
      const card = this.newCard(hero);
      if (!card) continue;
      this.bag.set(hero.onlyid, card);
      // The line-up gets a card of its own, so it doesn't share an object with the bag. The second
      // call can't give null, as the first has just succeeded with the same hero.
      if (overlordPagodaFmt.isInOverlordTeam(hero.onlyid)) overlordPagodaFmt.idOfTeams = this.newCard(hero)!;
    }
  }

  /** The second copy of a hero lifts the first one. */
  private _showRise(heros: readonly RunHeroInfo[], del: readonly RunHeroInfo[]): void {
    const shop = SysRef.overlordHeroShop;
    const { buyCard, buyStar } = shop;
    // -1 in either field means that no purchase waits to be shown. A rise also needs the bought
    // form among the removed heroes, since its copies were used up.
    if (buyCard === -1 || buyStar === -1 || !del.some(({ baseid }) => baseid === buyCard)) return;
    const risen = heros.find(({ baseid }) => {
      const tpl = CardTpl.queryByID(baseid);
      // Ids of one hero's forms are taken to differ by their stars. For a risen id 1005 with 5
      // stars and a bought star of 4, 1005 - 5 + 4 gives 1004, the bought card.
      return tpl !== null && tpl.id - tpl.star + buyStar === buyCard;
    });
    if (!risen) return;
    SysRef.upStarSucPanel.showPanel({ tpl: { id: buyCard, newID: risen.baseid }, card: CardTool.getNewCard(buyCard) });
    // Cleared once shown, so that the next change doesn't show the same rise again.
    shop.buyCard = shop.buyStar = -1;
  }

  // --- The panel
  protected override initPanel(): void {
    const { _ui } = this;
    UITools.bindListScrollTip(_ui.listCard, _ui.imgArrow, null, true);
    _ui.tabType.on('select', this, this.renderPanel);
    _ui.listCard.on('select', this, this._tap);
    _ui.btnSell.on('click', this, () => {
      this._sells = !this._sells;
      this.renderPanel();
    });
    _ui.btnBuy.on('click', this, () => SysRef.overlordHeroShop.openMe());
  }

  protected override afterOpen(): void {
    this._sells = false;
    this._ui.tabType.selectedIndex = 0;
    this.renderPanel();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { _sells: sells, _ui } = this;
    const { overlordPagodaFmt } = SysRef;
    // The first tab gives index -1 and so undefined, which lets every camp through; the second tab
    // is the first camp.
    const camp = CardCamp.campArrWithoutRaiden[_ui.tabType.selectedIndex - 1];
    const stands = ({ OnlyID }: Card): number => Number(overlordPagodaFmt.isInOverlordTeam(OnlyID));
    // Sorting works on a fresh array, so the bag keeps its order. The line-up comes first, then
    // higher stars, then higher ids. While selling, members of the line-up get price 0, which _tap
    // reads as not for sale.
    _ui.listCard.array = [...this.bag.values()]
      .filter(({ Camp }) => camp === undefined || Camp === camp)
      .sort((a, b) => stands(b) - stands(a) || b.Star - a.Star || b.CardID - a.CardID)
      .map((card) => ({ card, price: sells && !stands(card) ? soldFor(card.Tpl.overlordVal) : 0 }));
    _ui.btnSell.label = sells ? '不卖了' : '出售';
    _ui.labHint.text = sells ? '点一位英雄，换回一半的霸主令' : '凑齐两三位相同的英雄，就会合为更高星级';
  }

  private _tap(index: number): void {
    const { listCard } = this._ui;
    const { card, price } = listCard.array[index] ?? {};
    // Clearing the selection lets the same hero be tapped twice in a row. Should that raise
    // another select with -1, no card is found and the method returns.
    listCard.selectedIndex = -1;
    if (!card) return;
    if (!this._sells) this.showHero(card);
    else if (price)
      MessageBox.showMsg(
        StrTools.formatHTML(`出售${CardTool.starWords(card.Star)}的${card.Name}，换回${price}霸主令？`),
        () =>
          this.sendRpcNotice(OverLordPagodaCmd.REQ_OVERLORDPAGODA_HERO_SHOP, {
            ntype: ShopOper.SELL,
            parms: [card.OnlyID],
          }),
      );
    else SendMsgTools.msgByOper(OverLordPagodaCmd.REQ_OVERLORDPAGODA_HERO_SHOP, ShopResult.IN_TEAM);
  }
}

interface Gear {
  /** By the sign of the hero who alone may wear it. */
  readonly treasures: ReadonlyMap<number, { readonly id: number; readonly card: number }>;
  /**
   * By the hero's card id; its buffID leads on to the artifact.
   */
  readonly arts: ReadonlyMap<number, CardRiseTpl>;
  readonly artifacts: ReadonlyMap<number, FairyIntenTpl>;
}

function readGear(): Gear {
  // If the treasure table is absent, heroes simply go without treasures.
  const treasures = (TplTable.getTbl('mydb_yibao_tbl_utf8') as Table)?.getFlattenList() ?? [];
  // For artifacts, rows whose expd is 0 are left out before the first row for each con is chosen.
  return {
    treasures: firstBy(treasures as readonly { id: number; card: number }[], ({ card }) => card),
    arts: firstBy(TplTable.getTbl(CardRiseTpl).getFlattenList(), ({ cardID }) => cardID),
    artifacts: firstBy(
      TplTable.getTbl(FairyIntenTpl)
        .getFlattenList()
        .filter(({ expd }) => expd !== 0),
      ({ con }) => con,
    ),
  };
}
