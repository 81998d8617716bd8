import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';

/** Turns an HTML page into a PDF and opens the phone's share sheet for it. */
export async function sharePdf(html: string): Promise<void> {
  const { uri } = await printToFileAsync({ html });
  await shareAsync(uri, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf' });
}
