import { LibraryPage } from '../LibraryPage';

export const IconsDemo = () => <LibraryPage title="Icons" />;
