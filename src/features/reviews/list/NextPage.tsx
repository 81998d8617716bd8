import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import {
  ProductIdContext,
  useProductIdSelector,
} from '@/features/products/components/ProductIdContext';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { selectHasNextPage, selectIsPaginatingReviews, selectNextPageFailure } from '../selectors';
import { askForNextPage } from './asking';

/** Below the reviews, while there are more of them. */
export function NextPage() {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const hasNextPage = useProductIdSelector(selectHasNextPage);
  const isPaginating = useProductIdSelector(selectIsPaginatingReviews);
  const failure = useProductIdSelector(selectNextPageFailure);

  if (!hasNextPage) return null;
  if (failure) {
    return (
      <ErrorBox
        actionTitle="Try Again"
        message={failure}
        onPress={() => dispatch(askForNextPage(productId))}
      />
    );
  }
  return <View style={styles.footer}>{isPaginating && <LoadingIndicator />}</View>;
}

const styles = StyleSheet.create({
  footer: { height: 72, alignItems: 'center', justifyContent: 'center' },
});
