import type { Button } from '#engine';
import { Box } from '#engine';
import { SysRef } from '#game';
import type { HeroComment } from './commentAnswers';

/** Below the text. */
const FOOT = 28;

/** A comment of a player, as high as its text. */
export class CardCommentBox extends Box<HeroComment> {
  protected override onAwake(): void {
    super.onAwake();
    const { cardComment } = SysRef;
    this.nodes.btnLike.on('click', this, () => {
      const { commentid, hisstamp, histhumbsup } = this.dataSource;
      if (histhumbsup) cardComment.reqThumb(commentid, 0);
      else cardComment.reqThumb(commentid, 1, hisstamp);
    });
    this.nodes.btnDislike.on('click', this, () => {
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
    this.nodes.labName.text = comment.rolename;
    const words = this.nodes.labComment;
    words.text = comment.comment;
    words.height = Math.ceil(words.textHeight);
    this.height = Math.max(Number(this.ui.height), words.y + words.height + FOOT);
    this.nodes.labLike.text = `${comment.thumbsup}`;
    this.nodes.labDislike.text = `${comment.stamp}`;
    for (const [name, isGiven] of [
      ['btnLike', comment.histhumbsup],
      ['btnDislike', comment.hisstamp],
    ] as const)
      Object.assign(this._button(name), { selected: isGiven, gray: !isGiven });
    this.nodes.imgFire.visible = comment.fire;
  }

  private _button(name: 'btnLike' | 'btnDislike'): Button {
    return this.nodes[name];
  }
}
