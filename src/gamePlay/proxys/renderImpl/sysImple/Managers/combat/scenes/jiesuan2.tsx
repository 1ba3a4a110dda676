import { Button, Overlay, whole } from '#kit';
import { gain, Result } from '#scenes/_result';

/** A victory that leads on to the next battle. */
export default (
  <Overlay ground="ink">
    <box var="imgAdptBg" {...whole} mouseEnabled />
    <Result field title="大获全胜">
      <box var="awardBox" left={0} right={0} top={66} height={148} visible={false}>
        <box var="labelBox" left={0} right={0} top={0} height={32}>
          <label var="awardLabel" {...whole} tone="notice" textAlign="center" />
        </box>
        <list var="awardList" centerX={0} top={36} width={530} height={112} columns={5} gapX={24} cell={gain(82, 82)} />
      </box>
      <box var="boxHuntInfo" left={0} right={0} bottom={173} height={234}>
        <box var="boxGot" centerX={0} top={0} width={480} height={36}>
          <label var="labLev" x={0} y={0} width={84} height={36} size="name" bold tone="gilt" outline="dark" />
          <progressBar var="progExp" skin="progress-gold" x={90} y={6} width={290} height={24} value={0} />
          <label var="labAddExp" x={392} y={0} width={120} height={36} bold tone="gain" outline="dark" />
        </box>
        <label
          var="rwdTitle"
          centerX={0}
          top={48}
          width={300}
          height={34}
          size="name"
          outline="dark"
          textAlign="center"
          text="战利品"
        />
        <list
          var="listItems"
          centerX={0}
          top={92}
          bottom={0}
          width={530}
          columns={5}
          gapY={10}
          scroll="vertical"
          cell={gain(106, 98)}
        />
      </box>
      <box var="boxMapType" centerX={0} bottom={110} width={500} height={40}>
        <label var="labMapType" {...whole} size="name" bold tone="gilt" outline="dark" textAlign="center" />
      </box>
      <box var="btnBox" left={0} right={0} bottom={-164} height={124} mouseThrough>
        <Button var="btnClose" kind="neutral" label="返回" centerX={-180} top={0} />
        <Button var="btnConfirm" label="继续挑战" centerX={180} top={0} />
        <Button var="btnBack" kind="neutral" label="返回" centerX={0} top={0} visible={false} />
        <label var="labCloseCD" centerX={0} top={90} width={320} height={30} size="second" textAlign="center" />
      </box>
      <Button var="btnStatistics" kind="mist" small label="战报" right={20} top={-316} />
    </Result>
  </Overlay>
);
