/*
 * Describes the other features that the hero panels call, and exports the one object through which
 * they are reached. All imports but `neighboursOf` are types, so using a feature here does not
 * load its module and cannot close an import circle with it. Every member of `Neighbours` is
 * optional, so callers use `?.` and must make sense of undefined. In `heroBeside`, for example, a
 * missing `cardFukushoGrid` gives undefined, which is negated to true, so the hero counts as
 * there.
 */
import type { Int64 } from '#netData';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import type { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import type { Card } from '../card/cardBase/Card';
import type { StarEntry } from './StarBook';
import type { HeroRequest, Selection } from './selection';

interface Opens {
  openMe(): boolean;
}
/** Tells whether there is something to do for the hero. */
interface Tips {
  checkTip(card: Card): boolean;
}
/** Its first step names the tab to open. */
interface Guide {
  readonly progs: readonly { readonly cardInfoActId: number }[];
}
/**
 * The slot place is added to the plain item record, so a Gear can be passed wherever an ItemRecord
 * is asked for, as in `jewelMan.checkTip`.
 */
interface Gear extends ItemRecord {
  readonly index: number;
}

interface Pet {
  readonly name: string;
  readonly equipIcon: string;
  readonly quality: number;
  readonly star: number;
  /** Its pieces first. */
  readonly actItem: readonly ItemEntry[];
}

/** What a hero grows in elsewhere, by the names that the features give themselves. Those to come are missing. */
interface Neighbours {
  readonly cardFrame?: Opens;
  readonly cardBagManager?: { checkTipCard(refresh?: boolean): void };
  readonly cardupstarMan?: { getItemNum(camp: number, star: number, type?: number): number };
  readonly cardFormatManager?: { isInTeam(onlyId: number): boolean };
  readonly cardFukushoGrid?: { isSISCard(onlyId: number): boolean };
  readonly levelShareMaster?: { readonly crystalLev: number };
  readonly guideManager?: { readonly running: boolean; readonly curGuide: Guide | null };
  /**
   * `card` is not readonly, so callers may assign it. `openMe` takes no argument and cannot be
   * told the hero.
   */
  readonly peizhuangmanager?: Opens & { card: Card | null };

  /**
   * Two kinds of id meet here: `checkTpl` takes a card id, the other two the id of one owned hero.
   * Both are plain numbers, so the compiler does not notice a swap.
   */
  readonly cardRiseMan?: ManagerBase & {
    openByOnly(onlyId: number): void;
    checkTpl(cardId: number): boolean;
    checkTipCard(onlyId: number): boolean;
  };

  /**
   * Null means that the hero has no pet, undefined that the feature itself is missing; `?.` or a
   * loose comparison covers both.
   */
  readonly pet?: { getPetByCard(onlyId: number): Pet | null; getCanEquipPet(): boolean };
  readonly jewelTip?: { openOwn(onlyId: number): void };
  readonly petChangeTips?: { open(asked: { readonly type: number; readonly title: string }): void };

  // --- Panels that its buttons lead to
  readonly pelletManager?: Opens & { fits(card: Card): boolean; checkTipCard(card: Card): boolean };
  readonly cardFeatureTip?: Tips & { open(info: { readonly card: Card }): void; hasSkin(sign: number): boolean };
  readonly warDrumPanel?: Opens & Tips;
  readonly breakCardSkill?: {
    open(info: { readonly card: Card }): void;
    isFor(card: Card): boolean;
    /** Also lights the button of the hero shown. */
    checkTips(card: Card): boolean;
  };
  readonly graphMan?: Opens & Tips;
  readonly daoyunManager?: Opens & Tips;
  readonly cardLinkManager?: Opens &
    Tips & { isShowFun(): boolean; isOpenFun(): boolean; isCanUpStar(card: Card): boolean };
  readonly cardResolve?: { isResolve(card: Card): boolean; open(card: Card): void };
  readonly cardComment?: { open(card: Card): void };
  readonly cardStory?: { open(card: Card): void };
  readonly fairyManager?: { checkTipFairy(card: Card): boolean };

  // --- Gear
  readonly cardEquipManager?: {
    openSeat(slot: number): boolean;
    /** The best of each slot for a hero. */
    getMaxEquips?(cardId: number): readonly Gear[];
  };
  readonly gemManager?: {
    /**
     * The item comes first here but second in `sendREQ_INLAY`, where the stone leads. Item ids are
     * Int64, while hero ids are numbers.
     */
    sendREQ_OUTLAY(itemOnlyId: Int64, cardonlyid: number): void;
    sendREQ_INLAY(stoneId: number, itemOnlyId: Int64, cardonlyid: number): void;
  };
  /**
   * `maxEquip` may be missing even when `jewelMan` is there, so the call needs both checks:
   * `jewelMan?.maxEquip?.(card)`.
   */
  readonly jewelMan?: { checkTip(worn: ItemRecord): boolean; maxEquip?(card: Card): boolean };
  readonly cardRune?: { hasBetter(card: Card, seat: number): boolean };

  // --- Rising to the next star
  readonly cardStarBag?: Picker;
  readonly starTaskPanel?: {
    readonly isOpen: boolean;
    /**
     * A key without an entry reads as undefined, which counts as no tip.
     */
    readonly tip: Readonly<Record<number, boolean>>;
    showMe(task: object, name: string, attr: string): void;
    refresh(tasks: readonly object[], all: boolean, name: string, attr: string): void;
    refreshTips(tasks: readonly object[]): void;
    closeMe(): void;
  };
  readonly zhujue?: {
    /**
     * Look up the entry before its `star` or `act`: a number that has none gives undefined, and
     * reading on from it throws.
     */
    readonly _daofaInfo: Readonly<Record<number, { readonly star: number; readonly act: boolean }>>;
  };
  readonly upStarSucPanel?: { showPanel(info: { readonly tpl: StarEntry['starTpl']; readonly card: Card }): void };
}

/** Chooses what is used up. */
interface Picker {
  closeMe(): void;
  readonly isOpen: boolean;
  initData(tag: number): void;
  showMe(asked: HeroRequest): void;
  dropBusy(): boolean;
  getSelectCardByCardOnlyId(onlyId: number): boolean;
  exitOthers(index: number, isCard: boolean, onlyId: number): boolean;
  holds(picks: Selection): boolean;
  holdsChoice(picks: Selection): boolean;
  /** Chosen for a place. */
  getCount(index: number): number;
}

/**
 * Read a member when it is needed instead of keeping a copy from import time: a feature missing
 * then would stay missing in the copy.
 */
export const neighbours = neighboursOf<Neighbours>();
