/*
 * Lays out the result of a friendly duel: a win and a lose banner over the same place, the two
 * players side by side, a line for the time and two buttons. Both players come from one helper, so
 * their halves can't drift apart.
 */
import { Actions, Button, Caption, Glory, Overlay, Verdict, whole } from '#kit';

/**
 * Win and lose seals share this place and both start hidden, so neither shows until one is made
 * visible.
 */
const seal = { x: 60, y: 150, width: 80, height: 80, visible: false };
/**
 * Builds the names from `own`: 'My' gives `imgMyIcon` and `labMyLev`, 'Rival' gives `imgRivalIcon`
 * and `labRivalLev`. The border of 160 stands 15 out from the portrait of 130 on every side.
 */
const side = (own: 'My' | 'Rival', x: number) => (
  <box x={x} y={150} width={200} height={330} ground="ink">
    <picture var={`img${own}Icon`} x={35} y={15} width={130} height={130} />
    <picture var={`img${own}Border`} skin="avatar-frame" x={20} y={0} width={160} height={160} />
    <Verdict won var={`img${own}ResultWin`} {...seal} />
    <Verdict won={false} var={`img${own}ResultLose`} {...seal} />
    <Caption var={`lab${own}Name`} x={-30} y={240} width={260} height={36} size="name" />
    <label x={40} y={280} width={60} height={30} tone="soft" textAlign="right" text="等级" />
    <label var={`lab${own}Lev`} x={110} y={280} width={60} height={30} bold />
  </box>
);

/**
 * The halves are placed as mirror images: the left one starts at 110, and the right one ends at
 * 440 + 200 = 640, which is 110 short of 750. The box over the whole area comes before the
 * content, so it lies beneath it.
 */
export default (
  <Overlay ground="ink">
    <box {...whole} mouseEnabled />
    <box centerX={0} centerY={-60} width={750} height={620} mouseThrough>
      <picture skin="band" left={0} right={0} top={56} bottom={-24} />
      <Glory of="dawn" y={58} />
      <box var="boxEff" centerX={0} top={20} width={1} height={1} />
      <picture var="imgResultWin" skin="ribbon" centerX={0} top={0} width={560}>
        <label left={0} right={0} top={0} height={112} size="ribbon" brush textAlign="center" text="切磋得胜" />
      </picture>
      <picture var="imgResultLose" skin="toast" centerX={0} top={12} width={560} height={86}>
        <label {...whole} size="big" brush tone="soft" textAlign="center" text="技差一招" />
      </picture>
      {side('My', 110)}
      <picture skin="spinner-core" centerX={0} top={210} width={84} height={84} />
      {side('Rival', 440)}
      <label
        var="labTime"
        centerX={0}
        bottom={92}
        width={300}
        height={30}
        size="second"
        tone="soft"
        textAlign="center"
      />
      <Actions left={0} right={0} bottom={0}>
        <Button var="btnStatus" kind="neutral" label="战报" />
        <Button var="btnClose" label="返回" />
      </Actions>
    </box>
  </Overlay>
);
