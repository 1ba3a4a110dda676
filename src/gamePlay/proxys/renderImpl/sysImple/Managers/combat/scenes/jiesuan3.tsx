import { Button, Overlay, whole } from '#kit';
import { gain, Result } from '#scenes/_result';

/** The victory of most modes. */
export default (
  <Overlay ground="ink">
    <box {...whole} mouseEnabled />
    <Result field title="大获全胜" height={400}>
      <box var="boxMapType" left={0} right={0} top={62} height={44}>
        <richText var="htmlInsName" left={0} right={0} top={0} height={30} outline="dark" textAlign="center" />
        <picture var="imgDec" skin="divider" centerX={0} top={32} />
      </box>
      <label
        var="rwdTitle"
        centerX={0}
        top={126}
        width={300}
        height={34}
        size="name"
        outline="dark"
        textAlign="center"
        text="战利品"
      />
      <list
        var="listRwd"
        centerX={0}
        top={168}
        width={540}
        columns={4}
        height={146}
        gapX={20}
        gapY={13}
        scroll="vertical"
        cell={gain(120, 96)}
      />
      <picture var="imgTotalDmg" skin="plate" centerX={0} bottom={28} width={360} height={48}>
        <label var="labTotalDmg" {...whole} bold tone="notice" textAlign="center" />
      </picture>
      <richText var="labRelic" centerX={0} bottom={30} width={640} height={40} textAlign="center" />
      <Button var="btnDone" kind="neutral" label="返回" centerX={-180} bottom={-120} />
      <Button var="btnNext" label="下一关" centerX={180} bottom={-120} />
      <Button var="btnAgain" kind="gold" label="再来一次" centerX={180} bottom={-120} visible={false} />
      <label
        var="labTime"
        centerX={0}
        bottom={-164}
        width={320}
        height={30}
        size="second"
        outline="dark"
        textAlign="center"
      />
      <Button var="btnStatistics" kind="mist" small label="战报" right={20} top={-316} />
    </Result>
  </Overlay>
);
