import { LibraryPage } from '../LibraryPage';

export const CardDemo = () => <LibraryPage title="Card" />;
