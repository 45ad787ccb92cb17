import { LibraryPage } from '../LibraryPage';

export const HeaderDemo = () => <LibraryPage title="Header" />;
