import { ModelBox } from '#classes';
import { Actions, BoutRow, Button, MoveRow, Overlay, Row, Stakes } from '#kit';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };
const figure = (name: string, x: number, size: number, flip: boolean) => (
  <box var={name} x={x} y={636} width={1} height={1} scaleX={size} scaleY={size}>
    <ModelBox flip={flip} />
  </box>
);
const name = (name: string, x: number) => (
  <label var={name} x={x - 130} y={648} width={260} height={34} size="name" bold outline="dark" textAlign="center" />
);

/** How a fight between players ended. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#3C9C9A" {...whole} />
    <box var="boxScene" left={0} bottom={434} width={750} height={900}>
      <picture skin="ui/arena/matchDawn.webp" width={750} height={900} />
      <picture var="imgBurst" skin="burst" x={375} y={330} anchorX={0.5} anchorY={0.5} alpha={0.6} />
      {figure('modelSecond', 612, 1, true)}
      {figure('modelFirst', 352, 1.7, false)}
      {name('labFirst', 352)}
      {name('labSecond', 612)}
    </box>
    <picture var="imgWon" skin="ribbon" centerX={0} top={56} width={560} />
    <picture var="imgLost" skin="toast" centerX={0} top={70} width={560} height={86} />
    <label var="labResult" centerX={0} top={56} width={200} height={112} size="ribbon" brush textAlign="center" />
    <box var="boxSheet" left={0} right={0} bottom={0} height={548} ground="paper">
      <picture skin="band" left={0} right={0} top={-84} height={84} />
      <list var="listMove" centerX={0} top={-78} width={700} height={72} columns={2} gapX={30} cell={<MoveRow />} />
      <picture skin="panel" left={0} right={0} top={0} bottom={0} />
      <list var="listBout" x={36} top={20} width={678} bottom={216} gapY={6} cell={<BoutRow />} />
      <Row x={48} bottom={134} width={654} height={72} gap={16}>
        <label var="labGain" width={60} size="name" bold tone="gain" text="所得" />
        <Stakes var="listGain" count={4} />
        <label var="labWords" grow size="second" tone="soft" textAlign="right" />
      </Row>
      <Actions left={36} right={36} bottom={36}>
        <Button var="btnStatistics" kind="neutral" label="战况" />
        <Button var="btnClose" label="返回" />
      </Actions>
    </box>
  </Overlay>
);
