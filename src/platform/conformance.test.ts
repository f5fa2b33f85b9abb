import { base64Cases } from './base64/conformance';
import { deviceCases } from './device/conformance';
import { filesCases } from './files/conformance';
import { keyValueCases } from './keyValue/conformance';
import { secretsCases } from './secrets/conformance';
import { uuidCases } from './uuid/conformance';

const cases = { ...base64Cases, ...deviceCases, ...filesCases, ...keyValueCases, ...secretsCases, ...uuidCases };

test.each(Object.entries(cases))('%s', (_, run) => run());
