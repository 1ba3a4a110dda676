import { EditorImg, GrowWithParent } from '#classes';

/** A hero as large as its ground allows, up to `most` times its size, with light around it. */
export const HeroPicture = ({ most = 1.35 }: { most?: number }) => (
  <box centerX={0} bottom={20} width={360} height={504} anchorX={0.5} anchorY={1} mouseThrough>
    <GrowWithParent design={540} most={most} />
    <EditorImg var="imgHero" x={0} y={0} width={360} height={504} anchorX={0.5} anchorY={1} />
    <box var="boxShine" x={180} y={440} width={1} height={1} scaleX={2.1} scaleY={2.1} />
    <box var="boxEffect" x={180} y={300} width={1} height={1} />
  </box>
);
