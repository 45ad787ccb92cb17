import { LibraryPage } from '../LibraryPage';

export const ButtonDemo = () => <LibraryPage title="Button" />;
