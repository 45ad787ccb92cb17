import { LibraryPage } from '../LibraryPage';

export const IconButtonsDemo = () => <LibraryPage title="Icon Buttons" />;
