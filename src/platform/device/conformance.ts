import { type Cases, same } from '../cases';
import { device } from '.';
import { factNames } from './facts';

export const deviceCases: Cases = {
  'the device keeps its id and lists all facts in order': async () => {
    const id = await device.uniqueId();
    same(id.length > 0 && id === (await device.uniqueId()), true);
    const facts = await device.facts();
    same(Object.keys(facts), factNames);
    same(facts.getDeviceId, id);
  },
  'the version and the build number are numbers': async () => {
    same(/^\d+\.\d+\.\d+$/.test(device.version), true);
    same(/^\d+$/.test(device.buildNumber), true);
  },
};
