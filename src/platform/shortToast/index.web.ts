const look = `position:fixed;left:50%;bottom:72px;transform:translateX(-50%);max-width:80%;padding:10px 16px;
  border-radius:20px;background:#323232;color:#fff;font:14px system-ui,sans-serif;pointer-events:none;z-index:99999`;

let last: HTMLElement | undefined;

export function shortToast(text: string) {
  last?.remove();
  const toast = document.createElement('div');
  toast.role = 'status';
  toast.textContent = text;
  toast.style.cssText = look;
  document.body.append(toast);
  last = toast;
  setTimeout(() => toast.remove(), 2000);
}
