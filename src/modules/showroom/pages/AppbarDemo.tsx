import { LibraryPage } from '../LibraryPage';

export const AppbarDemo = () => <LibraryPage title="Appbar" />;
