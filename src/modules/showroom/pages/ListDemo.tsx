import { LibraryPage } from '../LibraryPage';

export const ListDemo = () => <LibraryPage title="List" />;
