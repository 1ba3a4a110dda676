import { ViewSwitcher } from '#classes';
import { Button, Cost, EventPage, Help, whole } from '#kit';
import { HeroCard } from '#scenes/_heroCard';
import { Stars } from '#scenes/_stars';
import type { Skin } from '#skins';

const camps = ['0', '1', '2', '3', '4', '5', '6'];

/** A hero, with its camp, level and stars. */
const Side = ({ index, x }: { index: 0 | 1; x: number }) => (
  <box x={x} y={24} width={290} height={500} mouseThrough>
    <HeroCard name={`img${index}`} height={392} x={5} y={0} mouseEnabled visible={false} />
    <box var={`imgType${index}`} x={40} y={404} width={44} height={44}>
      <ViewSwitcher />
      {camps.map((camp) => (
        <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} width={44} height={44} />
      ))}
    </box>
    <label var={`labLev${index}`} x={95} y={408} width={120} height={36} size="name" bold textAlign="center" />
    <Stars var={`listStar${index}`} x={30} y={454} width={230} />
  </box>
);

/** A place that still is empty. */
const Nobody = ({ name, text, x }: { name: string; text: string; x: number }) => (
  <box var={name} x={x} y={24} width={280} height={392} mouseEnabled>
    <picture skin="card" {...whole} alpha={0.12} />
    <label {...whole} outline="dark" size="name" textAlign="center" text={text} />
  </box>
);

/** One hero for another: kept or given up. */
export default (
  <EventPage>
    <box grow ground="ink" mouseThrough>
      <picture skin="card-dark" {...whole} />
      <Side index={0} x={22} />
      <Side index={1} x={366} />
      <Nobody name="imgOpenCard" x={27} text="点此选择英雄" />
      <Nobody name="imgNil" x={371} text="会是谁呢" />
      <picture skin="arrow-up" x={311} y={220} width={56} height={56} rotation={90} anchorX={0.5} anchorY={0.5} />
      <box var="boxEff" x={166} y={240} width={1} height={1} />
      <box var="boxEff2" x={511} y={240} width={1} height={1} />
      <box x={20} y={560} width={170} height={48}>
        <picture skin="pill" {...whole} />
        <picture skin="icon/mirror_651280.png" x={6} y={2} width={44} height={44} />
        <label var="labCnt" x={54} y={8} width={70} height={32} bold />
        <Button var="btnItemOutput" skin="btn-plus" right={-10} y={-12} />
      </box>
      <Button var="btnBag" kind="mist" small x={230} y={546} label="选英雄" />
      <Button var="btnGift" kind="mist" small x={396} y={546} label="礼包" />
      <Help var="btnTip" right={20} y={546} />
      <box left={0} right={0} bottom={18} height={150} mouseThrough>
        <box var="boxTrans" {...whole} mouseThrough>
          <Cost var="boxCost" x={269} y={4} />
          <Button var="btnTrans" x={194} y={56} width={290} label="转换" />
        </box>
        <box var="boxDone" {...whole} mouseThrough visible={false}>
          <Button var="btnCancel" kind="neutral" x={32} y={56} width={290} label="放弃" />
          <Button var="btnDone" x={356} y={56} width={290} label="保留" />
        </box>
      </box>
    </box>
  </EventPage>
);
