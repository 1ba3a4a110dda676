import type { Sprite } from '#engine';
import { Box, Label } from '#engine';
import type { Card, SkEffect } from '#game';
import { EditorImg, GamePlayTpl, ResGetTools, SendMsgTools, StrTools, SysRef, Texts } from '#game';
import { CardStarList } from './CardStarList';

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
    this._show('equipBg', !this.getChildByName('lock')?.visible);
    const gem = this._show('gem', lord !== null);
    if (lord && gem instanceof EditorImg) gem.resID = lord.itemIcon;
    const stars = this._show('star', (lord?.jyLv ?? 0) > 0);
    if (lord?.jyLv && stars instanceof CardStarList) {
      stars.iconType = 1;
      stars.Star = lord.jyLv;
    }
    const isIntensified = (lord?.qhLv ?? 0) >= 1;
    this._show('levBg', isIntensified);
    const level = this._show('lev', isIntensified);
    if (level instanceof Label) level.text = `${lord?.qhLv ?? ''}`;
    this._glow?.dispose();
    this._glow = lord?.isMax ? ResGetTools.playSkEffect(this.getChildByName('texiao'), GLOW, 'texiao', true) : null;
  }

  private _show(name: string, visible: boolean): Sprite | null {
    const child: Sprite | null = this.getChildByName(name);
    if (child) child.visible = visible;
    return child;
  }

  /** Heroes of few stars have none yet. */
  private _tell(): void {
    const { dataSource: worn } = this;
    if (!worn || !SysRef.funcopenManager.panelCanOpen(STAR_LORDS, true)) return;
    const star = GamePlayTpl.queryValueByID(FIRST_STAR);
    if (worn.card.Star < star) SendMsgTools.messageLocalText(OPENS_AT, [StrTools.getLocalText(Texts.STARS, [star])]);
  }
}
