import { ModelBox, ThumbBox } from '#classes';
import { Button, Caption, PlacedDialog, place, whole } from '#kit';

const plinth = (rank: 1 | 2 | 3, x: number, y: number) => (
  <ThumbBox var={`box${rank}`} {...place(x, y, 190, 420)} ground="ink">
    <picture skin={`ui/arena/plinth${rank}.png`} {...place(0, 160, 190, 260)} />
    <box name="model" x={95} y={184} width={1} height={1} scaleX={0.84} scaleY={0.84}>
      <ModelBox flip={rank === 3} />
    </box>
    <picture skin={`rank-${rank}`} {...place(70, 188, 50, 50)} />
    <Caption name="name" left={8} right={8} y={238} height={30} />
    <label name="point" left={8} right={8} y={268} height={28} size="second" tone="notice" textAlign="center" />
    <picture name="title" {...place(25, 300, 140, 32)} />
    <Button name="chlg" kind="gold" small x={20} y={338} label="">
      <picture skin="mark-thumb" x={22} y={14} width={40} height={40} />
      <label name="num" x={66} y={20} width={70} height={32} bold outline="dark" />
    </Button>
  </ThumbBox>
);

/** The first stands in the middle. */
export default (
  <PlacedDialog width={736} height={700} title="台上三人">
    <box {...place(56, 86, 624, 506)}>
      <panel {...whole} mouseEnabled={false}>
        <picture skin="ui/arena/summit.webp" {...place(-63, -180, 750, 900)} />
      </panel>
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
    </box>
    {plinth(2, 68, 160)}
    {plinth(1, 273, 126)}
    {plinth(3, 478, 172)}
    <label var="labHint" centerX={0} bottom={70} width={560} height={28} size="second" tone="soft" textAlign="center" />
  </PlacedDialog>
);
