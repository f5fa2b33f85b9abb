import { onBackButton } from '../appState';

const style = `
  dialog { position: fixed; inset: 0; width: 100%; height: 100%; max-width: none; max-height: none; margin: 0;
    padding: 0; border: 0; background: #000; }
  video { display: block; width: 100%; height: 100%; object-fit: contain; }
  button { position: absolute; border: 0; cursor: pointer; color: #fff; font: 28px/40px system-ui, sans-serif; }
  .shoot { left: 50%; bottom: 32px; width: 72px; height: 72px; margin-left: -36px; border-radius: 36px;
    background: #fff; box-shadow: 0 0 0 4px #000, 0 0 0 8px #fff; }
  .close { top: 12px; left: 12px; width: 44px; height: 44px; border-radius: 22px; background: rgba(0, 0, 0, .5); }
`;

function button(name: string, text: string, action: () => unknown) {
  const element = document.createElement('button');
  element.className = name;
  element.ariaLabel = text;
  element.onclick = action;
  return element;
}

/** The browser's stand-in for the phone's camera application: one shot as a JPEG, or null when it is closed. */
export function viewfinder(stream: MediaStream, quality = 0.9): Promise<Blob | null> {
  return new Promise((resolve) => {
    const host = document.createElement('div');
    const dialog = document.createElement('dialog');
    const video = document.createElement('video');
    const end = (shot: Blob | null) => {
      for (const track of stream.getTracks()) track.stop();
      stopListening();
      host.remove();
      resolve(shot);
    };
    const stopListening = onBackButton(() => {
      end(null);
      return true;
    });
    const shoot = () => {
      const canvas = document.createElement('canvas');
      Object.assign(canvas, { width: video.videoWidth, height: video.videoHeight });
      canvas.getContext('2d')?.drawImage(video, 0, 0);
      canvas.toBlob(end, 'image/jpeg', quality);
    };
    const close = button('close', 'Đóng', () => end(null));
    close.textContent = '×';
    const shutter = button('shoot', 'Chụp', shoot) as HTMLButtonElement;
    shutter.disabled = true;
    // A moment earlier, with the first data, the shot would be black.
    video.onplaying = () => {
      shutter.disabled = false;
    };
    Object.assign(video, { srcObject: stream, autoplay: true, muted: true, playsInline: true });
    dialog.oncancel = () => end(null);
    dialog.append(video, close, shutter);
    const sheet = document.createElement('style');
    sheet.textContent = style;
    host.attachShadow({ mode: 'open' }).append(sheet, dialog);
    document.body.append(host);
    dialog.showModal();
  });
}
