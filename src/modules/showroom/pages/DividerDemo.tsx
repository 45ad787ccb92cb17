import { LibraryPage } from '../LibraryPage';

export const DividerDemo = () => <LibraryPage title="Divider" />;
