import { Arrives, EditorImg } from '#classes';
import { Glory, Overlay, Ribbon } from '#kit';
import { ArtStars } from './_art';

/** An art that is new, or shines brighter. */
export default (
  <Overlay mouseThrough={false} mouseEnabled ground="ink">
    <picture skin="band" left={0} right={0} y={380} height={610} />
    <Glory of="night" y={382} />
    <Ribbon var="labTitle" y={300} />
    <EditorImg var="imgIcon" centerX={0} y={480} width={180} height={180}>
      <Arrives />
    </EditorImg>
    <label var="labName" left={0} right={0} y={680} height={60} size="big" brush color="#7A2E1E" textAlign="center" />
    <ArtStars var="boxStars" side={40} centerX={0} y={748} />
    <picture var="boxWords" skin="card-dark" centerX={0} y={796} width={620} height={116} />
    <richText var="htmlSkill" centerX={0} y={812} width={560} height={90} wrap textAlign="center" />
    <label left={0} right={0} y={934} height={30} size="second" tone="soft" textAlign="center" text="点击任意处继续" />
  </Overlay>
);
