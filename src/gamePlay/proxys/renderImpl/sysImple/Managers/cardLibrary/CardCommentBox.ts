import { Box, Button, Label } from '#engine';
import { SysRef } from '#game';
import type { HeroComment } from './commentAnswers';

/** Below the text. */
const FOOT = 28;

/** A comment of a player, as high as its text. */
export class CardCommentBox extends Box<HeroComment> {
  protected override onAwake(): void {
    super.onAwake();
    const { cardComment } = SysRef;
    this._button('btnLike').on('click', this, () => {
      const { commentid, hisstamp, histhumbsup } = this.dataSource;
      if (histhumbsup) cardComment.reqThumb(commentid, 0);
      else cardComment.reqThumb(commentid, 1, hisstamp);
    });
    this._button('btnDislike').on('click', this, () => {
      const { commentid, hisstamp, histhumbsup } = this.dataSource;
      if (hisstamp) cardComment.reqStamp(commentid, 0);
      else cardComment.reqStamp(commentid, 1, histhumbsup);
    });
  }

  override get dataSource(): HeroComment {
    return super.dataSource!;
  }
  override set dataSource(comment: HeroComment) {
    super.dataSource = comment;
    this._label('labName').text = comment.rolename;
    const words = this._label('labComment');
    words.text = comment.comment;
    words.height = Math.ceil(words.textHeight);
    this.height = Math.max(Number(this.ui.height), words.y + words.height + FOOT);
    this._label('labLike').text = `${comment.thumbsup}`;
    this._label('labDislike').text = `${comment.stamp}`;
    for (const [name, isGiven] of [
      ['btnLike', comment.histhumbsup],
      ['btnDislike', comment.hisstamp],
    ] as const)
      Object.assign(this._button(name), { selected: isGiven, gray: !isGiven });
    this.nodes.imgFire.visible = comment.fire;
  }

  private _label(name: string): Label {
    return this.getChildByName(name, Label)!;
  }
  private _button(name: string): Button {
    return this.getChildByName(name, Button)!;
  }
}
