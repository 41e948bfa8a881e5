// What only a phone has.
jest.mock('./packages/core/src/platform/keyValueStore');
