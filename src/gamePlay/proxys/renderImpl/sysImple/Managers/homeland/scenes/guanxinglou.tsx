import { EditorImg, EffBox, ModelBox, ViewSwitcher } from '#classes';
import { Button, Cost, Overlay, Purse, place, RedDot, Sight, SubTabs, WordButton, whole } from '#kit';

/** Who has come to look into the pool, too. */
const guest = (modelID: string) => (
  <box {...place(176, 1016, 1, 1)}>
    <ModelBox modelID={modelID} wide={230} high={230} />
  </box>
);

/** The stars are asked over one of two pools, on the roof of the tower. */
export default (
  <Overlay ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#101425" {...whole} />
    <Sight sheet={0}>
      <box var="imgBg" x={0} y={0} width={750} height={1334} mouseThrough>
        <ViewSwitcher />
        <picture name="1" skin="ui/homeland/starsSouth.webp" {...whole}>
          {guest('19011')}
        </picture>
        <picture name="2" skin="ui/homeland/starsNorth.webp" {...whole}>
          {guest('19041')}
        </picture>
      </box>
      <box var="treasureBox" x={215} y={690} width={320} height={200} mouseThrough />
      <box var="boxSky" x={0} y={0} width={750} height={900} mouseThrough />
      <box var="effLight" x={375} y={800} width={1} height={1} mouseThrough visible={false}>
        <EffBox _effID="1030" _loop={false} />
      </box>
    </Sight>
    <picture skin="shade-top" x={0} y={0} width={750} height={210} mouseEnabled={false} />
    <box x={16} y={140} width={214} height={48}>
      <picture skin="pill" {...whole} />
      <EditorImg var="imgIcon" x={4} y={4} width={40} height={40} />
      <label var="labCnt" left={52} right={44} centerY={0} bold />
      <Button var="btnAddItem" skin="btn-plus" right={2} y={2} width={44} height={44} hitArea={[-14, -14, 72, 72]} />
    </box>
    <box x={520} y={140} width={214} height={48}>
      <Purse coin="jade" />
    </box>
    <WordButton var="btnRateShow" x={660} y={212} label="预览" />
    <box x={241} y={128} width={268} height={72}>
      <SubTabs var="tabDraw" items={['南池', '北池']} />
      {[0, 1].map((i) => (
        <box var={`itemBox${i}`} x={i * 138} y={0} width={130} height={72} mouseEnabled visible={false}>
          <picture skin="lock" right={4} centerY={0} width={34} height={34} />
        </box>
      ))}
    </box>
    <picture skin="shade-foot" left={0} right={0} bottom={0} height={360} mouseEnabled={false} />
    <Cost var="boxCost1" x={122} bottom={172} />
    <Cost var="boxCost10" x={452} bottom={172} />
    <Button var="btnOne" kind="neutral" x={66} bottom={84} width={290} label="观星1次" />
    <Button var="btnTen" x={394} bottom={84} width={290} label="观星10次">
      <RedDot var="shenbingTips" />
    </Button>
    <label var="labLeft" x={125} bottom={44} width={500} height={30} size="second" tone="soft" textAlign="center" />
  </Overlay>
);
