import type { Page } from 'playwright-core';

/** The QR code of "QUELLORA-VAO-CA", in rows of 21 squares. */
const rows =
  '1fda7f 105a41 175b5d 174a5d 17535d 104c41 1fd57f 000800 13fa97 12b32d 1d6ba5 ' +
  '09199f 0ffb56 00112f 1fda11 10546a 175453 175f9c 1747db 10499e 1fd5d2';

/** From the next page on the camera looks at that code. */
export const showQrCode = (page: Page) =>
  page.addInitScript(
    (rows) => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
      const context = canvas.getContext('2d') as CanvasRenderingContext2D;
      setInterval(() => {
        context.fillStyle = '#fff';
        context.fillRect(0, 0, 640, 480);
        context.fillStyle = '#000';
        rows.forEach((row, y) => {
          for (let x = 0; x < 21; x++) if ((row >> (20 - x)) & 1) context.fillRect(215 + x * 10, 135 + y * 10, 10, 10);
        });
      }, 100);
      navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(10);
    },
    rows.split(' ').map((row) => Number.parseInt(row, 16)),
  );
