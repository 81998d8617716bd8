/*
 * Shows the return policy from the content stored under `RETURN_POLICY`, with a close icon in its
 * header; the nested `ContentDidNotLoad` must get the same key.
 */
import { Content } from '@/features/content/display/Content';
import { ContentDidNotLoad } from '@/features/content/display/ContentDidNotLoad';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { PageHeader } from '@/ui/headers/PageHeader';

export const ReturnPolicyScreen = () => (
  <>
    <PageHeader backIconVariant="close" title="Return Policy" />
    <Content contentId={ContentKeys.RETURN_POLICY} justifyContent="flex-start">
      <ContentDidNotLoad contentId={ContentKeys.RETURN_POLICY} />
    </Content>
  </>
);
