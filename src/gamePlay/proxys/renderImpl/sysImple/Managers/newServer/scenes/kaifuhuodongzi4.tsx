import { NewSerSignCell } from '#classes';
import { Card, EventPage, FullList, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const day = (
  <NewSerSignCell width={330} height={168} mouseEnabled>
    <picture skin="card" {...whole} />
    <picture name="imgHighlight" skin="row-selected" {...whole} visible={false} />
    <label x={18} y={12} width={30} height={32} tone="soft" text="第" />
    <label name="lblDay" x={46} y={8} width={46} height={40} size="head" bold tone="notice" textAlign="center" />
    <label x={94} y={12} width={30} height={32} tone="soft" text="日" />
    <label name="txtDay" x={130} y={12} width={186} height={32} size="second" bold tone="gilt" textAlign="right" />
    <list name="listItem" cell={rewardCell} columns={3} gapX={10} x={18} y={60} width={296} height={92} />
    <picture name="imgGot" skin="check-on" right={14} bottom={14} width={48} height={48} visible={false} />
  </NewSerSignCell>
);

const Mark = ({ name, text, tone }: { name: string; text: string; tone: 'gain' | 'soft' | 'notice' }) => (
  <label
    var={name}
    right={0}
    y={0}
    width={160}
    height={32}
    bold
    tone={tone}
    textAlign="right"
    text={text}
    visible={false}
  />
);

/** Eight days with their gifts, and the next great one above them. */
export default (
  <EventPage>
    <Card>
      <box height={136}>
        <label var="labShowRewardDesc" x={0} y={0} width={440} height={32} size="name" bold />
        <Mark name="imgShowRewardGot" text="已领取" tone="soft" />
        <Mark name="imgShowRewardCanGet" text="可以领取" tone="gain" />
        <Mark name="imgShowRewardCanotGet" text="还没到" tone="notice" />
        <list var="listShowReward" cell={rewardCell} columns={6} gapX={14} x={0} y={44} width={620} height={92} />
      </box>
    </Card>
    <FullList var="listRwd" cell={day} columns={2} gapX={16} gapY={14} selectEnabled />
  </EventPage>
);
