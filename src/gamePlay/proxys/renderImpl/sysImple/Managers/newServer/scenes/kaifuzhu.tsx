import { Page } from '#kit';

/** The frame of its icon brings the sheet and the tabs. */
export default (
  <Page>
    <box var="boxContent" grow />
  </Page>
);
