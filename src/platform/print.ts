import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';

/** Turns a page of HTML into a PDF and offers it to the phone's other apps. */
export async function sharePdf(html: string): Promise<void> {
  const { uri } = await printToFileAsync({ html });
  await shareAsync(uri, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' });
}
