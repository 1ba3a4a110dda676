import { Box } from '#engine';
import type { CardTpl } from '#game';
import { CardJob, CardTool, setTexts } from '#game';

/** A recommended hero: who it is and what it is good for. */
export class NewCardRecommTipBox extends Box<CardTpl> {
  override set dataSource(hero: CardTpl) {
    super.dataSource = hero;
    if (!hero) return;
    this.nodes.ctn.dataSource = { dwBaseId: 0, dwCount: 1, card: CardTool.getNewCard(hero.id) };
    const texts = {
      labName: hero.name,
      labJob: CardJob.getName(hero.job),
      labLabel: hero.recommendLabel,
    };
    setTexts(this.nodes, texts);
  }
}
