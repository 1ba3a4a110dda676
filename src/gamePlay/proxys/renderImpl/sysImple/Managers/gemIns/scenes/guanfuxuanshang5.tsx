import { Caption, Lead } from '#kit';
import { Board, place } from './_board';

/** The secret passage. */
export default (
  <Board look="passage" title="密道">
    <Caption var="labDif" {...place(235, 128, 280, 30)} size="second" tone="notice" />
    <label var="labTypeName" {...place(75, 164, 600, 40)} size="name" outline="dark" textAlign="center" />
    <hBox centerX={0} y={210} height={30} space={8}>
      <Lead height={30} size="second" tone="soft" outline="dark" text="改道还有" />
      <label var="labTime" height={30} size="second" bold outline="dark" />
    </hBox>
  </Board>
);
