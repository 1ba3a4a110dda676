/*
 * A cell of the hero pool: the picture opens the details and the button turns the hero in or out
 * through `ZhuwangTeamPanel`.
 */
import { CardGrid } from '#game';
import type { TunedCard } from './TunedCard';
import { ZhuwangCardInfo } from './ZhuwangCardInfo';
import { ZhuwangTeamPanel } from './ZhuwangTeamPanel';

/** A hero that can be lent. A tap on its picture tells about it. */
export class ZhuwangHeroPoolBox extends CardGrid<TunedCard> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.card.on('click', this, () => ZhuwangCardInfo.getMe().showCard(this.dataSource));
    this.nodes.btnPut.on('click', this, () => ZhuwangTeamPanel.getMe().turn(this.dataSource.Sign));
  }

  protected override showCard(card: TunedCard | null): void {
    super.showCard(card);
    if (!card) return;
    const { isHere, team } = ZhuwangTeamPanel.getMe().whereIs(card.Sign);
    // The button names what a tap would do: take the hero out of this team, fetch it from another,
    // or put in a free one.
    this.nodes.btnPut.label = isHere ? '下阵' : team ? `队${team}调来` : '上阵';
  }
}
