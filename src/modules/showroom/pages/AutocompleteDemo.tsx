import { LibraryPage } from '../LibraryPage';

export const AutocompleteDemo = () => <LibraryPage title="Autocomplete" />;
