import { RankRwdBox_rankEvents } from '#classes';
import { Button, GiftItem, PlacedDialog, RedDot, whole } from '#kit';

const goal = (
  <RankRwdBox_rankEvents width={560} height={144}>
    <picture skin="row" {...whole} />
    <label name="prog" x={22} y={14} width={60} height={32} size="name" bold />
    <label name="labCurrent" x={84} y={14} width={130} height={32} size="name" bold textAlign="right" />
    <label name="labGoal" x={216} y={14} width={170} height={32} size="name" bold />
    <list name="listItem" x={20} y={52} width={350} height={78} columns={4} gapX={10} cell={<GiftItem />} />
    <Button name="btnGet" kind="gold" small right={18} y={48} label="领取">
      <RedDot name="imgTip" />
    </Button>
    <label
      name="receive"
      right={18}
      y={48}
      width={150}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已领取"
    />
  </RankRwdBox_rankEvents>
);

/** What is given for reaching values. */
export default (
  <PlacedDialog width={680} height={960} title="达标奖励">
    <list var="listRwd" x={60} top={100} bottom={80} width={560} scroll="vertical" gapY={12} cell={goal} />
  </PlacedDialog>
);
