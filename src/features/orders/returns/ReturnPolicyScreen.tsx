import { ContentKeys } from '@/features/content/documents/contentKeys';
import { Content } from '@/features/content/frame/Content';
import { ContentDidNotLoad } from '@/features/content/frame/ContentDidNotLoad';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';

export const ReturnPolicyScreen = () => (
  <>
    <GlobalHeader
      backIconVariant="close"
      textAlign="center"
      title="Return Policy"
      titleStyle="secondary"
    />
    <Content contentId={ContentKeys.RETURN_POLICY} justifyContent="flex-start">
      <ContentDidNotLoad contentId={ContentKeys.RETURN_POLICY} />
    </Content>
  </>
);
