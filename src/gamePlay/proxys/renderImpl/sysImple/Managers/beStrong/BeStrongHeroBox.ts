/*
 * Shows one area of a hero as a cell: the score beside the one wanted, and a button that leads to
 * where it can be raised. BeStrongManager fills its listArea with the data, and a tap reads the
 * same data again from dataSource.
 */
import { Box } from '#engine';
import type { Card } from '#game';
import { SysRef } from '#game';
import type { BeStrongTpl } from './BeStrongTpl';
import { scoreOf } from './heroScores';
import type { ScoreTpl } from './ScoreTpl';

interface Area {
  readonly card: Card;
  readonly tpl: BeStrongTpl;
  readonly scoreTpl: ScoreTpl;
}

/** How far a hero has come in one area. */
export class BeStrongHeroBox extends Box<Area> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGo.on('click', this, this._go);
  }

  override set dataSource(area: Area) {
    super.dataSource = area;
    // Without data the cell keeps what it showed before.
    if (!area) return;
    const { card, scoreTpl, tpl } = area;
    const score = scoreOf(card, tpl.score);
    const wanted = scoreTpl.of(tpl.score);
    this.nodes.ctn.resID = `${tpl.icon}.png`;
    this.nodes.labIconName.text = tpl.typeName;
    this.nodes.labDesc1.text = tpl.typeText;
    const bar = this.nodes.proRwd;
    // An area that asks for nothing counts as full, which also avoids dividing by zero. 30 of 40
    // fills 0.75, and a surplus stops at 1.
    bar.value = wanted ? Math.min(1, score / wanted) : 1;
    bar.nodes.labScore.text = `${score} / ${wanted}`;
    this.nodes.btnGo.visible = tpl.actionId !== 0;
    // A tap tells when it opens.
    this.nodes.btnGo.gray = !tpl.isOpenTo(card);
  }

  private _go(): void {
    const { card, tpl } = this.dataSource;
    // What isn't tied to a hero goes by its action; the rest opens this hero's tabs.
    if (!tpl.isOfHero) {
      SysRef.beStrong.leadTo(tpl.actionId);
      return;
    }
    const { heroTab, page } = tpl;
    // A page may refuse, and then the tabs stay closed.
    if (page && !page.beforeOpen()) return;
    SysRef.cardMain.openCardTabs(card.OnlyID, heroTab);
  }
}
