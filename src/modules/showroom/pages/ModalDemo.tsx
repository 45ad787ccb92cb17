import { LibraryPage } from '../LibraryPage';

export const ModalDemo = () => <LibraryPage title="Modal" />;
