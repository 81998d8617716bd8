import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';
import { RootStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getSavedListItems } from '@/features/saved-lists/operations';
import { useFirstSavedList } from '@/features/saved-lists/useFirstSavedList';
import { BlockFrame, type BlockProps } from './BlockFrame';
import { PictureGrid } from './PictureGrid';
import { FallbackRecommenderBlock } from './SuggestionsBlock';

const MAX_SHOWN = 3;

/** Shows items of the shopper's first list, and opens it. */
export function SavedItemsBlock(props: BlockProps) {
  const { width } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { savedListId, products } = useFirstSavedList();
  const shown = products.slice(0, MAX_SHOWN);

  function openList() {
    dispatch(getSavedListItems(savedListId));
    navigation.navigate(RootStackScreens.SAVED_LIST_ITEMS, { savedListId });
  }

  if (shown.length === 0) return <FallbackRecommenderBlock {...props} />;
  return (
    <BlockFrame {...props.block}>
      <PictureGrid
        onPress={openList}
        products={shown}
        size={width / (shown.length === 1 ? 2 : 4)}
      />
    </BlockFrame>
  );
}
