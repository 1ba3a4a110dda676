import { ModelBox, SupremeTopInfoCell } from '#classes';
import { place } from '#kit';

const edge = { outline: 'dark', ground: 'ink' } as const;

/** The supreme of a camp on a stone, 210 x 300. */
const Supreme = ({ camp, x, y }: { camp: 0 | 1 | 2 | 4 | 5; x: number; y: number }) => (
  <SupremeTopInfoCell var={`boxCamp${camp}`} x={x} y={y} width={210} height={330} ground="ink">
    <picture skin="ui/modes/pillarStep.webp" {...place(0, 152, 210, 76)} />
    <box name="boxModel" x={105} y={192} width={1} height={1} scaleX={0.8} scaleY={0.8}>
      <ModelBox />
    </box>
    <picture name="noMan" skin="unknown" {...place(75, 90, 60, 60)} />
    <picture skin={`camp-${camp}`} {...place(6, 214, 44, 44)} />
    <label name="labName" {...place(0, 262, 210, 30)} bold textAlign="center" {...edge} />
    <picture name="headBg" skin="cell-empty-dark" {...place(148, 200, 56, 56)} />
    <picture name="headImg" {...place(150, 202, 52, 52)} />
    <picture name="imgPortBorder" skin="avatar-frame" {...place(144, 196, 64, 64)} />
    <picture name="levDi" skin="cell-empty-dark" {...place(108, 220, 34, 34)} />
    <label name="lev" {...place(100, 224, 50, 26)} size="note" bold textAlign="center" {...edge} />
    <label name="powerLab" {...place(0, 294, 210, 28)} size="second" textAlign="center" {...edge} />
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
