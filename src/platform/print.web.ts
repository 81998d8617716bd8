/** Opens the browser's print dialog, which can save the page as a PDF. */
export async function sharePdf(html: string): Promise<void> {
  const frame = document.createElement('iframe');
  frame.hidden = true;
  frame.srcdoc = html;
  frame.onload = () => {
    const page = frame.contentWindow;
    page?.addEventListener('afterprint', () => frame.remove());
    page?.print();
  };
  document.body.append(frame);
}
