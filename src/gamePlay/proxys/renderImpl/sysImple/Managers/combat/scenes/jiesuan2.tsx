import { Button, ItemBox, Overlay } from '#kit';

const whole = { left: 0, right: 0, top: 0, bottom: 0 };
const cell = (
  <box width={106} height={106}>
    <ItemBox name="ctn" side={106} />
  </box>
);

/** What a won battle brings. */
export default (
  <Overlay decoration="无" ground="ink">
    <picture var="imgAdptBg" skin="shield" {...whole} mouseEnabled />
    <box centerX={0} centerY={-30} width={750} height={640} mouseThrough>
      <picture skin="band" left={0} right={0} top={90} height={390} />
      <picture var="imgEff" skin="burst" centerX={0} top={0} anchorX={0.5} anchorY={0.5} />
      <picture skin="ribbon" centerX={0} top={10} width={620}>
        <label left={0} right={0} top={0} height={112} size="ribbon" brush textAlign="center" text="大获全胜" />
      </picture>
      <box var="boxMapType" centerX={0} top={142} width={500} height={40}>
        <label var="labMapType" {...whole} size="name" bold tone="gilt" outline="dark" textAlign="center" />
      </box>
      <box var="boxHuntInfo" left={0} right={0} bottom={173} height={260}>
        <box var="boxGot" left={0} right={0} top={0} height={40}>
          <label var="rwdTitle" {...whole} size="name" outline="dark" textAlign="center" text="战利品" />
        </box>
        <list
          var="listItems"
          centerX={0}
          top={52}
          width={590}
          height={208}
          columns={5}
          gapX={15}
          scroll="vertical"
          cell={cell}
        />
      </box>
      <box var="awardBox" left={0} right={0} bottom={173} height={150} visible={false}>
        <box var="labelBox" left={0} right={0} top={0} height={32}>
          <label var="awardLabel" {...whole} tone="notice" textAlign="center" />
        </box>
        <list var="awardList" centerX={0} top={40} width={590} height={106} columns={5} gapX={15} cell={cell} />
      </box>
      <box var="btnBox" left={0} right={0} bottom={20} height={124} mouseThrough>
        <Button var="btnClose" kind="neutral" label="返回" centerX={-180} top={0} />
        <Button var="btnConfirm" label="继续挑战" centerX={180} top={0} />
        <Button var="btnBack" kind="neutral" label="返回" centerX={0} top={0} visible={false} />
        <label var="labCloseCD" centerX={0} top={90} width={320} height={30} size="second" textAlign="center" />
      </box>
      <Button var="btnStatistics" kind="mist" small label="战报" right={24} top={-76} width={120} />
    </box>
  </Overlay>
);
