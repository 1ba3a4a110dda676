import { CalendarPage } from '#kit';

/** Seven days of a festival. */
export default <CalendarPage hour="Morning" guest="ui/doorstep/gown_2010.webp" />;
