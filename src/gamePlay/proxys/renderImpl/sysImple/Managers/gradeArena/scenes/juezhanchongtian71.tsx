import { Button, MeetingPanel, place } from '#kit';

/** The match that players bet on. */
export default (
  <MeetingPanel title="竞猜">
    <label var="labLeft" {...place(0, 4, 110, 30)} bold />
    <progressBar var="prgBet" skin="progress-gold" {...place(116, 8, 446, 24)} value={0.5} />
    <label var="labRight" {...place(568, 4, 110, 30)} bold textAlign="right" />
    <label var="labStage" {...place(0, 40, 330, 28)} size="second" tone="soft" />
    <label var="labRest" {...place(330, 40, 348, 28)} size="second" tone="notice" textAlign="right" />
    <Button var="btnLeft" x={60} y={78} label="押他胜" />
    <Button var="btnRight" x={398} y={78} label="押他胜" />
  </MeetingPanel>
);
