/*
 * Fills the two halves of a page that compares a hero as it is with what it would go back to. It
 * keeps no state, so it has to be called again whenever the hero changes.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { yingxiongshendianzi3UI } from '#views';
import { UITools } from '../../UITools';
import type { Card } from '../card/cardBase/Card';
import { heroPicture } from './CardTransCell';

/**
 * Names just the parts that are written to.
 */
type View = Pick<
  yingxiongshendianzi3UI,
  'boxHero' | 'boxTar' | 'imgNil' | 'imgType' | 'labLev' | 'labRecLvl' | 'listStar0' | 'listStar1'
>;

/** Shows a hero beside the star and the level that it would go back to; null asks for one. */
export function showFallBack(ui: View, card: Card | null, star: number, level: number): void {
  // The hint and the two halves are never visible together.
  ui.imgNil.visible = !card;
  ui.boxHero.visible = ui.boxTar.visible = !!card;
  if (!card) return;
  ui.boxHero.dataSource = heroPicture(card.Tpl);
  UITools.showViewSwitcherByName(ui.imgType, card.CampUIName);
  ui.listStar0.Star = card.Star;
  ui.listStar1.Star = star;
  ui.labLev.text = StrTools.getLocalText(Texts.LEVEL, [card.Level]);
  // Going back never raises a level: a hero at 30 with a limit of 80 shows 30.
  ui.labRecLvl.text = StrTools.getLocalText(Texts.LEVEL, [Math.min(card.Level, level)]);
}
