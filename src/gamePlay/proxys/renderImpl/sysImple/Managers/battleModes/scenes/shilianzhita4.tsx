import { PracticeTowerRwdItem } from '#classes';
import { Button, Claimed, GoalCount, ItemBox, PlacedDialog, Progress, place, RedDot, whole } from '#kit';

const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

const target = (
  <PracticeTowerRwdItem width={580} height={190}>
    <picture skin="row" {...whole} />
    <label name="labDesc" {...place(22, 14, 536, 32)} bold />
    <list name="listRwd" cell={gift} columns={4} rows={1} gapX={10} {...place(22, 54, 340, 76)} />
    <Progress name="proLev" skin="progress-gold" {...place(22, 148, 340, 24)} />
    <GoalCount {...place(376, 144, 190, 32)} unit="层" />
    <Button name="btnGo" kind="mist" small {...place(410, 62, 150, 72)} label="去登塔" />
    <Button name="btnGet" kind="gold" small {...place(410, 62, 150, 72)} label="领取" />
    <RedDot name="imgTip" right={14} top={56} />
    <Claimed name="imgGot" {...place(410, 82, 150, 32)} />
  </PracticeTowerRwdItem>
);

/** What floors to come give once. */
export default (
  <PlacedDialog width={700} height={1080} title="登塔目标">
    <list var="listRwd" cell={target} scroll="vertical" gapY={12} x={60} top={96} bottom={64} width={580} />
  </PlacedDialog>
);
