import { CupPage, place } from '#kit';

/** The championship of the server. */
export default (
  <CupPage
    art="championStage"
    steps={['备战', '选拔赛', '巅峰赛', '总决赛']}
    period={<label var="labRoundpPriod" {...place(276, 30, 120, 34)} size="name" tone="soft" />}
  />
);
