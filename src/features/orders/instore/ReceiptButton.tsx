/*
 * Offers a button that opens the receipt's picture in a bottom sheet. The picture is downloaded as
 * soon as the component mounts, not on the tap, and the button stays hidden until the file is
 * there. The sheet is mounted only while it is open.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { useSheet } from '@/ui/sheets/useSheet';
import { viewOrderReceiptEvent } from '../events';
import { useReceiptPicture } from './useReceiptPicture';

/** Shows a picture of the paper receipt. */
export function ReceiptButton({ url }: { url: string | null }) {
  const picture = useReceiptPicture(url);
  // The picture takes up 90% of the window's height, 720 of 800 points, and follows when the phone
  // is rotated.
  const { height } = useWindowDimensions();
  const paddingBottom = usePaddingBottom();
  const { showSheet, openSheet, closeSheet } = useSheet();
  // Covers a receipt without a picture, a running download and a failed one. It has to stay below
  // the hooks, which must run on every render.
  if (!picture) return null;

  function open() {
    viewOrderReceiptEvent();
    openSheet();
  }
  return (
    <View style={styles.button}>
      <GlobalButton onPress={open} title="View Order receipt" />
      {showSheet && (
        <BottomSheet
          hasCloseIcon
          onClose={closeSheet}
          renderComponent={() => (
            <ScrollView contentContainerStyle={[styles.sheet, { paddingBottom }]}>
              <AspectRatioImage
                imageAlt="Order Receipt"
                imageUrl={picture}
                resizeMode="contain"
                style={[styles.picture, { height: height * 0.9 }]}
              />
            </ScrollView>
          )}
          title="Order Receipt"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch' },
  sheet: { alignItems: 'center' },
  picture: { maxWidth: '100%' },
});
