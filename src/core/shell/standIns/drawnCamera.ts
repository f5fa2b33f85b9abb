/** Somebody with dark hair before a wall: ellipses by colour, height of their middle, and half their width and height. */
const person = [
  ['#fff', 1080, 250, 290],
  ['#2d2422', 600, 145, 170],
  ['#e2b28f', 640, 107, 132],
] as const;

function draw(pen: CanvasRenderingContext2D) {
  const { width, height } = pen.canvas;
  pen.fillStyle = '#17568c';
  pen.fillRect(0, 0, width, height);
  for (const [color, y, across, down] of person) {
    pen.fillStyle = color;
    pen.beginPath();
    pen.ellipse(width / 2, y, across, down, 0, 0, 2 * Math.PI);
    pen.fill();
  }
  pen.fillStyle = '#fff';
  pen.textAlign = 'center';
  pen.font = 'bold 44px system-ui, sans-serif';
  pen.fillText('Ảnh vẽ thay cho máy ảnh', width / 2, 320);
  pen.fillText(new Date().toLocaleTimeString('vi-VN'), width / 2, 385);
}

/** Returns the video of a drawn picture, which the real camera replaces if it opens later. */
export function drawnCamera(real: Promise<MediaStream>): MediaStream {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: 720, height: 1080 });
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
  const stream = canvas.captureStream();
  const [drawn] = stream.getVideoTracks() as [MediaStreamTrack];
  // As a back camera, which is not mirrored, because the picture has text.
  drawn.getSettings = () => ({ width: canvas.width, height: canvas.height, facingMode: 'environment' });
  // A canvas that never changes sends no video.
  const clock = setInterval(() => (drawn.readyState === 'live' ? draw(pen) : clearInterval(clock)), 100);
  const change = (camera: MediaStream) => {
    const isWatched = drawn.readyState === 'live';
    drawn.stop();
    stream.removeTrack(drawn);
    for (const track of camera.getTracks()) {
      if (isWatched) stream.addTrack(track);
      else track.stop();
    }
  };
  real.then(change, () => undefined);
  return stream;
}
