/*
 * A pack page with a help button in its top right corner.
 */
import { Help, PackPage } from '#kit';

export default (
  <PackPage>
    <Help free var="btnIntro" right={10} top={10} />
  </PackPage>
);
