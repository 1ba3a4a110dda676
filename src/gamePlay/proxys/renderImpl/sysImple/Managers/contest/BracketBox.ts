import { Box, Tween } from '#engine';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { ModelBox } from '#src/script/ModelBox';
import type { Duelist } from './Duelist';
import { faceOf, modelOf } from './Duelist';

export interface BracketBout {
  readonly sides: readonly (Duelist | null)[];
  /** -1 until they have fought. */
  readonly winSide: number;
}

/** The last seven bouts: four, two, and the final. Those whose sides nobody knows yet are missing. */
export type Bracket = readonly (BracketBout | undefined)[];

/** Threads that lead up from the last eight, and from the last four. */
const silks = {
  Gold: ['ui/contest/silkEightGold.webp', 'ui/contest/silkFourGold.webp'],
  Lost: ['ui/contest/silkEightLost.webp', 'ui/contest/silkFourLost.webp'],
  Open: ['ui/contest/silkEightOpen.webp', 'ui/contest/silkFourOpen.webp'],
} as const;
const MEDAL = 'ui/contest/medalIn.webp';
const GREY_MEDAL = 'ui/contest/medalOut.webp';
export const shieldOf = (isOut: boolean): string => (isOut ? GREY_MEDAL : MEDAL);

const EIGHT = 8;
const FOUR = 4;
const FINAL = 6;
const APPEAR = 500;
/** Who is out stands lower. */
const LOW = 34;

const winnerOf = (bout: BracketBout | undefined): Duelist | null => bout?.sides[bout.winSide] ?? null;

/** The last eight on their terraces: silk leads up, gold where somebody went. */
export class BracketBox extends Box<Bracket> {
  override set dataSource(bouts: Bracket) {
    const before = super.dataSource;
    super.dataSource = bouts;
    if (!bouts) return;
    const { eight, four, looks, top } = this.nodes;
    for (let i = 0; i < EIGHT; i++) {
      const bout = bouts[i >> 1];
      const state = stateOf(bout, i % 2);
      const medal = eight.nodes[`medal${i}` as 'medal0'];
      medal.y = state === 'Lost' || (state === 'Open' && i % 2) ? LOW : 0;
      showMedal(medal, bout?.sides[i % 2] ?? null, state);
      this.nodes.silks.nodes[`eight${i}` as 'eight0'].skin = silks[state][0];
    }
    for (let i = 0; i < FOUR; i++) {
      const state = stateOf(bouts[FOUR + (i >> 1)], i % 2);
      const who = winnerOf(bouts[i]);
      const medal = four.nodes[`medal${i}` as 'medal0'];
      showMedal(medal, who, state);
      // Who has just got there appears after the thread.
      if (who && before && !winnerOf(before[i])) Tween.from(medal.nodes.face, { alpha: 0 }, APPEAR);
      this.nodes.silks.nodes[`four${i}` as 'four0'].skin = silks[state][1];
    }
    for (const i of [0, 1] as const) {
      const who = winnerOf(bouts[FOUR + i]);
      const isOut = stateOf(bouts[FINAL], i) === 'Lost';
      const figure = top.nodes[`model${i}`];
      figure.visible = !!who;
      figure.alpha = isOut ? 0.55 : 1;
      top.nodes[`unknown${i}`].visible = !who;
      if (who) figure.getComponent(ModelBox)!.show(modelOf(who));
      top.nodes[`name${i}`].text = who?.name ?? '';
    }
    for (const [i, look] of looks.children.entries()) look.visible = (bouts[i]?.winSide ?? -1) >= 0;
  }

  override get dataSource(): Bracket {
    return super.dataSource!;
  }
}

type State = 'Gold' | 'Lost' | 'Open';

const stateOf = (bout: BracketBout | undefined, side: number): State =>
  !bout || bout.winSide < 0 ? 'Open' : bout.winSide === side ? 'Gold' : 'Lost';

type Medal = BracketBox['nodes']['eight']['nodes']['medal0'];

function showMedal(medal: Medal, who: Duelist | null, state: State): void {
  const { back, face } = medal.nodes;
  back.skin = shieldOf(!who || state === 'Lost');
  face.skin = who ? faceOf(who) : '';
  face.gray = state === 'Lost';
  medal.alpha = who ? 1 : 0.6;
  setTexts(medal.nodes, { name: who?.name ?? '' });
}
