import { answerTo } from './pageRequest';

test.each([
  ['https://a.example/x', 'load', 'load'],
  ['about:srcdoc', 'load', 'load'],
  ['tel:0900123456', 'system', 'nothing'],
  ['mailto:a@a.example', 'system', 'nothing'],
  ['geo:10.7,106.7', 'system', 'nothing'],
  ['itms-services://?action=download-manifest&url=https://a.example', 'nothing', 'nothing'],
  ['intent://a.example#Intent;scheme=https;end', 'nothing', 'nothing'],
  ['javascript:alert(1)', 'nothing', 'nothing'],
] as const)('%s: after a press %s, by itself %s', (address, pressed, alone) => {
  expect([answerTo(address, true), answerTo(address, false)]).toEqual([pressed, alone]);
});
