import { PeachRwdItem } from '#classes';
import { Button, GoalCount, ItemBox, PlacedDialog, Progress, place, RedDot, whole } from '#kit';

const gift = (
  <box width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </box>
);

const stage = (
  <PeachRwdItem width={580} height={190}>
    <picture skin="row" {...whole} />
    <label name="labReqDesc" {...place(22, 14, 536, 32)} bold />
    <list name="listItems" cell={gift} columns={4} rows={1} gapX={10} {...place(22, 50, 366, 84)} />
    <Progress name="prog" skin="progress-gold" {...place(22, 148, 340, 24)} />
    <GoalCount {...place(376, 144, 190, 32)} unit="级" />
    <Button name="btnGoto" kind="mist" small {...place(410, 62, 150, 72)} label="去摘桃" />
    <Button name="btnGet" kind="gold" small {...place(410, 62, 150, 72)} label="领取">
      <RedDot />
    </Button>
    <label name="imgGot" {...place(410, 82, 150, 32)} size="name" tone="off" textAlign="center" text="已领取" />
  </PeachRwdItem>
);

/** What trees reached give once. */
export default (
  <PlacedDialog width={700} height={1080} title="树礼">
    <list var="listRwds" cell={stage} scroll="vertical" gapY={12} x={60} top={96} bottom={84} width={580} />
    <picture var="imgTipNext" skin="arrow-down" centerX={0} bottom={48} width={30} height={26} />
  </PlacedDialog>
);
