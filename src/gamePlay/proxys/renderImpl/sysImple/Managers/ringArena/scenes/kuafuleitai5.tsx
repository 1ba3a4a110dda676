import { ThumbBox } from '#classes';
import { Button, PlacedDialog } from '#kit';

const place = (i: number, x: number, y: number) => (
  <ThumbBox var={`box${i}`} x={x} y={y} width={190} height={400} ground="ink">
    <picture skin="card-dark" left={0} right={0} top={0} bottom={0} />
    <picture name="card" x={4} y={12} width={182} height={255} />
    <picture skin="shade-foot" x={3} y={190} width={184} height={90} />
    <picture name="title" x={20} y={8} width={150} height={34} />
    <label name="name" left={2} right={2} y={232} height={32} bold outline="dark" textAlign="center" />
    <label name="point" left={2} right={2} y={270} height={30} size="second" tone="notice" textAlign="center" />
    <Button name="chlg" small x={20} y={312} label="">
      <picture skin="mark-thumb" x={22} y={14} width={40} height={40} />
      <label name="num" x={66} y={20} width={70} height={32} bold outline="jade" />
    </Button>
  </ThumbBox>
);

/** The first stands in the middle. */
export default (
  <PlacedDialog width={736} height={620} title="台上三人">
    {place(2, 65, 124)}
    {place(1, 273, 98)}
    {place(3, 481, 138)}
    <label var="labHint" centerX={0} bottom={66} width={560} height={28} size="second" tone="soft" textAlign="center" />
  </PlacedDialog>
);
