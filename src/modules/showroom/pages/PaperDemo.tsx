import { LibraryPage } from '../LibraryPage';

export const PaperDemo = () => <LibraryPage title="Paper" />;
