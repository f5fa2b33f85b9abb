/**
 * In a wide window, shows the page again in a phone-sized frame, so that the application measures what it would measure
 * on a phone. Returns whether it did.
 */
export function showInPhoneFrame(): boolean {
  if (window.top !== window || window.innerWidth <= 600) return false;
  document.body.style.cssText = 'margin:0;height:100vh;display:grid;place-items:center;background:#dfe3e8';
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = 'quellora';
  frame.allow = 'camera; geolocation; microphone; clipboard-read; clipboard-write; fullscreen';
  frame.style.cssText = `width:390px;height:${Math.min(844, window.innerHeight - 24)}px;border:0;border-radius:24px;
    background:#fff;box-shadow:0 12px 48px rgba(0,0,0,.3)`;
  document.body.replaceChildren(frame);
  return true;
}
