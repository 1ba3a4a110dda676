/*
 * Lets the player name the hero a pool is to bring, and turns hero items into the `WishedHero`
 * records the event pages work with. `showPanel` loads the candidates, marks the present wish and
 * opens the panel; tabs then filter by camp while the list changes `_chosen`. Only the confirm
 * button passes the choice on, through `choose`, so closing in another way leaves the wish as it
 * was.
 */
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { zixuanzhaohuan4UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import type { AnyCard } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { CardCamp } from '../card/type/CardCamp';
import { CardLibraTpl } from '../cardLibrary/CardLibraTpl';
import { OptionTpl } from './OptionTpl';

/** A hero that draws are to bring. */
export interface WishedHero {
  readonly itemid: number;
  /** Its form. */
  readonly id: number;
  readonly name: string;
  readonly model: number;
}

interface Candidate {
  readonly itemid: number;
  readonly card: AnyCard;
}

/**
 * An item without a card template yields no hero. The panel relies on this for item 0, its mark
 * for nobody.
 */
export function wishedHero(itemid: number): WishedHero | null {
  const tpl = CretType.getCardTpl(itemid);
  return tpl && { itemid, id: tpl.id, name: tpl.name, model: tpl.uiModel };
}

/** Chooses whom a pool is to bring. */
export class OptionBagPanel extends ManagerBase<zixuanzhaohuan4UI> {
  private _type = -1;
  private _heroes: readonly Candidate[] = [];
  /** The hero's item. */
  private _chosen = 0;
  /** That of the hero who was wished for before. */
  private _before = 0;

  constructor() {
    super(zixuanzhaohuan4UI);
  }

  override get holdsEdits(): boolean {
    return this._chosen !== this._before;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeForNewDay });
  }

  protected choose(hero: WishedHero): void {
    // The setter of `card` sends a request; the wish shown on the page changes only when the
    // answer arrives.
    SysRef.optionSummon._optionSummonAct.card = hero;
  }

  showPanel(wished: WishedHero | null, type: number): void {
    // The candidates are kept between openings and built anew only for another pool type.
    if (type !== this._type) this.initCard(type);
    // Both start equal, so `holdsEdits` is false until another hero is selected.
    this._chosen = this._before = wished?.itemid ?? 0;
    this.openMe();
  }

  protected initCard(type: number): void {
    this._type = type;
    this._heroes = OptionTpl.queryByPool(type).flatMap(({ id: itemid }) => {
      const tpl = CretType.getCardTpl(itemid);
      // An empty array makes `flatMap` drop heroes without a template or a library entry.
      return tpl && CardLibraTpl.getCardLibInfoBySign(tpl.sign) ? { itemid, card: CardTool.genCard(tpl.id) } : [];
    });
  }

  protected override initPanel(): void {
    const { btnCancel, btnSure, imgTipNext, listFmt, tabType } = this._ui;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(listFmt, imgTipNext, null, true);
    tabType.on('select', this, this._render);
    listFmt.on('select', this, (index: number) => {
      // The index counts within the filtered list, not `_heroes`. An index of -1 finds nobody and
      // keeps the choice, which `_render` needs when it clears the selection.
      const hero = this._shown[index];
      if (hero) this._chosen = hero.itemid;
    });
    btnCancel.on('click', this, this.closeMe);
    btnSure.on('click', this, () => {
      const hero = wishedHero(this._chosen);
      if (!hero) {
        SendMsgTools.messageLocalText(Texts.CHOOSE_WISH);
        return;
      }
      this.choose(hero);
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    this._ui.tabType.selectedIndex = 0;
    // Rendered here as well, since a tab that already stands at 0 need not raise `select`.
    this._render();
  }

  private get _shown(): readonly Candidate[] {
    const tab = this._ui.tabType.selectedIndex;
    // Tab 0 shows all camps, and the others are shifted by one: tab 3 compares with `campArr[2]`.
    return this._heroes.filter(({ card }) => tab <= 0 || card.Camp === CardCamp.campArr[tab - 1]);
  }

  private _render(): void {
    const { listFmt } = this._ui;
    const shown = this._shown;
    listFmt.selectedIndex = -1;
    listFmt.array = shown.map(({ card }) => card);
    // A chosen hero of another camp gives -1: nobody is marked, yet the choice stays.
    listFmt.selectedIndex = shown.findIndex(({ itemid }) => itemid === this._chosen);
  }
}
