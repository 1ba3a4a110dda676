import { EventBanner, FuRuiNianShouQianDaoOneDayCell, ViewSwitcher } from '#classes';
import { ItemBox, PlacedDialog, place, whole } from '#kit';

const word = (name: string, text: string, tone: 'off' | 'soft' | 'gain') => (
  <label name={name} {...whole} size="second" bold tone={tone} textAlign="center" text={text} />
);

const day = (
  <FuRuiNianShouQianDaoOneDayCell width={134} height={190} mouseEnabled>
    <picture skin="card" {...whole} />
    <label {...place(20, 8, 30, 30)} size="second" tone="soft" text="第" />
    <label name="day" {...place(44, 4, 46, 38)} size="head" bold textAlign="center" />
    <label {...place(88, 8, 30, 30)} size="second" tone="soft" text="天" />
    <picture name="effget" skin="cell-selected" {...place(15, 40, 104, 104)} />
    <ItemBox name="ctn" side={92} x={21} y={46} />
    <picture name="got" skin="check-on" {...place(78, 102, 44, 44)} />
    <box name="getStatus" {...place(0, 144, 134, 42)} mouseEnabled>
      <ViewSwitcher />
      {word('yilingqu', '已领取', 'off')}
      <picture name="kelingqu" skin="btn-gold-s" {...place(12, 2, 110, 40)}>
        <label {...whole} size="second" bold color="#4B2E1D" textAlign="center" text="领取" />
      </picture>
      {word('mingtianlingqu', '明天领', 'gain')}
      {word('changtai', '还没到', 'soft')}
    </box>
    <picture name="tip" skin="red-dot" right={-4} top={-4} visible={false} />
  </FuRuiNianShouQianDaoOneDayCell>
);

/** A gift for each day of the festival. */
export default (
  <PlacedDialog title="福瑞签到" width={700} height={620}>
    <EventBanner name="banner" {...place(60, 88, 580, 44)}>
      <label name="labName" {...place(0, 6, 10, 32)} visible={false} />
      <label name="labWords" {...place(0, 6, 330, 32)} tone="soft" />
      <picture skin="icon/hourglass_3.png" {...place(380, 4, 36, 36)} />
      <label name="labTickAct" {...place(424, 6, 160, 32)} bold />
    </EventBanner>
    <list var="list" cell={day} columns={4} rows={2} gapX={12} gapY={14} {...place(64, 144, 580, 396)} />
  </PlacedDialog>
);
