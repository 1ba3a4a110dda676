import { Box } from '#engine';
import { ModelBox, StrTools, setVisible, Texts } from '#game';

/** A stage in the list. */
interface ListedStage {
  readonly stage: number;
  readonly stars: number;
  /** Those before it come first. */
  readonly isLocked: boolean;
  /** The last one that is open. */
  readonly isNow: boolean;
  /** The models of those who hold the left and the right pillar. */
  readonly holders: readonly [string, string];
  readonly open: () => void;
}

const MOST = 3;
const LARGE = 360;
const SMALL = 112;

export class GodCastStageCell extends Box<ListedStage> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource?.open());
  }

  override get dataSource(): ListedStage | null {
    return super.dataSource;
  }
  override set dataSource(listed: ListedStage | null) {
    super.dataSource = listed;
    if (!listed) return;
    const { holders, isLocked, isNow, stage, stars } = listed;
    this.height = isNow ? LARGE : SMALL;
    setVisible(this.nodes, { left: isNow, right: isNow, shade: !isNow, lock: isLocked });
    this.nodes.left.getComponent(ModelBox).show(holders[0]);
    this.nodes.right.getComponent(ModelBox).show(holders[1]);
    this.nodes.labName.text = StrTools.getLocalText(Texts.STAGE_IS, [stage]);
    const row = this.nodes.listStar;
    row.onRender(this, (star, i) => {
      star.nodes.lit.visible = i < stars;
    });
    row.array = Array.from({ length: MOST }, (_, i) => i);
  }
}
