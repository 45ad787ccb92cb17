import { memo, type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { suggestions } from '@corvane/platform/suggestions';
import { Colors } from '../tokens/Colors';
import { AutocompleteItem } from './AutocompleteItem';
import { type AutocompleteOption, textOf } from './reducers';

type AutocompleteItemListProps = {
  helpContent?: ReactNode;
  /** Offered while the text is empty. */
  featuredItems?: readonly AutocompleteOption[];
  items: readonly AutocompleteOption[];
  inputValue?: string;
  onSelect: (option: AutocompleteOption) => void;
};

/** The options under a field. */
export const AutocompleteItemList = memo(function AutocompleteItemList({
  helpContent,
  featuredItems = [],
  items,
  inputValue,
  onSelect,
}: AutocompleteItemListProps) {
  const shown = inputValue === '' ? featuredItems : items;
  const list = useRef<View>(null);
  const isEmpty = !shown.length;
  useEffect(() => (list.current ? suggestions.followKeys(list.current) : undefined), [isEmpty]);
  if (isEmpty) return null;
  return (
    <View
      ref={list}
      style={{
        marginTop: 4,
        paddingVertical: 8,
        paddingHorizontal: 12,
        borderRadius: 4,
        backgroundColor: Colors.get('white'),
      }}
    >
      {helpContent}
      {shown.map((option, index) => (
        <AutocompleteItem key={index} showDivider={index < shown.length - 1} onPress={() => onSelect(option)}>
          {textOf(option)}
        </AutocompleteItem>
      ))}
    </View>
  );
});
