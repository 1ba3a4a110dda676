import type { Label } from '#engine';
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { ActivityMainTpl } from './ActivityMainTpl';
import { RestTime } from './RestTime';

/** How sentences are written that are too long for their place. */
const SMALL = { fontSize: 18, leading: 4 } as const;

/** The face of an event: its name and how long it still runs, and where there is room its picture and a sentence. */
export class EventBanner extends Box {
  private readonly _rest = new RestTime(StrTools.getLocalText(Texts.OVER));
  private _usual: Pick<Label, 'fontSize' | 'leading'> | null = null;

  show({ desc, name, picRes }: Pick<ActivityMainTpl, 'desc' | 'name' | 'picRes'>, restTime: number): void {
    const face = this.nodes.imgAD;
    if (face) face.skin = `ui/banner/${picRes}`;
    this.nodes.labName.text = name;
    const words = this.nodes.labWords ?? this.nodes.foot?.nodes.sign.nodes.labWords;
    if (words) this._write(words, desc);
    const label = this.nodes.labTickAct ?? this.nodes.boxTime?.nodes.labTickAct;
    if (label) this._rest.show(label, restTime);
  }

  stop(): void {
    this._rest.stop();
  }

  private _write(label: Label, words: string): void {
    this._usual ??= { fontSize: label.fontSize, leading: label.leading };
    Object.assign(label, this._usual, { text: words });
    if (label.textHeight > label.height || label.textWidth > label.width) Object.assign(label, SMALL);
  }
}
