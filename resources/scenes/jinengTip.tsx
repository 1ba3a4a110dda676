import { Caption, Row } from '#kit';

/** One level of a hero's talent, as high as its text. */
export default (
  <box width={508} height={180}>
    <picture name="ground" skin="card" left={0} right={0} top={0} bottom={0} />
    <label var="labSkillName" x={22} y={14} width={240} size="name" bold />
    <label var="labSkillLev" x={270} y={16} width={100} size="second" bold />
    <picture var="now" skin="badge" right={18} y={12} width={84} height={34} ground="ink">
      <Caption left={0} right={0} top={0} bottom={0} size="note" text="当前" />
    </picture>
    <richText var="skill" x={22} y={52} width={464} height={30} size="second" wrap />
    <box var="boxBuff" x={22} y={90} width={464} height={40}>
      <picture var="pBuff" skin="card-dark" x={0} y={0} width={464} height={40} />
      <box var="bBuff" x={12} y={10} width={440} />
    </box>
    <box var="lockBox" x={22} y={140} width={464} height={28}>
      <picture skin="lock" x={-4} y={-4} width={34} height={34} />
      <label var="labLock" x={36} y={0} width={428} height={28} size="second" />
    </box>
    <Row var="unlockBox" x={22} y={140} width={464} height={28}>
      <picture skin="check-on" width={28} height={28} />
      <label x={36} width={200} size="second" tone="soft" text="已解锁" />
    </Row>
  </box>
);
