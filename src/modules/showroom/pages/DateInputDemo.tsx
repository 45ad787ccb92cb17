import { LibraryPage } from '../LibraryPage';

export const DateInputDemo = () => <LibraryPage title="Date Input" />;
