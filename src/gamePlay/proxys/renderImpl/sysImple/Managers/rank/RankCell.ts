import { Box } from '#engine';
import type { CardTpl } from '#game';
import { CretType, FeatureTool, StrTools, showPlace, Texts } from '#game';
import type { pbDisPlayFormationSingle, stRankPlayer } from '#netData';
import { RankType } from './RankType';
import { tellMore } from './tellMore';

/** Room for a name: the longest ones fit with the mark of their server where no heroes stand beside them. */
const ALONE = 312;
const BESIDE_HEROES = 250;

export interface RankRow extends Pick<stRankPlayer, 'rank' | 'guid' | 'szName' | 'dwValue' | 'headId' | 'headFrameId'> {
  readonly dwLevel?: number;
  /** In place of the level, where the ranking doesn't know it. */
  readonly note?: string;
  /** A robot of the arena. */
  readonly botid?: number;
  /** Of the ranking. */
  readonly type: number;
  /** The heroes that have brought the player here. */
  readonly cardInfo?: readonly pbDisPlayFormationSingle[];
}

/** A player in a ranking. */
export class RankCell extends Box<RankRow> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, ({ target }) => {
      if (!(target as { hero?: boolean }).hero) this._showCard();
    });
  }

  override get dataSource(): RankRow {
    return super.dataSource!;
  }
  override set dataSource(row: RankRow) {
    super.dataSource = row;
    if (!row) return;
    const { cardInfo = [], dwLevel, guid, headFrameId, headId, note, rank, szName, type } = row;
    const value = RankType.getValStr(row);
    showPlace(this, rank);
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgBorder, headId, headFrameId);
    this.nodes.labName.width = cardInfo.length ? BESIDE_HEROES : ALONE;
    this.nodes.labName.text = StrTools.asWritten(szName);
    const level = dwLevel ? StrTools.getLocalText(Texts.LEVEL, [dwLevel]) : '';
    // Heroes stand where the value is else.
    this.nodes.labCP.text = cardInfo.length ? value : (note ?? level);
    this.nodes.labScore.text = cardInfo.length ? '' : value;
    this.nodes.listHero.array = cardInfo.flatMap(({ cardid, cardonlyid }) => {
      const tpl = CretType.getTpl(cardid) as CardTpl | null;
      return tpl ? [{ tpl, cardonlyid, type, guid }] : [];
    });
  }

  private _showCard(): void {
    const { botid, guid } = this.dataSource;
    tellMore(guid, botid);
  }
}
