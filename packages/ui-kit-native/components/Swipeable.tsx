/** A row that a drag to the left moves off its actions. */
export { default as Swipeable } from 'react-native-gesture-handler/ReanimatedSwipeable';
