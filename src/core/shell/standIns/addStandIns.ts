import { within } from '@/platform/within';
import { drawnCamera } from './drawnCamera';

/** Bến Thành, the place of the demonstration's first store. */
const firstStore = { latitude: 10.7769, longitude: 106.7009 };

/** Milliseconds for an answer to the browser's question, which many overlook. */
const patience = 8000;

const standsIn = ['camera', 'geolocation'];

/**
 * Adds stand-ins for a camera and a position that the browser lacks or does not allow, so that a new user can check in
 * all the same: a drawn picture, and the position of the first store. `onPlace` is called when that position is used.
 */
export function addStandIns(
  { geolocation, mediaDevices, permissions }: Pick<Navigator, 'geolocation' | 'mediaDevices' | 'permissions'>,
  onPlace: () => void,
) {
  const find = geolocation.getCurrentPosition.bind(geolocation);
  const watch = geolocation.watchPosition.bind(geolocation);
  const openCamera = mediaDevices.getUserMedia.bind(mediaDevices);
  const query = permissions.query.bind(permissions);

  const atFirstStore = () => {
    onPlace();
    // No two positions of a phone are quite the same.
    const coords = { ...firstStore, accuracy: 5 + Math.random() };
    return { coords, timestamp: Date.now() } as GeolocationPosition;
  };
  geolocation.getCurrentPosition = (tell, _fail, options) => {
    const found = new Promise<GeolocationPosition>((resolve, reject) => find(resolve, reject, options));
    void within(patience, found).catch(atFirstStore).then(tell);
  };
  geolocation.watchPosition = (tell, _fail, options) => watch(tell, () => tell(atFirstStore()), options);

  mediaDevices.getUserMedia = (wish) => {
    const real = openCamera(wish);
    return within(patience, real).catch((error) => {
      // There is a camera, but not on the requested side. A caller that gets this error opens it all the same.
      if (error.name === 'OverconstrainedError') throw error;
      return drawnCamera(real);
    });
  };

  permissions.query = async (wanted) =>
    standsIn.includes(wanted.name) ? ({ state: 'granted' } as PermissionStatus) : query(wanted);
}
