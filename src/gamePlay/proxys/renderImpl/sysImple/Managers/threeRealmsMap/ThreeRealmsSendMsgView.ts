import { UITools } from '#game';
import { xianmengliansai14UI } from '#views';

export interface SideText {
  readonly str?: string;
  readonly color?: string;
}

/** 1 tells of a fight, 2 of a fort that was taken. */
export type NoticeKind = 1 | 2;
const PALE = '#c5c5c5';

/** Two names on a ribbon: who beat whom, or who holds what. */
export class ThreeRealmsSendMsgView extends xianmengliansai14UI {
  updateText(type: NoticeKind, left: SideText, right: SideText, more: { readonly bg?: number } = {}): void {
    UITools.showViewSwitcherByName(this.imgBox, type === 1 ? (more.bg ? 'ping' : 'jibai') : 'zhanling');
    for (const [label, { color, str }] of [
      [this.lab1, left],
      [this.lab2, right],
    ] as const) {
      label.text = str ?? '';
      label.color = color ?? PALE;
    }
  }
}
