/*
 * Lays out the cell that LianQiIconBox fills. The names of its parts are the keys under which that
 * class finds them in nodes, so renaming one means changing both.
 */
import { EditorImg, LianQiIconBox } from '#classes';
import { place, RedDot } from '#kit';

export const artifactCell = (
  <LianQiIconBox width={132} height={180} mouseEnabled>
    <EditorImg name="boxQuality" codeUI {...place(18, 4, 96, 96)} />
    <EditorImg name="ctn" {...place(26, 12, 80, 80)} />
    <picture name="imgMask" skin="lock" {...place(48, 34, 36, 36)} />
    <label name="name" {...place(0, 108, 132, 32)} size="name" bold textAlign="center" />
    <label name="level" {...place(0, 142, 132, 28)} size="second" tone="soft" textAlign="center" />
    <RedDot quiet name="imgTip" right={14} top={0} />
  </LianQiIconBox>
);
