/*
 * Draws one `AdversaryTeam` whenever its `dataSource` is set. The shape of `card` decides the
 * source of the power: an object with `ids` brings its own score and formation, while a plain
 * array has the `Cp` of its cards summed.
 */
import { Box } from '#engine';
import type { AnyCard } from '#game';
import { StrTools, UITools } from '#game';
import type { TunedCard } from './TunedCard';

export interface AdversaryTeam {
  /** Not open in this tier. */
  readonly isNull: boolean;
  /** From 1. */
  readonly index: number;
  /**
   * A robot's team has the `ids` form too when a score came with it, so test the shape of `card`,
   * not this flag.
   */
  readonly isRobot: boolean;
  /** A robot's heroes, or a player's team. */
  readonly card: readonly TunedCard[] | { zhenfa: number; scoreVal: number; ids: readonly AnyCard[] };
}

/** A team of the opponent. */
export class ZhuwangAdversaryCell extends Box<AdversaryTeam> {
  override set dataSource(team: AdversaryTeam) {
    super.dataSource = team;
    if (!team) return;
    const { card, index, isNull } = team;
    const heroes = 'ids' in card ? card.ids : card;
    const power = 'ids' in card ? card.scoreVal : card.reduce((sum, { Cp }) => sum + Cp, 0);
    this.disabled = isNull;
    this.nodes.name.text = isNull ? '暂未开启' : `队伍${index}`;
    UITools.showViewSwitcherByName(this.nodes.boxZhenfa, 'ids' in card && !isNull ? card.zhenfa : 0);
    this.nodes.cp.text = isNull ? '' : StrTools.getCurrencyStr(power);
    const cards = this.nodes.cards;
    cards.visible = !isNull;
    cards.array = [...heroes];
  }
}
