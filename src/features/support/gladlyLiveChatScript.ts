/**
 * Runs in the chat's web page. Tells the app when the shopper closes the chat, and whether the page
 * has no close button or stays empty.
 */
export const gladlyLiveChatScript = `
  const tell = (message) => ReactNativeWebView.postMessage(message);
  const tellRecord = (record) => tell(JSON.stringify(record));
  const tellClosed = () => tell('sidekick_closed');

  const followCloseControl = (triesLeft) => {
    const control = document.querySelector('[aria-label="close"][role="button"]');
    if (control) control.addEventListener('click', tellClosed);
    else if (triesLeft > 0) setTimeout(followCloseControl, 500, triesLeft - 1);
    else tellRecord({ type: 'no-close-button' });
  };
  setTimeout(() => {
    document.addEventListener('sidekick:closed', tellClosed);
    followCloseControl(3);
  }, 1000);

  const checkForText = (triesLeft) => {
    const isBlank = !(document.body && document.body.innerText.trim());
    if (isBlank && triesLeft > 0) setTimeout(checkForText, 500, triesLeft - 1);
    else tellRecord({ type: 'blank-check', isBlank });
  };
  setTimeout(checkForText, 5000, 5);
`;
