import { LibraryPage } from '../LibraryPage';

export const ProgressDemo = () => <LibraryPage title="Progress" />;
