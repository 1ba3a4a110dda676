import { TombTaskRwdCell } from '#classes';
import { Button } from '#kit';
import { gift, place, Stars } from './_stars';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };

const milestone = (
  <TombTaskRwdCell width={580} height={170}>
    <picture skin="row" {...whole} />
    <richText name="desc" {...place(22, 16, 430, 32)} />
    <Stars x={456} y={16} />
    <list name="listRwd" cell={gift} columns={4} rows={1} gapX={10} {...place(22, 68, 340, 76)} />
    <Button name="btn" kind="gold" small {...place(410, 72, 150, 72)} />
    <label name="finish" {...place(410, 92, 150, 32)} size="name" tone="off" textAlign="center" text="已领取" />
  </TombTaskRwdCell>
);

/** What the stars of a chapter give. */
export default (
  <box width={700} height={720}>
    <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
    <picture skin="title-label" centerX={0} top={0} width={280} height={66}>
      <label {...whole} size="title" brush textAlign="center" text="章节星礼" />
    </picture>
    <Button var="btnClose" skin="btn-close" right={-10} top={10} />
    <list var="listRwd" cell={milestone} scroll="vertical" gapY={12} x={60} top={96} bottom={64} width={580} />
  </box>
);
