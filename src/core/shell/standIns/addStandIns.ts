import { within } from '@/platform/within';
import { drawnCamera } from './drawnCamera';

/** Bến Thành, where the demonstration's first store stands. */
const firstStore = { latitude: 10.7769, longitude: 106.7009 };

/** Milliseconds for an answer to the browser's question, which many overlook. */
const patience = 8000;

const standsIn = ['camera', 'geolocation'];

/**
 * What a browser lacks, or may not tell, keeps no newcomer from checking in: a drawn picture takes the place of the
 * camera, and the first store's place that of the position. `onPlace` hears of the latter.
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
      // There is a camera, only not on the wished side: whoever hears so takes it all the same.
      if (error.name === 'OverconstrainedError') throw error;
      return drawnCamera(real);
    });
  };

  permissions.query = async (wanted) =>
    standsIn.includes(wanted.name) ? ({ state: 'granted' } as PermissionStatus) : query(wanted);
}
