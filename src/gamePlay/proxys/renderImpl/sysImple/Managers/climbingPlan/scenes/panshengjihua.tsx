import { FullPanel } from '#kit';

/** The window of the climb. */
export default (
  <FullPanel title="飞升之路" coins={['jade']}>
    <box var="boxContent" grow />
  </FullPanel>
);
