import { ContentKeys } from '@/features/content/documents/contentKeys';
import { Content } from '@/features/content/frame/Content';
import { ContentDidNotLoad } from '@/features/content/frame/ContentDidNotLoad';
import { PageHeader } from '@/ui/headers/PageHeader';

export const ReturnPolicyScreen = () => (
  <>
    <PageHeader backIconVariant="close" title="Return Policy" />
    <Content contentId={ContentKeys.RETURN_POLICY} justifyContent="flex-start">
      <ContentDidNotLoad contentId={ContentKeys.RETURN_POLICY} />
    </Content>
  </>
);
