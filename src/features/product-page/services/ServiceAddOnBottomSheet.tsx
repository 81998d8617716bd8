import { StyleSheet, View } from 'react-native';
import { Content } from '@/features/content/display/Content';
import { ContentDidNotLoad } from '@/features/content/display/ContentDidNotLoad';
import { getServiceContentId } from '@/features/content/documents/contentKeys';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';

interface ServiceAddOnBottomSheetProps {
  serviceKey: string;
  onClose: () => void;
}

/** Explains a service that can be bought with a product. */
export function ServiceAddOnBottomSheet({ serviceKey, onClose }: ServiceAddOnBottomSheetProps) {
  const paddingBottom = usePaddingBottom();
  const contentId = getServiceContentId(serviceKey);
  return (
    <BottomSheet
      hasCloseIcon
      onClose={onClose}
      renderComponent={() => (
        <View style={[styles.body, { paddingBottom }]}>
          <Content contentId={contentId} justifyContent="flex-start">
            <ContentDidNotLoad contentId={contentId} />
          </Content>
        </View>
      )}
      title="Service Details"
    />
  );
}

const styles = StyleSheet.create({
  // Enough for most texts, so that the sheet doesn't grow when its text has loaded.
  body: { flexShrink: 1, minHeight: 300 },
});
