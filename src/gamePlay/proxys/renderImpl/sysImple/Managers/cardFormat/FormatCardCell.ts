import { Box, Label } from '#engine';
import type { Card } from '../card/cardBase/Card';
import { FlatCardGrid } from './FlatCardGrid';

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
}

export class FormatCardCell extends Box<ListedHero> {
  override set dataSource(hero: ListedHero | null) {
    super.dataSource = hero;
    if (!hero) return;
    const icon = this.getChildByName('hero', FlatCardGrid)!;
    icon.dataSource = hero.card;
    icon.gray = hero.barred;
    this.getChildByName('hexin')!.visible = hero.core;
    this.getChildByName('imask')!.visible = hero.placed || hero.team > 0;
    this.getChildByName('team')!.visible = hero.placed;
    const teamId = this.getChildByName('teamId', Label)!;
    teamId.text = hero.team ? `${hero.team}` : '';
    this.getChildByName('imgBgTeamId')!.visible = hero.team > 0;
  }
}
