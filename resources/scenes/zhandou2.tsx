import { Overlay, whole } from '#kit';
import { CARD_HEIGHT, FOOT, Seal, SpeechCard, WORDS } from './_speech';

/** Somebody speaks: our side stands left, the others right. A tap anywhere goes on. */
export default (
  <Overlay decoration="维持">
    <box var="imgShield" {...whole} mouseEnabled />
    <box left={0} right={0} bottom={FOOT} height={CARD_HEIGHT} mouseThrough>
      <SpeechCard>
        <label var="labContent" {...WORDS} y={30} height={110} size="name" wrap />
      </SpeechCard>
      <box var="boxFoe" {...whole} mouseThrough visible={false}>
        <box var="boxFoeModel" x={610} y={146} width={1} height={1} scaleX={-1.6} scaleY={1.6} />
        <Seal name="labFoeName" />
      </box>
      <box var="boxMe" {...whole} mouseThrough>
        <box var="boxMyModel" x={150} y={146} width={1} height={1} scaleX={1.6} scaleY={1.6} />
        <Seal name="labMyName" text="浮灯" />
      </box>
    </box>
  </Overlay>
);
