import { Box, RichText } from '#engine';
import { HTMLColor } from '../HTMLColor';
import { MessageGround } from './MessageGround';

/** What was paid, and how any amount of it is told. */
export interface Spending {
  readonly unit: string;
  readonly count: number;
  readonly say: (count: number) => string;
}

/** A floating message with colours. */
export class SysMsgHtml extends Box {
  readonly ground = this.addChild(new MessageGround());
  readonly html = this.addChild(new RichText());
  spending: Spending | null = null;

  constructor() {
    super();
    this.mouseEnabled = false;
    this.anchorX = this.anchorY = 0.5;
    this.width = 560;
    Object.assign(this.html, { y: 2, width: 560, fontSize: 24, leading: 8, align: 'center', color: HTMLColor.SYS_TIP });
  }

  setText(html: string, spending: Spending | null = null): void {
    this.spending = spending;
    this.html.innerHTML = html;
    this.height = this.html.textHeight + 4;
    const width = this.html.textWidth + 100;
    this.ground.cover((this.width - width) / 2, width, this.height);
  }

  /** More of the same was paid. */
  add({ count, say, unit }: Spending): void {
    const sum = count + (this.spending?.count ?? 0);
    this.setText(say(sum), { unit, count: sum, say });
  }

  get shownText(): string {
    return this.html.plainText;
  }
}
