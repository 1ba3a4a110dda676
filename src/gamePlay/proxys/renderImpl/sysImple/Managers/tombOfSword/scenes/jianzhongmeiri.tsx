import { TombDayBox } from '#classes';
import { Button } from '#kit';
import { gift, place, Stars } from './_stars';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };

const tier = (
  <TombDayBox width={580} height={200}>
    <picture skin="row" {...whole} />
    <richText name="star" {...place(22, 16, 420, 32)} />
    <Stars x={456} y={16} />
    <richText name="drs" {...place(22, 54, 530, 28)} />
    <list name="rwd" cell={gift} columns={4} rows={1} gapX={10} {...place(22, 100, 340, 76)} />
    <Button name="btn" kind="gold" small {...place(410, 102, 150, 72)} />
    <label name="tip" {...place(410, 124, 150, 28)} size="second" tone="soft" textAlign="center" text="星星还不够" />
    <label name="state" {...place(410, 122, 150, 32)} size="name" tone="off" textAlign="center" text="今日已领" />
  </TombDayBox>
);

/** What the stars of all chapters give each day. */
export default (
  <box width={700} height={980}>
    <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
    <picture skin="title-label" centerX={0} top={0} width={280} height={66}>
      <label {...whole} size="title" brush textAlign="center" text="每日星礼" />
    </picture>
    <Button var="btnClose" skin="btn-close" right={-10} top={10} />
    <hBox centerX={0} y={84} height={40} space={6}>
      <picture skin="star" width={36} height={36} />
      <label var="labCount" height={36} size="name" bold tone="notice" />
    </hBox>
    <list var="listRwd" cell={tier} scroll="vertical" gapY={12} x={60} top={136} bottom={64} width={580} />
  </box>
);
