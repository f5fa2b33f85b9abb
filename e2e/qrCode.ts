import type { Page } from 'playwright-core';

/** QR codes: a hexadecimal number for each row, with a bit for each square. */
export const qrCodes = {
  /** "QUELLORA-VAO-CA" */
  shift:
    '1fda7f 105a41 175b5d 174a5d 17535d 104c41 1fd57f 000800 13fa97 12b32d 1d6ba5 ' +
    '09199f 0ffb56 00112f 1fda11 10546a 175453 175f9c 1747db 10499e 1fd5d2',
  /** "079198001234||Nguyen Thi Thu Ha|12051998|Nu|Q1|15082021" */
  identityCard:
    '1fc9f07f 10474d41 175dad5d 174e8a5d 1744c75d 10481941 1fd5557f 1dae00 1df6fcc4 1cb6abda 1dc8a4fd ca2960a ' +
    'e51f538 ab1a1c 15cbb3f1 dbd671d ff7593d 50eac79 16cdf636 c0abab2 15c051ff 17bb1a 1fd4275d 10569315 175557f9 ' +
    '1748e8da 1752d55d 105e0484 1fd61bd9',
};

/** Shows the camera a QR code, from the next page load on. */
export const showQrCode = (page: Page, code = qrCodes.shift) =>
  page.addInitScript(
    (rows) => {
      const side = rows.length;
      const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
      const context = canvas.getContext('2d') as CanvasRenderingContext2D;
      setInterval(() => {
        context.fillStyle = '#fff';
        context.fillRect(0, 0, 640, 480);
        context.fillStyle = '#000';
        rows.forEach((row, y) => {
          for (let x = 0; x < side; x++) {
            if ((row >> (side - 1 - x)) & 1)
              context.fillRect(320 + (x - side / 2) * 10, 240 + (y - side / 2) * 10, 10, 10);
          }
        });
      }, 100);
      navigator.mediaDevices.getUserMedia = async () => canvas.captureStream(10);
    },
    code.split(' ').map((row) => Number.parseInt(row, 16)),
  );
