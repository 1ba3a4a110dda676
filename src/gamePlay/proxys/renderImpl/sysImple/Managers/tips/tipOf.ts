/*
 * Finds the tip that suits an item and opens it. `openTipOf` walks through `choices` from the top
 * and takes the first whose `fits` holds, so narrow cases must stand above broad ones. Each choice
 * names its tip by a key of `Tips` and turns the common `Ask` into the arguments that this tip
 * wants. When nothing fits, or the tip of the kind is absent, the plain item tip opens instead.
 */
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { neighboursOf } from '../../neighboursOf';
import type { Swap } from '../cardPanel/worn/wornChanges';
import type { GridItem } from '../grid/GridItem';
import { ItemType } from '../item/ItemType';
import type { GearTip, ItemTip, Tips } from './neighbours';

/** Items of any kind that are only told of. */
const PLAIN = -1;
/**
 * The slot that parts three tips: gear in it goes to `fairyTips`, gear in higher slots to
 * `szTips`, and what is left to `equipTip`.
 */
const FAIRY = 5;

interface Ask {
  readonly item: GridItem;
  readonly canOper: boolean;
  readonly topFunID: number;
  readonly hide: boolean;
  /**
   * Not an argument of `open`: it is set on the tip itself before that opens.
   */
  readonly swap?: Swap;
}

interface Neighbours {
  readonly gemManager?: { refreshGem(item: GridItem): void };
}
const neighbours = neighboursOf<Neighbours>();

/** The tip of one kind of items. */
interface Choice {
  readonly name: keyof Tips;
  fits(ask: Ask): boolean;
  open(tip: never, ask: Ask): void;
}
/**
 * Checks `fits` and `open` against the type of the named tip, then gives that type up.
 * `Choice.open` takes `never`, which lets choices for unlike tips share one array.
 */
const choice = <K extends keyof Tips>(
  name: K,
  fits: (item: GridItem, ask: Ask) => boolean,
  open: (tip: NonNullable<Tips[K]>, ask: Ask) => void,
): Choice => ({ name, fits: (ask) => fits(ask.item, ask), open });

/**
 * Asked near the top of the list, so a plain item never gets as far as the choices by kind below.
 */
const isPlain = ({ baseInfo }: GridItem): boolean => baseInfo?.gameActionId === PLAIN;
const isKind =
  (kind: number) =>
  ({ baseInfo }: GridItem): boolean =>
    baseInfo?.type === kind;
/**
 * Gear without `equipInfo` counts as slot 0, which is below `FAIRY`, and so ends at `equipTip`.
 */
const gearIn =
  (fits: (slot: number) => boolean) =>
  (item: GridItem): boolean =>
    ItemType.isEquip(item) && fits(item.equipInfo?.index ?? 0);

/** The first that fits counts. */
const choices: readonly Choice[] = [
  choice(
    'chipItemTips',
    (item) => isPlain(item) && ItemType.isChip(item),
    (tip, { item, canOper }) => tip.openTips(item, OrvRender.myFloat, canOper),
  ),
  choice('itemTips', isPlain, openItemTip),
  choice(
    'runeTips',
    (item) => ItemType.isRune(item) && !isExpRune(item),
    (tip, { item }) => tip.open(item),
  ),
  choice('gemTips', ItemType.isGem, (tip, { item, hide }) => {
    // Writes `itemid` into the caller's own item, not into a copy, before the gem manager gets it.
    if (item.baseInfo?.gemID) neighbours.gemManager?.refreshGem(Object.assign(item, { itemid: item.baseInfo.id }));
    tip.open(item, null, true, false, hide);
  }),
  choice('cardSoulTip', isKind(ItemType.CARD_SOUL), openItemTip),
  choice('fragmentTips', ItemType.isCardFragment, openItemTip),
  choice('selectTips', ItemType.isSelectItem, (tip, { item }) => tip.open(item, null, true)),
  choice('jewelTip', (item) => ItemType.isEquip(item) && item.baseInfo.subType === ItemType.SUB_JEWEL, openGearTip),
  choice(
    'fairyTips',
    gearIn((slot) => slot === FAIRY),
    openGearTip,
  ),
  choice(
    'szTips',
    gearIn((slot) => slot > FAIRY),
    (tip, { item, canOper, topFunID, hide }) => tip.open(item, null, canOper, topFunID, hide),
  ),
  choice('equipTip', (item) => ItemType.isEquip(item), openGearTip),
  choice('chipTips', isKind(ItemType.CHIP), (tip, { item }) => tip.open(item)),
  choice('weaponStorePiecesTips', isKind(ItemType.SHENBING), (tip, { item }) =>
    tip.openTips(item, OrvRender.myFloat, false),
  ),
  choice(
    'fateTips',
    ({ baseInfo }) => !!baseInfo?.fateID,
    (tip, { item, canOper }) => tip.open(item, null, canOper),
  ),
  choice(
    'graphTips',
    ({ baseInfo }) => !!baseInfo?.graphID,
    (tip, { item }) => tip.openItem(item.dwBaseId),
  ),
  choice(
    'grimoiresTips',
    ({ dwBaseId }) => !!TplTable.getTbl('mydb_modian_tbl')?.getTplInfo(dwBaseId),
    (tip, { item }) => tip.openItem(item.dwBaseId),
  ),
  choice(
    'fashionPrevPanel',
    // In the bag it can be put on.
    ({ baseInfo }, { canOper }) => !!baseInfo?.fashion && !canOper,
    (tip, { item }) => tip.openItem(item.dwBaseId),
  ),
  choice(
    'badgeTip',
    (item) => ItemType.isBadge(item) && !!item.badgeTpl?.quality,
    (tip, { item, canOper }) => tip.open({ itemObj: [item], index: 0 }, null, canOper),
  ),
  choice(
    'itemBatchUsePanel',
    ({ baseInfo, dwCount }, { canOper }) =>
      canOper && baseInfo?.canBatch > 0 && dwCount > 1 && !baseInfo.fateID && baseInfo.useStr !== '',
    (tip, { item }) => tip.batchUse(item),
  ),
];

function openItemTip(tip: ItemTip, { item, canOper }: Ask): void {
  tip.openTips(item, OrvRender.myFloat, canOper);
}

/**
 * `canOper` arrives as `openByBag`, while `showBtn` is true for each kind of gear opened this way.
 */
function openGearTip(tip: GearTip, { item, canOper }: Ask): void {
  tip.openTips(item, true, canOper);
}

/** Opens the tip that fits. A kind whose feature is yet to come is explained like any other item. */
export function openTipOf(ask: Ask, tips: Tips): void {
  // Order decides. Three of an item that can be used in batches go to `itemBatchUsePanel` when
  // `canOper` is set; a single one fails `dwCount > 1` and falls through to the item tip.
  const found = choices.find((each) => each.fits(ask));
  const tip = found && tips[found.name];
  if (tip) {
    // Set before `open`, so that the tip can read it while opening. Null clears the swap of an
    // earlier call, as tips are kept and opened again.
    (tip as { swap?: Swap | null }).swap = ask.swap ?? null;
    found.open(tip as never, ask);
  } else if (ask.item.baseInfo) openItemTip(tips.itemTips, ask);
}

/** Runes that others take their experience from. */
function isExpRune({ data, dwBaseId, tpl }: GridItem): boolean {
  // The row that came with the item goes first; the table is searched only when neither place has
  // one.
  const row = data?.tpl ?? tpl ?? TplTable.getTbl('mydb_fuwenshuxing_tbl')?.getTplInfo(dwBaseId);
  return Boolean((row as { readonly isExp?: number } | null)?.isExp);
}
