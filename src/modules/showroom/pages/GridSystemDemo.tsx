import { LibraryPage } from '../LibraryPage';

export const GridSystemDemo = () => <LibraryPage title="Grid System" />;
