/*
 * Shows a hero's gems, one socket for each gear slot, and tells other code whether gems can be
 * inlaid or improved. The base class `WornPage` runs the page and asks here for seats, choices and
 * next steps. What is inlaid is read from the gear's own records each time, so no copy is kept
 * that could go stale. `put` only sends a request. The functions at the end turn table rows into
 * choices and collect the gems of a hero.
 */
import type { Card, ItemRecord, Seat, Step, Wearable } from '#game';
import {
  AttrTip,
  AttrType,
  bestFirst,
  CardJob,
  CardTips,
  CardTool,
  GamePlayTpl,
  GemAttrTpl,
  neighboursOf,
  reach,
  StrTools,
  SysRef,
  WornPage,
} from '#game';
import { baoshixinxiUI } from '#views';
import { GemBreakPanel } from './GemBreakPanel';
import type { ShownGem } from './GemEntry';
import { gemPower, tplOf } from './GemEntry';
import { GemTips } from './GemTips';
import type { Socket } from './gemSockets';
import { canInlay, checkGemShenLian, checkMaxGem, gearIn, gemsFor, inlaidIn, isOpen, SLOTS } from './gemSockets';

/** Gems to begin with, a slot each, for heroes who hit: a global parameter. */
const FOR_FIGHTERS = 687; // 护卫与武修的推荐宝石（在说明里）
/** The same for others. */
const FOR_OTHERS = 688; // 术修与灵医的推荐宝石（在说明里）
const NO_GEAR = 922; // 请先穿戴装备
const SUGGESTED = 921; // 推荐镶嵌以下宝石
const NO_SOCKET = 2043; // 该装备没有镶嵌孔

/**
 * The manager is optional, so without it a tap on `btnIns` does nothing.
 */
const neighbours = neighboursOf<{ readonly gemInsManager?: { openMe(): boolean } }>();

export interface GemChoice extends Wearable {
  readonly item: ShownGem;
}

/** What can be done for a gem that sits in gear. */
interface Chances {
  /** A higher one lies in the bag. */
  readonly boolLev: boolean;
  /**
   * Lights the dots on this page; a better gem in the bag doesn't light them through `seatsOf`.
   */
  readonly boolShenLian: boolean;
}

/** The gems in a hero's gear, a socket each. */
export class CardGem extends WornPage<GemChoice, baoshixinxiUI> {
  static override readonly FUN_ID = 39;

  constructor() {
    super(baoshixinxiUI, {
      tag: 'node4',
      label: '宝石',
      dot: 216,
      box: 'boxGem',
      ground: 'ui/yingxiong/heroGems.webp',
    });
  }

  protected override initManager(): void {
    CardTool.bindBonusCP((hero) => gemsOn(hero).flatMap(({ skill }) => skill));
  }

  showMe(card: Card): void {
    // A call for another hero than the one on show is ignored.
    if (card === this.card) this.openMe();
  }

  /** Levels of all gems that a hero has. */
  getLevels(onlyId: number): number {
    return wornGems(onlyId).reduce((sum, { lev }) => sum + lev, 0);
  }

  // --- Whether there is something to do
  override checkTip(card: Card): boolean {
    return this.checkTipGem(card);
  }

  checkTipGem(card: Card | null): boolean {
    // Has to be `super.checkTip`: the class's own `checkTip` calls this method, and
    // `this.checkTip` would recurse without end.
    return !!card && isOpen() && super.checkTip(card);
  }

  checkCanInlay(card: Card): boolean {
    // One slot is enough; slots without gear are passed over.
    return SLOTS.some((slot) => {
      const gear = gearIn(card, slot);
      return gear !== null && canInlay(gear);
    });
  }

  /** The gem in it can be improved. */
  checkEquipGem(gear: Socket | null): boolean {
    const { boolLev, boolShenLian } = this.chancesOf(gear);
    return boolLev || boolShenLian;
  }

  /** It can take a gem, or a better one. */
  checkEquipCanWearGem(gear: Socket | null): boolean {
    // Gear without a socket is ruled out first, as is the whole function while it is closed.
    if (!gear?.equipInfo?.inlayGem || !isOpen()) return false;
    return canInlay(gear) || this.chancesOf(gear).boolLev;
  }

  chancesOf(gear: Socket | null): Chances {
    // No gear, no socket, a closed function and an empty socket all end as null, so both chances
    // are false and callers needn't check.
    const gem = gear?.equipInfo?.inlayGem && isOpen() ? inlaidIn(gear) : null;
    if (!gear || !gem) return { boolLev: false, boolShenLian: false };
    return { boolLev: checkMaxGem(gem.lev, gemsFor(gem.pos)), boolShenLian: checkGemShenLian(gear) };
  }

  // --- The page
  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnAttr.on('click', this, () => {
      // Without a hero the ID is 0 and the lookup is left to find what it can; the attributes of
      // all gems go into one list to be combined.
      const all = wornGems(this.card?.OnlyID ?? 0).flatMap((gem) => gem.allAttrs);
      AttrTip.getMe().open({ attr: AttrType.combineAttrs([], all) });
    });
    this._ui.btnIns.on('click', this, () => reach(neighbours.gemInsManager)?.openMe());
  }

  protected seatsOf(card: Card): readonly Seat<GemChoice>[] {
    return SLOTS.map((slot) => {
      const gear = gearIn(card, slot);
      // The order of cases counts: no gear, then no socket, each closed with its own note. An
      // empty socket has `worn` null but isn't closed, so it can take a gem.
      if (!gear) return { worn: null, closed: '无装备', note: StrTools.getLocalText(NO_GEAR) };
      if (!gear.equipInfo?.inlayGem) return { worn: null, closed: '无镶孔', note: StrTools.toStr(NO_SOCKET) };
      const gem = inlaidIn(gear);
      return {
        worn: gem && { ...choiceOf(gem, inlaid(gem, gear, card)), explain: () => this._explain(card, slot) },
        dot: this.chancesOf(gear).boolShenLian,
      };
    });
  }

  protected override together(_card: Card, things: readonly GemChoice[]) {
    // Items without a table row drop out here instead of breaking the sums.
    const gems = things.flatMap(({ item }) => tplOf(item) ?? []);
    return { attrs: gems.flatMap((gem) => gem.allAttrs), skills: gems.flatMap(({ skill }) => skill) };
  }

  protected choicesFor(_card: Card, slot: number): readonly GemChoice[] {
    return bestFirst(gemsFor(slot).map(({ data, tpl }) => choiceOf(tpl, data)));
  }

  protected put({ OnlyID }: Card, slot: number, choice: GemChoice | null): void {
    const id = SysRef.cardEquipManager.getEquip(OnlyID, slot)?.i64ItemID;
    // Both requests name the gear by its item ID, so nothing is sent for an empty slot.
    if (!id) return;
    // The gem is named by its base ID, not as a single item. Taking it out needs no gem at all, as
    // the gear has one socket.
    if (choice) SysRef.gemManager.sendREQ_INLAY(choice.item.dwBaseId, id, OnlyID);
    else SysRef.gemManager.sendREQ_OUTLAY(id, OnlyID);
  }

  protected override sourceOf(slot: number): number {
    return suggestedFor(this.card, slot);
  }

  /** Gems need gear with a socket. */
  protected override leadOf(slot: number): Step | null {
    const gear = this.card && gearIn(this.card, slot);
    // Null means that nothing stands in the way; otherwise the step leads to the same gear slot.
    if (gear?.equipInfo?.inlayGem) return null;
    return { label: gear ? '换装备' : '穿装备', go: () => SysRef.cardEquipManager.openSeat(slot) };
  }

  protected override stepOf(card: Card, slot: number, { item }: GemChoice): Step | null {
    const tpl = tplOf(item);
    if (!tpl) return null;
    // Refining and breaking open the same panel and differ in the label, where refining wins if
    // both apply. Combining is offered only to gems that can do neither and have a `showID`.
    if (tpl.refineId || tpl.canBreak) {
      const dot = this.chancesOf(gearIn(card, slot)).boolShenLian;
      return { label: tpl.refineId ? '神炼' : '突破', dot, go: () => GemBreakPanel.getMe().open(item) };
    }
    return tpl.showID ? { label: '合成', go: () => SysRef.gemOperPanel.openFor(tpl) } : null;
  }

  /** The first tap chooses a socket, the next one explains it. */
  protected override onClick(slot: number): void {
    const { card } = this;
    const gear = card && gearIn(card, slot);
    if (!card) return;
    // A seat not yet chosen, or one without a socket, is left to the base class. On the chosen
    // seat a filled socket explains its gem, and an empty one suggests a gem only if the player
    // has none that fits.
    if (this.seat !== slot || !gear?.equipInfo?.inlayGem) super.onClick(slot);
    else if (inlaidIn(gear)) this._explain(card, slot);
    else if (!gemsFor(slot).length) CardTips.getMe().openID(suggestedFor(card, slot), StrTools.getLocalText(SUGGESTED));
  }

  private _explain(card: Card, slot: number): void {
    const gear = gearIn(card, slot);
    // Looked up at the moment of the tap, since the gem may have changed since the seat was drawn.
    const gem = gear && inlaidIn(gear);
    if (gem) GemTips.getMe().openInlaid(inlaid(gem, gear, card), this.chancesOf(gear));
  }
}

/**
 * The row supplies attributes and power, the item what is shown and sent; `bestFirst` ranks these
 * choices.
 */
export const choiceOf = (gem: GemAttrTpl, item: ShownGem): GemChoice => ({
  item,
  attrs: gem.allAttrs,
  power: gemPower(gem),
});

/**
 * An inlaid gem is no item in the bag, so one is made up from its row, with `holder` naming the
 * gear and the hero it sits in.
 */
const inlaid = (tpl: GemAttrTpl, { i64ItemID = 0 }: ItemRecord, { OnlyID }: Card): ShownGem => ({
  dwBaseId: tpl.dwBaseId,
  dwCount: 1,
  holder: { id: i64ItemID, cardonlyid: OnlyID },
});

const wornGems = (onlyId: number): GemAttrTpl[] =>
  SLOTS.flatMap((slot) => {
    const gear = SysRef.cardEquipManager.getEquip(onlyId, slot);
    // A missing socket or gem becomes an empty array, which `flatMap` drops, so the result holds
    // real gems only.
    return (gear?.equipInfo?.inlayGem && inlaidIn(gear)) || [];
  });

/**
 * With `equips` filled the gems are read from there; if it is missing or empty, the gear is looked
 * up by the hero's ID.
 */
interface Wearer {
  readonly cardonlyid: number;
  readonly equips?: readonly { readonly gemstoneID?: number }[];
}

/** Of an own hero or a shown one. */
const gemsOn = ({ cardonlyid, equips }: Wearer): GemAttrTpl[] =>
  equips?.length
    ? equips.flatMap(({ gemstoneID }) => (gemstoneID ? (GemAttrTpl.queryByID(gemstoneID) ?? []) : []))
    : wornGems(cardonlyid);

/**
 * The parameter lists item IDs by slot, joined by '_': from '11_12_13' slot 1 gets 12. A slot
 * beyond the list gets 0, and without a hero the row for others is used.
 */
function suggestedFor(card: Card | null, slot: number): number {
  const row = card && CardJob.isSorOrWar(card.job) ? FOR_FIGHTERS : FOR_OTHERS;
  return Number(GamePlayTpl.queryDescByID(row).split('_')[slot] ?? 0);
}
