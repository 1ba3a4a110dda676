import type { AttrEntry, Card, GridItem, Seat, ShownHero, Step, Wearable } from '#game';
import {
  AttrType,
  bestFirst,
  CardTool,
  PickPanel,
  QueryTools,
  ReturnsPanel,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  WornPage,
} from '#game';
import { xianqiUI } from '#views';
import type { Artifact } from './artifact';
import { attrsOf, idOf, inBag, levelRow, meltOf, powerOf, SLOT, worn } from './artifact';
import { FairyIntenPanel, FairyStep, FairyUpPanel } from './FairyRaise';

/** The star from which heroes hold one. */
const STAR = 10;
const GIVES = 987; // 将获得：

interface ArtifactChoice extends Wearable {
  readonly item: GridItem;
}

/** Fairy artifacts of heroes: each strengthens the art of one ascended hero. */
export class FairyManager extends WornPage<ArtifactChoice, xianqiUI> {
  static override readonly FUN_ID = 85;

  constructor() {
    super(xianqiUI, { tag: 'node27', label: '仙器', place: 17, ground: 'ui/yingxiong/heroRelics.webp' });
  }

  protected override initManager(): void {
    CardTool.bindBounsAttrByID(this.getAttrsByID, this);
    CardTool.bindBounsAttr(attrsOfShown);
  }

  // --- What others ask
  get fairys(): readonly GridItem[] {
    return inBag();
  }
  getAttrsByID(onlyId: number): AttrEntry[] {
    const artifact = worn(onlyId);
    return artifact ? attrsOf(artifact, artOf(CardTool.getCard(onlyId))) : [];
  }
  checkLock({ Star }: Card, showTip = false): boolean {
    if (Star < STAR && showTip) SendMsgTools.messageLocalText(Texts.OPENS_AT_HERO, [CardTool.starWords(STAR)]);
    return Star >= STAR;
  }
  checkTipFairy(card: Card): boolean {
    return this.fits(card) && this.checkTip(card);
  }

  // --- The page
  /** Who has fallen back can still take off what they hold. */
  protected override closedBy(card: Card): string {
    return this.checkLock(card) || worn(card.OnlyID) ? '' : CardTool.starWords(STAR);
  }
  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnMelt.on('click', this, () => this.melt());
    this._ui.btnUp.on('click', this, () => {
      const artifact = worn(this.card?.OnlyID ?? 0);
      if (artifact) FairyUpPanel.getMe().open(artifact);
    });
  }
  protected override renderCard(card: Card): void {
    super.renderCard(card);
    const artifact = worn(card.OnlyID);
    this._ui.btnUp.visible = artifact !== null;
    this._ui.imgTipUp.visible = artifact !== null && FairyUpPanel.getMe().checkTip(artifact);
  }

  protected seatsOf(card: Card): readonly Seat<ArtifactChoice>[] {
    const artifact = worn(card.OnlyID);
    const panels = [FairyIntenPanel.getMe(), FairyUpPanel.getMe()];
    const dot = artifact !== null && panels.some((panel) => panel.checkTip(artifact));
    const closed = this.checkLock(card) ? '' : CardTool.starWords(STAR);
    return [{ worn: artifact && this._choiceOf(artifact, card), dot: dot && !closed, closed }];
  }
  protected choicesFor(card: Card): readonly ArtifactChoice[] {
    return bestFirst(inBag().map((artifact) => this._choiceOf(artifact, card)));
  }
  protected put({ OnlyID: cardonlyid }: Card, _seat: number, choice: ArtifactChoice | null): void {
    const old = worn(cardonlyid);
    if (choice) this.sendRpcNotice('3.6', { i64WearId: idOf(choice.item), cardonlyid });
    else if (old) this.sendRpcNotice('3.7', { itemid: idOf(old), cardonlyid });
  }
  /** The one that was made for the hero. */
  protected override sourceOf(): number {
    return (this.card && CardTool.getCardFairy(this.card)) || FIRST;
  }
  protected override stepOf(_card: Card, _seat: number, { item }: ArtifactChoice): Step | null {
    const panel = FairyIntenPanel.getMe();
    return panel.isHighest(item) ? null : { label: '强化', dot: panel.checkTip(item), go: () => panel.open(item) };
  }

  private readonly _choiceOf = (item: GridItem, card: Card): ArtifactChoice => {
    const art = artOf(card);
    const row = levelRow(item);
    return {
      item,
      attrs: attrsOf(item, art),
      power: powerOf(item, art),
      ...(row && art === row.con && { note: StrTools.plain(row.desc) }),
      explain: (swap) => SysRef.fairyTips.telling(swap).openTips(item),
    };
  };

  // --- What is done with them
  send(kind: number, artifact: Artifact): void {
    this.sendRpcNotice('59.1', { itemonlyid: idOf(artifact), kind });
  }
  /** It forgets its levels, for gold. */
  recast(artifact: Artifact): void {
    const row = levelRow(artifact);
    if (!row?.recastItems.length) return;
    const [cost] = row.recastCost;
    ReturnsPanel.getMe().ask(
      { title: '重铸仙器', act: '重铸', words: '强化等级回到0，返还：', items: row.recastItems, cost },
      () => this.send(FairyStep.RECAST, artifact),
    );
  }
  /** Chooses what to take apart, and shows all that comes back. */
  melt(first: readonly GridItem[] = []): void {
    const all = inBag();
    const ids = new Set(first.map((each) => `${idOf(each)}`));
    const chosen = all.filter((each) => ids.has(`${idOf(each)}`));
    PickPanel.getMe().choose({ title: '分解仙器', none: '背包里没有仙器', all, chosen }, (picked) => {
      if (!picked.length) return;
      const words = StrTools.getLocalText(GIVES);
      ReturnsPanel.getMe().ask({ title: '分解仙器', act: '分解', words, items: meltOf(picked) }, () =>
        this.sendRpcNotice('2.104', { itemonlyids: picked.map(idOf) }),
      );
    });
  }
}

const FIRST = 638000;

/** The art of its immortal self that a hero has learned. */
const artOf = (card: Card | null): number =>
  card ? (SysRef.cardRiseMan.artOf({ cardid: card.CardID, startask: card.Task })?.dwBaseId ?? 0) : 0;

function attrsOfShown({ cardid, equips = [], startask }: ShownHero): AttrEntry[] {
  const art = SysRef.cardRiseMan.artOf({ cardid, startask })?.dwBaseId ?? 0;
  const artifacts = equips
    .map((gear) => ('baseInfo' in gear ? gear : QueryTools.readItemTemplate({ ...gear, dwBaseId: gear.dwBaseID })))
    .filter(({ equipInfo }) => equipInfo?.index === SLOT);
  return AttrType.combineAttrs(
    [],
    artifacts.flatMap((artifact) => attrsOf(artifact, art)),
  );
}
