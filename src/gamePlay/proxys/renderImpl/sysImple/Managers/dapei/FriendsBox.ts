/*
 * Fills one row of the ranking with a player, their place and their copy of the hero. The
 * dataSource setter does the work: it writes the player's texts, builds the card, hands it to the
 * icon and then shows the rank. The card is kept in a field for the later click on the icon, while
 * the click on the portrait reads the player from dataSource again. Neither click does anything on
 * the user's own row.
 */
import { Box } from '#engine';
import type { AnyCard } from '#game';
import { MyLogicData, SysRef } from '#game';
import type { stDashenPlayer } from '#netData';
import { reach } from '../../reach';
import { neighbours } from './neighbours';
import { othersHero } from './othersHero';
import { showPlayer } from './showPlayer';

interface RankedPlayer {
  readonly player: stDashenPlayer;
  /** From 1. */
  readonly rank: number;
}

/**
 * Indexed by rank - 1; its length also decides how many ranks get a medal.
 */
const MEDALS = ['1st.png', '2nd.png', '3rd.png'];

/** A player who is good with the hero, and their own copy of it. */
export class FriendsBox extends Box<RankedPlayer> {
  private _card: AnyCard | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.boxHead.on('click', this, this.onHeadClick);
    this.nodes.boxCard.on('click', this, this._showHero);
  }

  /**
   * Repeated because overriding the setter alone would hide the inherited getter, and both click
   * handlers read dataSource.
   */
  override get dataSource(): RankedPlayer | null {
    return super.dataSource;
  }
  override set dataSource(entry: RankedPlayer | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { player, rank } = entry;
    const { headframeid: frameId, headId, level, szName: name, val1: score } = player;
    showPlayer(this, { name, score, headId, frameId, level });
    // The player's id is passed as owner, in place of the id inside the card data. Without a card
    // the icon gets no item either.
    this._card = player.card && othersHero(player.card, player.onlyId);
    const icon = this.nodes.boxCard;
    icon.canOperate = false;
    icon.dataSource = this._card && { dwBaseId: 0, dwCount: 1, card: this._card };
    this._showRank(rank);
  }

  /**
   * A player without a name is not asked about.
   */
  onHeadClick(): void {
    const { player } = this.dataSource!;
    if (player.szName && !isOwn(player)) SysRef.othersManager.reqTargetInfo(player.onlyId);
  }

  /**
   * Medal and number exclude each other. Rank 2 shows 2nd.png and hides the number; rank 4 finds
   * no medal, so the number 4 shows.
   */
  private _showRank(rank: number): void {
    const medal = this.nodes.imgRank;
    const number = this.nodes.labRank;
    medal.codeUI = true;
    medal.resID = MEDALS[rank - 1] ?? '';
    medal.visible = rank <= MEDALS.length;
    number.visible = !medal.visible;
    number.text = `${rank}`;
    const name = this.nodes.labName;
    // Set on both paths, since the same cell may go from a medal to a plain rank: the first three
    // get the colour from the layout, others that of the score.
    name.color = medal.visible ? `${name.ui.color}` : this.nodes.labScore.color;
  }

  private _showHero(): void {
    const { _card: card } = this;
    const { player } = this.dataSource!;
    if (card && !isOwn(player))
      reach(neighbours.cardInfo)?.showCard({ onlyId: card.OnlyID, tpl: card.Tpl, display: card.Data.disInfo });
  }
}

/**
 * Compares as text, so the two ids need not have the same runtime type.
 */
const isOwn = ({ onlyId }: stDashenPlayer): boolean => `${onlyId}` === `${MyLogicData.roleOnlyId}`;
