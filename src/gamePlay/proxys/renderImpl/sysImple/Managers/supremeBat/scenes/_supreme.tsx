import { ModelBox, SupremeTopInfoCell } from '#classes';
import { place } from '#kit';

/** The supreme of a camp on a stone, 210 x 300. */
const Supreme = ({ camp, x, y }: { camp: 0 | 1 | 2 | 4 | 5; x: number; y: number }) => (
  <SupremeTopInfoCell var={`boxCamp${camp}`} x={x} y={y} width={210} height={330} ground="ink">
    <picture skin="ui/modes/pillarStep.webp" {...place(0, 152, 210, 76)} />
    <box name="boxModel" x={105} y={192} width={1} height={1} scaleX={0.8} scaleY={0.8}>
      <ModelBox />
    </box>
    <picture name="noMan" skin="unknown" {...place(75, 90, 60, 60)} />
    <picture skin="card-dark" {...place(3, 236, 204, 88)} />
    <picture skin={`camp-${camp}`} {...place(85, 204, 40, 40)} />
    <label name="labName" {...place(8, 248, 194, 32)} bold textAlign="center" />
    <label name="lev" {...place(128, 204, 74, 32)} size="second" bold outline="dark" />
    <label name="powerLab" {...place(8, 284, 194, 28)} size="second" tone="soft" textAlign="center" />
  </SupremeTopInfoCell>
);

/** All of them: two behind, three in front. */
export const supremes = (top: number) => [
  <Supreme camp={0} x={120} y={top} />,
  <Supreme camp={1} x={348} y={top} />,
  <Supreme camp={2} x={10} y={top + 340} />,
  <Supreme camp={4} x={234} y={top + 340} />,
  <Supreme camp={5} x={458} y={top + 340} />,
];
