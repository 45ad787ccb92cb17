import { LibraryPage } from '../LibraryPage';

export const SwitchesDemo = () => <LibraryPage title="Switches" />;
