import { LibraryPage } from '../LibraryPage';

export const TextInputDemo = () => <LibraryPage title="Text Input" />;
