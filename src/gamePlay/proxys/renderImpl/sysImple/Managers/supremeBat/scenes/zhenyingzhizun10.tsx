import { PlacedDialog } from '#kit';
import { Met } from './_met';

/** How a fight has ended. */
export default (
  <PlacedDialog width={700} height={290} title="胜负已分">
    <hBox centerX={0} y={92} height={34} space={8}>
      <label var="lblStage" height={34} size="name" bold />
      <label height={34} tone="soft" text="第" />
      <label var="lblRound" height={34} bold />
      <label height={34} tone="soft" text="轮" />
    </hBox>
    <Met var="boxLeft" x={60} y={140} />
    <Met var="boxRight" x={360} y={140} />
  </PlacedDialog>
);
