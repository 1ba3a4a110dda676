import { RaiseSheet } from '#kit';

export default <RaiseSheet title="灵宠升星" label="升星" height={870} />;
