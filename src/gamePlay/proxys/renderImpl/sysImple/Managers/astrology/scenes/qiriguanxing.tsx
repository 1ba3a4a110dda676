import { CalendarPage } from '#kit';

/** Seven nights at the telescope. */
export default <CalendarPage hour="Night" guest="ui/doorstep/gown_6010.webp" />;
