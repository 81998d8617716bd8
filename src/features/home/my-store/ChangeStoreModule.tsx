/*
 * Shows the shopper's store as a row that expands, or a prompt to select one. `ExpandableBox`
 * holds the open state and passes its `close` to both the row and the body, so either can collapse
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectHasSelectedStoreId } from '@/features/stores/selectors';
import { ExpandableBox } from '@/ui/controls/ExpandableBox';
import { Colors } from '@/ui/theme/colors';
import { ChangeStoreModuleUnset } from './ChangeStoreModuleUnset';
import { MyStoreBlock } from './MyStoreBlock';
import { MyStoreBlockToggle } from './MyStoreBlockToggle';

/** The shopper's store. It can be expanded to show more details. */
export function ChangeStoreModule() {
  // The ID may be known before the store has loaded, so the parts inside handle a missing store
  // themselves.
  const hasStore = useAppSelector(selectHasSelectedStoreId);
  if (!hasStore) return <ChangeStoreModuleUnset />;
  return (
    <View style={styles.box}>
      <ExpandableBox
        renderBodyComponent={(close) => <MyStoreBlock onRequestClose={close} />}
        renderToggleComponent={(close, open, isOpen) => (
          <MyStoreBlockToggle isOpen={isOpen} onRequestClose={close} onRequestOpen={open} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden', backgroundColor: Colors.WHITE } });
