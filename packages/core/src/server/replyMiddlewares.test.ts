import { fieldsParserMiddleware } from './fieldsParserMiddleware';
import { translationMiddleware } from './translationMiddleware';

const parse = (data: unknown): any =>
  fieldsParserMiddleware(translationMiddleware({ data: { data } as any })).data.data;

test.each([
  [
    'a translated value wins whatever the order',
    [{ '$t:name': 'Vélo', name: 'Bike' }],
    [{ name: 'Vélo' }],
  ],
  [
    'a translated value after the plain one',
    [{ name: 'Bike', '$t:name': 'Vélo' }],
    [{ name: 'Vélo' }],
  ],
  [
    'a dotted field joins the related record',
    [{ 'partner.fullName': 'Ann', partner: { id: 4 } }],
    [{ partner: { id: 4, fullName: 'Ann' } }],
  ],
  [
    'a dotted field two levels down',
    [{ city: { id: 1 }, 'city.country.name': 'France' }],
    [{ city: { id: 1, country: { name: 'France' } } }],
  ],
  [
    'an absent relation stays null',
    [{ partner: null, 'partner.fullName': null }],
    [{ partner: null }],
  ],
  ['a translated dotted field', [{ '$t:product.name': 'Vélo' }], [{ product: { name: 'Vélo' } }]],
  ['no records', 0, 0],
])('%s', (_, data, expected) => {
  expect(parse(data)).toEqual(expected);
});
