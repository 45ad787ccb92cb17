import { LibraryPage } from '../LibraryPage';

export const TypographyDemo = () => <LibraryPage title="Typography" />;
