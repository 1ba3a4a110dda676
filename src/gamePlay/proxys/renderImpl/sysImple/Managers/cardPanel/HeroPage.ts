import type { Box, View } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { single } from '#src/kelto/framework/single';
import { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import type { Card } from '../card/cardBase/Card';

/** Where pages stand: most share the last one. */
type PageBox = 'boxFate' | 'boxRise' | 'boxFukusho' | 'boxSZ' | 'boxGem' | 'boxChip' | 'boxMX' | 'boxContent';

/** What pages need of the panel around them. */
interface HeroPanel {
  readonly card: Card | null;
  readonly View: { readonly [K in PageBox]: Box };
  openPage(tag: string): boolean;
  shine(): void;
}
const heroPanel = (): HeroPanel => neighboursOf<{ readonly cardMain: HeroPanel }>().cardMain;

/** How a page shows among the tabs of the hero panel. */
interface HeroTab {
  /** "node4": what code calls it. */
  readonly tag: `node${number}`;
  /** Among the others; the tag's number if not given. */
  readonly place?: number;
  readonly label: string;
  /** The box that it stands in, if it has one of its own. */
  readonly box?: PageBox;
  /** Where the hero stands meanwhile: a picture of 690 x 830. */
  readonly ground?: string;
  /** The number or name of its red dot. */
  readonly dot?: number | string;
}

/** All pages that features brought. */
class Pages extends Set<HeroPage> {}

/** A panel that stands in the hero panel as one of its pages. Being made is all that it takes to be listed there. */
export abstract class HeroPage<V extends View = View> extends ManagerBase<V> {
  protected override readonly isPart = true;
  /** By their places. */
  static all(): readonly HeroPage[] {
    const placeOf = ({ tab }: HeroPage): number => tab.place ?? Number(tab.tag.slice('node'.length));
    return [...single(Pages)].sort((a, b) => placeOf(a) - placeOf(b));
  }

  constructor(
    uiClass: new () => V,
    readonly tab: HeroTab,
  ) {
    super(uiClass);
    single(Pages).add(this);
  }

  /** The hero that the panel shows. */
  get card(): Card | null {
    return heroPanel().card;
  }

  /** What opens the page to the hero, as "10星"; '' when nothing is missing. */
  protected closedBy(_card: Card): string {
    return '';
  }

  /** Whether the hero has this page at all; its function must be open. */
  fits(card: Card): boolean {
    return (!this.FUN_ID || SysRef.funcopenManager.sysAvailable(this.FUN_ID)) && !this.closedBy(card);
  }

  /** Whether there is something to do for the hero. */
  checkTip(_card: Card): boolean {
    return false;
  }

  /** Shows the hero, on opening and whenever another one or a change of it is to be seen. */
  protected abstract renderCard(card: Card): void;

  /** Opens the hero panel on this page, once its function is open. Says why when the hero there has no such page. */
  override openMe(): boolean {
    if (!this.beforeOpen()) return false;
    const opens = heroPanel().openPage(this.tab.tag);
    const { card } = this;
    const closed = card && this.closedBy(card);
    if (closed) SendMsgTools.messageLocalText(Texts.OPENS_AT_HERO, [closed]);
    return opens;
  }

  /** The hero panel turns to this page, or has another hero on it. */
  showCard(): void {
    if (this.isOpen) this.refresh();
    else super.openMe();
  }

  /** Something of the hero has changed. */
  refresh(): void {
    const { card } = this;
    if (this.isOpen && card) this.renderCard(card);
  }

  /** The hero has grown by what the page does. */
  protected shine(): void {
    heroPanel().shine();
  }

  protected override preOpen(): void {
    const uiStage = heroPanel().View[this.tab.box ?? 'boxContent'];
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage, fixUI: true, noTween: true });
  }

  protected override afterOpen(): void {
    this.refresh();
  }
}
