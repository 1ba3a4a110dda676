/*
 * Lays out the panel that ShanHaiJingQuiz fills through the var names. listAnswer is exactly as
 * high as four options with their gaps: 4 × 76 + 3 × 14 = 346. imgOpt starts hidden and comes
 * last, because it opens over the lower part of that list and has to be painted above it.
 */
import { ShanHaiJingMarkCell } from '#classes';
import { Button, place, TitlePlate, whole } from '#kit';
import { option } from './_parts';

/**
 * Three marks take 3 × 48 + 2 × 14 = 172 of the 180 that answerPro is wide, so a fourth question
 * would need a wider list and another column.
 */
const mark = (
  <ShanHaiJingMarkCell width={48} height={48}>
    <picture skin="check-off" {...whole} />
    <picture name="imgRight" skin="check-on" {...whole} />
    <label name="imgWrong" {...whole} size="head" bold tone="lack" textAlign="center" text="×" />
  </ShanHaiJingMarkCell>
);

/** A question, its options, and the clock. */
export default (
  <box width={680} height={850}>
    <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
    <TitlePlate centerX={0} top={0} width={280} height={66} var="labCnt" />
    <list var="answerPro" cell={mark} columns={3} rows={1} gapX={14} {...place(70, 92, 180, 48)} />
    <label var="labCountDown" {...place(380, 96, 230, 40)} size="name" bold tone="notice" textAlign="right" />
    <label var="question" {...place(70, 158, 540, 130)} size="head" bold wrap textAlign="center" />
    <list var="listAnswer" cell={option} columns={1} rows={4} gapY={14} selectEnabled {...place(70, 306, 540, 346)} />
    <Button var="btnHelp" kind="mist" label="求助" {...place(104, 686, 220, 80)} />
    <Button var="btnGo" label="提交" {...place(356, 686, 220, 80)} />
    <picture var="imgOpt" skin="card-dark" {...place(70, 520, 300, 156)} ground="ink" mouseEnabled visible={false}>
      <label var="labHelps" {...place(14, 10, 272, 30)} size="second" textAlign="center" text="问问别人会怎么选" />
      <Button var="btnjob1" small kind="mist" label="世界" {...place(14, 60, 130, 72)} />
      <Button var="btnjob2" small kind="mist" label="宗门" {...place(156, 60, 130, 72)} />
    </picture>
  </box>
);
