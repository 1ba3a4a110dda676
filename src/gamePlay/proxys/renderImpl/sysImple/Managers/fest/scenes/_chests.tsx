import { EventPlace, FullList, place, whole } from '#kit';
import type { SceneElement } from '#kit/element';
import rewardCell from '#scenes/rewardCell';

interface ChestPageProps {
  /** The road that goes by there. */
  art: `ui/road/${string}`;
  chest: SceneElement;
  task: SceneElement;
}

/** Tasks, and chests along the road for so many of them; what one holds shows in a bubble above it. */
export const ChestPage = ({ art, chest, task }: ChestPageProps) => (
  <EventPlace
    art={art}
    from={86}
    high={720}
    sheet={770}
    scene={<list var="listChest" {...place(60, 628, 630, 130)} columns={5} gapX={35} cell={chest} />}
    words={
      <label name="labWords" {...place(526, 20, 206, 110)} size="second" bold outline="dark" textAlign="right" wrap />
    }
  >
    <box left={36} right={36} top={794} bottom={120} flow="column">
      <FullList var="listTask" cell={task} gapY={12} />
    </box>
    <box var="boxPreview" {...place(160, 440, 430, 150)} mouseEnabled visible={false}>
      <picture skin="card-parchment" {...whole} />
      <label var="labPreview" {...place(20, 10, 390, 28)} size="second" bold textAlign="center" />
      <list var="listShowItem" {...place(111, 46, 208, 88)} columns={2} gapX={24} cell={rewardCell} />
      <picture var="PreviewJiantou" skin="arrow-down" y={140} anchorX={0.5} />
    </box>
  </EventPlace>
);
