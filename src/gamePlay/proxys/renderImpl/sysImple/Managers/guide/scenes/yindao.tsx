import { CARD_HEIGHT, Seal, SpeechCard, WORDS } from '#scenes/_speech';

/** What the guide says beside the control to tap: a line of the story, and what to do. */
export default (
  <box width={750} height={CARD_HEIGHT} mouseThrough>
    <SpeechCard mouseEnabled>
      <label var="labStory" {...WORDS} y={30} height={40} size="name" />
      <richText var="labWords" {...WORDS} y={76} height={64} size="head" bold />
    </SpeechCard>
    <box var="boxModel" x={150} y={146} width={1} height={1} scaleX={1.6} scaleY={1.6} />
    <Seal name="labName" text="浮灯" />
  </box>
);
