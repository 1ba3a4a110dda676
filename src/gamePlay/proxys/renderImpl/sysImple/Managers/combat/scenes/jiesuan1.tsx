import { EditorImg, HintCell } from '#classes';
import { Button, Overlay, place, whole } from '#kit';
import { Advice, Result } from '#scenes/_result';

const hint = (
  <HintCell width={130} height={116} mouseEnabled>
    <EditorImg name="icon" x={26} y={0} width={78} height={78} />
    <label name="labName" left={0} right={0} y={84} height={30} size="second" ground="ink" textAlign="center" />
  </HintCell>
);

/** A defeat, and what to do about it. */
export default (
  <Overlay ground="ink">
    <box {...whole} mouseEnabled />
    <Result title="惜败" lost height={580}>
      <label var="labInsName" left={0} right={0} top={66} height={34} size="name" tone="gilt" textAlign="center" />
      <box var="boxPowers" centerX={0} top={108} width={600} height={40}>
        <label var="labMyPower" left={0} top={0} width={280} height={40} size="name" bold textAlign="right" />
        <label left={280} top={0} width={40} height={40} tone="soft" textAlign="center" text="对" />
        <label var="labFoePower" right={0} top={0} width={280} height={40} size="name" bold />
      </box>
      <label
        var="labHint"
        left={0}
        right={0}
        top={164}
        height={32}
        tone="soft"
        textAlign="center"
        text="换个站法，或先把英雄养壮些"
      />
      <Advice name="btnHero" skin="btn-round" x={-200} label="养成英雄" />
      <Advice name="btnFormat" skin="entry-lineup" x={0} label="调整阵容" />
      <Advice name="btnStrong" skin="entry-strong" x={200} label="变强建议" />
      <list var="listHints" {...place(35, 420, 680, 116)} cell={hint} gapX={7} scroll="horizontal" centred />
      <Button var="btnDone" kind="neutral" label="返回" centerX={-130} bottom={-120} />
      <Button var="btnAgain" label="再战一次" centerX={130} bottom={-120} />
      <Button var="btnStatistics" kind="mist" small label="战报" right={20} top={-150} />
    </Result>
  </Overlay>
);
