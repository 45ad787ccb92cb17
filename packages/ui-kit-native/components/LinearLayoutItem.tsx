import { View, type ViewProps } from 'react-native';

export const LinearLayoutItem = (props: ViewProps) => <View {...props} />;
