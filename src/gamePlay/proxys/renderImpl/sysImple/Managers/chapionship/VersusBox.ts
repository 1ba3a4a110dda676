import { Box } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { fitText } from '#src/game/orv/render/sysTools/utils/ui/fitText';
import { codeSkin } from '../../codeSkin';

const NOBODY = 1516; // 待定
const UNKNOWN = 'img_wenhao2.png';

/** 0 is left, 1 is right; anything else is no result. */
export const isDecided = (winside: number): boolean => winside === 0 || winside === 1;

/** Two of a bracket, the lines that lead on from them, and a button that shows their fight. */
export abstract class VersusBox<T = unknown> extends Box<T> {
  /** The views of the two players are `boxPlayer0` and `boxPlayer1`, or have another name. */
  protected readonly player: 'boxPlayer' | 'imgPlayer' = 'boxPlayer';

  protected abstract winsideOf(versus: T): number;
  protected abstract look(versus: T): void;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnLook.on('click', this, () => {
      const versus = this.dataSource;
      if (versus && isDecided(this.winsideOf(versus))) this.look(versus);
      else SendMsgTools.messageLocalText(Texts.UNDECIDED);
    });
  }

  /** Null where nobody stands yet. */
  protected render(
    names: readonly [left: string | null, right: string | null],
    winside: number,
    faces: readonly [left: string, right: string] = ['', ''],
  ): void {
    const { nodes } = this;
    for (const [side, label, portrait] of [
      [0, 'labAttackName', 'face0'],
      [1, 'labEnemyName', 'face1'],
    ] as const) {
      const name = names[side];
      if (name !== null) fitText(nodes[label], name || StrTools.getLocalText(NOBODY));
      const isOut = isDecided(winside) && winside !== side;
      UITools.showViewSwitcherByName(nodes[`${this.player}${side}`] ?? null, isOut ? '0' : '1');
      nodes[`imgLine${side}`].gray = winside !== side;
      nodes[portrait].skin = faces[side] || codeSkin(UNKNOWN);
      nodes[portrait].gray = isOut;
    }
    const onward = this.nodes.imgLine2;
    if (onward) onward.gray = !isDecided(winside);
  }

  /** Who has won it all; a question mark as long as nobody has, and nothing where it isn't the last match of all. */
  protected renderHead(isLast: boolean, face: string | null): void {
    const head = this.nodes.imgAttackHead;
    if (!head) return;
    head.skin = isLast ? (face ?? codeSkin(UNKNOWN)) : '';
    this.nodes.border!.visible = isLast;
  }
}
