import { Box } from '#engine';
import type { Card } from '../card/cardBase/Card';
import { neighbours } from './neighbours';

/** A hero of the list beside a line-up, and where it stands. */
export interface ListedHero {
  readonly card: Card;
  /** In the line-up that is being edited. */
  readonly placed: boolean;
  /** Number of another team of the group that has it; 0 is none. */
  readonly team: number;
  /** It can't come in: another of its kind is there. */
  readonly barred: boolean;
  /** One to build a team around; only groups say so. */
  readonly core: boolean;
  /** What earlier fights have left of it, 0 to 1, where that counts. */
  readonly life?: number;
}

export class FormatCardCell extends Box<ListedHero> {
  override set dataSource(hero: ListedHero | null) {
    super.dataSource = hero;
    if (!hero) return;
    const icon = this.nodes.hero;
    icon.dataSource = hero.card;
    icon.gray = hero.barred || hero.life === 0;
    const life = this.nodes.progHP;
    life.visible = hero.life !== undefined;
    life.value = hero.life ?? 1;
    const isDeputy = neighbours.cardFukushoGrid?.isSISCard(hero.card.OnlyID) ?? false;
    this.nodes.deputy.visible = isDeputy;
    this.nodes.hexin.visible = hero.core && !isDeputy;
    this.nodes.imask.visible = hero.placed || hero.team > 0;
    this.nodes.team.visible = hero.placed;
    const teamId = this.nodes.teamId;
    teamId.text = hero.team ? `${hero.team}` : '';
    this.nodes.imgBgTeamId.visible = hero.team > 0;
  }
}
