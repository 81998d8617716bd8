export type { GoogleSettings, GoogleSignIn } from './googleSignIn';

const PAGE = `
  <style>
    .google { width: 100%; max-width: 412px; height: 85%; margin: auto auto 0; padding: 0; border: 0; }
    .google[open] { display: flex; flex-direction: column; }
    .google::backdrop { background: #0008; }
    .google button { width: 48px; height: 48px; border: 0; background: none; font-size: 20px; }
    .google iframe { flex: 1; border: 0; }
  </style>
  <form method="dialog"><button aria-label="Close">✕</button></form>
  <iframe title="Google"></iframe>`;

/** Shows a page over the app. Returns the address it redirects to, or null if it is closed. */
function visit(address: string): Promise<URL | null> {
  const dialog = document.createElement('dialog');
  dialog.className = 'google';
  dialog.ariaLabel = 'Google';
  dialog.innerHTML = PAGE;
  const [frame] = dialog.getElementsByTagName('iframe');

  return new Promise((resolve) => {
    const receive = ({ source, data }: MessageEvent) => {
      if (source !== frame?.contentWindow || !URL.canParse(data)) return;
      resolve(new URL(data));
      dialog.close();
    };
    dialog.onclose = () => {
      window.removeEventListener('message', receive);
      dialog.remove();
      resolve(null);
    };
    window.addEventListener('message', receive);
    if (frame) frame.src = address;
    document.body.append(dialog);
    dialog.showModal();
  });
}

/** Shows the sandbox's imitation of Google in a frame. */
export const useGoogleSignIn: typeof import('./googleSignIn').useGoogleSignIn = ({
  clientId,
  authorizationEndpoint,
}) => ({
  isReady: true,
  async signIn() {
    const request = new URLSearchParams({
      client_id: clientId,
      redirect_uri: window.location.origin,
      response_type: 'id_token',
    });
    const end = await visit(`${authorizationEndpoint}?${request}`);
    return end?.searchParams.get('id_token') ?? null;
  },
});
