import { LibraryPage } from '../LibraryPage';

export const SelectDemo = () => <LibraryPage title="Select" />;
