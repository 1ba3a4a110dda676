/*
 * Shows the star lord that a hero wears, or an empty place if there is none, and answers a tap.
 * The setter redraws every part from the pair of card and lord. The tap handler reads the same
 * pair back from the data source and tells from which star the place opens.
 */
import type { Label, Sprite } from '#engine';
import { Box } from '#engine';
import type { Card, EditorImg, SkEffect } from '#game';
import { GamePlayTpl, ResGetTools, SendMsgTools, StrTools, SysRef, Texts } from '#game';
import type { CardStarList } from './CardStarList';

/** A star lord that a hero can wear. */
interface StarLord {
  readonly itemIcon: string;
  /** How far it is awakened, and intensified. */
  readonly jyLv: number;
  readonly qhLv: number;
  readonly isMax: boolean;
}
interface Worn {
  readonly card: Card;
  readonly tpl: StarLord | null;
}

interface Parts {
  readonly gem: EditorImg;
  readonly equipBg: Sprite;
  readonly star: CardStarList;
  readonly levBg: Sprite;
  readonly lev: Label;
  readonly texiao: Sprite;
  readonly lock?: Sprite;
}

const STAR_LORDS = 139;
/** The star from which heroes wear them. */
const FIRST_STAR = 912; // 英雄多少星起可以佩戴星君
const OPENS_AT = 795; // 英雄达到&0&后解锁
const GLOW = 1249;

/** A hero's place for a star lord. */
export class StarKingPanelBox extends Box<Worn> {
  private _glow: SkEffect | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tell);
  }

  override set dataSource(worn: Worn | null) {
    super.dataSource = worn;
    const lord = worn?.tpl ?? null;
    const { equipBg, gem, lev, levBg, lock, star, texiao } = this.nodes as Parts;
    // Reads the lock as it stands at this moment; if it changes later, the data must be set again.
    equipBg.visible = !lock?.visible;
    gem.visible = lord !== null;
    gem.resID = lord?.itemIcon ?? '';
    star.visible = (lord?.jyLv ?? 0) > 0;
    star.iconType = 1;
    star.Star = lord?.jyLv ?? 0;
    lev.visible = levBg.visible = (lord?.qhLv ?? 0) >= 1;
    lev.text = `${lord?.qhLv ?? ''}`;
    // The old glow ends before a new one may start, or effects would pile up as the data changes.
    this._glow?.dispose();
    this._glow = lord?.isMax ? ResGetTools.playSkEffect(texiao, GLOW, 'texiao', true) : null;
  }

  /** Heroes of few stars have none yet. */
  private _tell(): void {
    const { dataSource: worn } = this;
    // Without a hero, or while the function itself is closed, the star is not looked at.
    if (!worn || !SysRef.funcopenManager.panelCanOpen(STAR_LORDS, true)) return;
    const star = GamePlayTpl.queryValueByID(FIRST_STAR);
    if (worn.card.Star < star) SendMsgTools.messageLocalText(OPENS_AT, [StrTools.getLocalText(Texts.STARS, [star])]);
  }
}
