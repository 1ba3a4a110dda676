import type { Common } from '#kit';
import { Button, place, TitlePlate } from '#kit';

interface Props extends Common {
  title: string;
  /** Of the words. */
  textHeight?: number;
  height: number;
}

/** Something on the way that speaks to the player. */
export const Encounter = ({ children, height, textHeight = 120, title }: Props) => (
  <box width={690} height={height}>
    <box var="imgContent" x={0} y={0} width={690} height={height} anchorX={0.5} anchorY={0.5}>
      <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
      <TitlePlate centerX={0} top={0} width={280} height={66} text={title} />
      <picture var="imgPort" {...place(52, 92, 130, 182)} />
      <richText var="htmlQuest" {...place(204, 104, 420, textHeight)} wrap />
      {children}
      <Button var="btnClose" skin="btn-close" right={-10} top={10} />
    </box>
  </box>
);
