import { LibraryPage } from '../LibraryPage';

export const TouchableDemo = () => <LibraryPage title="Touchable / Pressable" />;
