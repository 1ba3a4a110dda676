/*
 * Connects the hero panel's side buttons to the managers they open, and decides for the shown hero
 * which buttons and dots are visible. The constructor binds the clicks once; show then stores the
 * hero and updates visibility, ending in foldDots, which sums the single dots up into two
 * collective ones. Managers are looked up in neighbours at the moment of use, and a missing one
 * hides its button or dot.
 */
import type { yingxiongxinxiUI } from '#views';
import type { ManagerBase } from '../../ManagerBase';
import { RDBinder } from '../../RDBinder';
import { reach } from '../../reach';
import type { Card } from '../card/cardBase/Card';
import { neighbours } from './neighbours';

/** The dot of the button that unfolds the others. */
export const FOLDED = 414;
/** The dot of all that a hero grows in. */
export const UPGRADE = 234;

/** The buttons that lead to what else a hero grows in, with their dots. */
export class HeroDoors {
  /**
   * Click handlers read this when they run, so they open for the latest hero; show must have been
   * called before a click that passes the card on.
   */
  private _card: Card | null = null;

  constructor(
    private readonly _ui: yingxiongxinxiUI,
    private readonly _panel: ManagerBase,
  ) {
    // Arrow functions keep the lookup of neighbours and of _card until the click, instead of
    // fixing both at construction.
    const leads = {
      btnGraph: () => reach(neighbours.graphMan)?.openMe(),
      btnPellet: () => reach(neighbours.pelletManager)?.openMe(),
      btnFeature: () => reach(neighbours.cardFeatureTip)?.open({ card: this._card! }),
      btnWarDrum: () => reach(neighbours.warDrumPanel)?.openMe(),
      btnBreakCard: () => reach(neighbours.breakCardSkill)?.open({ card: this._card! }),
      btnDaoYun: () => reach(neighbours.daoyunManager)?.openMe(),
      btnLink: () => reach(neighbours.cardLinkManager)?.openMe(),
      btnStory: () => reach(neighbours.cardStory)?.open(this._card!),
    } satisfies { [K in keyof yingxiongxinxiUI]?: () => unknown };
    for (const [button, lead] of Object.entries(leads)) _ui[button as keyof typeof leads].on('click', this, lead);
  }

  show(card: Card): void {
    const { _ui } = this;
    this._card = card;
    const { breakCardSkill, cardFeatureTip, graphMan, pelletManager, warDrumPanel } = neighbours;
    _ui.btnPellet.visible = pelletManager?.fits(card) ?? false;
    _ui.imgTipPellet.visible = pelletManager?.checkTipCard(card) ?? false;
    // Asked by Sign, where the other checks here take the card itself.
    _ui.btnFeature.visible = cardFeatureTip?.hasSkin(card.Sign) ?? false;
    cardFeatureTip?.checkTip(card);
    _ui.btnBreakCard.visible = breakCardSkill?.isFor(card) ?? false;
    breakCardSkill?.checkTips(card);
    _ui.imgTipWarDrum.visible = warDrumPanel?.checkTip(card) ?? false;
    _ui.imgTipGraph.visible = graphMan?.checkTip(card) ?? false;
    // Last, because it reads the visible flags that the lines above have set.
    this.foldDots();
  }

  /** What lies behind a folded button, or on another page, calls from there. */
  foldDots(): void {
    const { _ui } = this;
    const folded = [_ui.imgTipPellet, _ui.imgTipFeature, _ui.imgTipWarDrum, _ui.imgBreakCardTip];
    const open = [_ui.imgTipUp, _ui.imgTipQua, _ui.imgTipGraph, _ui.daoyunTips, _ui.imgLinkTip];
    const hasFolded = folded.some(({ visible }) => visible);
    RDBinder.invite(this._panel, FOLDED, hasFolded);
    // A folded dot counts here as well: with only imgTipPellet lit both are on, with only
    // imgTipQua lit just UPGRADE is.
    RDBinder.invite(this._panel, UPGRADE, hasFolded || open.some(({ visible }) => visible));
  }
}
