import { ContestEnd, place, whole } from '#kit';

/** How a match ended, and what has become of the grade. */
export default (
  <ContestEnd extra={92} leave="btnConfirm">
    <picture skin="card" {...whole} width={678} height={84} />
    <box var="boxLev" {...place(0, 0, 678, 84)}>
      <picture var="imgLev" {...place(18, 12, 60, 60)} />
      <label var="labLev" {...place(92, 24, 160, 36)} size="name" bold />
      <progressBar var="prgDownLev" skin="progress" {...place(260, 30, 150, 24)} value={1} />
      <label {...place(420, 28, 70, 28)} size="second" tone="soft" text="护阶" />
    </box>
    <box var="boxUpLev" {...place(0, 0, 678, 84)} visible={false}>
      <picture var="imgLastLev" {...place(18, 12, 60, 60)} />
      <label var="labLastLev" {...place(86, 24, 130, 36)} bold tone="soft" />
      <picture skin="btn-arrow" {...place(218, 22, 40, 40)} />
      <picture var="imgNewLev" {...place(274, 12, 60, 60)} />
      <label var="labNewLev" {...place(342, 22, 150, 40)} size="name" bold tone="notice" />
    </box>
    <label var="labTotalPoints" {...place(470, 28, 190, 28)} size="second" textAlign="right" />
  </ContestEnd>
);
