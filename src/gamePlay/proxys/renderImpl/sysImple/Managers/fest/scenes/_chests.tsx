import { EventPage, FullList, place, whole } from '#kit';
import type { SceneElement } from '#kit/element';
import rewardCell from '#scenes/rewardCell';

/** Tasks, and chests for so many of them; what one holds shows in a bubble above it. */
export const ChestPage = ({ chest, task }: { chest: SceneElement; task: SceneElement }) => (
  <EventPage>
    <box height={136} mouseThrough>
      <picture skin="card" {...whole} />
      <list var="listChest" {...place(24, 8, 630, 124)} columns={5} gapX={35} cell={chest} />
    </box>
    <FullList var="listTask" cell={task} gapY={12} />
    <box free var="boxPreview" {...place(124, 62, 430, 150)} mouseEnabled visible={false}>
      <picture skin="card-parchment" {...whole} />
      <label var="labPreview" {...place(20, 10, 390, 28)} size="second" bold textAlign="center" />
      <list var="listShowItem" {...place(111, 46, 208, 88)} columns={2} gapX={24} cell={rewardCell} />
      <picture var="PreviewJiantou" skin="arrow-down" y={140} anchorX={0.5} />
    </box>
  </EventPage>
);
