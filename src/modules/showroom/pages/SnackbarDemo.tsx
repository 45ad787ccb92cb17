import { LibraryPage } from '../LibraryPage';

export const SnackbarDemo = () => <LibraryPage title="Snackbar" />;
