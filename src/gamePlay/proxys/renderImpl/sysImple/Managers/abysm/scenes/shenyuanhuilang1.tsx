import { AbysmStageCell } from '#classes';
import { Button, PlacedDialog, Progress, place, whole } from '#kit';

const star = (
  <box width={30} height={30}>
    <picture skin="star" {...whole} />
  </box>
);

const floor = (
  <AbysmStageCell width={580} height={124}>
    <picture skin="row" {...whole} />
    <label name="floor" {...place(26, 16, 130, 36)} size="name" bold />
    <list name="star" cell={star} columns={3} rows={1} gapX={2} {...place(24, 62, 96, 30)} />
    <label name="txtMon" {...place(166, 18, 60, 28)} size="second" />
    <Progress name="proMon" {...place(228, 22, 130, 24)} />
    <label name="labPro" {...place(366, 18, 50, 28)} size="second" bold />
    <label name="txtBoss" {...place(166, 66, 60, 28)} size="second" />
    <label name="labProBoss" {...place(228, 66, 60, 28)} size="second" bold />
    <Button name="go" kind="mist" small {...place(414, 26, 150, 72)} label="前往" />
  </AbysmStageCell>
);

/** All floors of the corridor. */
export default (
  <PlacedDialog width={700} height={960} title="渊廊楼层">
    <list var="listStage" cell={floor} scroll="vertical" gapY={10} x={60} top={96} bottom={64} width={580} />
  </PlacedDialog>
);
