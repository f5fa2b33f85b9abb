import { codesListed, codesWithin } from './menu';

const codes = ['SELLOUT', 'TARGET', 'TARGETROW', 'ROUTING'];

test.each([
  ['"ROUTING","SELLOUTBYCATE"', ['SELLOUT', 'ROUTING']],
  ['"TARGETROW"', ['TARGET', 'TARGETROW']],
  [undefined, []],
])('the summary looks for its codes in %s', (menu, found) => expect(codesWithin(menu, codes)).toEqual(found));

test.each([
  ['"ROUTING","SELLOUT","ROUTING"', ['ROUTING', 'SELLOUT', 'ROUTING']],
  ['"SELLOUT",TARGET,"', ['SELLOUT']],
  ['', []],
])('the menu %s lists its own codes', (menu, listed) => expect(codesListed(menu)).toEqual(listed));
