import { Button } from '#kit';

/** As high as its text, which the client measures. */
export default (
  <box width={640} height={700}>
    <picture var="imgBg" skin="panel" left={0} right={0} top={20} height={680} />
    <panel var="pIntro" x={40} y={60} width={560} height={600} scroll="vertical">
      <richText var="htmlCotent" x={0} y={0} width={560} height={600} size="name" wrap />
    </panel>
    <Button var="btnClose" skin="btn-close" x={580} y={-10} />
  </box>
);
